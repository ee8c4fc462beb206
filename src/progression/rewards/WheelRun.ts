/** In ticks of 1/60 s. */
const FIRST_PAUSE = 12;
const RUN_PER_PRIZE = 30;
const GATHERING = 0.6;
/** What each step takes from the pause before the next, and later adds to it. */
const PUSH = 0.5;
const DRAG = 1;

/** A turn of the wheel, from the push to the prize on which it stops. Its light stands on one prize after the other. */
export class WheelRun {
  /** Which of the prizes that are left the light stands on. */
  position = 0;
  private age = 0;
  private lastStep = 0;
  private pause = FIRST_PAUSE;
  private change = -PUSH;
  /** Known once the wheel has rolled long enough. */
  private stepsLeft: number | undefined;

  constructor(
    private readonly prizes: number,
    private readonly target: number,
  ) {}

  get isOver(): boolean {
    return this.stepsLeft === 0;
  }

  /** Goes on by a tick, and tells whether the light has moved. */
  tick(): boolean {
    this.age++;
    const isStep = this.age >= this.lastStep + this.pause;
    if (isStep) this.step();
    if (this.stepsLeft === undefined) this.roll();
    return isStep;
  }

  private step() {
    this.position = (this.position + 1) % this.prizes;
    this.pause += this.change;
    this.lastStep = this.age;
    if (this.stepsLeft) this.stepsLeft--;
  }

  private roll() {
    const run = RUN_PER_PRIZE * this.prizes;
    this.change = this.age < run * GATHERING ? -PUSH : DRAG;
    if (this.age < run) return;
    const ahead = this.target - this.position;
    this.stepsLeft = ahead > 0 ? ahead : ahead + this.prizes;
  }
}
