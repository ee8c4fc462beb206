import { CampType } from '../../../base/CampType';
import { EventCenter } from '../../../base/EventCenter';
import type { Node3D } from '../../../engine';
import { StreamAttack } from './StreamAttack';

/** Burns all that stands before the player. */
export class FlameAttack extends StreamAttack {
  protected pulse(muzzle: Node3D) {
    const { AtkRange, Damage = 0, Angle = 0 } = this.config;
    const { forward } = this.player.mCamera;
    this.scene.HitCone(CampType.Player, muzzle.worldPosition, forward, AtkRange, Damage, Angle);
    EventCenter.Ins.event(EventCenter.kExpendDurability);
  }
}
