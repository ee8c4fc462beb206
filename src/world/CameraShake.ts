import { type Camera3D, timer } from '../engine';

const LENGTH = 600;
/** Radians a ms, and units. */
const SPEED = 0.06;
const REACH = 0.02;

/** Shakes the player's view after a heavy blow. */
export class CameraShake {
  private readonly restHeight: number;
  private startTime: number | undefined;

  constructor(private readonly camera: Camera3D) {
    this.restHeight = camera.position.y;
  }

  start() {
    this.startTime = timer.now;
  }

  onUpdate() {
    if (this.startTime === undefined) return;
    const passed = timer.now - this.startTime;
    if (passed >= LENGTH) this.startTime = undefined;
    this.camera.position.y = this.restHeight + (passed < LENGTH ? REACH * Math.sin(SPEED * passed) : 0);
  }
}
