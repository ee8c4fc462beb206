/*
 * Describes a bright yellow-green maze whose landmark is the same golden tree that grows on its
 * walls. The recipe goes to maze in one piece, with star-shaped motes in place of the default
 * glow.
 */
import { stars } from '../../models/effects/emitters';
import { palette } from '../../models/kit';
import { maze } from '../maze';
import type { Place } from '../Place';
import { motes } from '../ruin';
import { boulders, glowPlant, goldenTree, littleCrystal, roots, tuft } from '../scenery';

const { green, lime, white, yellow } = palette;
const cliff = ['#5a6c34', '#809640', '#a8bc54', '#d0dc7c', '#f2f4b4'];

/** Meadows that give light by themselves. */
export const place = (): Place =>
  maze(10041, {
    sky: 'Ruins3',
    floor: ['#94a848', '#b0c058', '#ccd470', '#e8e898'],
    cliff,
    walls: { height: [3, 3.8], rough: 1, lean: 1 },
    // Wrapped in a function because a builder is expected here, not a finished shape. The trunk, 3
    // high in goldenTree, becomes 9.
    landmark: () => goldenTree().scale(3),
    tops: { shapes: [goldenTree, goldenTree, glowPlant, boulders(cliff)], share: 0.5, size: [0.9, 1.5] },
    facing: { shapes: [roots('#8a6434', '#e8c878')], share: 0.2 },
    floorings: {
      shapes: [tuft(lime[1], yellow[4]), tuft(green[2], lime[4]), littleCrystal(white)],
      share: 0.9,
      size: [1, 2.2],
    },
    air: motes([1, 0.95, 0.6], stars, [0.1, 0.16]),
    sun: [1, 0.95, 0.78],
    brightness: 1.1,
    ambient: [0.7, 0.68, 0.56],
    fog: [0.5, 0.36, 0.16, 30, 130],
  });
