import { beforeEach, expect, test, vi } from 'vitest';
import { tap } from '../../tests/adapter';
import { loadSave } from '../../tests/save';
import { Mailbox } from '../core/Mailbox';
import { PackageManager } from '../core/PackageManager';
import { ItemId } from '../core/tables/ItemId';
import { stage } from '../engine';
import { DummyAdapter } from '../platform/DummyAdapter';
import { TaskManager } from '../progression/tasks/TaskManager';
import { GameTestView } from './GameTestView';

let tips: string[];

beforeEach(() => {
  loadSave();
  tips = [];
  vi.spyOn(DummyAdapter.prototype, 'ShowTips').mockImplementation((text) => tips.push(text));
});

function ask(id: string, count: string): GameTestView {
  const panel = stage.addChild(new GameTestView());
  panel.idLabel.text = id;
  panel.numLabel.text = count;
  tap(panel.bingoBtn);
  return panel;
}

test.each([
  ['2002', '3', 3],
  ['2002', '2.5', 3],
  ['2002', '0', 1],
  ['2002', '-4', 1],
  ['2002', 'x', 1],
  ['9527', 'x', 1],
  ['9527', '500', 500],
  ['9527', '1e999', 999_999],
])('item %s, count "%s" gives %i', (id, count, given) => {
  expect(ask(id, count).destroyed).toBe(true);
  expect(PackageManager.GetPackageItemById(Number(id)).Num).toBe(given);
});

test('what is not filled in is asked for, one after the other', () => {
  const panels = [ask('', ''), ask('2002', '')];
  expect(panels.map((panel) => panel.destroyed)).toEqual([false, false]);
  expect(tips).toEqual(['物品Id没填！', '物品数量没填！']);
  for (const panel of panels) panel.onLeave();
});

test('what does not fit lies in the mail', () => {
  ask(String(ItemId.Starstone), '401');
  expect(PackageManager.GetPackageItemById(ItemId.Starstone).Num).toBe(0);
  expect(Mailbox.Mails.map(({ Title, Items: [{ Id, Num }] }) => [Title, Id, Num])).toEqual([
    ['礼包奖励', ItemId.Starstone, 400],
    ['礼包奖励', ItemId.Starstone, 1],
  ]);
});

test('the task of the moment is done at a touch', () => {
  tap(stage.addChild(new GameTestView()).taskBtn);
  expect([TaskManager.nTaskProgressList, tips]).toEqual([
    [{ Id: 530, CompleteNum: 4, IsGetAward: false }],
    ['已完成当前任务'],
  ]);
});
