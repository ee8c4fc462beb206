/*
 * Lays a planet over the colour of a direction, in place. Distances are measured with the planet's
 * middle at 1, so the ring's distance can be compared with the point where the line of sight
 * passes closest to that middle. This decides the order: ring behind, air, ball, ring in front.
 * The surface takes a tone from noise, lights it, and adds cities and burrows last, so that night
 * does not dim them.
 */
import { between } from '../../models/kit/palette';
import { clouds, smooth } from '../../pipeline/noise';
import { addBurrow, cityAt, heartAt } from './planetMarks';
import type { Planet } from './SkyRecipe';
import { dot, mix, unit, type Vector } from './vector';

/** Paints a planet, with its air and its ring, into the directions where it stands. */
export class PlanetPainter {
  private readonly at: Vector;
  private readonly axis: Vector;
  private readonly ringAxis: Vector;
  private readonly radius: number;
  private readonly edge: number;

  private readonly sun: Vector;

  constructor(
    private readonly planet: Planet,
    sun: Vector,
  ) {
    this.at = unit(planet.at);
    // Some of the light comes from the viewer, or planets before the sun would be black.
    const { at } = this;
    this.sun = unit(planet.light ?? [sun[0] - at[0] * 0.9, sun[1] - at[1] * 0.9 + 0.1, sun[2] - at[2] * 0.9]);
    this.axis = unit(planet.axis ?? planet.ring?.axis ?? [0.2, 1, 0.1]);
    this.ringAxis = unit(planet.ring?.axis ?? [0, 1, 0]);
    this.radius = Math.sin((planet.radius * Math.PI) / 180);
    const reach = (planet.radius * (planet.ring?.to ?? 1.5) * 1.3 * Math.PI) / 180;
    // A radius of 16 without a ring reaches 31.2 degrees. Beyond 180 degrees the cosine would rise
    // again and cut off directions that count, so -1 lets them all through.
    this.edge = reach < Math.PI ? Math.cos(reach) : -1;
  }

  paint(direction: Vector, color: number[]) {
    const along = dot(direction, this.at);
    if (along < this.edge) return;
    const { radius, planet } = this;
    const off = Math.sqrt(Math.max(0, 1 - along * along)) / radius;
    // Where the line of sight enters the ball. Outside the disc the root is held at 0, which
    // leaves the closest point.
    const depth = along - Math.sqrt(Math.max(0, radius * radius * (1 - off * off)));
    const ring = this.ringAt(direction);
    if (ring && ring.distance > along) mix(color, ring.tone, ring.cover * smooth(0.99, 1.02, off));
    if (planet.air && off > 0.97) {
      const day = 0.25 + 0.75 * smooth(-0.3, 0.7, dot(this.outward(direction, along, radius), this.sun));
      const glow = Math.exp(-(off - 1) * 11) * smooth(0.97, 1, off) * 0.75 * day;
      for (let c = 0; c < 3; c++) color[c] += planet.air[c] * glow;
    }
    // The limb is softened over about a pixel.
    const cover = 1 - smooth(1 - 0.0035 / radius, 1, off);
    if (cover > 0) mix(color, this.surface(direction, depth, off), cover);
    if (ring && ring.distance <= along) mix(color, ring.tone, ring.cover);
  }

  private outward(direction: Vector, distance: number, radius: number): Vector {
    const { at } = this;
    const away: Vector = [
      direction[0] * distance - at[0],
      direction[1] * distance - at[1],
      direction[2] * distance - at[2],
    ];
    return [away[0] / radius, away[1] / radius, away[2] / radius];
  }

  private surface(direction: Vector, depth: number, off: number): number[] {
    const { tones, bands = 0, air, heart, clouds: veil, cities, burrows, detail = 1 } = this.planet;
    const normal = this.outward(direction, depth, this.radius);
    // Detail only scales the noise. Light, heart, cities and burrows use the normal itself, which
    // must keep its length.
    const [x, y, z] = normal.map((value) => value * detail);
    const height = dot(normal, this.axis);
    let part: number;
    if (bands > 0) {
      const sway = clouds(x * 2.2, y * 2.2, z * 2.2, 4, 3) - 0.5;
      // Height runs from -1 to 1, so the sine makes as many full waves from pole to pole as there
      // are bands; sway bends their borders.
      part = 0.5 + 0.5 * Math.sin((height + sway * 0.2) * bands * Math.PI) * 0.75 + sway * 0.7;
    } else {
      const land = clouds(x * 2.4 + 3, y * 2.4, z * 2.4, 5, 8);
      part = smooth(0.36, 0.64, land) * 0.85 + (clouds(x * 7, y * 7, z * 7, 2, 5) - 0.5) * 0.25;
    }
    // Its own light draws a clear border between day and night.
    const [dusk, noon] = this.planet.light ? [-0.06, 0.4] : [-0.22, 0.75];
    const day = smooth(dusk, noon, dot(normal, this.sun));
    // Copied because mix writes into its first argument.
    const tone = [...between(tones, part)];
    if (heart) mix(tone, heart, heartAt(normal, this.at));
    if (veil) {
      const swirl = clouds(x * 1.8, y * 3.4 + 2, z * 1.8, 3, 14) - 0.5;
      const cover = clouds(x * 2.6 + swirl * 2.4, y * 5.4 + swirl * 1.6, z * 2.6 + swirl * 2.4, 5, 17);
      mix(tone, veil, smooth(0.5, 0.68, cover) * 0.92);
    }
    const light = (this.planet.light ? 0.06 : 0.16) + 0.9 * day;
    const rim = air ? smooth(0.7, 1, off) * (0.12 + 0.6 * day) : 0;
    const seen = tone.map((value, c) => {
      // Blue keeps more light in the dark: at day 0, without a light of its own, red stays at 0.19
      // of its value and blue at 0.31.
      const lit = value * (light + (1 - light) * (c === 2 ? 0.18 : 0.04));
      return lit + ((air?.[c] ?? 0) - lit) * rim * 0.8;
    });
    if (cities) mix(seen, cities, cityAt(normal) * (1 - smooth(0.1, 0.45, day)));
    if (burrows) addBurrow(seen, normal, burrows);
    return seen;
  }

  private ringAt(direction: Vector): { distance: number; cover: number; tone: number[] } | null {
    const { ring } = this.planet;
    if (!ring) return null;
    const slope = dot(direction, this.ringAxis);
    const distance = dot(this.at, this.ringAxis) / slope;
    // A line of sight along the ring's plane divides by 0. NaN fails this test just as a negative
    // distance does, and Infinity is dropped by the test of far below.
    if (!(distance > 0)) return null;
    const spot = this.outward(direction, distance, this.radius);
    const far = Math.hypot(...spot);
    if (far < ring.from || far > ring.to) return null;
    const part = (far - ring.from) / (ring.to - ring.from);
    const grooves = clouds(part * 11, 2.5, 1.5, 2, 12);
    // A thin gap lies at 0.62 of the ring's breadth, where 0.15 of the cover is left.
    const edges =
      smooth(0, 0.06, part) * (1 - smooth(0.9, 1, part)) * (1 - 0.85 * smooth(0.03, 0, Math.abs(part - 0.62)));
    // The planet throws its shadow over the ring behind it.
    const behind = dot(spot, this.sun);
    const beside = Math.sqrt(Math.max(0, far * far - behind * behind));
    // Beside is the distance from the line through the planet's middle along the light. The full
    // shadow, within 0.9 radii, still leaves 0.2 of the tone.
    const shade = behind < 0 ? smooth(0.9, 1.1, beside) * 0.8 + 0.2 : 1;
    return {
      distance,
      cover: edges * (0.5 + 0.42 * smooth(0.25, 0.75, grooves)),
      tone: ring.tone.map((value) => value * (0.72 + 0.5 * grooves) * shade),
    };
  }
}
