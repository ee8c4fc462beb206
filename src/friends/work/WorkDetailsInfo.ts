import type { ItemData } from '../../core/ItemData';

/** An entry of a friend-work building's log. */
export interface WorkDetailsInfo {
  /** ms since the epoch. */
  Time: number;
  /** The friend at work. */
  Name: string;
  Des: string;
  Item: ItemData[];
}
