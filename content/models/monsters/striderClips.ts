/*
 * Gives a strider its clips for standing, attack, hit, death, run and escape. Motions are
 * functions of the clip's progress t or key tables made by keyed; together combines several of
 * them, and clip puts the result on the body under a name. The flies flag swaps walking for
 * hovering and flapping. Bone names must match those that striderBones makes.
 */
import { clip, keyed, type ModelNode, type Motion, sides, together, trailing, wave } from '../kit';
import { animateHit } from './monster';

interface StriderMoves {
  /**
   * Length of the Attack clip. Its keys are fractions of this, so the recoil at 0.52 falls at
   * 0.468 when blow is 0.9.
   */
  blow: number;
  /**
   * Length of one Run loop. Escape takes 0.7 of it: 0.5 gives 0.35.
   */
  stride: number;
  /**
   * Factor on the body's vertical and forward moves; angles and scales ignore it.
   */
  tall: number;
  flies?: boolean;
}

/**
 * The pose Attack starts from and returns to. It names each bone the key tables touch, so none
 * lacks a value at time 0.
 */
const REST = {
  Body: {},
  Gun: {},
  ...sides('Wing', [0, 0, 0]),
  ...sides('Leg', [0, 0, 0]),
  ...sides('Shin', [0, 0, 0]),
  ...sides('Foot', [0, 0, 0]),
};

export function animateStrider(body: ModelNode, { blow, stride, tall, flies = false }: StriderMoves) {
  // wide is the swing in degrees, turns the beats per clip. The counts used are whole, so a loop
  // ends in the pose it began with.
  const flap = (turns: number, wide: number) => (t: number) =>
    sides('Wing', [0, wave(t, turns, 0.1) * wide * 0.3, wave(t, turns) * wide]);
  const hover: Motion = (t) => ({
    Body: { move: [wave(t) * 0.05, wave(t, 2) * 0.07 * tall, 0] },
    ...sides('Leg', [24 + wave(t, 2, 0.2) * 10, 0, 0]),
    ...sides('Shin', [20 + wave(t, 2, 0.3) * 10, 0, 0]),
  });
  // Looks here and there in quick turns, as birds do.
  const look = keyed(
    [0, { Body: [0, 0, 0] }],
    [0.1, { Body: [3, 20, 5] }, 'back'],
    [0.4, { Body: [2, 20, 5] }],
    [0.5, { Body: [-3, -16, -7] }, 'back'],
    [0.8, { Body: [-2, -16, -7] }],
    [0.9, { Body: [0, 0, 0] }, 'back'],
    [1, { Body: [0, 0, 0] }],
  );
  // The extra -0.02 * tall keeps the body from rising above its rest height: with wave between -1
  // and 1 it moves from -0.04 * tall to 0, while the shins go from 6 degrees to 0 along with it.
  const breathe: Motion = (t) => ({
    Body: {
      move: [0, wave(t, 2) * 0.02 * tall - 0.02 * tall, 0],
      scale: [1 + wave(t, 2) * 0.015, 1 - wave(t, 2) * 0.02, 1 + wave(t, 2) * 0.015],
    },
    Gun: [wave(t, 2, 0.2) * 5, 0, wave(t, 1, 0.1) * 4],
    ...sides('Shin', [wave(t, 2) * -3 + 3, 0, 0]),
  });
  clip(body, 'Stand1', 2, together(look, breathe, flies ? together(flap(12, 36), hover) : flap(2, 7)), { loop: true });
  // Takes a deep breath, sinks back and is thrown by its own shot.
  clip(
    body,
    'Attack',
    blow,
    together(
      keyed(
        [0, REST],
        [
          0.34,
          {
            Body: { turn: [-8, 0, 0], move: [0, -0.1 * tall, -0.1 * tall], scale: [1.09, 1.09, 1.1] },
            Gun: { turn: [-6, 0, 0], scale: [1.14, 1.14, 0.84] },
            ...sides('Wing', [0, 0, 30]),
            ...sides('Leg', [-14, 0, 3]),
            ...sides('Shin', [22, 0, 0]),
          },
          'out',
        ],
        [
          0.47,
          {
            Body: { turn: [2, 0, 0], move: [0, -0.11 * tall, -0.08 * tall], scale: [1.11, 1.11, 1.12] },
            Gun: { turn: [0, 0, 0], scale: [1.18, 1.18, 0.78] },
          },
        ],
        [
          0.52,
          {
            Body: { turn: [-24, 0, 0], move: [0, 0.07 * tall, -0.26 * tall], scale: [0.92, 0.94, 0.9] },
            Gun: { turn: [-16, 0, 0], scale: [0.9, 0.9, 1.3] },
            ...sides('Wing', [0, 0, -34]),
            ...sides('Leg', [10, 0, 3]),
            ...sides('Shin', [-6, 0, 0]),
          },
          'out',
        ],
        [0.72, { Body: { turn: [6, 0, 0], move: [0, -0.04 * tall, 0.02 * tall], scale: [1.03, 0.98, 1.03] }, Gun: {} }],
        [1, REST],
      ),
      flies ? flap(9, 30) : () => ({}),
    ),
  );
  animateHit(body, REST, {
    Body: { turn: [-28, 22, 14], move: [0, 0.05 * tall, -0.22 * tall], scale: [1.08, 0.9, 1.08] },
    Gun: [-24, 0, 0],
    ...sides('Wing', [0, 0, 56]),
    Leg_L: [-26, 0, 0],
    Leg_R: [12, 0, 0],
  });
  // Spins round itself, drops on its back and lets its feet twitch.
  const ground = -body.find('Body').position.y;
  // ground cancels the height of the Body bone, so the keys can place the fallen body from the
  // floor up: at a height of 0.82 and tall 0.8 the last move is -0.82 + 0.248 = -0.572. The yaw
  // stays at 360 after the spin, as a return to 0 would turn the body back round.
  clip(
    body,
    'Die',
    1.2,
    trailing(
      keyed(
        [0, REST],
        [
          0.3,
          {
            Body: { turn: [-14, 180, 16], move: [0, 0.22 * tall, 0] },
            ...sides('Wing', [0, 0, 50]),
            ...sides('Leg', [-20, 0, 10]),
          },
          'out',
        ],
        [
          0.55,
          {
            Body: { turn: [-84, 360, 0], move: [0, ground + 0.3 * tall, -0.2 * tall], scale: [1.1, 1.1, 0.86] },
            Gun: [-10, 0, 0],
            ...sides('Wing', [0, 0, 70]),
            ...sides('Leg', [-30, 0, 10]),
            ...sides('Shin', [40, 0, 0]),
          },
          'in',
        ],
        [0.66, { Body: { turn: [-80, 360, 8], move: [0, ground + 0.44 * tall, -0.2 * tall], scale: 1 } }, 'out'],
        [
          0.76,
          {
            Body: { turn: [-88, 360, 10], move: [0, ground + 0.3 * tall, -0.2 * tall], scale: [1.05, 1.05, 0.93] },
            Leg_L: [-14, 0, 8],
            Leg_R: [-44, 0, -8],
          },
          'in',
        ],
        [
          0.86,
          {
            Body: { turn: [-88, 360, 10], move: [0, ground + 0.31 * tall, -0.2 * tall], scale: 1 },
            Leg_L: [-48, 0, 8],
            Leg_R: [-20, 0, -8],
          },
        ],
        [
          1,
          {
            Body: { turn: [-88, 360, 10], move: [0, ground + 0.31 * tall, -0.2 * tall], scale: 1 },
            ...sides('Wing', [0, 0, 84]),
            ...sides('Leg', [-16, 0, 16]),
            ...sides('Shin', [56, 0, 0]),
          },
        ],
      ),
      { Gun: 0.05, Foot_L: 0.04, Foot_R: 0.04 },
    ),
  );
  // The legs swing in opposition, each between -50 and 34 degrees. Math.max lets a shin bend one
  // way only, and the offsets -0.25 and 0.25 lie half a cycle apart, so one knee bends while the
  // other is straight. Math.abs lifts the body twice per cycle, once for each step.
  const walk: Motion = (t) => ({
    Body: {
      turn: [13 + wave(t, 2) * 5, wave(t) * 6, wave(t) * 7],
      move: [0, Math.abs(wave(t, 1, 0.1)) * 0.12 * tall - 0.05 * tall, 0],
    },
    Gun: [wave(t, 2, 0.2) * -10 - 6, 0, 0],
    Leg_L: [wave(t) * -42 - 8, 0, 0],
    Leg_R: [wave(t) * 42 - 8, 0, 0],
    Shin_L: [Math.max(0, wave(t, 1, -0.25)) * 48, 0, 0],
    Shin_R: [Math.max(0, wave(t, 1, 0.25)) * 48, 0, 0],
    Foot_L: [wave(t, 1, -0.1) * 26, 0, 0],
    Foot_R: [wave(t, 1, 0.4) * 26, 0, 0],
    ...sides('Wing', [0, 0, 24 + wave(t, 2) * 18]),
  });
  const fly = together(hover, flap(4, 40), (t) => ({
    Body: [26 + wave(t) * 3, 0, wave(t) * 6],
    ...sides('Leg', [26, 0, 0]),
  }));
  clip(body, 'Run', stride, flies ? fly : walk, { loop: true });
  clip(body, 'Escape', stride * 0.7, together(flies ? fly : walk, flap(3, 44)), { loop: true });
}
