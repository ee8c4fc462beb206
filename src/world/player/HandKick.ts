import type { Node3D } from '../../engine';
import { Spring } from './Spring';

/** Units a second for a kick of 1. */
const PUSH = 2.6;
/** Degrees that the hands rise for a unit that they are thrown back. */
const RISE = 120;

/** Jolts go through the arms: a shot throws them back, a catch pulls them forward. */
export class HandKick {
  private readonly back = new Spring(420, 30);

  constructor(private readonly hands: Node3D | undefined) {}

  kick(strength: number) {
    this.back.push(strength * PUSH);
  }

  onUpdate() {
    if (!this.back.swing() || !this.hands) return;
    this.hands.position.z = this.back.offset;
    this.hands.eulerX = this.back.offset * RISE;
  }
}
