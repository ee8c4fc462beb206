import { filter } from './Filter';
import { RATE } from './rate';

/** Seconds over which the ear adds up. */
const MOMENT = 0.4;

/** The loudest moment in LUFS, as good speakers give it. */
export function loudness(channels: readonly Float32Array[]): number {
  const heard = channels.map((samples) => {
    const whole = new Float32Array(samples.length + MOMENT * RATE);
    whole.set(samples);
    return filter(filter(whole, 'shelf', 1500, 0.71, 4), 'high', 38, 0.5);
  });
  const window = MOMENT * RATE;
  let sum = 0;
  let loudest = 0;
  const energy = (i: number) => heard.reduce((all, samples) => all + samples[i] ** 2, 0);
  for (let i = 0; i < heard[0].length; i++) {
    sum += energy(i) - (i >= window ? energy(i - window) : 0);
    loudest = Math.max(loudest, sum);
  }
  return 10 * Math.log10(loudest / window + 1e-12) - 0.7;
}

/** The same as a phone plays it, whose speaker gives little below 450 Hz. */
export const phoneLoudness = (samples: Float32Array) =>
  loudness([filter(filter(samples, 'high', 450, 0.54), 'high', 450, 1.31)]);

export function peakOf(samples: Float32Array): number {
  return samples.reduce((peak, sample) => Math.max(peak, Math.abs(sample)), 0);
}

/** Power of each frequency band of `size` samples from `start` on: a plain FFT under a soft window. */
export function spectrum(samples: Float32Array, start: number, size: number): Float32Array {
  const real = new Float64Array(size);
  const imaginary = new Float64Array(size);
  const bits = Math.log2(size);
  for (let i = 0; i < size; i++) {
    let place = 0;
    for (let bit = 0; bit < bits; bit++) place |= ((i >> bit) & 1) << (bits - 1 - bit);
    real[place] = (samples[start + i] ?? 0) * (0.5 - 0.5 * Math.cos((2 * Math.PI * i) / size));
  }
  for (let half = 1; half < size; half *= 2) {
    for (let k = 0; k < half; k++) {
      const cos = Math.cos((-Math.PI * k) / half);
      const sin = Math.sin((-Math.PI * k) / half);
      for (let i = k; i < size; i += 2 * half) {
        const j = i + half;
        const x = real[j] * cos - imaginary[j] * sin;
        const y = real[j] * sin + imaginary[j] * cos;
        real[j] = real[i] - x;
        imaginary[j] = imaginary[i] - y;
        real[i] += x;
        imaginary[i] += y;
      }
    }
  }
  return new Float32Array(size / 2).map((_, i) => (real[i] ** 2 + imaginary[i] ** 2) / size);
}

/** Where the middle of the sound's power lies, in Hz: how bright it is. */
export function brightness(samples: Float32Array): number {
  const size = 2048;
  let power = 0;
  let weighted = 0;
  for (let start = 0; start < samples.length; start += size) {
    for (const [i, part] of spectrum(samples, start, size).entries()) {
      power += part;
      weighted += (part * i * RATE) / size;
    }
  }
  return weighted / (power + 1e-12);
}
