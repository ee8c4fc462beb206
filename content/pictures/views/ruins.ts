import type { View } from './View';

/** Each land with one of those who guard it. */
const guards: [family: string, monster: string, size: number][] = [
  ['brutes', 'Monster5', 1.1],
  ['brutes', 'Monster8', 0.85],
  ['brutes', 'Monster9', 1.1],
  ['beasts', 'Monster3', 1.1],
  ['striders', 'Monster2', 1.1],
  ['beasts', 'Monster11', 1.1],
];

/** Height of the ground there. */
const GROUND = 0.9;

export const ruins: Record<string, View> = Object.fromEntries(
  guards.map(([family, monster, size], index): [string, View] => [
    `ruins${index + 1}`,
    {
      width: 254,
      height: 254,
      camera: { from: [-1.7, 2.5, 6.6], to: [0.3, 2.1, 0], lens: 36 },
      models: [`monsters/${family}`],
      place: `Ruins${index + 1}`,
      build: (scene) => void scene.put(monster, [0.4, GROUND, 1], -14, size),
    },
  ]),
);
