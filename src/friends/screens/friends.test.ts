import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import type { GameServer } from '../../../standins/server/GameServer';
import { clearStage, tap, tipTexts } from '../../../tests/adapter';
import { makeRoot } from '../../../tests/root';
import { loadSave } from '../../../tests/save';
import { startServer } from '../../../tests/server';
import { soon } from '../../../tests/soon';
import { makeStation, place } from '../../../tests/station';
import { Screens } from '../../core/Screens';
import { ItemId } from '../../core/tables/ItemId';
import { engine } from '../../engine';
import { componentTable } from '../../game/tables/componentTable';
import { ScreenTable } from '../../game/tables/ScreenTable';
import { GetSDK } from '../../platform/GetSDK';
import { HttpApi } from '../../server/HttpApi';
import type { BuildingSystem } from '../../station/BuildingSystem';
import { ComponentFactory } from '../../station/ComponentFactory';
import { CmpAirplane } from '../CmpAirplane';
import { FriendModel } from '../FriendModel';
import { CmpFriendWork } from '../work/CmpFriendWork';

let server: GameServer;
beforeAll(async () => {
  server = await startServer();
  Screens.Table = ScreenTable;
});
afterAll(() => server.stop());

/** Waits for an answer of the server. */
let player = 0;
let me: ReturnType<GameServer['world']['meet']>;
beforeEach(() => {
  makeRoot();
  loadSave();
  const sdk = GetSDK();
  const id = `player${++player}`;
  sdk.openId = id;
  me = server.world.meet(id);
  FriendModel.SFArr.clear();
  Object.assign(FriendModel, { TJArr: [], refreshTime: 0 });
  FriendModel.GetFTab(false);
});
afterEach(clearStage);

test('whoever is accepted is listed at once, and nobody is once they part', async () => {
  const list = Screens.Open('FriendView');
  await soon(() => expect(list.redDot.visible).toBe(true));
  await soon(() => expect(FriendModel.GetOpEnd).toBe(true));
  const window = Screens.Open('FriendApplicationView');
  engine.step(30);
  const [id] = me.asking;
  tap(window.applicationList.cells[0].parts.bingoBtn);
  expect(tipTexts()).toEqual([`已同意${server.world.know(id).name}的申请`]);
  expect([list.numLabel.text, window.applicationList.length]).toEqual(['(3/50)', me.asking.length - 1]);
  await soon(() => expect([me.friends, server.world.know(id).friends]).toEqual([[id], [GetSDK().openId]]));
  window.onLeave();
  engine.step(1);
  const { chatImg, delBtn } = list.firendList.cells[0].parts;
  expect([chatImg.visible, delBtn.visible]).toEqual([false, false]);
  tap(list.firendList.cells[2].parts.delBtn);
  expect(list.numLabel.text).toBe('(2/50)');
  await soon(() => expect([me.friends, server.world.know(id).friends]).toEqual([[], []]));
});

test('the window of requests shows who has just asked, nobody who is a friend by now, and nobody twice', async () => {
  const [first, second] = me.asking;
  Screens.Open('FriendView');
  await soon(() => expect(FriendModel.SFArr.size).toBe(me.asking.length));
  me.asking = [first, second, 'star0009'];
  const window = Screens.Open('FriendApplicationView');
  // Before the server has answered.
  FriendModel.Answer(FriendModel.SFArr.get(first) ?? expect.fail(), false);
  await soon(() => expect(FriendModel.SFArr.has('star0009')).toBe(true));
  expect([...FriendModel.SFArr.keys()]).toEqual([second, 'star0009']);
  expect(window.applicationList.length).toBe(2);
});

test('whoever was answered asks no more when an earlier question is answered late', () => {
  const [snsid] = me.asking;
  const questions = vi.spyOn(HttpApi, 'GetFriendData').mockImplementation(() => {});
  FriendModel.GetSFData();
  FriendModel.GetSFData();
  const [first, second] = questions.mock.calls.map(([, answer]) => () => {
    answer([{ snsid, name: '', sex: 1, headimg: '', level: 1 }]);
    return FriendModel.SFArr.get(snsid);
  });
  questions.mockRestore();
  FriendModel.Answer(first() ?? expect.fail(), true);
  expect(second()).toBeUndefined();
});

test('friends and requests are listed whatever their ids, numbers first, with names that fit', async () => {
  const ids = ['__proto__', '20', '007', 'toString', '3'];
  const inOrder = ['3', '20', '__proto__', '007', 'toString'];
  for (const id of ids) server.world.meet(id).name = 'A'.repeat(100_000);
  me.friends = ids;
  me.asking = ids;
  Screens.Open('FriendView');
  await soon(() => expect([FriendModel.GetOpEnd, FriendModel.SFArr.size]).toEqual([true, 5]));
  expect(FriendModel.FriendList.slice(2).map(({ Id, name }) => [Id, name.length])).toEqual(
    inOrder.map((id) => [id, 40]),
  );
  expect(FriendModel.GetSFTab().map(({ Id }) => Id)).toEqual(inOrder);
  expect(FriendModel.IsIdle('toString')).toBe(true);
});

test('whoever is searched for is searched for once, and the button says so', async () => {
  const window = Screens.Open('FriendAddView');
  const button = () => [window.searchBtn.label, window.searchBtn.gray];
  window.idInput.text = 'nobody';
  const ask = vi.spyOn(HttpApi, 'GetFriendinfo');
  engine.step(30);
  for (let times = 0; times < 2; times++) tap(window.searchBtn);
  expect([button(), ask.mock.calls.length]).toEqual([['搜索中', true], 1]);
  await soon(() => expect(tipTexts()).toEqual(['查无此人']));
  expect(button()).toEqual(['搜索', false]);
});

test('fifty friends are enough: nobody more is asked, accepted or proposed', async () => {
  me.friends = Array.from({ length: 47 }, (_, i) => `crowd${i}`);
  for (const id of me.friends) server.world.meet(id);
  const list = Screens.Open('FriendView');
  await soon(() => expect(FriendModel.GetOpEnd).toBe(true));
  expect(list.numLabel.text).toBe('(49/50)');
  list.onLeave();
  // Also with no list open, whoever is accepted counts.
  FriendModel.Answer({ Id: me.asking[0], Name: '', sex: 1, Tx: '', Level: 1 }, true);
  const proposed = Screens.Open('FriendRecommendView');
  expect([proposed.nobodyBox.visible, proposed.refreshLabel.text]).toEqual([true, '换一批 5S']);
  proposed.onLeave();
  FriendModel.refreshTime = 0;
  FriendModel.Ask('star0007');
  FriendModel.Answer({ Id: 'star0003', Name: '', sex: 1, Tx: '', Level: 1 }, true);
  expect(tipTexts()).toEqual(['已同意的申请', '好友人数达到上限！', '好友人数达到上限！']);
  await soon(() => expect(me.friends.length).toBe(48));
  expect(server.world.know('star0007').asking).not.toContain(GetSDK().openId);
});

test('others are proposed every five seconds; whoever is asked leaves the list', async () => {
  let window = Screens.Open('FriendRecommendView');
  await soon(() => expect(window.firendList.length).toBe(10));
  engine.step(30);
  const [{ Id }] = FriendModel.TJArr;
  tap(window.firendList.cells[0].parts.addBtn);
  expect(window.firendList.length).toBe(9);
  await soon(() => expect(server.world.know(Id).asking).toContain(GetSDK().openId));
  window.onLeave();
  window = Screens.Open('FriendRecommendView');
  expect([window.firendList.length, window.refreshBtn.gray]).toEqual([9, true]);
  FriendModel.refreshTime = Date.now() + 600;
  window.onLeave();
  window = Screens.Open('FriendRecommendView');
  await soon(() => expect(window.firendList.length).toBe(10));
  expect(window.refreshBtn.gray).toBe(true);
});

describe('who is sent to work', () => {
  const MATE = 'mate';
  let station: BuildingSystem;
  beforeEach(async () => {
    vi.spyOn(console, 'log').mockImplementation(() => {});
    ComponentFactory.Table = componentTable;
    station = makeStation([]);
    GetSDK().openId = `player${player}`;
    me.friends = [MATE];
    server.world.meet(MATE).jobs = [];
    await fetchFriends();
  });
  afterEach(() => {
    vi.restoreAllMocks();
    server.faults.clear();
  });

  const fetchFriends = () => {
    FriendModel.GetFriend();
    return soon(() => expect(FriendModel.GetOpEnd).toBe(true));
  };
  const mate = () => FriendModel.Find(MATE) ?? expect.fail('No friend');
  const jobs = () => server.world.know(MATE).jobs.map(({ flag }) => Number(flag));
  const build = <C>(id: number, Kind: new (...args: never[]) => C) => {
    const { mComponent } = place(station, id, 9 + id, 1, 9);
    return mComponent instanceof Kind ? mComponent : expect.fail('Nobody can work there');
  };

  test('stays, with all that was found, also if the game was closed before the server heard of it', async () => {
    const sorter = build(ItemId.OreSorter, CmpFriendWork);
    const lost = vi.spyOn(HttpApi, 'RecordFriendOp').mockImplementation(() => {});
    sorter.Start(mate());
    lost.mockRestore();
    sorter.mBuilding.Save();
    const again = new CmpFriendWork(sorter.mBuilding);
    again.Init();
    sorter.mBuilding.mComponent = again;
    for (let half = 0; half < 2; half++) again.SpeedUp();
    await fetchFriends();
    again.Advance();
    const found = [...again.ItemArray];
    expect(found.length).toBeGreaterThan(0);
    again.CheckWorker();
    await soon(() => expect(jobs()).toEqual([1]));
    expect([again.Fid, again.ItemArray]).toEqual([MATE, found]);
  });

  test('is not sent home by a device that has yet to hear of it', async () => {
    build(ItemId.OreSorter, CmpFriendWork).Start(mate());
    await soon(() => expect(jobs()).toEqual([1]));
    station = makeStation([]);
    GetSDK().openId = `player${player}`;
    const elsewhere = build(ItemId.OreSorter, CmpFriendWork);
    await fetchFriends();
    elsewhere.CheckWorker();
    await fetchFriends();
    expect(jobs()).toEqual([1]);
    // A save would have come by now.
    vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 600_000);
    elsewhere.CheckWorker();
    await soon(() => expect(jobs()).toEqual([]));
  });

  test('flies no airplane if the server knows nothing of it', async () => {
    const plane = build(ItemId.GuardPlane, CmpAirplane);
    const window = Screens.Open('AirplaneView', plane);
    for (const action of ['record_sns_op', 'get_sns_record']) server.faults.add('refuse', action);
    plane.Employ(mate());
    expect(plane.isWork).toBe(true);
    await soon(() => expect([plane.Fid, window.nobodyLabel.visible]).toEqual([null, true]));
    expect(tipTexts()).toEqual(['没有联系上mate，请稍后再试']);
  });
});
