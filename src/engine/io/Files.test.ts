import { afterEach, expect, test, vi } from 'vitest';
import { connection } from './connection';
import { files } from './Files';
import { siteFiles } from './siteFiles';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('a slow file arrives, and one that stops coming fails', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const lines: ReadableStreamDefaultController<Uint8Array>[] = [];
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (_, { signal } = {}) => {
    const body = new ReadableStream<Uint8Array>({ start: (line) => void lines.push(line) });
    signal?.addEventListener('abort', () => lines.at(-1)?.error(signal.reason));
    return new Response(body);
  });
  /** A piece each 20 seconds. */
  const send = async (text: string) => {
    for (const letter of text) {
      lines.at(-1)?.enqueue(new TextEncoder().encode(letter));
      await new Promise(setImmediate);
      vi.advanceTimersByTime(20_000);
    }
  };
  const slow = files.readText('slow');
  await send('abcde');
  lines.at(-1)?.close();
  expect(await slow).toBe('abcde');

  const stuck = files.readText('stuck');
  const outcome = expect(stuck).rejects.toThrow('no more comes');
  await send('ab');
  vi.advanceTimersByTime(20_000);
  await outcome;
});

test('a file comes as soon as the network is back, unless that takes a minute', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const ask = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  const text = files.readText('late');
  await vi.advanceTimersByTimeAsync(10_000);
  expect(connection.isLost).toBe(true);
  ask.mockResolvedValue(new Response('here'));
  await vi.advanceTimersByTimeAsync(1000);
  expect([await text, connection.isLost]).toEqual(['here', false]);

  ask.mockRejectedValue(new TypeError('Failed to fetch'));
  const never = expect(files.read('never')).rejects.toThrow('Failed to fetch');
  await vi.advanceTimersByTimeAsync(60_000);
  await never;
  expect(connection.isLost).toBe(false);
});

const broken = () => new ReadableStream({ start: (line) => line.error(new TypeError('Failed to unpack')) });

test.each<[string, () => Response]>([
  ['was missing', () => new Response('', { status: 404 })],
  ['was cut off', () => new Response('who')],
  ["can't be unpacked", () => new Response(broken())],
])('a file that %s when the browser stored it is fetched once more, past that store', async (_, stored) => {
  siteFiles.model = { name: 'model-12345678.glb', size: 5 };
  const ask = vi.spyOn(globalThis, 'fetch');
  const ways = () => ask.mock.calls.map(([name, how]) => `${name} ${how?.cache}`);
  const both = ['model-12345678.glb default', 'model-12345678.glb reload'];
  ask.mockImplementation(async (_, how) => (how?.cache === 'reload' ? new Response('whole') : stored()));
  expect([await files.readText('model'), ways()]).toEqual(['whole', both]);

  // It isn't there yet.
  ask.mockClear().mockImplementation(async () => new Response('', { status: 404 }));
  await expect(files.read('model')).rejects.toThrow('404');
  expect(ways()).toEqual(both);
});
