// Draws built models with their names, to be looked at:
//   npx tsx content/sheet.ts [words in their paths...] [--out file.png] [--clip Run --time 0.3] [--particles 0.4]
//                            [--yaw 200] [--pitch 10] [--size 200]
import { writeFileSync } from 'node:fs';
import { relative, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { createCanvas, ImageData } from '@napi-rs/canvas';
import { listFiles } from './pipeline/ContentBuild';
import { type RenderOptions, renderGlb } from './pipeline/render/renderGlb';

const { values, positionals: words } = parseArgs({
  allowPositionals: true,
  options: {
    out: { type: 'string', default: 'build/models.png' },
    clip: { type: 'string' },
    time: { type: 'string', default: '0' },
    particles: { type: 'string' },
    yaw: { type: 'string' },
    pitch: { type: 'string' },
    size: { type: 'string', default: '160' },
  },
});
/**
 * A flag left out stays undefined instead of turning into NaN, which is what Number(undefined)
 * gives.
 */
const number = (text: string | undefined) => (text === undefined ? undefined : Number(text));
const size = Number(values.size);
const options: RenderOptions = {
  size,
  clip: values.clip,
  time: Number(values.time),
  particles: number(values.particles),
  view: { yaw: number(values.yaw), pitch: number(values.pitch) },
  background: [0.2, 0.21, 0.33, 1],
};

const folder = fileURLToPath(new URL('../build/cache/models', import.meta.url));
/**
 * Words are looked for in the path below the models folder, so the folders above it cannot match.
 * One matching word is enough, and with no words every model stays.
 */
const files = listFiles(folder)
  .filter((file) => file.endsWith('.glb'))
  .filter((file) => words.length === 0 || words.some((word) => relative(folder, file).includes(word)));
/**
 * Close to a square, but at most ten across: 30 models give 6 columns and 5 rows, 200 give 10
 * columns and 20 rows.
 */
const columns = Math.min(10, Math.ceil(Math.sqrt(files.length)));
const canvas = createCanvas(columns * (size + 4), Math.ceil(files.length / columns) * (size + 20));
const context = canvas.getContext('2d');
context.fillStyle = '#181a2a';
context.fillRect(0, 0, canvas.width, canvas.height);
context.fillStyle = '#fff';
context.font = '12px sans-serif';
for (const [i, file] of files.entries()) {
  // A cell is 4 pixels wider and 20 higher than its picture, which leaves room for the name below.
  // With size 160 and 6 columns, model 13 sits in column 1, row 2, so x is 166 and y is 362.
  const [x, y] = [(i % columns) * (size + 4) + 2, Math.floor(i / columns) * (size + 20) + 2];
  const { data, width, height } = await renderGlb(file, options);
  // putImageData replaces pixels without blending, so the background in the options shows behind a
  // model, not the fill of the sheet.
  context.putImageData(new ImageData(data, width, height), x, y);
  context.fillText(relative(folder, file).replace('.glb', ''), x + 2, y + size + 12);
}
const out = resolve(process.cwd(), values.out);
writeFileSync(out, canvas.toBuffer('image/png'));
console.log(`${files.length} models in ${out}`);
