import type { LevelScene } from '../../core/LevelScene';
import { type Node3D, Vector3 } from '../../engine';
import { BombEntity, type BombOptions } from './BombEntity';
import { EntityList } from './EntityList';
import { ExplodeTimerComponent } from './ExplodeTimerComponent';
import { MoveScript } from './MoveScript';

const C4_FUSE = 3;
const UP = new Vector3(0, 1, 0);

/** All bombs of a level. */
export class BombManager extends EntityList {
  /** The current level's. */
  static instance: BombManager | undefined;

  constructor(private readonly levelScene: LevelScene) {
    super();
    BombManager.instance = this;
  }

  CreateGrenadeBomb(
    model: Node3D,
    damage: number,
    range: number,
    from: Vector3,
    to: Vector3,
    speed: number,
    explodeName?: string,
  ) {
    const bomb = this.createBomb({ model, damage, range, position: from, explodeName });
    bomb.addCmp(MoveScript).Init(bomb.sprite, from, to, speed, () => bomb.ToAtk());
  }

  /** Stops defence buildings instead of hurting anybody. */
  CreateMagneticBomb(
    model: Node3D,
    pauseMs: number,
    range: number,
    from: Vector3,
    to: Vector3,
    speed: number,
    explodeName?: string,
  ) {
    const bomb = this.createBomb({ model, damage: pauseMs, range, position: from, explodeName });
    bomb.addCmp(MoveScript).Init(bomb.sprite, from, to, speed, () => bomb.ToMagneticAtk());
  }

  /** Sticks to a surface until it goes off. */
  CreateC4Bomb(model: Node3D, damage: number, range: number, point: Vector3, normal: Vector3, explodeName?: string) {
    const bomb = this.createBomb({ model, damage, range, position: point, explodeName });
    // On a wall its front points down; on a floor any way will do.
    const right = new Vector3().crossVectors(normal, UP);
    const front = right.lengthSq() > 1e-6 ? right.cross(normal).negate() : new Vector3(0, 0, 1);
    bomb.sprite.lookAt(front.add(point), normal);
    bomb.addCmp(ExplodeTimerComponent).Init(C4_FUSE, () => bomb.ToAtk());
  }

  private createBomb(options: BombOptions): BombEntity {
    const bomb = new BombEntity(this.levelScene, options);
    this.PushEntity(bomb);
    return bomb;
  }

  override onUninit() {
    super.onUninit();
    BombManager.instance = undefined;
  }
}
