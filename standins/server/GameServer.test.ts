import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { soon } from '../../tests/soon';
import { GameServer } from './GameServer';

const folder = mkdtempSync(join(tmpdir(), 'server-'));
const file = join(folder, 'world.json');
const REFUSED = { ret: 1, data: null };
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
const form = (s: string, a: string, b: object) => new URLSearchParams({ a, b: JSON.stringify(b), s });
const call = (...action: Parameters<typeof form>) => ask(`api/cmnapi?${form(...action)}`);
const post = (...action: Parameters<typeof form>) =>
  ask('api/cmnapip', { method: 'POST', body: String(form(...action)) });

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
  expect(await call(service, action, args)).toEqual(REFUSED);
});

test('nothing that is asked ends it', async () => {
  expect([await ask('/'), await ask('?a=%E0')]).toEqual([REFUSED, REFUSED]);
  const tooLong = { snsid: 'star0001', otherdata: 'x'.repeat(9_000_000) };
  expect(await post('data-service', 'sync_other_data', tooLong)).toEqual(REFUSED);
  expect(await ask('login/login?snsid=me')).toMatchObject({ ret: 0 });
});

test('a report of a raid is changed by its two players only', async () => {
  server.switches.raid('star0007');
  const [{ pkid, attacker }] = server.world.raids.slice(-1);
  const change = (snsid: string, friendid: string) =>
    post('sns-service', 'update_pk_data', { snsid, pkid, friendid, result: `by ${snsid}` });
  expect(await change('star0008', attacker)).toEqual(REFUSED);
  expect(await change('star0007', attacker)).toMatchObject({ ret: 0 });
  expect(await change(attacker, 'star0008')).toEqual(REFUSED);
  expect(server.world.raids.at(-1)?.result).toBe('by star0007');
});

test('when its file has grown too long, it takes nothing new and goes on', async () => {
  server.world.know('star0001').otherdata = 'x'.repeat(100_000_000);
  server.world.write();
  expect(await ask('login/login?snsid=newcomer')).toEqual(REFUSED);
  expect(await post('data-service', 'sync_other_data', { snsid: 'star0002', otherdata: '{}' })).toEqual(REFUSED);
  expect(await call('data-service', 'get_visit_count', { snsid: 'star0001' })).toMatchObject({ ret: 0 });
  server.world.know('star0001').otherdata = '';
});

test('a file that is damaged, in no place to be written, or a port that is taken is told in one line', async () => {
  const tell = vi.spyOn(console, 'error').mockImplementation(() => {});
  const port = Number(server.address.split(':')[1]);
  const chatPort = Number(server.chatAddress.split(':')[1]);
  const other = join(folder, 'other.json');
  await expect(GameServer.start({ port, file: other })).rejects.toThrow(/^Port \d+ is taken.*$/);
  await expect(GameServer.start({ chatPort, file: other })).rejects.toThrow(/^Port \d+ is taken.*$/);
  for (const damaged of ['{"players":[', '[]', 'null']) {
    writeFileSync(other, damaged);
    await expect(GameServer.start({ file: other })).rejects.toThrow(/^.+other.json is damaged.*$/);
    expect(readFileSync(other, 'utf8')).toBe(damaged);
  }
  const lost = await GameServer.start({ file: join(other, 'world.json') });
  lost.world.changed();
  await soon(() => expect(tell).toHaveBeenCalledOnce());
  await lost.stop();
});

test('pages of this machine are answered, other websites are not', async () => {
  const from = (Origin: string) => ask('login/login?snsid=me', { headers: { Origin } });
  const answers = await Promise.all(
    ['http://localhost:5173', 'https://127.0.0.1', 'https://localhost.evil', 'null'].map(from),
  );
  expect(answers.map((answer) => answer.ret ?? answer)).toEqual([0, 0, 403, 403]);
});
