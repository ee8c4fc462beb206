import { beforeEach, expect, test } from 'vitest';
import { clearStage, startAdapter, tap, tipTexts } from '../../../tests/adapter';
import { makeStation, place } from '../../../tests/station';
import { EventCenter } from '../../base/EventCenter';
import { GameStorage } from '../../core/GameStorage';
import { ItemData } from '../../core/ItemData';
import type { ItemSlotInfo } from '../../core/ItemSlotInfo';
import { LevelScene } from '../../core/LevelScene';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { ItemId } from '../../core/tables/ItemId';
import { componentTable } from '../../game/tables/componentTable';
import { GameUseView } from '../../hud/GameUseView';
import { BuildingSystem } from '../BuildingSystem';
import { ComponentFactory } from '../ComponentFactory';
import { CmpLocker } from '../components/CmpLocker';
import { HomeBuildingSave } from '../HomeBuildingSave';
import { GameLockerView } from './GameLockerView';

const { Block, DiaryPage, SmallLocker, Sword, WoodHelmet } = ItemId;

let station: BuildingSystem;
let view: GameLockerView;
let cells: ItemSlotInfo[];

function open() {
  const locker = station.getBuildigByConfigId(SmallLocker)?.mComponent;
  if (!(locker instanceof CmpLocker)) throw new Error('No locker');
  cells = locker.saved.Item;
  view = locker.OnOpenUI();
}

beforeEach(() => {
  clearStage();
  startAdapter();
  ComponentFactory.Table = componentTable;
  Screens.Table = { GameLockerView: { View: GameLockerView } };
  station = makeStation();
  place(station, SmallLocker, 3, 1, 0);
  open();
});

/** The run ends at once, and the next one begins with what is stored. */
async function restart() {
  await Promise.resolve();
  view.onLeave();
  EventCenter.Ins.offAllCaller(station);
  GameStorage.Load();
  station = new BuildingSystem();
  if (LevelScene.Ins) LevelScene.Ins.BuildingSys = station;
  station.onInit(new HomeBuildingSave());
  open();
}

/** As a tap does that no window keeps away. */
function choose(list: 'packageList' | 'lockerList', index: number) {
  Reflect.apply(view[list].clickHandler ?? expect.fail, view, [index]);
}

const put = (cell: ItemSlotInfo, id: number, count = 1) => {
  PackageManager.AddItem([new ItemData(id, count)]);
  const from = PackageManager.ItemArray.findLast(({ Itemid }) => Itemid === id);
  if (from) PackageManager.ChangeDoubleItem([from], [cell], 0, 0);
};

test('a thousand moves and sorts between locker and backpack lose and double nothing, whenever the run ends', async () => {
  const upTo = (count: number) => Math.floor(Math.random() * count);
  const bag = () => PackageManager.PackageAllItemArray;
  const kinds: [id: number, count: number][] = [
    [Block, 20],
    [Block, 13],
    [Block, 9],
    [2002, 7],
    [2002, 20],
    [Sword, 1],
    [Sword, 1],
    [WoodHelmet, 1],
    [DiaryPage, 1],
  ];
  for (const [index, [id, count]] of kinds.entries()) put(bag()[index], id, count);
  const census = () => {
    const sums: Record<number, number> = {};
    for (const { Itemid, Num } of [...bag(), ...cells]) {
      if (Itemid !== null) sums[Itemid] = (sums[Itemid] ?? 0) + (Num ?? 0);
    }
    return sums;
  };
  const all = census();
  let moved = 0;
  for (let step = 0; step < 1000; step++) {
    const before = cells.map(({ Itemid }) => Itemid).join();
    if (step % 50 === 49) tap(view[upTo(2) ? 'arrange1Btn' : 'arrange2Btn']);
    else if (upTo(2)) choose('packageList', upTo(bag().length));
    else choose('lockerList', upTo(cells.length));
    if (cells.map(({ Itemid }) => Itemid).join() !== before) moved++;
    if (step % 100 === 98) await restart();
    expect(census()).toEqual(all);
    expect(cells.some(({ Itemid }) => Itemid === DiaryPage)).toBe(false);
  }
  expect(moved).toBeGreaterThan(50);
  expect(tipTexts()).toContain('该道具不能放入储物箱');
});

test('a helmet put on out of a locker is there once in the next run', async () => {
  put(cells[1], WoodHelmet);
  choose('lockerList', 1);
  tap(GameUseView.Ins.useBtn);
  await restart();
  expect([PackageManager.RoleArray[0].Itemid, cells[1].Itemid]).toEqual([WoodHelmet, null]);
});

test('a weapon taken in hand out of a locker puts no page of a collection there', () => {
  put(cells[0], Sword);
  put(PackageManager.ItemArray[0], DiaryPage);
  choose('lockerList', 0);
  tap(GameUseView.Ins.useBtn);
  expect([cells[0].Itemid, tipTexts().at(-1)]).toEqual([Sword, '该道具不能放入储物箱']);
});

test('a page that a locker refuses is put out of mind, with the panel that tells of it', () => {
  put(PackageManager.PackageAllItemArray[0], DiaryPage);
  choose('packageList', 0);
  expect(GameUseView.Ins.isOnStage).toBe(true);
  choose('lockerList', 0);
  expect([cells[0].Itemid, GameUseView.Ins.isOnStage]).toEqual([null, false]);
});

test('a sort closes the item panel, which would act on another item', () => {
  put(cells[0], Sword);
  put(cells[3], Block, 10);
  put(PackageManager.PackageAllItemArray[0], WoodHelmet);
  choose('packageList', 0);
  expect(GameUseView.Ins.isOnStage).toBe(true);
  tap(view.arrange1Btn);
  expect([cells.map(({ Itemid }) => Itemid), GameUseView.Ins.isOnStage]).toEqual([
    [Block, Sword, null, null, null],
    false,
  ]);
});
