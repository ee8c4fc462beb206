import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { loadSave } from '../../tests/save';
import { EventCenter } from '../base/EventCenter';
import { TimelinessType } from '../base/TimelinessType';
import { GetRewardsView } from '../hud/GetRewardsView';
import { DummyAdapter } from '../platform/DummyAdapter';
import { ShopManager } from '../progression/shop/ShopManager';
import { GameClock } from './GameClock';
import { GameData } from './GameData';
import { GameStorage } from './GameStorage';
import { ItemConfig } from './ItemConfig';
import { ItemData } from './ItemData';
import type { ItemSlotInfo } from './ItemSlotInfo';
import { PackageManager } from './PackageManager';
import { PackageUnlockConfig } from './PackageUnlockConfig';
import { PlayerAttribute } from './PlayerAttribute';
import { emptyCell } from './package/cellContents';
import { Screens } from './Screens';
import { ItemId } from './tables/ItemId';

const { Axe, DiaryPage, FrostHelmet, Hook, GravityGun, OxygenTank, Starstone, WoodHelmet } = ItemId;

type Counts = [id: number, num: number][];
const list = (...counts: Counts) => counts.map(([id, num]) => new ItemData(id, num));
const hotBar = () => PackageManager.ItemArray;
const backpack = () => PackageManager.PackageAllItemArray;
const counts = (cells: ItemSlotInfo[]) => cells.map((cell) => (cell.Itemid === null ? 0 : cell.Num));

function put(cell: ItemSlotInfo, id: number, num: number, more: Partial<ItemSlotInfo> = {}) {
  const row = ItemConfig.GetItemConfigById(id);
  const contents = { Itemid: id, Num: num, Type: row?.Type, Durability: row?.Durability };
  Object.assign(cell, contents, { Timeliness: TimelinessType.Forever, GetTime: GameClock.GameTime }, more);
}

let tips: string[];

beforeEach(() => {
  vi.useFakeTimers({ now: Date.UTC(2030, 4, 1, 12) });
  loadSave();
  tips = [];
  vi.spyOn(DummyAdapter.prototype, 'ShowTips').mockImplementation((text) => tips.push(text));
});

afterEach(() => {
  vi.useRealTimers();
});

test('a list is added whole or not at all, gold included', () => {
  expect(PackageManager.AddItem(list([Starstone, 400]))).toBe(true);
  expect(counts([...hotBar(), ...backpack()])).toEqual(Array(20).fill(20));

  for (const cell of [...hotBar(), ...backpack()]) emptyCell(cell);
  const before = structuredClone([hotBar(), backpack()]);
  expect(PackageManager.AddItem(list([9527, 500], [8001, 3], [Starstone, 401]))).toBe(false);
  expect([hotBar(), backpack()]).toEqual(before);
  expect([GameData.Gold, GameData.GetFragmentNum(8001)?.Num]).toEqual([0, 0]);

  expect(PackageManager.AddItem(list([9527, 500], [8001, 3], [12345, 1], [Starstone, 0], [Starstone, 21]))).toBe(true);
  expect([GameData.Gold, GameData.GetFragmentNum(8001)?.Num]).toEqual([500, 3]);
  expect(counts(hotBar()).slice(0, 3)).toEqual([20, 1, 0]);
});

test('a started stack is filled before a cell is opened, and timed things keep to themselves', () => {
  put(backpack()[0], Starstone, 5);
  PackageManager.AddItem(list([Starstone, 16]));
  expect([backpack()[0].Num, hotBar()[0].Num]).toEqual([20, 1]);
  PackageManager.AddItem([{ Id: Starstone, Num: 1, Timeliness: TimelinessType.Duplicate }]);
  expect(counts(hotBar()).slice(0, 3)).toEqual([1, 1, 0]);
});

test('a reward that does not fit waits in the mailbox as it was', () => {
  PackageManager.AddItem(list([Starstone, 400]));
  const reward = [{ Id: Axe, Num: 3, Timeliness: TimelinessType.Time, DieTime: 60 }];
  PackageManager.AddItemOrMail('礼包奖励', reward);
  expect(ShopManager.Mails).toMatchObject([{ Title: '礼包奖励', Items: reward }]);
  expect(tips).toEqual(['您的背包已满,已放入邮箱！']);
});

test('a price is taken from small stacks and from the hot bar first', () => {
  put(hotBar()[0], Starstone, 5);
  put(hotBar()[1], Starstone, 3);
  put(backpack()[0], Starstone, 20);
  PackageManager.UseItem(list([Starstone, 10]));
  expect([...counts(hotBar()).slice(0, 2), backpack()[0].Num]).toEqual([0, 0, 18]);
  expect(PackageManager.ItemEnough(list([Starstone, 10], [Starstone, 9], [Axe, 1], [2999, 1]))).toMatchObject([
    { Id: Starstone, Num: 1 },
    { Id: Axe, Num: 1 },
  ]);
  PackageManager.UseItem(list([Starstone, 99], [Axe, 1]));
  expect(PackageManager.GetPackageItemById(Starstone).Num).toBe(0);
});

test.each([
  ['pours into a started stack', [Starstone, 15], [Starstone, 10], [Starstone, 5], [Starstone, 20]],
  ['swaps with a full stack', [Starstone, 15], [Starstone, 20], [Starstone, 20], [Starstone, 15]],
  ['empties into a large gap', [Starstone, 3], [Starstone, 10], [null, null], [Starstone, 13]],
  ['swaps different things', [Starstone, 3], [Axe, 1], [Axe, 1], [Starstone, 3]],
])('a move %s', (_, from, to, fromAfter, toAfter) => {
  put(hotBar()[0], from[0], from[1]);
  put(backpack()[4], to[0], to[1]);
  PackageManager.ChangeDoubleItem(hotBar(), backpack(), 0, 4);
  expect([hotBar()[0], backpack()[4]].map((cell) => [cell.Itemid, cell.Num])).toEqual([fromAfter, toAfter]);
  expect([hotBar()[0].Index, backpack()[4].Index]).toEqual([0, 4]);
});

test('what is taken in hand comes to the first cell, and never leaves it', () => {
  put(hotBar()[0], 2220, 18);
  put(backpack()[0], 2220, 5);
  PackageManager.UseItemWithPackage(backpack(), 0);
  expect([hotBar()[0].Num, backpack()[0].Num, GameData.ItemIndexNow]).toEqual([20, 3, 1]);
  PackageManager.UseItemWithPackage(backpack(), 0);
  PackageManager.UseItemWithPackage(hotBar(), 0);
  expect([hotBar()[0].Num, backpack()[0].Num]).toEqual([20, 3]);
  put(hotBar()[0], Axe, 1, { Durability: 2 });
  put(backpack()[0], Axe, 1);
  PackageManager.UseItemWithPackage(backpack(), 0);
  expect([hotBar()[0].Durability, backpack()[0].Durability]).toEqual([100, 2]);
});

test('a gift comes to the first cell of the hot bar', () => {
  put(hotBar()[0], Axe, 1);
  Screens.Table = { GetRewardsView: { View: GetRewardsView } };
  PackageManager.GetItemWithId(1101, 10);
  EventCenter.Ins.event(EventCenter.kCloseUI);
  expect(hotBar().map((cell) => cell.Itemid)).toEqual([1101, Axe, null, null, null, null, null, null]);
  expect(PackageManager.SetItemToItemArrayFirst(WoodHelmet)).toBe(false);
});

test('equipment works while it is worn, and armour breaks in the place of its wearer', () => {
  put(backpack()[0], WoodHelmet, 1);
  put(backpack()[1], FrostHelmet, 1);
  PackageManager.UseEquipWithPackage(backpack(), 0);
  expect(PlayerAttribute.Defense).toBe(1);
  PackageManager.UseEquipWithPackage(backpack(), 1);
  expect([PlayerAttribute.Defense, PlayerAttribute.HeatResisting, backpack()[1].Itemid]).toEqual([4, 20, WoodHelmet]);
  expect(PackageManager.ReductionHurt(100)).toBe(100);
  expect(PackageManager.RoleArray[0].Durability).toBe(120);
  expect(PackageManager.ReductionHurt(150)).toBe(120);
  expect([PlayerAttribute.Defense, PackageManager.RoleArray[0].Itemid]).toEqual([0, null]);
});

test('a tank gives the air that it holds', () => {
  put(backpack()[0], OxygenTank, 1, { Durability: 120 });
  PackageManager.UseEquipWithPackage(backpack(), 0);
  expect(PlayerAttribute.Oxygen).toBe(120);
  PlayerAttribute.Oxygen -= 50;
  expect(PackageManager.ReduceRoleDurability(4, 50)).toBe(false);
  PackageManager.ChangeDoubleItem(PackageManager.RoleArray, backpack(), 3, 5);
  expect([PlayerAttribute.Oxygen, backpack()[5].Durability]).toEqual([0, 70]);
});

test('a lent gun is gone after its time of play, however long the game was closed in between', () => {
  const grabTool = () => PackageManager.RoleArray[5];
  put(grabTool(), GravityGun, 1, { Timeliness: TimelinessType.Time, DieTime: 30 });
  GameClock.GameTime += 20_000;
  PackageManager.ItemTiming();
  GameStorage.Save();
  vi.advanceTimersByTime(3_600_000);
  GameStorage.Load();
  GameClock.GameTime += 9_999;
  PackageManager.ItemTiming();
  expect(grabTool().Itemid).toBe(GravityGun);
  GameClock.GameTime += 1;
  PackageManager.ItemTiming();
  PackageManager.ItemTiming();
  expect(grabTool()).toMatchObject({ Itemid: Hook, Timeliness: TimelinessType.Forever });
  expect(tips).toEqual(['试用的微缩引力枪已到期！']);
});

test.each([45_000, Date.UTC(2031, 0)])('a loan picked up at %i, which makes no sense, begins now', (GetTime) => {
  const [cell] = PackageManager.ItemArray;
  Object.assign(cell, { Itemid: GravityGun, Num: 1, Timeliness: TimelinessType.Time, DieTime: 30, GetTime });
  PackageManager.ItemOldExchange();
  expect(GameClock.secondsLeft(cell)).toBe(30);
});

test('the things of a ruin stay behind one by one', () => {
  put(backpack()[0], Starstone, 3, { Timeliness: TimelinessType.Duplicate });
  put(backpack()[1], Starstone, 3);
  PackageManager.ItemTranDie();
  expect(counts(backpack()).slice(0, 2)).toEqual([2, 3]);
});

test('the backpack grows to 60 cells, at a price that rises', () => {
  const price = (cells: number) => PackageUnlockConfig.PackageUnlockTable[cells - PackageManager.PackageNumInit];
  expect([12, 18, 29, 30, 38, 59].map(price).map(({ Type, Num }) => [Type, Num])).toEqual([
    [2, null],
    [3, 100],
    [3, 320],
    [1, 340],
    [1, 500],
    [1, 500],
  ]);
  PackageManager.ExtendPackage();
  expect([PackageManager.PackageNumNow, tips]).toEqual([17, ['恭喜解锁5个背包格子']]);
  while (PackageManager.PackageNumNow < 60) {
    const before = PackageManager.PackageNumNow;
    PackageManager.ExtendPackage();
    const { PackageNumNow, PackageLatticeArray } = PackageManager;
    expect(PackageNumNow - before).toBeLessThanOrEqual(5);
    expect(backpack().map((cell) => cell.Id)).toEqual(Array.from({ length: PackageNumNow }, (_, i) => i + 1));
    expect(PackageLatticeArray.map((entry) => entry.Id)).toEqual(PackageLatticeArray.map((_, i) => i + 1));
    expect(PackageLatticeArray.filter((entry) => entry.Unlock)).toHaveLength(PackageNumNow);
  }
  expect(PackageManager.PackageLatticeArray).toHaveLength(60);
});

test('old saves lose what no longer exists, but never the grab tool', () => {
  put(backpack()[0], 12345, 1);
  put(backpack()[1], Starstone, 1);
  put(PackageManager.RoleArray[5], 12345, 1);
  PackageManager.contrastPackage();
  expect(counts(backpack()).slice(0, 2)).toEqual([0, 1]);
  expect(PackageManager.RoleArray[5].Itemid).toBe(2999);
  put(PackageManager.RoleArray[5], 2996, 1);
  PackageManager.contrastPackage();
  expect(PackageManager.RoleArray[5].Itemid).toBe(GravityGun);
});

test('who gives up keeps the pages and the grab tool', () => {
  put(backpack()[3], DiaryPage, 2);
  put(backpack()[4], Starstone, 2);
  put(hotBar()[4], WoodHelmet, 1);
  PackageManager.UseEquipWithPackage(hotBar(), 4);
  PackageManager.ResetAllSelf();
  expect([...counts(hotBar()), ...counts(backpack())]).toEqual([2, ...Array(19).fill(0)]);
  expect(PackageManager.RoleArray.map((cell) => cell.Itemid)).toEqual([null, null, null, null, null, 2999]);
  expect(PlayerAttribute.Defense).toBe(0);
});
