import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { loadSave } from '../../tests/save';
import { ItemId } from '../core/tables/ItemId';
import { RichText } from '../engine';
import { GetSDK } from '../platform/GetSDK';
import { HttpApi } from '../server/HttpApi';
import { PVPApi } from '../server/PVPApi';
import type { RankRowInfo } from '../server/ServerRecords';
import { HomeBuildingSave } from '../station/HomeBuildingSave';
import { CheckBuildDamage } from './CheckBuildDamage';
import { PVPChallengeData } from './PVPChallengeData';
import { TipPVPView } from './screens/TipPVPView';

beforeEach(() => {
  loadSave();
  GetSDK().openId = 'me';
  for (const [index, building] of HomeBuildingSave.BuildingSave.entries()) building.OnlyId = index;
});
afterEach(() => vi.restoreAllMocks());

test('a rift in the station opens the fights, and nothing else happens yet', () => {
  const ask = vi.spyOn(PVPApi, 'GetBuildDamage');
  CheckBuildDamage();
  expect(PVPChallengeData.UnlockPVP).toBe(false);
  HomeBuildingSave.BuildingSave[5].ConfigID = ItemId.Rift;
  CheckBuildDamage();
  expect([PVPChallengeData.UnlockPVP, ask.mock.calls.length]).toEqual([true, 0]);
});

const row = (uid: string, value: string): RankRowInfo => ({ uid, value, name: '', headurl: '', level: 1 });
test.each([
  ['no answer', null, []],
  ['a ranking without the player', [row('other', '90')], [[2, 0, 9001]]],
  ['the player at 70', [row('other', '90'), row('me', '70')], [[2, 70, 9001]]],
])('of the score, %s is sent on as it should', (_, rows, sent) => {
  PVPChallengeData.UnlockPVP = true;
  vi.spyOn(HttpApi, 'GetRank').mockImplementation((_type, callback) => callback(rows && { data: rows, self_rank: 0 }));
  const UpdateRank = vi.spyOn(HttpApi, 'UpdateRank').mockClear();
  CheckBuildDamage();
  expect(UpdateRank.mock.calls.map((args) => args.slice(0, 3))).toEqual(sent);
});

test.each([
  ['fells something', [0, 1], '损失惨重'],
  ['fells nothing', [0, 0], '您成功将其击退'],
  ['finds something that was damaged before', [1, 1], '您成功将其击退'],
])('of a raid that %s the player hears so', (_, mark, says) => {
  PVPChallengeData.UnlockPVP = true;
  HomeBuildingSave.BuildingSave[1].Damage = true;
  vi.spyOn(PVPApi, 'UpdateBuildDamageData').mockImplementation((_id, _record, done) => done?.());
  vi.spyOn(PVPApi, 'GetBuildDamage').mockImplementation((_id, callback) =>
    callback(JSON.stringify({ Hit: true, Name: '海盗', Build: [mark] })),
  );
  CheckBuildDamage();
  const text = new TipPVPView().textBox.getChildAt(0);
  const words = text instanceof RichText ? text.runs.map((run) => run.text).join('') : '';
  expect(words.replaceAll('\n', '')).toContain(`海盗偷袭,${says}`);
});

test.each([
  ['harmed', 'whoever else came by', [[0, 1]], [[0, 1]], '甲,损失惨重'],
  ['harmed', 'harmed again', [[0, 1]], [[1, 1]], '甲,损失惨重'],
  ['driven off', 'harmed', [[0, 0]], [[0, 1]], '乙,损失惨重'],
  ['driven off', 'driven off', [[0, 0]], [[0, 0]], '甲,击退'],
])('the news of a base that was %s and then %s stays true until it is seen', (_, _then, first, second, says) => {
  PVPChallengeData.UnlockPVP = true;
  vi.spyOn(PVPApi, 'UpdateBuildDamageData').mockImplementation((_id, _record, done) => done?.());
  const raids = [
    { Hit: true, Name: '甲', Build: first },
    { Hit: true, Name: '乙', Build: second },
  ];
  for (const record of raids) {
    vi.spyOn(PVPApi, 'GetBuildDamage').mockImplementation((_id, tell) => tell(JSON.stringify(record)));
    CheckBuildDamage();
  }
  const { HitName, IsHarmed } = PVPChallengeData;
  expect(`${HitName},${IsHarmed ? '损失惨重' : '击退'}`).toBe(says);
});

test('a raid leaves its marks, but none on a rocket that is a wreck', () => {
  PVPChallengeData.UnlockPVP = true;
  const answer = vi.spyOn(PVPApi, 'GetBuildDamage');
  const clear = vi.spyOn(PVPApi, 'UpdateBuildDamageData').mockImplementation((_id, _record, done) => done?.());
  const raid = {
    Hit: true,
    Name: '海盗',
    Build: [
      [0, 1],
      [1, 1],
      [2, 0],
    ],
  };
  answer.mockImplementation((_id, callback) => callback(JSON.stringify(raid)));
  CheckBuildDamage();
  expect(HomeBuildingSave.BuildingSave.slice(0, 3).map(({ Damage }) => Damage)).toEqual([true, undefined, false]);
  expect([PVPChallengeData.IsHit, PVPChallengeData.HitName]).toEqual([true, '海盗']);
  expect(clear.mock.calls.map(([owner, record]) => [owner, record])).toEqual([['me', { ...raid, Hit: false }]]);
  answer.mockImplementation((_id, callback) => callback('{"Build":'));
  CheckBuildDamage();
  expect(clear).toHaveBeenCalledTimes(1);

  // Marks without news are old: what was repaired since stays whole, and the server hears of it.
  HomeBuildingSave.BuildingSave[0].Damage = false;
  HomeBuildingSave.BuildingSave[2].Damage = true;
  const Build = [0, 1, 2].map((id) => [id, 1]);
  answer.mockImplementation((_id, callback) => callback(JSON.stringify({ Hit: false, Name: null, Build })));
  CheckBuildDamage();
  expect(HomeBuildingSave.BuildingSave.slice(0, 3).map(({ Damage }) => Damage)).toEqual([false, undefined, true]);
  expect([PVPChallengeData.IsHit, PVPChallengeData.HitName]).toEqual([true, '海盗']);
  const [, record] = clear.mock.lastCall ?? [];
  expect(record?.Build.map(([, mark]) => mark)).toEqual([0, 0, 1]);
});
