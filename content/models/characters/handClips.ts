/*
 * Gives the first-person arms their movements: loops made of waves for idling and running, and
 * keyed poses for eating and the attacks. The camera looks along -z, so a negative z move pushes
 * an arm forward and a positive one draws it back. Times inside a clip run from 0 to 1 and are
 * stretched by its length in seconds. Most keyed clips begin and end with empty poses, which is
 * the resting position, but Attack1 ends with the arm still held out. Sway is the parent of both
 * arms, so moving it carries them together.
 */
import { clip, keyed, type ModelNode, together, wave } from '../kit';

/** How the hands idle, run, eat and attack. Angles: pitch lifts a hand, yaw turns it to the left. */
export function addHandClips(hands: ModelNode) {
  // The parts share one rhythm but have different offsets, so they do not move in step. The angles
  // stay below one degree to keep the aim looking steady.
  clip(
    hands,
    'Stand',
    1.4,
    (t) => ({
      Sway: { move: [0, wave(t) * 0.0035, 0] },
      Arm_R: [wave(t, 1, 0.12) * 0.7, 0, 0],
      Arm_L: [wave(t, 1, 0.2) * 0.9, 0, 0],
      Hand_R: [wave(t, 1, 0.25) * 0.8, 0, 0],
    }),
    { loop: true },
  );
  // Sideways sway runs once per cycle, while the absolute value makes the height bob twice,
  // between -0.014 and 0.002, once for each step. The arms oppose each other: at wave 1 the right
  // pitches to 3 and moves back by 0.03, while the left pitches to -8 and moves forward by 0.035.
  clip(
    hands,
    'Run',
    0.62,
    (t) => ({
      Sway: { move: [wave(t) * 0.013, Math.abs(wave(t, 1, 0.25)) * 0.016 - 0.014, 0], turn: [0, 0, wave(t) * -1.4] },
      Arm_R: { turn: [wave(t) * 6 - 3, wave(t) * 3, 0], move: [0, 0, wave(t) * 0.03] },
      Arm_L: { turn: [wave(t) * -8, wave(t) * 4, 0], move: [0, 0, wave(t) * -0.035] },
      Hand_R: [wave(t, 1, 0.12) * -5, 0, wave(t, 1, 0.1) * 3],
      Hand_L: [wave(t, 1, 0.12) * 7, 0, 0],
    }),
    { loop: true },
  );
  // Equal to `bite(0)`, so the arm arrives in exactly the pose it returns to between bites. `as
  // const` keeps the arrays as triples; without it they would widen to plain number lists.
  const atMouth = { turn: [7, 27, 0], move: [-0.02, 0.06, 0.13] } as const;
  // Pushes the hand further up and towards the face as `deep` grows: `bite(1)` turns to 10 and 29
  // and moves to 0.072 and 0.16. Values above 1 simply go further, as the last bite does with 1.2.
  const bite = (deep: number) =>
    ({ turn: [7 + deep * 3, 27 + deep * 2, 0], move: [-0.02, 0.06 + deep * 0.012, 0.13 + deep * 0.03] }) as const;
  // Bites fall at 0.34, 0.52 and 0.7, which is 0.51, 0.78 and 1.05 s. The hand angles of 0.26 are
  // repeated at 0.78 so that the grip holds through all three, and only then do arm and hand go
  // back.
  clip(
    hands,
    'Eat',
    1.5,
    keyed(
      [0, { Arm_R: {}, Hand_R: {}, Sway: {} }],
      [0.08, { Arm_R: { turn: [-4, 0, 0], move: [0, -0.01, 0.01] } }],
      [0.26, { Arm_R: atMouth, Hand_R: [14, 22, 26] }, 'back'],
      [0.34, { Arm_R: bite(1), Sway: { move: [0, -0.004, 0] } }, 'in'],
      [0.44, { Arm_R: bite(0), Sway: {} }],
      [0.52, { Arm_R: bite(1), Sway: { move: [0, -0.004, 0] } }, 'in'],
      [0.62, { Arm_R: bite(0), Sway: {} }],
      [0.7, { Arm_R: bite(1.2), Sway: { move: [0, -0.006, 0] } }, 'in'],
      [0.78, { Arm_R: bite(0), Hand_R: [14, 22, 26], Sway: {} }],
      [1, { Arm_R: {}, Hand_R: {} }],
    ),
  );
  // Draws back, thrusts forward and stays there: the plug leaves at the end, the beam goes on from it.
  clip(
    hands,
    'Attack1',
    0.24,
    keyed(
      [0, { Arm_R: {}, Hand_R: {}, Arm_L: {} }],
      [
        0.42,
        { Arm_R: { turn: [4, 4, 0], move: [0, 0.01, 0.075] }, Hand_R: [8, 0, 0], Arm_L: { move: [0, -0.02, 0.02] } },
        'out',
      ],
      [0.78, { Arm_R: { turn: [5, 6, 0], move: [-0.02, 0.02, -0.05] }, Hand_R: [7, -2, 0] }, 'in'],
      [
        1,
        { Arm_R: { turn: [6, 6, 0], move: [-0.02, 0.02, -0.02] }, Hand_R: [9, -2, 0], Arm_L: { move: [0.02, 0, 0] } },
        'out',
      ],
    ),
  );
  // A blow with the left hand. It draws back to z 0.09 at 0.3, strikes to -0.16 at 0.55, about
  // 0.25 s in, and is held almost still until 0.66 so that the hit can be read. The arm yaws by
  // -24, to the right, which brings the fist from its side towards the middle of the view.
  clip(
    hands,
    'Attack2',
    0.46,
    keyed(
      [0, { Arm_L: {}, Hand_L: {}, Arm_R: {}, Sway: {} }],
      [
        0.3,
        {
          Arm_L: { turn: [6, 4, 0], move: [-0.02, 0.02, 0.09] },
          Hand_L: [0, 10, 20],
          Arm_R: { move: [0, -0.01, -0.02] },
        },
        'out',
      ],
      [
        0.55,
        { Arm_L: { turn: [14, -24, 0], move: [0.05, 0.05, -0.16] }, Hand_L: [0, 20, 60], Sway: { turn: [0, -3, 0] } },
        'in',
      ],
      [0.66, { Arm_L: { turn: [14, -24, 0], move: [0.05, 0.05, -0.15] } }],
      [1, { Arm_L: {}, Hand_L: {}, Arm_R: {}, Sway: {} }],
    ),
  );
  // Up and back, then down onto what is ahead. The blow lands at 0.6 and stays there for a moment.
  clip(
    hands,
    'Attack3',
    0.56,
    keyed(
      [0, { Arm_R: {}, Hand_R: {}, Arm_L: {}, Sway: {} }],
      [
        0.34,
        {
          Arm_R: { turn: [13, -2, 0], move: [0, 0.02, 0.05] },
          Hand_R: [24, -4, -12],
          Arm_L: { turn: [4, 0, 0] },
          Sway: { turn: [1, -2, -1] },
        },
        'out',
      ],
      [0.42, { Arm_R: { turn: [14, -2, 0], move: [0, 0.025, 0.055] }, Hand_R: [28, -4, -13] }],
      [
        0.6,
        {
          Arm_R: { turn: [11, 13, 0], move: [-0.04, 0.04, -0.14] },
          Hand_R: [-50, 8, 8],
          Arm_L: { turn: [-6, 0, 0], move: [0, -0.03, 0.03] },
          Sway: { turn: [-1.5, 2.5, 1.5] },
        },
        'in',
      ],
      [0.72, { Arm_R: { turn: [9, 14, 0], move: [-0.04, 0.03, -0.12] }, Hand_R: [-54, 8, 10] }, 'out'],
      [1, { Arm_R: {}, Hand_R: {}, Arm_L: {}, Sway: {} }],
    ),
  );
  // A throw; the thing leaves the hand after 0.3 s.
  clip(
    hands,
    'Attack4',
    0.72,
    keyed(
      [0, { Arm_R: {}, Hand_R: {}, Arm_L: {}, Sway: {} }],
      [
        0.28,
        {
          Arm_R: { turn: [22, -4, 0], move: [0, 0.05, 0.1] },
          Hand_R: [40, 0, -10],
          Arm_L: { turn: [12, -8, 0], move: [0.02, 0.03, -0.05] },
          Sway: { turn: [1, -4, 0] },
        },
        'out',
      ],
      [
        0.44,
        {
          Arm_R: { turn: [16, 16, 0], move: [-0.04, 0.05, -0.17] },
          Hand_R: [-36, 0, 8],
          Arm_L: { turn: [-6, 0, 0], move: [0, -0.03, 0.04] },
          Sway: { turn: [-1, 4, 0] },
        },
        'in',
      ],
      [0.58, { Arm_R: { turn: [-3, 22, 0], move: [-0.04, 0, -0.12] }, Hand_R: [-50, 0, 12] }, 'out'],
      [1, { Arm_R: {}, Hand_R: {}, Arm_L: {}, Sway: {} }],
    ),
  );
  // Both hands come down together.
  clip(
    hands,
    'Attack5',
    0.8,
    keyed(
      [0, { Arm_R: {}, Arm_L: {}, Hand_R: {}, Hand_L: {}, Sway: {} }],
      [
        0.36,
        {
          Arm_R: { turn: [27, 4, 0], move: [0, 0.04, -0.02] },
          Arm_L: { turn: [28, -4, 0], move: [0, 0.04, -0.02] },
          Hand_R: [36, 0, 0],
          Hand_L: [30, 0, 10],
          Sway: { move: [0, 0.015, 0] },
        },
        'out',
      ],
      [
        0.56,
        {
          Arm_R: { turn: [-6, 18, 0], move: [-0.03, 0, -0.12] },
          Arm_L: { turn: [-4, -18, 0], move: [0.03, 0.01, -0.12] },
          Hand_R: [-48, 0, 10],
          Hand_L: [-20, 0, 10],
          Sway: { move: [0, -0.02, 0] },
        },
        'in',
      ],
      [
        0.68,
        {
          Arm_R: { turn: [-4, 18, 0], move: [-0.03, 0.01, -0.1] },
          Arm_L: { turn: [-2, -18, 0], move: [0.03, 0.01, -0.1] },
        },
      ],
      [1, { Arm_R: {}, Arm_L: {}, Hand_R: {}, Hand_L: {}, Sway: {} }],
    ),
  );
  // Takes aim while the beam gathers, trembling more and more; it leaves after 0.5 s and throws the arm back.
  const aimed = { turn: [5, 10, 0], move: [-0.05, 0.025, -0.02] } as const;
  // Two motions run together: the keyed aim and recoil, and a tremble laid over the right arm. The
  // aimed pose is repeated at 0.43 to hold the arm until about 0.49 s. By 0.49, or 0.56 s, the
  // kick has carried it back from z -0.02 to 0.025, and it settles into the aim again at 0.72
  // before returning to rest. A change of the length shifts these moments, so whatever is timed to
  // the shot must move with it.
  clip(
    hands,
    'Attack6',
    1.15,
    together(
      keyed(
        [0, { Arm_R: {}, Hand_R: {}, Arm_L: {}, Sway: {} }],
        [0.2, { Arm_R: aimed, Hand_R: [8, -6, -3], Arm_L: { turn: [10, -22, 0], move: [0.06, 0.05, -0.05] } }, 'back'],
        [
          0.43,
          { Arm_R: aimed, Hand_R: [8, -6, -3], Arm_L: { turn: [10, -22, 0], move: [0.06, 0.05, -0.05] }, Sway: {} },
        ],
        [
          0.49,
          {
            Arm_R: { turn: [6, 10, 0], move: [-0.05, 0.025, 0.025] },
            Hand_R: [12, -6, -3],
            Arm_L: { turn: [11, -21, 0], move: [0.06, 0.05, -0.02] },
          },
          'out',
        ],
        [0.72, { Arm_R: aimed, Hand_R: [8, -6, -3], Sway: {} }],
        [1, { Arm_R: {}, Hand_R: {}, Arm_L: {} }],
      ),
      (t) => {
        // Squared, so the tremble starts gently and swells late: at t 0.215 it is 0.25 of full
        // strength, a shake of 0.00075, and just before 0.43 it nears 0.003. From 0.43 on it is 0,
        // which leaves the recoil undisturbed. The two axes shake at different rates, 22 and 17,
        // so the hand does not slide to and fro along one line.
        const gather = t < 0.43 ? (t / 0.43) ** 2 : 0;
        return { Arm_R: { move: [wave(t, 22) * 0.003 * gather, wave(t, 17) * 0.003 * gather, 0] } };
      },
    ),
  );
}
