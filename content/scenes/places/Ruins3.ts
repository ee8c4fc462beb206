import { node, palette } from '../../models/kit';
import { type Place, sunlight } from '../Place';
import { boulders, crystals, littleCrystal, mineFrame, pebbles, tuft } from '../scenery';
import { farIslands, shaded, strewn, valley } from '../valley';

const { orange, yellow, wood } = palette;
const floor = ['#6b5560', '#836874', '#9c8084', '#b89a90'];
const cliff = ['#2a2036', '#4c3a50', '#76586a', '#a5827e', '#d0ac92'];
const amber = [orange[1], yellow[1], yellow[2], yellow[3], yellow[4]];

const scenery = () =>
  strewn([mineFrame, crystals(amber), boulders(cliff), boulders(cliff), crystals(amber)], {
    count: 20,
    from: 19,
    to: 21,
    seed: 9,
    size: [1.0, 2.3],
  });
const decor = () =>
  strewn([littleCrystal(amber), pebbles(cliff), tuft(wood[1], yellow[3]), pebbles(floor)], {
    count: 60,
    from: 3,
    to: 16.5,
    seed: 10,
  });

/** An old mine, with more left in it than was taken out. */
export const place = (): Place => ({
  roots: [
    sunlight([1, 0.88, 0.68], 1),
    ...shaded(valley({ seed: 3, floor, cliff }), node('Scenery', {}, scenery())),
    node('Decor', { castShadow: false }, decor()),
    node('Islands', { castShadow: false, receiveShadow: false }, farIslands(cliff, floor[2], 9, 3)),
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
          [1, 0.85, 0.45, 0],
          [1, 0.85, 0.45, 0.8],
          [1, 0.85, 0.45, 0],
        ],
        shape: 'soft',
        max: 80,
      },
    }),
  ],
  sky: 'Ruins3',
  ambient: [0.58, 0.54, 0.62],
  fog: [0.14, 0.08, 0.12, 26, 120],
});
