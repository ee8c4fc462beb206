import { afterEach, expect, test } from 'vitest';
import { config, drops, makeStation } from '../../tests/station';
import { check } from '../base/check';
import { ItemSlotInfo } from '../core/ItemSlotInfo';
import { Screens } from '../core/Screens';
import { ItemId } from '../core/tables/ItemId';
import { Control, stage } from '../engine';
import { BuildingComponent } from './BuildingComponent';
import { BuildingUtil } from './BuildingUtil';
import { ComponentFactory } from './ComponentFactory';
import { CmpLocker } from './components/CmpLocker';
import { BuildingType } from './tables/BuildingType';

afterEach(() => {
  ComponentFactory.Table = { byType: {}, byDefense: {} };
});

const CELL = { x: 2, y: 0, z: 0 };

/** A station with one building, which was saved with this. */
function standWith(ComponentData: Record<string, unknown> | null, id = ItemId.SmallLocker) {
  const info = { ...BuildingUtil.CreateBuildingInfo(config(id), CELL), ComponentData };
  return { info, system: makeStation([info]) };
}

class Bench extends BuildingComponent {
  readonly saved = this.keep({
    Exp: check.or(check.whole(), 0),
    Slots: check.or(
      check.list(check.record({ Time: check.or(check.number, 0), IsLock: check.or(check.flag, false) })),
      [],
    ),
  });

  override SetDefaultData() {
    this.saved.Slots = [{ Time: 0, IsLock: true }];
  }
}

class Rocket extends Bench {
  readonly cargo = this.keep({
    other: check.or(check.row(check.list(check.whole()), check.number), [[], 300]),
  });
}

test.each([
  ['nothing', null, { Exp: 0, Slots: [{ Time: 0, IsLock: true }], other: [[], 300] }],
  ['no key', {}, { Exp: 0, Slots: [], other: [[], 300] }],
  [
    'sound values',
    { Exp: 7, Slots: [{ Time: 2.5, IsLock: true }], other: [[1, 2], 9], later: 1 },
    { Exp: 7, Slots: [{ Time: 2.5, IsLock: true }], other: [[1, 2], 9], later: 1 },
  ],
  [
    'words for numbers',
    { Exp: 'much', Slots: [{ Time: 'soon' }, null], other: [[1], null] },
    { Exp: 0, Slots: [{ Time: 0, IsLock: false }], other: [[], 300] },
  ],
])('a component that was saved with %s works with what it needs, and saves that', (_, stored, kept) => {
  ComponentFactory.Table = { byType: { [BuildingType.Locker]: Rocket }, byDefense: {} };
  expect(standWith(stored).info.ComponentData).toEqual(kept);
});

test('what a building keeps that nobody can read yet stays as it is', () => {
  const data = { Slots: ['anything'], Exp: null };
  expect(standWith(data).info.ComponentData).toEqual({ Slots: ['anything'], Exp: null });
});

test('a locker keeps what lies in it, each thing in its cell, and drops it when it goes, its screen with it', () => {
  ComponentFactory.Table = { byType: { [BuildingType.Locker]: CmpLocker }, byDefense: {} };
  const sword = { Itemid: ItemId.Sword, Num: 1, Type: 2, Durability: 3, Timeliness: 1, GetTime: 5 };
  const { info, system } = standWith({
    Num: 5,
    Item: [
      { Itemid: 'gold', Num: 2 },
      { ...sword, Index: 9 },
    ],
  });
  const cells = ItemSlotInfo.emptyCells(5);
  Object.assign(cells[1], sword);
  expect(info.ComponentData).toEqual({ Num: 5, Item: cells });

  class LockerView extends Control {
    onLeave() {
      this.destroy();
    }
  }
  Screens.Table = { GameLockerView: { View: LockerView } };
  const [locker] = system.mBuildingData.Buildings;
  locker.OnClickBuilding?.();
  const view = stage.root.getChildAt(stage.root.numChildren - 1);
  expect(view).toBeInstanceOf(LockerView);
  system.PlayerRemoveBuiding(locker);
  expect(view.destroyed).toBe(true);
  expect(drops).toEqual([
    [2406, 1],
    [ItemId.SmallLocker, 1],
  ]);
});
