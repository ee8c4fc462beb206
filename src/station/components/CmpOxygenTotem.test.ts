import { beforeEach, expect, test, vi } from 'vitest';
import { clearStage, startAdapter, tap, tipTexts } from '../../../tests/adapter';
import { makeStation } from '../../../tests/station';
import { BuildConfig } from '../../base/BuildConfig';
import { GuideStep } from '../../base/GuideStep';
import { ChatStore } from '../../chat/ChatStore';
import { GameData } from '../../core/GameData';
import { ItemData } from '../../core/ItemData';
import { PackageManager } from '../../core/PackageManager';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { Screens } from '../../core/Screens';
import { ItemId } from '../../core/tables/ItemId';
import { timer } from '../../engine';
import { componentTable } from '../../game/tables/componentTable';
import { ComponentFactory } from '../ComponentFactory';
import { GameOxygenView } from '../screens/GameOxygenView';
import { CmpOxygenTotem } from './CmpOxygenTotem';

let totem: CmpOxygenTotem;

beforeEach(() => {
  vi.restoreAllMocks();
  clearStage();
  startAdapter();
  ComponentFactory.Table = componentTable;
  Screens.Table = { GameOxygenView: { View: GameOxygenView } };
  const component = makeStation().getBuildigByConfigId(1006)?.mComponent;
  if (!(component instanceof CmpOxygenTotem)) throw new Error('No totem');
  totem = component;
  GameData.guideStep = GuideStep.FreePlay;
  GameData.FirstThirstx = false;
});

const held = () => PackageManager.GetPackageItemById(ItemId.Starstone).Num;
const give = (...items: [id: number, count: number][]) =>
  PackageManager.AddItem(items.map(([id, num]) => new ItemData(id, num)));

/** Lets the totem lose air so often. */
function drain(times: number) {
  for (let time = 0; time < times; time++) {
    timer.now += CmpOxygenTotem.DrainTime;
    totem.Update();
    totem.Update();
  }
}

test.each([
  ['fills up with what it takes', 50, 4, 'btn_oneKeyAdd', 100, 1],
  ['takes all when that is not enough', 50, 2, 'btn_oneKeyAdd', 90, 0],
  ['needs nothing when it is full', 100, 2, 'btn_oneKeyAdd', 100, 2],
  ['takes one, also when it is full', 100, 2, 'btn_addOxygen', 100, 1],
  ['has nothing to take', 50, 0, 'btn_addOxygen', 50, 0],
] as const)('a refuelled totem %s', (_, value, count, button, filled, left) => {
  PlayerAttribute.OxygenShieldValue = value;
  give([ItemId.Starstone, count]);
  const view = totem.OnOpenUI();
  tap(view[button]);
  expect([PlayerAttribute.OxygenShieldValue, held(), view.lab_progressValue.text]).toEqual([
    filled,
    left,
    `${filled}/100`,
  ]);
});

test('air is used up in free play alone, and its end is told of once', () => {
  PlayerAttribute.OxygenShieldValue = 12;
  GameData.guideStep = GuideStep.BuildWorkbench;
  drain(3);
  GameData.guideStep = GuideStep.FreePlay;
  ChatStore.ChatNow = true;
  drain(3);
  ChatStore.ChatNow = false;
  const warnings = () => tipTexts().length;
  const told = [2, 1, 2].map((times) => {
    drain(times);
    return [PlayerAttribute.OxygenShieldValue, warnings()];
  });
  expect(told).toEqual([
    [10, 0],
    [9, 1],
    [7, 1],
  ]);
  give([ItemId.Starstone, 1]);
  totem.OnSupplementOxygen();
  drain(18);
  expect([PlayerAttribute.OxygenShieldValue, warnings()]).toEqual([9, 2]);
});

test('the first time without air brings help', () => {
  const open = vi.spyOn(Screens, 'Bring');
  GameData.FirstThirstx = true;
  for (let time = 0; time < 2; time++) {
    PlayerAttribute.OxygenShieldValue = 1;
    drain(2);
  }
  expect(open.mock.calls).toEqual([['HelpTwo1View', new ItemData(ItemId.Starstone, 3)]]);
  expect([PlayerAttribute.OxygenShieldValue, totem.mBuilding.Info.ComponentData]).toEqual([0, { IsWorking: false }]);
});

test('a stronger shield has its price and reaches farther; what it holds stays', () => {
  vi.spyOn(BuildConfig, 'isTestBuild', 'get').mockReturnValue(false);
  const open = vi.spyOn(Screens, 'Open');
  PlayerAttribute.OxygenShieldValue = 100;
  const view = totem.OnOpenUI();
  give([2001, 12], [2101, 5]);
  tap(view.btnUpgrade);
  expect(open).toHaveBeenLastCalledWith('InsufficientresourcePopView', [new ItemData(ItemId.PowerCube, 2)]);
  give([2034, 2]);
  tap(view.btnUpgrade);
  expect([PackageManager.GetPackageItemById(2001).Num, totem.mBuilding.Info.Level]).toEqual([2, 2]);
  expect([view.lab_progressValue.text, PlayerAttribute.OxygenShieldRangeSquare]).toEqual(['100/150', 144]);
  expect([view.btnUpgrade.disabled, view.lab_upgradeConditon.visible]).toEqual([true, true]);
  PlayerAttribute.OxygenShieldLevel = 8;
  totem.ChangeOxygenShieldValue(0);
  expect([view.upgrade.visible, view.maxLevel.visible, view.maxOxLimit.text]).toEqual([
    false,
    true,
    '氧气存储上限:500',
  ]);
});
