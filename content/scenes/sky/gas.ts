import { between } from '../../models/kit/palette';
import { clouds, smooth } from '../../pipeline/noise';
import type { SkyRecipe } from './SkyRecipe';
import { dot, unit, type Vector } from './vector';

/** The colour of the sky behind the stars in a direction. */
export function paintGas({ ground, gas, cover, axis, seed }: SkyRecipe, direction: Vector): number[] {
  const [x, y, z] = direction;
  const [up, level, down] = ground;
  const side = y > 0 ? up : down;
  const height = Math.abs(y) ** 0.8;
  const color = level.map((value, c) => value + (side[c] - value) * height);

  // Noise that is pushed about by other noise looks like drifting gas.
  const push = clouds(x * 1.3 + 9, y * 1.3, z * 1.3, 3, seed + 20) - 0.5;
  const pushed = clouds(x * 1.3, y * 1.3 + 5, z * 1.3, 3, seed + 30) - 0.5;
  const thick = clouds(x * 2 + push * 2.6, y * 2.6 + pushed * 2.6, z * 2 - push * 2.1, 5, seed);
  const belt = 1 - smooth(0.1, 0.85, Math.abs(dot(direction, unit(axis)) + push * 0.35));
  const amount = smooth(0.62 - cover * 0.34, 0.92 - cover * 0.2, thick * 0.78 + belt * 0.3);
  // Some regions glow to the last tone, others stay with the first ones.
  const heat = smooth(0.34, 0.66, clouds(x * 1.1 + 4, y * 1.1, z * 1.1 + 8, 2, seed + 60));
  const tone = between(gas, amount * (0.42 + 0.5 * heat) + (thick - 0.5) * 0.35);
  // Fine threads of light, so that it stays interesting when looked at closely.
  const thread = 1 - Math.abs(clouds(x * 6 + push * 7, y * 6 + pushed * 7, z * 6, 4, seed + 50) * 2 - 1);
  const shine = 0.72 + 0.5 * smooth(0.72, 0.98, thread);
  const dark = smooth(0.5, 0.72, clouds(x * 3.4 + pushed * 2, y * 3.4, z * 3.4 + push * 2, 4, seed + 40)) * 0.45;
  return color.map((value, c) => value + (tone[c] - value * 0.5) * amount * 0.9 * shine * (1 - dark));
}
