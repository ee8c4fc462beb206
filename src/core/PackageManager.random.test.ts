import { expect, test, vi } from 'vitest';
import { any, upTo } from '../../tests/chance';
import { loadSave } from '../../tests/save';
import { TimelinessType } from '../base/TimelinessType';
import { GameClock } from './GameClock';
import { GameStorage } from './GameStorage';
import { ItemConfig } from './ItemConfig';
import { ItemData } from './ItemData';
import type { ItemSlotInfo } from './ItemSlotInfo';
import { PackageManager } from './PackageManager';
import { PlayerAttribute } from './PlayerAttribute';

const ITEMS = [2002, 2004, 2124, 2203, 2220, 2301, 2305, 2310, 2311, 2313, 2315, 2317, 2319, 3001, 1101, 1201];
const ATTRIBUTES = {
  102: 'HeatResisting',
  104: 'Defense',
  105: 'AddAttack',
  109: 'HpMaxNum',
  113: 'Oxygen',
  114: 'JumpHight',
} as const;
const BASE: Record<string, number> = { HpMaxNum: 100 };

const allCells = () => [
  ...PackageManager.RoleArray,
  ...PackageManager.ItemArray,
  ...PackageManager.PackageAllItemArray,
];

function census(): Map<number, number> {
  const sums = new Map(ITEMS.map((id) => [id, 0]));
  for (const { Itemid, Num } of allCells()) {
    if (Itemid !== null) sums.set(Itemid, (sums.get(Itemid) ?? 0) + (Num ?? 0));
  }
  return sums;
}

/** Every operation answers how many units of which item came or went. */
type Change = [id: number, num: number][];

const operations: Record<string, () => Change> = {
  add() {
    const list = Array.from({ length: 1 + upTo(3) }, () => new ItemData(any(ITEMS), 1 + upTo(30)));
    const timeliness = any([TimelinessType.Forever, TimelinessType.Forever, TimelinessType.Time]);
    for (const entry of list) Object.assign(entry, { Timeliness: timeliness, DieTime: 1 + upTo(60) });
    const change: Change = list.map(({ Id, Num }) => [Id, Num]);
    return PackageManager.AddItem(list) ? change : [];
  },
  use() {
    const id = any(ITEMS);
    const num = Math.min(upTo(40), PackageManager.GetPackageItemById(id).Num);
    PackageManager.UseItem([new ItemData(id, num)]);
    return [[id, -num]];
  },
  move() {
    const arrays = [PackageManager.ItemArray, PackageManager.PackageAllItemArray];
    const [a, b] = [any(arrays), any(arrays)];
    PackageManager.ChangeDoubleItem(a, b, upTo(a.length), upTo(b.length));
    return [];
  },
  takeInHand() {
    const array = any([PackageManager.ItemArray, PackageManager.PackageAllItemArray]);
    const index = upTo(array.length);
    if (array[index].Itemid !== null) PackageManager.UseItemWithPackage(array, index);
    return [];
  },
  putOn() {
    const array = any([PackageManager.ItemArray, PackageManager.PackageAllItemArray]);
    PackageManager.UseEquipWithPackage(array, upTo(array.length));
    return [];
  },
  takeOff() {
    const index = PackageManager.PackageAllItemArray.findIndex((cell) => cell.Itemid === null);
    if (index >= 0) {
      PackageManager.ChangeDoubleItem(PackageManager.RoleArray, PackageManager.PackageAllItemArray, upTo(5), index);
    }
    return [];
  },
  sort() {
    PackageManager.Arrange(PackageManager.PackageAllItemArray);
    return [];
  },
  discard() {
    const cell = any(allCells().filter(({ Itemid }) => Itemid !== 2999));
    const change: Change = cell.Itemid === null ? [] : [[cell.Itemid, -(cell.Num ?? 0)]];
    PackageManager.ItemEmpty(cell, true);
    return change;
  },
  fight() {
    const worn = PackageManager.RoleArray.map(({ Itemid }) => Itemid);
    PackageManager.ReductionHurt(upTo(400));
    return worn.flatMap(
      (id, slot): Change => (id !== null && PackageManager.RoleArray[slot].Itemid === null ? [[id, -1]] : []),
    );
  },
  breathe() {
    const { Itemid, Durability } = PackageManager.RoleArray[3];
    if (Itemid === null) return [];
    const amount = Math.min(1 + upTo(100), Durability ?? 0);
    PlayerAttribute.addOxygen(-amount);
    return PackageManager.ReduceRoleDurability(4, amount) ? [[Itemid, -1]] : [];
  },
  expire() {
    GameClock.GameTime += upTo(5000);
    const isOver = ({ Itemid, Timeliness, GetTime, DieTime }: ItemSlotInfo) =>
      Itemid !== null &&
      Timeliness === TimelinessType.Time &&
      GameClock.GameTime - Number(GetTime) >= 1000 * Number(DieTime);
    const change = allCells()
      .filter(isOver)
      .map((cell): Change[number] => [cell.Itemid ?? 0, -1]);
    PackageManager.ItemTiming();
    return change;
  },
};

function saveAndLoad() {
  GameStorage.Save();
  GameStorage.Load();
}

/** What an attribute must be, by what is worn. */
function expected(type: number, name: string): number {
  let sum = BASE[name] ?? 0;
  for (const { Itemid, Durability } of PackageManager.RoleArray) {
    const effect = ItemConfig.GetItemConfigById(Itemid)?.EffectAttribute.find(({ Id }) => Id === type);
    if (effect) sum += Itemid === PlayerAttribute.OxygenItemId ? (Durability ?? 0) : effect.Num;
  }
  return sum;
}

/** What is wrong now, if anything. */
function faults(sums: Map<number, number>): string[] {
  const found: string[] = [];
  const now = census();
  for (const [id, num] of sums) if (now.get(id) !== num) found.push(`${now.get(id)} of ${id}, not ${num}`);
  for (const { Itemid, Num } of allCells()) {
    const most = ItemConfig.GetItemConfigById(Itemid)?.StackedNum ?? 0;
    if (Itemid !== null && !(Number(Num) > 0 && Number(Num) <= most)) found.push(`${Num} of ${Itemid} in a cell`);
  }
  for (const [type, name] of Object.entries(ATTRIBUTES)) {
    const wanted = expected(Number(type), name);
    if (PlayerAttribute[name] !== wanted) found.push(`${name} ${PlayerAttribute[name]}, not ${wanted}`);
  }
  return found;
}

test('no item is lost, doubled or made from nothing, and attributes follow what is worn', () => {
  vi.useFakeTimers({ now: Date.UTC(2030, 4, 1, 12) });
  loadSave();
  const happened = new Set<string>();
  const names = Object.keys(operations);
  for (let step = 0; step < 10_000; step++) {
    const name = any(names);
    const sums = census();
    const change = operations[name]();
    if (change.length > 0) happened.add(name);
    for (const [id, num] of change) sums.set(id, (sums.get(id) ?? 0) + num);
    if (step % 100 === 0) saveAndLoad();
    const found = faults(sums);
    if (found.length > 0) expect([step, name, found]).toEqual([step, name, []]);
  }
  expect([...happened].sort()).toEqual(['add', 'breathe', 'discard', 'expire', 'fight', 'use']);
  vi.useRealTimers();
});
