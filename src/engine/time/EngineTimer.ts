import { reportFault } from './reportFault';

type Handler = () => void;

const nothing: Handler = () => {};
const NOBODY = {};

interface Entry {
  owner: object;
  handler: Handler;
  due: number;
  /** ms between calls; 0 for every frame, -1 for a single call. */
  interval: number;
  bornInFrame: number;
  cleared: boolean;
}

const ONCE = -1;
const EVERY_FRAME = 0;
/** Sixty frames of 1000 / 60 ms add up to a hair under a second. */
const ROUNDING = 0.001;

/** Game time and everything that waits for it. It stands still while the engine is paused. */
export class EngineTimer {
  now = 0;
  delta = 1000 / 60;
  frame = 0;

  private entries: Entry[] = [];
  private readonly byOwner = new Map<object, Entry[]>();
  private clearedEntries = 0;

  /** Calls once. With `separate`, an earlier call of the same handler stays due too. */
  after(ms: number, owner: object, handler: Handler, { separate = false } = {}) {
    this.add(owner, handler, this.now + ms, ONCE, separate);
  }

  /** Calls again and again, at most once a frame and without catching up. */
  every(ms: number, owner: object, handler: Handler) {
    this.add(owner, handler, this.now + ms, Math.max(ms, Number.MIN_VALUE), false);
  }

  nextFrame(owner: object, handler: Handler) {
    this.add(owner, handler, this.now, ONCE, false);
  }

  everyFrame(owner: object, handler: Handler) {
    this.add(owner, handler, this.now, EVERY_FRAME, false);
  }

  has(owner: object, handler: Handler): boolean {
    return this.byOwner.get(owner)?.some((entry) => entry.handler === handler) ?? false;
  }

  clear(owner: object, handler?: Handler) {
    const owned = this.byOwner.get(owner);
    if (!owned) return;
    for (const entry of owned) if (!handler || entry.handler === handler) this.cross(entry);
    this.keepOwned(owner, owned);
  }

  /** Whether a moment has come, on its very frame. */
  hasCome(moment: number): boolean {
    return moment <= this.now + ROUNDING;
  }

  /** How many calls are waiting. */
  get count(): number {
    return this.entries.length - this.clearedEntries;
  }

  advance(ms: number) {
    this.now += ms;
    this.delta = ms;
    this.frame++;
    const { entries } = this;
    for (let i = 0; i < entries.length; i++) {
      const entry = entries[i];
      if (entry.cleared || !this.hasCome(entry.due) || entry.bornInFrame === this.frame) continue;
      const { owner, handler } = entry;
      if (entry.interval === ONCE) this.finish(entry);
      else if (entry.interval > EVERY_FRAME) {
        entry.due += entry.interval;
        if (this.hasCome(entry.due)) entry.due = this.now + entry.interval;
      }
      try {
        Reflect.apply(handler, owner, []);
      } catch (fault) {
        reportFault(fault);
      }
    }
    if (this.clearedEntries > 0) {
      this.entries = entries.filter((entry) => !entry.cleared);
      this.clearedEntries = 0;
    }
  }

  private add(owner: object, handler: Handler, due: number, interval: number, separate: boolean) {
    if (!separate) this.clear(owner, handler);
    const entry = { owner, handler, due, interval, bornInFrame: this.frame, cleared: false };
    this.entries.push(entry);
    const owned = this.byOwner.get(owner);
    if (owned) owned.push(entry);
    else this.byOwner.set(owner, [entry]);
  }

  private finish(entry: Entry) {
    const { owner } = entry;
    this.cross(entry);
    const owned = this.byOwner.get(owner);
    if (owned) this.keepOwned(owner, owned);
  }

  private cross(entry: Entry) {
    if (entry.cleared) return;
    entry.cleared = true;
    // The list is tidied in the next frame, and in a pause there is none: it must not hold whole levels until then.
    entry.owner = NOBODY;
    entry.handler = nothing;
    this.clearedEntries++;
  }

  private keepOwned(owner: object, owned: Entry[]) {
    const kept = owned.filter((entry) => !entry.cleared);
    if (kept.length > 0) this.byOwner.set(owner, kept);
    else this.byOwner.delete(owner);
  }
}

export const timer = new EngineTimer();
