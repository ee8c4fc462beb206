import { ActivityChestTable } from './tables/ActivityChestTable';
import type { DailyTaskType } from './tables/DailyTaskType';
import { type EDTaskTypeInfo, EveryTaskTable, EveryTaskTypeTable } from './tables/EveryTaskTable';
import { DelTaskId, type TaskInfo, TaskTable } from './tables/TaskTable';
import { WatchAdsRewards } from './tables/WatchAdsRewards';

export class TaskConfig {
  static readonly TaskTable = TaskTable;
  static readonly DelTaskId = DelTaskId;
  static readonly WatchAdsRewards = WatchAdsRewards;
  static readonly AchievementTable: readonly TaskInfo[] = [];
  static readonly EveryTaskTable = EveryTaskTable;
  static readonly ActivityChestTable = ActivityChestTable;
  /** Activity points that fill the bar. */
  static readonly kMaxActivityChest = 100;

  static GetEDTaskTypeConfigFromType(type: DailyTaskType): EDTaskTypeInfo | null {
    return EveryTaskTypeTable.find((row) => row.eEveryTaskType === type) ?? null;
  }
}
