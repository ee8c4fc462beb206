import { join } from 'node:path';
import { createCanvas, ImageData } from '@napi-rs/canvas';
import { save } from '../../pipeline/save';
import { paintSide, SIDE_NAMES } from './paintSky';
import type { SkyRecipe } from './SkyRecipe';

const FOLDER = 'Resources/Conventional/Sky';
const QUALITY = 88;

/** Writes one side of a sky; the first also writes the files that name all six. */
export function writeSide(outDir: string, name: string, recipe: SkyRecipe, side: number) {
  const folder = join(outDir, FOLDER);
  const { size } = recipe;
  const canvas = createCanvas(size, size);
  canvas.getContext('2d').putImageData(new ImageData(paintSide(recipe, side), size, size), 0, 0);
  const faces = SIDE_NAMES.map((face) => `${name}_${face}.jpg`);
  save(join(folder, faces[side]), canvas.toBuffer('image/jpeg', QUALITY));
  if (side > 0) return;
  save(join(folder, `${name}.sky`), JSON.stringify({ cube: `${FOLDER}/${name}.cube` }));
  save(join(folder, `${name}.cube`), JSON.stringify({ faces }));
}
