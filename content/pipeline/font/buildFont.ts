import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import { notoSans } from './notoSans';

/** The game's font in its two weights, with all its letters, and for websites also with those that come first. */
export async function buildFont(outDir: string, letters: string, firstLetters: string) {
  mkdirSync(join(outDir, 'GameLoading'), { recursive: true });
  for (const [name, weight] of [
    ['font', 400],
    ['font_bold', 700],
  ] as const) {
    const whole = notoSans(weight);
    for (const [file, content, targetFormat] of [
      [`${name}.woff2`, letters, 'woff2'],
      [`${name}.ttf`, letters, 'truetype'],
      [`${name}_first.woff2`, firstLetters, 'woff2'],
    ] as const) {
      const font = await subsetFont(whole, content, { targetFormat, noHinting: true });
      writeFileSync(join(outDir, `GameLoading/${file}`), font);
    }
  }
}
