import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';

/** Deep blue, and a world that fills a quarter of the sky. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 65,
  ground: [
    [0.03, 0.05, 0.17],
    [0.08, 0.12, 0.36],
    [0.03, 0.05, 0.16],
  ],
  gas: [
    [0.07, 0.14, 0.45],
    [0.14, 0.3, 0.74],
    [0.3, 0.55, 0.95],
    [0.7, 0.9, 1],
  ],
  cover: 0.56,
  axis: [0.4, 1, -0.3],
  stars: 1,
  sun: SUN,
  sunTone: [1, 0.9, 0.74],
  planets: [
    {
      at: [-0.3, 0.14, -0.95],
      radius: 27,
      bands: 7,
      tones: [
        [0.16, 0.2, 0.5],
        [0.3, 0.4, 0.78],
        [0.55, 0.66, 0.95],
        [0.9, 0.92, 1],
      ],
      air: [0.4, 0.65, 1],
    },
    {
      at: [0.75, 0.45, -0.4],
      radius: 6,
      tones: [
        [0.6, 0.36, 0.3],
        [0.85, 0.55, 0.4],
        [1, 0.8, 0.62],
      ],
    },
  ],
};
