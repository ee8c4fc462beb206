/*
 * Describes one ruin for maze(), which builds it. The id picks the map from RuinMaps, and its last
 * three digits, here 11, become the seed for everything strewn about.
 */
import { palette } from '../../models/kit';
import { meteor } from '../landmarks';
import { maze } from '../maze';
import type { Place } from '../Place';
import { motes } from '../ruin';
import { boulders, littleCrystal, pebbles, splitRock, tuft, wallCrystals } from '../scenery';

const { purple } = palette;
/**
 * Shared by the cliffs, the far islands, the boulders and the pebbles, so a change here recolours
 * them together.
 */
const cliff = ['#4c2c46', '#763b4c', '#a05848', '#d08a5c', '#f0b880'];

/** A rock that was broken by a blow: its cracks are the ways. */
export const place = (): Place =>
  maze(10011, {
    sky: 'Ruins1',
    floor: ['#8a5244', '#a5664f', '#c07f5e', '#d89c72'],
    cliff,
    walls: { height: [3.4, 7], rough: 1, lean: 0.45 },
    landmark: meteor,
    tops: { shapes: [splitRock(cliff), boulders(cliff)], share: 0.35, size: [0.7, 1.3] },
    facing: { shapes: [wallCrystals(purple, 0.2)], share: 0.26, size: [0.7, 1.2] },
    floorings: { shapes: [pebbles(cliff), tuft('#7a4438', '#e8a060'), littleCrystal(purple)], share: 0.5 },
    air: motes([1, 0.7, 0.4]),
    sun: [1, 0.8, 0.62],
    brightness: 1.05,
    ambient: [0.58, 0.5, 0.58],
    fog: [0.32, 0.1, 0.12, 26, 120],
  });
