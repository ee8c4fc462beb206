/*
 * Checks how a probe runs from the dish to the star map and back: its price, its time, the single
 * worker it keeps busy and the area it opens. The tests place dishes in an empty station, send a
 * probe through the real screen and then move a faked clock. The station's update lets a dish
 * notice that the time is up, while an engine step redraws the screen, so a test that reads the
 * screen after a wait needs both, in that order. The explored spy hears kGenLockArea, which tells
 * when and how often a probe came home.
 */
import { ItemId } from '../../core/tables/ItemId';
import '../../../tests/save';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clearStage, startAdapter, tap, tipTexts } from '../../../tests/adapter';
import { makeStation, place } from '../../../tests/station';
import { EventCenter } from '../../base/EventCenter';
import { ItemData } from '../../core/ItemData';
import { LevelScene } from '../../core/LevelScene';
import { PackageManager } from '../../core/PackageManager';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { Screens } from '../../core/Screens';
import { engine } from '../../engine';
import { componentTable } from '../../game/tables/componentTable';
import type { BuildingEntity } from '../../station/BuildingEntity';
import type { BuildingSystem } from '../../station/BuildingSystem';
import { ComponentFactory } from '../../station/ComponentFactory';
import { InsufficientresourcePopView } from '../../station/screens/InsufficientresourcePopView';
import { CmpSpaceProbe } from './CmpSpaceProbe';
import { ProbeState } from './ProbeState';
import { SpaceAreaData } from './SpaceAreaData';
import { GameSurveyView } from './screens/GameSurveyView';

const { PowerCube, Probe, Starstone } = ItemId;

/**
 * The probe to 9003 takes 1,200,000 ms, a third of this.
 */
const HOUR = 3_600_000;
const explored = vi.fn();
let station: BuildingSystem;

beforeEach(() => {
  vi.useFakeTimers();
  startAdapter();
  // The first one stays open through kCloseUI, which the first test fires to get rid of the window
  // about the missing items.
  Screens.Table = {
    GameSurveyView: { View: GameSurveyView, stays: true },
    InsufficientresourcePopView: { View: InsufficientresourcePopView },
  };
  ComponentFactory.Table = componentTable;
  station = makeStation([]);
  explored.mockClear();
  EventCenter.Ins.on(EventCenter.kGenLockArea, explored, explored);
});
afterEach(() => {
  clearStage();
  EventCenter.Ins.offAllCaller(explored);
  LevelScene.Ins?.BuildingSys?.onUninit();
  ComponentFactory.Table = { byType: {}, byDefense: {} };
  vi.useRealTimers();
});

function dishOf({ mComponent }: BuildingEntity): CmpSpaceProbe {
  if (!(mComponent instanceof CmpSpaceProbe)) throw new Error('No dish');
  return mComponent;
}

function pass(ms: number) {
  // Setting the time fires no timers, so the update has to be called for the dishes to see the new
  // hour.
  vi.setSystemTime(Date.now() + ms);
  station.mBuildingData.onUpdate();
}

/** Sends one to 9003, which takes 20 minutes. */
function send(building: BuildingEntity) {
  PackageManager.AddItem([new ItemData(Starstone, 8), new ItemData(PowerCube, 4)]);
  const screen = dishOf(building).OnOpenUI();
  screen.mDefaultSelectId = 9003;
  tap(screen.btn_probe);
  return screen;
}

test('a probe is paid for, comes back after its time, and opens the next area', () => {
  const screen = dishOf(place(station, Probe, 9, 0, 0)).OnOpenUI();
  const seen = () => [
    screen.lab_name.text,
    screen.lab_btnName.text,
    screen.btn_probe.disabled,
    screen.lab_time.visible,
  ];
  const states = [seen()];
  screen.mDefaultSelectId = 9004;
  expect(screen.lab_tip.text).toBe('需要解锁\n心梦星空域');
  states.push(seen());
  screen.mDefaultSelectId = 9003;
  states.push(seen());
  PackageManager.AddItem([new ItemData(Starstone, 10), new ItemData(PowerCube, 3)]);
  tap(screen.btn_probe);
  // Three cubes of the four needed: the Starstone isn't touched either, since the price is taken
  // whole or not at all.
  expect(PackageManager.GetPackageItemById(2002).Num).toBe(10);
  // Closes what says so, and leaves the screen of the dish.
  EventCenter.Ins.event(EventCenter.kCloseUI);
  PackageManager.AddItem([new ItemData(PowerCube, 1)]);
  tap(screen.btn_probe);
  // 10 - 8 Starstone and 3 + 1 - 4 cubes are left.
  expect([2002, 2034].map((id) => PackageManager.GetPackageItemById(id).Num)).toEqual([2, 0]);
  engine.step(1);
  expect(screen.lab_time.text).toBe('20:00');
  states.push(seen());
  // With 1,199,999 ms gone timeLeft is still 1, and only 0 brings the probe home.
  pass(HOUR / 3 - 1);
  expect(explored).not.toHaveBeenCalled();
  pass(1);
  engine.step(1);
  states.push(seen());
  expect(states).toEqual([
    ['混沌星海', '已探索', true, false],
    ['未知空域', '未解锁', true, false],
    ['心梦星', '探索', false, false],
    ['心梦星', '探索中', true, true],
    ['心梦星', '已探索', true, false],
  ]);
  expect(explored.mock.calls).toEqual([[9003]]);
  expect(tipTexts()).toContain('探测完成！可驾驶火箭前往心梦星');
  expect(SpaceAreaData.GetSpaceAreaState(9004)).toBe(ProbeState.Unlock);
});

test('one probe is out at a time, however many areas wait for it', () => {
  const fifth = SpaceAreaData.SpaceAreaStateList.find(({ Id }) => Id === 9005);
  // A new save has only 9003 open, so a second waiting area is made by hand in the live list.
  Object.assign(fifth ?? {}, { SpaceProbeState: ProbeState.Unlock });
  const screen = send(place(station, Probe, 9, 0, 0));
  screen.mDefaultSelectId = 9005;
  expect(screen.btn_probe.disabled).toBe(true);
  pass(HOUR);
  engine.step(1);
  expect(screen.btn_probe.disabled).toBe(false);
});

test('one worker is busy, whichever dishes stand, and one of them hears the probe', () => {
  const workers = [PlayerAttribute.ProduceWorking];
  const count = () => workers.push(PlayerAttribute.ProduceWorking);
  const first = place(station, Probe, 9, 0, 0);
  place(station, Probe, 3, 0, 0);
  send(first);
  count();
  place(station, Probe, 6, 0, 0);
  pass(1000);
  count();
  // Uninit lets the worker go, and the next update of a dish that still stands takes one again, so
  // the count is back at 1 after the pass.
  station.PlayerRemoveBuiding(first);
  pass(1000);
  count();
  pass(HOUR);
  count();
  expect([workers, explored.mock.calls]).toEqual([[0, 1, 1, 1, 0], [[9003]]]);
});

test('a probe goes on without a dish, and a clock set back gives it a whole time at the most', () => {
  const dish = place(station, Probe, 9, 0, 0);
  const screen = send(dish);
  station.PlayerRemoveBuiding(dish);
  expect([screen.destroyed, PlayerAttribute.ProduceWorking]).toEqual([true, 0]);
  // The start now lies a day ahead. It has to be moved to the new time, or the 20 minutes passed
  // below would not bring the probe back.
  pass(-24 * HOUR);
  const next = dishOf(place(station, Probe, 9, 0, 0));
  expect([next.timeLeft, PlayerAttribute.ProduceWorking]).toEqual([HOUR / 3, 1]);
  pass(HOUR / 3);
  expect(explored).toHaveBeenCalledOnce();
});
