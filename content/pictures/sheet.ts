// Draws pictures side by side to look at: npx tsx content/pictures/sheet.ts [folder] [beginning of a name] [-o file.png]
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { save } from '../pipeline/save';
import { draw } from './draw';
import { folders, loadPictures } from './folders';
import type { Picture } from './kit/Picture';

const WIDTH = 1600;
const MOST = 220;
const GAP = 14;

const options = process.argv.slice(2);
/**
 * Cuts `-o` and its value out of the arguments, so that the next line finds just the folder and
 * the beginning of a name.
 */
const out = options.includes('-o') ? options.splice(options.indexOf('-o'), 2)[1] : 'build/sheets/pictures.png';
const [folder, beginning = ''] = options;

const drawn: [string, Canvas, Picture][] = [];
for (const path of Object.keys(folders)) {
  // The end of a path is enough to choose it; with no folder given, all are drawn.
  if (folder && !path.endsWith(folder)) continue;
  const pictures = await loadPictures(path);
  const chosen = Object.entries(pictures).filter(([name]) => name.startsWith(beginning));
  const canvases = await draw(Object.fromEntries(chosen), 1, 'build/content');
  for (const [name, canvas] of canvases) drawn.push([name, canvas, pictures[name]]);
}

const places: { name: string; size: string; picture: Canvas; x: number; y: number; scale: number }[] = [];
let [x, y, height] = [GAP, GAP, 0];
for (const [name, picture, { borders }] of drawn) {
  // Shrinks but never enlarges: 1334 by 750 becomes 220 by about 124, and a small picture keeps
  // its size.
  const scale = Math.min(1, MOST / Math.max(picture.width, picture.height));
  // A narrow picture still takes up 110, which leaves room for its labels.
  const width = Math.max(110, picture.width * scale);
  // Starts a new row below the tallest entry of the last one.
  if (x + width > WIDTH - GAP) [x, y, height] = [GAP, y + height + GAP, 0];
  const size = `${picture.width}x${picture.height}${borders ? ` [${borders}]` : ''}`;
  places.push({ name, size, picture, x, y, scale });
  x += width + GAP;
  // The extra 28 pixels hold the two lines of text, drawn 12 and 23 below the picture.
  height = Math.max(height, picture.height * scale + 28);
}

/**
 * The sheet can be made only now, since its height follows from the last row.
 */
const sheet = createCanvas(WIDTH, y + height + GAP);
const context = sheet.getContext('2d');
context.fillStyle = '#5a6b94';
context.fillRect(0, 0, sheet.width, sheet.height);
context.imageSmoothingQuality = 'high';
context.font = '11px sans-serif';
for (const { name, size, picture, x, y, scale } of places) {
  context.drawImage(picture, x, y, picture.width * scale, picture.height * scale);
  context.fillStyle = '#ffffff';
  context.fillText(name, x, y + picture.height * scale + 12);
  context.fillText(size, x, y + picture.height * scale + 23);
}
save(out, sheet.toBuffer('image/png'));
console.log(`${out}: ${drawn.length} pictures`);
