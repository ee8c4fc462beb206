import type { ItemSlotInfo } from '../core/ItemSlotInfo';

/** Videos watched toward a locked entry of the catalogue. */
export interface UnlockItemProInfo {
  Id: number;
  Num: number;
}

/** What the player has in create mode. */
export class CreateState {
  declare static GiftOutNum: number;
  declare static GiftId: number | null;
  /** ms since the epoch. */
  declare static GiftDisappearTime: number;
  declare static CreateMapUnlock: boolean[];
  declare static CreateMapAdNum: number[];
  declare static CreateItemArray: ItemSlotInfo[];
  declare static CreatePackageItemArray: ItemSlotInfo[];
  declare static CreateAchievement: number[];
  declare static CreateAchievementNum: number[];
  declare static UnlockItemPro: UnlockItemProInfo[];
  declare static UnlockItemList: number[];
  declare static UnlcokBuildList: number[];

  /** Which of the player's maps is played, from 0. */
  static CreateMapIndex = 0;
}
