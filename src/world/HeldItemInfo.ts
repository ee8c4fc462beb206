import type { ItemType } from '../base/ItemType';

/** The thing in the player's hand: a cell of the hot bar, or a record of its own for the grab tool. */
export interface HeldItemInfo {
  Itemid: number | null;
  Num: number | null;
  /** Wear is written here; -1 never wears. */
  Durability: number | null;
  /** Only what has a type wears out. */
  Type?: ItemType | null;
}
