import { beforeEach, expect, test } from 'vitest';
import { clearStage, startAdapter, tap } from '../../../../tests/adapter';
import { makeStation, place } from '../../../../tests/station';
import { PackageManager } from '../../../core/PackageManager';
import { Screens } from '../../../core/Screens';
import { type Control, engine, stage } from '../../../engine';
import { componentTable } from '../../../game/tables/componentTable';
import { GetRewardsView } from '../../../hud/GetRewardsView';
import { ComponentFactory } from '../../../station/ComponentFactory';
import { FriendModel } from '../../FriendModel';
import { GuideFirstView } from '../../screens/GuideFirstView';
import { CmpFriendWork } from '../CmpFriendWork';
import { InteractBuildView } from './InteractBuildView';

const top = () => stage.root.getChildAt(stage.root.numChildren - 1);

beforeEach(() => {
  clearStage();
  startAdapter();
  ComponentFactory.Table = componentTable;
  Screens.Table = { InteractBuildView: { View: InteractBuildView }, GetRewardsView: { View: GetRewardsView } };
});

test('a friend is chosen, sent to work and hurried; the first hurry is free and begins the work anew', () => {
  const sorter = place(makeStation(), 1601, 9, 1, 9);
  sorter.OnClickBuilding?.();
  const view = top();
  if (!(view instanceof InteractBuildView) || !(sorter.mComponent instanceof CmpFriendWork))
    throw new Error('Nobody can be sent to work');
  const row = (index: number) => view.friendList.getCell(index)?.parts ?? expect.fail();
  const groups = () => [view.idleBox.visible, view.workBox.visible, view.endBox.visible];
  expect([groups(), view.startBtn.disabled, row(1).takeBtn.visible]).toEqual([[true, false, false], true, true]);
  tap(row(1).takeBtn);
  expect([row(0).takeBtn.visible, row(1).dropBtn.visible, view.startBtn.disabled]).toEqual([false, true, false]);
  tap(view.startBtn);
  expect([groups(), sorter.mComponent.Fid]).toEqual([[false, true, false], FriendModel.F2.Id]);
  const owned = () => PackageManager.ItemArray.reduce((sum, { Num }) => sum + (Num ?? 0), 0);
  const before = owned();
  tap(view.speedBtn);
  // The app may end before the window is closed.
  expect([top() instanceof GetRewardsView, owned() > before, sorter.mComponent.DetailsArray]).toEqual([true, true, []]);
  sorter.mComponent.WorkTime = Date.now();
  sorter.mComponent.Advance();
  view.onLeave();
  sorter.OnClickBuilding?.();
  const again = top();
  if (!(again instanceof InteractBuildView)) throw new Error('The work can no longer be seen');
  expect([again.endBox.visible, sorter.mComponent.DetailsArray.length]).toEqual([true, 9]);
  tap(again.getBtn);
  expect([
    again.idleBox.visible,
    FriendModel.F2.FPOP?.flag,
    again.friendList.getCell(1)?.parts.takeBtn.visible,
  ]).toEqual([true, '0', false]);
});

test('the first visit leads to the first work by touches in the right places, once', () => {
  Screens.Table = { ...Screens.Table, GuideFirstView: { View: GuideFirstView, stays: true } };
  const cannon = place(makeStation(), 1603, 9, 1, 9);
  cannon.setLevel(1);
  cannon.OnClickBuilding?.();
  engine.step(30);
  const [view, guide] = [0, 1].map((index) => stage.root.getChildAt(index));
  if (!(view instanceof InteractBuildView) || !(guide instanceof GuideFirstView)) throw new Error('There is no guide');
  const touch = (button: Control | undefined) => {
    tap(button ?? expect.fail());
    engine.step(2);
    return [GuideFirstView.step, guide.destroyed, view.destroyed];
  };
  const buttons = [view.backBtn, view.friendList.getCell(1)?.parts.takeBtn, view.friendList.getCell(0)?.parts.takeBtn];
  expect([...buttons, view.upgradeBtn, view.startBtn].map(touch)).toEqual([
    [1, false, false],
    [1, false, false],
    [2, false, false],
    [2, false, false],
    [3, false, false],
  ]);
  // Its last words can be read before a touch sends them away.
  engine.step(120);
  expect(touch(view.backBtn)).toEqual([4, true, false]);
  expect(touch(view.backBtn)).toEqual([4, true, true]);
  FriendModel.F1.FPOP = null;
  cannon.OnClickBuilding?.();
  expect(top()).toBeInstanceOf(InteractBuildView);
});
