import { expect, test } from 'vitest';
import { ItemType } from '../../base/ItemType';
import { CollectionTable } from '../../progression/collections/tables/CollectionTable';
import { SkinTable } from '../../progression/skins/tables/SkinTable';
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

/** All tables of the game, by their names. */
const tables = Object.values(
  import.meta.glob<object>(['/src/**/tables/*.ts', '!**/*.test.ts', '!**/MainSaveFields.ts'], { eager: true }),
).flatMap((module): [string, unknown][] => Object.entries(module));

test('whatever a table of the game names is in the item table', () => {
  const others = tables.filter(([name]) => name !== 'ItemTable');
  const named = new Set(stackedIds(others));
  expect(named.size).toBeGreaterThan(150);
  expect([...named].filter((id) => !find(id))).toEqual([]);
});

test('every building, skin fragment and collection page is an item', () => {
  const placeable = BuildingsCfgList.filter((row) => row.BuildType !== undefined).map((row) => row.Id);
  const fragments = SkinTable.map((row) => row.FragmentId);
  const pages = CollectionTable.flatMap((row) => row.ItemId);
  const others = (ids: number[], type: ItemType) => ids.filter((id) => find(id)?.Type !== type);
  expect(others(placeable, ItemType.Buiding)).toEqual([]);
  expect(others(fragments, ItemType.Fragment)).toEqual([]);
  expect(others(pages, ItemType.Collision)).toEqual([]);
});

test('ids and pictures are unique', () => {
  const twice = (list: unknown[]) => list.filter((one, index) => list.indexOf(one) !== index);
  expect(twice(ItemTables.map((row) => row.Icon))).toEqual([]);
  const idsOf = (rows: unknown) =>
    Array.isArray(rows) ? rows.flatMap((row: { Id?: number; id?: number }) => row.Id ?? row.id ?? []) : [];
  const repeated = tables.flatMap(([name, rows]) => twice(idsOf(rows)).map((id) => `${name}: ${id}`));
  // The areas that nobody can reach yet share an id, and an old row of the sword has the grenade's.
  expect(new Set(repeated)).toEqual(new Set(['SpaceAreaTable: 8001', 'WeaponTable: 5025']));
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
