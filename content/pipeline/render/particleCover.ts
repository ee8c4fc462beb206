import type { ParticleOptions } from '../../../src/engine/space/ParticleEmitter';
import { smooth } from '../noise';

/** How much of a particle is to be seen at a spot of it, -1 to 1 both ways. */
export function particleCover(shape: ParticleOptions['shape'], x: number, y: number): number {
  const r = Math.hypot(x, y);
  if (shape === 'shard') return Math.abs(y) * 1.6 + Math.abs(x) < 0.7 ? 1 : 0;
  if (r >= 1) return 0;
  if (shape === 'ring') return smooth(0.62, 0.82, r) * (1 - smooth(0.84, 1, r));
  if (shape === 'spark') return Math.min(1, (1 - r) ** 2 + 0.8 * (1 - smooth(0.12, 0.3, r)));
  if (shape === 'star')
    return Math.min(1, Math.max(0, (0.13 / (Math.abs(x * y) * 9 + 0.1) - 0.1) * (1 - smooth(0.3, 1, r))));
  if (shape === 'smoke') return (1 - smooth(0.25, 1, r)) * 0.9;
  return 1 - smooth(0, 1, r);
}
