import { type Node3D, timer } from '../../engine';
import { Spring } from './Spring';

/** Units a second for a kick of 1. */
const PUSH = 2.6;
/** Degrees that the hands rise for a unit that they are thrown back. */
const RISE = 120;
/** The arms hang behind by this part of a change of the body's speed; slighter changes are steps, and don't count. */
const LAG = { share: 0.34, from: 1, most: 4 };

/** Jolts go through the arms: a shot throws them back, a catch pulls them forward, a jump and a landing press them down. */
export class HandKick {
  private readonly back = new Spring(420, 30);
  private readonly down = new Spring(170, 17);
  private height: number | undefined;
  private speed = 0;

  constructor(private readonly hands: Node3D | undefined) {}

  kick(strength: number) {
    this.back.push(strength * PUSH);
  }

  /** Once a frame, with the height of the feet. */
  onUpdate(height: number) {
    this.feel(height);
    const { hands, back, down } = this;
    if (!hands) return;
    if (back.swing()) {
      hands.position.z = back.offset;
      hands.eulerX = back.offset * RISE;
    }
    if (down.swing()) hands.position.y = -down.offset;
  }

  private feel(height: number) {
    const speed = (height - (this.height ?? height)) / (timer.delta / 1000);
    const change = speed - this.speed;
    if (change > LAG.from) this.down.push(Math.min(change, LAG.most) * LAG.share);
    this.speed = speed;
    this.height = height;
  }
}
