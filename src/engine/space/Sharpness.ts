/** ms from one picture to the next, on average, above which they are late. */
const LATE = 21;
/** What a longer stop counts for: it says nothing about the graphics card. */
const LONGEST = 100;
/** The shares of the pixels along each edge to choose from. Any smaller first step would cost more than it saves. */
const SHARES = [1, 0.75, 0.625, 0.5];
/** Late seconds in a row until there are fewer pixels. */
const FORBEARANCE = 3;
/** Seconds on time until more pixels are tried; twice as many each time that was too much. */
const PATIENCE = { first: 15, most: 600 };
/** With the fewest pixels, pictures must come this much faster: else it isn't the graphics card that is slow. */
const GAIN = 0.9;
/** Seconds until fewer pixels are tried again where they didn't help; four times as many each time. */
const REST = 120;

/** How many pixels the space gets for each point of the page: as many as a phone can draw in time. */
export class Sharpness {
  /** The pixels that the canvas has for each point. */
  most = 1;
  /** Which share of them the space gets. */
  private step = 0;

  private last = 0;
  private spent = 0;
  private pictures = 0;

  private lateSeconds = 0;
  private calmSeconds = 0;
  private patience = PATIENCE.first;
  private isTrial = false;
  /** ms between pictures when there were as many pixels as can be. */
  private slowest = 0;
  private hasHelped = false;
  private rest = 0;
  private nextRest = REST;

  get ratio(): number {
    return Math.max(this.most * SHARES[this.step], this.least);
  }

  private get least(): number {
    return Math.min(1, this.most);
  }

  /** Hears when each picture of the game is drawn, in ms. */
  see(time: number) {
    this.spent += Math.min(time - this.last, LONGEST);
    this.last = time;
    this.pictures++;
    if (this.spent < 1000) return;
    const average = this.spent / this.pictures;
    this.spent = 0;
    this.pictures = 0;
    this.rest--;
    if (average > LATE) this.suffer(average);
    else this.relax();
  }

  private suffer(average: number) {
    this.calmSeconds = 0;
    this.lateSeconds++;
    if (this.step === 0) {
      this.slowest = average;
      this.hasHelped = false;
    }
    if (this.lateSeconds < FORBEARANCE || this.rest > 0) return;
    if (this.ratio > this.least) {
      this.step++;
      if (this.isTrial) this.patience = Math.min(this.patience * 2, PATIENCE.most);
      this.isTrial = false;
    } else if (!this.hasHelped && this.step > 0) {
      this.hasHelped = average < this.slowest * GAIN;
      if (this.hasHelped) return;
      this.step = 0;
      this.rest = this.nextRest;
      this.nextRest *= 4;
    }
  }

  private relax() {
    this.lateSeconds = 0;
    this.calmSeconds++;
    if (this.step === 0 || this.calmSeconds < this.patience) return;
    this.calmSeconds = 0;
    this.step--;
    this.isTrial = true;
  }
}
