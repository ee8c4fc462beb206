/*
 * Describes a deep blue maze of tall walls and strongly glowing crystals, passed to maze as one
 * recipe. The same ramp feeds the crystals on the walls, against them and on the floor.
 */
import { stars } from '../../models/effects/emitters';
import { palette } from '../../models/kit';
import { spires } from '../landmarks';
import { maze } from '../maze';
import type { Place } from '../Place';
import { motes } from '../ruin';
import { crystals, littleCrystal, pebbles, wallCrystals } from '../scenery';

const { blue, cyan, navy, purple } = palette;
const cliff = ['#0c1436', '#182a60', '#2a4a94', '#4a7cc8', '#8cc0f4'];
/**
 * Entry 2, blue[2], gives the glow, so reordering this list changes the light as well as the
 * faces.
 */
const deep = [blue[0], blue[1], blue[2], cyan[3], cyan[4]];

/** The core of the ice, where even the light is cold. */
export const place = (): Place =>
  maze(10042, {
    sky: 'Ruins2',
    floor: ['#24386c', '#304a84', '#40609e', '#587cb8'],
    cliff,
    walls: { height: [4, 7.5], rough: 0.6, lean: 0.25 },
    // The first call only yields a builder; the second makes the shape that scale enlarges by a
    // quarter.
    landmark: () => spires([cyan[2], cyan[3], cyan[4]], 0.7)().scale(1.25),
    tops: { shapes: [crystals(deep, 0.25), crystals(purple, 0.2)], share: 0.45, size: [0.9, 1.8] },
    facing: { shapes: [wallCrystals(deep, 0.3), wallCrystals(cyan, 0.3)], share: 0.4, size: [0.8, 1.5] },
    floorings: { shapes: [littleCrystal(deep), pebbles(navy), pebbles(blue)], share: 0.4 },
    air: motes([0.5, 0.8, 1], stars, [0.08, 0.14]),
    sun: [0.6, 0.8, 1],
    brightness: 1,
    ambient: [0.5, 0.64, 0.94],
    fog: [0.01, 0.05, 0.2, 14, 80],
  });
