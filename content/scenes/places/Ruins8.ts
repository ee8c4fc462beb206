/*
 * Describes a golden-floored maze around a treasure, with hoards both on the walls and against
 * them. Star motes of 0.08 to 0.14 replace the smaller default glow.
 */
import { stars } from '../../models/effects/emitters';
import { palette } from '../../models/kit';
import { treasure } from '../landmarks';
import { maze } from '../maze';
import type { Place } from '../Place';
import { motes } from '../ruin';
import { hoard, littleCrystal, pebbles, scrapPlate, wallCrystals } from '../scenery';

/**
 * Each ramp's third step lights its wall crystals; their light of 0.2 multiplies it by 0.4. Yellow
 * also colours the pebbles and little crystals.
 */
const { cyan, purple, yellow } = palette;
const cliff = ['#14323c', '#1f5258', '#348078', '#62ac94', '#a8d8b8'];

/** The nest of those who carry home whatever shines. */
export const place = (): Place =>
  maze(10031, {
    sky: 'Ruins4',
    floor: ['#7c6a3c', '#98824a', '#b49c5c', '#d0ba78'],
    cliff,
    walls: { height: [3.4, 4.4], rough: 0.5, lean: 0.7 },
    landmark: treasure,
    tops: { shapes: [hoard, wallCrystals(yellow, 0.2)], share: 0.35, size: [1.2, 1.8] },
    facing: {
      shapes: [hoard, hoard, wallCrystals(cyan, 0.2), wallCrystals(purple, 0.2)],
      share: 0.5,
      size: [0.8, 1.2],
    },
    floorings: { shapes: [pebbles(yellow), littleCrystal(yellow), scrapPlate], share: 0.5 },
    air: motes([1, 0.9, 0.4], stars, [0.08, 0.14]),
    sun: [1, 0.92, 0.7],
    ambient: [0.52, 0.6, 0.56],
    fog: [0.04, 0.14, 0.14, 20, 90],
  });
