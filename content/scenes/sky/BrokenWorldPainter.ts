/*
 * Paints a burst world into the colour of one direction of view, changing the array it is given.
 * The constructor turns degrees into lengths, with the world's middle at distance 1, and gives
 * each piece a ball of full size, shifted outwards along its site. Painting lays down the glow,
 * then the core, then the nearest spot of shell that belongs to its own piece. Land and borders
 * depend on the normal alone, so they move along with a piece.
 */
import { between } from '../../models/kit/palette';
import { clouds, scatter, smooth } from '../../pipeline/noise';
import type { BrokenWorld } from './SkyRecipe';
import { dot, unit, type Vector } from './vector';

/** Of the whole world's width. */
const CORE = 0.56;
const ROUGH = 0.16;

interface Plate {
  /** The middle of its piece of the shell, before it drifted off. */
  site: Vector;
  /** The middle of the ball that it was a piece of. */
  center: Vector;
}

/** Paints a world that has burst: pieces of its shell drift around the glowing core. */
export class BrokenWorldPainter {
  private readonly at: Vector;
  private readonly radius: number;
  private readonly edge: number;
  private readonly light: Vector;
  private readonly plates: readonly Plate[];

  constructor(
    private readonly world: BrokenWorld,
    sun: Vector,
    private readonly seed: number,
  ) {
    const at = unit(world.at);
    this.at = at;
    this.radius = Math.sin((world.radius * Math.PI) / 180);
    // Past this angle nothing is painted: a radius of 15 gives 39 degrees. The cap at 80 keeps to
    // the front half, where the sine used in paint still grows with the angle.
    this.edge = Math.cos((Math.min(80, world.radius * 2.6) * Math.PI) / 180);
    this.light = unit([sun[0] - at[0] * 0.9, sun[1] - at[1] * 0.9 + 0.1, sun[2] - at[2] * 0.9]);
    this.plates = Array.from({ length: world.pieces }, (_, i) => {
      const chance = (n: number) => scatter(i, n, 3, seed);
      const y = 1 - (2 * (i + 0.5)) / world.pieces;
      const flat = Math.sqrt(1 - y * y);
      const around = i * 2.39996 + chance(0);
      const site = unit([flat * Math.cos(around), y + (chance(1) - 0.5) * 0.3, flat * Math.sin(around)]);
      // With chance from 0 to 1 a piece drifts 0.35 to 1.65 times the spread; the square keeps
      // more of them close.
      const far = this.radius * world.spread * (0.35 + 1.3 * chance(2) ** 2);
      return { site, center: [at[0] + site[0] * far, at[1] + site[1] * far, at[2] + site[2] * far] };
    });
  }

  paint(direction: Vector, color: number[]) {
    const along = dot(direction, this.at);
    if (along < this.edge) return;
    const { world, radius } = this;
    // The sine of the angle to the middle, in radii: 1 is the rim of the unbroken ball. Rounding
    // can push along past 1, which the max catches before the root.
    const off = Math.sqrt(Math.max(0, 1 - along * along)) / radius;
    const glow = 0.85 * Math.exp(-off * off * 1.6) + 0.22 * Math.exp(-off * 1.2);
    for (let c = 0; c < 3; c++) color[c] += world.core[c] * glow * smooth(2.6, 1.2, off);
    const core = 1 - smooth(CORE - 0.03, CORE, off);
    for (let c = 0; c < 3; c++) color[c] += (0.55 + 0.45 * world.core[c] - color[c]) * core;
    const shell = this.shellAt(direction);
    if (shell) for (let c = 0; c < 3; c++) color[c] = shell[c];
  }

  private shellAt(direction: Vector): readonly number[] | null {
    const { radius, plates } = this;
    let nearest = Number.POSITIVE_INFINITY;
    let seen: readonly number[] | null = null;
    for (const plate of plates) {
      const { center } = plate;
      const along = dot(direction, center);
      const room = radius * radius - (dot(center, center) - along * along);
      if (room < 0) continue;
      // The near side comes first. If that spot belongs to another piece, the far side is tried,
      // which shows the hollow back through the gap.
      for (const side of [-1, 1]) {
        const distance = along + side * Math.sqrt(room);
        if (distance >= nearest) continue;
        const normal = unit([
          direction[0] * distance - center[0],
          direction[1] * distance - center[1],
          direction[2] * distance - center[2],
        ]);
        const within = this.within(plate, normal);
        if (within <= 0) continue;
        nearest = distance;
        seen = side < 0 ? this.outside(normal, within) : this.inside(normal, within);
      }
    }
    return seen;
  }

  /** How far a spot of the shell lies from the broken edge of a piece; below 0 it is of another. */
  private within({ site }: Plate, normal: Vector): number {
    const [x, y, z] = normal;
    const rough = (clouds(x * 5, y * 5, z * 5, 3, this.seed) - 0.5) * ROUGH;
    const own = dot(site, normal);
    let next = -1;
    // Sites are compared as objects, so a plate must keep its own array: a copy would count as its
    // own rival.
    for (const other of this.plates) if (other.site !== site) next = Math.max(next, dot(other.site, normal));
    // Own 0.9 and next 0.8 leave 0.05 before the roughness; the 0.05 taken off opens a crack
    // between neighbours.
    return own - next - 0.05 + rough;
  }

  private outside(normal: Vector, within: number): number[] {
    const { world, light, seed } = this;
    const [x, y, z] = normal;
    const land = clouds(x * 3.2 + 3, y * 3.2, z * 3.2, 5, seed + 9);
    const day = smooth(-0.25, 0.75, dot(normal, light));
    const tone = between(world.tones, smooth(0.32, 0.66, land));
    // Its edges still glow.
    const hot = Math.exp(-within * 26) * 0.85;
    return tone.map((value, c) => {
      const lit = value * (0.2 + 0.88 * day);
      return lit + (world.core[c] - lit) * hot;
    });
  }

  private inside(normal: Vector, within: number): number[] {
    const { core } = this.world;
    const [x, y, z] = normal;
    const glow = 0.3 + 0.3 * clouds(x * 6, y * 6, z * 6, 2, this.seed + 4) + 0.4 * Math.exp(-within * 14);
    return core.map((value) => value * glow);
  }
}
