/*
 * Shrinks the painter's oversampled buffer to bytes. Each sample is freed of its alpha, tone
 * mapped and converted to screen values before averaging, so one very bright sample cannot
 * outweigh its neighbours; the mean is then laid over the background.
 */
import type { Pixels } from './ModelView';

/** Turns linear light, taken several times a pixel and multiplied by its alpha, into a picture. */
export function develop(
  light: Float32Array,
  width: number,
  height: number,
  samples: number,
  background: readonly number[] = [0, 0, 0, 0],
): Pixels {
  const data = new Uint8ClampedArray(width * height * 4);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const sum = [0, 0, 0, 0];
      for (let sample = 0; sample < samples * samples; sample++) {
        const row = y * samples + Math.floor(sample / samples);
        const at = (row * width * samples + x * samples + (sample % samples)) * 4;
        const a = light[at + 3];
        // Empty samples still count in the divisor of `alpha`, which is how edges turn soft.
        if (a <= 0) continue;
        const shown = toneMap(light[at] / a, light[at + 1] / a, light[at + 2] / a);
        for (let c = 0; c < 3; c++) sum[c] += toScreen(shown[c]) * a;
        sum[3] += a;
      }
      const alpha = sum[3] / samples ** 2;
      const total = alpha + background[3] * (1 - alpha);
      const at = (y * width + x) * 4;
      for (let c = 0; c < 3; c++) {
        const own = sum[3] > 0 ? (sum[c] / sum[3]) * alpha : 0;
        // Stored colour is not multiplied by alpha, hence the division. White at alpha 0.5 on
        // opaque black gives 0.5 / 1 * 255, stored as 128.
        data[at + c] = total > 0 ? ((own + background[c] * background[3] * (1 - alpha)) / total) * 255 : 0;
      }
      data[at + 3] = total * 255;
    }
  }
  return { width, height, data };
}

/**
 * The sRGB curve as a table; 4097 entries let both 0 and 1 fall on one exactly.
 */
const SCREEN = Float32Array.from({ length: 4097 }, (_, i) => {
  const value = i / 4096;
  return value <= 0.0031308 ? value * 12.92 : 1.055 * value ** (1 / 2.4) - 0.055;
});

function toScreen(value: number): number {
  return SCREEN[Math.round(Math.min(1, Math.max(0, value)) * 4096)];
}

/** Keeps colours as they are and softens only what is brighter than white, as the game does. */
function toneMap(r: number, g: number, b: number): [number, number, number] {
  const start = 0.8 - 0.04;
  const low = Math.min(r, g, b);
  // Both branches meet at 0.04 when `low` is 0.08. The offset comes off all channels, so grey 0.5
  // returns as 0.46.
  const offset = low < 0.08 ? low - 6.25 * low * low : 0.04;
  const [x, y, z] = [r - offset, g - offset, b - offset];
  const peak = Math.max(x, y, z);
  if (peak < start) return [x, y, z];
  const d = 1 - start;
  // Approaches 1 without reaching it: a peak of 1.24 becomes 0.92.
  const newPeak = 1 - (d * d) / (peak + d - start);
  const share = 1 - 1 / (0.15 * (peak - newPeak) + 1);
  return [x, y, z].map((value) => (value * newPeak * (1 - share)) / peak + newPeak * share) as [number, number, number];
}
