import { node, palette } from '../../models/kit';
import { type Place, sunlight } from '../Place';
import { boulders, giantMushroom, glowPlant, littleCrystal, littleMushroom, tuft } from '../scenery';
import { farIslands, shaded, strewn, valley } from '../valley';

const { cyan, pink, purple } = palette;
const floor = ['#5a9a94', '#74b4a4', '#98ccae', '#c0e0b8'];
const cliff = ['#3c2460', '#6c3f86', '#a262a0', '#d490b4', '#f6c4cc'];

const scenery = () =>
  strewn([glowPlant, boulders(cliff), giantMushroom(cyan), glowPlant, boulders(cliff)], {
    count: 21,
    from: 18.8,
    to: 21.4,
    seed: 15,
    size: [1.2, 2.4],
  });
const decor = () =>
  strewn([tuft(cyan[0], pink[3]), littleMushroom, littleCrystal(purple), tuft(purple[1], pink[4])], {
    count: 80,
    from: 2.5,
    to: 16.8,
    seed: 16,
    size: [0.9, 1.6],
  });

/** One of many islands that have lost their sea. */
export const place = (): Place => ({
  roots: [
    sunlight([1, 0.86, 0.82], 0.95),
    ...shaded(valley({ seed: 6, floor, cliff }), node('Scenery', {}, scenery())),
    node('Decor', { castShadow: false }, decor()),
    node('Islands', { castShadow: false, receiveShadow: false }, farIslands(cliff, floor[2], 9, 6)),
    node('Motes', {
      at: [0, 3, 0],
      particles: {
        rate: 12,
        loop: true,
        life: [4, 7],
        speed: [0.1, 0.4],
        radius: 14,
        size: [0.05, 0.07],
        colors: [
          [1, 0.75, 0.95, 0],
          [1, 0.75, 0.95, 0.8],
          [1, 0.75, 0.95, 0],
        ],
        shape: 'soft',
        max: 80,
      },
    }),
  ],
  sky: 'Ruins6',
  ambient: [0.64, 0.56, 0.72],
  fog: [0.3, 0.12, 0.36, 26, 120],
});
