import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import { notoSans } from './notoSans';

/** The game's font in its two weights, with the given characters. */
export async function buildFont(outDir: string, letters: string) {
  mkdirSync(join(outDir, 'GameLoading'), { recursive: true });
  for (const [name, weight] of [
    ['font', 400],
    ['font_bold', 700],
  ] as const) {
    const whole = notoSans(weight);
    for (const [extension, targetFormat] of [
      ['woff2', 'woff2'],
      ['ttf', 'truetype'],
    ] as const) {
      const font = await subsetFont(whole, letters, { targetFormat, noHinting: true });
      writeFileSync(join(outDir, `GameLoading/${name}.${extension}`), font);
    }
  }
}
