import type { Control } from './Control';
import type { Point } from './Placed';
import { stage } from './Stage';

/** ms since a tap, and pixels of the screen from it, within which another tap is its double. */
const DOUBLE = { ms: 300, reach: 24 };

/** Whoever taps twice means what the first tap hit, not what it has opened or uncovered there. */
export class StrayTaps {
  private target: Control | null = null;
  private window: Control | null = null;
  private readonly place: Point = { x: 0, y: 0 };
  private endedAt = Number.NEGATIVE_INFINITY;
  private isStray = false;

  /** Whether a press counts; `now` is when the finger came down, in ms. */
  begin(place: Point, now: number): boolean {
    const target = stage.root.hit(stage.toStage(place));
    const window = stage.windowOf(target);
    const isNear = Math.hypot(place.x - this.place.x, place.y - this.place.y) < DOUBLE.reach;
    const isGone = window !== this.window || this.target?.isShown === false;
    this.isStray = isGone && isNear && now - this.endedAt < DOUBLE.ms;
    if (this.isStray) return false;
    this.target = target;
    this.window = window;
    Object.assign(this.place, place);
    return true;
  }

  end(now: number) {
    if (!this.isStray) this.endedAt = now;
  }
}
