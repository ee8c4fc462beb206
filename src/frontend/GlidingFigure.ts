import { type Node3D, Quaternion, Tween, Vector3 } from '../engine';

const TIME = 240;

/** The visible part of a model that is moved in jumps: it takes a moment to follow. */
export class GlidingFigure {
  private readonly home: { place: Vector3; turn: Quaternion };
  private readonly place = new Vector3();
  private readonly turn = new Quaternion();
  /** How far the figure still is behind, from 1 to 0. */
  private behind = { share: 0 };

  constructor(private readonly figure: Node3D) {
    this.home = { place: figure.position.clone(), turn: figure.quaternion.clone() };
  }

  /** `move` puts the model into its new place or direction. */
  follow(move: () => void) {
    const { figure } = this;
    const { worldPosition, worldQuaternion } = figure;
    move();
    figure.worldPosition = worldPosition;
    figure.worldQuaternion = worldQuaternion;
    this.place.copy(figure.position);
    this.turn.copy(figure.quaternion);
    this.stop();
    this.behind.share = 1;
    Tween.to(this.behind, { share: 0 }, TIME, { ease: 'quadOut', onUpdate: () => this.pose() });
  }

  stop() {
    Tween.clear(this.behind);
  }

  private pose() {
    const { figure, home, place, turn, behind } = this;
    figure.position.lerpVectors(home.place, place, behind.share);
    figure.quaternion.slerpQuaternions(home.turn, turn, behind.share);
  }
}
