import { node, palette } from '../../models/kit';
import { type Place, sunlight } from '../Place';
import { boulders, festiveGate, lanternPole, littleCrystal, pebbles, tuft } from '../scenery';
import { farIslands, shaded, strewn, valley } from '../valley';

const { red, yellow, orange } = palette;
const floor = ['#8e4a44', '#a85c4c', '#bf7658', '#d3946a'];
const cliff = ['#34122c', '#5c1e34', '#8c3838', '#b86444', '#dca066'];

const scenery = () =>
  strewn([lanternPole, festiveGate, lanternPole, boulders(cliff)], {
    count: 24,
    from: 18.6,
    to: 20.5,
    seed: 17,
    size: [1.1, 1.5],
  });
const decor = () =>
  strewn([pebbles(cliff), tuft(red[1], yellow[3]), littleCrystal(orange), tuft(red[1], orange[3])], {
    count: 56,
    from: 3,
    to: 16.5,
    seed: 18,
  });

/** Where the old beast of the turning year is driven out. */
export const place = (): Place => ({
  roots: [
    sunlight([1, 0.82, 0.62]),
    ...shaded(valley({ seed: 7, floor, cliff }), node('Scenery', {}, scenery())),
    node('Decor', { castShadow: false }, decor()),
    node('Islands', { castShadow: false, receiveShadow: false }, farIslands(cliff, floor[2], 9, 7)),
    node('Confetti', {
      at: [0, 7, 0],
      particles: {
        rate: 16,
        loop: true,
        life: [6, 9],
        speed: [0.1, 0.4],
        gravity: -0.12,
        radius: 15,
        size: [0.14, 0.14],
        spin: 120,
        colors: [
          [1, 0.3, 0.2, 0],
          [1, 0.4, 0.2, 1],
          [1, 0.85, 0.35, 1],
          [1, 0.85, 0.35, 0],
        ],
        shape: 'shard',
        blend: 'normal',
        max: 130,
      },
    }),
  ],
  sky: 'Ruins7',
  ambient: [0.62, 0.5, 0.56],
  fog: [0.24, 0.05, 0.09, 26, 120],
});
