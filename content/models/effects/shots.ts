import {
  bake,
  ball,
  capsule,
  clip,
  cylinder,
  lathe,
  lights,
  type ModelNode,
  node,
  palette,
  type Shape,
  torus,
} from '../kit';
import { emitter, fire, frost, volt } from './emitters';

const { steel, yellow, pink, red } = palette;

// Bullets fly along -z.

/** A glowing ball with a tail of its own kind. */
const comet = (name: string, heart: Shape, tones: typeof fire, size: number) =>
  node(
    name,
    {},
    node('Model', {}, heart),
    emitter('Halo', {
      rate: 14,
      loop: true,
      life: [0.14, 0.14],
      speed: [0, 0],
      size: [size * 3.2, size * 2.4],
      colors: [
        [tones[1][0], tones[1][1], tones[1][2], 0.5],
        [tones[2][0], tones[2][1], tones[2][2], 0],
      ],
      max: 3,
    }),
    emitter('Tail', {
      rate: 42,
      loop: true,
      life: [0.2, 0.4],
      speed: [0, 0.4],
      radius: size * 0.5,
      size: [size * 1.5, size * 0.2],
      sizeJitter: 0.3,
      colors: tones,
      max: 18,
    }),
  );

const fireball = () => comet('EBallA', ball(0.15, 0.15, 0.15, 2).glow(lights.warm), fire, 0.2);

const iceball = () => comet('EIceA', ball(0.13, 0.13, 0.2, 2).glow('#d9fbff'), frost, 0.18);

const tracer = () =>
  node(
    'Zidan',
    {},
    node(
      'Model',
      {},
      capsule(0.03, 0.5, 6).turn(90, 0, 0).glow('#ffe9a0'),
      capsule(0.06, 0.7, 6)
        .turn(90, 0, 0)
        .tint(() => [1, 0.55, 0.1, 0.35])
        .made({ kind: 'glow', clear: true }),
    ),
  );

const pearl = () =>
  comet(
    'EBulletA',
    ball(0.09, 0.09, 0.12, 2).glow('#ffb2f0'),
    [
      [1, 0.9, 1, 1],
      [1, 0.5, 0.95, 0.9],
      [0.7, 0.2, 1, 0.5],
      [0.4, 0.1, 0.8, 0],
    ],
    0.12,
  );

/** The marble bomb, fuse and all. */
const marbleBomb = () =>
  bake(
    node(
      'Baozhu',
      {},
      node(
        'Model',
        {},
        ball(0.15, 0.15, 0.15, 4).fade(red[1], red[3]),
        torus(0.15, 0.025, 12, 4).paint(yellow[2]),
        cylinder(0.045, 0.07, { sides: 7 }).paint(steel[2]).at(0, 0.17, 0),
      ),
      emitter(
        'Fuse',
        {
          rate: 30,
          loop: true,
          life: [0.12, 0.28],
          speed: [0.5, 1.2],
          spread: 60,
          size: [0.1, 0.02],
          colors: fire,
          shape: 'spark',
          max: 10,
        },
        { at: [0, 0.22, 0] },
      ),
    ),
  );

const laserBolt = (name: string, inner: string, tones: typeof fire, outer: readonly [number, number, number]) =>
  node(
    name,
    {},
    node(
      'Model',
      {},
      capsule(0.07, 1.1, 7).turn(90, 0, 0).glow(inner),
      capsule(0.16, 1.4, 8)
        .turn(90, 0, 0)
        .tint(() => [...outer, 0.4])
        .made({ kind: 'glow', clear: true }),
    ),
    emitter('Tail', {
      rate: 40,
      loop: true,
      life: [0.15, 0.3],
      speed: [0, 0.5],
      radius: 0.1,
      size: [0.3, 0.05],
      colors: tones,
      max: 14,
    }),
  );

const pinkBall = () =>
  comet(
    'BulletFatPink',
    ball(0.24, 0.24, 0.24, 4).fade(pink[2], pink[4]).glow(),
    [
      [1, 0.9, 1, 0.9],
      [1, 0.5, 0.8, 0.8],
      [0.9, 0.2, 0.6, 0.4],
      [0.6, 0.1, 0.5, 0],
    ],
    0.28,
  );

// Muzzle flashes and beams stand at the muzzle and look along -z.

const muzzleFlash = () =>
  node(
    'EFireA',
    {},
    emitter(
      'Smoke',
      {
        burst: 2,
        life: [0.3, 0.55],
        speed: [0.3, 0.8],
        spread: 20,
        drag: 2,
        size: [0.1, 0.34],
        colors: [
          [0.8, 0.8, 0.9, 0.4],
          [0.7, 0.7, 0.8, 0],
        ],
        shape: 'smoke',
        max: 2,
      },
      { ahead: true },
    ),
    emitter(
      'Tongue',
      {
        burst: 5,
        life: [0.05, 0.12],
        speed: [1.5, 4],
        spread: 12,
        size: [0.2, 0.04],
        colors: fire,
        stretch: 0.06,
        max: 5,
      },
      { ahead: true },
    ),
    emitter(
      'Flash',
      {
        burst: 1,
        life: [0.07, 0.07],
        speed: [0, 0],
        size: [0.5, 0.3],
        colors: [
          [1, 0.95, 0.7, 1],
          [1, 0.6, 0.1, 0],
        ],
        shape: 'star',
        max: 1,
      },
      { at: [0, 0, -0.08] },
    ),
  );

const flames = () =>
  node(
    'EFlamesFrie1',
    {},
    emitter(
      'Smoke',
      {
        rate: 8,
        loop: true,
        life: [0.7, 1],
        speed: [5, 6],
        spread: 10,
        drag: 1.2,
        gravity: 1.5,
        delay: 0.1,
        size: [0.3, 1.5],
        colors: [
          [0.25, 0.2, 0.25, 0],
          [0.25, 0.2, 0.25, 0],
          [0.28, 0.26, 0.34, 0.35],
          [0.3, 0.3, 0.4, 0],
        ],
        shape: 'smoke',
        max: 9,
      },
      { ahead: true },
    ),
    emitter(
      'Core',
      {
        rate: 46,
        loop: true,
        life: [0.35, 0.55],
        speed: [8, 10.5],
        spread: 9,
        drag: 1.4,
        gravity: 0.8,
        size: [0.14, 1.15],
        sizeJitter: 0.3,
        spin: 160,
        shape: 'smoke',
        colors: [
          [0.6, 0.85, 1, 0.9],
          [1, 0.92, 0.5, 1],
          [1, 0.5, 0.1, 0.9],
          [0.7, 0.12, 0.06, 0],
        ],
        max: 28,
      },
      { ahead: true },
    ),
    emitter(
      'Sparks',
      {
        rate: 18,
        loop: true,
        life: [0.4, 0.7],
        speed: [7, 11],
        spread: 16,
        drag: 1.5,
        gravity: 2,
        size: [0.07, 0.02],
        colors: fire,
        shape: 'spark',
        stretch: 0.03,
        max: 14,
      },
      { ahead: true },
    ),
  );

/** Rings that run home along the beam, within the cone that catches floats. */
const tractorBeam = () => {
  const length = 12;
  const slope = Math.tan((14 * Math.PI) / 180);
  const cone = lathe(
    [
      [0.04, 0],
      [0.04 + length * slope, length],
    ],
    20,
  )
    .tint((point) => [0.2, 0.75, 1, 0.2 * (1 - point.y / length)])
    .turn(-90, 0, 0)
    .made({ kind: 'glow', clear: true, doubleSided: true });
  const rings = [0, 1, 2, 3].map((i) =>
    node(
      `Ring${i}`,
      { scale: 0.001 },
      torus(1, 0.035, 20, 4)
        .turn(90, 0, 0)
        .tint(() => [0.35, 0.85, 1, 0.6])
        .made({ kind: 'glow', clear: true }),
    ),
  );
  const model = node('Model', {}, openEnds(cone), ...rings);
  clip(
    model,
    'Stand',
    0.8,
    (t) =>
      Object.fromEntries(
        rings.map(({ name }, i) => {
          const far = length * (1 - ((t + i / rings.length) % 1));
          const wide = (0.04 + far * slope) * 1000;
          return [name, { move: [0, 0, -far] as const, scale: [wide, wide, 1000] as const }];
        }),
      ),
    { loop: true },
  );
  return node(
    'EPlayerArrestWave2',
    {},
    model,
    emitter('Glow', {
      rate: 16,
      loop: true,
      life: [0.2, 0.2],
      speed: [0, 0],
      size: [0.5, 0.34],
      colors: [
        [0.6, 0.95, 1, 0.7],
        [0.3, 0.7, 1, 0],
      ],
      max: 4,
    }),
    emitter(
      'Dust',
      {
        rate: 18,
        loop: true,
        life: [0.5, 0.7],
        speed: [-9, -6],
        spread: 8,
        size: [0.05, 0.09],
        colors: [
          [0.6, 0.95, 1, 0],
          [0.8, 1, 1, 1],
          [0.6, 0.95, 1, 0],
        ],
        stretch: 0.03,
        max: 13,
      },
      { at: [0, 0, -5.5], ahead: true },
    ),
  );
};

/** Takes the lids off a turned shape. */
function openEnds(shape: Shape): Shape {
  for (const patch of shape.patches) {
    const kept: number[] = [];
    for (let i = 0; i < patch.indices.length; i += 3) {
      const corners = patch.indices.slice(i, i + 3);
      const depths = corners.map((corner) => Math.round(patch.positions[corner * 3 + 2] * 100));
      if (new Set(depths).size > 1) kept.push(...corners);
    }
    patch.indices = kept;
  }
  return shape;
}

const grabFire = () =>
  node(
    'EPlayerArrestFire',
    {},
    emitter(
      'Flash',
      { burst: 3, life: [0.12, 0.22], speed: [0.5, 2], spread: 14, size: [0.4, 0.1], colors: frost, max: 3 },
      { ahead: true },
    ),
    emitter('Ring', {
      burst: 1,
      life: [0.25, 0.25],
      speed: [0, 0],
      size: [0.1, 0.8],
      colors: [
        [0.6, 1, 1, 0.9],
        [0.3, 0.7, 1, 0],
      ],
      shape: 'ring',
      max: 1,
    }),
  );

const grabPull = () =>
  node(
    'EPlayerArressDraw',
    {},
    emitter('Pull', {
      rate: 26,
      loop: true,
      life: [0.3, 0.5],
      speed: [-2.5, -1.2],
      spread: 180,
      radius: 0.9,
      size: [0.05, 0.14],
      colors: [
        [0.4, 0.8, 1, 0],
        [0.7, 1, 1, 1],
      ],
      stretch: 0.04,
      max: 14,
    }),
  );

/** The bubble around what has been caught. */
const grabBubble = () =>
  node(
    'EPlayerArrestBubble',
    {},
    node(
      'Model',
      {},
      ball(0.75, 0.75, 0.75, 6)
        .tint((_, normal) => [0.45, 0.9, 1, 0.12 + 0.3 * Math.max(0, normal.y) ** 3])
        .made({ kind: 'glow', clear: true }),
      ball(0.12, 0.07, 0.03, 2).turn(-40, 0, 0).at(-0.24, 0.52, 0.42).glow('#ffffff'),
    ),
    emitter('Shine', {
      rate: 5,
      loop: true,
      life: [0.4, 0.7],
      speed: [0, 0.1],
      radius: 0.7,
      size: [0.2, 0],
      colors: [
        [1, 1, 1, 1],
        [0.5, 0.9, 1, 0],
      ],
      shape: 'star',
      max: 4,
    }),
  );

/** The landing mark of a throw. */
const aimMark = () => {
  const mark = node(
    'Mark',
    {},
    torus(0.42, 0.035, 20, 4).glow('#ffdf6b'),
    ...[0, 90, 180, 270].map((yaw) =>
      cylinder(0.07, 0.2, { top: 0.001, sides: 4, bevel: 0 })
        .turn(90, 0, 0)
        .at(0, 0, 0.62)
        .turn(0, yaw, 0)
        .glow('#ff9a3c'),
    ),
  );
  const model = node('Model', { at: [0, 0.03, 0] }, mark);
  clip(model, 'Stand', 2, (t) => ({ Mark: [0, t * 90, 0] }), { loop: true });
  return node('Guangbiao', {}, model);
};

const cannonFire = () =>
  node(
    'EPaoFire',
    {},
    emitter('Core', {
      rate: 12,
      loop: true,
      life: [0.3, 0.3],
      speed: [0, 0],
      size: [1, 0.7],
      colors: [
        [0.7, 0.95, 1, 0.8],
        [0.2, 0.6, 1, 0],
      ],
      max: 4,
    }),
    emitter(
      'Rings',
      {
        rate: 2.4,
        loop: true,
        life: [0.9, 0.9],
        speed: [5, 5],
        spread: 0,
        size: [0.5, 2.4],
        colors: [
          [0.6, 0.95, 1, 0.9],
          [0.3, 0.6, 1, 0],
        ],
        shape: 'ring',
        max: 4,
      },
      { ahead: true },
    ),
    emitter(
      'Beam',
      {
        rate: 26,
        loop: true,
        life: [0.4, 0.7],
        speed: [9, 14],
        spread: 5,
        size: [0.16, 0.05],
        colors: volt,
        stretch: 0.05,
        max: 18,
      },
      { ahead: true },
    ),
  );

/** What flies from a weapon, and what is to be seen at its muzzle. */
export const prefabs: Record<string, () => ModelNode> = {
  EBallA: fireball,
  EIceA: iceball,
  Zidan: tracer,
  EBulletA: pearl,
  Baozhu: marbleBomb,
  EBullet5: () =>
    laserBolt(
      'EBullet5',
      '#ffe0d6',
      [
        [1, 0.9, 0.8, 1],
        [1, 0.35, 0.2, 0.9],
        [0.9, 0.1, 0.2, 0.4],
        [0.5, 0, 0.2, 0],
      ],
      [1, 0.12, 0.06],
    ),
  EBullet6: () =>
    laserBolt(
      'EBullet6',
      '#dcfff0',
      [
        [0.9, 1, 0.95, 1],
        [0.3, 1, 0.7, 0.9],
        [0.1, 0.8, 0.6, 0.4],
        [0, 0.4, 0.4, 0],
      ],
      [0.05, 1, 0.45],
    ),
  BulletFatPink: pinkBall,
  EFireA: muzzleFlash,
  EFlamesFrie1: flames,
  EPaoFire: cannonFire,
  EPlayerArrestWave2: tractorBeam,
  EPlayerArrestFire: grabFire,
  EPlayerArressDraw: grabPull,
  EPlayerArrestBubble: grabBubble,
  Guangbiao: aimMark,
};
