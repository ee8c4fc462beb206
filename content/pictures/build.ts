import { readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import type { Canvas } from '@napi-rs/canvas';
import { encodePng } from '../pipeline/pictures/encodePng';
import { type Place, packAtlas } from '../pipeline/pictures/packAtlas';
import { save } from '../pipeline/save';
import { draw } from './draw';
import { folders, loadPictures, packedFolders } from './folders';
import { RESOLUTION } from './resolution';

/** Where an atlas's own list lies until all are joined. */
const ATLASES = '../cache/atlases';
/** Of 100. The eye finds no difference, and files are a quarter as large as exact ones. */
const FINE = 94;
/** For what is stretched: the slightest unevenness would grow with it. */
const EXACT = 100;

/**
 * Draws a folder's pictures into an atlas, or into files of their own. What a screen of the way in shows lies together:
 * `wayIn` has its number for each of its pictures.
 */
export async function buildFolder(folder: string, wayIn: Map<string, number>, outDir: string, builtDir: string) {
  const { loose, resolution = RESOLUTION } = folders[folder];
  const described = await loadPictures(folder);
  const drawn = await draw(described, loose ?? resolution, builtDir);
  const pathOf = (name: string) => `${folder}/${/\.\w+$/.test(name) ? name : `${name}.png`}`;
  if (loose) {
    for (const [name, canvas] of drawn) save(join(outDir, pathOf(name)), encoded(pathOf(name), canvas));
    return;
  }

  const pages: Promise<Buffer>[] = [];
  const frames: Record<string, Place> = {};
  const screens = [...new Set([...wayIn.values()].sort()), undefined];
  const sheets = [FINE, EXACT].flatMap((quality) => screens.map((screen) => ({ quality, screen })));
  for (const { quality, screen } of sheets) {
    const some = [...drawn].filter(
      ([name]) => (described[name].borders ? EXACT : FINE) === quality && wayIn.get(pathOf(name)) === screen,
    );
    const packed = packAtlas(new Map(some.map(([name, canvas]) => [pathOf(name), canvas])));
    for (const [path, place] of Object.entries(packed.frames)) {
      frames[path] = { ...place, page: place.page + pages.length };
    }
    pages.push(...packed.pages.map((canvas) => canvas.encode('webp', quality)));
  }
  const pictures = pages.map((_, page) => `${basename(folder)}_${page}.webp`);
  for (const [page, file] of (await Promise.all(pages)).entries()) {
    save(join(outDir, dirname(folder), pictures[page]), file);
  }
  save(join(outDir, ATLASES, `${basename(folder)}.json`), JSON.stringify({ pictures, resolution, frames }));
}

/** Puts the lists of all atlases into one file, with which the game begins. */
export function joinAtlases(outDir: string, builtDir: string) {
  const lists = packedFolders.map((folder) =>
    readFileSync(join(builtDir, ATLASES, `${basename(folder)}.json`), 'utf8'),
  );
  save(join(outDir, 'subpkg/atlases.json'), `[${lists.join()}]`);
}

function encoded(path: string, canvas: Canvas): Buffer {
  if (path.endsWith('.jpg')) return canvas.toBuffer('image/jpeg', 88);
  if (path.endsWith('.webp')) return canvas.toBuffer('image/webp', 80);
  return encodePng(canvas);
}
