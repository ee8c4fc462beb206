/*
 * Builds four workplaces as trees of named nodes, three of them with looping clips and one, the
 * wrecked cannon, with particles instead. Parts that move get a node whose origin is their joint,
 * and the clips find these nodes by name, so a renamed node must be renamed in its clips as well.
 * Trees grow from the tip inward, since a node takes its children when it is made, and a clip is
 * added once its tree is complete. Each workplace ends in `finished`, around a root that holds a
 * collider, the fixed `Model` and the moving parts. The wreck reuses the barrel of the working
 * cannon.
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
import { finished } from './building';
import { crystal, rock } from './rock';

/**
 * The palette's rock shades are renamed here because `rock` is already the imported function that
 * makes a boulder.
 */
const { steel, white, orange, navy, blue, cyan, red, yellow, purple, black, wood, rock: stone } = palette;

// The workplaces of friends. A better level shows the model of the level below and more, so that nothing looks wrong
// where all three stand in each other.

const collider = (width: number, height: number, depth: number) => ({
  colliders: [
    {
      shape: 'box' as const,
      size: [width, height, depth] as [number, number, number],
      center: [0, height / 2, 0] as [number, number, number],
    },
  ],
});

// ---- ore sorter

const sorterFrame = () => {
  // Nine rollers from z -1.9 to 1.78. Each is 1.0 long around x 0.55 and so fills the space
  // between the inner faces of the two rails, 0.05 to 1.05.
  const rollers = Array.from({ length: 9 }, (_, i) =>
    cylinder(0.07, 1.0, { sides: 7 })
      .turn(0, 0, 90)
      .paint(steel[3])
      .at(0.55, 0.5, -1.9 + i * 0.46),
  );
  const leg = (x: number, z: number) => box(0.12, 0.46, 0.16, 0.02).paint(navy[2]).at(x, 0.25, z);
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

/**
 * Builds one level of the arm as its own tree. The levels share node names below the root, so the
 * same clip code serves all three; the root name differs, such as `Jixietai_02`.
 */
function sorter(level: number): ModelNode {
  const name = `Jixietai_0${level}`;
  // One finger, drawn hanging down from y 0. It is moved 0.04 off the axis before the ring repeats
  // it, which leaves a gap in the middle of the three.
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
  // The tip ends at y -0.46, below the fingers at -0.38, and sits across from the laser so that
  // both fit beside the claw.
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
  // Tools add up with the level: claw alone, then the laser, then the drill as well. An empty list
  // spreads to nothing, so lower levels get no empty node.
  const hand = node(
    'Claw',
    { at: [0, 0, 1.05] },
    ball(0.1, 0.1, 0.1, 2).paint(orange[2]),
    claw,
    ...(level > 1 ? [laser] : []),
    ...(level > 2 ? [drill] : []),
  );
  // Its origin is the elbow, at the upper end of the 0.9 long upper arm. The hand sits at z 1.05,
  // just past the end of the forearm at 1.02.
  const fore = node(
    'Fore',
    { at: [0, 0.9, 0] },
    box(0.18, 0.2, 1.0, 0.04).fade(orange[1], orange[3]).at(0, 0, 0.52),
    cylinder(0.16, 0.26, { sides: 10 }).turn(0, 0, 90).paint(steel[2]),
    hand,
  );
  // The beam is lifted by half its length so that the node turns around its lower end, the
  // shoulder, and not around its middle.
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
  // Fixed parts that come with a level. Both checks run for level 3, so it has the scanner arch of
  // level 2 and the tank with its pipe.
  const extras: Shape[] = [];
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
  // The extras hang beside the turntable, not under it, so they stay still while the arm swings.
  const animator = node(name, {}, ...extras, turntable);
  // Shared by two keys in a row, so the arm holds its reach while the claw goes from 40 to 80
  // degrees.
  const reach = { Upper: [24, 0, 0], Fore: [16, 0, 0] } as const;
  // The idle loop: the turntable rests at 60 degrees and the arm sways a little around -8 and 34.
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
  // The work loop, keyed by the fraction of the clip: swing to the belt, reach down, grip, lift,
  // swing to the bin, let go. The claw is 80 degrees at 0.36 and again at 0.76, so it stays shut
  // on the way and opens by 0.84. The last key repeats the first pose of turntable, upper arm and
  // forearm; if they differed, the arm would jump at each repeat.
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

/**
 * All three levels stand at the same origin, around one frame. The collider box has its centre at
 * half its height, here 1 of 2, so that it rests on the ground.
 */
const oreSorter = () =>
  finished(
    node(
      'Jixietai',
      collider(3, 2, 5),
      node('Model', {}, sorterFrame()),
      sorter(1),
      sorter(2),
      sorter(3),
      node('Point', { at: [-0.85, 0.08, 1.0], turn: [0, 160, 0] }),
    ),
    { reach: 0.9 },
  );

// ---- research lab

const lab = () => {
  // The wings are centred 1.1 to each side and tilt down toward the outside. Their inner edges end
  // near x 0.67, which leaves an opening about 1.3 wide.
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
  // The pot and the sheet both start at y 0.96, the upper face of the desk top.
  const desk = join(
    box(2.2, 0.12, 0.9, 0.04).paint(white[4]).at(0, 0.9, -1.5),
    box(2.0, 0.72, 0.7, 0.04).fade(blue[1], blue[2]).at(0, 0.48, -1.5),
    ...[-0.6, 0, 0.6].map((x) => box(0.5, 0.5, 0.03, 0.01).paint(blue[3]).at(x, 0.5, -1.14)),
    cylinder(0.12, 0.2, { sides: 9 }).paint(orange[2]).at(0.8, 1.06, -1.6),
    box(0.4, 0.04, 0.3, 0.01).paint(yellow[3]).turn(0, 16, 0).at(0.3, 0.98, -1.45),
  );
  // The cone of light fades from about 0.29 opacity at the lens to 0.03 at y 1.1, just below the
  // centre of the planet. The planet has its own node so that the clip can spin it while the stand
  // keeps still.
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
      .tint((point) => [0.1, 0.5, 0.9, 0.3 - (point.y - 0.5) * 0.45])
      .made({ kind: 'glow', clear: true, doubleSided: true }),
    node(
      'Planet',
      { at: [0, 1.15, 0] },
      ball(0.26, 0.26, 0.26, 4)
        .tint((point) => [0.15, 0.75 + point.y, 1, 0.75])
        .made({ kind: 'glow', clear: true }),
      torus(0.4, 0.02, 16, 3).turn(18, 0, 0).glow(lights.cyan),
    ),
  );
  // The rows mix numbers with a paint, so TypeScript sees each value as either one; `Number` and
  // `String` settle the type without changing the value. Rows hold x, y, width and paint.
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
  // The tongs hang at the lower end of the rod in a node of their own, so they can twist and bob
  // while the mount stays fixed. One jaw is drawn and mirrored, and the glowing sample sits
  // between the two.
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
  // The same floor and desk shapes go in here and into `Model` below, so a change to either shape
  // reaches both places.
  const animator = node(
    'Gongzuotai',
    {},
    node('Desk', {}, floor, desk),
    projector,
    node('Gongzhuojian', {}, board, clamp),
  );
  // The planet makes one full turn in each loop, and 360 degrees looks like 0, so the repeat does
  // not show.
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
      collider(3, 3, 5),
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

// ---- gravity cannon

function cannonBarrel(level: number): Shape {
  // A torus lies flat when made; the turn stands it upright around the barrel. Both radii used
  // below are small enough for the ring to bite into the barrel, which narrows from 0.24 to 0.2.
  const ring = (z: number, radius: number) => torus(radius, 0.06, 14, 6).turn(90, 0, 0).paint(orange[2]).at(0, 0, z);
  // The barrel points along negative z: the turn of -90 sends the upper end of a shape forward.
  // The dish therefore opens from z -1.66 to -2.06.
  const parts = [
    box(0.62, 0.56, 1.1, 0.1).fade(blue[1], blue[3]).at(0, 0, 0.2),
    cylinder(0.24, 1.6, { top: 0.2, sides: 12 }).turn(-90, 0, 0).fade(white[2], white[4]).at(0, 0, -0.9),
    lathe(
      [
        [0.2, 0],
        [0.46, 0.36],
        [0.5, 0.4],
        [0.42, 0.4],
        [0.16, 0.06],
      ],
      14,
      35,
    )
      .turn(-90, 0, 0)
      .fade(steel[2], steel[4])
      .at(0, 0, -1.66),
    ball(0.14, 0.14, 0.14, 4).glow(lights.cyan).at(0, 0, -1.78),
    ring(-0.6, 0.28),
    ring(-1.1, 0.26),
  ];
  if (level > 1) {
    parts.push(
      ...[-1, 1].flatMap((side) => [
        cylinder(0.12, 1.3, { sides: 9 })
          .turn(90, 0, 0)
          .paint(navy[3])
          .at(side * 0.42, -0.04, -0.55),
        ball(0.1, 0.1, 0.1, 2)
          .glow(lights.blue)
          .at(side * 0.42, -0.04, -1.24),
      ]),
    );
  }
  // The fins are first lifted 0.44 off the axis and then rolled, which carries them around the
  // barrel to the four diagonals. They span 0.19 to 0.69 and so link the barrel with the ring at
  // 0.66.
  if (level > 2) {
    parts.push(
      torus(0.66, 0.06, 18, 5).turn(90, 0, 0).glow(lights.purple).at(0, 0, -1.5),
      ...[45, 135, 225, 315].map((roll) =>
        box(0.08, 0.5, 0.3, 0.02).paint(white[3]).at(0, 0.44, -1.5).turn(0, 0, roll),
      ),
      box(0.5, 0.16, 0.7, 0.05).paint(purple[2]).at(0, 0.34, 0.1),
    );
  }
  return join(...parts);
}

function cannon(level: number): ModelNode {
  const seat = join(
    box(0.5, 0.1, 0.5, 0.03).paint(red[2]).at(0, 0.26, 0.95),
    box(0.5, 0.6, 0.1, 0.04).fade(red[1], red[2]).turn(-8, 0, 0).at(0, 0.56, 1.22),
    box(0.3, 0.5, 0.3, 0.03).paint(steel[1]).at(0, 0.0, 0.95),
  );
  // The height 0.86 is that of the yellow axle in the yaw node, so the barrel tilts around the
  // axle. Seat and `Point` are in here too and tilt along with it.
  const pitch = node(
    'Bone022',
    { at: [0, 0.86, 0] },
    cannonBarrel(level),
    seat,
    node('Point', { at: [0, 0.32, 0.95], scale: 0.8 }),
  );
  // Stands at 0.34, the top of the round base, and turns the cheeks, the axle and the barrel
  // together.
  const yaw = node(
    'Bone023',
    { at: [0, 0.34, 0] },
    ...[-0.42, 0.42].map((x) =>
      plate(
        [
          [-0.4, 0],
          [0.4, 0],
          [0.2, 0.98],
          [-0.2, 0.98],
        ],
        0.16,
        0.03,
      )
        .turn(0, 90, 0)
        .fade(navy[2], navy[3])
        .at(x, 0.04, 0),
    ),
    cylinder(0.16, 1.06, { sides: 10 }).turn(0, 0, 90).paint(yellow[2]).at(0, 0.86, 0),
    pitch,
  );
  // `Bone026` is a sibling of the gun and does not inherit its yaw, so the clip below has to move
  // it along.
  const animator = node(`Pao${level}`, {}, node('Paotai', {}, yaw), node('Bone026', { at: [0, 1.2, -2.0] }));
  clip(animator, 'Stand1', 5, (t) => ({ Bone022: [3 + wave(t) * 1.5, 0, 0], Bone023: {}, Bone026: {} }), {
    loop: true,
  });
  clip(
    animator,
    'Stand2',
    4,
    (t) => {
      const aim = wave(t) * 9;
      // Cutting off the negative half comes first, as the even power would turn it into extra
      // kicks. The power then narrows the rest to short jolts: a wave of 1 gives 0.12, one of 0.5
      // only 0.0075. Positive z is backward, so this is the recoil.
      const pull = Math.max(0, wave(t, 4, 0.1)) ** 4 * 0.12;
      // Node turns are in degrees, but `Math.sin` and `Math.cos` take radians.
      const way = (aim * Math.PI) / 180;
      // `Bone026` rests 2 in front of the axis, and its move is the difference to the turned
      // place. At an aim of 9 degrees that is -0.313 in x and 0.025 in z, which puts it at z
      // -1.975, still 2 away from the axis.
      return {
        Bone023: [0, aim, 0],
        Bone022: { turn: [6 + wave(t, 2) * 3, 0, 0], move: [0, 0, pull] },
        Bone026: { move: [-Math.sin(way) * 2, 0.18, 2 - Math.cos(way) * 2], turn: [0, aim, 0] },
      };
    },
    { loop: true },
  );
  return animator;
}

const gravityCannon = () => {
  const platform = join(
    box(2.8, 0.14, 4.6, 0.05).paint(steel[1]).at(0, 0.07, 0),
    cylinder(1.1, 0.24, { sides: 16 }).fade(navy[1], navy[3]).at(0, 0.22, 0),
    torus(0.98, 0.05, 20, 4).glow(lights.cyan).at(0, 0.33, 0),
    ...[-1.2, 1.2].flatMap((x) => [-2.05, 2.05].map((z) => box(0.3, 0.26, 0.3, 0.05).paint(yellow[2]).at(x, 0.22, z))),
  );
  return finished(node('Pao', collider(3, 2, 5), node('Model', {}, platform), cannon(1), cannon(2), cannon(3)), {
    ground: 0,
    reach: 1,
  });
};

const brokenCannon = () => {
  const barrel = cannonBarrel(1).tint((point, _, old) => {
    // Soot runs from 0.05 to 0.65 in patches along the barrel. The tint comes before the barrel is
    // turned, so the pattern is laid out in the barrel's own axes.
    const soot = 0.35 + 0.3 * Math.sin(point.x * 7 + point.z * 5);
    // Darkens the three colour channels and leaves the fourth, opacity, as it was.
    return old.map((value, c) => (c < 3 ? value * (1 - soot) : value));
  });
  // Replaces the glow that the working barrel has at its muzzle, so the wreck looks dead.
  for (const patch of barrel.patches) patch.material = { kind: 'lit' };
  // One cheek is whole but leans, the other is a broken outline with a jagged top. Smoke starts
  // and ends at opacity 0, so puffs swell and vanish without popping.
  return finished(
    node(
      'Caijipao_posun',
      collider(3, 2, 5),
      node(
        'Model',
        {},
        join(
          box(2.8, 0.14, 4.6, 0.05).paint(steel[0]).at(0, 0.07, 0),
          cylinder(1.1, 0.24, { sides: 16 }).fade(black[1], navy[1]).turn(0, 0, 3).at(0, 0.2, 0),
          plate(
            [
              [-0.4, 0],
              [0.4, 0],
              [0.2, 0.98],
              [-0.2, 0.98],
            ],
            0.16,
            0.03,
          )
            .turn(0, 90, 0)
            .fade(navy[1], navy[2])
            .turn(0, 0, -12)
            .at(0.5, 0.3, 0),
          plate(
            [
              [-0.4, 0],
              [0.4, 0],
              [0.3, 0.4],
              [0.05, 0.3],
              [-0.2, 0.55],
            ],
            0.16,
            0.03,
          )
            .turn(0, 90, 0)
            .fade(navy[1], navy[2])
            .at(-0.5, 0.3, 0),
          barrel.turn(-17, 14, -16).at(-0.05, 0.84, -0.1),
          box(0.5, 0.6, 0.1, 0.04).paint(red[0]).turn(-78, 30, 0).at(0.9, 0.22, 1.6),
          ...[
            [-1, 1.5, 20],
            [0.95, -1.4, 70],
            [-1.05, -1.2, 130],
          ].map(([x, z, yaw]) => box(0.5, 0.06, 0.34, 0.02).paint(white[1]).turn(8, yaw, 6).at(x, 0.18, z)),
          rock([0.5, 0.3, 0.5], stone, 4).at(-0.9, 0.12, 0.7),
          tube(
            [
              [0.3, 0.9, 0.6],
              [0.5, 0.5, 0.9],
              [0.5, 0.2, 1.2],
              [0.2, 0.2, 1.6],
            ],
            0.04,
            { sides: 6, steps: 8 },
          ).paint(orange[1]),
        ),
      ),
      node('Smoke', {
        at: [0, 1.2, 0.2],
        particles: {
          rate: 5,
          loop: true,
          life: [1.6, 2.6],
          speed: [0.3, 0.5],
          spread: 18,
          radius: 0.2,
          size: [0.3, 1],
          sizeJitter: 0.3,
          spin: 30,
          colors: [
            [0.2, 0.2, 0.27, 0],
            [0.28, 0.28, 0.36, 0.5],
            [0.5, 0.5, 0.6, 0],
          ],
          shape: 'smoke',
          blend: 'normal',
          max: 16,
        },
      }),
      node('Sparks', {
        at: [0.2, 0.8, 0.7],
        particles: {
          rate: 3,
          burst: 4,
          duration: 1.7,
          loop: true,
          life: [0.25, 0.5],
          speed: [1, 2.2],
          spread: 70,
          gravity: -5,
          size: [0.09, 0.02],
          colors: [
            [0.7, 0.95, 1, 1],
            [0.2, 0.5, 1, 0],
          ],
          shape: 'spark',
          stretch: 0.05,
          max: 14,
        },
      }),
    ),
    { reach: 1 },
  );
};

/** Where friends work. */
export const prefabs: Record<string, () => ModelNode> = {
  Jixietai: oreSorter,
  Gongzuotai: lab,
  Pao: gravityCannon,
  Caijipao_posun: brokenCannon,
};
