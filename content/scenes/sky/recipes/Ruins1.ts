import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';

/** Dust of a broken world glows in the evening light. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 21,
  ground: [
    [0.1, 0.06, 0.2],
    [0.42, 0.16, 0.24],
    [0.16, 0.06, 0.14],
  ],
  gas: [
    [0.4, 0.12, 0.3],
    [0.72, 0.26, 0.3],
    [0.95, 0.5, 0.32],
    [1, 0.78, 0.5],
  ],
  cover: 0.6,
  axis: [0.2, 1, 0.15],
  stars: 1,
  sun: SUN,
  sunTone: [1, 0.75, 0.45],
  planets: [
    {
      at: [0.35, 0.24, -0.9],
      radius: 17,
      tones: [
        [0.3, 0.12, 0.2],
        [0.6, 0.24, 0.22],
        [0.9, 0.5, 0.3],
        [1, 0.76, 0.52],
      ],
      air: [1, 0.5, 0.3],
      ring: { from: 1.3, to: 1.8, tone: [0.9, 0.6, 0.5], axis: [-0.3, 0.92, 0.2] },
    },
    {
      at: [-0.8, 0.4, 0.3],
      radius: 5,
      tones: [
        [0.4, 0.3, 0.4],
        [0.7, 0.55, 0.6],
        [0.95, 0.85, 0.85],
      ],
    },
  ],
};
