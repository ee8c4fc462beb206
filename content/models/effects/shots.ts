/*
 * Builds bullets in flight and the fire at a muzzle, as functions that `effects` turns into
 * prefabs by name. `comet` and `laserBolt` give several bullets a common build, so that these
 * differ in heart, colours and size; the other entries list their own parts. Capsules are made
 * upright and turned by 90 degrees to lie along z, while emitters that must go forward set
 * `ahead`. Within an entry, later parts lie over earlier ones.
 */
import { bake, ball, capsule, lights, node, palette, type Shape } from '../kit';
import { firecrackers } from '../weapons/bombs';
import { effects, fading, fire, frost, glow, rings, smoke, sparks, stars, volt } from './emitters';

const { pink } = palette;

// Bullets fly along -z.

/** A glowing ball with a tail of its own kind. */
const comet = (heart: Shape, tones: typeof fire, size: number) => {
  // Needs at least three tones. The second gives the halo its colour without its cover, the third
  // is what the halo fades to: with `fire` it goes from 1, 0.7, 0.16 at half cover to 0.96, 0.32,
  // 0.07 at none.
  const [, [r, g, b], cool] = tones;
  // Halos come 14 a second and last 0.14, so about two overlap and the light doesn't go out
  // between them.
  return [
    node('Model', {}, heart),
    glow('Halo', {
      rate: 14,
      life: 0.14,
      size: [size * 3.2, size * 2.4],
      colors: fading([r, g, b, 0.5], cool),
    }),
    glow('Tail', {
      rate: 42,
      life: [0.2, 0.4],
      speed: [0, 0.4],
      radius: size * 0.5,
      size: [size * 1.5, size * 0.2],
      sizeJitter: 0.3,
      colors: tones,
    }),
  ];
};

/** It lies ahead of its place: who shoots would else have its end before their eyes. */
const laserBolt = (inner: string, tones: typeof fire, outer: readonly [number, number, number]) => [
  node(
    'Model',
    { at: [0, 0, -0.7] },
    capsule(0.07, 1.1, 7).turn(90, 0, 0).glow(inner),
    capsule(0.16, 1.4, 8)
      .turn(90, 0, 0)
      .haze([...outer, 0.4]),
  ),
  glow('Tail', { rate: 40, life: [0.15, 0.3], speed: [0, 0.5], radius: 0.1, size: [0.3, 0.05], colors: tones }),
];

/** What flies from a weapon, and what is to be seen at its muzzle. */
export const prefabs = effects({
  // The last number sizes halo and tail, not the heart: 0.2 makes halos that shrink from 0.64 to
  // 0.48. Whoever changes the ball must fit it by hand.
  EBallA: () => comet(ball(0.15, 0.15, 0.15, 2).glow(lights.warm), fire, 0.2),
  EIceA: () => comet(ball(0.13, 0.13, 0.2, 2).glow('#d9fbff'), frost, 0.18),
  Zidan: () => [
    node(
      'Model',
      {},
      capsule(0.03, 0.5, 6).turn(90, 0, 0).glow('#ffe9a0'),
      capsule(0.06, 0.7, 6).turn(90, 0, 0).haze([1, 0.55, 0.1, 0.35]),
    ),
  ],
  EBulletA: () =>
    comet(
      ball(0.09, 0.09, 0.12, 2).glow('#ffb2f0'),
      fading([1, 0.9, 1], [1, 0.5, 0.95, 0.9], [0.7, 0.2, 1, 0.5], [0.4, 0.1, 0.8]),
      0.12,
    ),
  // A string of firecrackers, its fuse alight.
  Baozhu: () => [
    bake(node('Model', { at: [0, -0.1, 0], turn: [60, 0, 30] }, firecrackers())),
    sparks('Fuse', {
      at: [0, 0.2, 0.3],
      rate: 40,
      life: [0.15, 0.35],
      speed: [0.5, 1.4],
      spread: 60,
      size: [0.14, 0.03],
    }),
  ],
  // `laserBolt` moves its model 0.7 ahead, half of the outer capsule's 1.4, so those two numbers
  // belong together. The tail isn't moved and starts at the bullet's own place.
  EBullet5: () =>
    laserBolt(
      '#ffe0d6',
      fading([1, 0.9, 0.8], [1, 0.35, 0.2, 0.9], [0.9, 0.1, 0.2, 0.4], [0.5, 0, 0.2]),
      [1, 0.12, 0.06],
    ),
  EBullet6: () =>
    laserBolt(
      '#dcfff0',
      fading([0.9, 1, 0.95], [0.3, 1, 0.7, 0.9], [0.1, 0.8, 0.6, 0.4], [0, 0.4, 0.4]),
      [0.05, 1, 0.45],
    ),
  BulletFatPink: () =>
    comet(
      ball(0.24, 0.24, 0.24, 4).fade(pink[2], pink[4]).glow(),
      fading([1, 0.9, 1, 0.9], [1, 0.5, 0.8, 0.8], [0.9, 0.2, 0.6, 0.4], [0.6, 0.1, 0.5]),
      0.28,
    ),

  // Muzzle flashes and beams stand at the muzzle and look along -z.
  EFireA: () => [
    smoke('Smoke', {
      ahead: true,
      burst: 2,
      life: [0.3, 0.55],
      speed: [0.3, 0.8],
      spread: 20,
      drag: 2,
      size: [0.1, 0.34],
      colors: fading([0.8, 0.8, 0.9, 0.4], [0.7, 0.7, 0.8]),
    }),
    glow('Tongue', {
      ahead: true,
      burst: 5,
      life: [0.05, 0.12],
      speed: [1.5, 4],
      spread: 12,
      size: [0.2, 0.04],
      colors: fire,
      stretch: 0.06,
    }),
    stars('Flash', {
      at: [0, 0, -0.08],
      burst: 1,
      life: 0.07,
      size: [0.5, 0.3],
      colors: fading([1, 0.95, 0.7], [1, 0.6, 0.1]),
    }),
  ],
  // With a rate and no duration these three run until the effect is taken away. The smoke's first
  // two tones have no cover, so it shows only further out, where the flame ends. Positive gravity
  // makes everything rise. The sparks name no colours and get `fire` from their kind.
  EFlamesFrie1: () => [
    smoke('Smoke', {
      ahead: true,
      rate: 8,
      life: [0.7, 1],
      speed: [5, 6],
      spread: 10,
      drag: 1.2,
      gravity: 1.5,
      delay: 0.1,
      size: [0.3, 1.5],
      colors: fading([0.25, 0.2, 0.25, 0], [0.25, 0.2, 0.25, 0], [0.28, 0.26, 0.34, 0.35], [0.3, 0.3, 0.4]),
    }),
    smoke('Core', {
      ahead: true,
      rate: 46,
      life: [0.35, 0.55],
      speed: [8, 10.5],
      spread: 9,
      drag: 1.4,
      gravity: 0.8,
      size: [0.14, 1.15],
      sizeJitter: 0.3,
      spin: 160,
      colors: fading([0.6, 0.85, 1, 0.9], [1, 0.92, 0.5], [1, 0.5, 0.1, 0.9], [0.7, 0.12, 0.06]),
    }),
    sparks('Sparks', {
      ahead: true,
      rate: 18,
      life: [0.4, 0.7],
      speed: [7, 11],
      spread: 16,
      drag: 1.5,
      gravity: 2,
      size: [0.07, 0.02],
      stretch: 0.03,
    }),
  ],
  // Rings fly at 5 for 0.9 seconds, so they get 4.5 far, and at 2.4 a second they follow one
  // another about 2.1 apart. No spread keeps them on the axis.
  EPaoFire: () => [
    glow('Core', { rate: 12, life: 0.3, size: [1, 0.7], colors: fading([0.7, 0.95, 1, 0.8], [0.2, 0.6, 1]) }),
    rings('Rings', {
      ahead: true,
      rate: 2.4,
      life: 0.9,
      speed: 5,
      spread: 0,
      size: [0.5, 2.4],
      colors: fading([0.6, 0.95, 1, 0.9], [0.3, 0.6, 1]),
    }),
    glow('Beam', {
      ahead: true,
      rate: 26,
      life: [0.4, 0.7],
      speed: [9, 14],
      spread: 5,
      size: [0.16, 0.05],
      colors: volt,
      stretch: 0.05,
    }),
  ],
});
