import { type Screen, Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { SignConfig } from '../SignConfig';
import { TaskManager } from '../TaskManager';
import type { SignUI } from '../ui/SignUI';

type Tab = 'signBtn' | 'achievementBtn' | 'everydayBtn';
type Dot = 'redSign' | 'redAchievement' | 'redEveryday';
type Window = Screen & Pick<InstanceType<typeof SignUI>, Tab | Dot>;

/** The tabs of a `taskWindow`: each closes it and opens another, and has a dot while something waits there. */
export class TaskTabs {
  constructor(private readonly window: Window) {
    for (const [tab, name] of [
      [window.signBtn, 'SignView'],
      [window.achievementBtn, 'AchievementView'],
      [window.everydayBtn, 'EverydayTaskView'],
    ] as const) {
      tab.events.on('click', window, () => {
        SoundManager.PlaySound('Button');
        window.onLeave();
        Screens.Open(name);
      });
    }
    this.refresh();
  }

  refresh() {
    const { redSign, redAchievement, redEveryday } = this.window;
    redSign.visible = SignConfig.isDue;
    redAchievement.visible = TaskManager.Ins.IsCanGetTaskReward();
    redEveryday.visible = TaskManager.Ins.IsCanGetEverydayReward();
  }
}
