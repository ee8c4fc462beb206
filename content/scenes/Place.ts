import { type ModelNode, node } from '../models/kit';
import { SUN } from './sky/sun';

/** A scene file: what stands at its top, and what surrounds it. */
export interface Place {
  roots: ModelNode[];
  /** Name of a recipe in sky/recipes; without one, the game chooses. */
  sky?: string;
  /** Light from all sides, linear. */
  ambient: readonly [number, number, number];
  /** Linear colour of the distance, where it begins and where it is all that is left. */
  fog?: readonly [number, number, number, number, number];
}

export function sunlight(color: [number, number, number], intensity = 1): ModelNode {
  const [x, y, z] = SUN;
  const pitch = (Math.atan2(-y, Math.hypot(x, z)) * 180) / Math.PI;
  const yaw = (Math.atan2(x, z) * 180) / Math.PI;
  const lamp = node('DirectionalLight', { at: [x * 40, y * 40, z * 40], turn: [pitch, yaw, 0] });
  lamp.light = { color, intensity };
  return lamp;
}
