import { node, palette } from '../../models/kit';
import { type Place, sunlight } from '../Place';
import { bareTree, boulders, giantMushroom, littleMushroom, pebbles, tuft } from '../scenery';
import { farIslands, shaded, strewn, valley } from '../valley';

const { green, lime, pink, purple } = palette;
const floor = ['#3f7a5c', '#548f5e', '#70a566', '#93ba72'];
const cliff = ['#1f3340', '#355648', '#5a7c58', '#8a9c6c', '#b8c488'];

const scenery = () =>
  strewn([bareTree, giantMushroom(pink), bareTree, boulders(cliff), giantMushroom(purple)], {
    count: 24,
    from: 18.6,
    to: 21.6,
    seed: 11,
    size: [1.2, 2.4],
  });
const decor = () =>
  strewn([tuft(green[1], lime[3]), littleMushroom, tuft(green[0], green[3]), pebbles(cliff)], {
    count: 90,
    from: 2.5,
    to: 16.8,
    seed: 12,
    size: [0.9, 1.7],
  });

/** The wood of trees without leaves. */
export const place = (): Place => ({
  roots: [
    sunlight([1, 0.96, 0.8], 0.95),
    ...shaded(valley({ seed: 4, floor, cliff }), node('Scenery', {}, scenery())),
    node('Decor', { castShadow: false }, decor()),
    node('Islands', { castShadow: false, receiveShadow: false }, farIslands(cliff, floor[2], 9, 4)),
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
          [0.8, 1, 0.5, 0],
          [0.8, 1, 0.5, 0.8],
          [0.8, 1, 0.5, 0],
        ],
        shape: 'soft',
        max: 80,
      },
    }),
  ],
  sky: 'Ruins4',
  ambient: [0.54, 0.66, 0.62],
  fog: [0.04, 0.16, 0.16, 24, 110],
});
