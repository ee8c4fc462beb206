/*
 * Describes a pale, almost straight-walled maze around a beacon, its walls largely covered with
 * hull panels and doors. Facing pieces keep the size range [1, 1], so none is stretched beyond the
 * tile it is modelled for.
 */
import { lights, palette } from '../../models/kit';
import { beacon } from '../landmarks';
import { maze } from '../maze';
import type { Place } from '../Place';
import { motes } from '../ruin';
import { deadAntenna, hullPanel, pebbles, scrapPlate, sealedDoor, tuft } from '../scenery';

/**
 * White and orange are passed whole: hullPanel reads entries 0 to 3, but sealedDoor also needs
 * entry 4.
 */
const { white, orange, steel, green } = palette;

/** Where the observatory's guests once arrived: its lamps still burn. */
export const place = (): Place =>
  maze(100011, {
    sky: 'Ruins5',
    floor: ['#7d7f96', '#9698ac', '#b0b2c2', '#cacbd4'],
    cliff: ['#3d4260', '#5c6382', '#858ca8', '#b4bacd', '#e2e6ee'],
    walls: { height: [3.2, 3.8], rough: 0.1, lean: 0.1 },
    landmark: beacon,
    tops: { shapes: [deadAntenna], share: 0.16, size: [0.8, 1.2] },
    facing: {
      shapes: [hullPanel(white, lights.warm), hullPanel(white, lights.orange), sealedDoor(orange, lights.warm)],
      share: 0.85,
      size: [1, 1],
    },
    floorings: { shapes: [scrapPlate, pebbles(steel), tuft(green[1], green[3])], share: 0.4 },
    air: motes([1, 0.85, 0.6]),
    sun: [1, 0.9, 0.74],
    ambient: [0.6, 0.6, 0.7],
    fog: [0.06, 0.07, 0.18, 26, 120],
  });
