import { EventCenter } from '../../base/EventCenter';
import type { ItemSlotInfo } from '../../core/ItemSlotInfo';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { CollectionStoriesTable, type CollectionStoryInfo } from './tables/CollectionStoriesTable';
import { CollectionTable } from './tables/CollectionTable';

/** The pages that the player collects, set by set. */
export class CollectionManager {
  /** By set and page: the page was read. */
  declare static CollectionItemArray: boolean[][];
  /** By set: the reward was taken. */
  declare static CollectionArray: boolean[];

  /** Makes room for sets and pages that came with a later build. */
  static CollectionRefresh() {
    const { CollectionItemArray, CollectionArray } = CollectionManager;
    for (const [index, { ItemId }] of CollectionTable.entries()) {
      CollectionItemArray[index] ??= [];
      CollectionArray[index] ??= false;
      for (let page = CollectionItemArray[index].length; page < ItemId.length; page++) {
        CollectionItemArray[index].push(false);
      }
    }
  }

  /** Reads a page out of a cell. One that is known already is used up, too. */
  static UsePage(cell: ItemSlotInfo) {
    const id = cell.Itemid;
    if (id === null) return;
    if (CollectionManager.GetCollectionItemAct(id)) GetSDK().ShowTips('该珍藏已激活');
    else {
      CollectionManager.CollectionPut(id);
      Screens.Open('CollectStoriesView', id);
    }
    PackageManager.ItemEmpty(cell);
    EventCenter.Ins.event(EventCenter.kGenUseItem, id);
    EventCenter.Ins.event(EventCenter.kLevelUIRefresh);
  }

  static CollectionPut(itemId: number) {
    const place = CollectionManager.place(itemId);
    if (place) CollectionManager.CollectionItemArray[place.set][place.page] = true;
  }

  static CollectionReceive(setId: number) {
    const set = CollectionTable.findIndex(({ Id }) => Id === setId);
    if (set >= 0) CollectionManager.CollectionArray[set] = true;
  }

  /** All pages of a set were read. */
  static GetCollectionItemActive(setIndex: number): boolean {
    return CollectionManager.CollectionItemArray[setIndex].every(Boolean);
  }

  /** How many were. */
  static GetCollectionItemActiveNum(setIndex: number): number {
    return CollectionManager.CollectionItemArray[setIndex].filter(Boolean).length;
  }

  /** A set is complete, and its reward waits. */
  static JudgeCollection(): boolean {
    return CollectionManager.CollectionArray.some(
      (isTaken, set) => !isTaken && CollectionManager.GetCollectionItemActive(set),
    );
  }

  static GetCollectionItem(itemId: number): CollectionStoryInfo | null {
    return CollectionStoriesTable.find(({ ItemId }) => ItemId === itemId) ?? null;
  }

  /** Whether a page was read; null for what is none. */
  static GetCollectionItemAct(itemId: number): boolean | null {
    const place = CollectionManager.place(itemId);
    if (place) return CollectionManager.CollectionItemArray[place.set][place.page];
    console.error('没有这个,', itemId);
    return null;
  }

  private static place(itemId: number): { set: number; page: number } | undefined {
    const set = CollectionTable.findIndex(({ ItemId }) => ItemId.includes(itemId));
    return set < 0 ? undefined : { set, page: CollectionTable[set].ItemId.indexOf(itemId) };
  }
}
