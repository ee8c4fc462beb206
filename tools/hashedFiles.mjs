import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, renameSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { root } from './prepare.mjs';

const CONTENT = resolve(root, 'build/content');
/** What a website shows and plays; all else is for other hosts. */
const SERVED = /\.(png|jpg|webp|mp3|woff2|json|glb|sky|cube)$/;

/** `Mian.glb` becomes `Mian-1a2b3c4d.glb`. */
function nameOf(content, path) {
  const hash = createHash('sha1').update(readFileSync(join(content, path)));
  return path.replace(/(?=\.\w+$)/, `-${hash.digest('hex').slice(0, 8)}`);
}

/**
 * Names each file of a website's packs by what is in it: browsers may keep the file for as long as they like, and who
 * comes while a new version is being uploaded, or was withdrawn, never takes a file of one for that of the other.
 */
export function hashedFiles(content = CONTENT) {
  const paths = readdirSync(content, { recursive: true }).map((path) => path.replaceAll('\\', '/'));
  const names = Object.fromEntries(
    paths
      .filter((path) => SERVED.test(path))
      .sort()
      .map((path) => [path, nameOf(content, path)]),
  );
  return {
    name: 'hashed-files',
    load(id) {
      if (!id.endsWith('/src/engine/io/siteFiles.ts')) return undefined;
      const files = Object.entries(names).map(([path, name]) => [
        path,
        { name, size: statSync(join(content, path)).size },
      ]);
      return `export const siteFiles = ${JSON.stringify(Object.fromEntries(files))};`;
    },
    transformIndexHtml: (page) =>
      page.replace(/(?<==")\.\/([^"]+)/g, (address, path) => (names[path] ? `./${names[path]}` : address)),
    writeBundle({ dir }) {
      for (const [path, name] of Object.entries(names)) renameSync(join(dir, path), join(dir, name));
    },
  };
}
