import type { ItemSlotInfo } from '../ItemSlotInfo';

/** What a cell holds, without its place. */
export type CellContents = Omit<ItemSlotInfo, 'Id' | 'Index'>;

const contentsOf = ({ Id: _id, Index: _index, ...contents }: ItemSlotInfo): CellContents => contents;

export function emptyCell(cell: ItemSlotInfo) {
  const nothing: CellContents = {
    Itemid: null,
    Num: null,
    Type: null,
    Durability: null,
    Timeliness: null,
    DieTime: null,
    GetTime: null,
  };
  Object.assign(cell, nothing);
}

export function swapContents(a: ItemSlotInfo, b: ItemSlotInfo) {
  const contents = contentsOf(a);
  Object.assign(a, contentsOf(b));
  Object.assign(b, contents);
}

/** The smallest stack of an item, of equal ones the first. */
export function smallestStack(cells: readonly ItemSlotInfo[], itemId: number): ItemSlotInfo | undefined {
  const stacks = cells.filter((cell) => cell.Itemid === itemId);
  const least = Math.min(...stacks.map((cell) => cell.Num ?? 0));
  return stacks.find((cell) => (cell.Num ?? 0) === least);
}
