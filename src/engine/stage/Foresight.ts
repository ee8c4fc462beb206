import { reportFault } from '../time/reportFault';
import type { Control } from './Control';
import type { Sheet } from './Sheet';

/** ms after a press within which something opens by it. */
const REACH = 1500;

/** The sheets that a press has brought into view. */
interface Sight {
  readonly sheets: Set<Sheet>;
  /** They are from the last time. */
  isOld: boolean;
}

/** Who presses what has opened a window before is about to see it again: its sheets open while the finger is down. */
class Foresight {
  private readonly sights = new WeakMap<Control, Sight>();
  private sight: Sight | undefined;
  private pressedAt = 0;

  press(target: Control | null) {
    this.sight = undefined;
    if (!target) return;
    const sight = this.sights.get(target) ?? { sheets: new Set(), isOld: true };
    this.sights.set(target, sight);
    this.sight = sight;
    this.pressedAt = performance.now();
    sight.isOld = true;
    for (const sheet of sight.sheets) sheet.open().catch(reportFault);
  }

  see(sheet: Sheet) {
    const { sight } = this;
    if (!sight || performance.now() - this.pressedAt > REACH) return;
    if (sight.isOld) sight.sheets.clear();
    sight.isOld = false;
    sight.sheets.add(sheet);
  }
}

export const foresight = new Foresight();
