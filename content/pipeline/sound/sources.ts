import { type Curve, follow } from './Curve';
import { random } from './dice';
import { RATE } from './rate';
import { mix, Sound } from './Sound';

export type Wave = 'sine' | 'triangle' | 'saw' | 'square';

/** Rounds the corner of a jumping wave, which keeps it from ringing harshly. */
function corner(phase: number, step: number): number {
  if (phase < step) return 2 * (phase / step) - (phase / step) ** 2 - 1;
  if (phase > 1 - step) return ((phase - 1) / step) ** 2 + 2 * ((phase - 1) / step) + 1;
  return 0;
}

/** Each wave's height at a phase from 0 to 1. */
const WAVES: Record<Wave, (phase: number, step: number) => number> = {
  sine: (phase) => Math.sin(2 * Math.PI * phase),
  triangle: (phase) => (phase < 0.25 ? 4 * phase : phase < 0.75 ? 2 - 4 * phase : 4 * phase - 4),
  saw: (phase, step) => 2 * phase - 1 - corner(phase, step),
  square: (phase, step) => (phase < 0.5 ? 1 : -1) + corner(phase, step) - corner((phase + 0.5) % 1, step),
};

/** A steady tone, its pitch in Hz. */
export function tone(seconds: number, pitch: Curve, wave: Wave = 'sine'): Sound {
  const samples = new Float32Array(Math.round(seconds * RATE));
  const pitchAt = follow(pitch, samples.length);
  const height = WAVES[wave];
  let phase = wave === 'saw' ? 0.5 : 0;
  for (let i = 0; i < samples.length; i++) {
    const step = pitchAt(i) / RATE;
    samples[i] = height(phase, step);
    phase += step;
    if (phase >= 1) phase -= 1;
  }
  return new Sound(samples);
}

/** A sine whose phase is moved by another: bells, metal, toys. `ratio` of the two pitches, `index` the strength. */
export function fm(seconds: number, pitch: Curve, ratio: number, index: Curve): Sound {
  const samples = new Float32Array(Math.round(seconds * RATE));
  const pitchAt = follow(pitch, samples.length);
  const indexAt = follow(index, samples.length);
  let phase = 0;
  for (let i = 0; i < samples.length; i++) {
    phase += (2 * Math.PI * pitchAt(i)) / RATE;
    samples[i] = Math.sin(phase + indexAt(i) * Math.sin(phase * ratio));
  }
  return new Sound(samples);
}

/** White noise, or with `slope` 1 the rounder pink kind. */
export function noise(seconds: number, slope: 0 | 1 = 0): Sound {
  const samples = new Float32Array(Math.round(seconds * RATE)).map(() => random(-1, 1));
  if (slope === 0) return new Sound(samples);
  let slow = 0;
  let middle = 0;
  let quick = 0;
  return new Sound(
    samples.map((white) => {
      slow = 0.99765 * slow + white * 0.099;
      middle = 0.963 * middle + white * 0.2965;
      quick = 0.57 * quick + white * 1.0527;
      return (slow + middle + quick + white * 0.1848) * 0.3;
    }),
  );
}

export interface Material {
  /** Pitches of the body's own tones as multiples of the first, each with its strength. */
  tones: readonly (readonly [ratio: number, strength: number])[];
  /** Seconds that the first tone rings. */
  ring: number;
  /** How much faster high tones fade: 0 not at all, 1 by their pitch. */
  dull: number;
  /** Share of the knock itself: a short puff of noise at this pitch (Hz). */
  knock: readonly [strength: number, pitch: number];
}

/** A body that is struck once: it rings in its own tones, a little different each time. */
export function struck(material: Material, pitch: number, strength = 1): Sound {
  const { tones, ring, dull, knock } = material;
  const body = tones.map(([ratio, part]) => {
    const high = pitch * ratio * random(0.99, 1.01);
    const time = (ring * random(0.9, 1.1)) / ratio ** dull;
    return tone(time, (t) => high * (1 + 0.02 * Math.exp(-t * 90)))
      .strike(time, 0.0008)
      .gain(part * strength);
  });
  const puff = noise(0.05)
    .band(knock[1], 0.8)
    .strike(0.035, 0.0005)
    .gain(knock[0] * strength * 2);
  return mix(puff, ...body);
}

/** Many small sounds strewn over a time, dense at first when `thin` is above 1. */
export function strewn(count: number, seconds: number, one: (part: number) => Sound, thin = 1): Sound {
  return mix(...Array.from({ length: count }, (_, i) => one(i / count).at(seconds * random() ** thin)));
}

/** Resonances of a mouth for some vowels: [Hz, strength] thrice. */
const VOWELS = {
  a: [800, 1, 1200, 0.6, 2700, 0.25],
  e: [450, 1, 1900, 0.5, 2600, 0.3],
  i: [300, 1, 2300, 0.5, 3100, 0.35],
  o: [480, 1, 850, 0.6, 2600, 0.1],
  u: [320, 1, 700, 0.4, 2400, 0.06],
} as const;

/** A throat and a mouth: the pitch bends freely while the mouth goes from vowel to vowel. */
export function voice(
  seconds: number,
  pitch: Curve,
  vowels: readonly (keyof typeof VOWELS)[],
  { size = 1, rough = 0.1, breath = 0.05 } = {},
): Sound {
  const pitchAt = follow(pitch, Math.round(seconds * RATE));
  let wobble = 0;
  const throat = tone(
    seconds,
    (t) => {
      wobble += 0.02 * (random(-1, 1) - wobble);
      return pitchAt(t * RATE) * (1 + rough * wobble * 4);
    },
    'saw',
  );
  const source = mix(throat, noise(seconds).gain(breath));
  const formant = (n: 0 | 2 | 4) =>
    source
      .band(
        vowels.map((vowel) => VOWELS[vowel][n] / size),
        5,
      )
      .gain(vowels.map((vowel) => VOWELS[vowel][(n + 1) as 1 | 3 | 5]));
  return mix(formant(0), formant(2), formant(4), source.low(500 / size).gain(0.15));
}
