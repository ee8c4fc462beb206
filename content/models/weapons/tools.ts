/*
 * Builds the digging and chopping tools: each is a pole from `pole`, a head set near its top, and
 * a few blocks that hide the joint. Heads are shaped around the origin and lifted last, so their
 * turns and colour limits can be given in plain local numbers. Flat heads go through `flatHead`;
 * the powered tools share `powerHead` and `POWER_LOOK`.
 */
import {
  box,
  cylinder,
  join,
  lights,
  type ModelNode,
  node,
  type Paint,
  palette,
  plate,
  type Shape,
  torus,
  tube,
} from '../kit';
import { IN_VIEW, pole } from './parts';

/**
 * Runs from dark to light; the tools pick shades by index, so the order matters.
 */
const COPPER = ['#8f3f1f', '#c65f2a', '#f0894a', '#ffc08a'] as const;

/** A flat head drawn from the side, x to the front, lighter towards its edge. */
function flatHead(outline: readonly (readonly [number, number])[], thick: number, dark: Paint, light: Paint): Shape {
  // The fade comes before the turn, while the outline's x still is x. The turn then sends x to -z:
  // an edge at x 0.37 ends up 0.37 in front of the pole.
  return plate(outline, thick, thick * 0.4)
    .fade(dark, light, 'x')
    .turn(0, 90, 0);
}

export function shovel(): ModelNode {
  // Drawn with the tip down and then turned over, so the tip is at 0.95 + 0.27 = 1.22 and the
  // shoulders are at 0.75, just above the pole's end at 0.74.
  const scoop = plate(
    [
      [-0.15, 0.2],
      [-0.17, 0],
      [-0.13, -0.16],
      [0, -0.27],
      [0.13, -0.16],
      [0.17, 0],
      [0.15, 0.2],
    ],
    0.045,
    0.014,
  )
    .turn(0, 0, 180)
    .fade(COPPER[1], COPPER[3])
    .at(0, 0.95, -0.02);
  return node(
    'Weapon03',
    IN_VIEW,
    pole(0.74),
    scoop,
    cylinder(0.062, 0.16, { top: 0.05, sides: 8 }).at(0, 0.72, 0).paint(COPPER[1]),
    box(0.05, 0.24, 0.05).at(0, 0.88, 0.015).paint(COPPER[1]),
    box(0.14, 0.03, 0.07).at(-0.1, 0.76, 0).paint(COPPER[0]).mirrored(),
  );
}

export function pick(): ModelNode {
  // One radius for each point: thick in the middle, thin at both drooping tips.
  const head = tube(
    [
      [0, -0.13, 0.42],
      [0, 0.01, 0.24],
      [0, 0.05, 0],
      [0, 0.01, -0.24],
      [0, -0.13, -0.42],
    ],
    [0.014, 0.05, 0.066, 0.05, 0.014],
    {
      sides: 6,
      steps: 10,
    },
  );
  // The tips are painted after the whole head, or its colour would cover them. From 0.26 to the
  // end at 0.42 they are lighter.
  return node(
    'Weapon02',
    IN_VIEW,
    pole(0.84),
    head
      .paint(COPPER[1])
      .paintWhere(COPPER[3], ({ z }) => Math.abs(z) > 0.26)
      .at(0, 0.8, 0),
    box(0.15, 0.15, 0.19, 0.03).at(0, 0.83, 0).paint(palette.steel[2]),
    cylinder(0.03, 0.17, { sides: 6 }).turn(0, 0, 90).at(0, 0.83, 0).paint(palette.orange[2]),
  );
}

export function axe(): ModelNode {
  const head = flatHead(
    [
      [-0.06, -0.09],
      [0.12, -0.09],
      [0.3, -0.22],
      [0.37, -0.05],
      [0.37, 0.1],
      [0.28, 0.26],
      [0.12, 0.11],
      [-0.06, 0.1],
    ],
    0.07,
    COPPER[1],
    COPPER[3],
  );
  return node(
    'Weapon09',
    IN_VIEW,
    pole(0.88),
    head.at(0, 0.76, 0),
    box(0.12, 0.2, 0.14, 0.025).at(0, 0.76, 0.02).paint(palette.steel[2]),
    box(0.09, 0.13, 0.12, 0.03).at(0, 0.76, 0.13).paint(COPPER[0]),
  );
}

/**
 * `ring` colours the knob below the grip and also the collar on the pole.
 */
const POWER_LOOK = { wrap: palette.black[2], ring: palette.red[2] };

/** A machine at the head of a tool, with a red core that shows on both sides. */
function powerHead(y: number): Shape {
  // The core is 0.19 long in a box 0.17 wide, so it stands out by 0.01 on either side.
  return join(
    box(0.17, 0.24, 0.26, 0.04).fade(palette.white[1], palette.white[3]),
    box(0.19, 0.07, 0.28, 0.02).at(0, -0.1, 0).paint(palette.black[2]),
    torus(0.07, 0.018, 10, 5).turn(0, 0, 90).at(0.088, 0.02, 0).paint(palette.black[2]).mirrored(),
    cylinder(0.062, 0.19, { sides: 10, bevel: 0.01 }).turn(0, 0, 90).at(0, 0.02, 0).glow(lights.red),
  ).at(0, y, 0);
}

export function powerPick(): ModelNode {
  // Points forward from a thick root. The tip drops by 0.12 whatever the length.
  const spike = (length: number) =>
    tube(
      [
        [0, 0, 0],
        [0, -0.02, -length * 0.5],
        [0, -0.12, -length],
      ],
      [0.07, 0.055, 0.012],
      { sides: 6, steps: 6 },
    );
  // The half turn makes the shorter spike point backwards. Both roots start at 0.12, just inside
  // the machine's faces at 0.13.
  return node(
    'Weapon12',
    IN_VIEW,
    pole(0.8, palette.steel[1], POWER_LOOK),
    powerHead(0.84),
    join(spike(0.4).at(0, 0, -0.12), spike(0.32).turn(0, 180, 0).at(0, 0, 0.12))
      .paint(palette.red[2])
      .paintWhere(palette.red[4], ({ z }) => Math.abs(z) > 0.34)
      .at(0, 0.86, 0),
  );
}

export function powerAxe(): ModelNode {
  const head = flatHead(
    [
      [0.08, -0.1],
      [0.22, -0.12],
      [0.36, -0.3],
      [0.45, -0.1],
      [0.45, 0.12],
      [0.36, 0.32],
      [0.22, 0.12],
      [0.08, 0.1],
    ],
    0.075,
    palette.red[1],
    palette.red[3],
  );
  // Follows the front of `head`, from 0.01 inside it to 0.03 beyond, so both need the same height.
  const edge = flatHead(
    [
      [0.35, -0.31],
      [0.39, -0.31],
      [0.48, -0.1],
      [0.48, 0.12],
      [0.39, 0.33],
      [0.35, 0.33],
      [0.44, 0.12],
      [0.44, -0.1],
    ],
    0.03,
    palette.red[4],
    palette.red[4],
  );
  return node(
    'Weapon10',
    IN_VIEW,
    pole(0.8, palette.steel[1], POWER_LOOK),
    powerHead(0.84),
    head.at(0, 0.86, 0),
    edge.glow('#ffd2c4').at(0, 0.86, 0),
    box(0.12, 0.16, 0.1, 0.03).at(0, 0.86, 0.17).paint(palette.red[1]),
  );
}
