import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { loadSave } from '../../tests/save';
import { GameStorage } from '../core/GameStorage';
import { GetSDK } from '../platform/GetSDK';
import { HttpApi } from '../server/HttpApi';
import type { FriendOpInfo } from './FriendInfo';
import { FriendModel } from './FriendModel';
import { FriendWorkState } from './work/FriendWorkState';

const START = new Date('2026-12-23T10:00:00').getTime();
const HOUR = 3_600_000;
const row = (snsid: string) => ({ snsid, name: snsid, sex: 1, headimg: '', level: 3 });
const job = (flag: FriendWorkState): FriendOpInfo => ({
  op_id: '7',
  friendid: 'me',
  op: 1,
  time: HttpApi.Num_TimeStr(START),
  flag: String(flag),
});

beforeEach(() => {
  vi.useFakeTimers({ now: START });
  loadSave();
  GetSDK().openId = 'me';
  vi.spyOn(HttpApi, 'UpdateFriendOp').mockImplementation(() => {});
  vi.spyOn(HttpApi, 'DelFriendOp').mockImplementation(() => {});
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

/** A server whose friends answer as the test says; null is no answer that can be read. */
function serve(friends: Record<string, FriendOpInfo[] | null> | null) {
  vi.spyOn(HttpApi, 'GetFriendData').mockImplementation((_, hear) => hear(friends && Object.keys(friends).map(row)));
  vi.spyOn(HttpApi, 'GetFriendOp').mockImplementation((id, hear) => hear(friends?.[id] ?? null));
}

test('whose records could not be read may be at work', () => {
  serve({ idle: [], busy: [job(FriendWorkState.Work1)], unknown: null });
  FriendModel.GetFriend();
  const ids = ['idle', 'busy', 'unknown', 'stranger', FriendModel.F1.Id];
  expect(ids.map((id) => FriendModel.IsIdle(id))).toEqual([true, false, false, false, true]);
  expect(FriendModel.FriendList.map(({ Id }) => Id)).toEqual(['00000001', '00000002', 'idle', 'busy', 'unknown']);
  serve(null);
  FriendModel.GetFriend();
  expect([FriendModel.IsIdle('busy'), FriendModel.FriendList.length]).toEqual([false, 2]);
});

test.each([
  ['12345678', '12345678'],
  ['123456789', '1234567...'],
  ['🚀'.repeat(8), '🚀'.repeat(8)],
  ['🚀'.repeat(9), `${'🚀'.repeat(7)}...`],
])('%s is shortened to %s', (text, short) => {
  expect(FriendModel.AbbreviationId(text)).toBe(short);
});

test('answers to an earlier question count for nothing', () => {
  const late: ((records: FriendOpInfo[]) => void)[] = [];
  serve({ a: [] });
  vi.spyOn(HttpApi, 'GetFriendOp').mockImplementation((_, hear) => late.push(hear));
  FriendModel.GetFriend();
  FriendModel.GetFriend();
  late[0]([]);
  expect(FriendModel.GetOpEnd).toBe(false);
  late[1]([]);
  expect(FriendModel.GetOpEnd).toBe(true);
});

test.each<[string, FriendWorkState, [hours: number, state?: FriendWorkState][]]>([
  [
    'a job',
    FriendWorkState.Work2,
    [
      [2, FriendWorkState.End1],
      [30, FriendWorkState.End1],
    ],
  ],
  ['a flight', FriendWorkState.Work4, [[12, FriendWorkState.Free], [24]]],
  ['a rest', FriendWorkState.Free, [[23, FriendWorkState.Free], [24]]],
  [
    'a rest whose clock is set back',
    FriendWorkState.Free,
    [[-48, FriendWorkState.Free], [-25, FriendWorkState.Free], [-24]],
  ],
])('%s ends in its time', (_, state, stages) => {
  serve({ a: [job(state)] });
  FriendModel.GetFriend();
  for (const [hours, expected] of stages) {
    vi.setSystemTime(START + hours * HOUR);
    FriendModel.GetFTab();
    const flag = FriendModel.FriendArray.get('a')?.FPOP?.flag;
    expect(flag === undefined ? undefined : Number(flag)).toBe(expected);
  }
});

test('a job that the server knows nothing of is taken back, one whose answer was lost is not', () => {
  serve({ a: [], b: [] });
  FriendModel.GetFriend();
  const [a, b] = ['a', 'b'].map((id) => FriendModel.Find(id));
  if (!a || !b) throw new Error('No friends');
  vi.spyOn(HttpApi, 'RecordFriendOp').mockImplementation((_id, _op, hear) => hear(null));
  serve({ a: [], b: [job(FriendWorkState.Free)] });
  const refused = vi.fn();
  FriendModel.Employ(a, FriendWorkState.Work1, () => refused('a'));
  FriendModel.Employ(b, FriendWorkState.Work1, () => refused('b'));
  expect([refused.mock.calls, a.FPOP, Number(b.FPOP?.flag)]).toEqual([[['a']], null, FriendWorkState.Work1]);
});

test('a friend whose hiring nobody answered needs no rest once the server answers again, in a later run too', async () => {
  serve({ a: [] });
  FriendModel.GetFriend();
  const friend = FriendModel.Find('a') ?? expect.fail();
  vi.spyOn(HttpApi, 'RecordFriendOp').mockImplementation((_id, _op, hear) => hear(null));
  serve({ a: null });
  const refused = vi.fn();
  FriendModel.Employ(friend, FriendWorkState.Work1, refused);
  expect(refused).toHaveBeenCalledOnce();
  await Promise.resolve();
  GameStorage.Load();
  // The server has noted the job after all; the first attempt to delete it gets lost.
  for (const jobs of [[job(FriendWorkState.Free)], [job(FriendWorkState.Free)], []]) {
    serve({ a: jobs });
    FriendModel.GetFriend();
    expect(FriendModel.IsIdle('a')).toBe(true);
  }
  expect(vi.mocked(HttpApi.DelFriendOp).mock.calls).toEqual([
    ['a', '7'],
    ['a', '7'],
  ]);
  expect(FriendModel.SentHome).toEqual([]);
});
