import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { catalogue } from '../sounds/catalogue';

const FOLDER = 'build/cache/levels';
/** dB that a sound may be off its kind. */
const TOLERANCE = 2;

test('each sound is as loud on a phone as others of its kind', () => {
  const heard = Object.assign(
    {},
    ...readdirSync(FOLDER).map((file) => JSON.parse(readFileSync(join(FOLDER, file), 'utf8'))),
  );
  const rows = catalogue.map(({ name, kind, level }) => ({ name, kind, level, heard: Number(heard[name]) }));
  const table = rows.map((row) => `${row.name.padEnd(26)} ${row.kind.padEnd(9)} ${row.level}  ${row.heard.toFixed(1)}`);
  console.log(`LUFS: wanted, and as it is\n${table.join('\n')}`);
  expect(rows.filter((row) => !(Math.abs(row.heard - row.level) <= TOLERANCE))).toEqual([]);
});
