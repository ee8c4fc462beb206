import type { EDTaskProgressInfo, TaskProgressInfo } from './TaskProgressInfo';

export class TaskManager {
  /** Main tasks. */
  declare static nTaskProgressList: TaskProgressInfo[];
  /** Achievements and the tasks for watching videos. */
  declare static mTaskProgressList: TaskProgressInfo[];
  declare static EDActivityChestRewardsIdList: number[];
  declare static EDActivePoint: number;
  declare static EDWatchAdsCount: number;
  /** Milliseconds played today. */
  declare static OnlineTime: number;
  declare static EDTaskProgressList: EDTaskProgressInfo[];
  declare static EDTaskReardIdList: number[];
  declare static WatchAdsCount: number;
}
