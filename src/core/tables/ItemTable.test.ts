import { expect, test } from 'vitest';
import { ItemType } from '../../base/ItemType';
import { CollectionTable } from '../../progression/tables/CollectionTable';
import { SkinTable } from '../../progression/tables/SkinTable';
import { BuildingsCfgList } from '../../station/tables/BuildingsCfgList';
import { WeaponConfig } from '../../world/WeaponConfig';
import { ItemConfig } from '../ItemConfig';

const { ItemTables } = ItemConfig;
const find = (id: number) => ItemConfig.GetItemConfigById(id);

const STACK_KEYS = ['Id', 'Num', 'Durability', 'Timeliness', 'DieTime'];

/** The ids of all stacks of items somewhere in a value. */
function stackedIds(value: unknown): number[] {
  if (typeof value !== 'object' || value === null) return [];
  const isStack = 'Id' in value && 'Num' in value && Object.keys(value).every((key) => STACK_KEYS.includes(key));
  return isStack ? [Number(value.Id)] : Object.values(value).flatMap(stackedIds);
}

test('whatever a table of the game names is in the item table', () => {
  const tables = import.meta.glob(
    ['/src/**/tables/*.ts', '!**/*.test.ts', '!**/ItemTable.ts', '!**/MainSaveFields.ts'],
    {
      eager: true,
    },
  );
  const named = new Set(stackedIds(Object.values(tables).map((module) => Object.values(module as object))));
  expect(named.size).toBeGreaterThan(150);
  expect([...named].filter((id) => !find(id))).toEqual([]);
});

test('every building, skin fragment and collection page is an item', () => {
  const typesOf = (ids: number[]) => [...new Set(ids.map((id) => find(id)?.Type))];
  const placeable = BuildingsCfgList.filter((row) => row.BuildType !== undefined);
  expect(typesOf(placeable.map((row) => row.Id))).toEqual([ItemType.Buiding]);
  expect(typesOf(SkinTable.map((row) => row.FragmentId))).toEqual([ItemType.Fragment]);
  expect(typesOf(CollectionTable.flatMap((row) => row.ItemId))).toEqual([ItemType.Collision]);
});

test('ids and pictures are unique', () => {
  const twice = (list: unknown[]) => list.filter((one, index) => list.indexOf(one) !== index);
  expect(twice(ItemTables.map((row) => row.Id))).toEqual([]);
  expect(twice(ItemTables.map((row) => row.Icon))).toEqual([]);
});

test('weapons and armour can do what they say', () => {
  for (const { Id, Type, WeaponId, Des2, Durability, EquipSlot, StackedNum } of ItemTables) {
    if (Type === ItemType.ReductionEquip) expect([Id, Durability > 0, StackedNum]).toEqual([Id, true, 1]);
    if (EquipSlot > 0 && Type !== ItemType.Material) expect([Id, StackedNum]).toEqual([Id, 1]);
    if (Type !== ItemType.Weapon) continue;
    const weapon = WeaponConfig.GetWeaponById(WeaponId);
    expect([Id, weapon]).not.toEqual([Id, undefined]);
    if (Des2) expect([Id, Des2]).toEqual([Id, `攻击力 ${weapon?.Damage}`]);
  }
  expect(find(2406)?.WeaponId).toBe(5028);
});

test('grab tools, trades and short lists', () => {
  expect([2999, 2997, 2001, null].map(ItemConfig.IsBiuJet)).toEqual([1, 2, 0, 0]);
  expect(ItemConfig.GetNpcItem(1, 31)).toMatchObject({ item: { Id: 2034, Num: 1 }, need: { Id: 2008, Num: 20 } });
  expect(ItemConfig.GetNpcItem(1, 61)).toEqual(ItemConfig.GetNpcItem(1, 30));
  expect(ItemConfig.GetNpcItem(1, 72)).toMatchObject({ item: { Id: 8010, Num: 5 }, need: null });
  expect([ItemConfig.GetNpcItem(1, 73), ItemConfig.GetNpc(2)]).toEqual([undefined, undefined]);
  expect(ItemConfig.Exchange1(ItemConfig.Exchange2([[2002, 3]]))).toEqual([[2002, 3]]);
});
