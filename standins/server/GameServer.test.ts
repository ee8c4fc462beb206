/*
 * Starts a real server on free ports before each test and asks it over HTTP and WebSocket, as a
 * game would. The tests share one world file in a temporary folder: stopping the server writes it,
 * and the next test's server reads it. What a test changes in the world therefore reaches those
 * after it, so they look at the latest entries or tidy up behind them.
 */
import { once } from 'node:events';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { S2U_RoomInfo, U2S_EnterRoom, U2S_Login } from '../../src/chat/ChatMessages';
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

/**
 * Gives the parsed answer, or the bare status number if the request failed, so a test can compare
 * either.
 */
async function ask(path: string, init?: RequestInit) {
  const reply = await fetch(`http://${server.address}/${path}`, init);
  return reply.ok ? reply.json() : reply.status;
}
const form = (s: string, a: string, b: object) => new URLSearchParams({ a, b: JSON.stringify(b), s });
const call = (...action: Parameters<typeof form>) => ask(`api/cmnapi?${form(...action)}`);
const post = (...action: Parameters<typeof form>) =>
  ask('api/cmnapip', { method: 'POST', body: String(form(...action)) });

test('what it was told outlasts a restart', async () => {
  // This id would get lost as a key of a plain object, so it shows that players are kept in a way
  // that bears any name.
  await ask('login/login?snsid=__proto__');
  const profile = { name: '阿舟', headimg: '', level: 3, sex: 1 };
  await call('data-service', 'sync_base_data', { snsid: '__proto__', ...profile });
  // Agreeing has an effect only if star0004 has asked, which it has done with every newcomer.
  await call('sns-service', 'deal_friend_apply', { snsid: '__proto__', friendid: 'star0004', agree: 1 });
  await server.stop();
  server = await GameServer.start({ file });
  expect(await call('data-service', 'get_base_data', { snsid: '__proto__' })).toEqual({
    ret: 0,
    data: { uid: '__proto__', snsid: '__proto__', ...profile },
  });
  // Asked from the other side: a friendship stands in the lists of both players, and both must be
  // in the file.
  const { data } = await call('data-service', 'get_friend_list', { snsid: 'star0004', flag: 1 });
  expect(data.map(({ snsid }: { snsid: string }) => snsid)).toEqual(['__proto__']);
});

test('what it has acknowledged outlasts a kill in the next moment', async () => {
  await call('rank-service', 'update_rank_value', { snsid: 'star0001', type: 2, value: 98_765, farid: 9003 });
  // Read right after the answer, with no stop and no wait, so the file must have been written
  // before the answer went out.
  expect(readFileSync(file, 'utf8')).toContain('98765');
});

test('a player hears the chat with two devices, and is counted once', async () => {
  const heard: [device: string, id: number, body: Uint8Array<ArrayBuffer>][] = [];
  const enter = async (device: string, strsnsid: string) => {
    const socket = new WebSocket(`ws://${server.chatAddress}`);
    const send = (id: number, body: Uint8Array) =>
      socket.send(Buffer.concat([Buffer.from([id & 0xff, id >> 8]), body]));
    socket.on('message', (data: Buffer) => heard.push([device, data.readUInt16LE(), new Uint8Array(data.subarray(2))]));
    await once(socket, 'open');
    send(1001, U2S_Login.encode({ nver: 1, strsnsid, strname: strsnsid, level: 3, headurl: '' }));
    send(1005, U2S_EnterRoom.encode({ nid: 1, strsnsid }));
    // The room's details are the last frame a newcomer gets for entering. Waiting for them keeps
    // the order of arrival fixed: friend, desk, phone.
    await soon(() => expect(of(device, 1004)).toHaveLength(1));
    return socket;
  };
  const of = (device: string, id: number) => heard.filter((frame) => frame[0] === device && frame[1] === id);
  await enter('friend', 'you');
  await enter('desk', 'me');
  const phone = await enter('phone', 'me');
  server.switches.say('me', '你好');
  // Each call says three lines, to the room, to everybody and to the player alone, and both
  // devices hear all of them. After the second call the desk has six.
  await soon(() => expect([of('desk', 1010).length, of('phone', 1010).length]).toEqual([3, 3]));
  expect(S2U_RoomInfo.decode(of('phone', 1004)[0][2]).nplayers).toBe(2);
  phone.close();
  await once(phone, 'close');
  server.switches.say('me', '还在吗');
  await soon(() => expect(of('desk', 1010)).toHaveLength(6));
  // The friend hears of one who came, and of nobody who left.
  expect([of('friend', 1013).length, of('friend', 1014).length]).toEqual([1, 0]);
});

// Each row spoils a question in one way. The last one fails because it is sent with GET.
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
  // One question has no parameters at all, the other an escape that isn't valid UTF-8.
  expect([await ask('/'), await ask('?a=%E0')]).toEqual([REFUSED, REFUSED]);
  const tooLong = { snsid: 'star0001', otherdata: 'x'.repeat(9_000_000) };
  expect(await post('data-service', 'sync_other_data', tooLong)).toEqual(REFUSED);
  expect(await ask('login/login?snsid=me')).toMatchObject({ ret: 0 });
});

test('a report of a raid is changed by its two players only', async () => {
  server.switches.raid('star0007');
  // The file may hold raids of earlier tests, so only the latest is taken.
  const [{ pkid, attacker }] = server.world.raids.slice(-1);
  const change = (snsid: string, friendid: string) =>
    post('sns-service', 'update_pk_data', { snsid, pkid, friendid, result: `by ${snsid}` });
  expect(await change('star0008', attacker)).toEqual(REFUSED);
  expect(await change('star0007', attacker)).toMatchObject({ ret: 0 });
  // The attacker has a part in the raid but names a wrong opponent: both names must fit the
  // report.
  expect(await change(attacker, 'star0008')).toEqual(REFUSED);
  expect(server.world.raids.at(-1)?.result).toBe('by star0007');
});

test('when its file has grown too long, it takes nothing new and goes on', async () => {
  server.world.know('star0001').otherdata = 'x'.repeat(100_000_000);
  // Setting a field schedules nothing. This write measures the text, finds it over 100,000,000
  // letters and marks the world as full.
  server.world.write();
  expect(await ask('login/login?snsid=newcomer')).toEqual(REFUSED);
  expect(await post('data-service', 'sync_other_data', { snsid: 'star0002', otherdata: '{}' })).toEqual(REFUSED);
  expect(await call('data-service', 'get_visit_count', { snsid: 'star0001' })).toMatchObject({ ret: 0 });
  // The server writes once more when it stops, and the next test would otherwise load the huge
  // save.
  server.world.know('star0001').otherdata = '';
});

test('a file that is damaged, in no place to be written, or a port that is taken is told in one line', async () => {
  const tell = vi.spyOn(console, 'error').mockImplementation(() => {});
  const port = Number(server.address.split(':')[1]);
  const chatPort = Number(server.chatAddress.split(':')[1]);
  const other = join(folder, 'other.json');
  // The dot matches no line break, so the pattern also proves that the message is a single line.
  await expect(GameServer.start({ port, file: other })).rejects.toThrow(/^Port \d+ is taken.*$/);
  await expect(GameServer.start({ chatPort, file: other })).rejects.toThrow(/^Port \d+ is taken.*$/);
  // Cut off in the middle, without players, and nothing to take apart: each fails at another step
  // of reading.
  for (const damaged of ['{"players":[', '[]', 'null']) {
    writeFileSync(other, damaged);
    await expect(GameServer.start({ file: other })).rejects.toThrow(/^.+other.json is damaged.*$/);
    expect(readFileSync(other, 'utf8')).toBe(damaged);
  }
  // A file stands where the folder should be, so the world starts as new, but no write can
  // succeed.
  const lost = await GameServer.start({ file: join(other, 'world.json') });
  lost.world.changed();
  // Checked before the stop, which tries to write again and complains a second time.
  await soon(() => expect(tell).toHaveBeenCalledOnce());
  await lost.stop();
});

test('pages of this machine are answered, other websites are not', async () => {
  const from = (Origin: string) => ask('login/login?snsid=me', { headers: { Origin } });
  const answers = await Promise.all(
    ['http://localhost:5173', 'https://127.0.0.1', 'https://localhost.evil', 'null'].map(from),
  );
  // A refused page yields the number 403, which has no ret and so stands for itself. A host that
  // merely begins with localhost is refused too.
  expect(answers.map((answer) => answer.ret ?? answer)).toEqual([0, 0, 403, 403]);
});
