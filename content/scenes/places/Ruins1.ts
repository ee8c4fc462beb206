import { palette } from '../../models/kit';
import type { Place } from '../Place';
import { motes, ruin } from '../ruin';
import { boulders, littleCrystal, pebbles, splitRock, tuft } from '../scenery';

const { purple } = palette;
const floor = ['#9c5f4c', '#b97458', '#d08f68', '#e2aa7c'];
const cliff = ['#3a2038', '#6b3444', '#a05848', '#d08a5c', '#f0b880'];

/** Rocks that were one rock. */
export const place = (): Place =>
  ruin(1, {
    floor,
    cliff,
    rim: {
      shapes: [splitRock(cliff), boulders(cliff), splitRock(cliff.slice(0, 4))],
      count: 17,
      from: 19,
      to: 21.5,
      size: [1.2, 3.0],
    },
    ground: { shapes: [pebbles(cliff), tuft('#7a4438', '#e8a060'), pebbles(floor), littleCrystal(purple)], count: 60 },
    air: motes([1, 0.7, 0.4]),
    sun: [1, 0.8, 0.62],
    brightness: 1.05,
    ambient: [0.58, 0.5, 0.58],
    fog: [0.32, 0.1, 0.12, 26, 120],
  });
