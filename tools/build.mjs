// npm run build: makes dist/, a folder that any web server can serve. Servers that know compressed files find them beside
// the plain ones. npm run build -- --host wx makes the game for that host.
import { existsSync, readdirSync } from 'node:fs';
import { readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { hashedFiles } from './hashedFiles.mjs';
import { HOSTS } from './hosts.mjs';
import { outFolder, prepare, runPackage, stop } from './prepare.mjs';

const COMPRESSIBLE = /\.(html|js|css|json|wasm|glb|atlas|sky|cube)$/;
const WAYS = { gz: promisify(gzip), br: promisify(brotliCompress) };

const [option, name] = process.argv.slice(2);
const host = HOSTS[name];
if (option && (option !== '--host' || !host)) stop(`--host knows ${Object.keys(HOSTS).join(', ')}`);
if (host?.game && host.downloads && !process.env.VITE_CONTENT_HOST)
  stop('VITE_CONTENT_HOST has to name the server that the packs will lie on, like https://files.example');
// What the game asks there.
const ASKED = { VITE_CONTENT_HOST: '/Tovi/CDN/', VITE_SERVER_HOST: ':5510/' };
for (const [setting, rest] of Object.entries(ASKED)) {
  // Browsers show addresses with a slash at their end.
  const address = process.env[setting]?.replace(/^(https?:\/\/[^/]+)\/$/, '$1');
  if (!address) continue;
  if (!/^https?:\/\/[^/]/.test(address) || !URL.canParse(address + rest))
    stop(`The game can't ask ${address}${rest}: ${setting} has to be like https://play.example`);
  process.env[setting] = address;
}
const isApp = host?.channel !== undefined;
if (isApp) process.env.VITE_CHANNEL = host.channel;

prepare();
if (!runPackage('tsx', 'content/build.ts', ...(host?.downloads ? ['--zips'] : []))) {
  stop('The content could not be built: the lines above say why.');
}
if (host && !isApp) {
  const { makeMiniGame } = await import('./miniGame.mjs');
  await makeMiniGame(name, host);
  process.exit();
}
const dist = join(outFolder, 'dist');
const { build } = await import('vite');
await build({ logLevel: 'warn', build: { outDir: dist }, plugins: host ? [] : [hashedFiles()] });

const list = () => readdirSync(dist, { recursive: true });
const drop = (names) => Promise.all(names.map((name) => rm(join(dist, name), { recursive: true })));

// Apps play their effects as .ogg, all others as .mp3. The box is an app that doesn't.
const isOgg = isApp && name !== 'box';
await drop(
  list().filter((file) =>
    isOgg ? existsSync(join(dist, file.replace(/mp3$/, 'ogg'))) && file.endsWith('.mp3') : file.endsWith('.ogg'),
  ),
);
// Downloads and fonts of mini-game hosts.
await drop(list().filter((file) => /\.(zip|ttf)$/.test(file)));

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
