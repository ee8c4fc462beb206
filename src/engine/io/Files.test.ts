import { afterEach, expect, test, vi } from 'vitest';
import { files } from './Files';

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
