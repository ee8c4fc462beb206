import { RuinMaps, tilesOf } from '../../../src/world/tables/RuinMaps';
import type { View } from './View';

/** Each land with one of those who guard it. */
const guards: [ruin: keyof typeof RuinMaps, family: string, monster: string, size: number][] = [
  [10011, 'brutes', 'Monster5', 1.1],
  [10022, 'brutes', 'Monster8', 0.85],
  [10021, 'brutes', 'Monster9', 1.1],
  [10012, 'beasts', 'Monster3', 1.1],
  [10001, 'striders', 'Monster2', 1.1],
  [10043, 'brutes', 'Monster1', 1.1],
];

/** Height of the ground there. */
const GROUND = 0.9;

/** What a visitor sees who has just come in: somebody is waiting. */
export const ruins: Record<string, View> = Object.fromEntries(
  guards.map(([ruin, family, monster, size], index): [string, View] => {
    const { x = 0, z = 0 } = tilesOf(RuinMaps[ruin]).find(({ mark }) => mark === 'P') ?? {};
    return [
      `ruins${index + 1}`,
      {
        width: 254,
        height: 254,
        camera: { from: [x - 0.3, 2.5, z], to: [x + 0.2, 2.1, z - 6], lens: 48 },
        models: [`monsters/${family}`],
        place: `Ruins${index + 1}`,
        build: (scene) => void scene.put(monster, [x + 0.4, GROUND, z - 4.8], -5, size),
      },
    ];
  }),
);
