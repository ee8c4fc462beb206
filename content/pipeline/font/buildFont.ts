import { join } from 'node:path';
import subsetFont from 'subset-font';
import { save } from '../save';
import { FontNames } from './FontNames';
import { notoSans } from './notoSans';

/** The game's font in its two weights, with all its letters, and for websites also with those that come first. */
export async function buildFont(outDir: string, letters: string, firstLetters: string) {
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
      // Phones that know a font by its family alone would take the one for the other.
      if (file === 'font_bold.ttf') new FontNames(font).replace('Thin', 'Bold');
      save(join(outDir, `GameLoading/${file}`), font);
    }
  }
}
