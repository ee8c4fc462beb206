import { palette } from '../../models/kit';
import type { Place } from '../Place';
import { motes, ruin } from '../ruin';
import { boulders, giantMushroom, glowPlant, littleCrystal, littleMushroom, tuft } from '../scenery';

const { cyan, pink, purple } = palette;
const floor = ['#5a9a94', '#74b4a4', '#98ccae', '#c0e0b8'];
const cliff = ['#3c2460', '#6c3f86', '#a262a0', '#d490b4', '#f6c4cc'];

/** One of many islands that have lost their sea. */
export const place = (): Place =>
  ruin(6, {
    floor,
    cliff,
    rim: {
      shapes: [glowPlant, boulders(cliff), giantMushroom(cyan), glowPlant, boulders(cliff)],
      count: 21,
      from: 18.8,
      to: 21.4,
      size: [1.2, 2.4],
    },
    ground: {
      shapes: [tuft(cyan[0], pink[3]), littleMushroom, littleCrystal(purple), tuft(purple[1], pink[4])],
      count: 80,
      from: 2.5,
      to: 16.8,
      size: [0.9, 1.6],
    },
    air: motes([1, 0.75, 0.95]),
    sun: [1, 0.86, 0.82],
    brightness: 0.95,
    ambient: [0.64, 0.56, 0.72],
    fog: [0.3, 0.12, 0.36, 26, 120],
  });
