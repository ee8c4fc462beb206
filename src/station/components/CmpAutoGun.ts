import { CollisionGroup } from '../../base/CollisionGroup';
import { MathUtil } from '../../base/MathUtil';
import { LevelScene } from '../../core/LevelScene';
import { ObjectPool } from '../../core/ObjectPool';
import { SoundManager } from '../../core/SoundManager';
import { type Animator, type Node3D, Quaternion, timer, Vector3 } from '../../engine';
import type { BuildingEntity } from '../BuildingEntity';
import type { DefenseInfo } from '../tables/DefenseTable';
import { CmpDefense } from './CmpDefense';

const FLASH_TIME = 2000;
/** ms from one change of the idle sweep's direction to the next. */
const SWEEP = [10_000, 20_000] as const;
const AT_MUZZLE = new Vector3();
const AHEAD = new Quaternion();

interface Target {
  /** Where shots at it aim. */
  HitPos: Vector3;
  Hit(damage: number, from: Vector3): void;
}

interface Gun {
  rotateSprite: Node3D;
  muzzles: Node3D[];
  animator: Animator;
}

/** Turns to whoever attacks the base, and shoots. */
export class CmpAutoGun extends CmpDefense {
  private nextAtkTime = 0;
  private nextChangeRotateDirTime = 0;
  /** Degrees a frame. */
  private rotateSpeed = 0.2;
  /** The moving parts of the model, while the building is shown. */
  private gun: Gun | undefined;

  constructor(building: BuildingEntity, config: DefenseInfo) {
    super(building, config);
    building.OnEnableDisplay = () => this.findGun();
    building.OnDisableDisplay = () => {
      this.gun = undefined;
    };
  }

  private findGun() {
    const rotateSprite = this.mBuilding.Sprite?.find('Rotate');
    const animator = rotateSprite?.children.at(0)?.animator;
    const muzzles = rotateSprite?.branch().filter(({ name }) => name === 'Point') ?? [];
    if (rotateSprite && animator && muzzles.length > 0) this.gun = { rotateSprite, muzzles, animator };
    animator?.play('Stand1');
  }

  override setInterference(ms: number) {
    super.setInterference(ms);
    this.gun?.animator.play('Stand1');
  }

  override Update() {
    const { gun } = this;
    if (!gun || !this.isReady) return;
    const target = this.isInChallenge ? this.challenger : this.findRaider();
    if (target) this.aim(gun, target);
    else if (!this.isInChallenge) this.sweep(gun);
  }

  /** Of the raiders in reach, the one that came last. */
  private findRaider(): Target | undefined {
    const { position } = this.mBuilding;
    return LevelScene.Ins?.EnemyManager?.getAtkRangeEnemys(position, this.defenseConfig.Distance).at(0);
  }

  private sweep({ rotateSprite, animator }: Gun) {
    if (timer.now > this.nextChangeRotateDirTime) {
      this.rotateSpeed *= -1;
      this.nextChangeRotateDirTime = timer.now + MathUtil.RandomInt(...SWEEP);
    }
    rotateSprite.turn(0, rotateSprite.eulerY + this.rotateSpeed, 0);
    if (animator.clip === 'Stand2' && animator.normalizedTime >= 1) animator.play('Stand1');
  }

  private aim(gun: Gun, target: Target) {
    const point = target.HitPos;
    gun.rotateSprite.lookAt(point);
    if (!timer.hasCome(this.nextAtkTime)) return;
    this.nextAtkTime = timer.now + this.Interval;
    this.ToAtk(gun, target, point);
  }

  /** A shot from each muzzle; a building in the way takes them all. */
  private ToAtk({ animator, muzzles }: Gun, target: Target, point: Vector3) {
    const { defenseConfig, Damage } = this;
    const { MuzzleEffect, BulletId, FireSound } = defenseConfig;
    animator.play('Stand2');
    const places = muzzles.map(({ worldPosition }) => worldPosition);
    const middle = places.reduce((sum, place) => sum.add(place), new Vector3()).divideScalar(places.length);
    if (FireSound) SoundManager.PlaySoundAt(FireSound, middle);
    const onArrive = this.isFree(middle, point) ? () => target.Hit(Damage, middle) : undefined;
    for (const [i, muzzle] of muzzles.entries()) {
      ObjectPool.Ins.createEffect(MuzzleEffect, muzzle, AT_MUZZLE, AHEAD, FLASH_TIME);
      LevelScene.Ins?.BulletManager?.createBullet2(BulletId, places[i], point, onArrive);
    }
  }

  /** Whether shots reach the target; moves the point to where they end. */
  private isFree(from: Vector3, point: Vector3): boolean {
    const { mBuilding } = this;
    const group = this.isInChallenge ? CollisionGroup.kPlayerGroup : CollisionGroup.kMonsterGroup;
    // The muzzles lie within the gun's own collider, which would stop every shot.
    const isSolid = mBuilding.Collider?.enabled;
    mBuilding.DisableCollider();
    const met = LevelScene.Ins?.RaycastFromTo(from, point, group | CollisionGroup.kBuildingGroup);
    if (isSolid) mBuilding.EnableCollider();
    if (!met?.succeeded) return false;
    point.copy(met.point);
    return met.collider?.group === group;
  }

  override Uninit() {
    super.Uninit();
    this.gun = undefined;
  }
}
