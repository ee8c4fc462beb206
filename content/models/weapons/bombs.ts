/*
 * Builds hand-held bombs, each as a named node made of simple shapes. Shapes are turned and moved
 * into place around the bomb's own middle, then coloured; the `at` in the node's options shifts
 * the finished whole. Parts that recur are made once and copied, or come from a list of offsets.
 */
import { ball, box, cylinder, join, lights, type ModelNode, node, palette, torus, tube } from '../kit';

export function firecrackers(): ModelNode {
  // The bands are 0.003 wider than the red tube, so they stand out from it instead of sharing its
  // surface.
  const cracker = join(
    cylinder(0.05, 0.18, { sides: 8, bevel: 0 }).paint(palette.red[2]),
    cylinder(0.053, 0.03, { sides: 8, bevel: 0 }).at(0, 0.075, 0).paint(palette.yellow[2]),
    cylinder(0.053, 0.03, { sides: 8, bevel: 0 }).at(0, -0.075, 0).paint(palette.yellow[2]),
  );
  // Row 0 hangs at y 0.2 and row 3 at 0.2 - 3 * 0.12 = -0.16. `side` flips both the lean and the x
  // offset, and z alternates because rows 0.12 apart overlap in height.
  const rows = [0, 1, 2, 3].flatMap((row) =>
    [-1, 1].map((side) =>
      cracker
        .copy()
        .turn(0, 0, side * 38)
        .at(side * 0.075, 0.2 - row * 0.12, row % 2 ? -0.03 : 0.03),
    ),
  );
  // The fuse starts at the upper ring, y 0.42, and the spark sits just past its last point. Move
  // them together.
  return node(
    'Baozhu',
    { at: [0, 0.1, 0] },
    ...rows,
    cylinder(0.085, 0.13, { sides: 10 }).at(0, 0.36, 0).fade(palette.red[1], palette.red[2]),
    torus(0.085, 0.018, 10, 4).at(0, 0.3, 0).paint(palette.yellow[2]),
    torus(0.085, 0.018, 10, 4).at(0, 0.42, 0).paint(palette.yellow[2]),
    tube(
      [
        [0, 0.42, 0],
        [0.02, 0.5, -0.02],
        [0.07, 0.55, -0.03],
      ],
      0.012,
      { sides: 5 },
    ).paint(palette.wood[3]),
    ball(0.03, 0.03, 0.03, 2).at(0.075, 0.56, -0.03).glow(lights.warm),
  );
}

export function grenade(): ModelNode {
  const body = ball(0.13, 0.155, 0.13, 6).fade(palette.green[0], palette.green[2]);
  // The outer bands follow the body's curve: at y 0.07 it is about 0.116 wide, close to their
  // radius of 0.115.
  return node(
    'Baozha',
    { at: [-0.03, 0.13, -0.02] },
    body,
    join(
      torus(0.132, 0.014, 14, 4),
      torus(0.115, 0.014, 14, 4).at(0, 0.07, 0),
      torus(0.115, 0.014, 14, 4).at(0, -0.07, 0),
    ).paint(palette.green[0]),
    cylinder(0.06, 0.08, { sides: 8 }).at(0, 0.17, 0).paint(palette.steel[1]),
    box(0.04, 0.03, 0.16, 0.01).turn(28, 0, 0).at(0, 0.2, 0.06).paint(palette.steel[3]),
    torus(0.05, 0.011, 10, 4).turn(0, 0, 90).at(-0.08, 0.19, 0).paint(palette.yellow[2]),
    box(0.05, 0.05, 0.02, 0.006).at(0, 0, 0.13).glow(lights.orange),
  );
}

export function stickyBomb(): ModelNode {
  // Lies along x; the copies are 0.1 apart, twice the radius, so they just touch.
  const stick = cylinder(0.05, 0.3, { sides: 8 }).turn(0, 0, 90);
  return node(
    'C4',
    { at: [-0.02, 0.2, -0.03], turn: [-8, 24, 0] },
    join(...[-0.1, 0, 0.1].map((y) => stick.copy().at(0, y, 0))).paint(palette.orange[2]),
    box(0.06, 0.33, 0.12, 0.015).at(-0.1, 0, 0).paint(palette.black[3]).mirrored(),
    box(0.14, 0.15, 0.05, 0.015).at(0, 0.02, 0.06).paint(palette.black[2]),
    box(0.1, 0.055, 0.02, 0.004).at(0, 0.045, 0.082).glow(lights.red),
    join(...[-0.03, 0, 0.03].map((x) => box(0.018, 0.018, 0.016, 0.003).at(x, -0.015, 0.085))).paint(palette.white[3]),
    tube(
      [
        [0.05, 0.08, 0.06],
        [0.09, 0.15, 0.07],
        [0.12, 0.1, 0.04],
      ],
      0.01,
      { sides: 5 },
    ).paint(palette.red[2]),
    tube(
      [
        [-0.05, 0.08, 0.06],
        [-0.08, 0.16, 0.07],
        [-0.12, 0.1, 0.04],
      ],
      0.01,
      { sides: 5 },
    ).paint(palette.blue[2]),
  );
}

export function pulseBomb(): ModelNode {
  // Its inside, 0.135 - 0.022 = 0.113, clears the core of 0.105. The copies circle the y, z and x
  // axes.
  const coil = torus(0.135, 0.022, 14, 5);
  return node(
    'Dianci',
    { at: [-0.03, 0.15, -0.02] },
    ball(0.105, 0.105, 0.105, 4).glow(lights.blue),
    join(coil.copy(), coil.copy().turn(90, 0, 0), coil.copy().turn(0, 0, 90)).paint(palette.yellow[2]),
    cylinder(0.06, 0.07, { sides: 8 }).at(0, 0.15, 0).paint(palette.navy[2]),
    cylinder(0.06, 0.07, { sides: 8 }).at(0, -0.15, 0).paint(palette.navy[2]),
    box(0.03, 0.06, 0.03, 0.008).at(0, 0.2, 0).glow(lights.cyan),
  );
}
