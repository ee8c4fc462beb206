import { ItemId } from '../core/tables/ItemId';
import '../../tests/save';
import { expect, test, vi } from 'vitest';
import { config, drops, makeStation, place } from '../../tests/station';
import { EventCenter } from '../base/EventCenter';
import { SceneType } from '../base/SceneType';
import { GameStorage } from '../core/GameStorage';
import { ItemData } from '../core/ItemData';
import { LevelScene } from '../core/LevelScene';
import { Vector3 } from '../engine';
import { AttackerType } from './AttackerType';
import { BuildingComponent } from './BuildingComponent';
import type { BuildingEntity } from './BuildingEntity';
import { BuildingSystem } from './BuildingSystem';
import { BuildingUtil } from './BuildingUtil';
import { ComponentFactory } from './ComponentFactory';
import { HomeBuildingSave } from './HomeBuildingSave';
import { prosperityOf } from './prosperityOf';
import { BuildingType } from './tables/BuildingType';

const record = (id: number, x: number, y: number, z: number) =>
  BuildingUtil.CreateBuildingInfo(config(id), { x, y, z });
const row = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => record(1101, from + i, 0, 0));
const columns = (system: BuildingSystem, has: (building: BuildingEntity) => boolean) =>
  system.mBuildingData.Buildings.filter(has).map(({ position }) => position.x);

test('a new player wakes up on a station of 78 buildings', () => {
  const system = makeStation();
  const { Buildings, BuildingBorder } = system.mBuildingData;
  expect([1101, 1007, 1006, 1212].map((id) => system.getBuildingCountByConfigID(id))).toEqual([52, 24, 1, 1]);
  expect(Buildings.filter(({ Info }) => Info.Level === 0).map(({ Config }) => Config.Id)).toEqual([1212]);
  expect(Buildings.map(({ Info }) => Info.OnlyId)).toEqual(Array.from({ length: 78 }, (_, i) => i));
  expect([0, 1].map((i) => Buildings[i].Config.Id)).toEqual([1006, 1212]);
  expect(system.FindBuildingByGrid({ x: 2, y: 1, z: -5 })?.Info.OnlyId).toBe(44);
  expect(Buildings.reduce((sum, { Info }) => sum + prosperityOf(Info), 0)).toBe(62);
  expect(BuildingBorder).toEqual({ xMin: -5.5, xMax: 5.5, yMin: 0, yMax: 4, zMin: -6.5, zMax: 6.5 });
});

test('the grid and its ground grow toward a far building', () => {
  const system = makeStation();
  const extended = vi.fn();
  EventCenter.Ins.on(EventCenter.kBuildingGroupExtend, extended, extended);
  place(system, 1101, 0, 0, -12);
  const { CenterX, CenterZ, Width } = system.mBuildingData.BuildingGroupRoot;
  expect([Width, CenterX, CenterZ]).toEqual([32, -8, -8]);
  expect(extended).toHaveBeenCalledOnce();
  expect(system.mGround?.position.toArray()).toEqual([-8, 0, -8]);
  expect(system.mGround?.collider?.shape).toMatchObject({ size: [40, 1.9, 40], isTrigger: true });
});

test('models and colliders are there near the player only, wherever a block was placed', () => {
  const system = makeStation(row(-60, 60), SceneType.Create);
  const shown = () => columns(system, (building) => building.isShow);
  const solid = () => columns(system, (building) => building.Collider?.enabled === true);
  const span = (list: number[]) => [Math.min(...list), Math.max(...list), list.length];
  expect(span(shown())).toEqual([-31, 31, 63]);
  expect(span(solid())).toEqual([-7, 6, 14]);
  system.onUpdate(new Vector3(20.4, 3, 0));
  expect([span(shown()), span(solid())]).toEqual([
    [-11, 51, 63],
    [13, 26, 14],
  ]);
  place(system, 1101, -70, 0, 0);
  place(system, 1101, 20, 2, 0);
  expect(shown()).toContain(-70);
  for (const x of [21, 60, -20, 0]) system.onUpdate(new Vector3(x, 3, 0));
  expect([span(shown()), span(solid())]).toEqual([
    [-31, 31, 64],
    [-7, 6, 14],
  ]);
});

test('records of buildings that a later version may know are left out, and kept', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const infos = [record(1101, 0, 0, 0), { ...record(1101, 1, 0, 0), ConfigID: 4 }, record(1101, 2, 0, 0)];
  const system = makeStation(infos);
  expect(columns(system, () => true)).toEqual([0, 2]);
  expect(infos).toHaveLength(3);
});

/** Counts its frames and takes itself away in the second one. */
class Visitor extends BuildingComponent {
  static frames: number[] = [];
  static farewells = 0;

  override Update() {
    const { x } = this.mBuilding.position;
    Visitor.frames.push(x);
    if (x === 3) LevelScene.Ins?.BuildingSys?.ForceRemoveBuilding(this.mBuilding);
  }

  override OnRemoved() {
    Visitor.farewells++;
    return [Object.assign(new ItemData(ItemId.Rock, 3), { Durability: 7 })];
  }
}

test('a building may leave while all are updated; being left behind is no farewell', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  ComponentFactory.Table = { byType: { [BuildingType.Locker]: Visitor }, byDefense: {} };
  const system = makeStation([2, 3, 4, 5].map((x) => record(1207, x, 0, 0)));
  Visitor.frames = [];
  system.onUpdate(new Vector3());
  system.onUpdate(new Vector3());
  expect(Visitor.frames).toEqual([2, 3, 4, 5, 2, 4, 5]);

  const [first, second] = system.mBuildingData.Buildings;
  expect([system.PlayerRemoveBuiding(first), system.PlayerRemoveBuiding(first)]).toEqual([true, false]);
  expect(drops).toEqual([
    [2001, 3],
    [1207, 1],
  ]);
  second.hit(10_000, AttackerType.Enemy);
  expect(system.mBuildingData.Buildings).toHaveLength(1);
  system.onUninit();
  expect(Visitor.farewells).toBe(3);
});

test('what the station rests on stays, and so does the guide', () => {
  const system = makeStation();
  const fixed = [
    { x: -1, y: 1, z: 2 },
    { x: 4, y: 1, z: -5 },
    { x: 0, y: 0, z: 0 },
  ];
  for (const cell of fixed) {
    const building = system.FindBuildingByGrid(cell);
    expect(building && system.PlayerRemoveBuiding(building)).toBe(false);
  }
  expect(HomeBuildingSave.BuildingSave).toHaveLength(78);
});

test('what was built and taken down outlives a run that ends at once', async () => {
  const system = makeStation();
  place(system, 1101, 6, 0, 0);
  place(system, 1101, 7, 0, 0);
  const old = system.FindBuildingByGrid({ x: 2, y: 1, z: -5 });
  const fresh = system.FindBuildingByGrid({ x: 7, y: 0, z: 0 });
  for (const building of [old, fresh]) if (building) system.PlayerRemoveBuiding(building);
  await Promise.resolve();
  GameStorage.Load();
  const saved = HomeBuildingSave.BuildingSave;
  expect(saved).toHaveLength(78);
  expect(saved.at(-1)).toMatchObject({ ConfigID: ItemId.Block, Grid: { x: 6, y: 0, z: 0 }, OnlyId: 78 });
  GameStorage.Load();
  expect(HomeBuildingSave.BuildingSave).toHaveLength(78);
});

test("raiders go for what stands nearest to hand, and land out of the player's way", () => {
  const cells = [
    [1, 1],
    [0, 0],
    [8, 0],
    [8, 1],
  ];
  const system = makeStation(cells.map(([x, y]) => record(1101, x, y, 8)));
  const raider = new Vector3(0.2, 1.4, 8);
  const target = system.GetMonsterAttackBuilding(raider);
  expect(target?.position.toArray()).toEqual([1, 1, 8]);
  target?.hit(10_000, AttackerType.Oneself);
  expect(system.GetMonsterAttackBuilding(raider)?.position.toArray()).toEqual([0, 0, 8]);

  LevelScene.Ins?.mPlayerEntity?.position.set(0.5, 1, 8);
  expect(system.GetMonsterStandBuilding()?.position.toArray()).toEqual([8, 1, 8]);
  LevelScene.Ins?.mPlayerEntity?.position.set(4, 1, 8);
  for (const x of [0, 1]) place(system, 1101, x, 3, 8);
  // The merchant is two cells high.
  const roofs = new Set(
    Array.from({ length: 50 }, () => system.GetBusinessmanStandBuilding()?.position.toArray().join()),
  );
  expect(roofs).toEqual(new Set(['0,3,8', '1,3,8', '8,1,8']));
});

test('strangers land on a machine only where there is no plain block', () => {
  const workbenches = [6, 8].map((x) => record(1201, x, 0, 0));
  const lands = (system: BuildingSystem) =>
    new Set(Array.from({ length: 50 }, () => system.GetMonsterStandBuilding()?.Config.Id));
  expect(lands(makeStation([...workbenches, record(1101, 9, 0, 0)]))).toEqual(new Set([1101]));
  expect(lands(makeStation(workbenches))).toEqual(new Set([1201]));
});

test('nobody lands on the guide, whose place is higher than she is', () => {
  const system = makeStation([...row(0, 3), record(1903, 1, 1, 0), record(1101, 9, 0, 0)]);
  const roofs = Array.from({ length: 50 }, () => system.GetMonsterStandBuilding()?.Config.Id);
  expect(new Set(roofs)).toEqual(new Set([1101]));
});

test('a scene of its own kind has its own say in what may be removed', () => {
  class Closed extends BuildingSystem {
    override GetHitBuildingCanRemove() {
      return false;
    }
  }
  expect(makeStation(row(0, 3), SceneType.Challenge, Closed).GetMonsterStandBuilding()).toBeUndefined();
});
