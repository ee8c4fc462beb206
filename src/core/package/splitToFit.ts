import { HotBarSize } from '../../base/HotBarSize';
import { ItemConfig } from '../ItemConfig';
import { ItemData } from '../ItemData';
import { PackageCells } from './PackageCells';
import { PackageState } from './PackageState';

/** The cells of a player whose backpack was never extended. */
const CELLS = HotBarSize + PackageState.PackageNumInit;

/** The parts of a gift, each small enough for any player who makes room for it. */
export function splitToFit(gift: readonly ItemData[]): ItemData[][] {
  const parts: ItemData[][] = [[]];
  let free = CELLS;
  for (const item of gift) {
    const row = PackageCells.isCounted(item.Id) ? undefined : ItemConfig.GetItemConfigById(item.Id);
    // A damaged machine may hold any number.
    let rest = row ? Math.min(item.Num, ItemData.Most) : item.Num;
    while (row && rest > free * row.StackedNum) {
      const Num = free * row.StackedNum;
      if (Num > 0) parts[parts.length - 1].push({ ...item, Num });
      rest -= Num;
      parts.push([]);
      free = CELLS;
    }
    parts[parts.length - 1].push({ ...item, Num: rest });
    if (row) free -= Math.ceil(rest / row.StackedNum);
  }
  return parts;
}
