/*
 * Describes a maze of turquoise floors and violet cliffs around a lighthouse. It gives no shapes
 * for the wall tops or facings, so its scenery list holds only small floor growth, including a
 * glowPlant shrunk to a quarter: its tallest stem drops from 4 to 1.
 */
import { palette } from '../../models/kit';
import { lighthouse } from '../landmarks';
import { maze } from '../maze';
import type { Place } from '../Place';
import { motes } from '../ruin';
import { glowPlant, littleCrystal, littleMushroom, tuft } from '../scenery';

/**
 * Tufts pick single steps, while littleCrystal takes a whole ramp.
 */
const { cyan, pink, purple } = palette;

/** Islands that have lost their sea, and the bridges between them. */
export const place = (): Place =>
  maze(10043, {
    sky: 'Ruins6',
    floor: ['#5a9a94', '#74b4a4', '#98ccae', '#c0e0b8'],
    cliff: ['#3c2460', '#6c3f86', '#a262a0', '#d490b4', '#f6c4cc'],
    walls: { height: [3, 4] },
    landmark: lighthouse,
    floorings: {
      shapes: [
        tuft(cyan[0], pink[3]),
        littleMushroom,
        littleCrystal(purple),
        tuft(purple[1], pink[4]),
        tuft(cyan[1], pink[4]),
        littleCrystal(pink),
        () => glowPlant().scale(0.25),
      ],
      share: 0.7,
      size: [0.5, 1.2],
    },
    air: motes([1, 0.75, 0.95]),
    sun: [1, 0.86, 0.82],
    brightness: 0.95,
    ambient: [0.64, 0.56, 0.72],
    fog: [0.3, 0.12, 0.36, 26, 120],
  });
