import { node, palette } from '../../models/kit';
import { type Place, sunlight } from '../Place';
import { crystals, littleCrystal, pebbles } from '../scenery';
import { farIslands, shaded, strewn, valley } from '../valley';

const { cyan, white } = palette;
const floor = ['#8fc4dc', '#aadcec', '#c8eef6', '#e8fbff'];
const cliff = ['#1c3c6a', '#2f6a9c', '#5aa6cc', '#a0dcee', '#eafcff'];
const ice = [cyan[1], cyan[2], cyan[3], cyan[4], white[4]];

const scenery = () =>
  strewn([crystals(ice, 0.05), crystals(cliff.slice(1), 0.04)], {
    count: 22,
    from: 18.8,
    to: 21.5,
    seed: 7,
    size: [0.9, 2.6],
  });
const decor = () =>
  strewn([littleCrystal(ice), pebbles(cliff.slice(2)), pebbles(floor)], {
    count: 54,
    from: 3,
    to: 16.5,
    seed: 8,
    size: [0.8, 1.7],
  });

/** Ice that never melts. */
export const place = (): Place => ({
  roots: [
    sunlight([0.86, 0.96, 1], 0.9),
    ...shaded(valley({ seed: 2, floor, cliff }), node('Scenery', {}, scenery())),
    node('Decor', { castShadow: false }, decor()),
    node('Islands', { castShadow: false, receiveShadow: false }, farIslands(cliff, floor[2], 9, 2)),
    node('Motes', {
      at: [0, 3, 0],
      particles: {
        rate: 12,
        loop: true,
        life: [4, 7],
        speed: [0.1, 0.4],
        radius: 14,
        size: [0.08, 0.12],
        colors: [
          [0.9, 1, 1, 0],
          [0.9, 1, 1, 0.8],
          [0.9, 1, 1, 0],
        ],
        shape: 'star',
        max: 80,
      },
    }),
  ],
  sky: 'Ruins2',
  ambient: [0.55, 0.68, 0.78],
  fog: [0.04, 0.22, 0.34, 24, 110],
});
