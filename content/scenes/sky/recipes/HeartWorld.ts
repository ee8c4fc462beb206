import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';
import { heartWorld } from '../worlds';

/** A morning haze around a silent world that looks as if it dreamt. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 113,
  ground: [
    [0.17, 0.07, 0.16],
    [0.38, 0.18, 0.2],
    [0.19, 0.08, 0.15],
  ],
  gas: [
    [0.36, 0.15, 0.22],
    [0.56, 0.27, 0.28],
    [0.78, 0.45, 0.38],
    [0.98, 0.72, 0.56],
  ],
  cover: 0.44,
  axis: [0.1, 1, 0.3],
  stars: 0.7,
  sun: SUN,
  sunTone: [1, 0.84, 0.76],
  planets: [
    heartWorld([0.42, 0.1, 0.9], 20),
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
