/** A corner of a triangle: its place on the screen (x, y, depth), 1/w, and values to be spread over the triangle. */
export type Corner = Float64Array;
export const PLACE = 4;

/** Fills triangles, nearer ones over farther ones. */
export class Raster {
  readonly depth: Float32Array;
  private readonly values = new Float64Array(16);
  private from = 0;
  private to = 0;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.depth = new Float32Array(width * height).fill(Number.POSITIVE_INFINITY);
  }

  /**
   * Calls `shade` for each visible pixel with its values. Only triangles with `writeDepth` hide what lies behind them;
   * `shade` returns false to let a pixel through.
   */
  triangle(
    a: Corner,
    b: Corner,
    c: Corner,
    writeDepth: boolean,
    shade?: (pixel: number, values: Float64Array) => boolean,
  ) {
    const area = (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]);
    if (area === 0) return;
    const left = Math.max(0, Math.ceil(Math.min(a[0], b[0], c[0]) - 0.5));
    const right = Math.min(this.width - 1, Math.floor(Math.max(a[0], b[0], c[0]) - 0.5));
    const top = Math.max(0, Math.ceil(Math.min(a[1], b[1], c[1]) - 0.5));
    const bottom = Math.min(this.height - 1, Math.floor(Math.max(a[1], b[1], c[1]) - 0.5));
    if (left > right || top > bottom) return;
    const { depth, width, values } = this;
    const count = a.length - PLACE;
    // Shares of the corners a and b, and how they change from pixel to pixel.
    const uStep = (b[1] - c[1]) / area;
    const vStep = (c[1] - a[1]) / area;
    for (let y = top; y <= bottom; y++) {
      const [px, py] = [left + 0.5, y + 0.5];
      const uLeft = ((c[0] - b[0]) * (py - b[1]) - (c[1] - b[1]) * (px - b[0])) / area;
      const vLeft = ((a[0] - c[0]) * (py - c[1]) - (a[1] - c[1]) * (px - c[0])) / area;
      this.span(right - left, uLeft, uStep, vLeft, vStep);
      for (let x = this.from; x <= this.to; x++) {
        const u = uLeft + uStep * x;
        const v = vLeft + vStep * x;
        const w = 1 - u - v;
        const z = u * a[2] + v * b[2] + w * c[2];
        const pixel = y * width + left + x;
        if (z >= depth[pixel]) continue;
        if (shade) {
          const near = 1 / (u * a[3] + v * b[3] + w * c[3]);
          const [ua, vb, wc] = [u * a[3] * near, v * b[3] * near, w * c[3] * near];
          for (let i = 0; i < count; i++) values[i] = ua * a[PLACE + i] + vb * b[PLACE + i] + wc * c[PLACE + i];
          if (!shade(pixel, values)) continue;
        }
        if (writeDepth) depth[pixel] = z;
      }
    }
  }

  /** Finds the part of a row where no corner's share is below zero. */
  private span(length: number, u: number, uStep: number, v: number, vStep: number) {
    this.from = 0;
    this.to = length;
    this.cut(u, uStep);
    this.cut(v, vStep);
    this.cut(1 - u - v, -uStep - vStep);
  }

  private cut(share: number, step: number) {
    // Two triangles that share an edge may both take a pixel on it, but never neither.
    const edge = -(share + 1e-9) / step;
    if (step > 0) this.from = Math.max(this.from, Math.ceil(edge));
    else if (step < 0) this.to = Math.min(this.to, Math.floor(edge));
    else if (share < 0) this.to = -1;
  }
}
