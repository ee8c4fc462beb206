import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { fillImages } from './fillImages';
import { renderSvg } from './renderSvg';
import { expandShorthand } from './shorthand';

/** Drawn larger and shrunk: fine edges come out even. */
const OVERSIZE = 2;

/** Draws SVG elements, in which shorthand, icons and models may stand, to a canvas. */
export async function drawSvg(elements: string, width: number, height: number, builtDir: string): Promise<Canvas> {
  const filled = expandShorthand(await fillImages(elements, builtDir, OVERSIZE));
  const large = await renderSvg(filled, `0 0 ${width} ${height}`, width * OVERSIZE, height * OVERSIZE);
  const canvas = createCanvas(width, height);
  const context = canvas.getContext('2d');
  context.imageSmoothingQuality = 'high';
  context.drawImage(large, 0, 0, width, height);
  return canvas;
}
