/*
 * Describes a set of small scenes as views: camera, sky, needed models and a function that puts
 * the actors in place. Nothing is painted here; takeView calls `build` with an empty Diorama
 * later. The scenes share their size, sky and models through one helper, and borrow floors, poses
 * and whole buildings from the station module.
 */
import { sky } from '../../scenes/sky/recipes/Mian';
import type { Diorama } from './Diorama';
import type { Camera } from './paintBackdrop';
import { castle, cheering, FLOOR, furnish, STATION, waving } from './station';
import type { View } from './View';

/**
 * The number picks one of the first three planets of the sky and also the seed: 2 gives the third
 * planet and seed 32. `more` comes last and so wins over everything set here. Models of a family
 * missing from the list would not be a declared need of the build step.
 */
const share = (camera: Camera, planet: number, build: (scene: Diorama) => void, more: Partial<View> = {}): View => ({
  width: 500,
  height: 400,
  camera,
  sky: { ...sky, seed: planet + 30, planets: [{ ...sky.planets[planet % 3], at: [0.34, 0.2, -1], radius: 9 }] },
  models: [...STATION, 'monsters/brutes', 'characters/firstPerson', 'characters/skins'],
  build,
  ...more,
});

/** Pictures that players send to their friends. */
export const shares: Record<string, View> = {
  share1: share({ from: [-3, 3.4, 11], to: [0.3, 1, 0], lens: 38 }, 0, (scene) => {
    furnish(scene);
    scene.put('Man', [-1.4, 0, 2.9], 8, 1, waving);
    scene.put('Woman', [0.6, 0, 2.6], -12, 1, cheering);
  }),
  share2: share({ from: [-1.8, 1.8, 5.6], to: [0.3, 1, 0], lens: 38 }, 1, (scene) => {
    scene.floor(['aaaaaa', 'aaaaaa', 'aaaaaa', '.aaaa.'], FLOOR);
    scene.put('Woman', [-0.8, 0, 1], -20, 1, { Arm_R: [-80, 0, -20], Forearm_R: [-30, 0, 0] }).hold('Weapon01');
    scene.put('Monster5', [1.3, 0, -0.8], -40);
  }),
  share3: share({ from: [-3.4, 3.2, 9.4], to: [0.1, 1.9, 0], lens: 38 }, 1, (scene) => {
    castle(scene);
    scene.put('Man', [0.1, 0, 1.8], -20, 1, cheering);
  }),
  share4: share({ from: [-1.8, 1.2, 9], to: [0.2, 2.1, 0], lens: 38 }, 0, (scene) => {
    scene.floor(['.aaaaa.', 'aaaaaaa', 'aaaaaaa', 'aaaaaaa'], FLOOR);
    scene.put('Huojian', [0.6, 0, -0.8]);
    scene.put('Man', [-1.6, 0, 1.4], 24, 1, { Arm_L: [0, 0, 120], Head: [-16, -20, 0] });
  }),
  share5: share(
    { from: [-1.7, 2.5, 6.6], to: [0.1, 1.95, 0], lens: 38 },
    0,
    (scene) => {
      // The figures stand at 0.9 instead of 0 because the ground of the ruins lies at that height;
      // no floor is laid, as `place` brings its own meshes, and its own sky too.
      scene.put('Monster8', [1.3, 0.9, -1], -24, 0.8);
      scene.put('Man', [-0.9, 0.9, 1.4], 10, 1, { Arm_R: [-90, 0, -20], Forearm_R: [-10, 0, 0] }).hold('Weapon07');
    },
    { place: 'Ruins2' },
  ),
  share6: share({ from: [-1.6, 2, 6], to: [0.1, 0.85, 0], lens: 36 }, 2, (scene) => {
    scene.floor(['bbbbbb', 'bbbbbb', 'bbbbbb', 'bbbbbb'], FLOOR);
    for (const x of [-2, 0, 2]) {
      scene.put('Culture', [x, 0, -1]);
      // Same x and z as the Culture below, raised by 0.85 to stand on it.
      scene.put('Flowers_01', [x, 0.85, -1]);
    }
    scene.put('Potted1', [1.4, 0, 0.4]);
    scene.put('Woman', [-0.3, 0, 1], 6, 1, waving);
  }),
  share7: share({ from: [-0.6, 1.6, 7], to: [0, 0.85, 0], lens: 34 }, 0, (scene) => {
    scene.floor(['aaaaaaa', 'aaaaaaa', 'aaaaaaa'], FLOOR);
    const friends = ['Npc_09', 'Npc_12', 'Man', 'Woman', 'Npc_13'];
    for (const [index, friend] of friends.entries()) {
      // Five friends get x from -1.9 to 1.9. Even indexes stand nearer at z 0.7 and cheer, odd
      // ones stand back at 0.2 and wave; the turn runs from 12 through 0 to -12, so the row is
      // symmetrical.
      const place = [(index - 2) * 0.95, 0, index % 2 ? 0.2 : 0.7] as const;
      scene.put(friend, place, (2 - index) * 6, 1, index % 2 ? waving : cheering);
    }
  }),
  icon: {
    ...share(
      { from: [-0.7, 1.15, 3.2], to: [0, 1.04, 0], lens: 24 },
      0,
      (scene) => void scene.put('Man', [0, 0, 0], 4, 1, waving),
    ),
    width: 512,
    height: 512,
  },
};
