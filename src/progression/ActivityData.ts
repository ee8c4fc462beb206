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

  /** The festival opens, and ends but for its shop; local times. */
  static readonly StartDate = '2021-02-05 00:00:00';
  static readonly EndPartDate = '2021-02-18 23:59:50';

  static get StartPartActivity(): boolean {
    return Date.now() >= timeOf(ActivityData.StartDate) && Date.now() < timeOf(ActivityData.EndPartDate);
  }
}

const timeOf = (date: string) => new Date(date.replace(' ', 'T')).getTime();
