import { palette } from '../../models/kit';
import type { Place } from '../Place';
import { motes, ruin } from '../ruin';
import { bareTree, boulders, giantMushroom, littleMushroom, pebbles, tuft } from '../scenery';

const { green, lime, pink, purple } = palette;
const floor = ['#3f7a5c', '#548f5e', '#70a566', '#93ba72'];
const cliff = ['#1f3340', '#355648', '#5a7c58', '#8a9c6c', '#b8c488'];

/** The wood of trees without leaves. */
export const place = (): Place =>
  ruin(4, {
    floor,
    cliff,
    rim: {
      shapes: [bareTree, giantMushroom(pink), bareTree, boulders(cliff), giantMushroom(purple)],
      count: 24,
      from: 18.6,
      to: 21.6,
      size: [1.2, 2.4],
    },
    ground: {
      shapes: [tuft(green[1], lime[3]), littleMushroom, tuft(green[0], green[3]), pebbles(cliff)],
      count: 90,
      from: 2.5,
      to: 16.8,
      size: [0.9, 1.7],
    },
    air: motes([0.8, 1, 0.5]),
    sun: [1, 0.96, 0.8],
    brightness: 0.95,
    ambient: [0.54, 0.66, 0.62],
    fog: [0.04, 0.16, 0.16, 24, 110],
  });
