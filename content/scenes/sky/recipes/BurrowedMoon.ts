import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';
import { heartWorld } from '../worlds';

/** Deep blue around a small moon full of holes, in which somebody works by lamplight. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 135,
  ground: [
    [0.02, 0.05, 0.2],
    [0.05, 0.13, 0.42],
    [0.02, 0.05, 0.18],
  ],
  gas: [
    [0.04, 0.12, 0.4],
    [0.08, 0.24, 0.66],
    [0.2, 0.42, 0.86],
    [0.55, 0.75, 1],
  ],
  cover: 0.44,
  axis: [-0.4, 1, 0.1],
  stars: 0.9,
  sun: SUN,
  sunTone: [0.9, 0.94, 1],
  planets: [
    heartWorld([-0.8, 0.12, -0.5], 8),
    {
      at: [0.75, 0.12, -0.6],
      radius: 5,
      tones: [
        [0.3, 0.34, 0.5],
        [0.56, 0.6, 0.74],
        [0.86, 0.9, 1],
      ],
    },
    {
      at: [0.4, 0.08, 0.9],
      radius: 19,
      detail: 1.6,
      tones: [
        [0.26, 0.3, 0.46],
        [0.46, 0.5, 0.66],
        [0.66, 0.7, 0.84],
        [0.9, 0.94, 1],
      ],
      burrows: [1, 0.68, 0.22],
    },
  ],
};
