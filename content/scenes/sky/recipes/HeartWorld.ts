import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';
import { heartWorld } from '../worlds';

/** A morning haze around a silent world that looks as if it dreamt. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 113,
  ground: [
    [0.15, 0.1, 0.25],
    [0.36, 0.23, 0.33],
    [0.15, 0.1, 0.24],
  ],
  gas: [
    [0.32, 0.19, 0.36],
    [0.57, 0.34, 0.43],
    [0.86, 0.57, 0.5],
    [1, 0.84, 0.68],
  ],
  cover: 0.44,
  axis: [0.1, 1, 0.3],
  stars: 0.7,
  sun: SUN,
  sunTone: [1, 0.84, 0.76],
  planets: [
    heartWorld([0.4, 0.06, 0.9], 16),
    {
      at: [-0.6, 0.16, -0.75],
      radius: 5,
      tones: [
        [0.5, 0.36, 0.56],
        [0.78, 0.62, 0.8],
        [1, 0.9, 0.96],
      ],
    },
  ],
};
