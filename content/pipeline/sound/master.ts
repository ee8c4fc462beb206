import { filter } from './Filter';
import { loudness, peakOf } from './measure';
import { RATE } from './rate';
import type { Sound } from './Sound';

const LOUDNESS = -13;
const PEAK = 10 ** (-3 / 20);

/** Brings a sound to the loudness of all others, keeps its peaks below -3 dB and trims the silence around it. */
export function master(sound: Sound): Float32Array {
  // What small speakers can't give only takes room from the rest.
  let samples = sound.loops ? withoutOffset(sound.samples) : filter(sound.samples, 'high', 45);
  if (!sound.loops) samples = trimmed(samples);
  const wanted = 10 ** ((LOUDNESS + sound.level - loudness([samples])) / 20);
  // A short click may not reach the loudness of a long tone without being crushed.
  const gain = Math.min(wanted, (PEAK * 1.8) / peakOf(samples));
  return limited(samples.map((sample) => sample * gain));
}

function withoutOffset(samples: Float32Array): Float32Array {
  const offset = samples.reduce((sum, sample) => sum + sample, 0) / samples.length;
  return samples.map((sample) => sample - offset);
}

function trimmed(samples: Float32Array): Float32Array {
  const silence = peakOf(samples) * 0.0025;
  const start = Math.max(0, samples.findIndex((sample) => Math.abs(sample) > silence) - 20);
  const end = samples.findLastIndex((sample) => Math.abs(sample) > silence) + 1;
  const part = samples.slice(start, end);
  const fadeIn = Math.min(20, part.length);
  const fadeOut = Math.min(Math.round(RATE * 0.02), part.length);
  return part.map((sample, i) => sample * Math.min(1, i / fadeIn, (part.length - 1 - i) / fadeOut));
}

/** Turns the loudest moments down, softly and ahead of time. The ends are taken as joined, which suits loops too. */
export function limited(samples: Float32Array, top = PEAK): Float32Array {
  return limitedTogether([samples], top)[0];
}

export function limitedTogether(channels: Float32Array[], top = PEAK): Float32Array[] {
  const { length } = channels[0];
  const ahead = Math.min(88, length);
  const need = new Float32Array(length).map((_, i) =>
    Math.min(1, top / Math.max(1e-9, ...channels.map((samples) => Math.abs(samples[i])))),
  );
  // The lowest need within reach, then smoothed over the same reach, is never above the need itself.
  const lowest = new Float32Array(length).fill(1);
  for (let i = 0; i < length; i++) {
    const here = need[i];
    if (here === 1) continue;
    for (let k = i - ahead + length; k <= i + ahead + length; k++) {
      lowest[k % length] = Math.min(here, lowest[k % length]);
    }
  }
  const gain = new Float32Array(length);
  let sum = 0;
  for (let k = -ahead; k <= ahead; k++) sum += lowest[(k + length) % length];
  for (let i = 0; i < length; i++) {
    gain[i] = sum / (2 * ahead + 1);
    sum += lowest[(i + 1 + ahead) % length] - lowest[(i - ahead + length) % length];
  }
  return channels.map((samples) => samples.map((sample, i) => sample * gain[i]));
}
