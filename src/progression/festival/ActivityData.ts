import { RandomArray } from '../../base/RandomArray';
import { GameData } from '../../core/GameData';
import { ItemData } from '../../core/ItemData';
import { TStr_Num } from '../../server/timeText';
import type { ShopVideoInfo } from '../shop/ShopVideoInfo';
import { TaskChain } from '../tasks/TaskChain';
import type { TaskProgressInfo } from '../tasks/TaskProgressInfo';
import type { TaskInfo } from '../tasks/tables/TaskTable';
import { TaskType } from '../tasks/tables/TaskType';
import { ActivityConfig } from './ActivityConfig';
import { FIRST_OF_FESTIVAL } from './tables/ActivityTaskTable';

const DAYS = 7;

type DrawnTask = Omit<TaskProgressInfo, 'Id'> & { Id: number | null };
const isDrawn = (task: DrawnTask): task is TaskProgressInfo => task.Id !== null;

/** What the player has done in the running festival. */
export class ActivityData {
  /** The `StartDate` of the festival in which all this was done. */
  declare static FestivalDate: string;
  /** Days signed of this week, and the day of the last one, as `GameData.getDay` writes it. */
  declare static GetActivityDailyDays: number;
  declare static ActivitySignNow: string;
  /** Today's claims by video. */
  declare static ShopVideoList: ShopVideoInfo[];
  /** How often each good was bought, in the whole festival. */
  declare static shopBuyNum: ItemData[];
  declare static mTaskProgressArray: TaskProgressInfo[];
  declare static ActiviWatchAdsCount: number;
  /** Today's task; without an `Id` until one is drawn. */
  declare static EveryTask: DrawnTask;
  /** How often the beast was beaten today, and how often it may be. */
  declare static NianNum: number;
  static readonly NianBoll = 1;

  /** The festival opens, ends but for its shop, and ends; local times. */
  static readonly StartDate: string = '2021-02-05 00:00:00';
  static readonly EndPartDate: string = '2021-02-18 23:59:50';
  static readonly EndDate: string = '2021-02-21 23:59:50';

  private static readonly festivalTasks = new TaskChain(
    ActivityConfig.Table,
    () => ActivityData.mTaskProgressArray,
    ({ Type }) => (Type === TaskType.WatchAds ? ActivityData.ActiviWatchAdsCount : undefined),
  );
  private static readonly taskOfTheDay = new TaskChain(ActivityConfig.EveryTaskTable, () =>
    [ActivityData.EveryTask].filter(isDrawn),
  );

  static get StartActivity(): boolean {
    return Date.now() >= TStr_Num(ActivityData.StartDate) && ActivityData.timeLeft > 0;
  }

  static get StartPartActivity(): boolean {
    return Date.now() >= TStr_Num(ActivityData.StartDate) && Date.now() < TStr_Num(ActivityData.EndPartDate);
  }

  /** ms until all is over. */
  static get timeLeft(): number {
    return TStr_Num(ActivityData.EndDate) - Date.now();
  }

  /** The first look at another festival: nothing that was done in the last one counts there. */
  static Begin() {
    if (ActivityData.FestivalDate === ActivityData.StartDate) return;
    ActivityData.FestivalDate = ActivityData.StartDate;
    ActivityData.GetActivityDailyDays = 0;
    ActivityData.ActivitySignNow = '0';
    ActivityData.ShopVideoList = [];
    ActivityData.shopBuyNum = [];
    ActivityData.mTaskProgressArray = [];
    ActivityData.ActiviWatchAdsCount = 0;
    ActivityData.EveryTask = { Id: null, CompleteNum: 0, IsGetAward: false };
    ActivityData.NianNum = 0;
  }

  /** The beast can still be challenged today. */
  static get isNian(): boolean {
    return ActivityData.NianNum < ActivityData.NianBoll;
  }

  // Signing in

  static get isSigned(): boolean {
    return Number(ActivityData.ActivitySignNow) >= Number(GameData.getDay());
  }

  /** Counts days, which begin anew after a week. */
  static set ActivityDailyDays(days: number) {
    const sum = ActivityData.GetActivityDailyDays + days;
    ActivityData.GetActivityDailyDays = sum >= DAYS ? 0 : sum;
  }

  // Tasks

  static readonly taskChains = [ActivityData.festivalTasks, ActivityData.taskOfTheDay];

  /** The chain that counts a task. */
  static chainOf({ Id }: TaskInfo): TaskChain {
    return Id < FIRST_OF_FESTIVAL ? ActivityData.taskOfTheDay : ActivityData.festivalTasks;
  }

  /** All that isn't rewarded yet: what is done first, then the task of the day. */
  static GetShowTaskList(): TaskInfo[] {
    const tasks = ActivityData.festivalTasks.current();
    const isDone = (task: TaskInfo) => ActivityData.festivalTasks.isComplete(task);
    const today = ActivityConfig.EveryTaskTable.filter(
      ({ Id }) => Id === ActivityData.EveryTask.Id && !ActivityData.EveryTask.IsGetAward,
    );
    return [...tasks.filter(isDone), ...today, ...tasks.filter((task) => !isDone(task))];
  }

  static get IsGetTaskReward(): boolean {
    return ActivityData.taskChains.some((chain) => chain.hasReward);
  }

  /** Draws the task of the day, once. */
  static GetEveryTask() {
    if (ActivityData.EveryTask.Id !== null) return;
    ActivityData.EveryTask.Id = RandomArray(ActivityConfig.EveryTaskTable)?.Id ?? null;
  }

  // The shop

  static getShopBuyNum(goodId: number): ItemData | null {
    return ActivityData.shopBuyNum.find(({ Id }) => Id === goodId) ?? null;
  }

  /** One more was bought. */
  static setShopBuyNum(goodId: number) {
    const bought = ActivityData.getShopBuyNum(goodId);
    if (!bought) {
      ActivityData.shopBuyNum.push(new ItemData(goodId, 1));
      return;
    }
    bought.Num++;
    const { Num: stock = Infinity } = ActivityConfig.GetGoodInfoById(goodId) ?? {};
    // What is sold out has no claims to wait for.
    if (bought.Num >= stock) ActivityData.ShopVideoList = ActivityData.ShopVideoList.filter(({ Id }) => Id !== goodId);
  }
}
