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
  /** Its own light comes from here; without it, some of the sun's comes from the viewer. */
  light?: Vector;
  clouds?: Tone;
  /** Around 1; more for lands and clouds that are smaller beside it. */
  detail?: number;
  /** The windows of its cities, to be seen at night. */
  cities?: Tone;
  /** Burrows with light in them. */
  burrows?: Tone;
  /** A bright plain in the shape of a heart. */
  heart?: Tone;
}

export interface Comet {
  at: Vector;
  /** In degrees. */
  length: number;
  width: number;
  tone: Tone;
}

/** A ring of dust and ice, seen from within. */
export interface Band {
  axis: Vector;
  /** Half its height, in degrees. */
  width: number;
  tone: Tone;
}

/** Broken stones along a great circle. */
export interface Stones {
  axis: Vector;
  /** How far they stray from it, in degrees. */
  spread: number;
  count: number;
  /** From the many small ones to the few large ones, in degrees. */
  size: readonly [number, number];
  tones: readonly Tone[];
  /** Some of their sides shine. */
  ore?: Tone;
}

export interface BrokenWorld {
  at: Vector;
  radius: number;
  pieces: number;
  /** How far they have drifted off, in radii. */
  spread: number;
  tones: readonly Tone[];
  core: Tone;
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
  comets?: readonly Comet[];
  band?: Band;
  brokenWorld?: BrokenWorld;
  stones?: readonly Stones[];
}
