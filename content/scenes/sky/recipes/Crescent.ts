import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';
import { homeWorld } from '../worlds';

/** A new moon rises in a purple dusk, and far off, for the first time, the blue world of home. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 157,
  ground: [
    [0.03, 0.01, 0.1],
    [0.5, 0.12, 0.36],
    [0.04, 0.01, 0.1],
  ],
  gas: [
    [0.24, 0.06, 0.34],
    [0.44, 0.12, 0.48],
    [0.7, 0.26, 0.62],
    [0.96, 0.6, 0.8],
  ],
  cover: 0.24,
  axis: [0.2, 1, 0.35],
  stars: 1,
  sun: SUN,
  sunTone: [1, 0.86, 0.95],
  planets: [
    {
      at: [0.48, 0.1, 0.87],
      radius: 16,
      light: [-0.5, 0.38, 0.72],
      tones: [
        [0.94, 0.84, 0.9],
        [1, 0.95, 0.96],
        [1, 1, 1],
      ],
    },
    homeWorld([0.03, 0.14, 0.99], 4.5),
  ],
};
