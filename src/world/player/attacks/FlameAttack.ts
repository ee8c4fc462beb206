import { EventCenter } from '../../../core/EventCenter';
import { CampType } from '../../CampType';
import { PlayerActionState } from '../../PlayerActionState';
import { Attack } from './Attack';

/** Burns all that stands before the player. */
export class FlameAttack extends Attack {
  press() {
    this.showFireMesh();
    this.begin();
    this.update();
  }

  override update() {
    const { mBulletSpawnNode: muzzle } = this.hand;
    const { AtkRange, Damage = 0, Angle = 0 } = this.config;
    this.pointFireMesh();
    if (!this.isDue()) return;
    this.playSound();
    if (muzzle) {
      const { forward } = this.player.mCamera;
      this.scene.HitCone(CampType.Player, muzzle.worldPosition, forward, AtkRange, Damage, Angle);
    }
    EventCenter.Ins.event(EventCenter.kExpendDurability);
  }

  override release() {
    this.hideFireMesh();
    if (this.player.mState === PlayerActionState.Fire) this.player.ToIdle();
  }
}
