import { lathe, type ModelNode, node } from '../kit';
import { burst, emitter, fire, frost, smoke, type Tone, volt } from './emitters';

const rose: readonly Tone[] = [
  [1, 0.95, 0.9, 1],
  [1, 0.4, 0.3, 1],
  [0.9, 0.1, 0.3, 0.6],
  [0.4, 0, 0.3, 0],
];
const mint: readonly Tone[] = [
  [1, 1, 1, 1],
  [0.4, 1, 0.75, 1],
  [0.1, 0.7, 0.6, 0.6],
  [0, 0.3, 0.5, 0],
];

const hit = () =>
  node(
    'EEnemyHit',
    {},
    emitter(
      'Star',
      {
        burst: 1,
        life: [0.14, 0.14],
        speed: [0, 0],
        size: [0.9, 1.3],
        colors: [
          [1, 1, 0.85, 1],
          [1, 0.7, 0.2, 0],
        ],
        shape: 'star',
        max: 1,
      },
      { at: [0, 0.8, 0] },
    ),
    emitter(
      'Sparks',
      {
        burst: 9,
        life: [0.2, 0.4],
        speed: [2, 5],
        drag: 3,
        gravity: -5,
        size: [0.14, 0.03],
        colors: fire,
        shape: 'spark',
        stretch: 0.04,
        max: 9,
      },
      { at: [0, 0.8, 0] },
    ),
  );

/** A block that goes to pieces. */
const buildingEnd = () =>
  node(
    'EBuildingDie',
    {},
    emitter(
      'Dust',
      {
        burst: 10,
        life: [0.7, 1.3],
        speed: [0.6, 1.6],
        drag: 2.2,
        radius: 0.4,
        size: [0.6, 1.5],
        sizeJitter: 0.3,
        spin: 30,
        colors: [
          [0.8, 0.72, 0.68, 0.6],
          [0.75, 0.7, 0.72, 0.4],
          [0.7, 0.7, 0.8, 0],
        ],
        shape: 'smoke',
        max: 10,
      },
      { at: [0, 0.4, 0] },
    ),
    emitter(
      'Pieces',
      {
        burst: 16,
        life: [0.6, 1.1],
        speed: [1.6, 4.2],
        spread: 80,
        gravity: -9,
        radius: 0.4,
        size: [0.3, 0.16],
        sizeJitter: 0.5,
        spin: 360,
        colors: [
          [0.86, 0.68, 0.52, 1],
          [0.7, 0.52, 0.42, 1],
          [0.5, 0.4, 0.4, 0],
        ],
        shape: 'shard',
        max: 16,
      },
      { at: [0, 0.4, 0] },
    ),
    emitter(
      'Flash',
      {
        burst: 1,
        life: [0.15, 0.15],
        speed: [0, 0],
        size: [2, 0.8],
        colors: [
          [1, 0.95, 0.75, 0.9],
          [1, 0.6, 0.2, 0],
        ],
        max: 1,
      },
      { at: [0, 0.5, 0] },
    ),
  );

/** A raider gives up and is beamed away. */
const leave = () =>
  node(
    'EffectMonsterLeave',
    {},
    emitter('Beam', {
      rate: 34,
      duration: 0.8,
      life: [0.4, 0.7],
      speed: [3, 6],
      spread: 3,
      radius: 0.55,
      size: [0.1, 0.03],
      colors: volt,
      stretch: 0.14,
      max: 26,
    }),
    emitter('Rings', {
      rate: 5,
      duration: 0.7,
      life: [0.5, 0.5],
      speed: [2.4, 2.4],
      spread: 0,
      size: [1.7, 0.3],
      colors: [
        [0.75, 0.6, 1, 0.9],
        [0.4, 0.5, 1, 0],
      ],
      shape: 'ring',
      max: 4,
    }),
    emitter(
      'Puff',
      {
        burst: 6,
        life: [0.5, 0.9],
        speed: [0.5, 1.1],
        drag: 2,
        radius: 0.4,
        size: [0.5, 1.1],
        colors: smoke,
        shape: 'smoke',
        max: 6,
      },
      { at: [0, 0.4, 0] },
    ),
  );

/** Fire and steam under the rocket, for as long as it is there. */
const launch = () =>
  node(
    'ELaunchRocket',
    {},
    emitter(
      'Steam',
      {
        rate: 22,
        loop: true,
        life: [1, 1.8],
        speed: [2.2, 4],
        spread: 90,
        drag: 1.8,
        gravity: 0.4,
        radius: 0.5,
        size: [0.8, 2.6],
        sizeJitter: 0.3,
        spin: 40,
        colors: [
          [1, 0.8, 0.6, 0.5],
          [0.86, 0.86, 0.94, 0.5],
          [0.75, 0.77, 0.9, 0.25],
          [0.7, 0.75, 0.9, 0],
        ],
        shape: 'smoke',
        max: 42,
      },
      { at: [0, 0.5, 0] },
    ),
    emitter(
      'Jet',
      {
        rate: 46,
        loop: true,
        life: [0.22, 0.36],
        speed: [-7, -4.5],
        spread: 7,
        radius: 0.16,
        size: [0.85, 0.25],
        sizeJitter: 0.25,
        colors: fire,
        shape: 'smoke',
        max: 18,
      },
      { at: [0, 0.4, 0] },
    ),
    emitter(
      'Sparks',
      {
        rate: 26,
        loop: true,
        life: [0.4, 0.8],
        speed: [3, 8],
        spread: 88,
        gravity: -3,
        size: [0.12, 0.03],
        colors: fire,
        shape: 'spark',
        stretch: 0.04,
        max: 22,
      },
      { at: [0, 0.15, 0] },
    ),
  );

const lightningWave = () => {
  const zone = lathe(
    [
      [2.2, 0],
      [2.05, 0.001],
      [1.2, 0.002],
      [0.01, 0.003],
    ],
    28,
  )
    .tint((point) => [0.2, 0.55, 1, Math.hypot(point.x, point.z) > 2.1 ? 0.75 : 0.12])
    .made({ kind: 'glow', clear: true })
    .at(0, 0.05, 0);
  return node(
    'ELightningWave',
    {},
    node('Model', {}, zone),
    emitter(
      'Rings',
      {
        rate: 0.9,
        loop: true,
        life: [1.1, 1.1],
        speed: [0, 0],
        size: [0.6, 3],
        colors: [
          [0.7, 0.95, 1, 0.8],
          [0.3, 0.5, 1, 0],
        ],
        shape: 'ring',
        max: 2,
      },
      { at: [0, 0.5, 0] },
    ),
    emitter(
      'Bolts',
      {
        rate: 16,
        loop: true,
        life: [0.08, 0.2],
        speed: [1, 4],
        spread: 90,
        radius: 1.4,
        size: [0.12, 0.04],
        colors: volt,
        shape: 'spark',
        stretch: 0.12,
        max: 6,
      },
      { at: [0, 0.3, 0] },
    ),
  );
};

const fireWave = () =>
  node(
    'EFireWave',
    {},
    emitter(
      'Glow',
      {
        rate: 7,
        loop: true,
        life: [0.3, 0.3],
        speed: [0, 0],
        size: [1.9, 1.6],
        colors: [
          [1, 0.5, 0.1, 0.28],
          [1, 0.3, 0.05, 0],
        ],
        max: 3,
      },
      { at: [0, 0.35, 0] },
    ),
    emitter(
      'Flames',
      {
        rate: 30,
        loop: true,
        life: [0.4, 0.75],
        speed: [0.8, 1.8],
        spread: 12,
        radius: 0.5,
        size: [0.7, 0.14],
        sizeJitter: 0.4,
        colors: fire,
        shape: 'flame',
        stretch: 0.12,
        max: 24,
      },
      { at: [0, 0.25, 0] },
    ),
    emitter(
      'Embers',
      {
        rate: 9,
        loop: true,
        life: [0.7, 1.3],
        speed: [0.8, 2],
        spread: 35,
        radius: 0.5,
        size: [0.07, 0.02],
        colors: fire,
        shape: 'spark',
        max: 12,
      },
      { at: [0, 0.4, 0] },
    ),
  );

/** What is over in a moment, and what traps do to those who step on them. */
export const prefabs: Record<string, () => ModelNode> = {
  EBallExplode: () => node('EBallExplode', {}, ...burst(fire, 0.55)),
  EIceExplode: () => node('EIceExplode', {}, ...burst(frost, 0.7, { puff: false, shards: true })),
  EBullet5Explode: () => node('EBullet5Explode', {}, ...burst(rose, 0.9)),
  EBullet6Explode: () => node('EBullet6Explode', {}, ...burst(mint, 0.9, { puff: false })),
  EBomb2Explode: () => node('EBomb2Explode', {}, ...burst(fire, 1.5, { shards: true })),
  ELightningExplode: () => node('ELightningExplode', {}, ...burst(volt, 1.6, { puff: false })),
  EEnemyHit: hit,
  EBuildingDie: buildingEnd,
  EffectMonsterLeave: leave,
  ELaunchRocket: launch,
  EFireWave: fireWave,
  ELightningWave: lightningWave,
};
