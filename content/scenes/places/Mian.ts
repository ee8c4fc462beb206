import { rock } from '../../models/buildings/rock';
import { join, node } from '../../models/kit';
import { scatter } from '../../pipeline/noise';
import { type Place, sunlight } from '../Place';

/** Little more than the sky's own colours: what can be caught must stand out before them. */
const STONES = ['#35336e', '#403e80', '#4c4992', '#5854a2', '#6560b0'];

/** Boulders far out, like a torn belt: they show how the station turns and how wide space is. */
function belt() {
  const rocks = Array.from({ length: 44 }, (_, i) => {
    const chance = (n: number) => scatter(i, n, 1, 9);
    const around = chance(0) * Math.PI * 2;
    const far = 130 + chance(1) * 110;
    const size = (2 + chance(2) ** 3 * 11) * (far / 150);
    const height = Math.sin(around * 2 + 1) * 14 - 8 + (chance(3) - 0.5) * 22;
    return rock([size, size * (0.6 + chance(4) * 0.4), size * 0.85], STONES, i)
      .turn(chance(5) * 360, chance(6) * 360, 0)
      .at(Math.cos(around) * far, height, Math.sin(around) * far);
  });
  return node('Belt', { castShadow: false, receiveShadow: false }, join(...rocks));
}

/** Around the station. What stands on it comes from the player's own buildings, and its sky from the area. */
export const place = (): Place => ({
  roots: [sunlight([1, 0.94, 0.84]), belt()],
  ambient: [0.6, 0.62, 0.74],
});
