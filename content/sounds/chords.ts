import { note } from '../pipeline/sound';

/** Bars, bass note, and the notes above it. */
export type Chord = readonly [bars: number, bass: string, notes: string];

/** Chords one after another: the bar that each begins in, and its pitches. */
export function inTurn(chords: readonly Chord[]) {
  let next = 0;
  return chords.map(([bars, bass, notes]) => {
    const start = next;
    next += bars;
    return { start, bars, bass: note(bass), pitches: notes.split(' ').map(note) };
  });
}
