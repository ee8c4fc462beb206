import { type Screen, Screens } from '../../../core/Screens';
import { bindButtons } from '../../../windows/bindButtons';
import { SignConfig } from '../../rewards/SignConfig';
import type { SignUI } from '../../rewards/ui/SignUI';
import { TaskManager } from '../TaskManager';

type Tab = 'signBtn' | 'achievementBtn' | 'everydayBtn';
type Dot = 'redSign' | 'redAchievement' | 'redEveryday';
type Window = Screen & Pick<InstanceType<typeof SignUI>, Tab | Dot>;

/** The tabs of a `taskWindow`: each closes it and opens another, and has a dot while something waits there. */
export class TaskTabs {
  constructor(private readonly window: Window) {
    const moveTo = (name: 'SignView' | 'AchievementView' | 'EverydayTaskView') => {
      window.onLeave();
      Screens.Open(name);
    };
    bindButtons(window, [
      [window.signBtn, () => moveTo('SignView')],
      [window.achievementBtn, () => moveTo('AchievementView')],
      [window.everydayBtn, () => moveTo('EverydayTaskView')],
    ]);
    this.refresh();
  }

  refresh() {
    const { redSign, redAchievement, redEveryday } = this.window;
    redSign.visible = SignConfig.isDue;
    redAchievement.visible = TaskManager.Ins.IsCanGetTaskReward();
    redEveryday.visible = TaskManager.Ins.IsCanGetEverydayReward();
  }
}
