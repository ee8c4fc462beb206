import { ItemConfig } from '../../core/ItemConfig';
import { ItemData } from '../../core/ItemData';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { AnalyticsEventType } from '../../platform/AnalyticsEventType';
import { GetSDK } from '../../platform/GetSDK';
import { TaskManager } from '../TaskManager';
import { TaskRoutes } from '../TaskRoutes';
import type { TaskInfo } from '../tables/TaskTable';
import { TaskType } from '../tables/TaskType';
import { AchievementUI } from '../ui/AchievementUI';
import { showGifts } from './showGifts';
import { TaskTabs } from './TaskTabs';

const CELL = 70;
const MOST_AWARDS = 156;

const progressOf = ({ Id }: TaskInfo) => TaskManager.Ins.GetAchievementProgress(Id)?.CompleteNum ?? 0;
const isComplete = (task: TaskInfo) => progressOf(task) >= task.TargetNum;

/** Rewards for videos watched, and for all that takes long. */
export class AchievementView extends AchievementUI {
  private readonly tabs = new TaskTabs(this);
  private tasks: TaskInfo[] = [];

  constructor() {
    super();
    this.backBtn.events.on('click', this, this.BackBtn);
    this.taskList.renderHandler = (cell, index) => this.drawTask(cell, this.tasks[index]);
    this.refresh();
    GetSDK()?.ShowBannerAd();
  }

  private refresh() {
    const tasks = [...TaskManager.Ins.GetWatchRewardList(), ...TaskManager.Ins.GetShowAchievementList()];
    this.tasks = tasks.sort((a, b) => Number(isComplete(b)) - Number(isComplete(a)));
    this.taskList.array = this.tasks;
    this.nobodyLabel.visible = this.tasks.length === 0;
    this.tabs.refresh();
  }

  private drawTask({ parts }: (typeof this.taskList.cells)[number], task: TaskInfo) {
    const { icon, lab_ItemName, lab_des, lab_reward, list_Awards, button } = parts;
    icon.skin = task.Icon;
    lab_ItemName.text = task.Name;
    lab_des.text = task.Des;
    lab_reward.text = `(${progressOf(task)}/${task.TargetNum})`;
    const gold = task.AwardGoldNum > 0 ? [new ItemData(ItemConfig.GoldId, task.AwardGoldNum)] : [];
    showGifts(list_Awards, [...gold, ...task.AwardItems], CELL, MOST_AWARDS);
    button.label = isComplete(task) ? '领取' : '前往';
    button.skin = `subpkg/GameUI/backpack_bt_${isComplete(task) ? 40 : 1}.png`;
    button.events.offAllCaller(this);
    button.events.on('click', this, () => (isComplete(task) ? this.claim(task) : this.go(task)));
  }

  private claim(task: TaskInfo) {
    SoundManager.PlaySound('Button');
    GetSDK()?.eportAnalytics(AnalyticsEventType.Id83015, { v10: task.Id });
    GetSDK()?.eportAnalytics_ta('task', { task_Main_line_id: task.Id });
    if (task.Type === TaskType.WatchAds) TaskManager.Ins.GetWatchAdsRewards(task);
    else TaskManager.Ins.GetAchievementRewards(task);
    this.refresh();
  }

  private go(task: TaskInfo) {
    SoundManager.PlaySound('Button');
    this.onLeave();
    TaskRoutes.go(task);
  }

  private BackBtn() {
    SoundManager.PlaySound('Button');
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
