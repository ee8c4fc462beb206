import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';

const axis = [-0.26, 1, 0.22] as const;

/** What is left of a world: its shell around the glowing core, and a belt of pieces with veins of ore. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 146,
  ground: [
    [0.1, 0.06, 0.13],
    [0.25, 0.15, 0.11],
    [0.12, 0.06, 0.12],
  ],
  gas: [
    [0.3, 0.18, 0.08],
    [0.48, 0.3, 0.1],
    [0.72, 0.5, 0.17],
    [0.94, 0.76, 0.4],
  ],
  cover: 0.5,
  axis,
  stars: 0.6,
  sun: SUN,
  sunTone: [1, 0.88, 0.5],
  planets: [],
  brokenWorld: {
    at: [0.42, 0.08, 0.9],
    radius: 15,
    pieces: 13,
    spread: 0.34,
    tones: [
      [0.2, 0.15, 0.14],
      [0.36, 0.28, 0.2],
      [0.5, 0.46, 0.26],
      [0.76, 0.7, 0.46],
    ],
    core: [1, 0.62, 0.12],
  },
  stones: [
    {
      axis,
      spread: 14,
      count: 420,
      size: [0.2, 6],
      tones: [
        [0.09, 0.07, 0.13],
        [0.2, 0.17, 0.26],
        [0.36, 0.32, 0.43],
        [0.58, 0.53, 0.62],
      ],
      ore: [1, 0.74, 0.24],
    },
  ],
};
