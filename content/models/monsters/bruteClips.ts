/*
 * Gives a brute's skeleton its six clips by turning, moving and scaling bones by name. Stand1, Run
 * and Escape loop over periodic waves, while Attack, Hit and Die step through key poses whose
 * times are shares of the clip from 0 to 1. The one-shot clips start from the shared REST pose,
 * and Attack and Hit also end there; Die stays on the ground. Turns are in degrees, and shifts of
 * the hips are multiplied by tall so that the same poses suit small and giant bodies.
 */
import { clip, keyed, type ModelNode, type Motion, sides, together, trailing, wave } from '../kit';
import { animateHit } from './monster';

interface BruteMoves {
  /** Seconds of a blow; heavier ones take longer. */
  blow: number;
  /**
   * Seconds of one full Run cycle, a step with each leg. Escape takes 0.8 of it: 0.6 gives 0.48.
   */
  stride: number;
  /**
   * Picks the Attack clip only; the other five are the same for both styles.
   */
  style: 'punch' | 'smash';
  /** Height of the hips, to scale jumps and falls. */
  tall: number;
}

/**
 * Neutral pose for the first key of the one-shot clips, and the last key of Attack and Hit. It
 * names the bones those clips pose, so a bone newly posed there belongs here too, or it has no
 * neutral value to start from or return to.
 */
const REST = {
  Hips: {},
  Chest: {},
  Head: {},
  Jaw: {},
  ...sides('Arm', [0, 0, 0]),
  ...sides('Forearm', [0, 0, 0]),
  ...sides('Hand', [0, 0, 0]),
  ...sides('Leg', [0, 0, 0]),
  ...sides('Shin', [0, 0, 0]),
};

/**
 * The skeleton must already hold the bones named here. Die is the one clip that doesn't come back:
 * its last key leaves the hips turned by -88 and, with tall at 0.5, 0.42 * 0.5 = 0.21 lower and
 * 0.28 further back than at rest.
 */
export function animateBrute(body: ModelNode, { blow, stride, style, tall }: BruteMoves) {
  // The legs roll by -2.5 while the hips roll by 2.5, which cancels the sway and keeps the legs
  // upright. Taking the absolute value of the wave lifts the hips twice per loop, between -0.03
  // and 0.02 of tall. The arms are written out one by one because they swing against each other,
  // which a single pose for both sides can't express.
  clip(
    body,
    'Stand1',
    1.8,
    trailing(
      (t) => ({
        Hips: {
          turn: [0, wave(t) * 4, wave(t) * 2.5],
          move: [wave(t) * 0.03 * tall, Math.abs(wave(t, 1, 0.25)) * 0.05 * tall - 0.03 * tall, 0],
        },
        Chest: {
          turn: [4 + wave(t, 2) * 3, 0, wave(t) * -3],
          scale: [1 + wave(t, 2) * 0.02, 1 - wave(t, 2) * 0.015, 1 + wave(t, 2) * 0.03],
        },
        Head: [-4 + wave(t, 2, 0.15) * 4, wave(t) * 10, wave(t, 1, 0.1) * 4],
        Jaw: [6 + wave(t, 2, 0.2) * 6, 0, 0],
        Arm_L: [wave(t) * 9, 0, 4 + wave(t, 2) * 3],
        Arm_R: [wave(t) * -9, 0, -4 - wave(t, 2) * 3],
        ...sides('Forearm', [-12 + wave(t, 2) * 5, 0, 0]),
        Leg_L: [0, 0, wave(t) * -2.5],
        Leg_R: [0, 0, wave(t) * -2.5],
      }),
      { Forearm_L: 0.08, Forearm_R: 0.08 },
      { loop: true },
    ),
    { loop: true },
  );
  // Both styles land the blow at key 0.5, so blow sets the moment of impact in seconds: 0.95 puts
  // it at 0.475 and 1.3 at 0.65.
  clip(body, 'Attack', blow, style === 'punch' ? punch(tall) : smash(tall));
  // The body is modelled looking to +z, so the negative z move throws it backwards. animateHit
  // reaches this pose at 0.22 of 0.42 seconds, about 0.09.
  animateHit(body, REST, {
    Hips: { turn: [-12, -14, 0], move: [0, 0, -0.2 * tall], scale: [1.05, 0.94, 1.05] },
    Chest: [-20, -12, 0],
    Head: [-26, -16, 10],
    Jaw: [30, 0, 0],
    ...sides('Arm', [20, 0, 42]),
    ...sides('Forearm', [-40, 0, 0]),
  });
  // Staggers, then drops on its back and bounces once.
  clip(
    body,
    'Die',
    1.25,
    trailing(
      keyed(
        [0, REST],
        [
          0.14,
          {
            Hips: { turn: [12, 12, 0], move: [0, -0.1 * tall, 0.1 * tall] },
            Chest: [16, 0, 0],
            Head: [22, 0, 12],
            Jaw: [30, 0, 0],
            ...sides('Arm', [-30, 0, 20]),
          },
          'out',
        ],
        [
          0.34,
          {
            Hips: { turn: [-16, -8, 4], move: [0, 0.1 * tall, -0.1 * tall] },
            Chest: [-12, 0, 0],
            Head: [-20, 0, -10],
            ...sides('Arm', [-80, 0, 60]),
            ...sides('Leg', [-10, 0, 6]),
          },
        ],
        [
          0.58,
          {
            Hips: { turn: [-86, 0, 0], move: [0, -0.42 * tall, -0.5 * tall] },
            Chest: [-6, 0, 0],
            Head: [-16, 0, 0],
            ...sides('Arm', [-130, 0, 70]),
            ...sides('Leg', [-50, 0, 14]),
            ...sides('Shin', [34, 0, 0]),
          },
          'in',
        ],
        [
          0.7,
          {
            Hips: { turn: [-80, 0, 0], move: [0, -0.24 * tall, -0.54 * tall] },
            Head: [12, 0, 0],
            ...sides('Arm', [-100, 0, 84]),
            ...sides('Leg', [-66, 0, 14]),
          },
          'out',
        ],
        [
          0.82,
          {
            Hips: { turn: [-88, 0, 0], move: [0, -0.42 * tall, -0.56 * tall] },
            Head: [-14, 14, 0],
            Jaw: [34, 0, 0],
            ...sides('Arm', [-96, 0, 96]),
            ...sides('Leg', [-18, 0, 18]),
            ...sides('Shin', [16, 0, 0]),
          },
          'in',
        ],
        [
          1,
          {
            Hips: { turn: [-88, 0, 0], move: [0, -0.42 * tall, -0.56 * tall] },
            Head: [-12, 24, 0],
            ...sides('Arm', [-92, 0, 100]),
            ...sides('Leg', [-8, 0, 20]),
          },
        ],
      ),
      { Forearm_L: 0.05, Forearm_R: 0.05 },
    ),
  );
  // Kept apart from its clip because Escape reuses it. Each arm swings against the leg of its
  // side: at a wave of 1, Arm_L is at 32 and Leg_L at -56. The head undoes the lean and twist
  // below it: 16 + 12 - 24 leaves about 4 degrees forward, and 10 - 18 + 8 leaves no sideways turn
  // at the peak. Cutting the shin wave off at 0 lets the knees bend from 10 to 68 degrees but
  // never the wrong way.
  const run: Motion = (t) => ({
    Hips: { turn: [16, wave(t) * 10, 0], move: [0, Math.abs(wave(t, 1, 0.1)) * 0.16 * tall - 0.06 * tall, 0] },
    Chest: [12 + wave(t, 2) * 3, wave(t) * -18, 0],
    Head: [-24 + wave(t, 2, 0.1) * 4, wave(t) * 8, 0],
    Jaw: [10 + wave(t, 2, 0.2) * 8, 0, 0],
    Arm_L: [wave(t) * 44 - 12, 0, 8],
    Arm_R: [wave(t) * -44 - 12, 0, -8],
    Forearm_L: [-28 + wave(t, 1, 0.1) * 16, 0, 0],
    Forearm_R: [-28 - wave(t, 1, 0.1) * 16, 0, 0],
    Leg_L: [wave(t) * -44 - 12, 0, 0],
    Leg_R: [wave(t) * 44 - 12, 0, 0],
    Shin_L: [10 + Math.max(0, wave(t, 1, -0.25)) * 58, 0, 0],
    Shin_R: [10 + Math.max(0, wave(t, 1, 0.25)) * 58, 0, 0],
  });
  // Changing a leg swing in run alters both this clip and the next, which replaces only the arms
  // and the head.
  clip(body, 'Run', stride, run, { loop: true });
  // Runs with its arms in the air.
  clip(
    body,
    'Escape',
    stride * 0.8,
    together(run, (t) => ({ ...sides('Arm', [-150 + wave(t, 2) * 12, 0, 20]), Head: [10, wave(t) * 14, 0] })),
    { loop: true },
  );
}

/** A hook with the right fist out of a turn of the hips. */
function punch(tall: number) {
  // Winds up until 0.3, creeps a little further until 0.38 so the pause doesn't look frozen, then
  // strikes by 0.5. In that short stretch the hips swing from -30 to 26 and the chest from -34 to
  // 38, while the right elbow opens from -70 to -6. The head turns against them to stay near the
  // target: 26 + 38 - 40 leaves 24 degrees. Only the right forearm trails, as it carries the blow.
  return trailing(
    keyed(
      [0, REST],
      [
        0.3,
        {
          Hips: { turn: [-4, -26, 0], move: [0, -0.08 * tall, -0.12 * tall] },
          Chest: [-8, -30, 0],
          Head: [0, 36, 0],
          Jaw: [0, 0, 0],
          Arm_R: [44, 0, -52],
          Forearm_R: [-70, 0, 0],
          Arm_L: [-46, 0, 10],
          Forearm_L: [-50, 0, 0],
          Leg_R: [14, 0, 0],
          Leg_L: [-14, 0, 0],
        },
        'out',
      ],
      [0.38, { Hips: { turn: [-5, -30, 0], move: [0, -0.1 * tall, -0.14 * tall] }, Chest: [-8, -34, 0] }],
      [
        0.5,
        {
          Hips: { turn: [12, 26, 0], move: [0, 0.02 * tall, 0.3 * tall], scale: [0.98, 1, 1.06] },
          Chest: [14, 38, 0],
          Head: [-14, -40, 0],
          Jaw: [34, 0, 0],
          Arm_R: [-96, 0, -16],
          Forearm_R: [-6, 0, 0],
          Arm_L: [34, 0, 30],
          Leg_R: [26, 0, 0],
          Leg_L: [-30, 0, 0],
          Shin_L: [22, 0, 0],
        },
        'in',
      ],
      [
        0.62,
        {
          Hips: { turn: [13, 32, 0], move: [0, -0.02 * tall, 0.28 * tall] },
          Chest: [16, 46, 0],
          Arm_R: [-88, 0, 14],
          Jaw: [30, 0, 0],
        },
        'out',
      ],
      [1, REST],
    ),
    { Forearm_R: 0.025 },
  );
}

/** Both fists over the head and down on the ground. */
function smash(tall: number) {
  // Crouches, stretches up with the arms at -182, holds briefly, then comes down between 0.42 and
  // 0.5, which is 0.08 seconds for a blow of 1. Hips and chest fold forward by 37 and 59 degrees
  // along with the arms, so the fists get their reach from the whole body. The key at 0.66 hardly
  // differs from the impact; it keeps the fists down before the slow return.
  return trailing(
    keyed(
      [0, REST],
      [
        0.14,
        {
          Hips: { move: [0, -0.14 * tall, 0] },
          Chest: [16, 0, 0],
          Head: [-10, 0, 0],
          ...sides('Arm', [12, 0, 10]),
          ...sides('Leg', [-20, 0, 4]),
          ...sides('Shin', [30, 0, 0]),
        },
        'out',
      ],
      [
        0.36,
        {
          Hips: { turn: [-12, 0, 0], move: [0, 0.16 * tall, -0.1 * tall], scale: [0.97, 1.05, 0.97] },
          Chest: [-22, 0, 0],
          Head: [16, 0, 0],
          Jaw: [36, 0, 0],
          ...sides('Arm', [-182, 0, 14]),
          ...sides('Forearm', [-24, 0, 0]),
          ...sides('Leg', [6, 0, 4]),
          ...sides('Shin', [4, 0, 0]),
        },
        'out',
      ],
      [0.42, { Hips: { turn: [-13, 0, 0], move: [0, 0.17 * tall, -0.12 * tall] }, Chest: [-25, 0, 0] }],
      [
        0.5,
        {
          Hips: { turn: [24, 0, 0], move: [0, -0.2 * tall, 0.16 * tall], scale: [1.06, 0.93, 1.06] },
          Chest: [34, 0, 0],
          Head: [-34, 0, 0],
          Jaw: [12, 0, 0],
          ...sides('Arm', [-66, 0, 4]),
          ...sides('Forearm', [-4, 0, 0]),
          ...sides('Leg', [-40, 0, 8]),
          ...sides('Shin', [36, 0, 0]),
        },
        'in',
      ],
      [
        0.66,
        {
          Hips: { turn: [22, 0, 0], move: [0, -0.18 * tall, 0.16 * tall] },
          Chest: [32, 0, 0],
          Head: [-30, 0, 0],
          ...sides('Arm', [-62, 0, 6]),
        },
        'spring',
      ],
      [1, REST],
    ),
    { Forearm_L: 0.02, Forearm_R: 0.02 },
  );
}
