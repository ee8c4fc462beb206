import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { type Canvas, createCanvas, loadImage } from '@napi-rs/canvas';
import { colouredIcons } from './iconSets';
import { renderSvg } from './renderSvg';

/** Where pictures of models lie between the step that takes them and those that use them. */
export const RENDERS = '.renders';

const icons = new Map<string, Promise<Canvas>>();

/**
 * Coloured icons and models stand in a picture as <image icon="name" width="…"> and <image model="name" …>, the second
 * with an icon to be seen until there is such a model. They are drawn by themselves: icons are full of filters of their
 * own, which break the renderer inside others.
 */
export async function fillImages(elements: string, builtDir: string, oversize: number): Promise<string> {
  const filled = new Map<string, string>();
  for (const [tag, kind, name, instead, size] of elements.matchAll(
    /(icon|model)="([^"]+)"(?: instead="([^"]+)")? width="([\d.]+)"/g,
  )) {
    if (filled.has(tag)) continue;
    const side = Math.ceil(Number(size) * oversize);
    const render = join(builtDir, RENDERS, `${name}.png`);
    const image = kind === 'model' && existsSync(render) ? await loadImage(render) : await icon(instead ?? name, side);
    const canvas = createCanvas(side, side);
    const context = canvas.getContext('2d');
    context.imageSmoothingQuality = 'high';
    context.drawImage(image, 0, 0, side, side);
    filled.set(tag, `href="${canvas.toDataURL('image/png')}" width="${size}"`);
  }
  return elements.replace(
    /(?:icon|model)="[^"]+"(?: instead="[^"]+")? width="[\d.]+"/g,
    (tag) => filled.get(tag) ?? tag,
  );
}

function icon(name: string, side: number): Promise<Canvas> {
  const full = side > 256 ? 1024 : 256;
  const key = `${name} ${full}`;
  const known = icons.get(key);
  if (known) return known;
  const { body, side: space } = colouredIcons.get(name);
  const drawn = renderSvg(body, `0 0 ${space} ${space}`, full, full);
  icons.set(key, drawn);
  return drawn;
}
