import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, dirname, extname, join } from 'node:path';
import type { Canvas } from '@napi-rs/canvas';
import { encodePng } from '../pipeline/pictures/encodePng';
import { type Place, packAtlas } from '../pipeline/pictures/packAtlas';
import { draw } from './draw';
import { folders, loadPictures, packedFolders } from './folders';
import { RESOLUTION } from './resolution';
import { LATER, picturesOfWayIn } from './wayIn';

/** Where an atlas's own list lies until all are joined. */
const ATLASES = '../cache/atlases';
/** Of 100. The eye finds no difference, and files are a quarter as large as exact ones. */
const FINE = 94;
/** For what is stretched: the slightest unevenness would grow with it. */
const EXACT = 100;

/** Draws a folder's pictures into an atlas, or into files of their own. What a screen of the way in shows lies together. */
export async function buildFolder(folder: string, outDir: string, builtDir: string) {
  const { loose, resolution = RESOLUTION } = folders[folder];
  const described = await loadPictures(folder);
  const drawn = await draw(described, loose ?? resolution, builtDir);
  const pathOf = (name: string) => `${folder}/${/\.\w+$/.test(name) ? name : `${name}.png`}`;
  if (loose) {
    for (const [name, canvas] of drawn) save(join(outDir, pathOf(name)), canvas);
    return;
  }

  const pages: Promise<Buffer>[] = [];
  const frames: Record<string, Place> = {};
  const screens = picturesOfWayIn(folder);
  const sheets = [FINE, EXACT].flatMap((quality) =>
    Array.from({ length: LATER + 1 }, (_, screen) => ({ quality, screen })),
  );
  for (const { quality, screen } of sheets) {
    const some = [...drawn].filter(
      ([name]) =>
        (described[name].borders ? EXACT : FINE) === quality && (screens.get(pathOf(name)) ?? LATER) === screen,
    );
    const packed = packAtlas(new Map(some.map(([name, canvas]) => [pathOf(name), canvas])));
    for (const [path, place] of Object.entries(packed.frames)) {
      frames[path] = { ...place, page: place.page + pages.length };
    }
    pages.push(...packed.pages.map((canvas) => canvas.encode('webp', quality)));
  }
  const pictures = pages.map((_, page) => `${basename(folder)}_${page}.webp`);
  mkdirSync(join(outDir, dirname(folder)), { recursive: true });
  for (const [page, file] of (await Promise.all(pages)).entries()) {
    writeFileSync(join(outDir, dirname(folder), pictures[page]), file);
  }
  mkdirSync(join(outDir, ATLASES), { recursive: true });
  writeFileSync(join(outDir, ATLASES, `${basename(folder)}.json`), JSON.stringify({ pictures, resolution, frames }));
}

/** Puts the lists of all atlases into one file, with which the game begins. */
export function joinAtlases(outDir: string, builtDir: string) {
  const lists = packedFolders.map((folder) =>
    readFileSync(join(builtDir, ATLASES, `${basename(folder)}.json`), 'utf8'),
  );
  mkdirSync(join(outDir, 'subpkg'), { recursive: true });
  writeFileSync(join(outDir, 'subpkg/atlases.json'), `[${lists.join()}]`);
}

function save(path: string, canvas: Canvas) {
  mkdirSync(dirname(path), { recursive: true });
  const encode: Record<string, () => Buffer> = {
    '.jpg': () => canvas.toBuffer('image/jpeg', 88),
    '.webp': () => canvas.toBuffer('image/webp', 80),
  };
  writeFileSync(path, (encode[extname(path)] ?? (() => encodePng(canvas)))());
}
