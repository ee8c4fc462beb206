import { ItemId } from '../../core/tables/ItemId';
import '../../../tests/save';
import { afterEach, expect, test, vi } from 'vitest';
import { config, makeStation } from '../../../tests/station';
import { ItemData } from '../../core/ItemData';
import { LevelScene } from '../../core/LevelScene';
import { PackageManager } from '../../core/PackageManager';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { engine } from '../../engine';
import { componentTable } from '../../game/tables/componentTable';
import { BuildingUtil } from '../BuildingUtil';
import { ComponentFactory } from '../ComponentFactory';
import { GameElectricityView } from '../screens/GameElectricityView';
import { CmpGenerator } from './CmpGenerator';

const HOUR = 3_600_000;

afterEach(() => {
  LevelScene.Ins?.BuildingSys?.onUninit();
  ComponentFactory.Table = { byType: {}, byDefense: {} };
  vi.useRealTimers();
});

/** A station with nothing but a generator. */
function generatorWith(ComponentData: { Power: number; IsWorking: boolean } | null) {
  ComponentFactory.Table = componentTable;
  const info = { ...BuildingUtil.CreateBuildingInfo(config(ItemId.Generator), { x: 5, y: 0, z: 0 }), ComponentData };
  const system = makeStation([info]);
  const [building] = system.mBuildingData.Buildings;
  const generator = building.mComponent;
  if (!(generator instanceof CmpGenerator)) throw new Error('No generator');
  return { generator, building, system };
}

test.each([
  ['fills up with no more than it takes', 35000, 5, true, 36000, 3],
  ['takes all when that is not enough', 30000, 2, true, 31200, 0],
  ['takes one', 35800, 2, false, 36000, 1],
  ['has nothing to take', 100, 0, true, 100, 0],
])('a refuelled generator %s', (_, Power, held, fillUp, power, left) => {
  const { generator } = generatorWith({ Power, IsWorking: false });
  PackageManager.AddItem([new ItemData(ItemId.FuelCan, held)]);
  generator.OnSupplementElectricity(fillUp);
  expect([generator.Power, PackageManager.GetPackageItemById(ItemId.FuelCan).Num]).toEqual([power, left]);
  expect(generator.IsWorking).toBe(false);
});

test('it can be refuelled as long as the player has fuel', () => {
  const view = new GameElectricityView(generatorWith({ Power: 100, IsWorking: true }).generator);
  const areGrey = () => [view.btn_addFuel.disabled, view.btn_oneKeyAdd.disabled];
  expect(areGrey()).toEqual([true, true]);
  PackageManager.AddItem([new ItemData(ItemId.FuelCan, 1)]);
  engine.step();
  expect(areGrey()).toEqual([false, false]);
  view.destroy();
});

test('it burns a unit a second, of play alone, whatever the clock of the device does', () => {
  vi.useFakeTimers();
  const { generator, building } = generatorWith(null);
  const powers = [0, 500, 500, HOUR, -HOUR, 1000].map((passed) => {
    vi.setSystemTime(Date.now() + passed);
    building.onUpdate();
    return generator.Power;
  });
  expect(powers).toEqual([35999, 35999, 35998, 35997, 35997, 35996]);
});

test('turned on or off, it is found so after a restart', () => {
  const { generator, building } = generatorWith({ Power: 500, IsWorking: true });
  generator.endWork();
  expect(building.Info.ComponentData).toEqual({ Power: 500, IsWorking: false });
  generator.startWork();
  expect(building.Info.ComponentData).toEqual({ Power: 500, IsWorking: true });
});

test('it gives power until it is dry, turned off or gone; fuel alone does not start it', () => {
  vi.useFakeTimers();
  const { generator, building, system } = generatorWith({ Power: 1, IsWorking: true });
  const running = () => PlayerAttribute.EngineWorking;
  const states = [running()];
  for (let second = 0; second < 3; second++) {
    vi.setSystemTime(Date.now() + 1000);
    building.onUpdate();
    states.push(running());
  }
  PackageManager.AddItem([new ItemData(ItemId.FuelCan, 1)]);
  generator.OnSupplementElectricity();
  states.push(running());
  generator.startWork();
  states.push(running());
  system.PlayerRemoveBuiding(building);
  states.push(running());
  expect(states).toEqual([1, 1, 0, 0, 0, 1, 0]);
});
