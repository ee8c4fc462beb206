import { Vector3 } from 'three';
import type { Node3D } from '../space/Node3D';
import type { Collider } from './Collider';

/** What a ray met first. It is overwritten by the next cast into it. */
export class HitResult {
  succeeded = false;
  collider: Collider | null = null;
  readonly point = new Vector3();
  readonly normal = new Vector3();
  distance = 0;

  /** The node that has the collider. */
  get node(): Node3D | null {
    return this.collider?.owner ?? null;
  }

  clear() {
    this.succeeded = false;
    this.collider = null;
  }
}
