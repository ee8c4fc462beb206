import type { ParticleOptions } from '../../../src/engine/space/ParticleEmitter';
import { type ModelNode, node, type Triple } from '../kit';

/** A colour on the screen with its cover, all from 0 to 1. */
export type Tone = readonly [number, number, number, number];

interface Place {
  at?: Triple;
  /** Particles fly towards the node's +y; `ahead` sends them where a shot goes, along -z. */
  ahead?: boolean;
}

/** A node that throws particles. */
export function emitter(name: string, particles: Partial<ParticleOptions>, { at, ahead }: Place = {}): ModelNode {
  return node(name, { at, turn: ahead ? [-90, 0, 0] : [0, 0, 0], particles });
}

export const fire: readonly Tone[] = [
  [1, 0.97, 0.75, 1],
  [1, 0.72, 0.2, 0.95],
  [0.95, 0.26, 0.08, 0.6],
  [0.3, 0.06, 0.1, 0],
];
export const frost: readonly Tone[] = [
  [1, 1, 1, 1],
  [0.6, 0.95, 1, 0.9],
  [0.2, 0.55, 1, 0.5],
  [0.1, 0.2, 0.8, 0],
];
export const volt: readonly Tone[] = [
  [1, 1, 1, 1],
  [0.75, 0.7, 1, 1],
  [0.45, 0.35, 1, 0.6],
  [0.2, 0.1, 0.8, 0],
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
  return [
    emitter('Flash', {
      burst: 1,
      life: [0.16, 0.16],
      speed: [0, 0],
      size: [size * 2.2, size * 0.8],
      colors: [hot, [warm[0], warm[1], warm[2], 0]],
      shape: 'soft',
      max: 1,
    }),
    emitter('Ring', {
      burst: 1,
      life: [0.34, 0.34],
      speed: [0, 0],
      size: [size * 0.5, size * 3],
      colors: [warm, [cool[0], cool[1], cool[2], 0]],
      shape: 'ring',
      max: 1,
    }),
    emitter('Blaze', {
      burst: 12,
      life: [0.25, 0.5],
      speed: [size * 0.8, size * 2.6],
      drag: 4,
      radius: size * 0.2,
      size: [size * 0.85, size * 0.2],
      sizeJitter: 0.4,
      spin: 90,
      colors: tones,
      shape: 'soft',
      max: 12,
    }),
    emitter('Sparks', {
      burst: 14,
      life: [0.3, 0.6],
      speed: [size * 2.5, size * 6],
      drag: 2.5,
      gravity: -4,
      size: [size * 0.16, size * 0.04],
      colors: [hot, warm, [cool[0], cool[1], cool[2], 0]],
      shape: 'spark',
      stretch: 0.045,
      max: 14,
    }),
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
            blend: 'normal',
            max: 7,
          }),
        ]
      : []),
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
            blend: 'normal',
            max: 10,
          }),
        ]
      : []),
  ];
}
