import { Color } from 'pixi.js';

export type ColorText = string | number;

/** A change of all colours by a 4 x 5 matrix, row by row: red, green, blue and alpha, each four factors and an offset. */
export class Tone {
  static readonly GRAY = new Tone([
    ...[0.3086, 0.6094, 0.082, 0, 0],
    ...[0.3086, 0.6094, 0.082, 0, 0],
    ...[0.3086, 0.6094, 0.082, 0, 0],
    ...[0, 0, 0, 1, 0],
  ]);

  readonly key: string;

  constructor(readonly matrix: readonly number[]) {
    if (matrix.length !== 20) throw new RangeError(`A colour matrix has 20 numbers, not ${matrix.length}`);
    this.key = matrix.join();
  }

  /** A tone that changes colours as this one and then the other would. */
  before(other: Tone): Tone {
    const a = other.matrix;
    const b = this.matrix;
    return new Tone(
      a.map((_, i) => {
        const row = Math.floor(i / 5) * 5;
        const column = i % 5;
        const mixed = a[row] * b[column] + a[row + 1] * b[column + 5] + a[row + 2] * b[column + 10];
        return mixed + a[row + 3] * b[column + 15] + (column === 4 ? a[row + 4] : 0);
      }),
    );
  }

  /** One colour as it shows in this tone. */
  paint(color: ColorText, alpha = 1): { color: number; alpha: number } {
    const { red, green, blue } = new Color(color);
    const pixel = Uint8ClampedArray.of(red * 255, green * 255, blue * 255, alpha * 255);
    this.apply(pixel);
    const [r, g, b, a] = pixel;
    return { color: (r << 16) | (g << 8) | b, alpha: a / 255 };
  }

  /** One colour as it shows in this tone, in words for a canvas. */
  paintText(text: string): string {
    const { color, alpha } = this.paint(text, new Color(text).alpha);
    return new Color(color).setAlpha(alpha).toRgbaString();
  }

  /** Changes pixels in place; they are bytes of red, green, blue and alpha. */
  apply(pixels: Uint8ClampedArray) {
    const m = this.matrix;
    for (let i = 0; i < pixels.length; i += 4) {
      const r = pixels[i];
      const g = pixels[i + 1];
      const b = pixels[i + 2];
      const a = pixels[i + 3];
      if (a === 0) continue;
      for (let row = 0; row < 4; row++) {
        const at = row * 5;
        pixels[i + row] = m[at] * r + m[at + 1] * g + m[at + 2] * b + m[at + 3] * a + m[at + 4];
      }
    }
  }
}
