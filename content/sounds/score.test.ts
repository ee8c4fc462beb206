/*
 * Checks the written scores of both pieces of music without drawing any sound. Every melodic line
 * becomes a case of its own, with its notes parsed by phrase and its chords by harmony, and both
 * are compared in beats from the start of the part. A second test looks at how the station's parts
 * join.
 */
import { expect, test } from 'vitest';
import { BAR, harmony, phrase } from '../pipeline/sound';
import { combatScore } from './combatScore';
import { stationScore } from './stationScore';

const BEATS = 8 * BAR;
const semitones = (high: number, low: number) => Math.round(12 * Math.log2(high / low));

/**
 * The colon tells notes from other fields. Numbers run on through both scores, so combat parts
 * follow the station's.
 */
const lines = [...stationScore, ...combatScore].flatMap(({ chords, ...part }, i) =>
  Object.entries(part)
    .filter(([, line]) => typeof line === 'string' && line.includes(':'))
    .map(([name, line]) => ({ name: `part ${i + 1}, ${name}`, chords: harmony(chords), notes: phrase(String(line)) })),
);

test.each(lines)('$name fits its chords', ({ chords, notes }) => {
  expect(chords.reduce((sum, { length }) => sum + length, 0)).toBe(BEATS);
  expect(Math.max(...notes.map(({ at, length }) => at + length))).toBeLessThanOrEqual(BEATS);
  // Nothing sounds as wrong as a long note a half-tone above one of the chord's, an octave or more apart.
  const clashes = notes.flatMap((note) =>
    chords
      .filter(({ at, length }) => Math.min(at + length, note.at + note.length) - Math.max(at, note.at) >= 1)
      .flatMap(({ pitches }) => pitches.map((pitch) => semitones(note.pitch, pitch)))
      .filter((distance) => distance > 12 && distance % 12 === 1)
      .map(() => `bar ${Math.floor(note.at / BAR) + 1}`),
  );
  // Distances of 13 or 25 half-tones clash, 1 does not, and overlaps under a beat pass.
  expect(clashes).toEqual([]);
});

test('the parts of the station end alike, and leave room for the next one', () => {
  const endings = stationScore.map(({ chords }) => chords.split('|').at(-1)?.trim());
  expect(new Set(endings).size).toBe(1);
  for (const { bells = '', piano = '', pianoLow = '', flute = '' } of stationScore) {
    const starts = [bells, piano, pianoLow, flute].filter(Boolean).flatMap((line) => phrase(line).map(({ at }) => at));
    // With four beats to a bar, the last note must start before beat 30.
    expect(Math.max(...starts)).toBeLessThan(BEATS - BAR / 2);
  }
});
