import type { ItemType } from '../base/ItemType';
import type { TimelinessType } from '../base/TimelinessType';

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

  static emptyCells(count: number): ItemSlotInfo[] {
    return Array.from({ length: count }, (_, index) => new ItemSlotInfo(index));
  }
}
