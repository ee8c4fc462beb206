import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { tap } from '../../../../tests/adapter';
import { makeRoot } from '../../../../tests/root';
import { loadSave } from '../../../../tests/save';
import { EventCenter } from '../../../base/EventCenter';
import { MathUtil } from '../../../base/MathUtil';
import { GameData } from '../../../core/GameData';
import { GameStorage } from '../../../core/GameStorage';
import { Screens } from '../../../core/Screens';
import { stage } from '../../../engine';
import { ScreenTable } from '../../../game/tables/ScreenTable';
import { GetSDK } from '../../../platform/GetSDK';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 0, 1, 12) });
  Screens.Table = ScreenTable;
  makeRoot();
  loadSave();
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
  while (stage.root.numChildren > 0) stage.root.getChildAt(0).destroy();
});

const open = () => {
  const view = Screens.Open('SignView');
  if (!view) throw new Error('No sign-in');
  return view;
};

test('a day is signed once, and missed days cost nothing', () => {
  tap(open().thanksBtn);
  // All windows close at once: first the sign-in, then its gift.
  EventCenter.Ins.event(EventCenter.kCloseUI);
  expect([GameData.Gold, GameData.GetDailyDays, stage.root.numChildren]).toEqual([100, 1, 0]);
  expect(open().nextDay.visible).toBe(true);
  EventCenter.Ins.event(EventCenter.kCloseUI);
  vi.setSystemTime(new Date(2027, 0, 5, 1));
  const view = open();
  expect([view.thanksBtn.visible, view.firstDays.getCell(0)?.parts.Day.text]).toEqual([true, '已签到']);
});

test('a sign-in that stays open past midnight offers the new day', () => {
  GameStorage.Save();
  GameData.SignNow = GameData.getDay();
  const view = open();
  const shown = () => [view.thanksBtn.visible, view.nextDay.visible];
  expect(shown()).toEqual([false, true]);
  vi.setSystemTime(new Date(2027, 0, 2, 0, 0, 1));
  GameStorage.Save();
  expect(shown()).toEqual([true, false]);
});

test('after a video the sixth day is worth up to five times its gold', () => {
  vi.spyOn(GetSDK(), 'ShowVideoAd').mockImplementation((_spot, done) => done(true, false));
  vi.spyOn(MathUtil, 'RandomInt').mockImplementation((_from, to) => to - 1);
  GameData.GetDailyDays = 5;
  tap(open().doubleBtn);
  EventCenter.Ins.event(EventCenter.kCloseUI);
  expect([GameData.Gold, GameData.GetDailyDays]).toEqual([5000, 6]);
});
