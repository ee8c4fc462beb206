import type { ItemData } from '../../core/ItemData';
import { items } from '../../core/tables/items';

export interface OxygenShieldLevelInfo {
  Level: number;
  /** Radius in cells. */
  ShieldRange: number;
  /** The most air that it stores. */
  StorageLimits: number;
  /** Air that it loses each time. */
  DepletionRate: number;
  /** What the next level asks for. */
  UpgradeNeedPlayerLevel: number;
  NeedItems: ItemData[];
}

// biome-ignore format: a row a line
export const OxygenShieldLevelTable: OxygenShieldLevelInfo[] = [
  { Level: 1, ShieldRange: 10, StorageLimits: 100, DepletionRate: 1, UpgradeNeedPlayerLevel: 1, NeedItems: items([2001, 10], [2101, 5], [2034, 2]) },
  { Level: 2, ShieldRange: 12, StorageLimits: 150, DepletionRate: 1, UpgradeNeedPlayerLevel: 2, NeedItems: items([2001, 20], [2129, 3], [2018, 4]) },
  { Level: 3, ShieldRange: 14, StorageLimits: 200, DepletionRate: 1, UpgradeNeedPlayerLevel: 3, NeedItems: items([2001, 40], [2106, 8], [2010, 2]) },
  { Level: 4, ShieldRange: 16, StorageLimits: 250, DepletionRate: 1, UpgradeNeedPlayerLevel: 3, NeedItems: items([2001, 60], [2107, 4], [2020, 2]) },
  { Level: 5, ShieldRange: 18, StorageLimits: 300, DepletionRate: 1, UpgradeNeedPlayerLevel: 3, NeedItems: items([2001, 90], [2108, 4], [2012, 2]) },
  { Level: 6, ShieldRange: 20, StorageLimits: 350, DepletionRate: 1, UpgradeNeedPlayerLevel: 3, NeedItems: items([2001, 135], [2134, 6], [2130, 2]) },
  { Level: 7, ShieldRange: 22, StorageLimits: 400, DepletionRate: 1, UpgradeNeedPlayerLevel: 3, NeedItems: items([2001, 200], [2134, 12], [2130, 6]) },
  { Level: 8, ShieldRange: 24, StorageLimits: 500, DepletionRate: 1, UpgradeNeedPlayerLevel: 3, NeedItems: items([2001, 8]) },
];
