import type { Control } from './Control';
import { List } from './List';
import type { Point } from './Placed';
import { stage } from './Stage';

/** ms since a tap, and pixels of the screen from it, within which another tap is its double. */
const DOUBLE = { ms: 300, reach: 24 };

function rowsAround(control: Control | null): number {
  let around = control;
  while (around && !(around instanceof List)) around = around.parent;
  return around?.array.length ?? 0;
}

/** Whoever taps twice means what the first tap hit, not what it has opened, uncovered or let move up there. */
export class StrayTaps {
  private target: Control | null = null;
  private window: Control | null = null;
  /** How many rows the list had that was hit, if it was one. */
  private rows = 0;
  private readonly place: Point = { x: 0, y: 0 };
  private endedAt = Number.NEGATIVE_INFINITY;
  private isStray = false;

  /** Whether a press counts; `now` is when the finger came down, in ms. */
  begin(place: Point, now: number): boolean {
    const target = stage.root.hit(stage.toStage(place));
    const window = stage.windowOf(target);
    const isNear = Math.hypot(place.x - this.place.x, place.y - this.place.y) < DOUBLE.reach;
    const rows = rowsAround(target);
    const isGone = window !== this.window || this.target?.isShown === false || rows < this.rows;
    this.isStray = isGone && isNear && now - this.endedAt < DOUBLE.ms;
    if (this.isStray) return false;
    this.target = target;
    this.window = window;
    this.rows = rows;
    Object.assign(this.place, place);
    return true;
  }

  end(now: number) {
    if (!this.isStray) this.endedAt = now;
  }
}
