/*
 * Sets up one large monster, at one and a half times its size, before a place of the game.
 */
import type { View } from './View';

export const festival: Record<string, View> = {
  beast: {
    width: 520,
    height: 430,
    camera: { from: [-2.6, 2.4, 8], to: [0.1, 2.6, 0], lens: 36 },
    models: ['monsters/nianshou'],
    place: 'Ruins7',
    build: (scene) => void scene.put('Nianshou', [0.1, 0.9, 0.6], -22, 1.5),
  },
};
