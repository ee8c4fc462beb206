/*
 * Turns one table of joint places into the skeleton and body of a heavy two-legged figure.
 * bruteBones makes the bones; bruteBody lays shapes over the same places and binds them to those
 * bones by name, so both need the same frame. Limbs are modelled on the left only and doubled by
 * mirroring.
 */
import {
  ball,
  box,
  capsule,
  chain,
  join,
  type ModelNode,
  node,
  type Paint,
  palette,
  pillow,
  type Shape,
  type Triple,
  tube,
  twoChains,
} from '../kit';

/** A heavy one on two legs whose fists reach to the ground. All places are those of the left side. */
export interface BruteFrame {
  hips: Triple;
  chest: Triple;
  head: Triple;
  shoulder: Triple;
  elbow: Triple;
  fist: Triple;
  leg: Triple;
  knee: Triple;
  foot: Triple;
  /**
   * Width, height and depth, not a place like the fields above.
   */
  trunk: Triple;
  /**
   * Base thickness of the legs and feet as well: 0.105 makes a foot 0.105 * 2.5 = 0.2625 wide.
   */
  arm: number;
  hand: number;
}

export const SMALL_BRUTE: BruteFrame = {
  hips: [0, 0.42, 0],
  chest: [0, 0.62, 0.02],
  head: [0, 0.92, 0.14],
  shoulder: [0.35, 0.86, 0.02],
  elbow: [0.52, 0.6, 0.04],
  fist: [0.55, 0.28, 0.12],
  leg: [0.17, 0.38, 0],
  knee: [0.19, 0.22, 0.04],
  foot: [0.2, 0.07, 0.02],
  trunk: [0.76, 0.74, 0.58],
  arm: 0.105,
  hand: 0.17,
};

export function bruteBones({ hips, chest, head, shoulder, elbow, fist, leg, knee, foot }: BruteFrame): ModelNode {
  const top = chain(['Chest'], [chest], hips).add(
    chain(['Head', 'Jaw'], [head, [head[0], head[1] - 0.04, head[2] + 0.06]], chest),
    ...twoChains(['Arm', 'Forearm', 'Hand'], [shoulder, elbow, fist], chest),
  );
  return node('Hips', { at: hips }, top, ...twoChains(['Leg', 'Shin', 'Foot'], [leg, knee, foot], hips));
}

interface BruteLook {
  /**
   * Entries 1 and 2 are read by bruteBody, so the list needs at least three paints.
   */
  fur: readonly Paint[];
  belly: Paint;
  hands: readonly Paint[];
  feet: readonly Paint[];
}

/** Trunk, arms and legs; heads differ too much to be shared. */
export function bruteBody(frame: BruteFrame, { fur, belly, hands, feet }: BruteLook): Shape[] {
  const { hips, chest, shoulder, elbow, fist, leg, knee, foot, trunk, arm, hand } = frame;
  const [width, height, depth] = trunk;
  // The trunk sits a little above the midpoint of hips and chest: for SMALL_BRUTE 0.52 + 0.74 *
  // 0.14 = 0.6236.
  const middle = (hips[1] + chest[1]) / 2 + height * 0.14;
  const torso = pillow(width, height, depth, Math.min(width, height, depth) * 0.46, 3).warp((point) => {
    // Broadens the shoulders and narrows the waist: the factor is 1.11 at y = height / 2 and 0.89
    // at -height / 2.
    const wide = 1 + 0.22 * (point.y / height);
    point.x *= wide;
    point.z *= wide;
  }, 80);
  // x is -1, 0 or 1. The step of 0.52 hands is less than a finger's width of 0.72, so neighbours
  // overlap into one row of knuckles.
  const finger = (x: number) =>
    ball(hand * 0.36, hand * 0.42, hand * 0.42, 2).at(
      fist[0] + x * hand * 0.52,
      fist[1] - hand * 0.22,
      fist[2] + hand * 0.8,
    );
  // The trunk stays outside the mirrored join because it already spans both sides. Limbs are bound
  // to their _L bones before mirroring. The arm tube starts one arm radius inward of the shoulder,
  // which hides its end in the trunk, and the foot is twice as high as its joint, so its sole
  // rests at y = 0.
  return [
    join(
      torso.fade(fur[1], fur[2]),
      ball(width * 0.36, height * 0.38, depth * 0.3)
        .at(0, -height * 0.12, depth * 0.29)
        .paint(belly),
    )
      .at(0, middle, 0)
      .bind(['Hips', 'Chest'], height * 0.2),
    join(
      tube(
        [[shoulder[0] - arm, shoulder[1], shoulder[2]], shoulder, elbow, fist],
        [arm * 1.35, arm * 1.3, arm, arm * 1.12],
        { sides: 8, steps: 6 },
      )
        .fade(fur[1], fur[2])
        .bind(['Arm_L', 'Forearm_L'], arm * 0.8),
      join(
        pillow(hand * 1.9, hand * 1.7, hand * 1.9, hand * 0.7, 2)
          .at(...fist)
          .fade(hands[1], hands[2]),
        join(finger(-1), finger(0), finger(1)).paint(hands[2]),
        capsule(hand * 0.3, hand * 1.1, 6)
          .turn(60, 0, 0)
          .at(fist[0] - hand * 0.95, fist[1], fist[2] + hand * 0.35)
          .paint(hands[1]),
      ).bind('Hand_L'),
      tube([[leg[0], leg[1] + 0.05, leg[2]], leg, knee, foot], [arm * 1.25, arm * 1.2, arm * 1.05, arm], {
        sides: 8,
        steps: 5,
      })
        .fade(fur[1], fur[1])
        .bind(['Leg_L', 'Shin_L'], arm * 0.6),
      join(
        pillow(arm * 2.5, foot[1] * 2, arm * 3.3, foot[1] * 0.8, 1)
          .at(foot[0], foot[1], foot[2] + arm * 0.5)
          .fade(feet[1], feet[2]),
        ...[-1, 1].map((x) =>
          box(arm * 0.7, foot[1] * 0.9, arm * 0.6)
            .at(foot[0] + x * arm * 0.62, foot[1] * 0.6, foot[2] + arm * 2)
            .paint(palette.white[3]),
        ),
      ).bind('Foot_L'),
    ).mirrored(),
  ];
}
