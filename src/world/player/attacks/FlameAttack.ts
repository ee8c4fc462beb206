import { CampType } from '../../../base/CampType';
import { EventCenter } from '../../../base/EventCenter';
import type { Node3D } from '../../../engine';
import { StreamAttack } from './StreamAttack';

/** Its cone begins so far behind the muzzle, at the shoulder: a flame also burns whose side it touches. */
const SHOULDER = 1;

/** Burns all that stands before the player. */
export class FlameAttack extends StreamAttack {
  protected pulse(muzzle: Node3D) {
    const { AtkRange, Damage = 0, Angle = 0 } = this.config;
    const { forward } = this.player.mCamera;
    const from = muzzle.worldPosition.addScaledVector(forward, -SHOULDER);
    this.scene.HitCone(CampType.Player, from, forward, AtkRange + SHOULDER, Damage, Angle);
    EventCenter.Ins.event(EventCenter.kExpendDurability);
  }
}
