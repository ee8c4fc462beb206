/*
 * Turns SVG elements into a canvas of the given size, stretching the view box to fill it. The
 * renderer's pixels are converted to plain colours before they are put on the canvas. A font is
 * prepared only if there is text, once per process, and kept in the temporary folder for later
 * runs.
 */
import { existsSync, renameSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Canvas, createCanvas, ImageData } from '@napi-rs/canvas';
import { type ResvgRenderOptions, renderAsync } from '@resvg/resvg-js';
import subsetFont from 'subset-font';
import { notoSans } from '../font/notoSans';

export async function renderSvg(elements: string, viewBox: string, width: number, height: number): Promise<Canvas> {
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${viewBox}" ` +
    `preserveAspectRatio="none">` +
    `${elements}</svg>`;
  // Fonts of the machine would make pictures differ from one computer to another.
  const font: ResvgRenderOptions['font'] = { loadSystemFonts: false };
  if (elements.includes('<text')) {
    font.fontFiles = [await textFont()];
    font.defaultFontFamily = 'Noto Sans SC';
  }
  const image = await renderAsync(svg, { font });
  const canvas = createCanvas(image.width, image.height);
  canvas.getContext('2d').putImageData(new ImageData(straight(image.pixels), image.width, image.height), 0, 0);
  return canvas;
}

/** The renderer gives colours multiplied by their opacity; canvases take them plain. */
function straight(pixels: Buffer): Uint8ClampedArray {
  const plain = new Uint8ClampedArray(pixels);
  // A channel of 100 at opacity 128 becomes 199. Clear pixels would divide by zero, and solid ones
  // are right already.
  for (let at = 0; at < plain.length; at += 4) {
    const alpha = plain[at + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let channel = at; channel < at + 3; channel++) plain[channel] = (plain[channel] * 255) / alpha;
  }
  return plain;
}

/**
 * Holds the promise, not the path, so calls that overlap wait for the same work.
 */
let fontFile: Promise<string> | null = null;

/** Texts in pictures are black weight; the renderer reads fonts from plain files only. */
function textFont(): Promise<string> {
  fontFile ??= (async () => {
    const path = join(tmpdir(), 'noto-sans-sc-900.ttf');
    if (existsSync(path)) return path;
    const font = await subsetFont(notoSans(900), null, { targetFormat: 'truetype', keepAllGlyphs: true });
    // Renamed only when complete, so another process never finds half a font under the final name.
    writeFileSync(`${path}.${process.pid}`, font);
    renameSync(`${path}.${process.pid}`, path);
    return path;
  })();
  return fontFile;
}
