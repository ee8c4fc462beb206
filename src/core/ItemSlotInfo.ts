import { type Check, check } from '../base/check';
import type { ItemType } from '../base/ItemType';
import type { TimelinessType } from '../base/TimelinessType';

const contents = check.record(
  { Itemid: check.whole(), Num: check.whole(1) },
  {
    Type: check.whole(),
    Durability: check.number,
    Timeliness: check.whole(),
    DieTime: check.number,
    GetTime: check.number,
  },
);

/** One cell of the backpack, the hot bar, the equipment, a locker or a create-mode bag. */
export class ItemSlotInfo {
  Id: number;
  /** The item held; null exactly when the cell is empty. */
  Itemid: number | null = null;
  Num: number | null = null;
  Type: ItemType | null = null;
  Durability: number | null = null;
  Timeliness: TimelinessType | null = null;
  DieTime: number | null = null;
  /** Time of pick-up, on the `GameClock`. */
  GetTime: number | null = null;

  constructor(public Index: number) {
    this.Id = Index + 1;
  }

  /** Stored cells: each keeps its place, and is empty when nobody can tell what it holds. */
  static readonly checkCells: Check<ItemSlotInfo[]> = (cells) =>
    Array.isArray(cells)
      ? cells.map((cell, index) => Object.assign(new ItemSlotInfo(index), contents(cell)))
      : undefined;

  static emptyCells(count: number): ItemSlotInfo[] {
    return Array.from({ length: count }, (_, index) => new ItemSlotInfo(index));
  }
}
