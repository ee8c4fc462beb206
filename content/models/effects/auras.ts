/*
 * Makes the lasting glows: domes of light, stars round a head, a magic sign, and the outlines of
 * cells. Models are node trees in which a looping clip moves named child nodes, while the outer
 * 'Model' node holds the offset and stays still. Builders that mix models with emitters return a
 * list and go through effects; the sign and the outlines return a finished node and stand in the
 * table directly. Names in a clip must match those of the nodes.
 */
import { ball, box, clip, cylinder, join, type ModelNode, node, plate, type Shape, torus, wave } from '../kit';
import { effects, fading, glow, rings, smoke, sparks, stars } from './emitters';

/** A ball of light that hardly hides what is in it, brighter towards its top. */
const dome = (radius: number, [r, g, b]: readonly [number, number, number], cover: number): Shape =>
  ball(radius, radius, radius, 8)
    .haze((_, normal) => [r, g, b, cover * (0.45 + 0.55 * Math.abs(normal.y))])
    .made({ doubleSided: true });

const shield = () => {
  const model = node(
    'Model',
    { at: [0, 0.5, 0] },
    node('Dome', {}, dome(1.85, [0.35, 0.2, 0.9], 0.34)),
    node('Belt', {}, torus(1.85, 0.025, 30, 3).haze([0.75, 0.6, 1, 0.8])),
  );
  // The belt slides over the dome and has to shrink with height to stay on it. With wave(t) at 1
  // it is 1.1 up and its scale is sqrt(1 - 0.36) = 0.8, a radius of 1.48, close to that of a ball
  // of 1.85 at that height. The 0.6 stands for 1.1 / 1.85, so change the three together.
  clip(
    model,
    'Stand',
    3,
    (t) => ({
      Dome: { turn: [0, t * 45, 0], scale: 1 + wave(t, 2) * 0.012 },
      Belt: { move: [0, wave(t) * 1.1, 0], scale: Math.sqrt(1 - (wave(t) * 0.6) ** 2) },
    }),
    { loop: true },
  );
  // Same centre as the model, and a radius of 1.8 just inside the dome's 1.85.
  return [
    model,
    stars('Shine', {
      at: [0, 0.5, 0],
      rate: 5,
      life: [0.6, 1],
      speed: [0, 0.2],
      radius: 1.8,
      size: [0.18, 0],
      colors: fading([1, 1, 1], [0.7, 0.5, 1]),
    }),
  ];
};

const invincible = () => {
  // Each ring is stood up first and turned round after; the yaw would do nothing to a lying ring.
  // Three are enough, since one at 180 would cover the one at 0.
  const shell = node(
    'Shell',
    {},
    dome(1.75, [1, 0.62, 0.12], 0.26),
    ...[0, 60, 120].map((yaw) => torus(1.75, 0.02, 30, 3).turn(90, 0, 0).turn(0, yaw, 0).haze([1, 0.85, 0.4, 0.55])),
  );
  const model = node('Model', { at: [0, 1.4, 0] }, shell);
  clip(model, 'Stand', 6, (t) => ({ Shell: { turn: [0, t * 360, 0], scale: 1 + wave(t, 3) * 0.015 } }), { loop: true });
  return [
    model,
    stars('Shine', {
      at: [0, 1.4, 0],
      rate: 6,
      life: [0.6, 1.1],
      speed: [0, 0.3],
      radius: 1.7,
      size: [0.22, 0],
      colors: fading([1, 1, 0.8], [1, 0.8, 0.3]),
    }),
  ];
};

/** Stars go round over a dazed head. */
const dizzy = () => {
  const points = Array.from({ length: 10 }, (_, i) => {
    // Even points are the tips at 0.15, odd ones the notches at 0.065. The quarter turn puts point
    // 0 at the top, (0, 0.15), and the five tips follow 72 degrees apart.
    const [angle, radius] = [(i / 10) * Math.PI * 2 + Math.PI / 2, i % 2 ? 0.065 : 0.15];
    return [Math.cos(angle) * radius, Math.sin(angle) * radius] as const;
  });
  const star = plate(points, 0.06, 0.012).glow('#ffe36b');
  // Stars move out to 0.42 before they turn, so the yaw spreads them over the ring. Turned first,
  // they would all sit in one place.
  const ring = node(
    'Ring',
    {},
    ...[0, 90, 180, 270].map((yaw) => star.copy().at(0, 0, 0.42).turn(0, yaw, 0)),
    torus(0.42, 0.012, 24, 3).haze([1, 1, 0.8, 0.4]),
  );
  const model = node('Model', { at: [0, 0.25, 0] }, ring);
  clip(model, 'Stand', 1.6, (t) => ({ Ring: [wave(t) * 8, t * 360, wave(t, 1, 0.25) * 8] }), { loop: true });
  return [model];
};

/** A sign of light; it stands upright and is laid down where it is a trap. */
const aura = () => {
  const ring = (radius: number, thickness: number, cover: number) =>
    torus(radius, thickness, 28, 3).turn(90, 0, 0).haze([0.2, 0.6, 1, cover]);
  // Moved up, then rolled around the middle. It spans 0.48 to 0.68, between the two rings.
  const rune = (roll: number) => box(0.04, 0.2, 0.01, 0).at(0, 0.58, 0).turn(0, 0, roll).haze([0.6, 0.95, 1, 0.9]);
  // Bars 0.24 from the middle meet in corners at twice that, 0.48, on the inner ring. A closed
  // triangle needs sides of about 0.83, so 0.82 just fits.
  const triangle = (roll: number) =>
    join(
      ...[0, 120, 240].map((side) =>
        box(0.82, 0.03, 0.01, 0)
          .at(0, 0.24, 0)
          .turn(0, 0, side + roll),
      ),
    ).haze([0.35, 0.75, 1, 0.8]);
  const disc = cylinder(0.72, 0.004, { sides: 26, bevel: 0 })
    .turn(90, 0, 0)
    .haze([0.05, 0.25, 0.9, 0.35])
    .made({ doubleSided: true });
  // Nine runes 40 degrees apart fill the circle, and two triangles 60 degrees apart make a
  // six-pointed star.
  const model = node(
    'Model',
    {},
    disc,
    ring(0.72, 0.025, 0.9),
    ring(0.48, 0.015, 0.8),
    node('Runes', {}, ...Array.from({ length: 9 }, (_, i) => rune(i * 40))),
    node('Star', {}, triangle(0), triangle(60)),
  );
  clip(model, 'Stand', 8, (t) => ({ Runes: [0, 0, t * 360], Star: [0, 0, -t * 360] }), { loop: true });
  // The collider is thin along z because the sign is built upright; it moves and turns with this
  // node.
  return node('MagicAuraBlue', { colliders: [{ shape: 'box', size: [1, 1, 0.1], center: [0, 0, 0] }] }, model);
};

/** Around the cell that a building is about to take. */
const frame = (thick: number, paint: string) => {
  // Longer than the cell by one thickness, so the edges fill the corners: 1.06 for a thickness of
  // 0.06.
  const edge = box(1 + thick, thick, thick, 0).paint(paint);
  const sides = [-0.5, 0.5].flatMap((y) => [0, 90, 180, 270].map((yaw) => edge.copy().at(0, y, 0.5).turn(0, yaw, 0)));
  // Four posts join the eight edges to make the twelve of a cube. The whole is then lifted by 0.5
  // to stand on the floor of the cell.
  const posts = [-0.5, 0.5].flatMap((x) => [-0.5, 0.5].map((z) => box(thick, 1, thick, 0).paint(paint).at(x, 0, z)));
  return join(...sides, ...posts)
    .glow()
    .at(0, 0.5, 0);
};

/** A block that isn't there yet, with edges that are seen from afar. */
const ghost = () =>
  node(
    'Kuang2',
    { castShadow: false },
    node('Model', {}, box(0.94, 0.94, 0.94, 0.05).paint('#8fdcff').glow().at(0, 0.5, 0)),
    node('Edges', {}, frame(0.06, '#fff3b0')),
  );

/** What glows for as long as it is needed. */
export const prefabs: Record<string, () => ModelNode> = {
  ...effects({
    EShield1: shield,
    // The totem gives air: light rises around it.
    EOxygenGlow: () => [
      rings('Bubbles', {
        at: [0, 0.5, 0],
        rate: 7,
        life: [1.8, 2.8],
        speed: [0.5, 0.9],
        spread: 14,
        radius: 0.65,
        size: [0.07, 0.2],
        sizeJitter: 0.4,
        colors: fading([0.6, 1, 1, 0], [0.7, 1, 1, 0.8], [0.5, 0.9, 1]),
      }),
      glow('Halo', {
        at: [0, 2.5, 0],
        rate: 2,
        life: 1.4,
        size: [1.5, 2.6],
        colors: fading([0.3, 0.9, 1, 0], [0.3, 0.9, 1, 0.34], [0.2, 0.6, 1]),
      }),
    ],
    ETutengInvincible: invincible,
    // The dish calls the probe, wave after wave, the way that it looks.
    EProbeSignal: () => [
      node(
        'Dish',
        { at: [0, 0.52, -0.12], turn: [48, 24, 0] },
        rings('Waves', {
          at: [0, 0.4, 0],
          rate: 1.6,
          life: 1.4,
          speed: 1.2,
          spread: 0,
          size: [0.08, 0.9],
          colors: fading([0.7, 1, 1, 1], [0.35, 0.85, 1, 0.7], [0.2, 0.5, 1]),
        }),
        glow('Lamp', {
          at: [0, 0.38, 0],
          rate: 1.6,
          life: 0.5,
          size: [0.45, 0.15],
          colors: fading([0.7, 1, 1, 0.9], [0.3, 0.8, 1]),
        }),
      ),
    ],
    // Pale smoke, to be told from the night behind it, over what is out of work.
    EDamaged: () => [
      smoke('Smoke', {
        at: [0, 0.5, 0],
        rate: 7,
        life: [1.4, 2.2],
        speed: [0.5, 0.8],
        spread: 14,
        radius: 0.4,
        size: [0.25, 0.9],
        sizeJitter: 0.4,
        spin: 40,
        colors: fading([0.5, 0.47, 0.55, 0], [0.62, 0.6, 0.7, 0.6], [0.75, 0.75, 0.85]),
      }),
      sparks('Sparks', {
        at: [0, 0.6, 0],
        rate: 5,
        life: [0.4, 0.8],
        speed: [1, 2],
        spread: 50,
        radius: 0.3,
        gravity: -4,
        size: [0.1, 0.03],
      }),
    ],
    MagicFieldWhite: dizzy,
  }),
  MagicAuraBlue: aura,
  kuang: () => node('kuang', {}, node('Model', {}, frame(0.045, '#ffffff'))),
  Kuang2: ghost,
};
