import type { ItemData } from '../../core/ItemData';
import { items } from '../../core/tables/items';

export interface RankRewardInfo {
  StartNo: number;
  EndNo: number;
  Reward: readonly ItemData[];
}

/** What the best of a season get, by their places. */
// biome-ignore format: a row a line
export const RankRewardTable: readonly RankRewardInfo[] = [
  { StartNo: 1, EndNo: 1, Reward: items([2321, 1], [2322, 2], [2319, 1], [2317, 1], [2320, 20]) },
  { StartNo: 2, EndNo: 2, Reward: items([2322, 1], [2319, 1], [2316, 1], [2320, 10]) },
  { StartNo: 3, EndNo: 3, Reward: items([2322, 1], [2318, 1], [2316, 1], [2320, 5]) },
  { StartNo: 4, EndNo: 10, Reward: items([2322, 1], [2316, 1], [2320, 5]) },
  { StartNo: 11, EndNo: 30, Reward: items([2320, 5], [9527, 50]) },
  { StartNo: 31, EndNo: 100, Reward: items([9527, 50]) },
];
