import { clouds, scatter, smooth } from '../../pipeline/noise';
import { cross, dot, mix, unit, type Vector } from './vector';

const COUNT = 64;
const BURROWS = Array.from({ length: COUNT }, (_, i) => {
  const chance = (n: number) => scatter(i, n, 1, 5);
  const y = 1 - (2 * (i + 0.5)) / COUNT;
  const flat = Math.sqrt(1 - y * y);
  const around = i * 2.39996 + chance(1) * 0.9;
  const at = unit([flat * Math.cos(around), y + (chance(2) - 0.5) * 0.2, flat * Math.sin(around)]);
  return { at, size: 0.035 + 0.085 * chance(3) ** 2, lamp: chance(4) > 0.3 ? 1 : 0.15 };
});
const RIM = [0.95, 0.97, 1];
const DARK = [0.05, 0.05, 0.12];

/** How far across a planet its windows lie apart. */
const WINDOWS = 130;

/** How much a spot of a planet shines in the night. Each small cube of the room has at most one window. */
export function cityAt(normal: Vector): number {
  const [x, y, z] = normal;
  if (clouds(x * 5 + 5, y * 5, z * 5, 3, 23) < 0.5) return 0;
  // Streets aren't straight.
  const spot = normal.map((value, c) => value * WINDOWS + clouds(x * 14, y * 14, z * 14, 2, 40 + c) * 9);
  const [i, j, k] = spot.map(Math.floor);
  if (scatter(i, j, k, 8) < 0.5) return 0;
  const off = [i, j, k].map((start, c) => spot[c] - start - 0.5 - (scatter(i, j, k, c) - 0.5) * 0.4);
  return 1 - smooth(0.12, 0.3, Math.hypot(...off));
}

/** Darkens the mouth of a burrow, and lights its bottom. */
export function addBurrow(color: number[], normal: Vector, glow: readonly number[]) {
  for (const { at, size, lamp } of BURROWS) {
    const off = Math.acos(Math.min(1, dot(normal, at))) / size;
    if (off > 1.35) continue;
    mix(color, RIM, smooth(1.35, 1.12, off) * 0.4);
    mix(color, DARK, smooth(1, 0.9, off));
    mix(color, glow, smooth(0.7, 0.1, off) * lamp);
  }
}

/** How much a spot belongs to the heart on the side that is to be seen of a planet. */
export function heartAt(normal: Vector, planet: Vector): number {
  if (dot(normal, planet) > 0) return 0;
  const right = unit(cross(planet, [0.15, 1, 0]));
  const [x, y] = [dot(normal, right) / 0.44, dot(normal, cross(right, planet)) / 0.44];
  const rough = clouds(normal[0] * 6, normal[1] * 6, normal[2] * 6, 3, 31) - 0.5;
  return smooth(0.04, -0.04, (x ** 2 + y ** 2 - 1) ** 3 - x ** 2 * y ** 3 + rough * 0.06);
}
