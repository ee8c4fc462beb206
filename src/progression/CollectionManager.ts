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

  /** A set is complete, and its reward waits. */
  static JudgeCollection(): boolean {
    const { CollectionItemArray, CollectionArray } = CollectionManager;
    return CollectionArray.some((taken, set) => !taken && CollectionItemArray[set].every((isRead) => isRead));
  }
}
