/*
 * Builds the launcher, with its flying head and rope as parts that can move apart. The nodes nest
 * as Reel, Mouth, Bone004 and Shaizi0, so moving the head takes the plug along. The rope is a skin
 * bound to the first and third of these.
 */
import { ball, box, cylinder, join, lathe, lights, type ModelNode, node, palette, skinned, torus, tube } from '../kit';
import { LEVEL } from './guns';
import { barrel, gunGrip } from './parts';

/**
 * Shoots a plug on a rope. "Bone004" is the head that flies out; "Shaizi0", the rubber plug on it, stays behind on what
 * it caught. The rope hangs between the launcher's mouth and the head, however far that is.
 */
export function plugLauncher(): ModelNode {
  // The profile returns on the inside, which leaves a cup open to the front; the torus thickens
  // its rim.
  const plug = node(
    'Shaizi0',
    { scale: 1.15 },
    lathe(
      [
        [0.03, 0],
        [0.05, 0.05],
        [0.13, 0.13],
        [0.145, 0.19],
        [0.12, 0.18],
        [0.04, 0.1],
      ],
      12,
      60,
    )
      .turn(-90, 0, 0)
      .fade(palette.red[3], palette.red[1], 'z'),
    torus(0.132, 0.018, 12, 5).turn(90, 0, 0).at(0, 0, -0.185).paint(palette.red[3]),
  );
  const head = node(
    'Bone004',
    {},
    join(
      ball(0.052).paint(palette.yellow[2]),
      torus(0.05, 0.014, 10, 4).turn(90, 0, 0).at(0, 0, 0.04).paint(palette.steel[2]),
    ),
    plug,
  );
  // At rest the head is at z -0.2 - 0.2 = -0.4, which is where the rope's tube ends.
  const line = node('Reel', { at: [0, 0.24, -0.2] }, node('Mouth', { at: [0, 0, -0.2] }, head));
  // Drawn in the launcher's space, so its two points must match the rest places of Reel and
  // Bone004.
  const rope = skinned(
    'Rope',
    line,
    tube(
      [
        [0, 0.24, -0.2],
        [0, 0.24, -0.4],
      ],
      0.017,
      { sides: 5, steps: 1 },
    )
      .paint(palette.wood[4])
      .bind(['Reel', 'Bone004'], 0.02),
  );
  // `line` goes in here as well as into the skin: the rope follows these very nodes.
  return node(
    'Wuqi01',
    { ...LEVEL, scale: 0.78 },
    gunGrip(palette.navy[1]),
    box(0.17, 0.18, 0.34, 0.05).at(0, 0.21, 0.04).fade(palette.orange[1], palette.orange[3]),
    box(0.09, 0.05, 0.26, 0.018).at(0, 0.32, 0.03).paint(palette.white[3]),
    barrel(0.085, -0.1, -0.36, { sides: 12 }).at(0, 0.24, 0).fade(palette.steel[1], palette.steel[3]),
    barrel(0.105, -0.3, -0.37, { sides: 12 }).at(0, 0.24, 0).paint(palette.orange[2]),
    cylinder(0.11, 0.12, { sides: 12 }).turn(0, 0, 90).at(0, 0.14, -0.17).paint(palette.wood[3]),
    cylinder(0.13, 0.025, { sides: 12, bevel: 0.006 })
      .turn(0, 0, 90)
      .at(0.065, 0.14, -0.17)
      .paint(palette.steel[2])
      .mirrored(),
    box(0.06, 0.05, 0.03, 0.008).at(0, 0.24, 0.215).glow(lights.green),
    line,
    rope,
  );
}
