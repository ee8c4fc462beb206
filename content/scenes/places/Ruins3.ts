/*
 * Describes a brown and violet maze around a headframe, with pit props along its walls and amber
 * crystals between them. Repeated builders in the shape lists are deliberate entries of the
 * recipe, not duplicates to tidy away.
 */
import { palette } from '../../models/kit';
import { headframe } from '../landmarks';
import { maze } from '../maze';
import type { Place } from '../Place';
import { motes } from '../ruin';
import { boulders, littleCrystal, mineFrame, pebbles, props, wallCrystals } from '../scenery';

const { orange, yellow } = palette;
const cliff = ['#403354', '#584660', '#76586a', '#a5827e', '#d0ac92'];
/**
 * wallCrystals gets no light of its own here, so the default 0.14 applies and yellow[2] glows at
 * 0.28.
 */
const amber = [orange[1], yellow[1], yellow[2], yellow[3], yellow[4]];

/** An old mine, with more left in it than was taken out. */
export const place = (): Place =>
  maze(10021, {
    sky: 'Ruins3',
    floor: ['#5a4658', '#705a68', '#887278', '#a28a86'],
    cliff,
    walls: { height: [4, 5.6], rough: 0.7, lean: 0.2 },
    landmark: headframe,
    tops: { shapes: [mineFrame, boulders(cliff), boulders(cliff)], share: 0.3, size: [0.7, 1.1] },
    facing: { shapes: [props, props, wallCrystals(amber)], share: 0.5, size: [0.95, 1.05] },
    floorings: { shapes: [littleCrystal(amber), pebbles(cliff), pebbles(yellow)], share: 0.45 },
    air: motes([1, 0.85, 0.45]),
    sun: [1, 0.88, 0.68],
    ambient: [0.8, 0.72, 0.86],
    fog: [0.14, 0.08, 0.12, 20, 90],
  });
