/*
 * Holds the movements of a full figure as functions that turn a time from 0 to 1 into a pose,
 * keyed by bone name, and attaches the requested ones to a model. A pose entry is either a bare
 * triple of angles or an object with turn, move and scale. Looping movements are built from waves,
 * and one-shot movements from keyed poses that start and end at a shared rest pose. The bone names
 * must match those of the skeleton, and the length in seconds is kept apart from the motion, so a
 * clip can be slowed without touching its poses.
 */
import { clip, keyed, type ModelNode, type Motion, type Pose, sides, together, trailing, wave } from '../kit';

/**
 * Keeps the positive half of a wave and flattens the rest to 0, so -0.3 gives 0 and 0.7 stays 0.7.
 * Feeding it a wave and its negative makes two limbs take turns.
 */
const deep = (value: number) => Math.max(0, value);

/** Closes the eyes for a moment. */
const blink: (...moments: number[]) => Motion =
  (...moments) =>
  (t) => {
    // Distance to the nearest blink, in shares of the clip. With moments 0.3 and 0.36, t 0.31 is
    // 0.01 away and shuts the eyes to 0.12, t 0.32 gives 0.55, and t 0.33 is open again, so the
    // two blinks stay apart. The distance does not wrap round the loop, so a moment close to 0 or
    // 1 would be cut off. Without moments the minimum is Infinity and the eyes stay open.
    const near = Math.min(...moments.map((moment) => Math.abs(t - moment)));
    return { Eyes: { scale: [1, near < 0.014 ? 0.12 : near < 0.028 ? 0.55 : 1, 1] } };
  };

/**
 * `turns` is the number of breaths in one pass of the clip: 2 in the 3.2 s of Stand is one every
 * 1.6 s, while Sit takes one in 2.4 s. Keep it whole, or the chest jumps where the loop closes.
 */
const breath =
  (turns: number): Motion =>
  (t) => ({
    Chest: {
      turn: [wave(t, turns) * 1.4, 0, 0],
      scale: [1 + wave(t, turns) * 0.008, 1 + wave(t, turns) * 0.012, 1 + wave(t, turns) * 0.014],
    },
    Hips: { move: [0, wave(t, turns, 0.1) * 0.006, 0] },
  });

/**
 * One entry of the table. Everything except `seconds` and `motion` is handed on as options when
 * the clip is attached.
 */
interface FigureMove {
  seconds: number;
  /**
   * Left out for movements that play once.
   */
  loop?: boolean;
  motion: Motion;
}

/**
 * Where one-shot movements begin and end. The forearms are bent by -12, the same value Stand
 * swings around, which keeps the change between them small. The eyes are not listed, so a movement
 * that closes them has to open them again itself, as Hit does at 0.62.
 */
const REST: Pose = {
  Hips: {},
  Chest: {},
  Head: {},
  Tail: {},
  ...sides('Arm', [0, 0, 0]),
  ...sides('Forearm', [-12, 0, 0]),
  ...sides('Leg', [0, 0, 0]),
  ...sides('Shin', [0, 0, 0]),
};

/**
 * `satisfies` checks each entry but keeps the literal keys, from which the type of clip names is
 * derived. In Operation the factors 1 and 0.15 swap at half time: first the left arm reaches down
 * to -46 - 12 = -58 while the right gets no further than -47.8, then the roles change.
 */
const clips = {
  Stand: {
    seconds: 3.2,
    loop: true,
    motion: together(breath(2), blink(0.3, 0.36, 0.8), (t) => ({
      Hips: { turn: [0, wave(t) * 2.5, wave(t) * 1.2], move: [wave(t) * 0.012, 0, 0] },
      Head: [wave(t, 2, 0.2) * 1.6 - 1, wave(t, 1, 0.15) * 7, wave(t, 1, 0.1) * 2.5],
      Tail: [wave(t, 2, 0.35) * 4, 0, wave(t, 1, 0.3) * -5],
      ...sides('Arm', [wave(t, 2, 0.2) * 2.5, 0, wave(t, 2, 0.1) * 2 - 6]),
      ...sides('Forearm', [-12 + wave(t, 2, 0.3) * 3, 0, 0]),
      Leg_L: [0, 0, wave(t) * -1.2 + 1],
      Leg_R: [0, 0, wave(t) * -1.2 - 1],
    })),
  },
  Run: {
    seconds: 0.56,
    loop: true,
    motion: trailing(
      (t) => {
        // Drives legs and arms in opposition. At stride 1 the left leg is at -54 and the right at
        // 38, while the left arm is at 52 and the right at -52, so each arm swings against the leg
        // on its own side.
        const stride = wave(t);
        // A quarter turn off the stride, so a knee folds during the swing and not at its end. The
        // positive half bends the left shin, from 8 up to 82, and the negative half the right.
        const recover = wave(t, 1, -0.25);
        // The absolute value gives two rises per cycle, one for each foot. It carries the hips
        // from -0.035 up to 0.02.
        const step = Math.abs(wave(t, 1, 0.1));
        return {
          Hips: { turn: [7, stride * -9, 0], move: [0, step * 0.055 - 0.035, 0] },
          Chest: [5, stride * 16, 0],
          Head: [-9 + step * 3, stride * -8, 0],
          Tail: [-34 + step * 16, 0, stride * 9],
          Leg_L: [stride * -46 - 8, 0, 0],
          Leg_R: [stride * 46 - 8, 0, 0],
          Shin_L: [8 + deep(recover) * 74, 0, 0],
          Shin_R: [8 + deep(-recover) * 74, 0, 0],
          Foot_L: [deep(-recover) * 18 - 8, 0, 0],
          Foot_R: [deep(recover) * 18 - 8, 0, 0],
          Arm_L: [stride * 52, 0, 8],
          Arm_R: [stride * -52, 0, -8],
          Forearm_L: [-58 - stride * -18, 0, 0],
          Forearm_R: [-58 - stride * 18, 0, 0],
        };
      },
      { Tail: 0.14, Forearm_L: 0.06, Forearm_R: 0.06 },
      { loop: true },
    ),
  },
  // Bent over a desk: the hands take turns on the switches, the head follows them.
  Operation: {
    seconds: 1.6,
    loop: true,
    motion: together(blink(0.48), (t) => ({
      Hips: { turn: [5, wave(t) * 3, 0], move: [0, -0.012, -0.02] },
      Chest: [9 + wave(t, 2) * 1.5, wave(t) * 5, 0],
      Head: [4 + wave(t, 2, 0.1) * 4, wave(t, 1, 0.06) * 12, 0],
      Tail: [-8, 0, wave(t, 1, 0.25) * 6],
      Arm_L: [-46 - deep(wave(t, 4)) * 12 * (t < 0.5 ? 1 : 0.15), -8, 6],
      Arm_R: [-46 - deep(wave(t, 4, 0.5)) * 12 * (t < 0.5 ? 0.15 : 1), 8, -6],
      Forearm_L: [-42 + deep(wave(t, 4)) * 16 * (t < 0.5 ? 1 : 0.15), 0, 0],
      Forearm_R: [-42 + deep(wave(t, 4, 0.5)) * 16 * (t < 0.5 ? 0.15 : 1), 0, 0],
      Leg_L: [-7, 0, 3],
      Leg_R: [-3, 0, -3],
    })),
  },
  // On a seat, hands at the controls.
  Sit: {
    seconds: 2.4,
    loop: true,
    motion: together(breath(1), blink(0.42, 0.9), (t) => ({
      Hips: { turn: [-4, 0, 0], move: [0, -0.075, -0.06] },
      Head: [3 + wave(t, 2, 0.1) * 2, wave(t, 1, 0.1) * 9, wave(t) * 2],
      Tail: [wave(t, 2, 0.3) * 4, 0, wave(t, 1, 0.3) * 5],
      Arm_L: [-48 + wave(t, 1, 0.2) * 5, -4, 4],
      Arm_R: [-48 - wave(t, 1, 0.2) * 5, 4, -4],
      ...sides('Forearm', [-34, 0, 0]),
      ...sides('Leg', [-82, 0, 7]),
      ...sides('Shin', [80, 0, 0]),
      ...sides('Foot', [4, 0, 0]),
    })),
  },
  // Two jumps for joy.
  Happy: {
    seconds: 1.5,
    motion: trailing(
      together(
        blink(0.05),
        keyed(
          [0, REST],
          [
            0.12,
            {
              Hips: { turn: [9, 0, 0], move: [0, -0.08, 0], scale: [1.05, 0.93, 1.05] },
              Head: [10, 0, 0],
              ...sides('Arm', [28, 0, 14]),
              ...sides('Leg', [-42, 0, 6]),
              ...sides('Shin', [62, 0, 0]),
            },
            'out',
          ],
          [
            0.3,
            {
              Hips: { turn: [-6, 8, 0], move: [0, 0.3, 0], scale: [0.96, 1.06, 0.96] },
              Head: [-14, 0, 6],
              Tail: [36, 0, 0],
              ...sides('Arm', [-20, 0, 142]),
              ...sides('Forearm', [-10, 0, 0]),
              ...sides('Leg', [8, 0, 14]),
              ...sides('Shin', [34, 0, 0]),
            },
            'out',
          ],
          [
            0.46,
            {
              Hips: { turn: [8, 0, 0], move: [0, -0.08, 0], scale: [1.06, 0.92, 1.06] },
              Head: [8, 0, 0],
              Tail: [-26, 0, 0],
              ...sides('Arm', [-14, 0, 96]),
              ...sides('Leg', [-42, 0, 6]),
              ...sides('Shin', [62, 0, 0]),
            },
            'in',
          ],
          [
            0.63,
            {
              Hips: { turn: [-6, -8, 0], move: [0, 0.25, 0], scale: [0.97, 1.05, 0.97] },
              Head: [-14, 0, -6],
              Tail: [34, 0, 0],
              ...sides('Arm', [-20, 0, 150]),
              ...sides('Leg', [6, 0, 14]),
              ...sides('Shin', [38, 0, 0]),
            },
            'out',
          ],
          [
            0.79,
            {
              Hips: { turn: [8, 0, 0], move: [0, -0.07, 0], scale: [1.05, 0.93, 1.05] },
              Head: [7, 0, 0],
              Tail: [-18, 0, 0],
              ...sides('Arm', [-6, 0, 54]),
              ...sides('Leg', [-38, 0, 4]),
              ...sides('Shin', [56, 0, 0]),
            },
            'in',
          ],
          [1, { ...REST, ...sides('Arm', [0, 0, -4]) }, 'back'],
        ),
      ),
      { Tail: 0.05, Forearm_L: 0.03, Forearm_R: 0.03 },
    ),
  },
  // Thrown back, arms up before the face.
  Hit: {
    seconds: 0.7,
    motion: keyed(
      [0, { ...REST, Eyes: {} }],
      [
        0.16,
        {
          Hips: { turn: [-12, 10, 0], move: [0, -0.03, -0.1] },
          Chest: [-16, 8, 0],
          Head: [-18, 14, 8],
          Tail: [30, 0, 0],
          Eyes: { scale: [1.1, 0.14, 1] },
          ...sides('Arm', [-70, -24, 20]),
          ...sides('Forearm', [-84, 0, 0]),
          Leg_R: [18, 0, 0],
          Leg_L: [-14, 0, 0],
        },
        'out',
      ],
      [
        0.5,
        {
          Hips: { turn: [4, 4, 0], move: [0, -0.03, -0.04] },
          Chest: [10, 4, 0],
          Head: [12, 0, 0],
          Eyes: { scale: [1.1, 0.14, 1] },
          ...sides('Arm', [-64, -24, 20]),
        },
      ],
      [0.62, { Eyes: {} }],
      [1, REST, 'back'],
    ),
  },
} satisfies Record<string, FigureMove>;

/**
 * Follows the keys of the table, so a new entry can be requested by name without a change here.
 */
export type FigureClip = keyof typeof clips;

/**
 * Attaches the named clips to a figure whose bones are already below it. An empty list adds none,
 * and a repeated name is attached twice.
 */
export function addFigureClips(figure: ModelNode, names: readonly FigureClip[]) {
  for (const name of names) {
    // The annotation gives all entries one type, although some have no `loop`; `how` is then an
    // empty object.
    const { seconds, motion, ...how }: FigureMove = clips[name];
    clip(figure, name, seconds, motion, how);
  }
}
