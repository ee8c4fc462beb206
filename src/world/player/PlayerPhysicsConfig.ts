import { Vector3 } from '../../engine';

export class PlayerPhysicsConfig {
  /** Speed with which the player leaves the ground, units a second. */
  static readonly PlayerJumpHight = 2.3;
  static readonly PlayerFallSpeed = 20;
  static readonly PlayerGravity = new Vector3(0, -2.94, 0);
}
