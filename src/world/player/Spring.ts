import { timer } from '../../engine';

/** Pushed away, it comes to rest again after hardly a swing. */
export class Spring {
  /** How far it is from its rest. */
  offset = 0;
  private speed = 0;

  constructor(
    private readonly stiffness: number,
    private readonly damping: number,
  ) {}

  push(speed: number) {
    this.speed += speed;
  }

  /** One frame; answers whether it has moved. */
  swing(): boolean {
    if (this.offset === 0 && this.speed === 0) return false;
    const seconds = timer.delta / 1000;
    this.speed -= (this.stiffness * this.offset + this.damping * this.speed) * seconds;
    this.offset += this.speed * seconds;
    if (Math.abs(this.offset) + Math.abs(this.speed) < 1e-3) {
      this.offset = 0;
      this.speed = 0;
    }
    return true;
  }
}
