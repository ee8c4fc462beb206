/*
 * Encodes one short tone twice and expects equal bytes, for mp3 and ogg alike.
 */
import { expect, test } from 'vitest';
import { tone } from '.';
import { encode } from './render';

test('the same sound gives the same files each time', async () => {
  const beep = { channels: [tone(0.1, 440).samples], loops: false, loudness: 0 };
  expect(await encode(beep)).toEqual(await encode(beep));
});
