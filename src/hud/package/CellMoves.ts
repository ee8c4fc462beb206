import type { ItemSlotInfo } from '../../core/ItemSlotInfo';
import { PackageManager } from '../../core/PackageManager';

/** What a tap on a cell led to. */
export type TapResult = 'chosen' | 'looked at' | 'dropped' | 'moved' | 'refused';

/** Moves things by two taps: the first chooses a cell, the second says where its content goes. */
export class CellMoves {
  private from: ItemSlotInfo[] = [];
  private cell: ItemSlotInfo | undefined;

  isChosen(cell: ItemSlotInfo): boolean {
    return cell === this.cell;
  }

  /** Whether what was chosen can go to a free cell. */
  hasRoom(free: ItemSlotInfo): boolean {
    const { cell } = this;
    return free.Itemid === null && cell !== undefined && cell.Itemid !== null && PackageManager.MayChange(cell, free);
  }

  drop() {
    this.cell = undefined;
  }

  tap(cells: ItemSlotInfo[], index: number): TapResult {
    const { from, cell } = this;
    const target = cells[index];
    this.drop();
    // The grab tool stays where it is.
    if (target === PackageManager.grabToolCell) return 'looked at';
    if (target === cell) return 'dropped';
    const areEmpty = cell?.Itemid === null && target.Itemid === null;
    // Of two empty places at hand the second is meant.
    if (!cell || (areEmpty && cells === from && cells === PackageManager.ItemArray)) {
      this.from = cells;
      this.cell = target;
      return 'chosen';
    }
    if (!PackageManager.MayChange(cell, target)) return 'refused';
    if (!areEmpty) PackageManager.ChangeDoubleItem(from, cells, from.indexOf(cell), index);
    return 'moved';
  }
}
