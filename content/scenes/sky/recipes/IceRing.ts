/*
 * Describes a green sky as plain data, with the viewer inside a ring. The heart world is spread
 * first and its ring then set to undefined, so that the planet is painted without one.
 */
import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';
import { heartWorld } from '../worlds';

/**
 * Gas, band and stones share this axis, so they lie around the same plane.
 */
const axis = [0.34, 1, -0.3] as const;

/** In the middle of the heart world's ring, where every piece of ice shines green. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 124,
  ground: [
    [0.02, 0.08, 0.1],
    [0.04, 0.2, 0.2],
    [0.02, 0.08, 0.09],
  ],
  gas: [
    [0.03, 0.2, 0.2],
    [0.07, 0.38, 0.34],
    [0.2, 0.62, 0.48],
    [0.6, 0.95, 0.74],
  ],
  cover: 0.48,
  axis,
  stars: 0.8,
  sun: SUN,
  sunTone: [0.95, 1, 0.88],
  planets: [{ ...heartWorld([0.46, 0.07, 0.88], 14), ring: undefined }],
  band: { axis, width: 8, tone: [0.26, 0.66, 0.58] },
  stones: [
    {
      axis,
      spread: 17,
      count: 1100,
      size: [0.14, 4],
      tones: [
        [0.08, 0.34, 0.38],
        [0.3, 0.72, 0.68],
        [0.72, 0.98, 0.9],
        [1, 1, 1],
      ],
      ore: [0.8, 1, 0.92],
    },
  ],
};
