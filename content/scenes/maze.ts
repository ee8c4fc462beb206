import { isAbyss, isWall, RuinMaps, TILE, type Tile, tilesOf } from '../../src/world/tables/RuinMaps';
import { bake, join, type ModelNode, node, type Paint, Shape, type Triple } from '../models/kit';
import { between, linear } from '../models/kit/palette';
import { clouds, scatter } from '../pipeline/noise';
import { type Place, sunlight } from './Place';
import { Terrain, type Walls } from './terrain';
import { farIslands, GROUND, type Ground } from './valley';

type Making = () => Shape;

/** Shapes, the share of places that get one, and their sizes. */
interface Strewn {
  shapes: readonly Making[];
  share: number;
  size?: readonly [number, number];
}

/** What makes a ruin different from the others. */
interface Look extends Omit<Ground, 'seed'>, Pick<Place, 'sky' | 'ambient' | 'fog'> {
  walls: Walls;
  sun: [number, number, number];
  brightness?: number;
  /** Towers over the tiles marked L. */
  landmark: Making;
  /** On the walls' tops, against the sky. */
  tops?: Strewn;
  /** Against the walls, a tile wide; their fronts (+z) look at the floor. */
  facing?: Strewn;
  /** Low, between what stands in the middles of tiles. */
  floorings: Strewn;
  /** What glows below, and how high it stands; the floor lies at 1. */
  sea?: { paint: readonly Paint[]; height: number };
  air: ModelNode;
}

/** How far things on a wall stand out. An eye comes as near to it as 0.45, and sees nothing nearer than 0.1 to 0.15. */
const RELIEF = 0.25;

/** A ruin as its map says. */
export function maze(id: keyof typeof RuinMaps, look: Look): Place {
  const { walls, sun, brightness, floor, cliff, landmark, tops, facing, floorings, sea, air, sky, ambient, fog } = look;
  const map: readonly string[] = RuinMaps[id];
  const seed = id % 1000;
  const terrain = new Terrain(map, { seed, floor, cliff }, walls);
  const tiles = tilesOf(map);
  const width = map[0].length;
  const markBeside = (i: number, dx: number, dz: number) => map[Math.floor(i / width) + dz]?.[(i % width) + dx];
  const isFloor = (mark: string | undefined) => !isWall(mark) && !isAbyss(mark);

  /** One of the shapes, or none, as chance will have it. */
  const strew = (
    strewn: Strewn | undefined,
    what: number,
    place: (tile: Tile, i: number) => readonly Triple[],
    settle = (shape: Shape, _i: number) => shape,
  ) => {
    const { shapes, share, size: [small, big] = [0.8, 1.3] } = strewn ?? { shapes: [], share: 0 };
    const ready = shapes.map((make) => make());
    const all = tiles.flatMap((tile, i) =>
      place(tile, i).flatMap(([x, y, z], n) => {
        const chance = (k: number) => scatter(i, n * 5 + k, what, seed);
        if (chance(0) >= share) return [];
        const shape = ready[Math.floor(chance(1) * ready.length)].copy();
        const yaw = what === FACING ? (Math.atan2(tile.x - x, tile.z - z) * 180) / Math.PI : chance(2) * 360;
        shape.scale(small + (big - small) * chance(3));
        if (what === FACING) fitToWall(shape);
        return settle(shape.turn(0, yaw, 0), i).at(x, y, z);
      }),
    );
    return join(...all);
  };

  const ground = terrain.build();
  const ring = [-1, 0, 1];
  const onTops = strew(
    tops,
    1,
    ({ mark, x, z }, i) => {
      const isSeen = isWall(mark) && ring.some((dx) => ring.some((dz) => isFloor(markBeside(i, dx, dz))));
      return isSeen ? [[x, 0, z]] : [];
    },
    (shape, i) => {
      const { x, z } = tiles[i];
      const top = terrain.topOf(i % width, Math.floor(i / width));
      return standOn(shape, top, (dx, dz) => terrain.heightAt(x + dx, z + dz));
    },
  );
  const onWalls = strew(facing, FACING, ({ mark, x, z }, i) => {
    if (!isFloor(mark)) return [];
    const sides = [
      [0, -1],
      [0, 1],
      [-1, 0],
      [1, 0],
    ].filter(([dx, dz]) => isWall(markBeside(i, dx, dz)));
    return sides.map(([dx, dz]): Triple => [x + (dx * TILE) / 2, GROUND, z + (dz * TILE) / 2]);
  });
  // Nothing stands between those who come in and their first view.
  const onFloor = strew(floorings, 3, ({ mark, x, z }, i) => {
    if (!isFloor(mark) || mark === 'P') return [];
    return [0, 1].map((n): Triple => {
      const angle = scatter(i, n, 8, seed) * Math.PI * 2;
      return [x + Math.cos(angle) * 1.15, GROUND - 0.02, z + Math.sin(angle) * 1.15];
    });
  });

  /** What is broader than its tile spreads above the wall: nobody walks through it. */
  const towers = tiles.flatMap(({ mark, x, z }, i) => {
    if (mark !== 'L') return [];
    const [right, left, front, back] = [
      markBeside(i, 1, 0),
      markBeside(i, -1, 0),
      markBeside(i, 0, 1),
      markBeside(i, 0, -1),
    ];
    const tower = landmark().warp((point) => {
      const edge = TILE / 2 - 0.1 + Math.max(0, point.y - walls.height[0]);
      if (isFloor(right)) point.x = press(point.x, edge);
      if (isFloor(left)) point.x = -press(-point.x, edge);
      if (isFloor(front)) point.z = press(point.z, edge);
      if (isFloor(back)) point.z = -press(-point.z, edge);
    });
    return [tower.at(x, GROUND, z)];
  });

  const island = [ground, node('Scenery', {}, join(onTops, onWalls, ...towers))];
  // The ruin's parts shade each other.
  bake(node('Island', {}, ...island), { reach: 1.6 });
  return {
    roots: [
      sunlight(sun, brightness),
      ...island,
      node('Decor', { castShadow: false }, onFloor),
      node(
        'Islands',
        { castShadow: false, receiveShadow: false },
        farIslands(cliff, floor[2], 9, seed, sea && sea.height + WAVES),
      ),
      ...(sea ? [node('Sea', { castShadow: false, receiveShadow: false }, waves(sea, seed))] : []),
      air,
    ],
    sky,
    ambient,
    fog,
  };
}

/** What lay before something else still does: in one plane they would flicker. */
const press = (far: number, edge: number) => (far > edge ? edge + (far - edge) * 0.06 : far);

const FACING = 2;

/** What is too thick sinks in, and what is too wide gets narrower, or it would stand out around a corner. */
function fitToWall(shape: Shape) {
  const { min, max } = shape.box;
  shape.scale(Math.min(1, TILE / 2 / Math.max(max.x, -min.x)), 1, 1).at(0, 0, Math.min(0, RELIEF - max.z));
}

/** What is lower than this on a thing has to be in the ground. */
const SOLE = 0.05;
/** So deep it goes into even ground. */
const ROOTED = 0.25;
/** The part of its height that a slope may hide. */
const HIDDEN = 0.25;
const ASIDE = [0, 0.35, -0.35, 0.7, -0.7, 1.05, -1.05];
/** Where a thing may stand on its tile, the middle first. */
const SPOTS = ASIDE.flatMap((x) => ASIDE.map((z) => [x, z] as const)).sort(
  (a, b) => Math.hypot(...a) - Math.hypot(...b),
);
const SIZES = [1, 0.8, 0.65, 0.5, 0.4];

/**
 * Puts a thing so that none of its foot ends above the ground or beside it: lower on a slope, aside if there is room, or
 * else it gets smaller.
 */
function standOn(shape: Shape, top: number, groundAt: (x: number, z: number) => number | undefined): Shape {
  const soles: Triple[] = [];
  shape.eachPoint(({ x, y, z }) => {
    if (y < SOLE) soles.push([x, y, z]);
  });
  const height = shape.box.max.y;
  const plans = SIZES.flatMap((size) => SPOTS.map(([x, z]) => ({ size, x, z })));
  const footOf = ({ size, x, z }: (typeof plans)[number]) => {
    const grounds = soles.map(([dx, dy, dz]) => (groundAt(x + dx * size, z + dz * size) ?? top) - dy * size);
    return Math.min(top - ROOTED, Math.min(...grounds) - SOLE);
  };
  const plan = plans.find((one) => top - footOf(one) < ROOTED + HIDDEN * height * one.size) ?? plans[plans.length - 1];
  return shape.scale(plan.size).at(plan.x, footOf(plan), plan.z);
}

/** The bed of a sea lies this far below its surface: who sinks in doesn't get there. */
const SEA_DEPTH = 60;
const WAVES = 0.5;

/** A glowing surface below the floor, and a bed that rises to its edges: who sinks in sees the same glow all around. */
function waves({ paint, height }: NonNullable<Look['sea']>, seed: number): Shape {
  const [count, size] = [22, 5];
  const points: Triple[] = [];
  const faces: number[][] = [];
  for (let i = 0; i <= count; i++) {
    for (let j = 0; j <= count; j++) {
      points.push([(i - count / 2) * size, height + scatter(i, j, 0, seed) * WAVES, (j - count / 2) * size]);
      const corner = i * (count + 1) + j;
      if (i < count && j < count) faces.push([corner, corner + 1, corner + count + 2, corner + count + 1]);
    }
  }
  const colors = paint.map(linear);
  const surface = Shape.of(points, faces)
    .tint(({ x, z }) => between(colors, clouds(x * 0.11, 0, z * 0.11, 3, seed) * 2 - 0.5))
    .glow();
  const shore = (count / 2) * size;
  const bed = surface.copy().warp((point) => {
    point.y -= SEA_DEPTH * (1 - (Math.max(Math.abs(point.x), Math.abs(point.z)) / shore) ** 4);
  });
  return join(surface.made({ doubleSided: true }), bed);
}
