import { afterAll, afterEach, beforeAll, beforeEach, expect, type MockInstance, test, vi } from 'vitest';
import type { GameServer } from '../../standins/server/GameServer';
import { startServer } from '../../tests/server';
import { soon } from '../../tests/soon';
import { BuildConfig } from '../base/BuildConfig';
import { GetSDK } from '../platform/GetSDK';
import { HttpApi } from './HttpApi';
import { PVPApi, parseDamage } from './PVPApi';

let server: GameServer;
let sent: MockInstance<typeof fetch>;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.stop());
beforeEach(() => {
  sent = vi.spyOn(globalThis, 'fetch');
  play('me');
});
afterEach(() => vi.restoreAllMocks());

function play(id: string) {
  const sdk = GetSDK();
  sdk.openId = id;
  server.world.meet(id);
}

/** What a question of the game is answered. */
const ask = <Args extends unknown[], Answer>(
  question: (...args: [...Args, (answer: Answer) => void]) => void,
  ...args: Args
) => new Promise<Answer>((done) => question(...args, done));

/** Lets arrive what was sent without a callback. */
const settled = () => Promise.allSettled(sent.mock.results.map(({ value }) => value));

test('a question travels as the server reads it', () => {
  play('a&b');
  HttpApi.GetFriendData(1, () => {});
  expect(String(sent.mock.calls[0][0]).split('?')[1]).toBe(
    'a=get_friend_list&b=%7B%22snsid%22%3A%22a%26b%22%2C%22flag%22%3A1%7D&s=data-service',
  );
});

test('what may not be asked is answered at once, and nothing is sent', () => {
  const answers: unknown[] = [];
  const note = (answer: unknown) => answers.push(answer);
  const askAll = () => {
    HttpApi.GetRank(1, note);
    HttpApi.GetFriendinfo('star0001', note);
    HttpApi.GetRecommendFriendData(note);
    HttpApi.ApplyFriendData('star0001', note);
    HttpApi.SynBaseData();
    HttpApi.Save({});
  };
  const known = vi.spyOn(GetSDK(), 'openId', 'get').mockReturnValue('');
  askAll();
  known.mockRestore();
  Reflect.set(BuildConfig, 'OpenSaveSerData', false);
  askAll();
  HttpApi.GetOtherData('star0001', note);
  HttpApi.GetBuildingSystem('star0001', note);
  Reflect.set(BuildConfig, 'OpenSaveSerData', true);
  HttpApi.RecordFriendOp('00000001', 1, note);
  expect(answers).toEqual([...[null, null, [], null], ...[null, null, [], null], '{}', []]);
  expect(sent).not.toHaveBeenCalled();
});

test('what others have stored can be read without an id of one’s own', async () => {
  vi.spyOn(GetSDK(), 'openId', 'get').mockReturnValue('');
  expect(await ask(HttpApi.GetBuildingSystem, 'star0001')).not.toEqual([]);
  server.world.know('star0001').otherdata = '{"Gold":5}';
  expect(await ask(HttpApi.GetOtherData, 'star0001')).toBe('{"Gold":5}');
});

test('two players become friends, and one works for the other', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  server.world.meet('you');
  expect(await ask(HttpApi.ApplyFriendData, 'you')).toBe(true);
  expect(await ask(HttpApi.ApplyFriendData, 'nobody')).toBeNull();
  play('you');
  const asking = await ask(HttpApi.GetFriendData, 0);
  expect(asking?.at(-1)).toEqual({ snsid: 'me', name: 'me', sex: -1, headimg: '', level: 1 });
  HttpApi.DealFriendData('you', 'me', 1);
  await settled();
  play('me');
  expect((await ask(HttpApi.GetFriendData, 1))?.map(({ snsid }) => snsid)).toEqual(['you']);

  const job = await ask(HttpApi.RecordFriendOp, 'you', 1);
  if (!job) throw new Error('No job');
  expect(job).toMatchObject({ friendid: 'me', op: 1, flag: '0' });
  expect(Math.abs(HttpApi.TStr_Num(job.time) - Date.now())).toBeLessThan(5000);
  HttpApi.UpdateFriendOp('you', job.op_id, 2);
  await settled();
  expect(await ask(HttpApi.GetFriendOp, 'you')).toEqual([{ ...job, flag: '2' }]);

  HttpApi.DelFriendOp('you', job.op_id);
  HttpApi.DelFriendinfo('you');
  await settled();
  expect([await ask(HttpApi.GetFriendOp, 'you'), await ask(HttpApi.GetFriendData, 1)]).toEqual([[], []]);
});

test('scores and visits are counted', async () => {
  expect(await ask(HttpApi.GetVisit, 'me')).toBe(0);
  HttpApi.UpdateVisit('me', 4);
  HttpApi.UpdateRank(2, 99_999, 9005);
  await settled();
  expect(await ask(HttpApi.GetVisit, 'me')).toBe(4);
  const ranking = await ask(HttpApi.GetRank, 2);
  expect([ranking?.self_rank, ranking?.data[0]]).toEqual([
    1,
    { uid: 'me', name: 'me', value: 99_999, headurl: '', level: 1 },
  ]);
});

test('a raid is told to both, and its damage repaired', async () => {
  const opponents = (await ask(PVPApi.GetPlayerFive)) ?? [];
  expect(opponents).toHaveLength(5);
  expect(opponents.map(({ value }) => value)).toEqual(
    opponents.map(({ value }) => Number(value)).sort((a, b) => b - a),
  );
  const [{ uid }] = opponents;
  const station = (await ask(HttpApi.GetBuildingSystem, uid)) ?? [];
  expect(station.some(({ ConfigID }) => ConfigID === 10002)).toBe(true);

  server.world.know('me').builddata = server.world.know(uid).builddata;
  server.switches.raid('me', 5);
  const [raid] = (await ask(PVPApi.GetPKData)) ?? [];
  const report = JSON.parse(raid.result);
  PVPApi.UpdatePKData(report.AttackerId, raid.pkid, { ...report, Operation: true }, () => {});
  const damage = parseDamage(await ask(PVPApi.GetBuildDamage, 'me'));
  const lost = damage?.Build.filter(([, isLost]) => isLost === 1) ?? [];
  expect(lost.length).toBeGreaterThan(2);
  // One of them is done while the others are on their way.
  for (const [id] of lost.slice(1)) PVPApi.RepairBuildDamage(id);
  setTimeout(() => PVPApi.RepairBuildDamage(lost[0][0]), 1);
  const marks = async () => {
    const now = parseDamage(await ask(PVPApi.GetBuildDamage, 'me'));
    return now?.Hit && now.Build.filter(([, isLost]) => isLost === 1).length;
  };
  await soon(async () => expect(await marks()).toBe(0));
  expect((await ask(PVPApi.GetPKData))?.map(({ result }) => JSON.parse(result).Operation)).toEqual([true]);
});
