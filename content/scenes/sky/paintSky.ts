/*
 * Paints one side of the cube around the viewer, pixel by pixel. Gas, stars and stones are
 * prepared for the whole side first; then each pixel starts with gas, adds starlight, passes
 * through the painters, which change its colour in place, and gets the sun and the stones. That
 * order decides what covers what: planets hide stars, but the sun's light is added over planets,
 * and stones cover it. Colours may go beyond 1 until the bytes are written.
 */
import { smooth } from '../../pipeline/noise';
import { BandPainter } from './BandPainter';
import { BrokenWorldPainter } from './BrokenWorldPainter';
import { CometPainter } from './CometPainter';
import { paintGas } from './gas';
import { PlanetPainter } from './PlanetPainter';
import type { SkyRecipe } from './SkyRecipe';
import { type Star, starsOf } from './stars';
import { paintStones } from './stones';
import { dot, unit, type Vector } from './vector';

/** The six sides in the order of a cube picture: what a spot from -1 to 1 (right and down) looks at. */
const SIDES: readonly ((u: number, v: number) => Vector)[] = [
  (u, v) => [-1, -v, -u],
  (u, v) => [1, -v, u],
  (u, v) => [-u, 1, v],
  (u, v) => [-u, -1, -v],
  (u, v) => [-u, -v, 1],
  (u, v) => [u, -v, -1],
];
/**
 * The first name stands for the side that looks along -x and the second for +x; y and z keep their
 * signs.
 */
export const SIDE_NAMES = ['px', 'nx', 'py', 'ny', 'pz', 'nz'];

/** Gas is soft: it is worked out at every fourth pixel. */
const GAS_STEP = 4;

/** One side of a sky as red, green, blue and alpha bytes. */
export function paintSide(recipe: SkyRecipe, side: number): Uint8ClampedArray {
  const { size } = recipe;
  const look = SIDES[side];
  const gas = gasGrid(recipe, look);
  const sun = unit(recipe.sun);
  const painters = paintersOf(recipe, sun);
  const light = addStars(recipe, look);
  const stones = paintStones(recipe, look);
  const data = new Uint8ClampedArray(size * size * 4);
  for (let y = 0; y < size; y++) {
    for (let x = 0; x < size; x++) {
      const direction = unit(look(((x + 0.5) / size) * 2 - 1, ((y + 0.5) / size) * 2 - 1));
      const color = gas(x, y);
      const at = (y * size + x) * 4;
      for (let c = 0; c < 3; c++) color[c] += light[(y * size + x) * 3 + c];
      for (const painter of painters) painter.paint(direction, color);
      if (recipe.sunTone) addSun(color, recipe.sunTone, dot(direction, sun));
      if (stones) {
        const from = (y * size + x) * 4;
        for (let c = 0; c < 3; c++) color[c] += (stones[from + c] - color[c]) * stones[from + 3];
      }
      // A little grain keeps wide gradients from showing steps.
      const grain = ((x * 12.9898 + y * 78.233) % 1) / 255;
      // The clamped array rounds and stops at 0 and 255, so colours that are too bright do not
      // wrap around. The grain stays below one step of a byte.
      for (let c = 0; c < 3; c++) data[at + c] = (color[c] + grain) * 255;
      data[at + 3] = 255;
    }
  }
  return data;
}

/** From the farthest to the nearest. */
function paintersOf(recipe: SkyRecipe, sun: Vector): { paint(direction: Vector, color: number[]): void }[] {
  // Later painters cover earlier ones. Planets keep the order of the recipe, so it must list the
  // far ones first.
  const { planets, comets = [], band, brokenWorld, seed } = recipe;
  return [
    ...comets.map((comet, index) => new CometPainter(comet, sun, seed + index)),
    ...planets.map((planet) => new PlanetPainter(planet, sun)),
    ...(brokenWorld ? [new BrokenWorldPainter(brokenWorld, sun, seed)] : []),
    ...(band ? [new BandPainter(band, seed)] : []),
  ];
}

function addSun(color: number[], tone: readonly number[], nearness: number) {
  const angle = (Math.acos(Math.min(1, nearness)) * 180) / Math.PI;
  const disc = 1 - smooth(2.1, 2.6, angle);
  const glow = 0.55 * Math.exp(-angle / 3.2) + 0.22 * Math.exp(-angle / 14);
  for (let c = 0; c < 3; c++) color[c] += disc * (0.6 + 0.4 * tone[c]) + glow * tone[c];
}

function gasGrid(recipe: SkyRecipe, look: (u: number, v: number) => Vector): (x: number, y: number) => number[] {
  // Size must be a multiple of GAS_STEP, or rows would start at broken indexes: 768 gives 192
  // cells and 193 corners. The outer corners lie right on the border, so neighbouring sides work
  // out the same gas there and no seam shows.
  const cells = recipe.size / GAS_STEP;
  const grid = new Float32Array((cells + 1) ** 2 * 3);
  for (let row = 0; row <= cells; row++) {
    for (let column = 0; column <= cells; column++) {
      const direction = unit(look((column / cells) * 2 - 1, (row / cells) * 2 - 1));
      grid.set(paintGas(recipe, direction), (row * (cells + 1) + column) * 3);
    }
  }
  return (x, y) => {
    // In a picture of 768 the middle of pixel 767 lands at 191.875, so the corner after it, 192,
    // is still in the grid and needs no check.
    const [px, py] = [(x + 0.5) / GAS_STEP, (y + 0.5) / GAS_STEP];
    const [column, row] = [Math.floor(px), Math.floor(py)];
    const [fx, fy] = [px - column, py - row];
    const at = (row * (cells + 1) + column) * 3;
    const below = at + (cells + 1) * 3;
    return [0, 1, 2].map((c) => {
      const top = grid[at + c] + (grid[at + 3 + c] - grid[at + c]) * fx;
      const bottom = grid[below + c] + (grid[below + 3 + c] - grid[below + c]) * fx;
      return top + (bottom - top) * fy;
    });
  };
}

function addStars(recipe: SkyRecipe, look: (u: number, v: number) => Vector): Float32Array {
  const { size } = recipe;
  const light = new Float32Array(size * size * 3);
  // Look is linear in u and v, so these differences are the side's two axes. Dividing by depth
  // then turns a star's direction back into its spot on the side.
  const [middle, right, down] = [look(0, 0), look(1, 0), look(0, 1)];
  const sideways: Vector = [right[0] - middle[0], right[1] - middle[1], right[2] - middle[2]];
  const downwards: Vector = [down[0] - middle[0], down[1] - middle[1], down[2] - middle[2]];
  for (const star of starsOf(recipe)) {
    const depth = dot(star.at, middle);
    // The corners of a side have a depth of 0.58. Going down to 0.4 keeps stars just outside,
    // whose shine may reach in, and drops those behind.
    if (depth < 0.4) continue;
    const x = ((dot(star.at, sideways) / depth + 1) / 2) * size;
    const y = ((dot(star.at, downwards) / depth + 1) / 2) * size;
    addStar(light, size, x, y, star);
  }
  return light;
}

function addStar(light: Float32Array, size: number, x: number, y: number, { bright, width, tone }: Star) {
  const radius = (width * size) / 1024;
  // Stars wider than 2 need 7 radii for their rays, which fade out from 5 to 7 so that the border
  // of the square does not show.
  const reach = Math.ceil(radius * (width > 2 ? 7 : 3));
  for (let row = Math.max(0, Math.floor(y - reach)); row <= Math.min(size - 1, y + reach); row++) {
    for (let column = Math.max(0, Math.floor(x - reach)); column <= Math.min(size - 1, x + reach); column++) {
      const dx = Math.abs(column + 0.5 - x) / radius;
      const dy = Math.abs(row + 0.5 - y) / radius;
      let shine = Math.exp(-(dx * dx + dy * dy) * 1.6);
      // The brightest ones twinkle with four rays.
      if (width > 2) {
        // The first term falls off fast sideways and slowly up and down, which makes the upright
        // ray; the second makes the flat one.
        shine += 0.5 * Math.exp(-dx * 2.2 - dy * 0.55) + 0.5 * Math.exp(-dy * 2.2 - dx * 0.55);
        shine += 0.12 * Math.exp(-Math.hypot(dx, dy) * 0.6);
        shine *= 1 - smooth(5, 7, Math.max(dx, dy));
      }
      const at = (row * size + column) * 3;
      for (let c = 0; c < 3; c++) light[at + c] += shine * bright * tone[c];
    }
  }
}
