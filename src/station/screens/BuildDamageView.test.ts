import { ItemId } from '../../core/tables/ItemId';
import '../../../tests/save';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clearStage, startAdapter, tap } from '../../../tests/adapter';
import { makeStation, place } from '../../../tests/station';
import { GameStorage } from '../../core/GameStorage';
import { LevelScene } from '../../core/LevelScene';
import { Screens } from '../../core/Screens';
import { engine } from '../../engine';
import { componentTable } from '../../game/tables/componentTable';
import { BaseSDK } from '../../platform/BaseSDK';
import { PVPApi } from '../../server/PVPApi';
import type { BuildingEntity } from '../BuildingEntity';
import type { BuildingSystem } from '../BuildingSystem';
import { ComponentFactory } from '../ComponentFactory';
import { HomeBuildingSave } from '../HomeBuildingSave';
import { BuildDamageView } from './BuildDamageView';

const MINUTE = 60_000;
const report = vi.fn();
let station: BuildingSystem;
let bench: BuildingEntity;

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(PVPApi, 'RepairBuildDamage').mockImplementation(report);
  report.mockClear();
  startAdapter();
  Screens.Table = { BuildDamageView: { View: BuildDamageView } };
  ComponentFactory.Table = componentTable;
  station = makeStation();
  bench = place(station, ItemId.Workbench, 2, 1, 1);
  Object.assign(bench.Info, { Damage: true, Level: 2 });
});
afterEach(() => {
  clearStage();
  LevelScene.Ins?.BuildingSys?.onUninit();
  ComponentFactory.Table = { byType: {}, byDefense: {} };
  vi.restoreAllMocks();
  vi.useRealTimers();
});

function pass(minutes: number) {
  vi.setSystemTime(Date.now() + minutes * MINUTE);
  LevelScene.Ins?.BuildingSys?.onUpdate(bench.position);
  engine.step(1);
}

test('a wreck, which has no level yet, takes its time too', () => {
  bench.Info.Level = 0;
  expect(Screens.Open('BuildDamageView', bench).timeLabel.text).toBe('02:00');
});

test('a repair takes its time, which goes on while the game is closed', async () => {
  const screen = Screens.Open('BuildDamageView', bench);
  expect([screen.titleLabel.text, screen.timeLabel.text]).toEqual(['您的工作台已损坏，赶快修复吧！', '03:30']);
  pass(10);
  expect(bench.isDamage).toBe(true);
  tap(screen.repairBtn);
  pass(1);
  expect([screen.timeLabel.text, screen.repairBtn.visible, screen.back1Btn.visible]).toEqual(['02:30', false, true]);
  await Promise.resolve();
  GameStorage.Load();
  const [stored] = HomeBuildingSave.BuildingSave.slice(-1);
  expect(stored).toMatchObject({ ConfigID: ItemId.Workbench, Damage: true, RepairTime: Date.now() + 2.5 * MINUTE });
  pass(2.5);
  expect([bench.isDamage, screen.destroyed, report.mock.calls]).toEqual([false, true, [[bench.Info.OnlyId]]]);
});

test('a video repairs at once, and once', () => {
  const videos: ((ended: boolean, failed: boolean) => void)[] = [];
  vi.spyOn(BaseSDK.prototype, 'ShowVideoAd').mockImplementation((_, done) => videos.push(done));
  const screen = Screens.Open('BuildDamageView', bench);
  tap(screen.repairBtn);
  tap(screen.bingoBtn);
  videos[0](false, false);
  expect(bench.isDamage).toBe(true);
  tap(screen.bingoBtn);
  videos[1](true, false);
  pass(10);
  expect([bench.isDamage, screen.destroyed, report.mock.calls.length]).toEqual([false, true, 1]);
});

test('the screen goes with its building', () => {
  const screen = Screens.Open('BuildDamageView', bench);
  station.PlayerRemoveBuiding(bench);
  expect(screen.destroyed).toBe(true);
});
