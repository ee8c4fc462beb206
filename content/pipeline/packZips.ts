import { readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { type Zippable, zipSync } from 'fflate';
import { BuildConfig } from '../../src/base/BuildConfig';
import { listFiles } from './ContentBuild';

const ZIPS = {
  [`subpkg${BuildConfig.subpkgVersion}.zip`]: 'subpkg',
  [`Resources${BuildConfig.ResourcesVersion}.zip`]: 'Resources',
};
const PACKED_ALREADY = /\.(png|jpg|webp|mp3|woff2)$/;

/** Packs the two resource folders for hosts that download them whole. */
export function packZips(outDir: string): void {
  for (const [zip, folder] of Object.entries(ZIPS)) {
    const entries: Zippable = {};
    for (const file of listFiles(join(outDir, folder))) {
      // Only apps play these, and they hold the packs.
      if (file.endsWith('.ogg')) continue;
      const level = PACKED_ALREADY.test(file) ? 0 : 9;
      // The same files must give the same zip, whenever it is made.
      entries[relative(outDir, file)] = [new Uint8Array(readFileSync(file)), { level, mtime: new Date(1980, 0, 1) }];
    }
    const bytes = zipSync(entries);
    writeFileSync(join(outDir, zip), bytes);
    console.log(`${zip}: ${(bytes.length / 1e6).toFixed(1)} MB`);
  }
}
