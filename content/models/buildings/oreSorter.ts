/*
 * Builds an ore sorting machine: a still frame with a roller track, and three arms that stand in
 * the same place, one per level. An arm is a chain of nodes, Turntable, Upper, Fore and Claw, each
 * the child of the one before, so a turn carries all that hangs on it. The clips name these nodes
 * and are the same at each level, so the parts that the levels share take the same poses.
 */
import {
  ball,
  box,
  clip,
  cylinder,
  join,
  keyed,
  lathe,
  lights,
  type ModelNode,
  node,
  palette,
  plate,
  type Shape,
  torus,
  tube,
  wave,
} from '../kit';
import { finished, hitBox } from './building';
import { crystal, rock } from './rock';

/**
 * The stone colours get another name here because rock is also the function imported above.
 */
const { steel, white, orange, navy, blue, red, yellow, purple, rock: stone } = palette;

// A better level shows the model of the level below and more, so that nothing looks wrong where all three stand in each
// other.

const sorterFrame = () => {
  // Each roller lies along x and is 1.0 long about x 0.55, so it spans 0.05 to 1.05 and just meets
  // the rails at 0 and 1.1. The nine run from z -1.9 to -1.9 + 8 * 0.46 = 1.78.
  const rollers = Array.from({ length: 9 }, (_, i) =>
    cylinder(0.07, 1.0, { sides: 7 })
      .turn(0, 0, 90)
      .paint(steel[3])
      .at(0.55, 0.5, -1.9 + i * 0.46),
  );
  const leg = (x: number, z: number) => box(0.12, 0.46, 0.16, 0.02).paint(navy[2]).at(x, 0.25, z);
  // The rollers' tops are at 0.57 and the two stones on them start at 0.55, so the ore sinks in a
  // little instead of floating.
  return join(
    box(2.9, 0.08, 4.8, 0.04).paint(navy[1]).at(0, 0.04, 0),
    ...[-1.4, 1.4].map((x) => box(0.06, 0.03, 4.7, 0).paint(yellow[2]).at(x, 0.085, 0)),
    ...rollers,
    ...[0.0, 1.1].map((x) => box(0.1, 0.2, 4.3, 0.03).fade(orange[1], orange[2]).at(x, 0.52, 0)),
    ...[0.0, 1.1].flatMap((x) => [-1.9, 0, 1.9].map((z) => leg(x, z))),
    rock([0.5, 0.4, 0.5], stone, 3).at(0.5, 0.55, -1.1),
    rock([0.4, 0.34, 0.44], stone, 6).at(0.62, 0.55, 1.2),
    crystal([0.5, 0.8, -1.1], [0.3, 1, 0.2], 0.09, 0.32, purple),
    box(0.7, 0.6, 0.7, 0.06).fade(steel[1], steel[3]).at(-0.95, 0.36, 1.9),
    rock([0.6, 0.3, 0.6], purple, 5).at(-0.95, 0.56, 1.9),
  );
};

function sorter(level: number): ModelNode {
  const name = `Jixietai_0${level}`;
  const claw = plate(
    [
      [-0.03, 0.02],
      [0.05, 0.02],
      [0.12, -0.2],
      [0.02, -0.38],
      [0.03, -0.2],
    ],
    0.09,
    0.015,
  )
    .fade(steel[2], steel[4])
    .at(0.04, 0, 0)
    .ring(3);
  const laser = join(
    cylinder(0.07, 0.26, { sides: 8 }).paint(red[2]).at(0.22, -0.1, 0),
    ball(0.05, 0.05, 0.05, 2).glow(lights.red).at(0.22, -0.25, 0),
  );
  const drill = join(
    cylinder(0.1, 0.2, { sides: 8 }).paint(blue[2]).at(-0.24, -0.06, 0),
    lathe(
      [
        [0.01, -0.46],
        [0.1, -0.2],
        [0.1, -0.16],
      ],
      8,
    )
      .paint(yellow[3])
      .at(-0.24, 0, 0),
  );
  // The tools of higher levels hang on the hand, so they follow the arm without keys of their own.
  const hand = node(
    'Claw',
    { at: [0, 0, 1.05] },
    ball(0.1, 0.1, 0.1, 2).paint(orange[2]),
    claw,
    ...(level > 1 ? [laser] : []),
    ...(level > 2 ? [drill] : []),
  );
  const fore = node(
    'Fore',
    { at: [0, 0.9, 0] },
    box(0.18, 0.2, 1.0, 0.04).fade(orange[1], orange[3]).at(0, 0, 0.52),
    cylinder(0.16, 0.26, { sides: 10 }).turn(0, 0, 90).paint(steel[2]),
    hand,
  );
  const upper = node(
    'Upper',
    { at: [0, 0.34, 0] },
    box(0.24, 0.9, 0.24, 0.05).fade(orange[1], orange[2]).at(0, 0.45, 0),
    fore,
  );
  const turntable = node(
    'Turntable',
    { at: [-0.8, 0.08, 0] },
    cylinder(0.42, 0.3, { top: 0.3, sides: 12 }).paint(navy[3]).at(0, 0.17, 0),
    torus(0.36, 0.03, 14, 4).glow(lights.warm).at(0, 0.16, 0),
    upper,
  );
  const extras: Shape[] = [];
  // The uprights span 0.58 to 1.52: their feet are inside the rails, whose tops are at 0.62, and
  // their heads inside the beam, which begins at 1.45.
  if (level > 1) {
    extras.push(
      box(1.4, 0.1, 0.5, 0.03).paint(white[3]).at(0.55, 1.5, 0.1),
      ...[0, 1.1].map((x) => box(0.1, 0.94, 0.3, 0.025).fade(steel[1], steel[3]).at(x, 1.05, 0.1)),
      box(0.9, 0.05, 0.12, 0).glow(lights.cyan).at(0.55, 1.44, 0.1),
    );
  }
  if (level > 2) {
    extras.push(
      cylinder(0.28, 0.8, { sides: 12 }).fade(purple[1], purple[3]).at(-0.95, 0.48, -1.85),
      torus(0.28, 0.035, 14, 5).glow(lights.purple).at(-0.95, 0.62, -1.85),
      tube(
        [
          [-0.7, 0.7, -1.85],
          [-0.3, 0.95, -1.8],
          [0.1, 0.72, -1.7],
        ],
        0.06,
        { sides: 7, steps: 6 },
      ).paint(white[2]),
    );
  }
  const animator = node(name, {}, ...extras, turntable);
  // Two keys share this pose, so the arm holds still from 0.28 to 0.36 while the claw turns. Tilts
  // add up along the chain: 24 + 16 points the forearm 40 degrees below level.
  const reach = { Upper: [24, 0, 0], Fore: [16, 0, 0] } as const;
  clip(
    animator,
    'Stand1',
    4,
    (t) => ({
      Turntable: [0, 60, 0],
      Upper: [-8 + wave(t) * 1.5, 0, 0],
      Fore: [34 + wave(t, 1, 0.1) * 2, 0, 0],
      Claw: [0, 0, 0],
    }),
    { loop: true },
  );
  // The claw is set to 80 degrees at 0.36 and again at 0.76, so it stays turned while the arm
  // swings across. The last key repeats the first for Turntable, Upper and Fore, and Claw is back
  // at 0 from 0.84, so the loop closes without a jump.
  clip(
    animator,
    'Stand2',
    4,
    keyed(
      [0, { Turntable: [0, 60, 0], Upper: [-8, 0, 0], Fore: [30, 0, 0], Claw: [0, 0, 0] }],
      [0.16, { Turntable: [0, 112, 0] }],
      [0.28, { ...reach, Claw: [0, 40, 0] }],
      [0.36, { ...reach, Claw: [0, 80, 0] }],
      [0.48, { Upper: [-12, 0, 0], Fore: [20, 0, 0] }],
      [0.66, { Turntable: [0, -6, 0] }],
      [0.76, { Upper: [14, 0, 0], Fore: [22, 0, 0], Claw: [0, 80, 0] }],
      [0.84, { Claw: [0, 0, 0] }],
      [1, { Turntable: [0, 60, 0], Upper: [-8, 0, 0], Fore: [30, 0, 0] }],
    ),
    { loop: true },
  );
  return animator;
}

const oreSorter = () =>
  finished(
    node(
      'Jixietai',
      hitBox(3, 2, 5),
      node('Model', {}, sorterFrame()),
      sorter(1),
      sorter(2),
      sorter(3),
      node('Point', { at: [-0.85, 0.08, 1.0], turn: [0, 160, 0] }),
    ),
    { reach: 0.9 },
  );

/** Where friends sort ore. */
export const prefabs: Record<string, () => ModelNode> = {
  Jixietai: oreSorter,
};
