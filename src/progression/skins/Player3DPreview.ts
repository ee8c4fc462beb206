import { GameData } from '../../core/GameData';
import { ResLoader } from '../../core/ResLoader';
import { Camera3D, DirectionalLight3D, type Node3D, Scene3D, type SceneView, stage, type Touch } from '../../engine';
import { SkinConfig } from './SkinConfig';

/** A figure is less than two units high, long ears included. */
const VIEW = { height: 2.25, middle: 0.945 };
/** Degrees; a figure looks to -z, away from the camera. */
const [LOOKS_DOWN, LOOKS_ASIDE] = [-10, 210];

/** The player's figure on a screen. It wears the skin in use, until another one is shown, and turns under the finger. */
export class Player3DPreview {
  private readonly scene = new Scene3D('Player3DPreview');
  private model: Node3D | undefined;
  private chosen = '';
  private finger: Touch | undefined;
  private oldX = 0;

  constructor(view: SceneView) {
    const { scene } = this;
    const camera = new Camera3D();
    camera.clearWith = 'depth';
    camera.flatHeight = VIEW.height;
    camera.turn(LOOKS_DOWN, 0, 0);
    camera.position.y = VIEW.middle;
    camera.position.addScaledVector(camera.forward, -5);
    const light = new DirectionalLight3D();
    light.shadows = 'none';
    light.turn(-35, -25, 0);
    scene.add(camera, light);
    this.ChangePlayer3D(SkinConfig.GetSkinById(GameData.SkinNowId)?.Model ?? '');
    view.scene = scene;
    view.events.on('down', this, this.press);
  }

  /** The figure before stays until the new one is loaded. */
  ChangePlayer3D(model: string) {
    this.chosen = model;
    ResLoader.LoaderCreate(model, (figure) => {
      if (this.scene.destroyed || this.chosen !== model) {
        figure.destroy();
        return;
      }
      this.model?.destroy();
      this.model = figure;
      figure.eulerY = LOOKS_ASIDE;
      this.scene.add(figure);
      figure.childAt(0)?.animator?.play('Stand');
    });
  }

  RotatePlayer3D(degrees: number) {
    if (this.model) this.model.eulerY += degrees;
  }

  onUninit() {
    stage.events.offAllCaller(this);
    this.scene.destroy();
  }

  /** From here on the finger may go anywhere. */
  private press(touch: Touch) {
    if (this.finger) return;
    this.finger = touch;
    this.oldX = touch.x;
    stage.events.on('move', this, this.turn);
    stage.events.on('up', this, this.release);
  }

  private turn(touch: Touch) {
    if (touch !== this.finger) return;
    this.RotatePlayer3D(touch.x - this.oldX);
    this.oldX = touch.x;
  }

  private release(touch: Touch) {
    if (touch !== this.finger) return;
    this.finger = undefined;
    stage.events.offAllCaller(this);
  }
}
