import { mkdirSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import type { Canvas } from '@napi-rs/canvas';
import { encodePng } from '../pipeline/pictures/encodePng';
import { packAtlas } from '../pipeline/pictures/packAtlas';
import { draw } from './draw';
import { folders, loadPictures } from './folders';

/** Draws a folder's pictures into an atlas, or into files of their own. */
export async function buildFolder(folder: string, outDir: string, builtDir: string) {
  const drawn = await draw(await loadPictures(folder), builtDir);
  const paths = new Map(
    [...drawn].map(([name, canvas]) => [`${folder}/${/\.\w+$/.test(name) ? name : `${name}.png`}`, canvas]),
  );
  if (folders[folder].loose) {
    for (const [path, canvas] of paths) save(join(outDir, path), canvas);
    return;
  }
  const { pages, frames } = packAtlas(paths);
  const pictures = pages.map((_, page) => `${basename(folder)}_${page}.png`);
  for (const [page, canvas] of pages.entries()) save(join(outDir, dirname(folder), pictures[page]), canvas);
  writeFileSync(join(outDir, `${folder}.atlas`), JSON.stringify({ pictures, frames }));
}

function save(path: string, canvas: Canvas) {
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, path.endsWith('.jpg') ? canvas.toBuffer('image/jpeg', 88) : encodePng(canvas));
}
