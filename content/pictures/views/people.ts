/*
 * Sets up single figures that talk to the player, each alone and without a sky, so the picture
 * stays clear around them.
 */
import type { View } from './View';

/** Those who speak to the player. */
export const people: Record<string, View> = {
  guide: {
    width: 360,
    height: 500,
    camera: { from: [-0.9, 1.1, 3.6], to: [0.02, 0.97, 0], lens: 25.5 },
    models: ['characters/people'],
    build(scene) {
      scene.put('Npc_04', [0, 0, 0], -6, 1, {
        Arm_L: [-20, 0, 92],
        Forearm_L: [0, 0, 34],
        Arm_R: [0, 0, -16],
        Forearm_R: [-50, 0, 30],
        Head: [-2, 4, -6],
      });
    },
  },
  adviser: {
    width: 240,
    height: 300,
    camera: { from: [0.9, 1.1, 3.6], to: [0, 0.92, 0], lens: 26 },
    models: ['characters/people'],
    build(scene) {
      scene.put('Npc_04', [0, 0, 0], 10, 1, { Arm_R: [-30, 0, -40], Forearm_R: [-70, 0, -20], Head: [-4, -6, 8] });
    },
  },
  merchant: {
    width: 240,
    height: 270,
    camera: { from: [-0.8, 1.2, 3.4], to: [0, 1.04, 0], lens: 27 },
    models: ['buildings/visitors'],
    // With the 180 that `put` adds, this makes 352, only eight degrees from the model's own
    // direction. `void` drops the returned actor.
    build: (scene) => void scene.put('Npc_01', [0, 0, 0], 172),
  },
};
