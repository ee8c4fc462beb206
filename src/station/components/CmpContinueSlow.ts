import { SpeedCutBuff } from '../../base/SpeedCutBuff';
import { CmpField } from './CmpField';

/** The part of the speed that it takes, and for how many frames. */
const SLOWED = SpeedCutBuff(0.1, 5);

/** Slows down whoever raids the base and comes near. */
export class CmpContinueSlow extends CmpField {
  override Update() {
    this.challenger?.addBuff(SLOWED);
  }
}
