import type { ItemData } from '../../core/ItemData';
import { items } from '../../core/tables/items';

/** What a raider's chest may hold, by its level from 1: one of these lists. */
export const BoxRewardTable: readonly (readonly ItemData[])[][] = [
  [items([1101, 5], [2004, 5]), items([2004, 5], [2006, 5]), items([1101, 5], [2006, 5])],
  [items([9527, 20], [2124, 3]), items([2157, 5], [2124, 3]), items([9527, 20], [2157, 5])],
  [items([9527, 35], [2121, 3]), items([2158, 5], [2121, 3]), items([9527, 35], [2158, 5])],
  [
    items([9527, 50], [2123, 2], [2315, 1]),
    items([2166, 12], [2123, 2], [2315, 1]),
    items([9527, 50], [2166, 12], [2002, 10]),
    items([2123, 2], [2166, 12], [2002, 10]),
  ],
  [
    items([9527, 65], [2315, 1], [2159, 2], [2208, 1]),
    items([9527, 65], [2002, 10], [2159, 2], [2207, 1]),
    items([9527, 65], [2315, 1], [2158, 6], [2208, 1]),
    items([9527, 65], [2002, 10], [2158, 6], [2207, 1]),
  ],
];
