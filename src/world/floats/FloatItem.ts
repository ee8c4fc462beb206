import { CollisionGroup } from '../../base/CollisionGroup';
import { MathUtil } from '../../base/MathUtil';
import { GameRoot } from '../../core/GameRoot';
import { type Node3D, Script, timer, Vector3 } from '../../engine';
import type { FloatInfo } from '../tables/FloatTable';
import type { FloatManager } from './FloatManager';

/** Where it has passed the station for good. */
const GONE = -30;
const PULL_SPEED = 20;
/** This near to the muzzle it is caught. */
const ARRIVED = 1;
/** On its last units to the hand a catch shrinks, or it would fill the view. */
const SHRINK = { from: 10, smallest: 0.15 };
const UP = new Vector3(0, 1, 0);
const way = new Vector3();

/** One thing that drifts past. */
export class FloatItem extends Script {
  /** What it holds; none once it is gone. */
  mFloatCfg: FloatInfo | undefined;
  /** Caught, or gone. */
  isHit = false;
  /** Units a second; it also spins by as many degrees a frame. */
  speed = 0;
  /** Waits where it is for the opening's guide. */
  isGuide = false;
  private isStarted = false;
  private manager: FloatManager | undefined;
  /** Where the beam pulls it. */
  private FlyTargetPos: Vector3 | undefined;
  /** Its scale below its parent at which it has its full size. */
  private fullSize = 1;

  init(manager: FloatManager, config: FloatInfo, isGuide: boolean) {
    this.manager = manager;
    this.mFloatCfg = config;
    this.isGuide = isGuide;
  }

  get model(): Node3D {
    return this.node;
  }

  get position(): Vector3 {
    return this.node.worldPosition;
  }

  override onStart() {
    if (this.isStarted) return;
    this.isStarted = true;
    const { collider } = this.node;
    if (collider) {
      collider.group = CollisionGroup.KFloatingGroup;
      collider.enabled = true;
    }
    this.speed = MathUtil.RandomNum(0.3, 1);
  }

  override onUpdate() {
    const { node, manager } = this;
    node.rotateOnWorldAxis(UP, MathUtil.AngleToRadian(this.speed));
    if (!this.mFloatCfg || !manager) return;
    if (this.isHit) this.flyBack(manager);
    else if (!this.isGuide) this.drift(manager);
  }

  private drift(manager: FloatManager) {
    const { position } = this.node;
    if (position.z > GONE && !manager.isInTheWay(position)) {
      position.z -= this.speed * (timer.delta / 1000);
      return;
    }
    this.isHit = true;
    manager.refPoint(this);
  }

  private flyBack(manager: FloatManager) {
    const { FlyTargetPos, node } = this;
    if (!FlyTargetPos) return;
    const distance = way.subVectors(FlyTargetPos, node.position).length();
    this.shrinkNear(distance);
    if (distance > ARRIVED) {
      node.position.addScaledVector(way, (PULL_SPEED * GameRoot.Ins.delta) / distance);
      return;
    }
    this.FlyTargetPos = undefined;
    manager.AddPackOneFloating(this);
  }

  /** Hangs on the hook from now on. */
  HitFloating(hookHead: Node3D) {
    this.catch();
    const { node } = this;
    this.fullSize = 1 / hookHead.getWorldScale(way).x;
    hookHead.add(node);
    node.position.set(0, 0, 0);
    node.quaternion.identity();
    node.scale.setScalar(this.fullSize);
  }

  /** The beam has it: it flies to that point by itself. */
  GunHitFloating(pullPoint: Vector3) {
    this.catch();
    this.FlyTargetPos = pullPoint.clone();
  }

  private catch() {
    this.isHit = true;
    if (this.node.collider) this.node.collider.enabled = false;
    // It need not call for attention any more.
    const halo = this.node.child('Halo');
    if (halo) halo.active = false;
  }

  /** `distance` is what is left of its way to the hand. */
  shrinkNear(distance: number) {
    const size = MathUtil.Clamp(distance / SHRINK.from, SHRINK.smallest, 1);
    this.node.scale.setScalar(this.fullSize * size);
  }

  /** Takes it out of the world. */
  remove() {
    this.mFloatCfg = undefined;
    this.node.destroy();
  }
}
