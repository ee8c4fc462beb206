import { timer } from '../time/EngineTimer';
import { Scene3D } from './Scene3D';

/** One logic frame of all scenes: scripts, animators, particles, physics. */
export function updateSpace() {
  for (const scene of Scene3D.all) scene.update(timer.delta / 1000);
}
