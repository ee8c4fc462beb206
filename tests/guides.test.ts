import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';

test('the files that our guides point at are there', () => {
  const inContent = readdirSync('content', { recursive: true, encoding: 'utf8' }).map((file) => join('content', file));
  const guides = ['README.md', 'CONTRIBUTING.md', ...inContent.filter((file) => file.endsWith('.md'))];
  const broken = guides.flatMap((guide) =>
    [...readFileSync(guide, 'utf8').matchAll(/\]\((?!https?:)([^)#]+)/g)]
      .map(([, link]) => join(dirname(guide), link))
      .filter((file) => !existsSync(file))
      .map((file) => `${guide}: ${file}`),
  );
  expect(broken).toEqual([]);
});
