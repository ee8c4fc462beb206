import { mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { numberPack } from '../../tools/numberPack.mjs';

test('a pack has another number when something in it has changed, and its old one when that is taken back', () => {
  const content = mkdtempSync(join(tmpdir(), 'packs-'));
  const served = join(content, 'served');
  const number = (second: string) => {
    writeFileSync(join(content, 'subpkg36-1.zip'), 'pictures');
    writeFileSync(join(content, 'subpkg36-2.zip'), second);
    writeFileSync(join(content, 'Resources27-1.zip'), second);
    return numberPack('subpkg', content, served);
  };
  const [first, changed] = [number('sounds'), number('louder sounds')];
  expect([changed === first, number('sounds')]).toEqual([false, first]);
  const zips = [changed, first].flatMap((pack) => [`subpkg${pack}-1.zip`, `subpkg${pack}-2.zip`]);
  expect(readdirSync(served).sort()).toEqual(zips.sort());
  rmSync(content, { recursive: true });
});
