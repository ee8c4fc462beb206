import { type Node3D, timer } from '../engine';

/** A spring that comes to rest at once. */
const STIFFNESS = 420;
const DAMPING = 30;
/** Units a second for a kick of 1. */
const PUSH = 1.6;
/** Degrees that the hands rise for a unit that they are thrown back. */
const RISE = 120;

/** Jolts go through the arms: a shot throws them back, a catch pulls them forward. */
export class HandKick {
  private back = 0;
  private speed = 0;

  constructor(private readonly hands: Node3D | undefined) {}

  kick(strength: number) {
    this.speed += strength * PUSH;
  }

  onUpdate() {
    if (!this.hands || (this.back === 0 && this.speed === 0)) return;
    const seconds = timer.delta / 1000;
    this.speed -= (STIFFNESS * this.back + DAMPING * this.speed) * seconds;
    this.back += this.speed * seconds;
    if (Math.abs(this.back) + Math.abs(this.speed) < 1e-3) {
      this.back = 0;
      this.speed = 0;
    }
    this.hands.position.z = this.back;
    this.hands.eulerX = this.back * RISE;
  }
}
