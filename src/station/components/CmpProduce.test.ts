/*
 * Tests benches through real buildings in a test station: the time products take, the shared count
 * of workers, what drops on removal, saving and loading, and the plants shown in beds. The helpers
 * start a bench's first recipe in its first free slot and then step chosen buildings frame by
 * frame. Worker count and engine power sit in PlayerAttribute, outside any bench, so tests have to
 * leave them as they found them.
 */
import { ItemId } from '../../core/tables/ItemId';
import '../../../tests/save';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { config, drops, makeStation, place } from '../../../tests/station';
import { PrefabPath } from '../../base/PrefabPath';
import { GameStorage } from '../../core/GameStorage';
import { LevelScene } from '../../core/LevelScene';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { addPrefab, Node3D } from '../../engine';
import { componentTable } from '../../game/tables/componentTable';
import type { BuildingEntity } from '../BuildingEntity';
import { BuildingUtil } from '../BuildingUtil';
import { ComponentFactory } from '../ComponentFactory';
import { HomeBuildingSave } from '../HomeBuildingSave';
import { CmpProduce } from './CmpProduce';

beforeEach(() => {
  ComponentFactory.Table = componentTable;
});
// The station goes first, so that its benches can give back their workers while the component
// table is still filled. The second test relies on a count that begins at 0.
afterEach(() => {
  LevelScene.Ins?.BuildingSys?.onUninit();
  ComponentFactory.Table = { byType: {}, byDefense: {} };
});

function bench(building: BuildingEntity): CmpProduce {
  if (!(building.mComponent instanceof CmpProduce)) throw new Error('No bench');
  return building.mComponent;
}

/** Begins its first recipe. */
function start(building: BuildingEntity) {
  // An open, empty slot is needed: without one GetProduceSlot answers -1, and StartCreate has no
  // slot to fill.
  const made = bench(building);
  made.StartCreate(made.Config.Items[0], made.GetProduceSlot());
}

function play(seconds: number, ...buildings: BuildingEntity[]) {
  // Sixty updates make one second, and only the buildings passed in get any time.
  for (let frame = 0; frame < seconds * 60; frame++) for (const building of buildings) building.onUpdate();
}

const left = (building: BuildingEntity) => bench(building).Slots.map((slot) => slot.GenResidueTime);

test('a product takes its time, less with every level, and none while nobody can work on it', () => {
  const system = makeStation([]);
  const workbench = place(system, ItemId.Workbench, 0, 0, 0);
  const lathe = place(system, ItemId.Lathe, 3, 0, 0);
  start(workbench);
  start(lathe);
  const whole = left(lathe);
  play(5, workbench, lathe);
  expect(left(workbench)).toEqual([expect.closeTo(15), 0, 0, 0]);
  // It waits for power.
  expect(left(lathe)).toEqual(whole);
  // Damage makes Update return before it advances the slots, so the 15 seconds stay.
  workbench.Info.Damage = true;
  play(5, workbench);
  expect(left(workbench)[0]).toBeCloseTo(15);
  workbench.Info.Damage = false;
  bench(workbench).UpgradeProduction();
  bench(workbench).OpenSlot(1);
  start(workbench);
  // The upgrade leaves the running product at 15 seconds. The new one takes 3 percent less than
  // 20, which is 19.4.
  expect(left(workbench)).toEqual([expect.closeTo(15), expect.closeTo(19.4), 0, 0]);
  PlayerAttribute.EngineWorking = 1;
  // Slightly more than the 15 seconds left, so that rounding over hundreds of frames cannot leave
  // a remainder. The first slot is held at 0 and the second falls from 19.4 to 4.3.
  play(15.1, workbench, lathe);
  PlayerAttribute.EngineWorking = 0;
  expect(left(workbench)).toEqual([0, expect.closeTo(4.3), 0, 0]);
  expect(left(lathe)[0]).toBeCloseTo(whole[0] - 15.1);
});

test('a bench takes one worker, and gives it back once', () => {
  const system = makeStation([]);
  const workbench = place(system, ItemId.Workbench, 0, 0, 0);
  const other = place(system, ItemId.Workbench, 3, 0, 0);
  const workers: number[] = [];
  const count = () => workers.push(PlayerAttribute.ProduceWorking);
  count();
  // The second start needs this slot, as only the first one is open in a new bench.
  bench(workbench).OpenSlot(1);
  start(workbench);
  start(workbench);
  start(other);
  count();
  bench(workbench).FinishSlot(0);
  count();
  bench(workbench).FinishSlot(1);
  bench(workbench).RevertSlot(0);
  count();
  system.PlayerRemoveBuiding(other);
  count();
  // Three products on two benches take 2 workers. Finishing slot 0 changes nothing while slot 1
  // still runs; once that is finished too, 1 is left, and removing the other bench gives 0.
  expect(workers).toEqual([0, 2, 2, 1, 0]);
});

test('a bench keeps no worker while it stands still, and its sign tells why', () => {
  const lathe = place(makeStation([]), ItemId.Lathe, 0, 0, 0);
  start(lathe);
  const states = [
    { power: 0, Damage: false },
    { power: 1, Damage: false },
    { power: 1, Damage: true },
  ].map(({ power, Damage }) => {
    PlayerAttribute.EngineWorking = power;
    lathe.Info.Damage = Damage;
    // One update is enough for the bench to take or give back its worker.
    lathe.onUpdate();
    return [PlayerAttribute.ProduceWorking, bench(lathe).lacksPower];
  });
  PlayerAttribute.EngineWorking = 0;
  // A damaged bench with power has no worker either, but its sign does not blame the power.
  expect(states).toEqual([
    [0, true],
    [1, false],
    [0, false],
  ]);
});

test('what is finished falls beside the bench that is taken down', () => {
  const system = makeStation([]);
  const workbench = place(system, ItemId.Workbench, 3, 0, 0);
  // Opened by video, so the slot does not count as paid for in gold and no gold is expected among
  // the drops.
  bench(workbench).OpenSlot(1, true);
  start(workbench);
  start(workbench);
  bench(workbench).FinishSlot(0);
  const [{ ProductId, ProductNum }] = bench(workbench).Config.Items;
  system.PlayerRemoveBuiding(workbench);
  // The product still under way in slot 1 yields nothing; the finished one comes before the bench
  // itself.
  expect(drops).toEqual([
    [ProductId, ProductNum],
    [ItemId.Workbench, 1],
  ]);
});

test('a product under way is stored when it begins, and goes on from there in the next run', async () => {
  const infos = () => HomeBuildingSave.BuildingSave;
  const system = makeStation();
  start(place(system, ItemId.Workbench, 2, 1, 1));
  // Lets work that is waiting in the microtask queue run before the save is read back.
  await Promise.resolve();
  GameStorage.Load();
  const stored = infos().at(-1);
  expect(stored?.ComponentData).toMatchObject({ Level: 1, Exp: 1, Slots: [{ GenResidueTime: 20 }, {}, {}, {}] });
  system.onUninit();
  const again = makeStation(stored && [stored]);
  // The old station was taken down, so this worker was taken by the loaded slot when
  // LoadDataCompeled ran.
  expect(PlayerAttribute.ProduceWorking).toBe(1);
  play(5, ...again.mBuildingData.Buildings);
  expect(left(again.mBuildingData.Buildings[0])[0]).toBeCloseTo(15);
});

test('a bench whose slots were lost has new ones', () => {
  const info = {
    ...BuildingUtil.CreateBuildingInfo(config(ItemId.Workbench), { x: 0, y: 0, z: 0 }),
    ComponentData: {},
  };
  const [building] = makeStation([info]).mBuildingData.Buildings;
  expect(bench(building).Slots.map(({ IsLock }) => IsLock)).toEqual([true, false, false, false]);
});

test('what grows in a bed is to be seen there, slot by slot, while the bed is', () => {
  const system = makeStation([]);
  // Registered beforehand, because show puts up nothing when the pool has no model of that name.
  for (const name of ['Flowers_01', 'stage0', 'stage2']) addPrefab(PrefabPath(name), new Node3D(name));
  const plants = () =>
    [...(LevelScene.Ins?.mScene?.branch() ?? [])].flatMap(({ name, position: { y }, eulerY }) =>
      /Flowers|stage/.test(name) ? [[name, y, Math.round(eulerY)]] : [],
    );
  const tree = place(system, ItemId.PottedTree, 5, 0, 0);
  bench(tree).OpenSlot(1);
  start(tree);
  start(tree);
  bench(tree).FinishSlot(0);
  // Slot 1 has only begun and shows stage0 at a quarter turn; slot 0 is finished and shows stage2
  // unturned. Both lists are sorted by name, since the order in the scene depends on which model
  // was added last.
  const grown = [
    ['stage0', 0, 90],
    ['stage2', 0, 0],
  ];
  expect(plants().sort()).toEqual(grown);
  tree.DisableDisplay();
  expect(plants()).toEqual([]);
  tree.EnableDisplay();
  expect(plants().sort()).toEqual(grown);
  bench(tree).RevertSlot(0);
  expect(plants()).toEqual([['stage0', 0, 90]]);
  system.PlayerRemoveBuiding(tree);
  expect(plants()).toEqual([]);
  const bed = place(system, ItemId.PlantBed, 3, 0, 0);
  start(bed);
  bench(bed).FinishSlot(0);
  // The height of 1 is the bed's plantHeight added to a building that stands at 0.
  expect(plants()).toEqual([['Flowers_01', 1, 0]]);
});
