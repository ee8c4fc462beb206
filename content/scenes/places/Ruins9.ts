/*
 * Describes a dim violet maze around a great drum, with glowing plants, mushrooms and fungi as
 * scenery. Brightness is lowered to 0.8 and the sunlight is bluish, which lets the glowing parts
 * stand out.
 */
import { palette } from '../../models/kit';
import { greatDrum } from '../landmarks';
import { maze } from '../maze';
import type { Place } from '../Place';
import { motes } from '../ruin';
import { drum, giantMushroom, glowPlant, littleMushroom, roots, shelfFungi, tuft } from '../scenery';

const { cyan, pink, purple } = palette;

/** A nest among spores that glow in the dark, wound around its drums. */
export const place = (): Place =>
  maze(10032, {
    sky: 'Ruins6',
    floor: ['#4a3a74', '#5e4c8c', '#7664a6', '#8f7cc0'],
    cliff: ['#2c1c50', '#4a2e7c', '#6c48a4', '#9468c8', '#c49ce4'],
    walls: { height: [3, 4.6], rough: 0.9, lean: 0.6 },
    // The landmark needs a builder, so the enlarged drum is wrapped in a function; calling it here
    // would hand over a finished shape instead.
    landmark: () => greatDrum().scale(1.45),
    tops: { shapes: [glowPlant, giantMushroom(cyan), glowPlant, giantMushroom(pink)], share: 0.45, size: [0.7, 1.2] },
    facing: {
      shapes: [shelfFungi, drum, roots(purple[0], pink[2]), shelfFungi, roots(purple[0], cyan[2])],
      share: 0.5,
      size: [0.8, 1.1],
    },
    floorings: {
      shapes: [tuft(cyan[0], cyan[3]), littleMushroom, tuft(purple[1], pink[4])],
      share: 0.6,
      size: [0.9, 1.6],
    },
    air: motes([0.5, 1, 0.95]),
    sun: [0.74, 0.7, 1],
    brightness: 0.8,
    ambient: [0.56, 0.5, 0.8],
    fog: [0.08, 0.03, 0.2, 16, 80],
  });
