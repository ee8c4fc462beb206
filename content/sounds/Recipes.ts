import type { Sound } from '../pipeline/sound';

/** Sounds by the name of their file. */
export type Recipes = Record<string, () => Sound>;
