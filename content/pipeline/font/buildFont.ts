import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import { notoSans } from './notoSans';

/** What players see of numbers, names and prices, whatever the texts hold. */
const ALWAYS =
  Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index)).join('') +
  '，。！？：；、“”‘’（）【】《》…—·×％￥～';

/** The game's font in its two weights, with every character that the game's own texts use. */
export async function buildFont(outDir: string, folders: string[]) {
  const letters = [...new Set([...ALWAYS, ...folders.flatMap((folder) => [...lettersIn(folder)])])].sort().join('');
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

function lettersIn(folder: string): Set<string> {
  const letters = new Set<string>();
  for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile() || !/\.(ts|json|html)$/.test(entry.name) || entry.name.includes('.test.')) continue;
    for (const letter of readFileSync(join(entry.parentPath, entry.name), 'utf8')) {
      if (letter > '\x7f') letters.add(letter);
    }
  }
  return letters;
}
