import type { Canvas } from '@napi-rs/canvas';
import { drawSvg } from '../pipeline/pictures/drawSvg';
import type { Pictures } from './kit/Picture';

const AT_ONCE = 8;

/** Draws pictures, `scale` times as large as they are, by their names. */
export async function draw(pictures: Pictures, scale: number, builtDir: string): Promise<Map<string, Canvas>> {
  const drawn = new Map<string, Canvas>();
  const all = Object.entries(pictures);
  for (let first = 0; first < all.length; first += AT_ONCE) {
    const some = all.slice(first, first + AT_ONCE);
    const canvases = await Promise.all(
      some.map(([, { art, width, height }]) => drawSvg(art, width, height, scale, builtDir)),
    );
    for (const [index, [name]] of some.entries()) drawn.set(name, canvases[index]);
  }
  return drawn;
}
