import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { root } from './prepare.mjs';

const CONTENT = resolve(root, 'build/content');
/** What a website shows and plays; all else is for other hosts. */
const SERVED = /\.(png|jpg|webp|mp3|woff2|json|glb|sky|cube)$/;

const hash = (path) =>
  createHash('sha1')
    .update(readFileSync(join(CONTENT, path)))
    .digest('hex')
    .slice(0, 8);

/**
 * Has a website's pages ask for each file of the packs by its path and its hash: browsers may keep the file for as long
 * as they like, and a new version of the game never meets the old one's files.
 */
export function hashedFiles() {
  const paths = readdirSync(CONTENT, { recursive: true }).map((path) => path.replaceAll('\\', '/'));
  const hashes = Object.fromEntries(
    paths
      .filter((path) => SERVED.test(path))
      .sort()
      .map((path) => [path, hash(path)]),
  );
  return {
    name: 'hashed-files',
    load: (id) =>
      id.endsWith('/src/engine/io/fileHashes.ts') ? `export const fileHashes = ${JSON.stringify(hashes)};` : undefined,
    transformIndexHtml: (page) =>
      page.replace(/(?<==")\.\/([^"]+)/g, (address, path) => (hashes[path] ? `${address}?${hashes[path]}` : address)),
  };
}
