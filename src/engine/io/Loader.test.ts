import { expect, test, vi } from 'vitest';
import { Loader } from './Loader';

test('a batch gets the files that were given up for it', async () => {
  const loader = new Loader();
  const loaded = new Set<string>();
  loader.addReader({
    reads: () => true,
    has: (path) => loaded.has(path),
    load: async (path) => void loaded.add(path),
    release: (path) => loaded.delete(path),
  });
  const files = Array.from({ length: 25 }, (_, index) => `${index}.glb`);
  const [first, second] = [vi.fn(), vi.fn()];
  loader.load(files, first);
  loader.dropQueued();
  loader.load(files, second);
  await vi.waitFor(() => expect(second).toHaveBeenCalled());
  expect([first.mock.calls, second.mock.calls, loaded.size]).toEqual([[[false]], [[true]], 25]);
});
