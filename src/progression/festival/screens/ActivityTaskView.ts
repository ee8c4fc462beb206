import { EventCenter } from '../../../base/EventCenter';
import { GameStorage } from '../../../core/GameStorage';
import { drawTask } from '../../tasks/screens/drawTask';
import { reportTask } from '../../tasks/screens/reportTask';
import { TaskButtons } from '../../tasks/screens/TaskButtons';
import { TaskManager } from '../../tasks/TaskManager';
import { TaskRoutes } from '../../tasks/TaskRoutes';
import type { TaskInfo } from '../../tasks/tables/TaskTable';
import { TaskType } from '../../tasks/tables/TaskType';
import { ActivityData } from '../ActivityData';
import { ActivityTaskUI } from '../ui/ActivityTaskUI';
import { FestivalTabs } from './FestivalTabs';

const MOST_AWARDS = 3;

const progressOf = (task: TaskInfo) => ActivityData.chainOf(task).progress(task.Id)?.CompleteNum ?? 0;

/** The festival's tasks. They count from the first time that they are seen here. */
export class ActivityTaskView extends ActivityTaskUI {
  private readonly tabs = new FestivalTabs(this);
  private readonly buttons = new TaskButtons(this);
  private tasks: TaskInfo[] = [];

  constructor() {
    super();
    this.listTask.renderHandler = (cell, index) => this.drawTask(cell, this.tasks[index]);
    this.refresh();
    EventCenter.Ins.on(EventCenter.kNewDay, this, this.refresh);
    GameStorage.Save();
  }

  private refresh() {
    this.tasks = ActivityData.GetShowTaskList();
    this.listTask.array = this.tasks;
    this.nobodyLabel.visible = this.tasks.length === 0;
    this.tabs.refresh();
  }

  private drawTask({ parts }: (typeof this.listTask.cells)[number], task: TaskInfo) {
    const done = progressOf(task);
    const { button, newImg } = parts;
    drawTask(parts, task, done, MOST_AWARDS);
    newImg.visible = task.Id === ActivityData.EveryTask.Id;
    this.buttons.bind(
      button,
      done >= task.TargetNum,
      () => this.claim(task),
      () => this.go(task),
    );
  }

  private claim(task: TaskInfo) {
    // Past midnight the task of the day is another one.
    GameStorage.Save();
    reportTask(task);
    if (task.Type === TaskType.WatchAds) TaskManager.Ins.GetWatchAdsRewards(task, true);
    else TaskManager.Ins.GetAchievementRewards(task, true);
    this.refresh();
  }

  private go(task: TaskInfo) {
    this.onLeave();
    TaskRoutes.go(task);
  }

  onLeave() {
    this.tabs.close();
  }
}
