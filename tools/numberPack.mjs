import { createHash } from 'node:crypto';
import { cpSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Copies a pack's zips under a number that changes with what is in them, and answers it: phones fetch a pack when its
 * number is new to them.
 */
export function numberPack(folder, content, served) {
  const zips = readdirSync(content)
    .filter((file) => file.startsWith(folder) && file.endsWith('.zip'))
    .sort();
  const hash = createHash('sha1');
  for (const zip of zips) hash.update(readFileSync(join(content, zip)));
  const number = hash.digest().readUInt32BE();
  for (const zip of zips) cpSync(join(content, zip), join(served, zip.replace(/\d+(?=-)/, number)));
  return String(number);
}
