// npm run build: makes dist/, a folder that any web server can serve. Servers that know compressed files find them beside
// the plain ones. npm run build -- --host wx makes the game for that host.
import { existsSync, readdirSync } from 'node:fs';
import { readFile, rm, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { hashedFiles } from './hashedFiles.mjs';
import { prepare, root, runPackage, stop } from './prepare.mjs';

const COMPRESSIBLE = /\.(html|js|css|json|wasm|ttf|glb|atlas|sky|cube)$/;
const WAYS = { gz: promisify(gzip), br: promisify(brotliCompress) };
/** They fetch the packs when the game first runs. */
const DOWNLOADING = ['wx', 'qq', 'tt', 'swan', 'vivo', 'oppo', 'huawei'];
/** They hold the packs, as two hosts that have packages of their own do. The number is the app's SdkChannel. */
const APPS = { 'vivo-app': 12, 'oppo-app': 13, 233: 15, ios: 16, 4399: 17, box: 9 };
const PACKS = ['subpkg', 'Resources'];

const [option, host] = process.argv.slice(2);
const hosts = [...DOWNLOADING, 'ks', 'meizu', ...Object.keys(APPS)];
if (option && (option !== '--host' || !hosts.includes(host))) stop(`--host knows ${hosts.join(', ')}`);
if (APPS[host]) process.env.VITE_CHANNEL = APPS[host];
const isDownloaded = DOWNLOADING.includes(host);

prepare();
if (!runPackage('tsx', 'content/build.ts', ...(isDownloaded ? ['--zips'] : []))) {
  stop('The content could not be built: the lines above say why.');
}
const { build } = await import('vite');
await build({ logLevel: 'warn', plugins: host ? [] : [hashedFiles()] });

const dist = resolve(root, 'dist');
const list = () => readdirSync(dist, { recursive: true });
const drop = (names) => Promise.all(names.map((name) => rm(join(dist, name), { recursive: true })));

// Apps play their effects as .ogg, all others as .mp3. The box is an app that doesn't.
const isOgg = APPS[host] && host !== 'box';
await drop(
  list().filter((file) =>
    isOgg ? existsSync(join(dist, file.replace(/mp3$/, 'ogg'))) && file.endsWith('.mp3') : file.endsWith('.ogg'),
  ),
);
await drop(isDownloaded ? PACKS : list().filter((file) => file.endsWith('.zip')));

if (!host) {
  const files = list().filter((file) => COMPRESSIBLE.test(file));
  await Promise.all(
    files.map(async (file) => {
      const bytes = await readFile(join(dist, file));
      for (const [ending, compress] of Object.entries(WAYS)) {
        await writeFile(join(dist, `${file}.${ending}`), await compress(bytes));
      }
    }),
  );
}
console.log(`\nThe game is in ${dist}`);
