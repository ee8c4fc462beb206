import { Vector3 } from 'three';
import { Scene3D } from '../space/Scene3D';
import { ALL_GROUPS } from './groups';
import type { HitResult } from './HitResult';
import { loadLibrary } from './library';

const way = new Vector3();

/** Rays through the scene that is shown. */
export const physics = {
  /** Must be done before the first scene is played; until then rays hit nothing and characters stand still. */
  init: loadLibrary,

  rayCast(from: Vector3, to: Vector3, mask: number | undefined, out: HitResult): boolean {
    const length = way.subVectors(to, from).length();
    return physics.rayCastDir(from, way, length, mask, out);
  },

  rayCastDir(origin: Vector3, direction: Vector3, length: number, mask: number | undefined, out: HitResult): boolean {
    out.clear();
    way.copy(direction).normalize();
    return Scene3D.current?.physics.cast(origin, way, length, mask ?? ALL_GROUPS, out) ?? false;
  },
};
