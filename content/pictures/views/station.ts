/*
 * Holds the building blocks of the station scenes and the views made from them. The floor letters,
 * poses and model list are shared with other view modules, and furnish and castle fill a Diorama
 * that the caller hands in, so a view calls one of them and then adds its own figures. Each view
 * is only data and a build function until takeView paints it.
 */
import { sky } from '../../scenes/sky/recipes/Mian';
import type { Diorama } from './Diorama';
import type { View } from './View';

/**
 * Names of model families. Each becomes a need `models/...` of the view's build step, so a scene
 * that puts something from another family has to add that family to its own list.
 */
export const STATION = [
  'buildings/blocks',
  'buildings/machines',
  'buildings/landmarks',
  'buildings/defence',
  'buildings/plants',
  'buildings/workbenches',
  'characters/people',
  'floats/floats',
];
/**
 * The letters used in the rows given to scene.floor; the dot in those rows has no entry here.
 */
export const FLOOR = { a: 'Block1', b: 'Block12', l: 'Block8' };
/**
 * Three angles for each part that is moved. `as const` keeps them as fixed triples instead of
 * arrays of any length.
 */
export const waving = { Arm_L: [0, 0, 100], Forearm_L: [0, 0, 30], Head: [-4, -8, 6] } as const;
/**
 * The right side mirrors the left by the opposite sign of the third angle.
 */
export const cheering = {
  Arm_L: [0, 0, 112],
  Arm_R: [0, 0, -112],
  Forearm_L: [0, 0, 20],
  Forearm_R: [0, 0, -20],
  Head: [-10, 0, 0],
} as const;

/** A station as it may look after some days. */
export function furnish(scene: Diorama) {
  scene.floor(
    [
      '...aaaaaa....',
      '..aaaaaaaaa..',
      'aaabbbbbaaaaa',
      'aaabblbbaaaaa',
      'aaabbbbbaaaaa',
      '.aaaaaaaaaaa.',
      '.aaaaaaaaaaa.',
      '..aaaa..aaa..',
    ],
    FLOOR,
  );
  scene.put('Tuteng', [-1, 0, -1], 180);
  scene.put('Huojian', [4, 0, -1]);
  // The index serves as x: the four blocks stand at -5, -4, -3 and -2. The next line sets a second
  // row on top of them at height 1.
  for (const [x, block] of ['Block12', 'Window1', 'Window2', 'Block12'].entries()) scene.put(block, [x - 5, 0, -3]);
  for (const [x, block] of ['Block12', 'Block11', 'Block11', 'Block12'].entries()) scene.put(block, [x - 5, 1, -3]);
  scene.put('Tooltable', [-4, 0, 0], 20);
  scene.put('Furnace', [-5, 0, -1], 30);
  scene.put('Potted1', [1, 0, 1]);
  scene.put('Culture', [-5, 0, 1]);
  // Stands on the Culture placed just before, at the same x and z.
  scene.put('Flowers_01', [-5, 0.85, 1]);
  scene.put('Engine', [1, 0, -3]);
  scene.put('MachineGun', [0, 0, -4], 200);
  scene.put('Chest', [2, 0, 0], -20);
}

export function castle(scene: Diorama) {
  scene.floor(['bbbbbbb', 'bbbbbbb', 'bbbbbbb', 'bbbbbbb', 'bbbbbbb', 'bbbbbbb'], FLOOR);
  for (const x of [-2, 2]) {
    // Two towers of four blocks at heights 0 to 3, with the window third from below; the smaller
    // Block8 at height 4 crowns each.
    for (let y = 0; y < 4; y++) scene.put(y === 2 ? 'Window1' : 'Block9', [x, y, -1]);
    scene.put('Block8', [x, 4, -1], 0, 0.7);
    scene.put('Potted1', [x, 0, 1]);
  }
  // The wall between the towers, two blocks high. Its crown at height 2 leaves out the middle, x =
  // 0.
  for (const x of [-1, 0, 1]) {
    scene.put(x === 0 ? 'Block11' : 'Block1', [x, 0, -1]);
    scene.put('Window2', [x, 1, -1]);
    if (x !== 0) scene.put('Block8', [x, 2, -1]);
  }
}

export const station: Record<string, View> = {
  station: {
    width: 1600,
    height: 900,
    camera: { from: [-1.6, 2.5, 10.4], to: [0.5, 0.72, 0], lens: 38 },
    sky: {
      ...sky,
      planets: [
        { ...sky.planets[0], at: [0.62, 0.1, -1], radius: 11.5 },
        { ...sky.planets[2], at: [-0.5, 0.16, -1], radius: 3.2 },
      ],
    },
    models: STATION,
    build(scene) {
      furnish(scene);
      scene.put('Man', [-2.4, 0, 2.9], 8, 1, waving);
      scene.put('Woman', [2.7, 0, 2.6], -20, 1, { Arm_R: [0, 0, -34], Head: [0, 10, 0] });
      scene.put('Float5', [-6.2, 2.2, 1], 30, 0.8);
      scene.put('Float12', [7, 2.2, 0.4], 70, 0.8);
      scene.put('Float9', [-8, 3.4, -6], 10, 0.9);
    },
  },

  /** Behind the star map. */
  heavens: {
    width: 1334,
    height: 750,
    camera: { from: [0, 0, 0], to: [0.4, -0.1, 1], lens: 55 },
    sky: { ...sky, seed: 33, planets: [] },
    models: [],
    // No actors and no models: the sky is the whole picture, and the build step needs no model
    // family.
    build() {},
  },

  // The two ways to play
  survive: {
    width: 440,
    height: 420,
    camera: { from: [-1.6, 1.7, 5.4], to: [0.25, 0.95, 0], lens: 36 },
    sky: { ...sky, planets: [{ ...sky.planets[0], at: [0.3, 0.16, -1], radius: 6 }] },
    models: [...STATION, 'monsters/brutes', 'characters/firstPerson'],
    build(scene) {
      scene.floor(['..aaaa', 'aaaaaa', 'aaaaaa', 'aaaaaa', '.aaaa.'], FLOOR);
      scene
        .put('Man', [-0.75, 0, 1.1], -28, 1, { Arm_R: [-80, 0, -20], Forearm_R: [-30, 0, 0], Head: [0, 10, 0] })
        .hold('Weapon09');
      scene.put('Monster1', [1.35, 0, -0.9], -42, 0.95);
      scene.put('Furnace', [-2, 0, 0.4]);
    },
  },
  create: {
    width: 440,
    height: 420,
    camera: { from: [-3.4, 3.2, 9.4], to: [0.1, 1.9, 0], lens: 36 },
    sky: { ...sky, seed: 4, planets: [{ ...sky.planets[1], at: [0.4, 0.1, -1], radius: 9 }] },
    models: STATION,
    build(scene) {
      castle(scene);
      scene.put('Woman', [0.1, 0, 1.8], -20, 1, waving);
    },
  },
};
