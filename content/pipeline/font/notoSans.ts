import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/** Simplified Chinese and Latin in one file. */
export function notoSans(weight: 400 | 700 | 900): Buffer {
  const path = `@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-${weight}-normal.woff2`;
  return readFileSync(createRequire(import.meta.url).resolve(path));
}
