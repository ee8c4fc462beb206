import type { Control } from './Control';
import type { Point } from './Placed';
import { Sight } from './Sight';
import { stage } from './Stage';

/** Pixels of the screen from a tap within which another one is its double. */
const REACH = 24;
/** ms that something is to be seen before a finger can be meant for it. */
const BLINK = 300;
/** ms for which it counts what a tap brings: some windows take their time. */
const MEMORY = 3000;

interface Tap {
  finger: number;
  /** Pixels of the screen. */
  place: Point;
  time: number;
  /** What it hit. */
  sight: Sight;
  /** What the last picture showed there, and since when that is something else. */
  seen: Sight;
  changedAt?: number;
  /** The views of that picture. */
  views: readonly Control[];
}

const viewsNow = () => stage.views.filter(({ visible }) => visible);
const sightAt = (place: Point) => new Sight(stage.toStage(place));
const hasChanged = ({ sight, seen, changedAt }: Tap, now: Sight) =>
  now.window !== seen.window || (changedAt === undefined && sight.isGone(now));

/** Whoever taps twice means what the first tap hit, not what has come to lie there since. */
class StrayTaps {
  private last: Tap | undefined;

  /** Whether a press counts; `time` is when the finger came down, in ms since the page was opened. */
  begin(finger: number, place: Point, time: number): boolean {
    if (this.isStray(place, time)) return false;
    const sight = sightAt(place);
    this.last = { finger, place, time, sight, seen: sight, views: viewsNow() };
    return true;
  }

  /** What no picture has shown yet can't be meant either. */
  private isStray(place: Point, time: number): boolean {
    const { last } = this;
    if (!last || time - last.time > MEMORY || !this.isNear(place)) return false;
    return time - (last.changedAt ?? Number.NEGATIVE_INFINITY) < BLINK || hasChanged(last, sightAt(last.place));
  }

  /** A finger that has moved on was no tap: what it has scrolled away is gone on purpose. */
  end(finger: number, place: Point) {
    if (this.last?.finger === finger && !this.isNear(place)) this.last = undefined;
  }

  private isNear({ x, y }: Point): boolean {
    const { place } = this.last ?? {};
    return place !== undefined && Math.hypot(x - place.x, y - place.y) < REACH;
  }

  /** With each picture that the player sees. */
  look(time: number) {
    const { last } = this;
    if (!last) return;
    if (time - last.time > MEMORY) {
      this.last = undefined;
      return;
    }
    const views = viewsNow();
    // Whoever fights taps at the scene all the time, and only another view can come over that.
    const isSame = !last.sight.isButton && views.every((view, index) => view === last.views[index]);
    if (isSame && views.length === last.views.length) return;
    const seen = sightAt(last.place);
    if (hasChanged(last, seen)) last.changedAt = time;
    Object.assign(last, { seen, views });
  }
}

export const strayTaps = new StrayTaps();
