import { expect, test } from 'vitest';
import { ActivityGoodTable } from '../../progression/festival/tables/ActivityGoodTable';
import { ActivityShopTable } from '../../progression/festival/tables/ActivityShopTable';
import { GoodTable } from '../../progression/shop/tables/GoodTable';
import { ShopTable } from '../../progression/shop/tables/ShopTable';
import { BuildingConfig } from '../../station/BuildingConfig';
import { ProductionConfig } from '../../station/ProductionConfig';
import { BuildingPageType } from '../../station/tables/BuildingPageType';
import { BulletConfig } from '../../world/combat/BulletConfig';
import { EnemyConfig } from '../../world/monsters/EnemyConfig';
import { EnemyLibrary } from '../../world/tables/EnemyLibrary';
import { EnemyTable } from '../../world/tables/EnemyTable';
import { WeaponTable } from '../../world/tables/WeaponTable';
import { WeaponConfig } from '../../world/WeaponConfig';

const { BuildingsCfgList, FirstDefaultBuildings } = BuildingConfig;

test('what one table names, the other has', () => {
  for (const { Id, GetItem, Page, ProductionID, Volume } of BuildingsCfgList) {
    if (ProductionID !== -1)
      expect(ProductionConfig.GetProductionConfigWithID(ProductionID), `production of building ${Id}`).toBeDefined();
    if (Page !== BuildingPageType.None) expect(GetItem, `what making building ${Id} gives`).toBeDefined();
    expect((Volume.x * Volume.z) % 2, `a middle cell of building ${Id}`).toBe(1);
  }
  for (const { buildingID } of [
    ...FirstDefaultBuildings,
    ...BuildingConfig.FriendBuildings,
    ...BuildingConfig.PvpBuildings,
  ])
    expect(BuildingConfig.GetBuildingConfigWithID(buildingID), `building ${buildingID}`).toBeDefined();
  for (const { BulletId } of [...WeaponTable, ...EnemyTable])
    if (BulletId && BulletId !== -1) expect(BulletConfig.getBulletCfg(BulletId), `bullet ${BulletId}`).toBeDefined();
  for (const { Enemy } of Object.values(EnemyLibrary).flat())
    for (const { EnemyId } of Enemy) expect(EnemyConfig.GetEnemy(EnemyId), `enemy ${EnemyId}`).toBeDefined();
  // Each good stands in a tab of its shop, and each tab holds nothing else.
  for (const [tabs, goods] of [
    [ShopTable, GoodTable],
    [ActivityShopTable, ActivityGoodTable],
  ] as const) {
    const shown = tabs.flatMap(({ GoodIdList }) => GoodIdList);
    const lost = goods.filter(({ Id }) => !shown.includes(Id));
    expect(lost.map(({ Id, GName }) => `${GName} ${Id} stands in no tab`)).toEqual([]);
    expect(shown.filter((id) => !goods.some(({ Id }) => Id === id))).toEqual([]);
  }
});

test('nothing is free by mistake', () => {
  const free = BuildingsCfgList.filter(({ Page, NeedItems }) => Page !== BuildingPageType.None && !NeedItems?.length);
  expect(free.map(({ Id }) => Id)).toEqual([]);
  expect(GoodTable.filter(({ Price }) => !(Price > 0)).map(({ Id }) => Id)).toEqual([]);
});

test('the first station is listed column by column, the step up to the rocket right after its block', () => {
  const cells = FirstDefaultBuildings.map(({ buildingID, grid }) => [buildingID, grid.x, grid.y, grid.z].join());
  expect(cells.slice(0, 4)).toEqual(['1006,-1,1,2', '1212,4,1,-5', '1101,-5,0,-2', '1101,-5,0,-1']);
  expect(cells[cells.indexOf('1101,2,0,-5') + 1]).toBe('1101,2,1,-5');
  expect(cells.filter((cell) => cell.startsWith('1007'))).toHaveLength(24);
});

test('repair times follow the production row, of further rockets too', () => {
  const times = [
    [1201, 1],
    [1201, 2],
    [1231, 3],
    [1207, 1],
    [1202, 2],
    [1230, 1],
  ].map(([id, level]) => BuildingConfig.GetBuildRepairTime(id, level));
  expect(times).toEqual([120, 210, 1200, 180, 10, 0]);
});

test('the cells of the rift portal are ordered by x, z and y', () => {
  const cells = BuildingConfig.GetPos_PVP();
  expect(cells).toHaveLength(18);
  expect(cells.slice(0, 2)).toEqual([
    { x: -1, y: 0, z: -13 },
    { x: -1, y: 1, z: -13 },
  ]);
});

test('the price and the gain of speeding up a slot', () => {
  const seconds = (list: number[], rule: (ms: number) => number) => list.map((one) => rule(one * 1000));
  expect(seconds([30, 33, 3630], ProductionConfig.GetSlotSpeedUpMakeNeedGold)).toEqual([5, 6, 1205]);
  const gains = seconds([400, 1200, 2400, 5400], ProductionConfig.GetSlotSpeedUpMakeLostTime);
  expect(gains.map((ms) => ms / 60000)).toEqual([400 / 60, 10, 20, 30]);
});

test('the grenade keeps its id, and the sword of the opening has one of its own', () => {
  expect(WeaponConfig.GetWeaponById(5025)).toMatchObject({ ItemId: 2320, Damage: 80 });
  expect(WeaponConfig.GetWeaponById(5028)).toMatchObject({ ItemId: 2406, Damage: 20, ModelName: 'Weapon11' });
  expect([5025, 5028, 5101].map(WeaponConfig.GetIsButtonControlWeapon)).toEqual([true, false, false]);
});
