import { palette } from '../../models/kit';
import type { Place } from '../Place';
import { motes, ruin } from '../ruin';
import { boulders, brokenArch, deadAntenna, pebbles, scrapPlate, tuft } from '../scenery';

const { blue, cyan, steel } = palette;
const floor = ['#5d6688', '#6f7a9e', '#8590b2', '#a2adc8'];
const cliff = ['#191f3c', '#2c3560', '#4a5684', '#7884aa', '#a8b2cc'];

/** A station that nobody remembers. */
export const place = (): Place =>
  ruin(5, {
    floor,
    cliff,
    rim: {
      shapes: [brokenArch, boulders(cliff), deadAntenna, boulders(cliff)],
      count: 18,
      from: 19,
      to: 21,
      size: [1.2, 2.3],
    },
    ground: { shapes: [scrapPlate, pebbles(steel), tuft(blue[1], cyan[3]), scrapPlate], count: 56 },
    air: motes([0.5, 0.8, 1]),
    sun: [1, 0.93, 0.82],
    ambient: [0.56, 0.6, 0.76],
    fog: [0.03, 0.06, 0.2, 26, 120],
  });
