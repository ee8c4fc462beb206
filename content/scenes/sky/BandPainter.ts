import { clouds, smooth } from '../../pipeline/noise';
import type { Band } from './SkyRecipe';
import { dot, unit, type Vector } from './vector';

/** Paints a planet's ring as one sees it who drifts in the middle of it: a band all around the sky. */
export class BandPainter {
  private readonly axis: Vector;

  constructor(
    private readonly band: Band,
    private readonly seed: number,
  ) {
    this.axis = unit(band.axis);
  }

  paint(direction: Vector, color: number[]) {
    const { band, axis, seed } = this;
    const height = (Math.asin(dot(direction, axis)) * 180) / Math.PI / band.width;
    if (Math.abs(height) > 3) return;
    const [x, y, z] = direction;
    const sway = clouds(x * 1.6, y * 1.6, z * 1.6, 2, seed) - 0.5;
    const far = Math.abs(height + sway * 0.5);
    // Thin threads run along it.
    const threads = clouds(height * 5 + sway * 2.4, 4, 9, 3, seed + 1);
    const grain = clouds(x * 26, y * 26, z * 26, 2, seed + 2);
    const cover = (1 - smooth(0.35, 1.25, far)) * smooth(0.25, 0.62, threads * 0.75 + grain * 0.3);
    const glow = Math.exp(-far * far * 0.8) * 0.3;
    for (let c = 0; c < 3; c++) {
      const tone = band.tone[c] * (0.5 + 0.75 * threads + 0.25 * grain);
      color[c] += band.tone[c] * glow;
      color[c] += (tone - color[c]) * cover * 0.8;
    }
  }
}
