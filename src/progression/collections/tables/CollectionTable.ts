import type { ItemData } from '../../../core/ItemData';
import { item } from '../../../core/tables/items';

/** A set of pages. */
export interface CollectionInfo {
  Id: number;
  Name: string;
  Reward: ItemData;
  /** The items of its pages, in order. */
  ItemId: number[];
}

/** A save knows sets, and the pages of a set, by their place alone: new ones go to the end. */
// biome-ignore format: a row a line
export const CollectionTable: CollectionInfo[] = [
  { Id: 1, Name: '小鹿的日记I', Reward: item(9527, 500), ItemId: [3001, 3002, 3003, 3004, 3005, 3006] },
  { Id: 2, Name: '小鹿的日记II', Reward: item(9527, 500), ItemId: [3011, 3012, 3013, 3014, 3015] },
  { Id: 3, Name: '小鹿的日记III', Reward: item(9527, 500), ItemId: [3021, 3022, 3023, 3024, 3025] },
  { Id: 4, Name: '来自虚空', Reward: item(9527, 500), ItemId: [3031, 3032, 3033, 3034, 3035] },
  { Id: 5, Name: 'SR小队39日志', Reward: item(9527, 500), ItemId: [3041, 3042, 3043, 3044, 3045, 3046] },
  { Id: 6, Name: 'Tovi大陆', Reward: item(9527, 500), ItemId: [3051, 3052, 3053, 3054, 3055, 3056, 3057] },
];
