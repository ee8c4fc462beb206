import type { Vector } from './vector';

/** Colours are [r, g, b] from 0 to 1 as seen on the screen. */
export type Tone = readonly [number, number, number];

export interface Planet {
  /** Where it stands, seen from the middle. */
  at: Vector;
  /** Half its width, in degrees. */
  radius: number;
  /** From the shadows to the brightest bands. */
  tones: readonly Tone[];
  /** 0: rock with seas and craters; more: as many bands, like those of a gas giant. */
  bands?: number;
  air?: Tone;
  /** Widths in radii of the planet, and how the ring's plane is turned. */
  ring?: { from: number; to: number; tone: Tone; axis: Vector };
  axis?: Vector;
}

export interface SkyRecipe {
  /** Width of each of the six pictures. */
  size: number;
  seed: number;
  /** Straight up, at eye level and straight down. */
  ground: readonly [Tone, Tone, Tone];
  /** From thin to thick gas. */
  gas: readonly Tone[];
  /** How much of the sky the gas covers, 0 to 1. */
  cover: number;
  /** The gas lies around the sky like a belt across this axis. */
  axis: Vector;
  /** Around 1; 0 for a sky without stars. */
  stars: number;
  /** Where the light comes from. The sun itself is to be seen there when it has a tone. */
  sun: Vector;
  sunTone?: Tone;
  planets: readonly Planet[];
}
