import { seedDice } from './dice';
import { master } from './master';
import type { Sound } from './Sound';

/** The finished samples of a sound effect. */
export function render(name: string, recipe: () => Sound): { samples: Float32Array; loops: boolean } {
  seedDice(name);
  const sound = recipe();
  return { samples: master(sound), loops: sound.loops };
}
