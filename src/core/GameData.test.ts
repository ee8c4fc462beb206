/*
 * Tests the small rules of `GameData`: first times, the sound switch, sign-in days and skin
 * fragments. Its fields are static, so a save is loaded before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { loadSave } from '../../tests/save';
import { FirstTriggerType } from '../base/FirstTriggerType';
import { DummyAdapter } from '../platform/DummyAdapter';
import { GameData } from './GameData';

beforeEach(() => {
  loadSave();
  // Silences the notes that a repeated first time and an unknown fragment write.
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

test('a first time passes once', () => {
  const report = vi.spyOn(DummyAdapter.prototype, 'ReportGuide');
  GameData.SetFristTrigger(FirstTriggerType.Extend, false);
  GameData.SetFristTrigger(FirstTriggerType.Extend, false);
  expect(GameData.GetFristTrigger(FirstTriggerType.Extend)).toBe(false);
  // One report for two calls: the second finds the flag already false and returns early. The point
  // is 301 + 0.
  expect(report.mock.calls).toEqual([[301, '触发0', 10]]);
});

test('sounds and music go off and on together', () => {
  const playMusic = vi.spyOn(DummyAdapter.prototype, 'playMusic').mockReturnValue();
  const StopMusic = vi.spyOn(DummyAdapter.prototype, 'StopMusic').mockReturnValue();
  GameData.ChangeMusicSet();
  expect([GameData.AllowSound, StopMusic.mock.calls.length]).toEqual([false, 1]);
  GameData.ChangeMusicSet();
  expect([GameData.AllowSound, playMusic.mock.calls]).toEqual([true, [['subpkg/sounds/bgm_night_1.mp3']]]);
});

test('a week of sign-ins begins anew', () => {
  GameData.GetDailyDays = 5;
  GameData.DailyDays = 1;
  expect(GameData.GetDailyDays).toBe(6);
  // 6 + 1 reaches 7, which is stored as 0.
  GameData.DailyDays = 1;
  expect(GameData.GetDailyDays).toBe(0);
});

test('a skin can be had once its fragments are complete', () => {
  GameData.AddFragment(8001, 60);
  // No skin has this fragment, so the call changes nothing.
  GameData.AddFragment(1, 60);
  expect(GameData.GetHasUnlockSkin()).toBe(true);
  // An owned skin no longer counts, though its fragments are still there.
  GameData.UnlockSkin(100);
  expect(GameData.GetHasUnlockSkin()).toBe(false);
});
