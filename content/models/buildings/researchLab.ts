/*
 * Builds a hall with a desk, a projector, a board and a clamp that hangs over the desk. The moving
 * parts, Planet and Tongs, are nodes of their own, placed at the point about which they turn, and
 * the clip finds them by name. That clip belongs to the inner Gongzuotai node, not to the root of
 * the same name. The floor and desk shapes serve both Model and Desk, so a change to either
 * reaches both nodes.
 */
import {
  ball,
  box,
  clip,
  cylinder,
  join,
  lathe,
  lights,
  type ModelNode,
  node,
  palette,
  plate,
  torus,
  wave,
} from '../kit';
import { finished, hitBox } from './building';

const { steel, white, orange, navy, blue, cyan, yellow, wood } = palette;

const lab = () => {
  // Each wing slopes down outwards, from about 2.74 at its inner edge to 2.5 at its outer one. The
  // posts end at 2.55, within the thickness of the slab above them.
  const floor = join(
    box(2.9, 0.12, 4.8, 0.05).paint(white[2]).at(0, 0.06, 0),
    box(2.5, 0.02, 4.4, 0).paint(blue[3]).at(0, 0.125, 0),
    ...[-1, 1].flatMap((x) =>
      [-1, 1].map((z) =>
        box(0.18, 2.5, 0.18, 0.04)
          .fade(white[1], white[3])
          .at(x * 1.32, 1.3, z * 2.25),
      ),
    ),
    // A roof of two wings leaves the sky free over the work.
    ...[-1, 1].map((side) =>
      box(0.9, 0.1, 4.8, 0.04)
        .fade(blue[1], blue[2])
        .turn(0, 0, side * -16)
        .at(side * 1.1, 2.62, 0),
    ),
    box(0.5, 0.06, 0.1, 0).glow(lights.warm).at(0, 2.48, 2.3),
    box(2.5, 0.1, 0.12, 0.03).paint(white[3]).at(0, 2.5, 2.25),
    box(2.5, 0.1, 0.12, 0.03).paint(white[3]).at(0, 2.5, -2.25),
  );
  // The desk's top is at 0.96, and what lies on it is placed by its centre: the cylinder is 0.2
  // high, hence 1.06.
  const desk = join(
    box(2.2, 0.12, 0.9, 0.04).paint(white[4]).at(0, 0.9, -1.5),
    box(2.0, 0.72, 0.7, 0.04).fade(blue[1], blue[2]).at(0, 0.48, -1.5),
    ...[-0.6, 0, 0.6].map((x) => box(0.5, 0.5, 0.03, 0.01).paint(blue[3]).at(x, 0.5, -1.14)),
    cylinder(0.12, 0.2, { sides: 9 }).paint(orange[2]).at(0.8, 1.06, -1.6),
    box(0.4, 0.04, 0.3, 0.01).paint(yellow[3]).turn(0, 16, 0).at(0.3, 0.98, -1.45),
  );
  // The cone of light is open, so its inside must be drawn too. Its fourth colour value falls from
  // 0.29 at y 0.52 to 0.03 at 1.1, which lets the light fade out towards the planet.
  const projector = node(
    'touyingzhuangzhi',
    { at: [-0.85, 0.12, 0.4] },
    cylinder(0.36, 0.5, { top: 0.28, sides: 12 }).fade(navy[2], navy[3]).at(0, 0.25, 0),
    torus(0.26, 0.04, 14, 5).glow(lights.cyan).at(0, 0.52, 0),
    lathe(
      [
        [0.24, 0.52],
        [0.5, 1.1],
      ],
      12,
    )
      .haze((point) => [0.1, 0.5, 0.9, 0.3 - (point.y - 0.5) * 0.45])
      .made({ doubleSided: true }),
    node(
      'Planet',
      { at: [0, 1.15, 0] },
      ball(0.26, 0.26, 0.26, 4).haze((point) => [0.15, 0.75 + point.y, 1, 0.75]),
      torus(0.4, 0.02, 16, 3).turn(18, 0, 0).glow(lights.cyan),
    ),
  );
  // The rows mix numbers with paints, so TypeScript sees each entry as either; Number and String
  // settle which. This needs paints that are strings.
  const board = node(
    'tukongban',
    { at: [0.9, 0.12, 0.6], turn: [0, -58, 0] },
    box(1.3, 0.9, 0.07, 0.03).paint(wood[2]).at(0, 1.15, 0),
    box(1.18, 0.78, 0.02, 0).paint(navy[3]).at(0, 1.15, 0.04),
    ...[
      [-0.36, 1.3, 0.3, cyan[3]],
      [0.2, 1.32, 0.5, white[4]],
      [-0.3, 1.05, 0.42, yellow[3]],
      [0.3, 1.02, 0.26, orange[3]],
    ].map(([x, y, w, paint]) => box(Number(w), 0.05, 0.02, 0).paint(String(paint)).at(Number(x), Number(y), 0.05)),
    ...[-0.5, 0.5].map((x) => box(0.08, 1.1, 0.08, 0.02).paint(wood[1]).at(x, 0.55, -0.04)),
  );
  // The shaft ends at -0.6 and the ball of Tongs reaches up to -0.5, an overlap that hides the
  // joint while the clip moves Tongs up and down by its factor of 0.06.
  const clamp = node(
    'jiazi',
    { at: [0, 2.46, -1.4] },
    box(0.3, 0.12, 0.3, 0.03).paint(navy[2]),
    cylinder(0.06, 0.6, { sides: 8 }).paint(steel[3]).at(0, -0.3, 0),
    node(
      'Tongs',
      { at: [0, -0.62, 0] },
      ball(0.12, 0.12, 0.12, 2).paint(orange[2]),
      plate(
        [
          [0.02, 0],
          [0.12, 0],
          [0.2, -0.2],
          [0.08, -0.42],
          [0.1, -0.2],
        ],
        0.1,
        0.02,
      )
        .paint(steel[4])
        .mirrored(),
      ball(0.11, 0.14, 0.11, 2).glow(lights.green).at(0, -0.38, 0),
    ),
  );
  const animator = node(
    'Gongzuotai',
    {},
    node('Desk', {}, floor, desk),
    projector,
    node('Gongzhuojian', {}, board, clamp),
  );
  // Planet makes one whole turn per loop; a part of a turn would jump where the loop starts again.
  // The moves are small offsets from each node's own place.
  clip(
    animator,
    'Stand',
    6,
    (t) => ({
      Planet: { turn: [0, t * 360, 0], move: [0, wave(t, 2) * 0.04, 0] },
      Tongs: { turn: [0, wave(t) * 50, 0], move: [0, wave(t, 2, 0.2) * 0.06, 0] },
    }),
    { loop: true },
  );
  return finished(
    node(
      'Gongzuotai',
      hitBox(3, 3, 5),
      node('Model', {}, floor, desk),
      animator,
      node('Point', { at: [0, 0.13, -0.6] }),
    ),
    {
      ground: 0,
      reach: 1,
    },
  );
};

/** Where friends study. */
export const prefabs: Record<string, () => ModelNode> = {
  Gongzuotai: lab,
};
