import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { ScreenRow } from '../../core/Screens';
import { ScreenTable } from './ScreenTable';

const code = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.test)\.ts$/.test(file))
  .map((file) => readFileSync(`src/${file}`, 'utf8'))
  .join();

test('something opens every screen: a button, an event, or code by its name', () => {
  const rows: [string, ScreenRow][] = Object.entries(ScreenTable);
  const lost = rows.filter(([name, { button, event }]) => !button && !event && !code.includes(`'${name}'`));
  expect(lost.map(([name]) => name)).toEqual([]);
});
