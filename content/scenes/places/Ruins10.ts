/*
 * Sets up a dark red maze with a volcano as its landmark and a molten-coloured sea, all handed to
 * maze as one recipe. Builders go in uncalled, and the sky name is the one ruin(7) gives its own
 * place.
 */
import { palette } from '../../models/kit';
import { volcano } from '../landmarks';
import { maze } from '../maze';
import type { Place } from '../Place';
import { motes } from '../ruin';
import { boulders, littleCrystal, pebbles, splitRock, wallCrystals } from '../scenery';

const { orange, red, yellow } = palette;
const cliff = ['#8c2c1c', '#3c2230', '#2c2034', '#463648', '#6c5460'];
/**
 * The third entry, orange[2], sets the glow of the wall crystals; at light 0.35 its channels are
 * multiplied by 0.7.
 */
const ember = [red[1], red[2], orange[2], orange[3], yellow[3]];

/** Black rock over fire. */
export const place = (): Place =>
  maze(10033, {
    sky: 'Ruins7',
    floor: ['#40323e', '#4e3c46', '#5e4a50', '#74585a'],
    cliff,
    walls: { height: [3.6, 7], rough: 1, lean: 0.4 },
    landmark: volcano,
    tops: { shapes: [splitRock(cliff.slice(1)), boulders(cliff.slice(1))], share: 0.35, size: [0.7, 1.3] },
    facing: { shapes: [wallCrystals(ember, 0.35)], share: 0.25, size: [0.7, 1.2] },
    floorings: { shapes: [pebbles(cliff.slice(1)), littleCrystal(ember), pebbles(red)], share: 0.4 },
    sea: { paint: ['#a81c0c', '#f04a10', '#ff8a1c', '#ffd04a'], height: 0.35 },
    air: motes([1, 0.5, 0.15]),
    sun: [1, 0.7, 0.5],
    ambient: [0.72, 0.46, 0.42],
    fog: [0.3, 0.06, 0.03, 22, 100],
  });
