import { timer } from '../../../engine';
import { PlayerActionState } from '../../PlayerActionState';
import { Attack } from './Attack';

/** A short press shows the beam for this long, ms. */
const LEAST_TIME = 500;

/** Pulls in what drifts past, as long as the button is held. */
export class BeamAttack extends Attack {
  override get hasTarget(): boolean {
    const { mBulletSpawnNode: muzzle } = this.hand;
    const { AtkDistance = 0, Angle = 0 } = this.config;
    return (muzzle && this.scene.FloatingMgr?.isInCone(muzzle.worldPosition, AtkDistance, Angle)) ?? false;
  }

  press() {
    this.showFireMesh();
    this.begin();
    this.update();
  }

  override update() {
    const { mBulletSpawnNode: muzzle } = this.hand;
    const { AtkDistance = 0, Angle = 0 } = this.config;
    this.pointFireMesh();
    if (!this.isDue()) return;
    this.playSound();
    if (muzzle) this.scene.FloatingMgr?.GunfindFloating(muzzle, AtkDistance, Angle);
  }

  override release() {
    if (timer.now - this.hand.attackBtnDownTime > LEAST_TIME) this.hideFireMesh();
    else timer.after(LEAST_TIME, this, this.fade);
    if (this.isPulling) this.player.ToIdle();
  }

  private fade() {
    this.hideFireMesh();
    if (this.isPulling) this.player.ToIdle();
  }

  /** The hands may have begun to eat since. */
  private get isPulling(): boolean {
    return this.hand.isUsing(this) && this.player.mState === PlayerActionState.Fire;
  }

  override end() {
    timer.clear(this);
    super.end();
  }
}
