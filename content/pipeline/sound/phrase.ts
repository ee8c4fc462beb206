import { note } from './note';

export interface Note {
  /** Hz. */
  pitch: number;
  /** Both in beats. */
  at: number;
  length: number;
}

export interface Chord {
  /** Both in beats. */
  at: number;
  length: number;
  bass: number;
  /** From the lowest up. */
  pitches: number[];
}

/** Beats of a bar. */
export const BAR = 4;

const barsOf = (text: string) => text.split('|').map((bar) => bar.trim().split(/\s+/));

/**
 * Reads a line of music, bar by bar: 'F#5:1.5 E5:.5 -:2 | ~:4' is two notes and a rest with their beats; '~' holds the
 * last one on.
 */
export function phrase(text: string): Note[] {
  const notes: Note[] = [];
  for (const [bar, words] of barsOf(text).entries()) {
    let at = bar * BAR;
    for (const word of words) {
      const [name = '', beats] = word.split(':');
      const length = Number(beats);
      const last = notes[notes.length - 1];
      if (name === '~' && last) last.length += length;
      else if (name !== '-') notes.push({ pitch: note(name), at, length });
      at += length;
    }
    if (Math.abs(at - (bar + 1) * BAR) > 1e-6)
      throw new Error(`Bar ${bar + 1} has ${at - bar * BAR} beats instead of ${BAR}: ${words.join(' ')}`);
  }
  return notes;
}

/** Reads a chord for each bar: 'D2 A3 C#4 F#4 | ~' is a bass note and what stands above it, held for two bars. */
export function harmony(text: string): Chord[] {
  const chords: Chord[] = [];
  for (const [bar, names] of barsOf(text).entries()) {
    const last = chords[chords.length - 1];
    if (names[0] === '~' && last) {
      last.length += BAR;
      continue;
    }
    const [bass = 0, ...pitches] = names.map(note);
    chords.push({ at: bar * BAR, length: BAR, bass, pitches });
  }
  return chords;
}
