const twoDigits = (n: number) => (n < 10 ? `0${n}` : `${n}`);

const SHORT_UNITS = [
  { digits: 3, unit: 'K' },
  { digits: 6, unit: 'M' },
  { digits: 9, unit: 'G' },
  { digits: 12, unit: 'T' },
  { digits: 15, unit: 'B' },
];

export class MathUtil {
  /** A real number from a up to, but never, b. */
  static RandomNum(a: number, b: number): number {
    return a + Math.random() * (b - a);
  }

  /** A whole number from a to b - 1. */
  static RandomInt(a: number, b: number): number {
    return Math.floor(MathUtil.RandomNum(a, b));
  }

  /** The index of a row, each as likely as its `Weights`. */
  static GetArrayWeights(rows: readonly { Weights: number }[]): number {
    let rest = Math.random() * rows.reduce((sum, row) => sum + row.Weights, 0);
    return rows.findIndex((row) => {
      rest -= row.Weights;
      return rest <= 0;
    });
  }

  static Clamp(v: number, min: number, max: number): number {
    return v < min ? min : Math.min(v, max);
  }

  static Clamp01(v: number): number {
    return MathUtil.Clamp(v, 0, 1);
  }

  static Lerp(a: number, b: number, t: number): number {
    return a + (b - a) * MathUtil.Clamp01(t);
  }

  static AngleToRadian(degrees: number): number {
    return (degrees / 180) * Math.PI;
  }

  static SquareSum(x: number, y: number): number {
    return x * x + y * y;
  }

  /** mm:ss, with an hour as 60 minutes. */
  static showTimeStr(seconds: number): string {
    const minutes = Math.floor(seconds / 60);
    return `${twoDigits(minutes)}:${twoDigits(Math.floor(seconds - minutes * 60))}`;
  }

  /** hh:mm:ss */
  static changeTimeStr(seconds: number): string {
    const hours = Math.floor(seconds / 3600);
    return `${twoDigits(hours)}:${MathUtil.showTimeStr(seconds - hours * 3600)}`;
  }

  /** A whole number in up to five characters: 12345 is 12.3K. Digits are cut, not rounded. */
  static showFloat(n: number): string {
    const text = String(n);
    const short = SHORT_UNITS.findLast(({ digits }) => text.length > digits);
    if (!short) return text;
    const point = text.length - short.digits;
    return `${text.slice(0, point)}.${text.charAt(point)}${short.unit}`;
  }
}
