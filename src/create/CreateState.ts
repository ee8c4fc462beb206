import type { ItemSlotInfo } from '../core/ItemSlotInfo';
import type { CreateActionType } from './tables/CreateActionType';
import { CreateItemTable } from './tables/CreateItemTable';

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

  /** Gifts a day, and how many seconds each waits. */
  static readonly OutNum = 3;
  static readonly GiftTime = 1800;
  /** Which of the player's maps is played, from 0. */
  static CreateMapIndex = 0;

  // What was paid for is assigned anew, which saves it at once.

  static AddMapAdNum(map: number) {
    CreateState.CreateMapAdNum = CreateState.CreateMapAdNum.map((count, i) => (i === map ? count + 1 : count));
  }

  static UnlockMap(map: number) {
    CreateState.CreateMapUnlock = CreateState.CreateMapUnlock.map((unlocked, i) => unlocked || i === map);
  }

  /** Blocks are placed by the hundred: they are saved with the map. */
  static AddAchievementNum(action: CreateActionType) {
    CreateState.SetAchievementNum(action, CreateState.GetAchievementNum(action) + 1);
  }

  static GetAchievementNum(action: CreateActionType): number {
    return CreateState.CreateAchievementNum[action - 1] ?? 0;
  }

  static SetAchievementNum(action: CreateActionType, count: number) {
    CreateState.CreateAchievementNum[action - 1] = count;
  }

  static AddAchievement(id: number) {
    if (!CreateState.AchievementIsFinish(id)) CreateState.CreateAchievement = [...CreateState.CreateAchievement, id];
  }

  static AchievementIsFinish(id: number): boolean {
    return CreateState.CreateAchievement.includes(id);
  }

  /** Whether an entry of the catalogue can be placed. */
  static ItemIsUnlock(id: number): boolean {
    return CreateState.UnlcokBuildList.includes(id) || CreateItemTable.some((entry) => entry.Id === id && !entry.Lock);
  }

  static AddBuildUnlock(id: number) {
    if (!CreateState.UnlcokBuildList.includes(id)) CreateState.UnlcokBuildList = [...CreateState.UnlcokBuildList, id];
  }

  /** Videos watched towards a locked entry. */
  static GetLockItemPro(id: number): number {
    return CreateState.UnlockItemPro.find((entry) => entry.Id === id)?.Num ?? 0;
  }

  static AddLockItemPro(id: number) {
    const others = CreateState.UnlockItemPro.filter((entry) => entry.Id !== id);
    CreateState.UnlockItemPro = [...others, { Id: id, Num: CreateState.GetLockItemPro(id) + 1 }];
  }
}
