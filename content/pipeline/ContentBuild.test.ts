/*
 * Runs real builds in a temporary project with three steps: `rock` imports a module, `tree` reads
 * a text file and `list` needs the result of `rock`. Each test changes sources or outputs and
 * counts how many steps are built again. Every run takes a new ContentBuild, so what it knows of
 * earlier runs comes from the files on disk.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BuildLock } from './BuildLock';
import { ContentBuild } from './ContentBuild';

let root: string;

function write(file: string, text: string) {
  mkdirSync(join(root, file, '..'), { recursive: true });
  writeFileSync(join(root, file), text);
}

const built = (file: string) => join(root, 'build/content', file);

// Each test starts from a fresh folder with no records, so a first run builds all three steps.
beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
  root = mkdtempSync(join(tmpdir(), 'content-'));
  // Makes Node read the modules of the temporary project as ES modules, which their imports and
  // import.meta need.
  write('package.json', '{ "type": "module" }');
  write(
    'content/models/rock.ts',
    `import type { Grain } from './grain';
     import { size } from './size';
     export const rock = 'rock ' + size;`,
  );
  write('content/models/grain.ts', 'export type Grain = 1;');
  write('content/models/size.ts', 'export const size = 1;');
  write('content/models/tree.txt', 'tree');
  write(
    'content/models/steps.ts',
    `import { readFileSync, writeFileSync } from 'node:fs';
     import { join } from 'node:path';
     const here = import.meta.dirname;
     export const steps = [
       { name: 'rock', inputs: ['content/models/rock.ts'], async run(out) {
         writeFileSync(join(out, 'rock.txt'), (await import('./rock')).rock);
       } },
       { name: 'tree', inputs: ['content/models/tree.txt'], run(out) {
         const tree = readFileSync(join(here, 'tree.txt'), 'utf8');
         if (tree === 'bad') throw new Error('no such tree');
         writeFileSync(join(out, tree + '.txt'), tree);
       } },
       { name: 'list', inputs: [], needs: ['rock'], run(out, built) {
         writeFileSync(join(out, 'list.txt'), 'list of ' + readFileSync(join(built, 'rock.txt'), 'utf8'));
       } },
     ];`,
  );
});

afterEach(() => rmSync(root, { recursive: true }));

test('builds what changed, what depends on it, and nothing else', async () => {
  expect(await new ContentBuild(root).run()).toEqual({ steps: 3, built: 3 });
  write('content/models/grain.ts', 'export type Grain = 2;');
  // The grain module is imported for its type alone, which cannot alter the result, so nothing is
  // built.
  expect((await new ContentBuild(root).run()).built).toBe(0);

  write('content/models/size.ts', 'export const size = 2;');
  // Both `rock`, which imports the size, and `list`, whose hash contains that of `rock`.
  expect((await new ContentBuild(root).run()).built).toBe(2);
  expect(readFileSync(built('list.txt'), 'utf8')).toBe('list of rock 2');

  write('content/models/tree.txt', 'oak');
  expect((await new ContentBuild(root).run()).built).toBe(1);
  // The step now makes a file of another name, and the one from its former record is gone.
  expect([existsSync(built('tree.txt')), existsSync(built('oak.txt'))]).toEqual([false, true]);

  rmSync(built('oak.txt'));
  // The inputs are the same, but a recorded file is missing, which is enough to build the step
  // again.
  expect((await new ContentBuild(root).run()).built).toBe(1);
});

test('a step that fails fails the build, and is tried again', async () => {
  write('content/models/tree.txt', 'bad');
  await expect(new ContentBuild(root).run()).rejects.toThrow('no such tree');
  // The failed step left no record, so the second run does not take it for done.
  await expect(new ContentBuild(root).run()).rejects.toThrow('no such tree');
  // The failure of `tree` does not keep the independent steps from being finished.
  expect(existsSync(built('list.txt'))).toBe(true);
});

test('a build waits for the one at work, and not for one that has died', async () => {
  mkdirSync(join(root, 'build/cache'), { recursive: true });
  // spawnSync returns after the process has ended, so the lock below names a process that is gone.
  const ended = spawnSync(process.execPath, ['--version']).pid;
  write('build/cache/lock', String(ended));
  const results = await Promise.all([1, 2, 3].map(() => new ContentBuild(root).run()));
  // One build removes the dead lock and builds all three steps; the other two wait, then find
  // everything up to date.
  expect(results.map(({ built }) => built).sort()).toEqual([0, 0, 3]);
  expect(existsSync(join(root, 'build/cache/lock'))).toBe(false);
});

test('a build whose lock was taken away goes on', async () => {
  // Has to come before the lock is taken, since the lock starts its interval when it is
  // constructed.
  vi.useFakeTimers();
  const file = join(root, 'lock');
  const lock = await BuildLock.take(file);
  rmSync(file);
  // Enough for several signs of life: the first finds no file and must stop the interval without
  // throwing.
  vi.advanceTimersByTime(10_000);
  vi.useRealTimers();
  lock.release();
});
