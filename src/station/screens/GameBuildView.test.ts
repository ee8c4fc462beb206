import { beforeEach, expect, test, vi } from 'vitest';
import { startAdapter, tap, tipTexts } from '../../../tests/adapter';
import { PlainHud } from '../../../tests/hud';
import { makeStation, place } from '../../../tests/station';
import { EventCenter } from '../../base/EventCenter';
import { GuideStep } from '../../base/GuideStep';
import { SceneType } from '../../base/SceneType';
import { GameData } from '../../core/GameData';
import { ItemData } from '../../core/ItemData';
import { LevelScene } from '../../core/LevelScene';
import { PackageManager } from '../../core/PackageManager';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { ItemId } from '../../core/tables/ItemId';
import { engine, stage } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import type { BuildingSystem } from '../BuildingSystem';
import { GameBuildView } from './GameBuildView';

const { Block, Brick, Generator, GravityGun, Sawmill, TwentyBricks } = ItemId;

let station: BuildingSystem;
const taken = vi.fn();

beforeEach(() => {
  vi.useRealTimers();
  startAdapter();
  while (stage.root.numChildren > 0) stage.root.getChildAt(0).destroy();
  Screens.Table = { GameBuildView: { View: GameBuildView, event: EventCenter.kBuildBtn } };
  station = makeStation([]);
  taken.mockClear();
  if (LevelScene.Ins)
    LevelScene.Ins.mLevelUI = Object.assign(new PlainHud(), { hotBar: { RefreshItem() {}, ClickItem: taken } });
});

const count = (id: number) => PackageManager.GetPackageItemById(id).Num;
const give = (...items: [id: number, count: number][]) =>
  PackageManager.AddItem(items.map(([id, num]) => new ItemData(id, num)));
const open = (id?: number) => Screens.Open('GameBuildView', id);

test('materials become a building in the first cell of the hot bar, which is taken in hand', () => {
  give([2002, 1], [Block, 90], [Brick, 3]);
  const reported = vi.spyOn(GetSDK(), 'reportFunnel');
  const menu = open(TwentyBricks);
  tap(menu.buildingList.cells.find(({ parts }) => parts.select.visible) ?? menu);
  expect(reported.mock.calls.flat()).toEqual([3, 4]);
  PlayerAttribute.ExpMax = 1000;
  const { Exp } = PlayerAttribute;
  tap(menu.createBtn);
  expect([count(Block), count(Brick), PlayerAttribute.Exp - Exp]).toEqual([10, 23, 80]);
  expect([PackageManager.ItemArray[0].Itemid, taken.mock.calls, menu.destroyed]).toEqual([Brick, [[0]], true]);
});

test('without room for the product nothing is taken', () => {
  const cells = [...PackageManager.ItemArray, ...PackageManager.PackageAllItemArray];
  for (const cell of cells) Object.assign(cell, { Itemid: Block, Num: 99 });
  const menu = open(Brick);
  tap(menu.createBtn);
  expect([count(Block), tipTexts().at(-1), menu.destroyed]).toEqual([
    99 * cells.length,
    '背包已满，请清理背包再来！',
    false,
  ]);
});

test('only so many may stand, however many are carried, and none is made in a ruin', () => {
  PlayerAttribute.Level = 10;
  GameData.AddBuildUnlock(Generator);
  give([2153, 4], [2110, 12], [2010, 8], [Generator, 1]);
  tap(open(Generator).createBtn);
  expect(count(Generator)).toBe(2);
  place(station, Generator, 0, 0, 0);
  tap(open(Generator).createBtn);
  if (LevelScene.Ins) LevelScene.Ins.mType = SceneType.Transcript;
  tap(open(Generator).createBtn);
  expect([count(Generator), tipTexts().slice(-2)]).toEqual([2, ['发电机只能建造1个', '当前场景不可建造']]);
});

test.each([
  { what: 'a workbench', id: 1201, tab: 1, shows: 'price', canMake: true },
  { what: 'something too dear', id: 1203, tab: 1, shows: 'price', canMake: false },
  { what: 'the oxygen totem', id: 1006, tab: -1, shows: 'price', canMake: false },
  { what: 'what needs research', id: Sawmill, tab: 1, shows: 'research', canMake: false },
  { what: 'what needs experience', id: Generator, tab: 2, shows: '需要玩家等级达到10级', canMake: false },
  { what: 'nothing that exists', id: 4242, tab: 0, shows: 'price', canMake: false },
])('it opens on $what', ({ id, tab, shows, canMake }) => {
  PlayerAttribute.Level = 8;
  give([2004, 5], [Block, 5]);
  const { buildingTab, unlockBox, lockBox, createBtn, lab_createCondition } = open(id);
  const card = { price: unlockBox.visible, research: lockBox.visible, [lab_createCondition.text]: true };
  expect(buildingTab.selectedIndex).toBe(tab);
  expect([card[shows], lab_createCondition.visible]).toEqual([true, shows.startsWith('需要')]);
  expect(unlockBox.visible && !createBtn.disabled).toBe(canMake);
});

test('the better grab tool is worn at once, also in place of a lent one', () => {
  give([2034, 4], [2203, 1], [2018, 2]);
  Object.assign(PackageManager.RoleArray[5], { Itemid: GravityGun, Timeliness: 2, DieTime: 60 });
  const menu = open(2997);
  tap(menu.createBtn);
  expect(PackageManager.RoleArray[5]).toMatchObject({ Itemid: GravityGun, Timeliness: 1, DieTime: null });
  expect([PackageManager.BiuLevel, count(2034), menu.createBtn.disabled]).toEqual([2, 0, true]);
});

test('research takes its time, also while nobody looks, or gold; its end is heard', () => {
  const sounds = vi.spyOn(SoundManager, 'PlaySound');
  const cheers = () => sounds.mock.calls.filter(([name]) => name === 'level_up').length;
  vi.useFakeTimers({ now: 1e12, toFake: ['Date'] });
  PlayerAttribute.Level = 10;
  GameData.Gold = 200;
  let menu = open(Sawmill);
  const isDone = () => [menu.unlockBox.visible, GameData.GetBuildUnlock(Sawmill), GameData.BuildUnlockId === null];
  tap(menu.unlockBtn);
  vi.setSystemTime(1e12 + 61_000);
  engine.step();
  expect([menu.unlockTime.text, isDone()]).toEqual(['08:59', [false, false, false]]);
  menu.onLeave();

  const other = open(Generator);
  tap(other.unlockBtn);
  expect([tipTexts().at(-1), GameData.BuildUnlockId]).toEqual(['同一时间只能解锁一个', Sawmill]);
  other.onLeave();

  vi.setSystemTime(1e12 + 600_000);
  expect(cheers()).toBe(0);
  menu = open(Sawmill);
  expect([isDone(), cheers()]).toEqual([[true, true, true], 1]);
  menu.onLeave();

  menu = open(Generator);
  tap(menu.unlockBtn);
  tap(menu.goldBtn);
  expect([GameData.Gold, GameData.GetBuildUnlock(Generator), menu.unlockBox.visible, cheers()]).toEqual([
    0,
    true,
    true,
    2,
  ]);
});

test('the opening goes on when the turret is made', () => {
  const next = vi.fn();
  EventCenter.Ins.on(EventCenter.kNextStep, next, next);
  GameData.guideStep = GuideStep.OpenBuildMenu;
  give([2006, 5], [Block, 5]);
  const menu = open();
  GameData.guideStep = GuideStep.BuildTurret;
  GameData.AddTaskId(533);
  tap(menu.createBtn);
  expect([next.mock.calls.length, GameData.guideStep, count(1223)]).toEqual([2, GuideStep.SecondRaid, 1]);
});
