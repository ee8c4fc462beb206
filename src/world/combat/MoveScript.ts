import { GameRoot } from '../../core/GameRoot';
import { type Node3D, Vector3 } from '../../engine';
import { EntityComponent } from './EntityComponent';

/** A throw rises by this part of its length. */
const ARC = 0.2;

/** Throws a model from a point to a point. */
export class MoveScript extends EntityComponent {
  private sprite: Node3D | undefined;
  private readonly starPos = new Vector3();
  private readonly targetPos = new Vector3();
  /** Seconds that the flight takes, and flown. */
  private maxLife = 0;
  private curLife = 0;
  private maxHight = 0;
  private complete: (() => void) | undefined;

  Init(sprite: Node3D, from: Vector3, to: Vector3, speed: number, complete: () => void) {
    this.sprite = sprite;
    this.starPos.copy(from);
    this.targetPos.copy(to);
    const distance = from.distanceTo(to);
    this.maxLife = distance / speed;
    this.maxHight = ARC * distance;
    this.complete = complete;
  }

  override onUpdate() {
    const { sprite } = this;
    if (!sprite || sprite.destroyed) {
      console.warn('MoveScript 模型被删除');
      return;
    }
    if (!this.complete) return;
    this.curLife += GameRoot.Ins.delta;
    const share = this.curLife / this.maxLife;
    if (this.curLife >= this.maxLife) {
      sprite.worldPosition = this.targetPos;
      const { complete } = this;
      this.complete = undefined;
      complete();
      return;
    }
    sprite.position.lerpVectors(this.starPos, this.targetPos, share);
    sprite.position.y += this.maxHight * Math.sin(Math.PI * share);
  }

  override onUninit() {
    this.complete = undefined;
  }
}
