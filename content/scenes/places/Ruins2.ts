/*
 * Describes a pale ice maze with spires as landmark and a sea set at height -2, handed to maze as
 * one recipe. Its crystals glow far more weakly than those of the other ice maze, which uses the
 * same sky.
 */
import { stars } from '../../models/effects/emitters';
import { palette } from '../../models/kit';
import { spires } from '../landmarks';
import { maze } from '../maze';
import type { Place } from '../Place';
import { motes } from '../ruin';
import { crystals, littleCrystal, littleMushroom, pebbles, wallCrystals } from '../scenery';

const { blue, cyan, white } = palette;
const cliff = ['#1c3c6a', '#2f6a9c', '#5aa6cc', '#a0dcee', '#eafcff'];
/**
 * Crystals glow in the third entry, cyan[3]. A light of 0.05 multiplies its channels by 0.1, so
 * the ice shows only a faint light.
 */
const ice = [cyan[1], cyan[2], cyan[3], cyan[4], white[4]];

/** A plain of ice that is coming apart. */
export const place = (): Place =>
  maze(10022, {
    sky: 'Ruins2',
    floor: ['#8fc4dc', '#aadcec', '#c8eef6', '#e8fbff'],
    cliff,
    walls: { height: [3, 4.6], rough: 0.9, lean: 0.4 },
    landmark: spires(ice, 0.1),
    tops: { shapes: [crystals(ice, 0.05), crystals(cliff.slice(1), 0.04)], share: 0.4, size: [0.7, 1.5] },
    facing: { shapes: [wallCrystals(ice, 0.05)], share: 0.3, size: [0.7, 1.3] },
    floorings: { shapes: [littleCrystal(ice), pebbles(cliff.slice(2)), littleMushroom], share: 0.35, size: [0.8, 1.7] },
    sea: { paint: [blue[0], blue[1], cyan[1]], height: -2 },
    air: motes([0.9, 1, 1], stars, [0.08, 0.12]),
    sun: [0.86, 0.96, 1],
    brightness: 0.9,
    ambient: [0.55, 0.68, 0.78],
    fog: [0.04, 0.22, 0.34, 24, 110],
  });
