/*
 * Describes a blue-grey station maze around a reactor, with nearly all the wall facings in use at
 * a share of 0.92. Panels and doors stay at size 1 to keep their tile width.
 */
import { lights, palette } from '../../models/kit';
import { reactor } from '../landmarks';
import { maze } from '../maze';
import type { Place } from '../Place';
import { motes } from '../ruin';
import { brokenArch, deadAntenna, hullPanel, pebbles, scrapPlate, sealedDoor, tuft } from '../scenery';

/**
 * Steel serves panels, doors and pebbles alike; the door reads its fifth entry, so the ramp cannot
 * be shortened to four.
 */
const { blue, cyan, navy, steel } = palette;

/** A station that nobody remembers, around a reactor that went out. */
export const place = (): Place =>
  maze(10001, {
    sky: 'Ruins5',
    floor: ['#4d5678', '#5f6a90', '#7480a6', '#8d99bc'],
    cliff: ['#28315c', '#374274', '#4a5684', '#7884aa', '#a8b2cc'],
    walls: { height: [3.4, 4.6], rough: 0.3, lean: 0.15 },
    landmark: reactor,
    tops: { shapes: [brokenArch, deadAntenna], share: 0.3, size: [0.8, 1.4] },
    facing: {
      shapes: [hullPanel(steel, lights.cyan), hullPanel(navy, lights.blue), sealedDoor(steel, lights.red)],
      share: 0.92,
      size: [1, 1],
    },
    floorings: { shapes: [scrapPlate, pebbles(steel), tuft(blue[1], cyan[3])], share: 0.45 },
    air: motes([0.5, 0.8, 1]),
    sun: [1, 0.93, 0.82],
    ambient: [0.5, 0.56, 0.76],
    fog: [0.03, 0.06, 0.2, 22, 110],
  });
