import type { ItemData } from '../../../core/ItemData';
import { ItemId } from '../../../core/tables/ItemId';
import { items } from '../../../core/tables/items';

/** What opens once the day has brought enough activity points. */
export interface ActivityChestInfo {
  Id: number;
  ActivePoint: number;
  RewardItems: ItemData[];
}

// biome-ignore format: a row a line
export const ActivityChestTable: ActivityChestInfo[] = [
  { Id: 1, ActivePoint: 40, RewardItems: items([ItemId.Gold, 10], [2007, 3]) },
  { Id: 2, ActivePoint: 70, RewardItems: items([ItemId.Gold, 20], [2029, 3]) },
  { Id: 3, ActivePoint: 90, RewardItems: items([ItemId.Gold, 30], [2002, 4], [2998, 1]) },
];
