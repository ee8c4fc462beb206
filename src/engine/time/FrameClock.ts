const FRAME = 1000 / 60;
const MOST_FRAMES_TO_CATCH_UP = 5;
/** How near, in ms, the usual time between two pictures is to that of one, two or more logic frames if each shows as many. */
const TOLERANCE = 1;
/** How much a single picture's time says about the display. */
const WEIGHT = 0.05;

/** Turns the display's uneven times into exactly 60 logic frames a second. */
export class FrameClock {
  /** How far the picture is on its way from the last logic frame but one to the last: 1 is all the way. */
  share = 1;

  private last: number | undefined;
  private rest = 0;
  /** The usual time between two pictures. */
  private period = FRAME;

  /** How many logic frames are due at this time of the display, in ms. */
  framesDue(time: number): number {
    const passed = this.last === undefined ? FRAME : time - this.last;
    this.last = time;
    // A hitch says little about the display.
    this.period += (Math.min(passed, this.period + FRAME) - this.period) * WEIGHT;
    const usual = Math.max(1, Math.round(this.period / FRAME));
    const isEven = Math.abs(this.period - usual * FRAME) < TOLERANCE;
    let due = isEven ? Math.round(passed / FRAME) : Math.floor((this.rest + passed) / FRAME);
    this.rest += passed - due * FRAME;
    // An even display's error is carried until it makes a frame, so that a second still has 60 in the long run.
    if (isEven && Math.abs(this.rest) > FRAME) {
      due += Math.sign(this.rest);
      this.rest -= Math.sign(this.rest) * FRAME;
    }
    if (due > MOST_FRAMES_TO_CATCH_UP) this.rest = 0;
    this.share = isEven ? 1 : Math.min(Math.max(this.rest / FRAME, 0), 1);
    return Math.min(Math.max(due, 0), MOST_FRAMES_TO_CATCH_UP);
  }

  /** Forgets the time since the last picture, after a pause. */
  restart() {
    this.last = undefined;
    this.rest = 0;
  }
}
