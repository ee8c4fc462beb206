const FRAME = 1000 / 60;
const MOST_FRAMES_TO_CATCH_UP = 5;
/** Displays near 60 Hz get one logic frame a picture, whatever their clock's small errors. */
const TOLERANCE = 1.5;

/** Turns the display's uneven times into exactly 60 logic frames a second. */
export class FrameClock {
  private last: number | undefined;
  private rest = 0;

  /** How many logic frames are due at this time of the display, in ms. */
  framesDue(time: number): number {
    const passed = this.last === undefined ? FRAME : time - this.last;
    this.last = time;
    if (Math.abs(passed - FRAME) < TOLERANCE && Math.abs(this.rest) < FRAME) {
      // The error is carried, so that a second still has 60 frames in the long run.
      this.rest += passed - FRAME;
      return 1;
    }
    this.rest += passed;
    const due = Math.max(0, Math.floor(this.rest / FRAME));
    this.rest = due > MOST_FRAMES_TO_CATCH_UP ? 0 : this.rest - due * FRAME;
    return Math.min(due, MOST_FRAMES_TO_CATCH_UP);
  }

  /** Forgets the time since the last picture, after a pause. */
  restart() {
    this.last = undefined;
    this.rest = 0;
  }
}
