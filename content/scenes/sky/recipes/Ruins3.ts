import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';

/** Golden gas and a comet-grey moon. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 43,
  ground: [
    [0.08, 0.05, 0.16],
    [0.3, 0.2, 0.3],
    [0.1, 0.07, 0.14],
  ],
  gas: [
    [0.3, 0.2, 0.4],
    [0.62, 0.36, 0.42],
    [0.96, 0.66, 0.36],
    [1, 0.92, 0.6],
  ],
  cover: 0.54,
  axis: [-0.3, 1, 0.4],
  stars: 1,
  sun: SUN,
  sunTone: [1, 0.9, 0.6],
  planets: [
    {
      at: [0.6, 0.34, -0.7],
      radius: 15,
      tones: [
        [0.28, 0.26, 0.36],
        [0.5, 0.46, 0.54],
        [0.8, 0.74, 0.74],
        [0.96, 0.9, 0.84],
      ],
      air: [0.9, 0.7, 0.5],
    },
    {
      at: [-0.7, 0.16, -0.6],
      radius: 7,
      bands: 6,
      tones: [
        [0.6, 0.36, 0.2],
        [0.9, 0.66, 0.3],
        [1, 0.9, 0.6],
      ],
      ring: { from: 1.4, to: 2.3, tone: [1, 0.85, 0.6], axis: [0.2, 0.8, 0.5] },
    },
  ],
};
