import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';

/** Rose clouds around the lost islands. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 76,
  ground: [
    [0.1, 0.08, 0.3],
    [0.5, 0.24, 0.5],
    [0.2, 0.1, 0.34],
  ],
  gas: [
    [0.4, 0.2, 0.6],
    [0.75, 0.35, 0.7],
    [1, 0.58, 0.72],
    [1, 0.86, 0.82],
  ],
  cover: 0.62,
  axis: [-0.2, 1, 0.2],
  stars: 1,
  sun: SUN,
  sunTone: [1, 0.82, 0.7],
  planets: [
    {
      at: [0.5, 0.3, -0.8],
      radius: 11,
      tones: [
        [0.3, 0.5, 0.7],
        [0.4, 0.76, 0.8],
        [0.8, 0.95, 0.9],
      ],
      air: [1, 0.8, 0.95],
      ring: { from: 1.35, to: 2, tone: [1, 0.86, 0.92], axis: [0.4, 0.85, 0.1] },
    },
    {
      at: [-0.6, 0.5, -0.5],
      radius: 6,
      tones: [
        [0.6, 0.4, 0.6],
        [0.86, 0.66, 0.82],
        [1, 0.92, 0.98],
      ],
    },
  ],
};
