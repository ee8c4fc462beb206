import { CampType } from '../../base/CampType';
import { GameRoot } from '../../core/GameRoot';
import { ObjectPool } from '../../core/ObjectPool';
import { SoundManager } from '../../core/SoundManager';
import { type Node3D, Vector3 } from '../../engine';
import type { BulletInfo } from '../tables/BulletTable';

/** An arc rises by this part of its length. */
const ARC = 0.2;
const BURST_TIME = 1000;

export interface Shot {
  config: BulletInfo;
  camp: CampType;
  damage: number;
  from: Vector3;
  to: Vector3;
  onArrive?: () => void;
}

/** A shot on its way from a point to a point; it is used again once it has ended. */
export class Bullet {
  /** In flight. */
  isInit = false;
  mCamp = CampType.Null;
  mDamage = 0;

  private mConfig: BulletInfo | undefined;
  private mMesh: Node3D | undefined;
  readonly mBornPos = new Vector3();
  private readonly mRange = new Vector3();
  /** Seconds flown, and that the flight takes. */
  private mLife = 0;
  private mMaxLife = 0;
  private mMaxHight = 0;
  private mArriveHandler: (() => void) | undefined;

  Init({ config, camp, damage, from, to, onArrive }: Shot) {
    this.mCamp = camp;
    this.mDamage = damage;
    this.mConfig = config;
    const mesh = ObjectPool.Ins.GetLoaderRes(config.BulletMesh);
    if (!mesh || !GameRoot.Ins.mSceneadd(mesh)) {
      console.warn('No model for the bullet', config.id);
      return;
    }
    this.mMesh = mesh;
    const distance = from.distanceTo(to);
    mesh.position.copy(from);
    if (distance > 0) mesh.lookAt(to);
    mesh.restartEffects();
    this.mLife = 0;
    this.mMaxLife = distance / config.BulletSpeed;
    this.mBornPos.copy(from);
    this.mRange.subVectors(to, from);
    this.mMaxHight = config.Curve ? ARC * distance : 0;
    this.mArriveHandler = onArrive;
    this.isInit = true;
  }

  onUpdate() {
    this.mLife += GameRoot.Ins.delta;
    if (this.mLife >= this.mMaxLife) {
      this.mArriveHandler?.();
      this.Hit();
      return;
    }
    const share = this.mLife / this.mMaxLife;
    const { mMesh: mesh } = this;
    if (!mesh) return;
    mesh.position.copy(this.mBornPos).addScaledVector(this.mRange, share);
    mesh.position.y += this.mMaxHight * Math.sin(Math.PI * share);
  }

  get position(): Vector3 | undefined {
    return this.mMesh?.position;
  }

  /** Ends here, with its sound and its burst. */
  Hit() {
    const { mConfig, mMesh } = this;
    // What an arrival does may have ended the scene, and this with it.
    if (!this.isInit || !mConfig) return;
    this.isInit = false;
    this.mArriveHandler = undefined;
    this.mMesh = undefined;
    if (mConfig.BulletSound && mMesh) SoundManager.PlaySoundAt(mConfig.BulletSound, mMesh.position);
    if (!mMesh || mMesh.destroyed) return;
    if (mConfig.ExplodeMesh && mMesh.parent) {
      const { position, quaternion, parent } = mMesh;
      ObjectPool.Ins.createEffect(mConfig.ExplodeMesh, parent, position, quaternion, BURST_TIME);
    }
    ObjectPool.Ins.recover(mConfig.BulletMesh, mMesh);
  }
}
