import { expect, test, vi } from 'vitest';
import { soon } from '../../../tests/soon';
import { Loader } from './Loader';

const files = Array.from({ length: 25 }, (_, index) => `${index}.glb`);

/** A loader, and what it has loaded so far, in order. */
function makeLoader() {
  const loader = new Loader();
  const loaded = new Set<string>();
  loader.addReader({
    reads: () => true,
    has: (path) => loaded.has(path),
    load: async (path) => void loaded.add(path),
    release: (path) => loaded.delete(path),
  });
  return { loader, loaded };
}

test('a batch gets the files that were given up for it', async () => {
  const { loader, loaded } = makeLoader();
  const [first, second] = [vi.fn(), vi.fn()];
  loader.load(files, first);
  loader.dropQueued();
  loader.load(files, second);
  await soon(() => expect(second).toHaveBeenCalled());
  expect([first.mock.calls, second.mock.calls, loaded.size]).toEqual([[[false]], [[true]], 25]);
});

test('a picture on the screen comes before a batch, and also when the batch is given up', async () => {
  const { loader, loaded } = makeLoader();
  const done = vi.fn();
  loader.load(files, done);
  loader.loadFirst('24.glb');
  loader.loadFirst('icon.png');
  loader.dropQueued();
  await soon(() => expect(done).toHaveBeenCalledWith(false));
  await soon(() => expect(loaded).toEqual(new Set([...files.slice(0, 10), 'icon.png', '24.glb'])));
});

test('what has time comes when all else is there', async () => {
  const { loader, loaded } = makeLoader();
  await loader.idle();
  loader.load(files);
  await loader.idle();
  expect(loaded.size).toBe(25);
});

test('what is at hand waits for no file that hangs', async () => {
  const loader = new Loader();
  loader.addReader({
    reads: () => true,
    has: () => false,
    isAtHand: (path) => path === 'icon.png',
    load: (path) => (path === 'icon.png' ? Promise.resolve() : new Promise(() => {})),
    release() {},
  });
  loader.load(files);
  expect(await loader.loadOne('icon.png')).toBe(true);
});

test('the packs may lie elsewhere; what ships with the program stays beside it', () => {
  const { loader } = makeLoader();
  loader.baseUrl = 'downloads/';
  const paths = ['subpkg/GameUI/tip.png', 'GameLoading/1.png', 'UI/p_star1.png', 'https://play.example/face.png'];
  expect(paths.map((path) => loader.urlOf(path))).toEqual([`downloads/${paths[0]}`, ...paths.slice(1)]);
});
