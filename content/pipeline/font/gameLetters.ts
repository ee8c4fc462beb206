import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** What players see of numbers, names and prices, whatever the texts hold. */
const ALWAYS =
  Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index)).join('') +
  '，。！？：；、“”‘’（）【】《》…—·×％￥～';

/** Every character that the texts in a folder use, once. */
export function gameLetters(folder: string): string {
  const letters = new Set(ALWAYS);
  for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile() || !/\.(ts|json|html)$/.test(entry.name) || entry.name.includes('.test.')) continue;
    for (const letter of readFileSync(join(entry.parentPath, entry.name), 'utf8')) {
      if (letter > '\x7f') letters.add(letter);
    }
  }
  return [...letters].sort().join('');
}
