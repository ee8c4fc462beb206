import type { ColliderShape } from '../../src/engine/physics/Collider';
import { rock } from '../models/buildings/rock';
import { join, type ModelNode, node, type Paint, Shape, type Triple } from '../models/kit';
import { between, linear } from '../models/kit/palette';
import { clouds, scatter } from '../pipeline/noise';

/** Where everybody walks: flat at this height, and free of scenery within this distance of the middle. */
export const GROUND = 1;
const FREE = 17;

/** The floor is a net of triangles: the first ring has six points, each further one six more. */
const FLOOR_RINGS = 8;
const SECTORS = FLOOR_RINGS * 6;
/** The rest of the island, outwards and then down: distance from the middle, height, unevenness. */
const CLIFFS = [
  // Too steep and too high to be climbed.
  [17.9, 2.3, 0.9],
  [19.6, 2.6, 1.2],
  [21.8, 2, 1.1],
  [23.4, 0, 0.9],
  [23, -3, 1],
  [18, -7.5, 1.6],
  [10, -13, 2],
  [3, -17, 1],
] as const;

export interface Ground {
  seed: number;
  /** Patches of the floor, mixed by chance. */
  floor: readonly Paint[];
  /** Rim and underside, from below to above. */
  cliff: readonly Paint[];
}

const FENCE = 10;
/** So far behind the floor it goes on where it closes the ring. */
const BEHIND = 2;

/** An upright block that nobody sees, by its width and depth and its middle. */
export const fencing = (
  [width, depth]: readonly [number, number],
  [x, z]: readonly [number, number],
): ColliderShape => ({
  shape: 'box',
  size: [width, FENCE, depth],
  center: [x, GROUND + FENCE / 2, z],
});

/** In strips a unit wide, for blocks can't be turned. */
function ringFence(): ColliderShape[] {
  const width = 8;
  const end = FREE + BEHIND;
  return Array.from({ length: end * 2 }, (_, i) => i - end).flatMap((z) => {
    const inside = Math.sqrt(Math.max(0, (FREE + 0.2) ** 2 - Math.max(Math.abs(z), Math.abs(z + 1)) ** 2));
    return [-1, 1].map((side) => fencing([width * 2, 1], [side * (inside + width), z + 0.5]));
  });
}

/** Each triangle in a colour of its own: floors in patches, cliffs by how high (0 to 1) they are. */
export function paintGround(
  ground: Shape,
  { seed, floor, cliff }: Ground,
  isFloor: (x: number, y: number, z: number) => boolean,
  rise: (y: number) => number,
) {
  const tones = { floor: floor.map(linear), cliff: cliff.map(linear) };
  for (const { positions, colors, indices } of ground.patches) {
    for (let i = 0; i < indices.length; i += 3) {
      const corners = indices.slice(i, i + 3);
      const [x, y, z] = [0, 1, 2].map((c) => corners.reduce((sum, corner) => sum + positions[corner * 3 + c], 0) / 3);
      const chance = scatter(Math.round(x * 7), Math.round(y * 7), Math.round(z * 7), seed);
      const flat = isFloor(x, y, z);
      const part = flat
        ? clouds(x * 0.22, 0, z * 0.22, 3, seed + 3) * 1.5 - 0.25 + (chance - 0.5) * 0.25
        : rise(y) + (chance - 0.5) * 0.24;
      const color = between(flat ? tones.floor : tones.cliff, part);
      for (const corner of corners) for (let c = 0; c < 3; c++) colors[corner * 4 + c] = color[c];
    }
  }
}

/** A floating island with a flat floor in a ring of cliffs, so that nobody falls off. */
export function valley({ seed, floor, cliff }: Ground): ModelNode {
  const points: Triple[] = [];
  const faces: number[][] = [];
  const pointOf = (ring: number, i: number) => (ring === 0 ? 0 : 1 + 3 * ring * (ring - 1) + (i % (ring * 6)));
  for (let ring = 0; ring <= FLOOR_RINGS; ring++) {
    for (let i = 0; i < Math.max(1, ring * 6); i++) {
      const angle = (i / Math.max(1, ring * 6)) * Math.PI * 2;
      const loose = ring < FLOOR_RINGS ? 1.1 : 0;
      const far = (ring / FLOOR_RINGS) * FREE;
      points.push([
        Math.cos(angle) * far + (scatter(i, ring, 0, seed) - 0.5) * loose,
        GROUND + (scatter(i, ring, 1, seed) - 0.5) * 0.07,
        Math.sin(angle) * far + (scatter(i, ring, 2, seed) - 0.5) * loose,
      ]);
    }
  }
  for (let ring = 0; ring < FLOOR_RINGS; ring++) {
    for (let side = 0; side < 6; side++) {
      for (let i = 0; i <= ring; i++) {
        const [inner, outer] = [side * ring + i, side * (ring + 1) + i];
        faces.push([pointOf(ring, inner), pointOf(ring + 1, outer + 1), pointOf(ring + 1, outer)]);
        if (i < ring) faces.push([pointOf(ring, inner), pointOf(ring, inner + 1), pointOf(ring + 1, outer + 1)]);
      }
    }
  }
  const edge = pointOf(FLOOR_RINGS, 0);
  const cliffPoint = (ring: number, i: number) => edge + ring * SECTORS + (i % SECTORS);
  for (const [ring, [radius, height, rough]] of CLIFFS.entries()) {
    for (let i = 0; i < SECTORS; i++) {
      const angle = ((i + (ring % 2 ? 0 : 0.5)) / SECTORS) * Math.PI * 2;
      const [x, z] = [Math.cos(angle), Math.sin(angle)];
      const bulge = clouds(x * 2.4, ring * 0.6, z * 2.4, 3, seed) - 0.5;
      const out = radius * (1 + bulge * (ring === 0 ? 0.02 : 0.1));
      points.push([x * out, GROUND + height + (scatter(i, ring, 3, seed) - 0.5 + bulge) * rough, z * out]);
      const [a, b, c, d] = [
        cliffPoint(ring, i),
        cliffPoint(ring, i + 1),
        cliffPoint(ring + 1, i + 1),
        cliffPoint(ring + 1, i),
      ];
      // Every second ring is turned by half a step: triangles instead of strips.
      if (ring % 2 === 0) faces.push([a, b, d], [b, c, d]);
      else faces.push([a, b, c], [a, c, d]);
    }
  }
  const ground = Shape.of(points, faces, 1);
  const isFloor = (x: number, y: number, z: number) => Math.hypot(x, z) < FREE + 0.4 && Math.abs(y - GROUND) < 0.25;
  paintGround(ground, { seed, floor, cliff }, isFloor, (y) => (y + 14) / 19.5);
  return node('Collider', { colliders: [{ shape: 'mesh' }, ...ringFence()], castShadow: false }, ground);
}

export interface Strewing {
  count: number;
  from: number;
  to: number;
  seed: number;
  size?: readonly [number, number];
}

/** Puts copies around: on the rim for what is big, on the floor for what one walks through. */
export function strewn(
  shapes: readonly (() => Shape)[],
  { count, from, to, seed, size = [0.7, 1.4] }: Strewing,
): Shape {
  const ready = shapes.map((make) => {
    const shape = make();
    const { min, max } = shape.box;
    return { shape, radius: Math.max(-min.x, max.x, -min.z, max.z) };
  });
  return join(
    ...Array.from({ length: count }, (_, i) => {
      const chance = (n: number) => scatter(i, n, 3, seed);
      const angle = ((i + chance(0) * 0.7) / count) * Math.PI * 2 * (from < FREE ? 7.31 : 1);
      const scale = size[0] + (size[1] - size[0]) * chance(2);
      const { shape, radius } = ready[i % ready.length];
      const wanted = from + (to - from) * Math.sqrt(chance(1));
      // What is big stays out of everybody's way.
      const far = from < FREE ? wanted : Math.min(22.5, Math.max(wanted, FREE + 0.4 + radius * scale));
      const height = GROUND + (far > FREE ? Math.max(0, 1 - Math.abs(far - 20) / 3) * 1.6 : 0);
      return shape
        .copy()
        .scale(scale)
        .turn(0, chance(3) * 360, 0)
        .at(Math.cos(angle) * far, height - 0.04, Math.sin(angle) * far);
    }),
  );
}

/** Islands that float around, out of reach: above a sea, if there is one, or who sinks into it would see them hang there. */
export function farIslands(cliff: readonly Paint[], top: Paint, count: number, seed: number, sea = -Infinity): Shape {
  return join(
    ...Array.from({ length: count }, (_, i) => {
      const chance = (n: number) => scatter(i, n, 4, seed);
      const angle = ((i + chance(0) * 0.6) / count) * Math.PI * 2;
      const far = 42 + chance(1) * 45;
      const size = 5 + chance(2) * 12;
      const island = join(
        rock([size, size * 0.8, size * 0.9], cliff, i + seed).turn(180, 0, 0),
        rock([size * 0.96, size * 0.14, size * 0.86], [top, top], i + seed).at(0, -size * 0.08, 0),
      );
      const height = Math.max(-6 + chance(4) * 20, sea + size * 0.8);
      return island.turn(0, chance(3) * 360, 0).at(Math.cos(angle) * far, height, Math.sin(angle) * far);
    }),
  );
}
