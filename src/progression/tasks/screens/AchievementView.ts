import { Screens } from '../../../core/Screens';
import { GetSDK } from '../../../platform/GetSDK';
import { bindButtons } from '../../../windows/bindButtons';
import { TaskManager } from '../TaskManager';
import { TaskRoutes } from '../TaskRoutes';
import type { TaskInfo } from '../tables/TaskTable';
import { TaskType } from '../tables/TaskType';
import { AchievementUI } from '../ui/AchievementUI';
import { drawTask } from './drawTask';
import { reportTask } from './reportTask';
import { TaskButtons } from './TaskButtons';
import { TaskTabs } from './TaskTabs';

const MOST_AWARDS = 2;

const progressOf = ({ Id }: TaskInfo) => TaskManager.Ins.GetAchievementProgress(Id)?.CompleteNum ?? 0;
const isComplete = (task: TaskInfo) => progressOf(task) >= task.TargetNum;

/** Rewards for videos watched, and for all that takes long. */
export class AchievementView extends AchievementUI {
  private readonly tabs = new TaskTabs(this);
  private readonly buttons = new TaskButtons(this);
  private tasks: TaskInfo[] = [];

  constructor() {
    super();
    bindButtons(this, [[this.backBtn, () => this.onLeave()]]);
    this.taskList.renderHandler = (cell, index) => this.drawTask(cell, this.tasks[index]);
    this.refresh();
    GetSDK().ShowBannerAd();
  }

  private refresh() {
    const tasks = [...TaskManager.Ins.GetWatchRewardList(), ...TaskManager.Ins.GetShowAchievementList()];
    this.tasks = tasks.sort((a, b) => Number(isComplete(b)) - Number(isComplete(a)));
    this.taskList.array = this.tasks;
    this.nobodyBox.visible = this.tasks.length === 0;
    this.tabs.refresh();
  }

  private drawTask({ parts }: (typeof this.taskList.cells)[number], task: TaskInfo) {
    drawTask(parts, task, progressOf(task), MOST_AWARDS);
    this.buttons.bind(
      parts.button,
      isComplete(task),
      () => this.claim(task),
      () => this.go(task),
    );
  }

  private claim(task: TaskInfo) {
    reportTask(task);
    if (task.Type === TaskType.WatchAds) TaskManager.Ins.GetWatchAdsRewards(task);
    else TaskManager.Ins.GetAchievementRewards(task);
    this.refresh();
  }

  private go(task: TaskInfo) {
    this.onLeave();
    TaskRoutes.go(task);
  }

  onLeave() {
    Screens.Close(this);
  }
}
