/*
 * Sends three awkward sounds through master at a level of -26 and checks peak, loudness, length
 * and both ends.
 */
import { expect, test } from 'vitest';
import { mix, noise, type Sound, struck, tone } from '.';
import { master } from './master';
import { peakOf, phoneLoudness } from './measure';

const WOOD = { tones: [[1, 1]], ring: 0.2, dull: 0.5, knock: [0.5, 900] } as const;

test.each<[string, () => Sound]>([
  ['a faint tone after a silence', () => tone(0.5, 500).gain(0.001).at(0.4)],
  ['a burst far too loud, cut off at its height', () => noise(0.3).gain(40)],
  ['a knock on wood above an offset', () => mix(struck(WOOD, 900), tone(0.4, 0.01, 'square').gain(0.2))],
])('%s comes out as loud as all others, without a click', (_, recipe) => {
  const samples = master(recipe(), -26);
  expect(peakOf(samples)).toBeLessThan(0.71);
  // With 0 digits the result may be off by less than 0.5.
  expect(phoneLoudness(samples)).toBeCloseTo(-26, 0);
  // The faint tone's recipe lasts 0.9 seconds, so it passes only if its leading silence is cut.
  expect(samples.length).toBeLessThan(0.55 * 44100);
  expect(Math.abs(samples[0]) + Math.abs(samples[samples.length - 1])).toBeLessThan(0.001);
});
