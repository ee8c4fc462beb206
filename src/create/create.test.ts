import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clearStage, tap } from '../../tests/adapter';
import { startLevel } from '../../tests/level';
import { loadSave } from '../../tests/save';
import { startServer } from '../../tests/server';
import { soon } from '../../tests/soon';
import { config } from '../../tests/station';
import { GameData } from '../core/GameData';
import { PackageManager } from '../core/PackageManager';
import { PlayerAttribute } from '../core/PlayerAttribute';
import { SavedFields } from '../core/SavedFields';
import { Screens } from '../core/Screens';
import { ItemId } from '../core/tables/ItemId';
import { engine, stage, Vector3 } from '../engine';
import { ScreenTable } from '../game/tables/ScreenTable';
import { GetSDK } from '../platform/GetSDK';
import { BuildingConfig } from '../station/BuildingConfig';
import { CreateItemConfig } from './CreateItemConfig';
import { CreateScene } from './CreateScene';
import { CreateState } from './CreateState';
import { CreateStorage } from './CreateStorage';
import { CreateMainView } from './screens/CreateMainView';
import { CreateActionType } from './tables/CreateActionType';
import { CreatePageType } from './tables/CreatePageType';

beforeEach(() => {
  loadSave();
  CreateStorage.Load();
  Screens.Table = ScreenTable;
});
afterEach(() => {
  clearStage();
  vi.restoreAllMocks();
});

const tapOn = (name: string) => {
  const control = stage.topmost(name);
  if (!control) throw new Error(`No ${name}`);
  tap(control);
};

test('the catalogue lists what is open first, and gives what has no price as a gift', () => {
  const page = CreateItemConfig.GetItemConfigByPage(CreatePageType.Build);
  const locked = page.findIndex(({ Lock }) => Lock);
  expect([page.length, locked, page.slice(locked).every(({ Lock }) => Lock)]).toEqual([33, 23, true]);
  expect(CreateItemConfig.GetItemWithTimeLimit()).toEqual([29, 33]);
  CreateState.AddBuildUnlock(29);
  expect([CreateItemConfig.GetItemWithTimeLimit(), CreateItemConfig.GetItemConfigBySearch('(')]).toEqual([[33], []]);
});

test('videos make a locked thing cheaper; what was paid for is stored at once', async () => {
  const entry = CreateItemConfig.GetItemConfigById(24);
  if (!entry) throw new Error('No entry');
  GameData.AddGold(100);
  Screens.Open('CreateItemPopView', entry);
  tapOn('goldImg');
  expect([GameData.Gold, CreateState.ItemIsUnlock(24)]).toEqual([100, false]);
  CreateState.AddLockItemPro(24);
  tapOn('goldImg');
  expect([GameData.Gold, CreateState.ItemIsUnlock(24), stage.topmost('goldImg')]).toEqual([0, true, undefined]);
  await Promise.resolve();
  const stored = SavedFields.Local.getItem('GameSaveL_vorlenia_recent') ?? '';
  expect(JSON.parse(stored).UnlcokBuildList).toContain(24);
});

test('what was just unlocked stays chosen, wherever the list has moved it', () => {
  GameData.AddGold(50);
  const { optionList, packageList, itemList } = Screens.Open('CreatePackageView');
  tap(optionList.cells[2]);
  const place = CreateItemConfig.GetItemConfigByPage(CreatePageType.Block).findIndex(({ Id }) => Id === 66);
  tap(packageList.cells[place]);
  tapOn('goldImg');
  tap(itemList.cells[0]);
  expect(CreateState.CreateItemArray[0].Itemid).toBe(66);
});

test('each tab of the catalogue begins at its first things', () => {
  const { optionList, packageList } = Screens.Open('CreatePackageView');
  packageList.scrollPosition = packageList.scrollMax;
  expect(packageList.scrollPosition).toBeGreaterThan(0);
  tap(optionList.cells[2]);
  expect(packageList.scrollPosition).toBe(0);
});

test('an achievement pays once', () => {
  CreateState.SetAchievementNum(CreateActionType.Build, 13);
  const { getImg } = Screens.Open('CreateAchievementView').achievementList.cells[0].parts;
  tap(getImg);
  tapOn('btn_confirm');
  tap(getImg);
  expect([GameData.Gold, CreateState.CreateAchievement]).toEqual([10, [1]]);
});

test('building costs nothing and is counted, also for those who have died at home', async () => {
  const scene = await startLevel(undefined, CreateScene);
  PlayerAttribute.Hp = 0;
  expect(scene.mPlayerEntity?.IsCanAttack()).toBe(true);
  Object.assign(CreateState.CreateItemArray[0], { Itemid: 48, Type: 3, Durability: -1 });
  GameData.ItemIndexNow = 1;
  const before = JSON.stringify(PackageManager.ItemArray);
  const counted = CreateState.GetAchievementNum(CreateActionType.Build);
  expect(scene.placing.config).toBe(BuildingConfig.GetBuildingConfigWithID(ItemId.Block));
  scene.payForBuilding(BuildingConfig.BuildingsCfgList[0]);
  expect([JSON.stringify(PackageManager.ItemArray), CreateState.GetAchievementNum(CreateActionType.Build)]).toEqual([
    before,
    counted + 1,
  ]);
});

test('the ranking of visited maps knows of a friend who has just been there', async () => {
  const server = await startServer();
  const id = 'host';
  GetSDK().openId = id;
  server.world.meet(id).visits = 9999;
  const board = Screens.Open('CreateRankingView');
  await soon(() => expect([board.prosperityLabel.text, board.rankLabel.text]).toEqual(['被参观次数:9999', '排名:1']));
  await server.stop();
});

test('who takes off rises as high from a roof as from the floor', async () => {
  const scene = await startLevel(CreateMainView, CreateScene);
  const player = scene.mPlayerEntity ?? expect.fail();
  const rise = (floor: number) => {
    for (let y = 1; y < floor; y++) scene.BuildingSys?.DoCreateBuiding({ x: 0, y, z: 0 }, config(ItemId.Block));
    player.position = new Vector3(0, floor, 0);
    engine.step(60);
    const { y } = player.position;
    tapOn('stateBtn');
    engine.step(120);
    const height = player.position.y - y;
    tapOn('stateBtn');
    engine.step(120);
    return height;
  };
  const low = rise(1);
  expect(low).toBeGreaterThan(1);
  expect(rise(4)).toBeCloseTo(low, 1);
});
