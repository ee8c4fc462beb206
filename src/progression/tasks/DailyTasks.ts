import { EventCenter } from '../../base/EventCenter';
import { RewardState } from './RewardState';
import { TaskConfig } from './TaskConfig';
import type { EDTaskProgressInfo } from './TaskProgressInfo';
import type { ActivityChestInfo } from './tables/ActivityChestTable';
import { DailyTaskType } from './tables/DailyTaskType';
import type { EDTaskInfo } from './tables/EveryTaskTable';

const MINUTE = 60_000;

/** What each day asks for, the activity points that it brings, and the chests that they open. */
export class DailyTasks {
  /** Chests and tasks claimed today. */
  declare static EDActivityChestRewardsIdList: number[];
  declare static EDTaskReardIdList: number[];
  declare static EDActivePoint: number;
  declare static EDWatchAdsCount: number;
  /** Milliseconds played today. */
  declare static OnlineTime: number;
  declare static EDTaskProgressList: EDTaskProgressInfo[];

  /** Begins the day anew. */
  static ResetEDTask() {
    DailyTasks.EDActivityChestRewardsIdList = [];
    DailyTasks.EDTaskReardIdList = [];
    DailyTasks.EDTaskProgressList = [];
    DailyTasks.EDActivePoint = 0;
    DailyTasks.EDWatchAdsCount = 0;
    DailyTasks.OnlineTime = 0;
  }

  UpdateEDProgress(type: DailyTaskType, amount: number) {
    const progress = DailyTasks.EDTaskProgressList.find(({ EDTaskType }) => EDTaskType === type);
    if (progress) progress.CompleteNum += amount;
    else DailyTasks.EDTaskProgressList.push({ EDTaskType: type, CompleteNum: amount });
  }

  GetEDTaskProgress(type: DailyTaskType): number {
    if (type === DailyTaskType.SumOnline) return Math.floor(DailyTasks.OnlineTime / MINUTE);
    if (type === DailyTaskType.WatchAds) return DailyTasks.EDWatchAdsCount;
    return DailyTasks.EDTaskProgressList.find(({ EDTaskType }) => EDTaskType === type)?.CompleteNum ?? 0;
  }

  GetEDTaskState({ Id, eEveryTaskType, Count }: EDTaskInfo): RewardState {
    if (DailyTasks.EDTaskReardIdList.includes(Id)) return RewardState.Geted;
    return this.GetEDTaskProgress(eEveryTaskType) >= Count ? RewardState.CanGet : RewardState.None;
  }

  GetEDActivityChestState({ Id, ActivePoint }: ActivityChestInfo): RewardState {
    if (DailyTasks.EDActivityChestRewardsIdList.includes(Id)) return RewardState.Geted;
    return DailyTasks.EDActivePoint >= ActivePoint ? RewardState.CanGet : RewardState.None;
  }

  GetEDTaskReward(task: EDTaskInfo) {
    if (this.GetEDTaskState(task) !== RewardState.CanGet) return;
    DailyTasks.EDTaskReardIdList = [...DailyTasks.EDTaskReardIdList, task.Id];
    DailyTasks.EDActivePoint += task.RewardActive;
    EventCenter.Ins.event(EventCenter.kRefreshEverydayTask);
  }

  GetEDActivityChestReward(chestId: number) {
    DailyTasks.EDActivityChestRewardsIdList = [...DailyTasks.EDActivityChestRewardsIdList, chestId];
    EventCenter.Ins.event(EventCenter.kRefreshEverydayTask);
  }

  IsCanGetEverydayReward(): boolean {
    return (
      TaskConfig.EveryTaskTable.some((task) => this.GetEDTaskState(task) === RewardState.CanGet) ||
      TaskConfig.ActivityChestTable.some((chest) => this.GetEDActivityChestState(chest) === RewardState.CanGet)
    );
  }
}
