import { palette } from '../../models/kit';
import type { Place } from '../Place';
import { motes, ruin } from '../ruin';
import { boulders, crystals, littleCrystal, mineFrame, pebbles, tuft } from '../scenery';

const { orange, yellow, wood } = palette;
const floor = ['#6b5560', '#836874', '#9c8084', '#b89a90'];
const cliff = ['#2a2036', '#4c3a50', '#76586a', '#a5827e', '#d0ac92'];
const amber = [orange[1], yellow[1], yellow[2], yellow[3], yellow[4]];

/** An old mine, with more left in it than was taken out. */
export const place = (): Place =>
  ruin(3, {
    floor,
    cliff,
    rim: {
      shapes: [mineFrame, crystals(amber), boulders(cliff), boulders(cliff), crystals(amber)],
      count: 20,
      from: 19,
      to: 21,
      size: [1.0, 2.3],
    },
    ground: { shapes: [littleCrystal(amber), pebbles(cliff), tuft(wood[1], yellow[3]), pebbles(floor)], count: 60 },
    air: motes([1, 0.85, 0.45]),
    sun: [1, 0.88, 0.68],
    ambient: [0.58, 0.54, 0.62],
    fog: [0.14, 0.08, 0.12, 26, 120],
  });
