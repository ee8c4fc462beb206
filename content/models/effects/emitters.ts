import type { ParticleOptions } from '../../../src/engine/space/ParticleEmitter';
import { type ModelNode, node, type Triple } from '../kit';

/** A colour on the screen with its cover, all from 0 to 1. */
export type Tone = readonly [number, number, number, number];

interface Place {
  at?: Triple;
  /** Particles fly towards the node's +y; `ahead` sends them where a shot goes, along -z. */
  ahead?: boolean;
}

/** A node that throws particles; they cover what is behind them unless they blend by 'add'. */
export function emitter(name: string, particles: Partial<ParticleOptions>, { at, ahead }: Place = {}): ModelNode {
  return node(name, { at, turn: ahead ? [-90, 0, 0] : [0, 0, 0], particles: { blend: 'normal', ...particles } });
}

export const fire: readonly Tone[] = [
  [1, 0.95, 0.62, 1],
  [1, 0.7, 0.16, 1],
  [0.96, 0.32, 0.07, 0.85],
  [0.35, 0.1, 0.16, 0],
];
export const frost: readonly Tone[] = [
  [1, 1, 1, 1],
  [0.65, 0.95, 1, 1],
  [0.25, 0.62, 1, 0.8],
  [0.2, 0.3, 0.85, 0],
];
export const volt: readonly Tone[] = [
  [1, 1, 1, 1],
  [0.78, 0.72, 1, 1],
  [0.48, 0.36, 1, 0.8],
  [0.25, 0.15, 0.8, 0],
];
export const smoke: readonly Tone[] = [
  [0.32, 0.3, 0.4, 0],
  [0.38, 0.36, 0.46, 0.6],
  [0.5, 0.5, 0.6, 0.3],
  [0.6, 0.6, 0.7, 0],
];

/** A flash, a ring, sparks and smoke: all bursts are made of these. */
export function burst(tones: readonly Tone[], size: number, { puff = true, shards = false } = {}): ModelNode[] {
  const [hot, warm, cool] = tones;
  const fading: Tone = [cool[0], cool[1], cool[2], 0];
  // What comes later lies over what comes first.
  return [
    ...(puff
      ? [
          emitter('Smoke', {
            burst: 7,
            life: [0.6, 1],
            speed: [size * 0.4, size * 1.1],
            drag: 2,
            gravity: 0.6,
            radius: size * 0.3,
            size: [size * 0.6, size * 1.5],
            sizeJitter: 0.3,
            spin: 40,
            colors: smoke,
            shape: 'smoke',
            max: 7,
          }),
        ]
      : []),
    emitter('Blaze', {
      burst: 12,
      life: [0.28, 0.55],
      speed: [size * 0.8, size * 2.8],
      drag: 4,
      radius: size * 0.2,
      size: [size * 1.1, size * 0.25],
      sizeJitter: 0.4,
      spin: 90,
      colors: tones,
      shape: 'smoke',
      max: 12,
    }),
    ...(shards
      ? [
          emitter('Shards', {
            burst: 10,
            life: [0.5, 0.9],
            speed: [size * 2, size * 4],
            gravity: -9,
            size: [size * 0.26, size * 0.14],
            sizeJitter: 0.5,
            spin: 420,
            colors: [warm, warm, [warm[0], warm[1], warm[2], 0]],
            shape: 'shard',
            max: 10,
          }),
        ]
      : []),
    emitter('Ring', {
      burst: 1,
      life: [0.34, 0.34],
      speed: [0, 0],
      size: [size * 0.5, size * 3.2],
      colors: [hot, warm, fading],
      shape: 'ring',
      max: 1,
    }),
    emitter('Sparks', {
      burst: 14,
      life: [0.3, 0.6],
      speed: [size * 2.5, size * 6],
      drag: 2.5,
      gravity: -4,
      size: [size * 0.18, size * 0.05],
      colors: [hot, warm, fading],
      shape: 'spark',
      stretch: 0.05,
      max: 14,
    }),
    emitter('Flash', {
      burst: 1,
      life: [0.15, 0.15],
      speed: [0, 0],
      size: [size * 2.4, size * 0.8],
      colors: [hot, [warm[0], warm[1], warm[2], 0]],
      max: 1,
    }),
  ];
}
