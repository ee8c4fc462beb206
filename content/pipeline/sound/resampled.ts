import { RATE } from './rate';

/** Samples to each side that one new sample is made of. */
const REACH = 24;

/** The same circle of sound with fewer samples a second. It stays a circle: nothing marks the joint. */
export function resampled(samples: Float32Array, rate: number): Float32Array {
  const { length } = samples;
  const result = new Float32Array(Math.round((length * rate) / RATE));
  const step = length / result.length;
  // Nothing may be left above half the new rate.
  const cut = 0.94 / step;
  for (let i = 0; i < result.length; i++) {
    const place = i * step;
    const middle = Math.floor(place);
    let sum = 0;
    let weights = 0;
    for (let k = middle - REACH + 1; k <= middle + REACH; k++) {
      const x = place - k;
      const ring = Math.PI * cut * x;
      const weight = (ring === 0 ? 1 : Math.sin(ring) / ring) * (0.5 + 0.5 * Math.cos((Math.PI * x) / REACH));
      sum += weight * samples[(k + length) % length];
      weights += weight;
    }
    result[i] = sum / weights;
  }
  return result;
}
