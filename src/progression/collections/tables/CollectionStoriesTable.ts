/*
 * Flattens the sets into one row for each page, so that a page can be found by its item id alone.
 * Stories go by set and page position, sources by set position: all must keep the same order.
 */
import { CollectionStories } from './CollectionStories';
import { CollectionTable } from './CollectionTable';

/** A page to be found. */
export interface CollectionStoryInfo {
  ItemId: number;
  Name: string;
  Stories: string;
  /** Where it is found. */
  GetUrl: string;
}

/** By set. */
const SOURCES = ['抓取漂浮物', '遗迹宝箱', '击败遗迹精英', '太空商人', '击败遗迹怪物', '驱赶入侵的怪物'];

/**
 * Item 3012 is the second page of the second set: its name ends in -2, and its source is the
 * second one.
 */
export const CollectionStoriesTable: CollectionStoryInfo[] = CollectionTable.flatMap(({ Name, ItemId }, set) =>
  ItemId.map((id, page) => ({
    ItemId: id,
    Name: `${Name}-${page + 1}`,
    Stories: CollectionStories[set][page],
    GetUrl: SOURCES[set],
  })),
);
