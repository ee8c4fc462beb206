import { Vector3 } from 'three';
import { noise, scatter } from '../../pipeline/noise';
import { ball, cylinder, join, type Paint, type Shape, type Triple } from '../kit';
import { between, linear } from '../kit/palette';

/** A chunky stone of 48 flat facets, resting broadly on the ground. */
export function rock(size: Triple, paint: readonly Paint[], seed = 1, roughness = 0.22): Shape {
  const [x, y, z] = size;
  const stone = ball(0.5, 0.5, 0.5, 2).warp((point) => {
    const bulge = noise(point.x * 3.1 + 5, point.y * 3.1, point.z * 3.1, seed) - 0.5;
    // Pushed towards a cube, a stone looks heavier.
    const most = Math.max(Math.abs(point.x), Math.abs(point.y), Math.abs(point.z));
    point.multiplyScalar((1 + (0.5 / most - 1) * 0.6) * (1 + bulge * roughness * 2));
    const foot = point.y < 0 ? 1.08 : 0.94;
    point.set(point.x * foot, point.y, point.z * foot);
  }, 8);
  const { min, max } = stone.box;
  const wanted = [x / (max.x - min.x), y / (max.y - min.y), z / (max.z - min.z)] as const;
  return facets(stone.scale(...wanted), paint, seed).rest();
}

/** Paints each facet with a shade of its own, lighter where it looks up. */
export function facets(shape: Shape, paint: readonly Paint[], seed = 1): Shape {
  const tones = paint.map(linear);
  return shape.tint((_, normal) => {
    const chance = scatter(Math.round(normal.x * 20), Math.round(normal.y * 20), Math.round(normal.z * 20), seed);
    return between(tones, normal.y * 0.36 + 0.42 + (chance - 0.5) * 0.3);
  });
}

/** A six-sided crystal that grows from a point of the ground along `lean`. */
export function crystal(foot: Triple, lean: Triple, width: number, height: number, paint: readonly Paint[]): Shape {
  const way = new Vector3(...lean).normalize().multiplyScalar(height);
  const stem = cylinder(width * 0.8, height * 0.72, { top: width, sides: 6, bevel: 0 }).at(0, height * 0.36, 0);
  const tip = cylinder(width, height * 0.28, { top: width * 0.12, sides: 6, bevel: 0 }).at(0, height * 0.86, 0);
  return facets(join(stem, tip), paint, 3).along(foot, [foot[0] + way.x, foot[1] + way.y, foot[2] + way.z]);
}
