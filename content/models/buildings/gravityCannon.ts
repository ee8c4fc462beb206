/*
 * Builds a large cannon in three levels and the wreck of the same cannon. `cannonBarrel` shapes
 * the barrel for both; `cannon` hangs it in a yoke with a seat and adds two looping clips, and the
 * intact model holds all three levels on one platform. Yaw is on `Bone023` and pitch on `Bone022`
 * inside it, so the barrel follows both. The wreck has no clips, and its barrel is darkened and
 * crooked.
 */
import { smouldering } from '../effects/emitters';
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
  type Shape,
  torus,
  tube,
  wave,
} from '../kit';
import { finished, hitBox } from './building';
import { rock } from './rock';

const { steel, white, orange, navy, blue, red, yellow, purple, black, rock: stone } = palette;

// A better level shows the model of the level below and more, so that nothing looks wrong where all three stand in each
// other.

function cannonBarrel(level: number): Shape {
  // A torus lies flat when made, so it is turned to circle the barrel, which runs along z.
  const ring = (z: number, radius: number) => torus(radius, 0.06, 14, 6).turn(90, 0, 0).paint(orange[2]).at(0, 0, z);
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
        cylinder(0.12, 0.95, { sides: 9 })
          .turn(90, 0, 0)
          .paint(navy[3])
          .at(side * 0.42, -0.04, -0.74),
        ball(0.1, 0.1, 0.1, 2)
          .glow(lights.blue)
          .at(side * 0.42, -0.04, -1.24),
      ]),
    );
  }
  // Each strut is placed above the axis and then rolled about it. It reaches from 0.19 to 0.69 off
  // the axis, so it starts inside the barrel, about 0.205 thick there, and ends in the ring at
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

/** One of the two plates that hold the barrel. */
const yokeSide = () =>
  plate(
    [
      [-0.4, 0],
      [0.4, 0],
      [0.2, 0.98],
      [-0.2, 0.98],
    ],
    0.16,
    0.03,
  ).turn(0, 90, 0);

function cannon(level: number): ModelNode {
  const seat = join(
    box(0.5, 0.1, 0.34, 0.03).paint(red[2]).at(0, 0.53, 1.05),
    box(0.5, 0.6, 0.1, 0.04).fade(red[1], red[2]).turn(-8, 0, 0).at(0, 0.82, 1.24),
    box(0.26, 0.78, 0.26, 0.03).paint(steel[1]).at(0, 0.12, 1.05),
  );
  // Seat and point are children of the pitching bone, so whoever sits there tilts with the barrel.
  const pitch = node(
    'Bone022',
    { at: [0, 0.86, 0] },
    cannonBarrel(level),
    seat,
    node('Point', { at: [0, 0.32, 0.95], scale: 0.8 }),
  );
  // The yellow axle is at the same height, 0.86, as the origin of `pitch`, so the barrel tilts
  // about the axle that is seen.
  const yaw = node(
    'Bone023',
    { at: [0, 0.34, 0] },
    ...[-0.42, 0.42].map((x) => yokeSide().fade(navy[2], navy[3]).at(x, 0.04, 0)),
    cylinder(0.16, 1.06, { sides: 10 }).turn(0, 0, 90).paint(yellow[2]).at(0, 0.86, 0),
    pitch,
  );
  // `Bone026` starts level with the barrel's pivot, 0.34 + 0.86 = 1.2, and 2 ahead of it. It is
  // not a child of the yaw bone, so the clip has to carry it round.
  const animator = node(`Pao${level}`, {}, node('Paotai', {}, yaw), node('Bone026', { at: [0, 1.2, -2.0] }));
  // `Bone023` and `Bone026` are listed without a change, so this clip names the same bones as
  // `Stand2` and gives their rest pose.
  clip(animator, 'Stand1', 5, (t) => ({ Bone022: [3 + wave(t) * 1.5, 0, 0], Bone023: {}, Bone026: {} }), {
    loop: true,
  });
  clip(
    animator,
    'Stand2',
    4,
    (t) => {
      const aim = wave(t) * 9;
      // The fourth power narrows the wave to short tugs of at most 0.12 towards the back. The
      // clamp must come first, since an even power would turn the negative halves into tugs as
      // well.
      const pull = Math.max(0, wave(t, 4, 0.1)) ** 4 * 0.12;
      // `Math.sin` and `Math.cos` need radians. At an aim of 9 degrees `Bone026` shifts by about
      // -0.31 in x and 0.02 in z, which keeps it on a circle of radius 2 about the cannon's axis,
      // ahead of the barrel.
      const way = (aim * Math.PI) / 180;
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
  // The three levels stand on the same spot, each under its own `Pao` node with its own pair of
  // clips.
  return finished(node('Pao', hitBox(3, 2, 5), node('Model', {}, platform), cannon(1), cannon(2), cannon(3)), {
    ground: 0,
    reach: 1,
  });
};

const brokenCannon = () => {
  // `soot` lies between 0.05 and 0.65, so a colour keeps 35 to 95 percent of its brightness, in
  // patches that vary along x and z. The fourth value is left as it was.
  const barrel = cannonBarrel(1).tint((point, _, old) => {
    const soot = 0.35 + 0.3 * Math.sin(point.x * 7 + point.z * 5);
    return old.map((value, c) => (c < 3 ? value * (1 - soot) : value));
  });
  // Replaces the glowing material of the ball in the muzzle too, so nothing on the wrecked barrel
  // shines. The barrel was built for this model alone, which leaves the intact cannons as they
  // are.
  for (const patch of barrel.patches) patch.material = { kind: 'lit' };
  return finished(
    node(
      'Caijipao_posun',
      hitBox(3, 2, 5),
      node(
        'Model',
        {},
        join(
          box(2.8, 0.14, 4.6, 0.05).paint(steel[0]).at(0, 0.07, 0),
          cylinder(1.1, 0.24, { sides: 16 }).fade(black[1], navy[1]).turn(0, 0, 3).at(0, 0.2, 0),
          yokeSide().fade(navy[1], navy[2]).turn(0, 0, -12).at(0.5, 0.3, 0),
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
      ...smouldering(
        [0, 1.2, 0.2],
        [0.2, 0.8, 0.7],
        [
          [0.7, 0.95, 1],
          [0.2, 0.5, 1],
        ],
      ),
    ),
    { reach: 1 },
  );
};

/** Where friends pull in what drifts far away. */
export const prefabs: Record<string, () => ModelNode> = {
  Pao: gravityCannon,
  Caijipao_posun: brokenCannon,
};
