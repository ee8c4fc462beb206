/*
 * Runs one channel through a two-memory filter and returns a new array of the same length. The
 * memories carry over from sample to sample, while the coefficients follow the frequency curve
 * only once in 16 samples. Each step yields a low and a band part, and every kind is a blend of
 * these with the input.
 */
import { type Curve, follow } from './Curve';
import { RATE } from './rate';

export type FilterKind = 'low' | 'high' | 'band' | 'peak' | 'shelf';

/** A state-variable filter whose frequency may move while it runs. `gain` in dB is for 'peak' and 'shelf', which lifts
 * all that lies higher. */
export function filter(input: Float32Array, kind: FilterKind, frequency: Curve, q = 0.71, gain = 0): Float32Array {
  const output = new Float32Array(input.length);
  const frequencyAt = follow(frequency, input.length);
  // Half the gain in dB, so lift * lift is the whole: 12 dB gives about 2, squared about 4.
  const lift = 10 ** (gain / 40);
  const slope = kind === 'shelf' ? Math.sqrt(lift) : 1;
  const damping = kind === 'peak' ? 1 / (q * lift) : 1 / q;
  let memory1 = 0;
  let memory2 = 0;
  let a1 = 0;
  let a2 = 0;
  let a3 = 0;
  for (let i = 0; i < input.length; i++) {
    if (i % 16 === 0) {
      // The tangent has its pole at half of RATE, so the frequency is held below it, at 19845 Hz
      // at most.
      const g = Math.tan((Math.PI * Math.min(RATE * 0.45, Math.max(10, frequencyAt(i)))) / RATE) * slope;
      a1 = 1 / (1 + g * (g + damping));
      a2 = g * a1;
      a3 = g * a2;
    }
    const sample = input[i];
    const rest = sample - memory2;
    const band = a1 * memory1 + a2 * rest;
    const low = memory2 + a2 * memory1 + a3 * rest;
    memory1 = 2 * band - memory1;
    memory2 = 2 * low - memory2;
    if (kind === 'low') output[i] = low;
    else if (kind === 'band') output[i] = band * damping;
    else if (kind === 'high') output[i] = sample - damping * band - low;
    else if (kind === 'peak') output[i] = sample + damping * (lift * lift - 1) * band;
    else output[i] = lift * lift * sample + damping * (1 - lift) * lift * band + (1 - lift * lift) * low;
  }
  return output;
}
