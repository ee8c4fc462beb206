import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';

/** A festive night: red gas, gold dust and a full moon. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 87,
  ground: [
    [0.1, 0.03, 0.12],
    [0.34, 0.06, 0.14],
    [0.12, 0.03, 0.1],
  ],
  gas: [
    [0.4, 0.06, 0.18],
    [0.74, 0.14, 0.16],
    [0.98, 0.42, 0.18],
    [1, 0.84, 0.45],
  ],
  cover: 0.52,
  axis: [0.25, 1, -0.2],
  stars: 1,
  sun: SUN,
  sunTone: [1, 0.8, 0.5],
  planets: [
    {
      at: [0.25, 0.42, -0.9],
      radius: 13,
      tones: [
        [0.9, 0.72, 0.42],
        [1, 0.88, 0.6],
        [1, 0.97, 0.82],
      ],
      air: [1, 0.7, 0.35],
    },
  ],
};
