import { readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { type Zippable, zipSync } from 'fflate';
import { PackTable } from '../../src/platform/tables/PackTable';
import { listFiles } from './ContentBuild';

const PACKED_ALREADY = /\.(png|jpg|webp|mp3|woff2)$/;
/** Bytes of a zip: on a slow line more don't arrive within the minute that some hosts give it. */
const MOST = 4e6;

/** Packs the two resource folders for hosts that download them. */
export function packZips(outDir: string): void {
  const packs = Object.values(PackTable);
  const made = packs.flatMap(({ zips }) => zips.map((zip) => `${zip}.zip`));
  for (const file of readdirSync(outDir)) if (file.endsWith('.zip') && !made.includes(file)) rmSync(join(outDir, file));
  for (const { folder, zips } of packs) {
    const shares = zips.map((zip) => ({ zip, size: 0, files: [] as string[] }));
    // Only apps play the .ogg, and they hold the packs.
    const files = listFiles(join(outDir, folder)).filter((file) => !file.endsWith('.ogg'));
    // The largest first, each into the zip that holds the least: so they end up alike.
    const bySize = files.map((file) => ({ file, size: statSync(file).size })).sort((a, b) => b.size - a.size);
    for (const { file, size } of bySize) {
      const share = shares.reduce((least, other) => (other.size < least.size ? other : least));
      share.files.push(file);
      share.size += size;
    }
    for (const { zip, files } of shares) packZip(outDir, zip, files);
  }
}

function packZip(outDir: string, zip: string, files: string[]) {
  const entries: Zippable = {};
  for (const file of files) {
    const level = PACKED_ALREADY.test(file) ? 0 : 9;
    // The same files must give the same zip, whenever it is made.
    entries[relative(outDir, file)] = [new Uint8Array(readFileSync(file)), { level, mtime: new Date(1980, 0, 1) }];
  }
  const bytes = zipSync(entries);
  if (bytes.length > MOST) throw new Error(`${zip}.zip is too large: its pack needs one more in the PackTable`);
  writeFileSync(join(outDir, `${zip}.zip`), bytes);
  console.log(`${zip}.zip: ${(bytes.length / 1e6).toFixed(1)} MB`);
}
