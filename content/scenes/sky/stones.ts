import { between } from '../../models/kit/palette';
import { scatter } from '../../pipeline/noise';
import type { SkyRecipe, Stones } from './SkyRecipe';
import { cross, dot, unit, type Vector } from './vector';

const FACETS = 18;
const RADIANS = Math.PI / 180;
/** Samples across a pixel. */
const FINE = 2;

interface Stone {
  at: Vector;
  /** Half its width, as a tangent. */
  radius: number;
  /** Its flat sides: where they look, seen from here, and how far from the middle they lie. */
  facets: { normal: Vector; far: number; tone: readonly number[] }[];
}

/** Broken stones before everything else in a sky, as red, green, blue and cover of each pixel. */
export function paintStones(recipe: SkyRecipe, look: (u: number, v: number) => Vector): Float32Array | null {
  const all = (recipe.stones ?? []).flatMap((stones, index) => strew(stones, unit(recipe.sun), recipe.seed + index));
  if (all.length === 0) return null;
  // The nearest ones are the largest.
  all.sort((a, b) => a.radius - b.radius);
  const layer = new Float32Array(recipe.size * recipe.size * 4);
  for (const stone of all) addStone(layer, recipe.size, look, stone);
  return layer;
}

function strew({ axis, spread, count, size, tones, ore }: Stones, sun: Vector, seed: number): Stone[] {
  const up = unit(axis);
  const east = unit(cross(up, [0.3, 0.2, 1]));
  const north = cross(up, east);
  return Array.from({ length: count }, (_, i) => {
    const chance = (n: number) => scatter(i, n, 7, seed);
    const around = chance(0) * Math.PI * 2;
    const off = (chance(1) + chance(2) - 1) * spread * RADIANS;
    const [flat, high] = [Math.cos(off), Math.sin(off)];
    const place = (c: number) => (east[c] * Math.cos(around) + north[c] * Math.sin(around)) * flat + up[c] * high;
    const at = unit([place(0), place(1), place(2)]);
    const radius = Math.tan((size[0] + (size[1] - size[0]) * chance(3) ** 7) * RADIANS);
    const light = unit([sun[0] - at[0] * 0.8, sun[1] - at[1] * 0.8 + 0.2, sun[2] - at[2] * 0.8]);
    const right = unit(cross(at, [0, 1, 0]));
    const above = cross(right, at);
    const long = [1, 0.55 + chance(4) * 0.4, 0.7];
    const turn = chance(5) * Math.PI;
    const facets = Array.from({ length: FACETS }, (_, f) => {
      const part = (f + 0.5) / FACETS;
      const lean = f * 2.39996 + chance(40 + f) * 0.9;
      const z = 1 - 2 * part;
      const round = Math.sqrt(1 - z * z);
      const [a, b] = [round * Math.cos(lean), round * Math.sin(lean)];
      const normal: Vector = [a * Math.cos(turn) - b * Math.sin(turn), a * Math.sin(turn) + b * Math.cos(turn), z];
      const far = Math.hypot(a * long[0], b * long[1], z * long[2]) * (0.8 + 0.2 * chance(60 + f));
      const toSun = normal[0] * dot(right, light) + normal[1] * dot(above, light) - normal[2] * dot(at, light);
      const isOre = ore !== undefined && chance(80 + f) > 0.9;
      const tone = isOre ? ore : between(tones, 0.22 + toSun * 0.62 + (chance(100 + f) - 0.5) * 0.16);
      return { normal, far, tone };
    });
    return { at, radius, facets };
  });
}

function addStone(layer: Float32Array, size: number, look: (u: number, v: number) => Vector, stone: Stone) {
  const { at, radius } = stone;
  const middle = look(0, 0);
  const depth = dot(at, middle);
  if (depth < 0.35) return;
  const place = (to: Vector) => ((dot(at, to) - depth) / depth + 1) / 2;
  const [x, y] = [place(look(1, 0)) * size, place(look(0, 1)) * size];
  const reach = ((radius * size) / 2 / depth ** 2) * 1.1 + 1;
  const right = unit(cross(at, [0, 1, 0]));
  const above = cross(right, at);
  for (let row = Math.max(0, Math.floor(y - reach)); row <= Math.min(size - 1, y + reach); row++) {
    for (let column = Math.max(0, Math.floor(x - reach)); column <= Math.min(size - 1, x + reach); column++) {
      const sum = [0, 0, 0, 0];
      for (let part = 0; part < FINE * FINE; part++) {
        const u = ((column + ((part % FINE) + 0.5) / FINE) / size) * 2 - 1;
        const v = ((row + (Math.floor(part / FINE) + 0.5) / FINE) / size) * 2 - 1;
        const direction = look(u, v);
        const ahead = dot(direction, at) * radius;
        const tone = toneAt(stone, dot(direction, right) / ahead, dot(direction, above) / ahead);
        if (tone) for (let c = 0; c < 4; c++) sum[c] += c < 3 ? tone[c] : 1;
      }
      if (sum[3] === 0) continue;
      const cover = sum[3] / FINE ** 2;
      const to = (row * size + column) * 4;
      for (let c = 0; c < 3; c++) layer[to + c] += (sum[c] / sum[3] - layer[to + c]) * (layer[to + 3] > 0 ? cover : 1);
      layer[to + 3] = Math.max(layer[to + 3], cover);
    }
  }
}

/** The side of the stone that is to be seen at a spot: the flat sides are cut through by the line of sight. */
function toneAt({ facets }: Stone, x: number, y: number): readonly number[] | null {
  let front = Number.POSITIVE_INFINITY;
  let back = Number.NEGATIVE_INFINITY;
  let seen: readonly number[] | null = null;
  for (const { normal, far, tone } of facets) {
    const cut = (far - normal[0] * x - normal[1] * y) / normal[2];
    if (normal[2] < 0) back = Math.max(back, cut);
    else if (cut < front) {
      front = cut;
      seen = tone;
    }
  }
  return front > back ? seen : null;
}
