import { type Check, check } from '../base/check';
import type { ItemType } from '../base/ItemType';
import { TimelinessType } from '../base/TimelinessType';

const contents = {
  Type: check.whole(),
  Durability: check.number,
  Timeliness: check.whole(TimelinessType.Forever, TimelinessType.Duplicate),
  DieTime: check.number,
  GetTime: check.number,
};
const stack = check.record({ Itemid: check.whole(), Num: check.or(check.whole(1), 1) }, contents);
const catalogueEntry = check.record({ Itemid: check.whole(), Num: check.orNull(check.whole(1)) }, contents);

/** Each cell keeps its place, and is empty when nobody can tell what it holds. */
const cellsOf =
  (content: Check<Partial<ItemSlotInfo>>): Check<ItemSlotInfo[]> =>
  (cells) =>
    Array.isArray(cells)
      ? cells.map((cell, index) => Object.assign(new ItemSlotInfo(index), content(cell)))
      : undefined;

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

  static readonly checkCells = cellsOf(stack);
  /** In create mode a cell may hold an entry of the catalogue, of which there is no end. */
  static readonly checkCreateCells = cellsOf(catalogueEntry);

  /** Adds the cells that are missing. */
  static fillUp(cells: ItemSlotInfo[], count: number): ItemSlotInfo[] {
    cells.push(...ItemSlotInfo.emptyCells(count).slice(cells.length));
    return cells;
  }

  static emptyCells(count: number): ItemSlotInfo[] {
    return Array.from({ length: count }, (_, index) => new ItemSlotInfo(index));
  }
}
