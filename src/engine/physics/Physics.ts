import type RAPIER from '@dimforge/rapier3d-compat';
import { Vector3 } from 'three';
import { Scene3D } from '../space/Scene3D';
import { ALL_GROUPS } from './groups';
import type { HitResult } from './HitResult';

const unit = new Vector3();

/** Rays through the scene that is shown. */
class Physics {
  engine: typeof RAPIER | null = null;

  /** Must be done before the first scene is played. */
  async init() {
    if (this.engine) return;
    const { default: engine } = await import('@dimforge/rapier3d-compat');
    await engine.init();
    this.engine = engine;
  }

  ready(): typeof RAPIER {
    if (!this.engine) throw new Error('The physics is not there yet');
    return this.engine;
  }

  rayCast(from: Vector3, to: Vector3, mask: number | undefined, out: HitResult): boolean {
    out.clear();
    return Scene3D.current?.physics.castTo(from, to, mask ?? ALL_GROUPS, out) ?? false;
  }

  rayCastDir(origin: Vector3, direction: Vector3, length: number, mask: number | undefined, out: HitResult): boolean {
    out.clear();
    unit.copy(direction).normalize();
    return Scene3D.current?.physics.cast(origin, unit, length, mask ?? ALL_GROUPS, out) ?? false;
  }
}

export const physics = new Physics();
