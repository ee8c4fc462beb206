/*
 * Adds the light of one comet to the colour of a direction. The constructor builds three axes at
 * right angles: to the head, along the tail and across it. Painting measures the direction as
 * angles along and aside on these axes, and sums a bent dust tail, a straight gas tail and a round
 * head.
 */
import { clouds } from '../../pipeline/noise';
import type { Comet } from './SkyRecipe';
import { cross, dot, unit, type Vector } from './vector';

const RADIANS = Math.PI / 180;
/** What glowing gas adds to a comet's own colour. */
const GAS = [0.12, 0.42, 0.55];

/** Paints a comet, whose tail is blown away from the sun. */
export class CometPainter {
  private readonly head: Vector;
  private readonly tail: Vector;
  private readonly side: Vector;
  private readonly length: number;
  private readonly width: number;

  constructor(
    private readonly comet: Comet,
    sun: Vector,
    private readonly seed: number,
  ) {
    const head = unit(comet.at);
    const toSun = dot(head, sun);
    this.head = head;
    // The part of the sun's direction at right angles to the head, turned round. Head and sun must
    // not lie on one line, or nothing is left to point the tail.
    this.tail = unit([head[0] * toSun - sun[0], head[1] * toSun - sun[1], head[2] * toSun - sun[2]]);
    this.side = cross(head, this.tail);
    this.length = comet.length * RADIANS;
    this.width = comet.width * RADIANS;
  }

  paint(direction: Vector, color: number[]) {
    const { comet, length, width } = this;
    const ahead = dot(direction, this.head);
    const along = Math.atan2(dot(direction, this.tail), ahead);
    // Stopping at the length also keeps 1 - part from going below 0, where the power of 1.6 would
    // give NaN.
    if (ahead < -0.2 || along < -width * 8 || along > length) return;
    const aside = Math.asin(dot(direction, this.side));
    if (Math.abs(aside) > width * 10) return;
    const part = Math.max(0, along) / length;
    const fades = (1 - part) ** 1.6;
    // The dust lags behind in a wide bow, the gas flies straight on.
    const bow = width * (0.7 + part * 5);
    // A tail of 75 degrees is bent by 3 degrees halfway and by 12 at its tip.
    const across = (aside - part * part * length * 0.16) / bow;
    const strands = 0.55 + 0.9 * clouds(across * 3.2, part * 1.6, comet.at[0] * 9, 3, this.seed);
    const dust = Math.exp(-across * across * 1.7) * strands * fades * 0.62;
    const gas = Math.exp(-((aside / (width * (0.32 + part * 1.1))) ** 2)) * fades * 0.5;
    const begins = along > 0 ? 1 : Math.exp(-((along / (width * 0.7)) ** 2));
    const off = Math.hypot(along, aside) / width;
    const core = 1.5 * Math.exp(-off * off * 2.6) + 0.5 * Math.exp(-off * 0.9);
    for (let c = 0; c < 3; c++) {
      const cold = comet.tone[c] * 0.45 + GAS[c];
      color[c] += (comet.tone[c] * dust + cold * gas) * begins + (comet.tone[c] * 0.5 + 0.5) * core;
    }
  }
}
