/** ms. Sixty pictures a second look smooth, and half of what a display of 120 Hz or more could show saves a phone's battery. */
const LEAST = { playing: 9.5, still: 95 };

/** Which of the display's pictures are worth drawing. */
export class PicturePace {
  private last = Number.NEGATIVE_INFINITY;

  /** At a time of the display, in ms. While the game stands still, little changes. */
  isDue(time: number, isStill: boolean): boolean {
    if (time - this.last < (isStill ? LEAST.still : LEAST.playing)) return false;
    this.last = time;
    return true;
  }

  /** Something else is to be seen: the next picture is drawn in any case. */
  hurry() {
    this.last = Number.NEGATIVE_INFINITY;
  }
}
