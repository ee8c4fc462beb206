import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';

/** Cold green lights over the ice. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 32,
  ground: [
    [0.02, 0.08, 0.2],
    [0.06, 0.3, 0.44],
    [0.03, 0.12, 0.24],
  ],
  gas: [
    [0.05, 0.3, 0.5],
    [0.08, 0.55, 0.62],
    [0.3, 0.86, 0.7],
    [0.75, 1, 0.85],
  ],
  cover: 0.56,
  axis: [0.5, 0.85, 0.2],
  stars: 1,
  sun: SUN,
  sunTone: [0.9, 0.97, 1],
  planets: [
    {
      at: [-0.5, 0.3, -0.8],
      radius: 12,
      bands: 4,
      tones: [
        [0.2, 0.5, 0.7],
        [0.4, 0.75, 0.85],
        [0.8, 0.95, 1],
      ],
      air: [0.6, 0.95, 1],
    },
    {
      at: [0.7, 0.5, -0.4],
      radius: 4,
      tones: [
        [0.4, 0.5, 0.65],
        [0.7, 0.8, 0.9],
        [0.95, 1, 1],
      ],
    },
  ],
};
