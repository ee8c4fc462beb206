import { PlayerAttribute } from '../../core/PlayerAttribute';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { VideoSpot } from '../../platform/VideoSpot';
import { bindButtons } from '../../windows/bindButtons';
import { GameWorkUI } from '../ui/GameWorkUI';

export enum WorkTitle {
  NoneFree = 1,
}

/** Shows how many buildings work of those that may, and hires one more worker for a video. */
export class GameWorkView extends GameWorkUI {
  constructor(kind?: WorkTitle) {
    super();
    this.titleLabel.text = kind === WorkTitle.NoneFree ? '空闲队列不足!' : '添加空闲队列,更多建筑可以同时工作!';
    this.workLabel.text = `${PlayerAttribute.ProduceWorking}/${PlayerAttribute.ProduceWorkingMax}`;
    bindButtons(this, [
      [this.backBtn, () => this.onLeave()],
      [this.bingoBtn, () => this.watchVideo()],
    ]);
    GetSDK().announceWindow(PopupViewType.Open11);
  }

  private watchVideo() {
    GetSDK().watchVideo(this, VideoSpot.Video8, () => {
      PlayerAttribute.AddProduceWorkingMax(1);
      this.onLeave();
    });
  }

  onLeave() {
    Screens.Close(this);
  }
}
