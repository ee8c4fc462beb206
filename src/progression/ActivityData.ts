import type { ItemData } from '../core/ItemData';
import type { ShopVideoInfo } from './ShopVideoInfo';
import type { TaskProgressInfo } from './TaskProgressInfo';

/** What the player has done in the running festival. */
export class ActivityData {
  declare static GetActivityDailyDays: number;
  declare static ActivitySignNow: string;
  declare static ShopVideoList: ShopVideoInfo[];
  declare static shopBuyNum: ItemData[];
  declare static mTaskProgressArray: TaskProgressInfo[];
  declare static ActiviWatchAdsCount: number;
  /** Today's task; without an `Id` until one is drawn. */
  declare static EveryTask: Omit<TaskProgressInfo, 'Id'> & { Id: number | null };
  declare static NianNum: number;
}
