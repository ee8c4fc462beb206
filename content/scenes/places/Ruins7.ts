/*
 * Builds one open island through ruin instead of a maze, ringed by lanterns, gates and boulders
 * between 18.6 and 20.5 from the middle. Ground growth gives no distances, so ruin fills in 3 to
 * 16.5. The number 7 also names the sky and seeds the scattering.
 */
import { fading, shards } from '../../models/effects/emitters';
import { palette } from '../../models/kit';
import type { Place } from '../Place';
import { ruin } from '../ruin';
import { boulders, festiveGate, lanternPole, littleCrystal, pebbles, tuft } from '../scenery';

const { red, yellow, orange } = palette;
/**
 * ruin passes floor[2] to the far islands, so at least three colours are needed.
 */
const floor = ['#8e4a44', '#a85c4c', '#bf7658', '#d3946a'];
const cliff = ['#34122c', '#5c1e34', '#8c3838', '#b86444', '#dca066'];

/** Where the old beast of the turning year is driven out. */
export const place = (): Place =>
  ruin(7, {
    floor,
    cliff,
    rim: {
      shapes: [lanternPole, festiveGate, lanternPole, boulders(cliff)],
      count: 24,
      from: 18.6,
      to: 20.5,
      size: [1.1, 1.5],
    },
    ground: {
      shapes: [pebbles(cliff), tuft(red[1], yellow[3]), littleCrystal(orange), tuft(red[1], orange[3])],
      count: 56,
    },
    air: shards('Confetti', {
      at: [0, 7, 0],
      rate: 16,
      life: [6, 9],
      speed: [0.1, 0.4],
      gravity: -0.12,
      radius: 15,
      size: 0.14,
      spin: 120,
      colors: fading([1, 0.3, 0.2, 0], [1, 0.4, 0.2], [1, 0.85, 0.35], [1, 0.85, 0.35]),
    }),
    sun: [1, 0.82, 0.62],
    ambient: [0.62, 0.5, 0.56],
    fog: [0.24, 0.05, 0.09, 26, 120],
  });
