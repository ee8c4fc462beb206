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
  /** What was hit, and the window it was in. Either may be closed by now, and then isn't kept by this. */
  private target = new WeakRef<Control>(stage.root);
  private window = new WeakRef<Control>(stage.root);
  /** How many rows the list had that was hit, if it was one. */
  private rows = 0;
  private readonly place: Point = { x: 0, y: 0 };
  private endedAt = Number.NEGATIVE_INFINITY;
  private isStray = false;

  /** Whether a press counts; `now` is when the finger came down, in ms. */
  begin(place: Point, now: number): boolean {
    const target = stage.root.hit(stage.toStage(place)) ?? stage.root;
    const window = stage.windowOf(target) ?? stage.root;
    const isNear = Math.hypot(place.x - this.place.x, place.y - this.place.y) < DOUBLE.reach;
    const rows = rowsAround(target);
    const isGone = window !== this.window.deref() || !this.target.deref()?.isShown || rows < this.rows;
    this.isStray = isGone && isNear && now - this.endedAt < DOUBLE.ms;
    if (this.isStray) return false;
    this.target = new WeakRef(target);
    this.window = new WeakRef(window);
    this.rows = rows;
    Object.assign(this.place, place);
    return true;
  }

  end(now: number) {
    if (!this.isStray) this.endedAt = now;
  }
}
