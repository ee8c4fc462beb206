import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { files } from './Files';

/** ms; a busy machine may well be silent for a second. */
const PATIENCE = 1500;
const server = createServer((request, reply) => {
  reply.write('a');
  // Longer than the patience in all, but never silent for so long.
  let pieces = 0;
  const timer = setInterval(() => {
    if (request.url === '/stuck') return;
    if (pieces++ < 4) reply.write('b');
    else reply.end();
  }, PATIENCE / 4);
  reply.on('close', () => clearInterval(timer));
});
let address = '';
const { patience } = files;

beforeAll(async () => {
  files.patience = PATIENCE;
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  files.patience = patience;
  server.close();
});

test('a slow file arrives, and one that stops coming fails', async () => {
  expect(await files.readText(`${address}/slow`)).toBe('abbbb');
  await expect(files.read(`${address}/stuck`)).rejects.toThrow('no more comes');
});
