import type { Control } from './Control';
import type { Point } from './Placed';
import { stage } from './Stage';

/** ms since a tap, and pixels of the screen from it, within which another tap is its double. */
const DOUBLE = { ms: 300, reach: 24 };

/** Whoever taps twice means one window, not the one that the first tap has opened or uncovered there. */
export class StrayTaps {
  private window: Control | null = null;
  private readonly place: Point = { x: 0, y: 0 };
  private endedAt = Number.NEGATIVE_INFINITY;
  private isStray = false;

  /** Whether a press counts. */
  begin(place: Point, now: number): boolean {
    const window = stage.windowAt(stage.toStage(place));
    const isNear = Math.hypot(place.x - this.place.x, place.y - this.place.y) < DOUBLE.reach;
    this.isStray = isNear && now - this.endedAt < DOUBLE.ms && window !== this.window;
    if (this.isStray) return false;
    this.window = window;
    Object.assign(this.place, place);
    return true;
  }

  /** After all that a tap does. */
  end(now: number) {
    if (!this.isStray) this.endedAt = now;
  }
}
