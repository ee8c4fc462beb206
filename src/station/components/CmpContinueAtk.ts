import { timer } from '../../engine';
import { CmpField } from './CmpField';

/** Burns whoever raids the base and comes near. */
export class CmpContinueAtk extends CmpField {
  private nextAtkTime = 0;

  override Update() {
    if (!timer.hasCome(this.nextAtkTime)) return;
    const { challenger } = this;
    if (!challenger) return;
    this.nextAtkTime = timer.now + this.Interval;
    challenger.Hit(this.Damage, this.mBuilding.position);
  }
}
