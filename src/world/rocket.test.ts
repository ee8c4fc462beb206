/*
 * Plays through the repair of the rocket, its launch and the star map on their own screens, over a
 * station made anew for each test. The tests open a screen, mostly tap its buttons, and then read
 * what is held, the tips, the saved progress or the calls of a mocked onChangeSpaceArea. Tables,
 * the package and the stage are shared statics, so the hooks set them up before a test and clear
 * up after it.
 */
import { startAdapter, tap, tipTexts } from '../../tests/adapter';
import { ItemId } from '../core/tables/ItemId';
import '../../tests/save';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { makeStation, place } from '../../tests/station';
import { PrefabPath } from '../base/PrefabPath';
import { GameData } from '../core/GameData';
import { GameRoot } from '../core/GameRoot';
import { GameStorage } from '../core/GameStorage';
import { ItemData } from '../core/ItemData';
import { LevelScene } from '../core/LevelScene';
import { PackageManager } from '../core/PackageManager';
import { Screens } from '../core/Screens';
import { addPrefab, type Control, engine, Node3D, stage } from '../engine';
import { componentTable } from '../game/tables/componentTable';
import { ScreenTable } from '../game/tables/ScreenTable';
import { SpaceAreaData } from '../progression/exploring/SpaceAreaData';
import { TaskManager } from '../progression/tasks/TaskManager';
import type { BuildingSystem } from '../station/BuildingSystem';
import { ComponentFactory } from '../station/ComponentFactory';
import { CmpRocket } from '../station/components/CmpRocket';
import { GameRepairView } from '../station/screens/GameRepairView';
import { ConfirmFireRocketView } from './screens/ConfirmFireRocketView';

/**
 * Pairs of item id and count that a repair takes.
 */
const NEEDS = [
  [2006, 3],
  [1101, 10],
  [2004, 5],
  [2001, 5],
];

let system: BuildingSystem;

beforeEach(() => {
  ComponentFactory.Table = componentTable;
  Screens.Table = ScreenTable;
  startAdapter();
  system = makeStation([]);
  addPrefab(PrefabPath('ELaunchRocket'), new Node3D('ELaunchRocket'));
  // Mocked on the prototype, so that it holds for whichever LevelScene a launch meets;
  // restoreAllMocks takes it off again.
  vi.spyOn(LevelScene.prototype, 'TransfromToRocket').mockReturnValue(undefined);
  PackageManager.ResetAllSelf();
});
afterEach(() => {
  vi.restoreAllMocks();
  LevelScene.Ins?.BuildingSys?.onUninit();
  // The loop ends because destroy takes the child out of the root.
  while (stage.root.numChildren > 0) stage.root.getChildAt(0).destroy();
  ComponentFactory.Table = { byType: {}, byDefense: {} };
});

/**
 * Throws when the table gave another component, which also narrows the type for the tests.
 */
function makeRocket(): CmpRocket {
  const component = place(system, ItemId.Rocket, 5, 0, 0).mComponent;
  if (!(component instanceof CmpRocket)) throw new Error('No rocket');
  return component;
}

const give = (id: number, count: number) => PackageManager.AddItem([new ItemData(id, count)]);
const held = (id: number) => PackageManager.GetPackageItemById(id).Num;

/**
 * Finds an open view by its class and throws when there is none, so it also proves that a screen
 * is open. With two of one class it gives the first, so a test must close the old one before it
 * opens another.
 */
function shown<V extends Control>(View: new (...args: never[]) => V): V {
  const view = stage.views.find((one): one is V => one instanceof View);
  if (!view) throw new Error(`No ${View.name}`);
  return view;
}

test('a rocket takes its materials bit by bit, keeps them, and is repaired once it has all', () => {
  const rocket = makeRocket();
  rocket.OnOpenUI();
  const screen = shown(GameRepairView);
  tap(screen.putBtn);
  expect(tipTexts().at(-1)).toBe('没有可用的材料！');
  // Of blocks there are more than the 10 needed, of 2006 fewer than the 3.
  give(1101, 14);
  give(2006, 1);
  tap(screen.putBtn);
  // Of 14 blocks 10 go in and 4 stay; the single 2006 goes in too. Materials are still lacking, so
  // the repair can't be started yet.
  expect([held(1101), held(2006), screen.repairBtn.visible]).toEqual([4, 0, false]);
  expect(rocket.materials.items).toMatchObject([
    { Id: 2006, Num: 1 },
    { Id: ItemId.Block, Num: 10 },
  ]);
  // Gives the full amounts again, though part is already in the rocket: of 2006 there are 3 in
  // hand and only 2 are taken, which leaves the 1 expected below.
  for (const [id, count] of NEEDS) give(id, count);
  tap(screen.putBtn);
  tap(screen.repairBtn);
  expect([rocket.Level, screen.destroyed, held(2004), held(2006)]).toEqual([1, true, 0, 1]);
});

test('the first flight to a place is paid for and saved as reached at once; the station moves when the fire is out', () => {
  const rocket = makeRocket();
  // The level that a repair leads to, so no materials have to be put in first.
  rocket.Level = 1;
  const launch = rocket.Config.Items[0];
  const move = vi.fn();
  GameRoot.Ins.onChangeSpaceArea = move;
  for (const { Id, Num } of launch.RequireItems) give(Id, Num);
  TaskManager.Ins.RegisteredEvents();
  // Task 516 starts at 0, so the 1 expected later comes from this launch.
  TaskManager.nTaskProgressList = [
    { Id: 537, CompleteNum: 2, IsGetAward: true },
    { Id: 516, CompleteNum: 0, IsGetAward: false },
  ];
  const screen = Screens.Open('ConfirmFireRocketView', launch);
  tap(shown(ConfirmFireRocketView).btn_confirm);
  // Loads before anything is checked, so that the progress and the reached place must come out of
  // the save.
  GameStorage.Load();
  // Undoes RegisteredEvents, since afterEach leaves the TaskManager alone.
  TaskManager.Ins.ClearAllEvent();
  expect(TaskManager.Ins.GetTaskProgress(516)?.CompleteNum).toBe(1);
  expect([SpaceAreaData.GetSpaceArea(launch.ProductId), held(launch.RequireItems[0].Id)]).toEqual([true, 0]);
  expect([screen?.destroyed, move.mock.calls]).toEqual([true, []]);
  // Up to here the station must not have moved; the 90 steps after it leave time for the move,
  // which must come just once.
  engine.step(60 * GameData.FireTime);
  expect(move).not.toHaveBeenCalled();
  engine.step(90);
  expect(move.mock.calls).toEqual([[launch.ProductId]]);
});

test('a launch whose price has gone meanwhile does nothing, and a place once reached is free', () => {
  const [launch] = makeRocket().Config.Items;
  const move = vi.fn();
  GameRoot.Ins.onChangeSpaceArea = move;
  // Nothing was given in this test, so the price can't be paid.
  Screens.Open('ConfirmFireRocketView', launch);
  tap(shown(ConfirmFireRocketView).btn_confirm);
  expect(SpaceAreaData.GetSpaceArea(launch.ProductId)).toBe(false);
  // The refused launch left its screen open; it has to go, or shown could find it again instead of
  // the next one.
  shown(ConfirmFireRocketView).onLeave();
  // Marks the place as reached without a screen. The launch after it needs no items and no engine
  // step: the move is called within the tap.
  SpaceAreaData.FireRocket(9002);
  Screens.Open('ConfirmFireRocketView', SpaceAreaData.SpaceAreaTable[4]);
  tap(shown(ConfirmFireRocketView).btn_confirm);
  expect(move.mock.calls).toEqual([[9002]]);
});

test('the star map tells how to reach the area that somebody came for, over its picture', () => {
  const tips = tipTexts().length;
  const home = Screens.Open('GameMapView');
  engine.step(2);
  home.onLeave();
  // Without an area to look for, the map adds no tip.
  expect(tipTexts().length).toBe(tips);
  const map = Screens.Open('GameMapView', 9004);
  engine.step(2);
  expect(tipTexts().at(-1)).toBe('该空域还未解锁！使用探测器探测后可驾驶火箭前往');
  // Something must come after the map among the children of the stage, or the map would cover the
  // tip.
  expect(stage.getChildIndex(map)).toBeLessThan(stage.root.numChildren - 1);
  map.onLeave();
  SpaceAreaData.ProbeSpaceComplete(9004);
  Screens.Open('GameMapView', 9004);
  engine.step(2);
  expect(tipTexts().at(-1)).toBe('该空域已探测，可驾驶火箭前往');
});
