import type { Control } from './Control';

/** One finger, or the mouse, from its press to its release. Handlers see the same object all the time. */
export class Touch {
  x = 0;
  y = 0;
  /** When it was there, in ms since the page was opened. A busy page hears of it later. */
  time = 0;
  /** The control under the finger. */
  target: Control | null = null;
  /** The control whose listener is being called. */
  currentTarget: Control | null = null;
  /** Known from its release on. */
  isMouse = false;
  /** How far the mouse's wheel was turned, in stage units of what it scrolls. */
  wheel = 0;
  private stopped = false;
  private tap = true;

  constructor(readonly id: number) {}

  /** The controls further out don't hear of this event; the stage always does. */
  stopPropagation() {
    this.stopped = true;
  }

  get isStopped(): boolean {
    return this.stopped;
  }

  /** The press has become something else than a tap, a drag say: its release is no click. */
  cancelClick() {
    this.tap = false;
  }

  get mayClick(): boolean {
    return this.tap;
  }

  /** Makes ready for the next event. */
  renew(startsPress: boolean) {
    this.stopped = false;
    if (startsPress) this.tap = true;
  }
}
