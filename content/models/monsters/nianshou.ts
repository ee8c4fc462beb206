/*
 * Builds a single four-legged lion from a frame of joint places and a set of shapes bound to its
 * bones. The beast helpers supply the skeleton, legs and clips, and monster joins everything into
 * one model. The legs and the rings above the feet follow the frame, while the body, head, jaw and
 * tail have literal coordinates in the same space and must be moved by hand if their joints
 * change. A Point node is added last, on the outer node that monster returns.
 */
import { ball, join, lathe, type ModelNode, node, palette, pillow, torus, tube } from '../kit';
import { type BeastFrame, beastBones, beastLegs } from './beast';
import { animateBeast } from './beastClips';
import { eye, horn, tooth } from './features';
import { monster } from './monster';

/**
 * Dark to light, read by index; flames and spines fade from entry 1 at the root to 3 at the tip.
 */
const GOLD = ['#a85a0e', '#de8f1a', '#ffc234', '#ffdc75', '#fff0b8'] as const;

/**
 * nianshou can be named before its definition because function declarations are hoisted.
 */
export const prefabs: Record<string, () => ModelNode> = { Nianshou: nianshou };

/** The beast of the new year: a lion as red as paper lanterns, with a mane of golden flames. */
function nianshou(): ModelNode {
  // Paired joints are given for the left side, at positive x. gun and barrel share one place above
  // the body, and no shape written out below uses them.
  const frame: BeastFrame = {
    body: [0, 0.72, 0],
    head: [0, 0.92, 0.44],
    jaw: [0, 0.82, 0.56],
    gun: [0, 1.05, 0],
    barrel: [0, 1.05, 0],
    tail: [0, 0.9, -0.6],
    front: [0.28, 0.56, 0.34],
    frontFoot: [0.34, 0.11, 0.4],
    back: [0.28, 0.56, -0.42],
    backFoot: [0.34, 0.11, -0.44],
  };
  const red = palette.red;
  // The order of steps makes the ring: the flame leans around its own root, is lifted by 0.4, and
  // only then turned around the origin, which carries the root along a circle of radius 0.4. At an
  // angle of 90 it lands at x = -0.4, y = 0. Turned before being lifted, all flames would grow
  // from one spot. A negative lean tips them back, away from the face.
  const flame = (angle: number, length: number, lean: number) =>
    lathe(
      [
        [0.09, 0],
        [0.115, length * 0.3],
        [0.06, length * 0.7],
        [0, length],
      ],
      6,
      70,
    )
      .scale(1, 1, 0.6)
      .fade(GOLD[1], GOLD[3])
      .turn(lean, 0, 0)
      .at(0, 0.4, 0)
      .turn(0, 0, angle);
  // Twelve flames at steps of 30 degrees close the circle, with even ones 0.32 long and odd ones
  // 0.26. The spines on the back shrink towards the tail: 0.3, 0.27, 0.24. Upper teeth are turned
  // by 180 to point down, while those of the jaw keep pointing up and move with it. The tuft's
  // three spikes are shifted off the axis before turning, so they spread around the tail's end.
  const root = monster('Nianshou', {
    bones: beastBones(frame),
    shapes: [
      join(
        pillow(0.72, 0.64, 1.18, 0.3, 2).fade(red[1], red[2]).at(0, 0.76, -0.08),
        ball(0.28, 0.2, 0.46, 3).at(0, 0.56, -0.06).paint(GOLD[3]),
        ...[0.16, -0.1, -0.36].map((z, i) =>
          lathe(
            [
              [0.1, 0],
              [0.11, 0.08],
              [0, 0.3 - i * 0.03],
            ],
            6,
            70,
          )
            .scale(0.55, 1, 1)
            .turn(-34, 0, 0)
            .at(0, 1.02, z)
            .fade(GOLD[1], GOLD[3]),
        ),
        ...[0.1, -0.24].map((z) => torus(0.1, 0.022, 9, 3).turn(0, 0, 90).at(0.355, 0.8, z).paint(GOLD[2]).mirrored()),
      ).bind('Body'),
      // Two rings of flames stand around the face.
      join(
        ...Array.from({ length: 12 }, (_, i) => flame(i * 30, i % 2 ? 0.26 : 0.32, -26).at(0, 1.06, 0.42)),
        ball(0.5, 0.48, 0.3, 4).at(0, 1.06, 0.42).fade(GOLD[0], GOLD[2]),
      ).bind('Head'),
      join(
        pillow(0.84, 0.56, 0.56, 0.25, 2).fade(red[1], red[2]).at(0, 1.16, 0.68),
        pillow(0.54, 0.2, 0.26, 0.09, 2).at(0, 1.02, 0.92).fade(red[2], red[3]),
        ball(0.1, 0.07, 0.07, 3).at(0, 1.13, 1.03).paint(GOLD[2]),
        torus(0.36, 0.05, 14, 5).scale(1.1, 0.7, 0.6).at(0, 0.93, 0.76).paint(palette.white[4]),
        eye(0.15, { lid: red[1], iris: '#3fae4a', anger: 14 }).at(0.22, 1.28, 0.9).mirrored(),
        tube(
          [
            [0.08, 1.42, 0.93],
            [0.24, 1.5, 0.92],
            [0.4, 1.4, 0.82],
          ],
          [0.03, 0.055, 0.02],
          { sides: 6, steps: 5 },
        )
          .paint(palette.white[4])
          .mirrored(),
        horn([0, 1.38, 0.74], [0, 1.66, 0.84], [0, 1.84, 0.72], 0.095, GOLD[1], GOLD[4]),
        ball(0.15, 0.1, 0.06, 3).turn(0, -20, 30).at(0.46, 1.42, 0.6).paint(red[2]).mirrored(),
        tooth(0.13).turn(180, 0, 0).at(0.17, 0.96, 1.0).mirrored(),
        tooth(0.07).turn(180, 0, 0).at(0.06, 0.95, 1.02).mirrored(),
      ).bind('Head'),
      join(
        pillow(0.6, 0.13, 0.5, 0.06, 1).at(0, 0.8, 0.76).fade(red[1], red[2]),
        pillow(0.5, 0.04, 0.42, 0.018, 1).at(0, 0.872, 0.76).paint('#6b1226'),
        ball(0.13, 0.03, 0.18, 3).at(0, 0.89, 0.84).paint('#ff8fa0'),
        ...[0.2, 0.07].map((x) => tooth(0.08).at(x, 0.86, 0.96).mirrored()),
        lathe(
          [
            [0.1, 0],
            [0.08, 0.1],
            [0, 0.24],
          ],
          6,
          70,
        )
          .turn(162, 0, 0)
          .at(0, 0.78, 0.92)
          .fade(GOLD[3], GOLD[1]),
      ).bind('Jaw'),
      join(
        tube(
          [
            [0, 0.9, -0.58],
            [0, 1.06, -0.8],
            [0, 1.34, -0.82],
          ],
          [0.09, 0.07, 0.06],
          { sides: 7, steps: 6 },
        ).fade(red[1], red[2]),
        ball(0.17, 0.21, 0.17, 4).at(0, 1.47, -0.82).fade(GOLD[1], GOLD[3]),
        ...[0, 120, 240].map((angle) =>
          lathe(
            [
              [0.07, 0],
              [0, 0.2],
            ],
            5,
            70,
          )
            .turn(-30, 0, 0)
            .at(0, 0.1, -0.06)
            .turn(0, angle, 0)
            .at(0, 1.5, -0.82)
            .paint(GOLD[3]),
        ),
      ).bind('Tail'),
      beastLegs(frame, 0.13, red, GOLD[3]),
      ...[frame.frontFoot, frame.backFoot].map(([x, y, z], i) =>
        torus(0.14, 0.05, 9, 4)
          .at(x, y + 0.17, z)
          .paint(GOLD[2])
          .bind(i === 0 ? 'FrontFoot_L' : 'BackFoot_L')
          .mirrored(),
      ),
    ],
    // size enlarges the body alone, so the collider and the Point added afterwards are in final
    // units. The horn's tip at 1.84 rises to about 2.39, just under the Point at 2.5. Its z is
    // negative because monster turns the body to look to -z, which brings the head to that side.
    animate: (body) =>
      animateBeast(body, { blow: 0.95, stride: 0.55, tall: 1, lies: { turned: 98, high: 0.42 }, style: 'pounce' }),
    collider: { shape: 'capsule', radius: 0.9, height: 2.2, center: [0, 1.1, 0] },
    size: 1.3,
  });
  // Stars circle here while it is stunned.
  return root.add(node('Point', { at: [0, 2.5, -0.7] }));
}
