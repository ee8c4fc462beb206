import type { ItemData } from '../../../core/ItemData';
import { items } from '../../../core/tables/items';

export interface OnlineAward {
  /** Seconds played today, as its only entry. */
  Times: [number];
  Items: ItemData[];
}

/** A save knows them by their place alone: new ones go to the end. */
// biome-ignore format: a row a line
export const OnlineAwardsTable: OnlineAward[] = [
  { Times: [180], Items: items([2002, 2], [2119, 2]) },
  { Times: [600], Items: items([2003, 15], [9527, 50]) },
  { Times: [1200], Items: items([2004, 20], [1101, 20], [9527, 75]) },
  { Times: [1800], Items: items([2203, 1], [2202, 1], [9527, 100]) },
];
