import { stars } from '../../models/effects/emitters';
import { palette } from '../../models/kit';
import type { Place } from '../Place';
import { motes, ruin } from '../ruin';
import { crystals, littleCrystal, pebbles } from '../scenery';

const { cyan, white } = palette;
const floor = ['#8fc4dc', '#aadcec', '#c8eef6', '#e8fbff'];
const cliff = ['#1c3c6a', '#2f6a9c', '#5aa6cc', '#a0dcee', '#eafcff'];
const ice = [cyan[1], cyan[2], cyan[3], cyan[4], white[4]];

/** Ice that never melts. */
export const place = (): Place =>
  ruin(2, {
    floor,
    cliff,
    rim: {
      shapes: [crystals(ice, 0.05), crystals(cliff.slice(1), 0.04)],
      count: 22,
      from: 18.8,
      to: 21.5,
      size: [0.9, 2.6],
    },
    ground: { shapes: [littleCrystal(ice), pebbles(cliff.slice(2)), pebbles(floor)], count: 54, size: [0.8, 1.7] },
    air: motes([0.9, 1, 1], stars, [0.08, 0.12]),
    sun: [0.86, 0.96, 1],
    brightness: 0.9,
    ambient: [0.55, 0.68, 0.78],
    fog: [0.04, 0.22, 0.34, 24, 110],
  });
