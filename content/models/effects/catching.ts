/*
 * Builds what is seen of a catch: a beam with rings running home, a flash, streaks drawn inward, a
 * bubble and a landing mark. The functions in `prefabs` run when one is asked for, and `effects`
 * hangs the parts they return under a node with the entry's name. Solid shapes that move do so by
 * looping clips, which find their nodes by name; emitters throw the particles.
 */
import { ball, clip, cylinder, lathe, node, type Shape, torus } from '../kit';
import { effects, fading, glow, rings, sparks, stars } from './emitters';

/** Rings that run home along the beam, within the cone that catches floats. */
const tractorBeam = () => {
  const length = 12;
  const slope = Math.tan((14 * Math.PI) / 180);
  // The tint reads `point.y`, so it must come before the turn that lays +y along -z. The wide end
  // has a radius of 0.04 + 12 * 0.249 = 3.03.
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
    node(`Ring${i}`, { scale: 0.001 }, torus(1, 0.035, 20, 4).turn(90, 0, 0).haze([0.35, 0.85, 1, 0.6])),
  );
  const model = node('Model', {}, openEnds(cone), ...rings);
  clip(
    model,
    'Stand',
    0.8,
    (t) =>
      Object.fromEntries(
        rings.map(({ name }, i) => {
          // At t = 0.5 ring 1 is at 12 * (1 - 0.75) = 3. The remainder sends a ring that got home
          // back to the far end.
          const far = length * (1 - ((t + i / rings.length) % 1));
          // The 1000 makes up for the node's own scale of 0.001. At far = 3 it gives 788, a radius
          // of 0.79, as wide as the cone is there.
          const wide = (0.04 + far * slope) * 1000;
          return [name, { move: [0, 0, -far] as const, scale: [wide, wide, 1000] as const }];
        }),
      ),
    { loop: true },
  );
  return [
    model,
    glow('Glow', { rate: 16, life: 0.2, size: [0.5, 0.34], colors: fading([0.6, 0.95, 1, 0.7], [0.3, 0.7, 1]) }),
    glow('Dust', {
      at: [0, 0, -5.5],
      ahead: true,
      rate: 18,
      life: [0.5, 0.7],
      speed: [-9, -6],
      spread: 8,
      size: [0.05, 0.09],
      colors: fading([0.6, 0.95, 1, 0], [0.8, 1, 1], [0.6, 0.95, 1]),
      stretch: 0.03,
    }),
  ];
};

/** Takes the lids off a turned shape. */
function openEnds(shape: Shape): Shape {
  for (const patch of shape.patches) {
    const kept: number[] = [];
    for (let i = 0; i < patch.indices.length; i += 3) {
      const corners = patch.indices.slice(i, i + 3);
      // A lid lies at one depth, so its corners agree in z and it is dropped; a wall triangle has,
      // say, 0, 0 and -1200 and stays. This needs the cone to lie along z already. Rounding hides
      // small errors of the turn.
      const depths = corners.map((corner) => Math.round(patch.positions[corner * 3 + 2] * 100));
      if (new Set(depths).size > 1) kept.push(...corners);
    }
    patch.indices = kept;
  }
  return shape;
}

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
  // A quarter turn is enough: the arrows stand 90 degrees apart, so the end looks like the start.
  clip(model, 'Stand', 2, (t) => ({ Mark: [0, t * 90, 0] }), { loop: true });
  return [model];
};

/** What is to be seen of a catch. */
export const prefabs = effects({
  EPlayerArrestWave2: tractorBeam,
  // The hook has something: it flashes far out, so it must be large.
  EPlayerArrestFire: () => [
    glow('Flash', { burst: 1, life: 0.16, size: [3.4, 1.6], colors: fading([1, 1, 0.9], [1, 0.8, 0.3]) }),
    rings('Ring', {
      burst: 1,
      life: 0.32,
      size: [0.8, 5],
      colors: fading([1, 1, 0.85], [1, 0.85, 0.4, 0.9], [1, 0.6, 0.2]),
    }),
    sparks('Sparks', {
      burst: 14,
      life: [0.25, 0.5],
      speed: [4, 9],
      drag: 3,
      size: [0.3, 0.06],
      colors: fading([1, 1, 0.9], [1, 0.85, 0.4], [1, 0.6, 0.2]),
      stretch: 0.05,
    }),
  ],
  // Negative speeds draw the streaks inward. `fading` isn't used, as it would end them at no cover
  // instead of full.
  EPlayerArressDraw: () => [
    glow('Pull', {
      rate: 26,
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
    }),
  ],
  // The bubble around what waits to be picked up.
  EPlayerArrestBubble: () => [
    node(
      'Model',
      {},
      ball(0.75, 0.75, 0.75, 6).haze((_, normal) => [0.45, 0.9, 1, 0.12 + 0.3 * Math.max(0, normal.y) ** 3]),
      ball(0.12, 0.07, 0.03, 2).turn(-40, 0, 0).at(-0.24, 0.52, 0.42).glow('#ffffff'),
    ),
    glow('Light', {
      rate: 1.2,
      burst: 1,
      life: 1.6,
      size: [2.3, 2.7],
      colors: fading([0.5, 0.95, 1, 0], [0.5, 0.95, 1, 0.16], [0.5, 0.95, 1]),
      blend: 'add',
      follows: true,
      behind: 0.7,
    }),
    stars('Shine', {
      rate: 2,
      life: [0.4, 0.7],
      radius: 0.8,
      size: [0.7, 0],
      colors: fading([1, 1, 1], [0.5, 0.9, 1]),
    }),
  ],
  Guangbiao: aimMark,
});
