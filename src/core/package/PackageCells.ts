import { ItemType } from '../../base/ItemType';
import { TimelinessType } from '../../base/TimelinessType';
import { GameClock } from '../GameClock';
import { ItemConfig } from '../ItemConfig';
import type { ItemData } from '../ItemData';
import type { ItemSlotInfo } from '../ItemSlotInfo';
import { ItemId } from '../tables/ItemId';
import type { CellContents } from './cellContents';

/** A hot bar and a bag, which take a list of items whole or not at all. */
export class PackageCells {
  constructor(
    private readonly hotBar: ItemSlotInfo[],
    private readonly bag: ItemSlotInfo[],
  ) {}

  /** Gold, experience and skin fragments are counted, and never lie in a cell. */
  static isCounted(itemId: number): boolean {
    return (
      itemId === ItemId.Gold ||
      itemId === ItemId.Exp ||
      ItemConfig.GetItemConfigById(itemId)?.Type === ItemType.Fragment
    );
  }

  fits(list: readonly ItemData[]): boolean {
    const copy = (cells: ItemSlotInfo[]) => cells.map((cell) => ({ ...cell }));
    const trial = new PackageCells(copy(this.hotBar), copy(this.bag));
    return list.every((entry) => trial.place(entry));
  }

  add(list: readonly ItemData[]): boolean {
    if (!this.fits(list)) return false;
    for (const entry of list) this.place(entry);
    return true;
  }

  /** Tops up a stack before it opens a cell, and fills the hot bar before the bag. */
  private place(entry: ItemData): boolean {
    const row = ItemConfig.GetItemConfigById(entry.Id);
    if (!row || PackageCells.isCounted(entry.Id)) return true;
    for (let rest = entry.Num; rest > 0; ) {
      const cell = this.startedStack(entry, row.StackedNum) ?? this.firstEmpty();
      if (!cell) return false;
      const held = cell.Itemid === null ? 0 : (cell.Num ?? 0);
      const more = Math.min(rest, row.StackedNum - held);
      rest -= more;
      const contents: CellContents = {
        Itemid: entry.Id,
        Num: held + more,
        Type: row.Type,
        Durability: row.Durability,
        Timeliness: entry.Timeliness ?? TimelinessType.Forever,
        DieTime: entry.DieTime ?? null,
        GetTime: GameClock.GameTime,
      };
      Object.assign(cell, contents);
    }
    return true;
  }

  private startedStack({ Id, Timeliness }: ItemData, cap: number): ItemSlotInfo | undefined {
    const kept = Timeliness ?? TimelinessType.Forever;
    const takes = (cell: ItemSlotInfo) =>
      cell.Itemid === Id && (cell.Timeliness ?? TimelinessType.Forever) === kept && (cell.Num ?? 0) < cap;
    return this.hotBar.find(takes) ?? this.bag.find(takes);
  }

  private firstEmpty(): ItemSlotInfo | undefined {
    const isEmpty = (cell: ItemSlotInfo) => cell.Itemid === null;
    return this.hotBar.find(isEmpty) ?? this.bag.find(isEmpty);
  }
}
