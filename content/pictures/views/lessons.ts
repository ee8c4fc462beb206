/*
 * Sets up small scenes that illustrate single lessons. All go through one helper, which fixes
 * size, camera and a sky without planets, so they look alike; each scene brings its own seed,
 * further model modules and a `build`. Most stand on the same deck, and the figures get their
 * meaning from joints, leans and held weapons.
 */
import { sky } from '../../scenes/sky/recipes/Mian';
import type { Diorama } from './Diorama';
import { cheering, FLOOR, STATION } from './station';
import type { View } from './View';

/**
 * The station's modules are included for each lesson; `models` needs to name only what comes on
 * top of them.
 */
const lesson = (seed: number, models: string[], build: (scene: Diorama) => void): View => ({
  width: 260,
  height: 190,
  camera: { from: [-1.5, 1.9, 6], to: [0.1, 0.72, 0], lens: 27 },
  sky: { ...sky, seed, planets: [] },
  models: [...STATION, ...models],
  build,
});

/**
 * Four by three blocks, from x -2 to 1 and z -1 to 1.
 */
const deck = ['aaaa', 'aaaa', 'aaaa'];

/** Illustrations of the survival guide, and of how a raid went. */
export const lessons: Record<string, View> = {
  fall: lesson(3, [], (scene) => {
    // The rows are seven long to push the blocks aside: they land at x -3 to -1, which leaves the
    // man at 0.75 beyond the edge.
    scene.floor(['aaa....', 'aaa....', 'aaa....'], FLOOR);
    scene
      .put('Man', [0.75, -0.5, 0.4], -10, 1, {
        ...cheering,
        Leg_L: [-40, 0, 10],
        Leg_R: [20, 0, -12],
      })
      .lean(0, 0, -16);
  }),
  oxygen: lesson(5, [], (scene) => {
    scene.floor(deck, FLOOR);
    scene.put('Tuteng', [0.9, 0, -0.8], 170, 0.62);
    scene.put('Man', [-0.8, 0, 0.4], 12, 1, { Arm_L: [0, 0, 78], Head: [0, -10, 0] });
  }),
  food: lesson(8, [], (scene) => {
    scene.floor(deck, FLOOR);
    scene.put('Furnace', [0.9, 0, -0.2], 170);
    scene.put('Culture', [-1.2, 0, -0.6]);
    // Same x and z as the `Culture`, but 0.85 higher, so the flowers sit on top of it.
    scene.put('Flowers_01', [-1.2, 0.85, -0.6]);
    scene.put('Woman', [-0.15, 0, 0.7], 6, 1, {
      Arm_L: [-30, 0, 30],
      Arm_R: [-30, 0, -30],
      Forearm_L: [-70, 0, -30],
      Forearm_R: [-70, 0, 30],
    });
  }),
  fight: lesson(11, ['monsters/striders', 'characters/firstPerson'], (scene) => {
    scene.floor(deck, FLOOR);
    scene.put('Monster10', [0.95, 0, -0.2], -50);
    // `hold` comes after `put` and takes the name of a weapon's part; the raised arm carries it
    // along.
    scene.put('Man', [-0.8, 0, 0.5], 36, 1, { Arm_R: [-96, 0, -12], Forearm_R: [-20, 0, 0] }).hold('Weapon01');
  }),
  dig: lesson(14, ['buildings/resources', 'characters/firstPerson'], (scene) => {
    scene.floor(deck, FLOOR);
    scene.put('Block17', [0.9, 0, 0]);
    scene.put('Block14', [0.2, 0, -1]);
    scene.put('Man', [-0.7, 0, 0.5], 40, 1, { Arm_R: [-120, 0, -12], Forearm_R: [-20, 0, 0] }).hold('Weapon02');
  }),
  treasure: lesson(17, [], (scene) => {
    scene.floor(deck, FLOOR);
    scene.put('Chest', [0.8, 0, 0], 165);
    scene.put('Man', [-0.7, 0, 0.4], 14, 1, cheering);
  }),
  held: lesson(20, [], (scene) => {
    scene.floor(deck, FLOOR);
    scene.put('MachineGun', [1, 0, -0.4], 190);
    scene.put('Shield', [-1.3, 0, -0.6]);
    scene.put('Man', [-0.1, 0, 0.6], 0, 1, cheering);
  }),
  ruined: lesson(23, ['monsters/brutes'], (scene) => {
    // Gaps in the rows leave holes in the floor, and the leaning parts below look broken off.
    scene.floor(['aa.a', 'a.aa', 'aaa.'], FLOOR);
    scene.put('Block1', [-0.7, 0, -0.4], 24, 0.8).lean(0, 0, 20);
    scene.put('Window1', [0.1, -0.1, 0.3], 60, 0.8).lean(24, 0, -30);
    scene.put('Monster1', [1.1, 0, -0.8], -24, 0.8);
  }),
};
