/*
 * Gives a beast its clips for standing, attacking, being hit, dying, running and fleeing. Poses
 * are turns in degrees and moves that scale with the beast's size, set at times from 0 to 1 that
 * the clip's length stretches. Standing and running are written as waves, attacks and death as
 * keys that start from a shared rest pose. Bones are addressed by name, so the body must have the
 * skeleton from beastBones().
 */
import {
  clip,
  type Easing,
  keyed,
  type ModelNode,
  type Motion,
  type Move,
  type Pose,
  sides,
  together,
  trailing,
  wave,
} from '../kit';
import { animateHit } from './monster';

interface BeastMoves {
  /**
   * Length of the Attack clip. The keys are shares of it, so the recoil of a shot at 0.52 comes
   * later in a longer blow.
   */
  blow: number;
  /**
   * Length of one round of the run; fleeing takes three quarters of it, such as 0.45 for 0.6.
   */
  stride: number;
  /**
   * Factor for the distances in the moves, while turns and scales stay the same for small and
   * large beasts.
   */
  tall: number;
  /** How it lies in the end: turned by so many degrees, its middle so high. */
  lies: { turned: number; high: number };
  /**
   * Picks the attack: one heavy shot with recoil, a light kick with a turning barrel, or a leap
   * forwards.
   */
  style: 'shot' | 'burst' | 'pounce';
}

/**
 * Starting point for the hit, the death and two of the attacks, and the pose those attacks return
 * to. The feet are not in it, so a pose that bends them has to straighten them itself, as the leap
 * does at 0.5.
 */
const REST: Pose = {
  Body: {},
  Head: {},
  Jaw: {},
  Gun: {},
  Barrel: {},
  Tail: {},
  ...sides('Front', [0, 0, 0]),
  ...sides('Back', [0, 0, 0]),
};

/**
 * Body must still stand in its rest position when this runs, because the death clip reads the
 * height of the Body bone from it.
 */
export function animateBeast(body: ModelNode, { blow, stride, tall, lies, style }: BeastMoves) {
  clip(
    body,
    'Stand1',
    2.2,
    trailing(
      (t) => ({
        Body: {
          turn: [wave(t, 2) * 1.2, wave(t) * 2, wave(t) * 2],
          move: [wave(t) * 0.02 * tall, wave(t, 2) * 0.025 * tall - 0.02 * tall, 0],
          scale: [1 + wave(t, 2) * 0.02, 1 + wave(t, 2) * 0.025, 1],
        },
        Head: [wave(t, 2, 0.15) * 4, wave(t) * 13, wave(t, 1, 0.1) * 5],
        Jaw: [6 + wave(t, 2, 0.2) * 6, 0, 0],
        Gun: [wave(t, 2, 0.3) * 3, wave(t, 1, 0.1) * 7, 0],
        Tail: [wave(t, 2, 0.2) * 7, wave(t, 2) * 26, 0],
        ...sides('Front', [0, 0, wave(t, 2) * 1.5]),
      }),
      { Tail: 0.05 },
      { loop: true },
    ),
    { loop: true },
  );
  // Only the chosen attack is built. The three are constants further down, which is fine as long
  // as nobody calls animateBeast before this module has finished loading. The burst turns Barrel
  // evenly by 120 degrees, so a barrel of three equal parts ends looking as it began and repeated
  // attacks run on without a jump.
  clip(body, 'Attack', blow, { shot, burst, pounce }[style](tall));
  animateHit(body, REST, {
    Body: { turn: [-13, -10, 8], move: [0, 0.04 * tall, -0.2 * tall], scale: [1.05, 0.92, 1.04] },
    Head: [-26, -24, 12],
    Jaw: [34, 0, 0],
    Gun: [-14, 0, 0],
    Tail: [40, 0, 0],
    ...sides('Front', [-26, 0, 12]),
  });
  // Rears up, rolls on its back and lies there.
  const ground = -body.find('Body').position.y;
  // The move starts from the bone's rest height, so ground first takes that away and high then
  // counts from the floor. With a body at 0.42 and high at 0.66 the move is 0.24 upwards. Rise and
  // roll are shares of the final pose: 1.2 is the bounce, and a roll of 1.04 overshoots 180
  // degrees to 187.2.
  const lying = (rise: number, roll: number): Move => ({
    turn: [0, 0, roll * lies.turned],
    move: [0.1 * tall, ground + lies.high * rise, 0],
  });
  // The back hits the ground at 0.52, bounces up until 0.64 and is down for good at 0.76. The body
  // keeps that pose to the end while the legs still kick at 0.88. There is no loop here, since the
  // last pose is the one it lies in.
  clip(
    body,
    'Die',
    1.25,
    trailing(
      keyed(
        [0, REST],
        [
          0.16,
          {
            Body: { turn: [-22, 8, 6], move: [0, 0.12 * tall, -0.08 * tall] },
            Head: [-30, 0, 14],
            Jaw: [40, 0, 0],
            ...sides('Front', [-56, 0, 10]),
            ...sides('Back', [16, 0, 0]),
          },
          'out',
        ],
        [0.3, { Body: { turn: [-18, 0, 24], move: [0, 0.2 * tall, 0] } }],
        [
          0.52,
          {
            Body: lying(0.98, 0.97),
            Head: [10, 0, 0],
            Tail: [30, 0, 0],
            ...sides('Front', [-20, 0, 24]),
            ...sides('Back', [20, 0, 24]),
          },
          'in',
        ],
        [0.64, { Body: lying(1.2, 1.04), Head: [-20, 0, 0] }, 'out'],
        [
          0.76,
          {
            Body: lying(1, 1),
            Head: [14, 0, 0],
            Jaw: [44, 0, 0],
            ...sides('Front', [30, 0, 30]),
            ...sides('Back', [-30, 0, 30]),
          },
          'in',
        ],
        [0.88, { ...sides('Front', [-14, 0, 26]), ...sides('Back', [16, 0, 26]) }],
        [
          1,
          {
            Body: lying(1, 1),
            Head: [8, 14, 0],
            Tail: [10, 0, 0],
            Gun: {},
            Barrel: {},
            ...sides('Front', [8, 0, 34]),
            ...sides('Back', [-8, 0, 34]),
          },
        ],
      ),
      { Head: 0.03, Tail: 0.06, FrontFoot_L: 0.04, FrontFoot_R: 0.04 },
    ),
  );
  // A gallop: the back legs are shifted by half a round against the front ones, and the right leg
  // of each pair by 0.1 against the left. The limit of -0.2 lets the body sink by at most 0.034
  // times tall, so the feet hardly dip into the ground. The feet bend one way only, because
  // negative waves are cut to 0.
  const run: Motion = (t) => ({
    Body: { turn: [wave(t, 1, 0.1) * -9 + 2, 0, 0], move: [0, Math.max(-0.2, wave(t)) * 0.17 * tall, 0] },
    Head: [wave(t, 1, 0.2) * 12, 0, 0],
    Jaw: [12 + wave(t, 1, 0.3) * 10, 0, 0],
    Gun: [wave(t, 1, 0.3) * 6, 0, 0],
    Tail: [wave(t, 1, 0.3) * 26 + 10, 0, 0],
    Front_L: [wave(t) * -44, 0, 0],
    Front_R: [wave(t, 1, 0.1) * -44, 0, 0],
    Back_L: [wave(t, 1, 0.5) * -42, 0, 0],
    Back_R: [wave(t, 1, 0.6) * -42, 0, 0],
    ...sides('FrontFoot', [Math.max(0, wave(t, 1, 0.75)) * 34, 0, 0]),
    ...sides('BackFoot', [Math.max(0, wave(t, 1, 0.25)) * 34, 0, 0]),
  });
  clip(body, 'Run', stride, run, { loop: true });
  // Reuses the run, so a change to the gait shows in both clips; only the head gets a motion of
  // its own on top.
  clip(
    body,
    'Escape',
    stride * 0.75,
    together(run, (t) => ({ Head: [-14, wave(t) * 18, 0] })),
    { loop: true },
  );
}

/** Digs in, swells, and is pushed back by the shot. */
const shot = (tall: number) =>
  keyed(
    [0, REST],
    [
      0.3,
      {
        Body: { turn: [7, 0, 0], move: [0, -0.1 * tall, 0.04 * tall], scale: [1.05, 0.97, 1.03] },
        Head: [8, 0, 0],
        Jaw: { turn: [0, 0, 0] },
        Gun: { turn: [-6, 0, 0] },
        Barrel: { scale: [1.1, 1.1, 0.82] },
        ...sides('Front', [0, 0, 9]),
        ...sides('Back', [0, 0, 9]),
      },
      'out',
    ],
    [
      0.47,
      {
        Body: { turn: [8, 0, 0], move: [0, -0.13 * tall, 0.06 * tall], scale: [1.09, 0.95, 1.04] },
        Barrel: { scale: [1.2, 1.2, 0.7] },
      },
    ],
    [
      0.52,
      {
        Body: { turn: [-20, 0, 0], move: [0, 0.06 * tall, -0.26 * tall], scale: [0.95, 1.06, 0.96] },
        Head: [-20, 0, 0],
        Jaw: [36, 0, 0],
        Gun: { turn: [-20, 0, 0], move: [0, 0, -0.08 * tall] },
        Barrel: { scale: [0.94, 0.94, 1.2] },
        Tail: [30, 0, 0],
        ...sides('Front', [-30, 0, 4]),
        ...sides('Back', [16, 0, 4]),
      },
      'out',
    ],
    [
      0.7,
      {
        Body: { turn: [4, 0, 0], move: [0, -0.05 * tall, -0.08 * tall], scale: 1 },
        Gun: { turn: [3, 0, 0] },
        Barrel: {},
        ...sides('Front', [0, 0, 3]),
      },
    ],
    [1, REST],
  );

/** Short kicks while the barrels turn on, for those that shoot without a pause. */
const burst = (tall: number) =>
  together(
    keyed(
      [0, { Body: {}, Head: {}, Gun: {} }],
      [0.42, { Body: { turn: [2, 0, 0], move: [0, -0.02 * tall, 0] }, Gun: { turn: [1, 0, 0] } }],
      [
        0.54,
        {
          Body: { turn: [-5, 0, 0], move: [0, 0, -0.07 * tall] },
          Head: [-7, 0, 0],
          Gun: { turn: [-7, 0, 0], move: [0, 0, -0.05 * tall] },
        },
        'out',
      ],
      [1, { Body: {}, Head: {}, Gun: {} }],
    ),
    keyed([0, { Barrel: [0, 0, 0] }], [1, { Barrel: [0, 0, 120] }, 'linear' satisfies Easing]),
  );

/** Crouches, leaps with open jaws and snaps. */
const pounce = (tall: number) =>
  trailing(
    keyed(
      [0, REST],
      [
        0.28,
        {
          Body: { turn: [-9, 0, 0], move: [0, -0.17 * tall, -0.24 * tall], scale: [1.03, 0.95, 0.97] },
          Head: [10, 0, 0],
          Jaw: [6, 0, 0],
          Tail: [-20, 0, 0],
          ...sides('Front', [-26, 0, 6]),
          ...sides('Back', [-30, 0, 6]),
          ...sides('BackFoot', [34, 0, 0]),
        },
        'out',
      ],
      [0.36, { Body: { turn: [-10, 0, 0], move: [0, -0.19 * tall, -0.27 * tall] } }],
      [
        0.5,
        {
          Body: { turn: [-14, 0, 0], move: [0, 0.3 * tall, 0.46 * tall], scale: [0.98, 1, 1.07] },
          Head: [-14, 0, 0],
          Jaw: [58, 0, 0],
          Tail: [36, 0, 0],
          ...sides('Front', [-76, 0, 8]),
          ...sides('Back', [44, 0, 0]),
          ...sides('BackFoot', [0, 0, 0]),
        },
        'in',
      ],
      [
        0.58,
        {
          Body: { turn: [14, 0, 0], move: [0, -0.08 * tall, 0.44 * tall] },
          Head: [22, 0, 0],
          Jaw: [0, 0, 0],
          ...sides('Front', [-12, 0, 6]),
          ...sides('Back', [-8, 0, 0]),
        },
        'in',
      ],
      [0.68, { Body: { turn: [12, 0, 0], move: [0, -0.1 * tall, 0.4 * tall] }, Head: [18, 16, 0] }],
      [1, REST],
    ),
    { Tail: 0.06 },
  );
