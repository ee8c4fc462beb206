import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { expect, test } from 'vitest';
import { folders, loadPictures } from './folders';

/** What each step of the last build has made. */
const STEPS = 'build/cache/steps';

/** The step that makes each picture of a model, and each view. */
const makers = new Map(
  readdirSync(STEPS)
    .filter((file) => /^(renders|views)~/.test(file))
    .flatMap((file) => {
      const { files }: { files: string[] } = JSON.parse(readFileSync(join(STEPS, file), 'utf8'));
      const step = basename(file, '.json').replaceAll('~', '/');
      return files.map((path): [string, string] => [basename(path, '.png'), step]);
    }),
);

test.each(Object.entries(folders))('%s is drawn anew when a picture changes that it shows', async (folder, row) => {
  const { shows = [] } = row;
  const arts = Object.values(await loadPictures(folder)).map(({ art }) => art);
  const shown = new Set(
    arts.flatMap((art) => [...art.matchAll(/render="([^"]+)"/g)].map(([, name]) => makers.get(name))),
  );
  const isNamed = (step = '') => shows.some((name) => name === step || (name.endsWith('/') && step.startsWith(name)));
  expect([...shown].filter((step) => !isNamed(step))).toEqual([]);
});
