/*
 * Describes a green forest maze: bare trees and giant mushrooms on the walls, roots down their
 * sides and dense growth on the floor. Three of the five entries for the wall tops are the same
 * bare tree.
 */
import { palette } from '../../models/kit';
import { greatTree } from '../landmarks';
import { maze } from '../maze';
import type { Place } from '../Place';
import { motes } from '../ruin';
import { bareTree, giantMushroom, littleMushroom, pebbles, roots, tuft } from '../scenery';

const { green, lime, pink, purple } = palette;
const cliff = ['#1f3340', '#35563f', '#5a7c50', '#86a060', '#b4cc80'];

/** A wood that grows without air; whoever walked here last left no path. */
export const place = (): Place =>
  maze(10012, {
    sky: 'Ruins4',
    floor: ['#3f7a5c', '#548f5e', '#70a566', '#93ba72'],
    cliff,
    walls: { height: [3, 4.4], rough: 1, lean: 0.6 },
    // greatTree is called inside the function, so its shape is built and shrunk to 0.7 only when
    // this builder runs.
    landmark: () => greatTree().scale(0.7),
    tops: {
      shapes: [bareTree, bareTree, giantMushroom(pink), bareTree, giantMushroom(purple)],
      share: 0.65,
      size: [0.8, 1.5],
    },
    facing: { shapes: [roots('#4d3428', '#a87c58')], share: 0.5, size: [0.9, 1.1] },
    floorings: {
      shapes: [tuft(green[1], lime[3]), littleMushroom, tuft(green[0], green[3]), pebbles(cliff)],
      share: 0.75,
      size: [0.9, 1.7],
    },
    air: motes([0.8, 1, 0.5]),
    sun: [1, 0.96, 0.8],
    brightness: 0.95,
    ambient: [0.54, 0.66, 0.62],
    fog: [0.04, 0.16, 0.16, 18, 90],
  });
