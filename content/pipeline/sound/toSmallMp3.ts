import { encodeMp3 } from './encode';
import type { Rendered } from './render';
import { resampled } from './resampled';

const RATE = 32000;

/** Music in one channel, which takes half the room. */
export function toSmallMp3({ channels: [left, right], loops }: Rendered): Promise<Uint8Array> {
  const middle = left.map((sample, i) => (sample + right[i]) / 2);
  return encodeMp3([resampled(middle, RATE)], { loops, rate: RATE, quality: 5.5 });
}
