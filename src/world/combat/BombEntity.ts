import { CampType } from '../../base/CampType';
import type { LevelScene } from '../../core/LevelScene';
import { SoundManager } from '../../core/SoundManager';
import type { Node3D, Vector3 } from '../../engine';
import { Entity } from './Entity';

const BURST_TIME = 2000;

export interface BombOptions {
  /** The model, of which the bomb gets a copy. */
  model: Node3D;
  position: Vector3;
  /** How far the burst reaches. */
  range: number;
  /** For a magnetic bomb the ms for which it stops buildings. */
  damage: number;
  explodeName?: string;
}

/** A bomb on its way, or where it was put. */
export class BombEntity extends Entity {
  readonly sprite: Node3D;

  constructor(
    private readonly levelScene: LevelScene,
    private readonly options: BombOptions,
  ) {
    super();
    this.sprite = options.model.clone();
    this.sprite.active = true;
    levelScene.mScene?.add(this.sprite);
    this.sprite.worldPosition = options.position;
  }

  get positon(): Vector3 {
    return this.sprite.worldPosition;
  }

  ToAtk() {
    const { damage, range } = this.options;
    this.levelScene.HitRange(CampType.Player, this.positon, range, damage);
    this.burst('dingding_boom');
  }

  ToMagneticAtk() {
    const { damage, range } = this.options;
    this.levelScene.HitRangeMagnetic(CampType.Player, this.positon, range, damage);
    this.burst('discharge');
  }

  private burst(sound: string) {
    SoundManager.PlaySoundAt(sound, this.positon);
    const { explodeName: name } = this.options;
    if (name) this.levelScene.showEffect({ name, life: BURST_TIME }, this.positon, this.sprite.worldQuaternion);
    this.Uninit();
  }

  override onUninit() {
    this.sprite.destroy();
    super.onUninit();
  }
}
