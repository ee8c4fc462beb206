import { mkdirSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import type { Canvas } from '@napi-rs/canvas';
import { encodePng } from '../pipeline/pictures/encodePng';
import { packAtlas } from '../pipeline/pictures/packAtlas';
import { draw } from './draw';
import { folders, loadPictures } from './folders';
import { RESOLUTION } from './resolution';

/** Of 100. The eye finds no difference, and files are a quarter as large as exact ones. */
const PAGE_QUALITY = 94;

/** Draws a folder's pictures into an atlas, or into files of their own. */
export async function buildFolder(folder: string, outDir: string, builtDir: string) {
  const { loose, resolution = RESOLUTION } = folders[folder];
  const drawn = await draw(await loadPictures(folder), loose ?? resolution, builtDir);
  const paths = new Map(
    [...drawn].map(([name, canvas]) => [`${folder}/${/\.\w+$/.test(name) ? name : `${name}.png`}`, canvas]),
  );
  if (loose) {
    for (const [path, canvas] of paths) save(join(outDir, path), canvas);
    return;
  }
  const { pages, frames } = packAtlas(paths);
  const pictures = pages.map((_, page) => `${basename(folder)}_${page}.webp`);
  mkdirSync(join(outDir, dirname(folder)), { recursive: true });
  const files = await Promise.all(pages.map((canvas) => canvas.encode('webp', PAGE_QUALITY)));
  for (const [page, file] of files.entries()) writeFileSync(join(outDir, dirname(folder), pictures[page]), file);
  writeFileSync(join(outDir, `${folder}.atlas`), JSON.stringify({ pictures, resolution, frames }));
}

function save(path: string, canvas: Canvas) {
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, path.endsWith('.jpg') ? canvas.toBuffer('image/jpeg', 88) : encodePng(canvas));
}
