import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { fillImages } from './fillImages';
import { renderSvg } from './renderSvg';
import { expandShorthand } from './shorthand';

/** Drawn larger and shrunk: fine edges come out even. */
const OVERSIZE = 2;

/** Draws SVG elements, in which shorthand, icons and models may stand, to a canvas `scale` times as large. */
export async function drawSvg(
  elements: string,
  width: number,
  height: number,
  scale: number,
  builtDir: string,
): Promise<Canvas> {
  const canvas = createCanvas(Math.ceil(width * scale), Math.ceil(height * scale));
  const filled = expandShorthand(await fillImages(elements, builtDir, scale * OVERSIZE), width, height);
  const large = await renderSvg(filled, `0 0 ${width} ${height}`, canvas.width * OVERSIZE, canvas.height * OVERSIZE);
  const context = canvas.getContext('2d');
  context.imageSmoothingQuality = 'high';
  context.drawImage(large, 0, 0, canvas.width, canvas.height);
  return canvas;
}
