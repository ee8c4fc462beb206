import '../../tests/save';
import { beforeEach, expect, test } from 'vitest';
import { drops, makeStation, place } from '../../tests/station';
import { GameStorage } from '../core/GameStorage';
import type { ItemData } from '../core/ItemData';
import { OwedRewards } from '../core/OwedRewards';
import { PackageManager } from '../core/PackageManager';
import { ItemId } from '../core/tables/ItemId';
import { componentTable } from '../game/tables/componentTable';
import { AttackerType } from './AttackerType';
import type { BuildingEntity } from './BuildingEntity';
import type { BuildingSystem } from './BuildingSystem';
import { ComponentFactory } from './ComponentFactory';
import { CmpDefense } from './components/CmpDefense';
import { CmpLifeSupport } from './components/CmpLifeSupport';
import { CmpProduce } from './components/CmpProduce';
import { ProductionConfig } from './ProductionConfig';

const { Gold, LifeSupport, SmallCannon, SmallLocker, Workbench } = ItemId;

let station: BuildingSystem;
beforeEach(() => {
  ComponentFactory.Table = componentTable;
  station = makeStation([]);
});

/** Raises a machine by a level, and answers what that costs. */
function raise({ Config, mComponent }: BuildingEntity): ItemData[] {
  let price: ItemData[] = [];
  if (mComponent instanceof CmpProduce) {
    price = ProductionConfig.GetProductionUpgrateRequireItems(Config.ProductionID)[mComponent.Level];
    mComponent.UpgradeProduction();
  } else if (mComponent instanceof CmpLifeSupport || mComponent instanceof CmpDefense) {
    ({ price } = mComponent);
    mComponent.UpgradeLevel();
  }
  return price;
}

const stacks = (items: readonly ItemData[]) =>
  PackageManager.ResetGiftArray(items)
    .map(({ Id, Num }) => [Id, Num])
    .sort(([a], [b]) => a - b);

test.each([
  { machine: 'a bench', id: Workbench },
  { machine: 'life support', id: LifeSupport },
  { machine: 'a turret', id: SmallCannon },
])("what the levels of $machine have cost is the player's again, picked up or not", async ({ id }) => {
  const owed: ItemData[] = [];
  for (const isTaken of [true, false]) {
    const machine = place(station, id, isTaken ? 3 : 5, 0, 0);
    const paid = [...raise(machine), ...raise(machine)];
    expect(paid.length).toBeGreaterThan(1);
    drops.length = 0;
    if (isTaken) station.PlayerRemoveBuiding(machine);
    else machine.hit(100_000, AttackerType.Enemy);
    owed.push(...paid, { ...paid[0], Id: id, Num: 1 });
    expect(stacks(OwedRewards.Unclaimed)).toEqual(stacks(owed));
    expect(drops.find(([one]) => one === id)).toEqual([id, 1]);
  }
  // The next scene gives it, also after a restart.
  await Promise.resolve();
  GameStorage.Load();
  expect(stacks(OwedRewards.Unclaimed)).toEqual(stacks(owed));
});

test('two lockers that raiders destroy are two', () => {
  for (const x of [3, 5]) place(station, SmallLocker, x, 0, 0).hit(100_000, AttackerType.Enemy);
  const [one] = OwedRewards.Unclaimed;
  OwedRewards.settle([one]);
  expect(stacks(OwedRewards.Unclaimed)).toEqual([[SmallLocker, 1]]);
});

test('gold that has opened a slot comes back, a video does not turn into gold', () => {
  const bench = place(station, Workbench, 3, 0, 0);
  if (bench.mComponent instanceof CmpProduce) {
    bench.mComponent.OpenSlot(1);
    bench.mComponent.OpenSlot(2, true);
    bench.mComponent.RevertSlot(2);
  }
  station.PlayerRemoveBuiding(bench);
  expect(stacks(OwedRewards.Unclaimed)).toEqual([
    [Workbench, 1],
    [Gold, 100],
  ]);
});
