import { EventCenter } from '../../base/EventCenter';
import { earnGold } from '../../core/earnGold';
import { GameData } from '../../core/GameData';
import { ItemData } from '../../core/ItemData';
import { inPeace } from '../../core/inPeace';
import { LevelScene } from '../../core/LevelScene';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { ItemId } from '../../core/tables/ItemId';
import { timer } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { ActivityData } from '../festival/ActivityData';
import { DailyTasks } from './DailyTasks';
import { isDoneForGood } from './isDoneForGood';
import { TaskChain } from './TaskChain';
import { TaskConfig } from './TaskConfig';
import type { TaskProgressInfo } from './TaskProgressInfo';
import { DailyTaskType } from './tables/DailyTaskType';
import type { TaskInfo } from './tables/TaskTable';
import { TaskType } from './tables/TaskType';

/** How the reports name gold of tasks. */
const TASK_GOLD = 2;
/** ms that what the player has done for a task is seen before its card. */
const ADMIRE = 600;

/** Counts what the player does for tasks of every kind, and pays for them. */
export class TaskManager extends DailyTasks {
  /** Main tasks. */
  declare static nTaskProgressList: TaskProgressInfo[];
  /** Achievements and the tasks for watching videos. */
  declare static mTaskProgressList: TaskProgressInfo[];
  declare static WatchAdsCount: number;

  static readonly Ins = new TaskManager();

  private readonly main = new TaskChain(
    TaskConfig.TaskTable,
    () => TaskManager.nTaskProgressList,
    (row) => (isDoneForGood(row) ? row.TargetNum : undefined),
  );
  private readonly achievements = new TaskChain(TaskConfig.AchievementTable, () => TaskManager.mTaskProgressList);
  private readonly videos = new TaskChain(TaskConfig.WatchAdsRewards, () => TaskManager.mTaskProgressList);

  /** Tasks that are no more count as rewarded. */
  static ReplaceTask() {
    for (const progress of TaskManager.nTaskProgressList) {
      if (TaskConfig.DelTaskId.includes(progress.Id)) progress.IsGetAward = true;
    }
  }

  // Counting

  /** What happens counts from now on. */
  RegisteredEvents() {
    this.ClearAllEvent();
    const bus = EventCenter.Ins;
    const counter = (type: TaskType) => (target: number, amount?: number) => this.count(type, target, amount);
    bus.on(EventCenter.kGenProduction, this, ({ Id, Num }) => this.count(TaskType.Product, Id, Num));
    bus.on(EventCenter.kGenMakeBuilding, this, (id) => {
      this.UpdateEDProgress(DailyTaskType.MakeBuilding, 1);
      this.count(TaskType.MakeBuilding, id);
    });
    bus.on(EventCenter.kGenLockArea, this, counter(TaskType.OpenMap));
    bus.on(EventCenter.kGenUseItem, this, counter(TaskType.UseItem));
    bus.on(EventCenter.kGenUseTool, this, counter(TaskType.UseTool));
    bus.on(EventCenter.kMTRuinsExplore, this, counter(TaskType.RuinsExplore));
    bus.on(EventCenter.kGenFireRocket, this, counter(TaskType.FireRocket));
    bus.on(EventCenter.kMUpgradeBuildingLevel, this, counter(TaskType.BuildingUpgrade));
    bus.on(EventCenter.kRepairBuild, this, counter(TaskType.Repair));
    bus.on(EventCenter.kGenAttackEnemy, this, counter(TaskType.AttackEnemy));
    bus.on(EventCenter.kRefreshEDTaskProgress, this, this.UpdateEDProgress);
    bus.on('SDKVideoShowEnd', this, this.OnUpdateWatchAdsTask);
  }

  ClearAllEvent() {
    EventCenter.Ins.offAllCaller(this);
    timer.clear(this);
  }

  private count(type: TaskType, target: number, amount = 1) {
    this.tellComplete(this.achievements, this.achievements.count(type, target, amount));
    const counted = this.main.count(type, target, amount);
    if (counted.length > 0) {
      EventCenter.Ins.event(EventCenter.kShowTask);
      if (this.tellComplete(this.main, counted)) timer.after(ADMIRE, this, this.showReward);
    }
    if (!ActivityData.StartPartActivity) return;
    for (const chain of ActivityData.taskChains) {
      if (this.tellComplete(chain, chain.count(type, target, amount))) {
        EventCenter.Ins.event(EventCenter.kSetRedActivity);
      }
    }
  }

  /** Elsewhere there is no main task: at home a dot tells of what was done by leaving. */
  private showReward() {
    const scene = LevelScene.Ins;
    inPeace(() => LevelScene.Ins === scene && this.hasMainReward, TaskManager.bringCard);
  }

  private static bringCard() {
    Screens.Bring('TaskView');
  }

  private tellComplete(chain: TaskChain, counted: TaskInfo[]): boolean {
    const complete = counted.filter((row) => chain.isComplete(row));
    for (const { Name } of complete) GetSDK().ShowTips(`${Name}任务完成`);
    return complete.length > 0;
  }

  private OnUpdateWatchAdsTask() {
    TaskManager.WatchAdsCount++;
    TaskManager.EDWatchAdsCount++;
    this.videos.countAll(TaskManager.WatchAdsCount);
    if (!ActivityData.StartPartActivity) return;
    ActivityData.ActiviWatchAdsCount++;
    EventCenter.Ins.event(EventCenter.kSetRedActivity);
  }

  // Asking

  /** The main tasks to do now: one, or none after the last. */
  GetShowTaskList(): TaskInfo[] {
    return this.main.current();
  }

  GetTaskProgress(id: number): TaskProgressInfo | undefined {
    return this.main.progress(id);
  }

  GetWatchRewardList(): TaskInfo[] {
    return this.videos.current();
  }

  GetShowAchievementList(): TaskInfo[] {
    return this.achievements.current();
  }

  GetAchievementProgress(id: number): TaskProgressInfo | undefined {
    return TaskManager.mTaskProgressList.find((one) => one.Id === id);
  }

  get hasMainReward(): boolean {
    return this.main.hasReward;
  }

  /** Some achievement, or some number of videos watched, waits for its reward. */
  IsCanGetTaskReward(): boolean {
    return this.videos.hasReward || this.achievements.hasReward;
  }

  // Rewards

  /** Pays for a main task, once, and begins the next one. */
  GetTaskRewards(row: TaskInfo, multiplier = 1): boolean {
    if (!this.main.claim(row)) return false;
    LevelScene.Ins?.FloatingMgr?.SupplyFloat(this.GetShowTaskList().at(0)?.Id);
    GameData.AddTaskId(row.Id);
    this.pay(row, multiplier, '主线任务', () => {
      EventCenter.Ins.event(EventCenter.kShowTask);
      EventCenter.Ins.event(EventCenter.kTaskAni);
    });
    return true;
  }

  /** Takes the reward of an achievement, or of a task of the festival. */
  GetAchievementRewards(row: TaskInfo, festival = false) {
    const chain = festival ? ActivityData.chainOf(row) : this.achievements;
    if (chain.claim(row)) this.pay(row, 1, '成就任务');
  }

  private pay({ AwardGoldNum, AwardItems }: TaskInfo, multiplier: number, reason: string, onSeen?: () => void) {
    const gold = AwardGoldNum * multiplier;
    const items = AwardItems.map(({ Id, Num }) => new ItemData(Id, Num * multiplier));
    const shown = gold > 0 ? [...items, new ItemData(ItemId.Gold, gold)] : items;
    const mailed = PackageManager.mailedOf(items);
    Screens.Open('GetRewardsView', PackageManager.ResetGiftArray(shown), onSeen, mailed);
    if (gold > 0) earnGold(gold, TASK_GOLD, reason);
    PackageManager.AddItemOrMail('任务奖励', items);
  }

  /** Pays at once for a number of videos. */
  GetWatchAdsRewards(row: TaskInfo, festival = false) {
    const chain = festival ? ActivityData.chainOf(row) : this.videos;
    if (!chain.claim(row)) return;
    const { AwardGoldNum, AwardItems } = row;
    earnGold(AwardGoldNum, TASK_GOLD, '主线任务');
    PackageManager.AddItemOrMail('礼包奖励', AwardItems);
    GetSDK().ShowTips(`恭喜获得${AwardGoldNum}个金币`);
  }
}
