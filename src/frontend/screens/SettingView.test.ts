import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { loadSave } from '../../../tests/save';
import { GameData } from '../../core/GameData';
import { stage } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { DelDataView } from './DelDataView';
import { SettingView } from './SettingView';

beforeEach(() => loadSave());
afterEach(() => {
  while (stage.root.numChildren > 0) stage.root.getChildAt(0).destroy();
});

test('one switch turns sounds and music, also after the player was away with it off', () => {
  GameData.ChangeMusicSet();
  const view = new SettingView();
  expect(view.musicCheck.selected).toBe(true);
  const setVolume = vi.spyOn(GetSDK(), 'SetAudiovolume');
  view.changeMusic();
  expect([GameData.AllowMusic, GameData.AllowSound, view.musicCheck.selected]).toEqual([true, true, false]);
  expect(setVolume).toHaveBeenLastCalledWith(true);
});

test('only the very word wipes the game', () => {
  const wipe = vi.spyOn(GetSDK(), 'ClearData').mockImplementation(() => {});
  for (const text of ['', '清除 ', ' 清除', '清空']) {
    const view = new DelDataView();
    view.realInput.text = text;
    view.confirm();
    expect([text, view.destroyed]).toEqual([text, false]);
  }
  expect(wipe).not.toHaveBeenCalled();
  const view = new DelDataView();
  view.realInput.text = '清除';
  view.confirm();
  expect(wipe).toHaveBeenCalledOnce();
  expect(view.destroyed).toBe(true);
});
