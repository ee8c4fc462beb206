import { beforeEach, expect, test } from 'vitest';
import { clearStage, startAdapter, tap } from '../../../tests/adapter';
import { makeStation, place } from '../../../tests/station';
import { Screens } from '../../core/Screens';
import { stage } from '../../engine';
import { componentTable } from '../../game/tables/componentTable';
import { GetRewardsView } from '../../hud/GetRewardsView';
import { FriendModel } from '../../online/FriendModel';
import { ComponentFactory } from '../../station/ComponentFactory';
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
  tap(view.speedBtn);
  expect([top() instanceof GetRewardsView, sorter.mComponent.DetailsArray]).toEqual([true, []]);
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
