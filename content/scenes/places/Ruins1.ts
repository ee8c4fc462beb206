import { node, palette } from '../../models/kit';
import { type Place, sunlight } from '../Place';
import { boulders, littleCrystal, pebbles, splitRock, tuft } from '../scenery';
import { farIslands, shaded, strewn, valley } from '../valley';

const { purple } = palette;
const floor = ['#9c5f4c', '#b97458', '#d08f68', '#e2aa7c'];
const cliff = ['#3a2038', '#6b3444', '#a05848', '#d08a5c', '#f0b880'];

const scenery = () =>
  strewn([splitRock(cliff), boulders(cliff), splitRock(cliff.slice(0, 4))], {
    count: 17,
    from: 19,
    to: 21.5,
    seed: 5,
    size: [1.2, 3.0],
  });
const decor = () =>
  strewn([pebbles(cliff), tuft('#7a4438', '#e8a060'), pebbles(floor), littleCrystal(purple)], {
    count: 60,
    from: 3,
    to: 16.5,
    seed: 6,
  });

/** Rocks that were one rock. */
export const place = (): Place => ({
  roots: [
    sunlight([1, 0.8, 0.62], 1.05),
    ...shaded(valley({ seed: 1, floor, cliff }), node('Scenery', {}, scenery())),
    node('Decor', { castShadow: false }, decor()),
    node('Islands', { castShadow: false, receiveShadow: false }, farIslands(cliff, floor[2], 9, 1)),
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
          [1, 0.7, 0.4, 0],
          [1, 0.7, 0.4, 0.8],
          [1, 0.7, 0.4, 0],
        ],
        shape: 'soft',
        max: 80,
      },
    }),
  ],
  sky: 'Ruins1',
  ambient: [0.58, 0.5, 0.58],
  fog: [0.32, 0.1, 0.12, 26, 120],
});
