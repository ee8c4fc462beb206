import { join } from 'node:path';
import { type Canvas, createCanvas, loadImage } from '@napi-rs/canvas';
import { colouredIcons } from './iconSets';
import { renderSvg } from './renderSvg';

/** Where pictures of models lie between the step that takes them and those that use them. */
export const RENDERS = '../cache/renders';

const icons = new Map<string, Promise<Canvas>>();

const TAG = /(icon|render)="([^"]+)" width="([\d.]+)" height="([\d.]+)"/g;

/**
 * Coloured icons and pictures of models stand in a picture as <image icon="name" width="…" height="…"> and render="name".
 * Icons are drawn by themselves: they are full of filters of their own, which break the renderer inside others.
 */
export async function fillImages(elements: string, builtDir: string, oversize: number): Promise<string> {
  const filled = new Map<string, string>();
  for (const [tag, kind, name, width, height] of elements.matchAll(TAG)) {
    if (filled.has(tag)) continue;
    const canvas = createCanvas(Math.ceil(Number(width) * oversize), Math.ceil(Number(height) * oversize));
    const image =
      kind === 'render' ? await loadImage(join(builtDir, RENDERS, `${name}.png`)) : await icon(name, canvas.width);
    const context = canvas.getContext('2d');
    context.imageSmoothingQuality = 'high';
    context.drawImage(image, 0, 0, canvas.width, canvas.height);
    filled.set(tag, `href="${canvas.toDataURL('image/png')}" width="${width}" height="${height}"`);
  }
  return elements.replace(TAG, (tag) => filled.get(tag) ?? tag);
}

function icon(name: string, side: number): Promise<Canvas> {
  const key = `${name} ${side}`;
  const known = icons.get(key);
  if (known) return known;
  const { body, side: space } = colouredIcons.get(name);
  const drawn = renderSvg(body, `0 0 ${space} ${space}`, side, side);
  icons.set(key, drawn);
  return drawn;
}
