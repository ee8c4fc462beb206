import { filter } from './Filter';
import { loudness, peakOf, phoneLoudness } from './measure';
import { RATE } from './rate';
import type { Sound } from './Sound';

const PEAK = 10 ** (-3 / 20);

/** Brings a sound to the loudness it shall have on a phone, keeps its peaks below -3 dB and trims the silence around it. */
export function master(sound: Sound, level: number): Float32Array {
  // What small speakers can't give only takes room from the rest.
  const samples = sound.loops ? withoutOffset(sound.samples) : trimmed(filter(sound.samples, 'high', 60));
  // Peaks that are cut take loudness along, but no sound may be crushed for it.
  const most = (PEAK * 2) / peakOf(samples);
  let gain = Math.min(most, decibels(level - phoneLoudness(samples)));
  let mastered = limited(samples.map((sample) => sample * gain));
  for (let i = 0; i < 3 && gain < most; i++) {
    gain = Math.min(most, gain * decibels(level - phoneLoudness(mastered)));
    mastered = limited(samples.map((sample) => sample * gain));
  }
  return mastered;
}

/** Brings music to a loudness. */
export function levelled(channels: Float32Array[], level: number): Float32Array[] {
  const gain = decibels(level - loudness(channels));
  return limitedTogether(channels.map((samples) => samples.map((sample) => sample * gain)));
}

const decibels = (value: number) => 10 ** (value / 20);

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

const limited = (samples: Float32Array) => limitedTogether([samples])[0];

/** Turns the loudest moments down, softly and ahead of time. The ends are taken as joined, which suits loops too. */
function limitedTogether(channels: Float32Array[], top = PEAK): Float32Array[] {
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
