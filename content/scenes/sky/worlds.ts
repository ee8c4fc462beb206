import type { Planet } from './SkyRecipe';
import { unit } from './vector';

/** Worlds that are to be seen from more than one place. */

/** The silent rose world with a bright heart, and its ring. */
export const heartWorld = (at: Planet['at'], radius: number): Planet => ({
  at,
  radius,
  tones: [
    [0.5, 0.2, 0.36],
    [0.78, 0.38, 0.5],
    [0.94, 0.6, 0.62],
    [1, 0.8, 0.76],
  ],
  heart: [1, 0.95, 0.9],
  air: [1, 0.62, 0.76],
  // Seen a little from above, so that it leaves the heart free.
  ring: { from: 1.45, to: 2.1, tone: [1, 0.84, 0.86], axis: ringAxis(unit(at)) },
});

const ringAxis = ([x, y, z]: Planet['at']): Planet['at'] => [0.22 * z - 0.4 * x, 0.9 - 0.4 * y, -0.22 * x - 0.4 * z];

/** Home: blue seas under white clouds, and windows in the night. */
export const homeWorld = (at: Planet['at'], radius: number): Planet => ({
  at,
  radius,
  tones: [
    [0.03, 0.2, 0.5],
    [0.05, 0.36, 0.7],
    [0.1, 0.52, 0.78],
    [0.36, 0.68, 0.5],
    [0.72, 0.78, 0.5],
  ],
  clouds: [0.95, 0.99, 1],
  air: [0.4, 0.86, 1],
});
