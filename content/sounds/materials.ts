/*
 * Holds the numbers that describe things which ring when hit. Nothing sounds here: other modules
 * pass a material to struck along with a pitch, so a change to one is heard in each sound struck
 * from it. A caller may also spread one and replace single fields, as the station music does.
 */
import type { Material } from '../pipeline/sound';

export const WOOD: Material = {
  tones: [
    [1, 1],
    [2.57, 0.45],
    [4.1, 0.25],
    [6.2, 0.12],
  ],
  ring: 0.16,
  dull: 0.6,
  knock: [0.6, 1300],
};

export const STONE: Material = {
  tones: [
    [1, 0.8],
    [1.47, 0.6],
    [2.09, 0.5],
    [2.8, 0.4],
    [3.9, 0.3],
  ],
  ring: 0.08,
  dull: 0.5,
  knock: [1.2, 2400],
};

export const GLASS: Material = {
  tones: [
    [1, 1],
    [2.32, 0.6],
    [4.25, 0.35],
    [6.63, 0.2],
  ],
  ring: 0.45,
  dull: 0.6,
  knock: [0.3, 5500],
};

export const METAL: Material = {
  tones: [
    [1, 1],
    [1.51, 0.5],
    [2.78, 0.6],
    [3.34, 0.35],
    [5.42, 0.3],
    [7.13, 0.15],
  ],
  ring: 0.5,
  dull: 0.6,
  knock: [0.5, 3200],
};

/** A wooden bar with a soft mallet: the voice of the game's buttons and prizes. */
export const MARIMBA: Material = {
  tones: [
    [1, 1],
    [3.93, 0.22],
    [9.2, 0.05],
  ],
  ring: 0.35,
  dull: 0.75,
  knock: [0.12, 2600],
};
