import { Screens } from '../../../core/Screens';
import type { Box, Image, Label, Timeline } from '../../../engine';
import { RewardState } from '../RewardState';
import { TaskManager } from '../TaskManager';
import type { ActivityChestInfo } from '../tables/ActivityChestTable';

const OPENED = 'subpkg/GameUI/ui_renwu_3.png';
const CLOSED = 'subpkg/GameUI/ui_renwu_2.png';

/** A chest on the bar of activity points. It wobbles while it can be opened. */
export class ActivityChestItem {
  constructor(
    private readonly chest: ActivityChestInfo,
    box: Box,
    private readonly icon: Image,
    points: Label,
    private readonly wobble: Timeline,
  ) {
    points.text = String(chest.ActivePoint);
    box.events.on('click', this, this.OnGetRewards);
  }

  private get state(): RewardState {
    return TaskManager.Ins.GetEDActivityChestState(this.chest);
  }

  RefreshState() {
    const { state, icon, wobble } = this;
    icon.skin = state === RewardState.Geted ? OPENED : CLOSED;
    if (state === RewardState.CanGet) {
      if (!wobble.isPlaying) wobble.play(0, true);
      return;
    }
    wobble.stop();
    icon.rotation = 0;
  }

  private OnGetRewards() {
    Screens.Open('GetEverydayTaskRewardView', this.state, this.chest.Id, this.chest.RewardItems);
  }
}
