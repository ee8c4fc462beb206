import type RAPIER from '@dimforge/rapier3d-compat';
import { Quaternion, Vector3 } from 'three';
import type { CharacterOptions } from './CharacterController';
import { ALL_GROUPS, interaction } from './groups';
import { library } from './library';

/** Kept free between the capsule and what it meets, so that it never starts a move inside it. */
const GAP = 0.01;
const DOWN = new Vector3(0, -1, 0);
const UPRIGHT = new Quaternion();
const middle = new Vector3();

/** Pushes a capsule through the solid colliders of a world. */
export class CapsuleSweep {
  world: RAPIER.World | null = null;
  /** Where and against which side the last move ended. */
  readonly contact = new Vector3();
  readonly normal = new Vector3();
  private shape: RAPIER.Capsule | null = null;

  constructor(private readonly options: CharacterOptions) {}

  /** Moves the feet along a direction until something is in the way; answers how far. */
  move(feet: Vector3, direction: Vector3, length: number): number {
    if (length <= 0) return 0;
    const hit = this.cast(feet, direction, length + GAP);
    if (!hit) {
      feet.addScaledVector(direction, length);
      return length;
    }
    const steepness = Math.max(-this.normal.dot(direction), 0.1);
    const gone = Math.min(Math.max(hit.time_of_impact - GAP / steepness, 0), length);
    feet.addScaledVector(direction, gone);
    return gone;
  }

  /** Lowers the feet onto the ground, when there is some within this distance. */
  down(feet: Vector3, length: number): boolean {
    const hit = this.cast(feet, DOWN, length + GAP);
    if (!hit) return false;
    feet.y -= hit.time_of_impact - GAP;
    return true;
  }

  private cast(feet: Vector3, direction: Vector3, length: number): RAPIER.ColliderShapeCastHit | null {
    const engine = library();
    if (!engine) return null;
    const { radius, height, center = [0, 0, 0], blockedBy = ALL_GROUPS } = this.options;
    this.shape ??= new engine.Capsule(Math.max(height / 2 - radius, 0), radius);
    const [x, y, z] = center;
    const hit = this.world?.castShape(
      middle.set(feet.x + x, feet.y + y, feet.z + z),
      UPRIGHT,
      direction,
      this.shape,
      0,
      length,
      false,
      engine.QueryFilterFlags.EXCLUDE_SENSORS,
      interaction(ALL_GROUPS, blockedBy),
    );
    if (!hit) return null;
    this.contact.copy(hit.witness1);
    this.normal.copy(hit.normal1);
    return hit;
  }
}
