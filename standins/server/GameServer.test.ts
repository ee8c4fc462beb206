import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameServer } from './GameServer';

const folder = mkdtempSync(join(tmpdir(), 'server-'));
const file = join(folder, 'world.json');
let server: GameServer;

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  server = await GameServer.start({ file });
});
afterEach(() => server.stop());
afterAll(() => rmSync(folder, { recursive: true }));

async function ask(path: string, init?: RequestInit) {
  const reply = await fetch(`http://${server.address}/${path}`, init);
  return reply.ok ? reply.json() : reply.status;
}
const call = (s: string, a: string, b: object) =>
  ask(`api/cmnapi?${new URLSearchParams({ a, b: JSON.stringify(b), s })}`);

test('what it was told outlasts a restart', async () => {
  await ask('login/login?snsid=__proto__');
  const profile = { name: '阿舟', headimg: '', level: 3, sex: 1 };
  await call('data-service', 'sync_base_data', { snsid: '__proto__', ...profile });
  await call('sns-service', 'deal_friend_apply', { snsid: '__proto__', friendid: 'star0004', agree: 1 });
  await server.stop();
  server = await GameServer.start({ file });
  expect(await call('data-service', 'get_base_data', { snsid: '__proto__' })).toEqual({
    ret: 0,
    data: { uid: '__proto__', snsid: '__proto__', ...profile },
  });
  const { data } = await call('data-service', 'get_friend_list', { snsid: 'star0004', flag: 1 });
  expect(data.map(({ snsid }: { snsid: string }) => snsid)).toEqual(['__proto__']);
});

test.each([
  ['of another service', 'sns-service', 'get_visit_count', { snsid: 'star0001' }],
  ['of no such name', 'data-service', 'constructor', { snsid: 'star0001' }],
  ['about nobody', 'data-service', 'get_visit_count', { snsid: 'nobody' }],
  ['without what it needs', 'data-service', 'get_friend_list', { snsid: 'star0001' }],
  ['that has to be posted', 'data-service', 'sync_other_data', { snsid: 'star0001', otherdata: '{}' }],
])('a question %s is refused', async (_, service, action, args) => {
  expect(await call(service, action, args)).toEqual({ ret: 1, data: null });
});

test('pages of this machine are answered, other websites are not', async () => {
  const from = (Origin: string) => ask('login/login?snsid=me', { headers: { Origin } });
  const answers = await Promise.all(
    ['http://localhost:5173', 'https://127.0.0.1', 'https://localhost.evil', 'null'].map(from),
  );
  expect(answers.map((answer) => answer.ret ?? answer)).toEqual([0, 0, 403, 403]);
});
