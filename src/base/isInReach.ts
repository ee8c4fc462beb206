import { Vector3 } from '../engine';
import { MathUtil } from './MathUtil';
import type { MVec3 } from './MVec3';

/** What stands on a place. */
interface Upright {
  position: MVec3;
  height: number;
}

const way = new Vector3();

/**
 * Whether any part of it is within range of a point and, given a direction of length 1, within so many degrees of that,
 * up to 90. Its foot alone won't do: near by, it is far below a hand.
 */
export function isInReach(
  from: Vector3,
  range: number,
  { position, height }: Upright,
  direction?: Vector3,
  degrees = 90,
): boolean {
  const { x, y, z } = way.copy(position).sub(from);
  const squared = MathUtil.SquareSum(x, z);
  if (squared > range * range) return false;
  const reach = Math.sqrt(range * range - squared);
  const lowest = Math.max(y, -reach);
  const highest = Math.min(y + height, reach);
  if (lowest > highest) return false;
  if (!direction) return true;
  // The part nearest to the direction. What isn't ahead at all is nearest with the end that the direction leans to.
  const ahead = Math.max(x * direction.x + z * direction.z, Number.EPSILON);
  way.y = MathUtil.Clamp((direction.y * squared) / ahead, lowest, highest);
  return way.angleTo(direction) <= MathUtil.AngleToRadian(degrees);
}
