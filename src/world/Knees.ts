import { type Node3D, timer } from '../engine';

/** Comes to rest after hardly a swing. */
const STIFFNESS = 150;
const DAMPING = 18;
/** Landings slower than this go unnoticed; faster ones go no deeper. */
const SOFT = 0.6;
const HARD = 6;

/** Lets the player's head sink when the feet land, by its speed. */
export class Knees {
  private readonly standing: number;
  private sunk = 0;
  private speed = 0;
  private wasInAir = false;
  private lastHeight = 0;
  private fall = 0;

  constructor(private readonly head: Node3D) {
    this.standing = head.position.y;
  }

  /** Once a frame, with the height of the feet. */
  onUpdate(height: number, isOnGround: boolean) {
    const seconds = timer.delta / 1000;
    if (isOnGround && this.wasInAir && this.fall > SOFT) this.speed += Math.min(this.fall, HARD);
    this.fall = isOnGround ? 0 : Math.max(this.fall, (this.lastHeight - height) / seconds);
    this.wasInAir = !isOnGround;
    this.lastHeight = height;
    if (this.sunk === 0 && this.speed === 0) return;
    this.speed -= (STIFFNESS * this.sunk + DAMPING * this.speed) * seconds;
    this.sunk += this.speed * seconds;
    if (Math.abs(this.sunk) + Math.abs(this.speed) < 1e-3) {
      this.sunk = 0;
      this.speed = 0;
    }
    this.head.position.y = this.standing - this.sunk;
  }
}
