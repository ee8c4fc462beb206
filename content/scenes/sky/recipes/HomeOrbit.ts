import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';
import { homeWorld } from '../worlds';

/** Home fills half of the sky: clouds, seas, and the windows of those who wait. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 168,
  ground: [
    [0.02, 0.07, 0.13],
    [0.04, 0.2, 0.3],
    [0.03, 0.12, 0.2],
  ],
  gas: [
    [0.04, 0.2, 0.3],
    [0.08, 0.36, 0.5],
    [0.26, 0.62, 0.74],
    [0.72, 0.94, 1],
  ],
  cover: 0.4,
  axis: [0.3, 1, -0.2],
  stars: 1,
  sun: SUN,
  sunTone: [1, 0.97, 0.9],
  planets: [
    {
      ...homeWorld([0.3, -0.42, 0.86], 44),
      detail: 2.6,
      light: [-0.85, 0.1, 0.3],
      cities: [1, 0.84, 0.5],
    },
  ],
};
