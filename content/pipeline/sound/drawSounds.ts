/*
 * Draws sounds as tiles of one PNG sheet, six to a row, or one to a row for long pieces. Each
 * pixel column takes its own spectrum and its own stretch of the wave, both at the same time step,
 * so picture and wave line up. What goes past the tile's width in seconds is not drawn.
 */
import { createCanvas } from '@napi-rs/canvas';
import { peakOf, spectrum } from './measure';
import { RATE } from './rate';

export interface DrawnSound {
  name: string;
  samples: Float32Array;
  note: string;
}

const HEIGHT = 150;
const WAVE = 36;
const SIZE = 1024;

const LOWEST = 60;
const HIGHEST = 16000;
/** Below this line a phone's speaker gives little. */
const PHONE = 450;

/** A sheet of spectrograms, 60 Hz to 16 kHz by ear's steps from bottom to top, each with its wave below it. */
export function drawSounds(sounds: DrawnSound[], long = false): Buffer {
  const [width, columns, secondsWide] = long ? [1800, 1, 120] : [300, 6, 1.2];
  const rows = Math.ceil(sounds.length / columns);
  const canvas = createCanvas(columns * (width + 8), rows * (HEIGHT + WAVE + 24));
  const brush = canvas.getContext('2d');
  brush.fillStyle = '#181a26';
  brush.fillRect(0, 0, canvas.width, canvas.height);
  for (const [index, { name, samples, note }] of sounds.entries()) {
    const left = (index % columns) * (width + 8);
    const top = Math.floor(index / columns) * (HEIGHT + WAVE + 24);
    brush.fillStyle = '#fff';
    brush.font = '12px sans-serif';
    brush.fillText(`${name}  ${note}`, left + 2, top + 12, width);
    const picture = brush.createImageData(width, HEIGHT);
    // New image data is transparent; with alpha set, columns after a short sound's end stay black.
    for (let i = 3; i < picture.data.length; i += 4) picture.data[i] = 255;
    const step = (secondsWide * RATE) / width;
    const peak = peakOf(samples);
    for (let x = 0; x < width && x * step < samples.length; x++) {
      // The window is centred on the column, so the first ones start below zero, where spectrum
      // reads silence.
      const powers = spectrum(samples, Math.round(x * step) - SIZE / 2, SIZE);
      for (let y = 0; y < HEIGHT; y++) {
        // Equal steps up are equal ratios: y = 75 gives about 980 Hz, which falls in band 23.
        const band = (LOWEST * (HIGHEST / LOWEST) ** (1 - y / HEIGHT) * SIZE) / RATE;
        const power = powers[Math.round(band)] ?? 0;
        // Maps -50 dB to 0 and 15 dB to 1; the tiny addend keeps the logarithm finite in silence.
        const light = Math.min(1, Math.max(0, (10 * Math.log10(power + 1e-9) + 50) / 65));
        picture.data.set(
          [255 * light ** 0.8, 255 * light ** 1.8, 120 * Math.sin(light * Math.PI), 255],
          (y * width + x) * 4,
        );
      }
      const part = samples.subarray(x * step, (x + 1) * step);
      // A sound that peaks below 0.1 is not stretched to full height, and silence still gets one
      // pixel.
      const high = Math.max(1, (peakOf(part) / Math.max(peak, 0.1)) * WAVE * 0.9);
      brush.fillStyle = '#7fc8ff';
      brush.fillRect(left + x, top + 20 + HEIGHT + (WAVE - high) / 2, 1, high);
    }
    // This replaces pixels instead of blending, so the phone line has to be drawn afterwards.
    brush.putImageData(picture, left, top + 18);
    brush.fillStyle = '#fff6';
    brush.fillRect(left, top + 18 + HEIGHT * (1 - Math.log(PHONE / LOWEST) / Math.log(HIGHEST / LOWEST)), width, 1);
  }
  return canvas.toBuffer('image/png');
}
