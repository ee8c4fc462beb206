import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';

/** Around the station: gas in blue and violet, a giant with its ring, a green world below. */
export const sky: SkyRecipe = {
  size: 1024,
  seed: 11,
  ground: [
    [0.05, 0.06, 0.2],
    [0.1, 0.08, 0.3],
    [0.035, 0.04, 0.15],
  ],
  gas: [
    [0.06, 0.1, 0.36],
    [0.14, 0.2, 0.62],
    [0.36, 0.2, 0.74],
    [0.68, 0.32, 0.8],
    [0.94, 0.56, 0.84],
  ],
  cover: 0.58,
  axis: [0.35, 1, -0.25],
  stars: 1,
  sun: SUN,
  sunTone: [1, 0.86, 0.62],
  planets: [
    {
      at: [0.52, 0.2, -0.85],
      radius: 13,
      bands: 5,
      tones: [
        [0.66, 0.3, 0.42],
        [0.93, 0.52, 0.42],
        [1, 0.74, 0.5],
        [1, 0.9, 0.74],
      ],
      air: [1, 0.66, 0.5],
      ring: { from: 1.35, to: 2.2, tone: [1, 0.84, 0.72], axis: [0.34, 0.9, 0.32] },
    },
    {
      at: [-0.75, -0.42, -0.4],
      radius: 24,
      tones: [
        [0.08, 0.28, 0.62],
        [0.1, 0.46, 0.78],
        [0.3, 0.72, 0.7],
        [0.62, 0.86, 0.6],
      ],
      air: [0.42, 0.8, 1],
    },
    {
      at: [0.42, 0.16, 0.9],
      radius: 9,
      tones: [
        [0.4, 0.34, 0.66],
        [0.72, 0.6, 0.9],
        [1, 0.9, 0.94],
      ],
    },
  ],
};
