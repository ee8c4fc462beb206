/** The pages that the player collects, set by set. */
export class CollectionManager {
  /** By set and page: the page was read. */
  declare static CollectionItemArray: boolean[][];
  /** By set: the reward was taken. */
  declare static CollectionArray: boolean[];
}
