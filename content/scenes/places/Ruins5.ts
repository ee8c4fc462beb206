import { node, palette } from '../../models/kit';
import { type Place, sunlight } from '../Place';
import { boulders, brokenArch, deadAntenna, pebbles, scrapPlate, tuft } from '../scenery';
import { farIslands, shaded, strewn, valley } from '../valley';

const { blue, cyan, steel } = palette;
const floor = ['#5d6688', '#6f7a9e', '#8590b2', '#a2adc8'];
const cliff = ['#191f3c', '#2c3560', '#4a5684', '#7884aa', '#a8b2cc'];

const scenery = () =>
  strewn([brokenArch, boulders(cliff), deadAntenna, boulders(cliff)], {
    count: 18,
    from: 19,
    to: 21,
    seed: 13,
    size: [1.2, 2.3],
  });
const decor = () =>
  strewn([scrapPlate, pebbles(steel), tuft(blue[1], cyan[3]), scrapPlate], { count: 56, from: 3, to: 16.5, seed: 14 });

/** A station that nobody remembers. */
export const place = (): Place => ({
  roots: [
    sunlight([1, 0.93, 0.82], 1),
    ...shaded(valley({ seed: 5, floor, cliff }), node('Scenery', {}, scenery())),
    node('Decor', { castShadow: false }, decor()),
    node('Islands', { castShadow: false, receiveShadow: false }, farIslands(cliff, floor[2], 9, 5)),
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
          [0.5, 0.8, 1, 0],
          [0.5, 0.8, 1, 0.8],
          [0.5, 0.8, 1, 0],
        ],
        shape: 'soft',
        max: 80,
      },
    }),
  ],
  sky: 'Ruins5',
  ambient: [0.56, 0.6, 0.76],
  fog: [0.03, 0.06, 0.2, 26, 120],
});
