/*
 * Describes the pictures of the opening comic as views: a camera, an optional sky and a `build`
 * that sets up the models. The scenes with the player are made twice, once as a man under plain
 * names and once as a woman with `_w` added. The others show no player and exist once. Skies start
 * from one shared recipe and replace its seed and planets.
 */
import { sky } from '../../scenes/sky/recipes/Mian';
import { cheering, FLOOR, STATION } from './station';
import type { View } from './View';

/** The player as a man or as a woman, in the comic of how it all began. */
const player = (who: 'Man' | 'Woman') =>
  ({
    sleeper: {
      width: 250,
      height: 290,
      camera: { from: [0, 1, 4], to: [0, 0.82, 0], lens: 24 },
      models: ['characters/people'],
      // Bent arms and a tilted head make the pose, and `sleep` flattens the eyes. It is called
      // last, on the actor that `put` returns.
      build(scene) {
        scene
          .put(who, [0, 0, 0], 0, 1, {
            Arm_L: [-30, 0, -20],
            Arm_R: [-30, 0, 20],
            Forearm_L: [-70, 0, -60],
            Forearm_R: [-70, 0, 60],
            Head: [8, 0, 10],
          })
          .sleep();
      },
    },
    startled: {
      width: 250,
      height: 250,
      camera: { from: [0.4, 1.2, 3.4], to: [0, 0.94, 0], lens: 26 },
      models: ['characters/people'],
      // `Head` comes after the spread, so it wins over a head turn that `cheering` might bring.
      build(scene) {
        scene.put(who, [0, 0, 0], 0, 1, { ...cheering, Head: [-14, 0, 8] });
      },
    },
    drifter: {
      width: 330,
      height: 330,
      camera: { from: [-1.4, 0.5, 3.4], to: [0, 0.66, 0], lens: 32 },
      models: STATION,
      // The lean is multiplied onto the turn of -20, so it tips the body about its own axis, not
      // the scene's.
      build(scene) {
        scene
          .put(who, [0, 0, 0], -20, 1, {
            Arm_L: [0, 0, 70],
            Arm_R: [0, 0, -84],
            Forearm_R: [0, 0, -40],
            Leg_L: [-46, 0, 12],
            Shin_L: [60, 0, 0],
            Leg_R: [24, 0, -14],
            Shin_R: [36, 0, 0],
            Head: [-8, 0, 8],
          })
          .lean(0, 0, 24);
      },
    },
    awake: {
      width: 1334,
      height: 750,
      camera: { from: [-1.6, 1.9, 6.2], to: [0.35, 1.15, 0], lens: 40 },
      sky: { ...sky, seed: 21, planets: [{ ...sky.planets[0], at: [-0.5, 0.16, -1], radius: 7 }] },
      models: STATION,
      // The floor is six wide and four deep, so its letters run from x -3 to 2 and from z -2 to 1.
      // Blocks lie at y -1 and the models stand at 0.
      build(scene) {
        scene.floor(['.aaaa.', 'aaabaa', 'aaaaaa', '.aaaa.'], FLOOR);
        scene.put('Tuteng', [1, 0, -1], 170);
        scene.put(who, [-0.9, 0, 0.9], 16, 1, { Arm_R: [0, 0, -118], Forearm_R: [0, 0, -96], Head: [-4, -14, -6] });
        scene.put('Float5', [4.4, 2.2, -2], 30);
      },
    },
  }) satisfies Record<string, View>;

/**
 * Turns `sleeper` into `sleeper_w`, and so on, which keeps the two sets from overwriting each
 * other when they are joined.
 */
const asWoman = Object.entries(player('Woman')).map(([name, view]): [string, View] => [`${name}_w`, view]);

export const beginning: Record<string, View> = {
  ...player('Man'),
  ...Object.fromEntries(asWoman),
  porthole: {
    width: 477,
    height: 365,
    camera: { from: [0, 0, 0], to: [0, 0, -1], lens: 40 },
    sky: { ...sky, seed: 15, planets: [{ ...sky.planets[1], at: [0.3, -0.22, -1], radius: 10 }] },
    models: [],
    // Nothing to set up: the picture is sky alone, and the camera matters only for its direction
    // and lens.
    build() {},
  },
  emptiness: {
    width: 1334,
    height: 371,
    camera: { from: [0, 0, 0], to: [1, 0.1, -0.6], lens: 30 },
    sky: { ...sky, seed: 9, planets: [{ ...sky.planets[0], at: [1, 0.16, 0.02], radius: 4.5 }] },
    models: [],
    build() {},
  },
  adrift: {
    width: 1334,
    height: 750,
    camera: { from: [-10.5, 8.1, 17], to: [-4.9, 2, 0], lens: 38 },
    sky: {
      ...sky,
      seed: 7,
      planets: [
        { ...sky.planets[1], at: [-0.52, -0.42, -1], radius: 13 },
        { ...sky.planets[0], at: [0.42, -0.05, -1], radius: 5 },
      ],
    },
    models: STATION,
    // The `b` in the second row lands at x 0 and z -1, right below the `Tuteng`.
    build(scene) {
      scene.floor(['.aaa.', 'aabaa', 'aaaa.', '.aa..'], FLOOR);
      scene.put('Tuteng', [0, 0, -1], 180);
      scene.put('Float5', [-7, 2.5, 1], 30);
      scene.put('Float12', [-10, -1, 2], 80, 1.2);
      scene.put('Float9', [3, 3.4, -2], 10);
    },
  },
  ship: {
    width: 520,
    height: 330,
    camera: { from: [0, 0, 12], to: [0, 0, 0], lens: 22 },
    models: STATION,
    // `put` adds 180 to the turn, which makes a full circle here, so only the lean of 81 shows:
    // the model lies almost on its side.
    build(scene) {
      scene.put('Huojian', [1.75, 0.2, 0], 180).lean(0, 0, 81);
    },
  },
};
