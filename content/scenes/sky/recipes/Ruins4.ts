import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';

/** A wood under a sky of moss and moonlight. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 54,
  ground: [
    [0.03, 0.09, 0.16],
    [0.1, 0.3, 0.32],
    [0.04, 0.12, 0.14],
  ],
  gas: [
    [0.08, 0.3, 0.34],
    [0.2, 0.52, 0.4],
    [0.5, 0.76, 0.42],
    [0.9, 0.98, 0.62],
  ],
  cover: 0.52,
  axis: [0.3, 1, 0.2],
  stars: 1,
  sun: SUN,
  sunTone: [1, 0.98, 0.78],
  planets: [
    {
      at: [0.2, 0.42, -0.9],
      radius: 14,
      tones: [
        [0.5, 0.56, 0.5],
        [0.76, 0.82, 0.7],
        [0.96, 1, 0.86],
      ],
      air: [0.7, 1, 0.7],
    },
    {
      at: [-0.8, 0.3, -0.5],
      radius: 5,
      tones: [
        [0.4, 0.3, 0.5],
        [0.66, 0.5, 0.76],
        [0.9, 0.8, 1],
      ],
    },
  ],
};
