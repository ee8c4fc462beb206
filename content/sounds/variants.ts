import type { Sound } from '../pipeline/sound';

/** The files of a sound that is never twice the same: chance makes them differ. */
export const variants = (name: string, recipe: () => Sound): Record<string, () => Sound> => ({
  [name]: recipe,
  [`${name}2`]: recipe,
  [`${name}3`]: recipe,
});
