import { type Node3D, timer } from '../../engine';
import { Spring } from './Spring';

/** Landings slower than this go unnoticed; faster ones go no deeper. */
const SOFT = 0.6;
const HARD = 6;

/** Lets the player's head sink when the feet land, by its speed. */
export class Knees {
  private readonly standing: number;
  private readonly bend = new Spring(150, 18);
  private wasInAir = false;
  private lastHeight = 0;
  private fall = 0;

  constructor(private readonly head: Node3D) {
    this.standing = head.position.y;
  }

  /** Once a frame, with the height of the feet. Answers how fast they land just now. */
  onUpdate(height: number, isOnGround: boolean): number {
    const landing = isOnGround && this.wasInAir ? this.fall : 0;
    if (landing > SOFT) this.bend.push(Math.min(landing, HARD));
    this.fall = isOnGround ? 0 : Math.max(this.fall, (this.lastHeight - height) / (timer.delta / 1000));
    this.wasInAir = !isOnGround;
    this.lastHeight = height;
    if (this.bend.swing()) this.head.position.y = this.standing - this.bend.offset;
    return landing;
  }
}
