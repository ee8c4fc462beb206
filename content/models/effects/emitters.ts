import type { ParticleOptions } from '../../../src/engine/space/ParticleEmitter';
import { type ModelNode, node, type Shape, type Triple } from '../kit';

/** Effects by their names, and what each is made of. */
export function effects(parts: Record<string, () => (Shape | ModelNode)[]>): Record<string, () => ModelNode> {
  return Object.fromEntries(Object.entries(parts).map(([name, make]) => [name, () => node(name, {}, ...make())]));
}

/** A colour on the screen, from 0 to 1, with its cover if that isn't full. */
type Tone = readonly [r: number, g: number, b: number, cover?: number];
/** From a number to another one, or always the same. */
type Span = number | readonly [number, number];

interface Particles extends Partial<Omit<ParticleOptions, 'life' | 'speed' | 'size' | 'shape'>> {
  at?: Triple;
  /** Particles fly towards the node's +y; `ahead` sends them where a shot goes, along -z. */
  ahead?: boolean;
  life: Span;
  speed?: Span;
  size: Span;
}

/**
 * A kind of particles: a function that makes nodes which throw them. They come in a `burst`, or at a `rate`, for ever
 * unless it has a `duration`, and cover what is behind them unless they blend by 'add'.
 */
function kind(shape: ParticleOptions['shape'], usual: Partial<ParticleOptions> = {}) {
  return (name: string, { at, ahead, life, speed = 0, size, ...more }: Particles): ModelNode => {
    const loop = more.rate !== undefined && more.duration === undefined;
    const spans = { life: span(life), speed: span(speed), size: span(size) };
    const particles: Partial<ParticleOptions> = { shape, blend: 'normal', loop, ...usual, ...spans, ...more };
    return node(name, { at, turn: ahead ? [-90, 0, 0] : [0, 0, 0], particles });
  };
}

const span = (value: Span) => (typeof value === 'number' ? ([value, value] as const) : value);

/** Colours that a particle goes through until nothing is left of it. */
export function fading(...tones: readonly Tone[]): Required<Tone>[] {
  return tones.map(([r, g, b, cover = 1], i) => [r, g, b, i === tones.length - 1 ? 0 : cover]);
}

export const fire = fading([1, 0.95, 0.62], [1, 0.7, 0.16], [0.96, 0.32, 0.07, 0.85], [0.35, 0.1, 0.16]);
export const frost = fading([1, 1, 1], [0.65, 0.95, 1], [0.25, 0.62, 1, 0.8], [0.2, 0.3, 0.85]);
export const volt = fading([1, 1, 1], [0.78, 0.72, 1], [0.48, 0.36, 1, 0.8], [0.25, 0.15, 0.8]);
const grey = fading([0.32, 0.3, 0.4, 0], [0.38, 0.36, 0.46, 0.6], [0.5, 0.5, 0.6, 0.3], [0.6, 0.6, 0.7]);

export const glow = kind('soft');
export const rings = kind('ring');
export const stars = kind('star');
export const shards = kind('shard');
export const flames = kind('flame', { colors: fire });
export const sparks = kind('spark', { colors: fire });
export const smoke = kind('smoke', { colors: grey });

/** A flash, a ring, sparks and smoke: all bursts are made of these. */
export function burst(tones: readonly Tone[], size: number, { puff = true, splinters = false } = {}): ModelNode[] {
  const [hot, warm, cool] = tones;
  const sized = (from: number, to: number) => [size * from, size * to] as const;
  // What comes later lies over what comes first.
  return [
    ...(puff
      ? [
          smoke('Smoke', {
            burst: 7,
            life: [0.6, 1],
            speed: sized(0.4, 1.1),
            drag: 2,
            gravity: 0.6,
            radius: size * 0.3,
            size: sized(0.6, 1.5),
            sizeJitter: 0.3,
            spin: 40,
          }),
        ]
      : []),
    smoke('Blaze', {
      burst: 12,
      life: [0.28, 0.55],
      speed: sized(0.8, 2.8),
      drag: 4,
      radius: size * 0.2,
      size: sized(1.1, 0.25),
      sizeJitter: 0.4,
      spin: 90,
      colors: fading(...tones),
    }),
    ...(splinters
      ? [
          shards('Shards', {
            burst: 10,
            life: [0.5, 0.9],
            speed: sized(2, 4),
            gravity: -9,
            size: sized(0.26, 0.14),
            sizeJitter: 0.5,
            spin: 420,
            colors: fading(warm, warm, warm),
          }),
        ]
      : []),
    rings('Ring', { burst: 1, life: 0.34, size: sized(0.5, 3.2), colors: fading(hot, warm, cool) }),
    sparks('Sparks', {
      burst: 14,
      life: [0.3, 0.6],
      speed: sized(2.5, 6),
      drag: 2.5,
      gravity: -4,
      size: sized(0.18, 0.05),
      colors: fading(hot, warm, cool),
      stretch: 0.05,
    }),
    glow('Flash', { burst: 1, life: 0.15, size: sized(2.4, 0.8), colors: fading(hot, warm) }),
  ];
}

/** What a thing that was hit hard goes on giving off: smoke from one place, sparks from another. */
export const smouldering = (smokeAt: Triple, sparksAt: Triple, sparkColors: readonly Tone[]): ModelNode[] => [
  smoke('Smoke', {
    at: smokeAt,
    rate: 5,
    life: [1.6, 2.6],
    speed: [0.3, 0.5],
    spread: 18,
    radius: 0.15,
    size: [0.3, 1],
    sizeJitter: 0.3,
    spin: 30,
    colors: fading([0.2, 0.2, 0.27, 0], [0.28, 0.28, 0.36, 0.52], [0.5, 0.5, 0.6]),
  }),
  sparks('Sparks', {
    at: sparksAt,
    rate: 3,
    burst: 4,
    duration: 1.6,
    loop: true,
    life: [0.25, 0.5],
    speed: [1, 2.2],
    spread: 70,
    gravity: -5,
    size: [0.09, 0.02],
    colors: fading(...sparkColors),
    stretch: 0.05,
    blend: 'add',
  }),
];
