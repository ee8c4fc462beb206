import type { ItemData } from '../../../core/ItemData';
import { items } from '../../../core/tables/items';

/** What a level brings. */
export interface LevelConfigInfo {
  lv: number;
  BaseReward: ItemData[];
  /** For a video. */
  ExtraReward: ItemData[];
}

// biome-ignore format: a row a line
export const LevelRewardTable: LevelConfigInfo[] = [
  { lv: 1, BaseReward: items([2002, 2]), ExtraReward: items([2002, 5], [2124, 5]) },
  { lv: 2, BaseReward: items([2119, 2]), ExtraReward: items([2203, 1]) },
  { lv: 3, BaseReward: items([2002, 4]), ExtraReward: items([2002, 5], [2124, 5]) },
  { lv: 4, BaseReward: items([2119, 4]), ExtraReward: items([2201, 1]) },
  { lv: 5, BaseReward: items([2203, 1]), ExtraReward: items([2301, 1], [2302, 1]) },
  { lv: 6, BaseReward: items([2030, 5]), ExtraReward: items([2303, 1], [2304, 1]) },
  { lv: 7, BaseReward: items([2124, 4]), ExtraReward: items([2157, 5], [2121, 5]) },
  { lv: 8, BaseReward: items([2002, 6]), ExtraReward: items([2204, 1]) },
  { lv: 9, BaseReward: items([2125, 2]), ExtraReward: items([2315, 1]) },
  { lv: 10, BaseReward: items([2125, 4]), ExtraReward: items([2305, 1]) },
  { lv: 11, BaseReward: items([2125, 4]), ExtraReward: items([2306, 1], [2307, 1]) },
  { lv: 12, BaseReward: items([2140, 2]), ExtraReward: items([2308, 1], [2309, 1]) },
  { lv: 13, BaseReward: items([2140, 3]), ExtraReward: items([2315, 2]) },
  { lv: 14, BaseReward: items([2140, 4]), ExtraReward: items([2212, 1]) },
  { lv: 15, BaseReward: items([2315, 1]), ExtraReward: items([2158, 5], [2122, 5]) },
  { lv: 16, BaseReward: items([2125, 4]), ExtraReward: items([2207, 1], [2208, 1]) },
  { lv: 17, BaseReward: items([2140, 2]), ExtraReward: items([2305, 1]) },
  { lv: 18, BaseReward: items([2140, 3]), ExtraReward: items([2306, 1], [2307, 1]) },
  { lv: 19, BaseReward: items([2140, 4]), ExtraReward: items([2308, 1], [2309, 1]) },
  { lv: 20, BaseReward: items([2315, 1]), ExtraReward: items([2217, 1]) },
];
