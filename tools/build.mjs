// npm run build: makes dist/, a folder that any web server can serve. Servers that know compressed files find them beside
// the plain ones.
import { readdirSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { prepare, root, runPackage, stop } from './prepare.mjs';

const COMPRESSIBLE = /\.(html|js|css|json|wasm|ttf|glb|atlas|sky|cube)$/;
const WAYS = { gz: promisify(gzip), br: promisify(brotliCompress) };

prepare();
if (!runPackage('tsx', 'content/build.ts')) stop('The content could not be built: the lines above say why.');
const { build } = await import('vite');
await build({ logLevel: 'warn' });

const dist = resolve(root, 'dist');
const files = readdirSync(dist, { recursive: true }).filter((file) => COMPRESSIBLE.test(file));
await Promise.all(
  files.map(async (file) => {
    const bytes = await readFile(join(dist, file));
    for (const [ending, compress] of Object.entries(WAYS)) {
      await writeFile(join(dist, `${file}.${ending}`), await compress(bytes));
    }
  }),
);
console.log(`\nThe game is in ${dist}`);
