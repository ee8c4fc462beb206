import type { Sound } from '../pipeline/sound';

/** How loud each kind of sound is: its loudest moment on a phone, in LUFS. */
export const LEVELS = [
  ['warnings', -18],
  // The player's own.
  ['pain', -20],
  ['blasts', -22],
  // Shots, blows and cries, winning and losing.
  ['events', -24],
  // Putting down, breaking, picking up, loading.
  ['handling', -27],
  // Digging, jumping, eating, what monsters mutter.
  ['moves', -28],
  // Several of them follow each other quickly.
  ['notes', -31],
  ['taps', -33],
  // Heard all the time.
  ['steps', -36],
] as const;

/** The same for music, as good speakers play it. */
export const MUSIC_LEVELS = { station: -24, combat: -22 };

/** Sounds by the name of their file, below their kind. */
export type Family = Partial<Record<(typeof LEVELS)[number][0], Record<string, () => Sound>>>;
