import { MathUtil } from '../../base/MathUtil';
import { ItemConfig } from '../../core/ItemConfig';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { timer } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { VideoSpot } from '../../platform/VideoSpot';
import { bindButtons } from '../../windows/bindButtons';
import { offerClaim } from '../../windows/offerClaim';
import { CreateItemConfig } from '../CreateItemConfig';
import { CreateState } from '../CreateState';
import { CreateGiftUI } from '../ui/CreateGiftUI';
import { GiftButton } from './level/GiftButton';

/** Unlocks the gift of the hour for a video. */
export class CreateGiftView extends CreateGiftUI {
  constructor() {
    super();
    const entry = CreateItemConfig.GetItemConfigById(CreateState.GiftId);
    this.giftImg.skin = ItemConfig.iconOf(entry?.ItemId);
    this.nameLabel.text = ItemConfig.nameOf(entry?.ItemId);
    offerClaim(this, this.bingoBtn, this.thanksBtn1, this.thanksBtn, () => this.watchVideo());
    bindButtons(this, [[this.backBtn, () => this.onLeave()]]);
    timer.everyFrame(this, this.showTime);
    this.showTime();
    GetSDK().announceWindow(PopupViewType.Open27);
  }

  private showTime() {
    const { left } = GiftButton;
    this.timeLabel.text = `${MathUtil.showTimeStr(left / 1000)}\n将消失`;
    if (left <= 0) this.onLeave();
  }

  private watchVideo() {
    GetSDK().watchVideo(this, VideoSpot.Video43, () => {
      if (CreateState.GiftId === null) return;
      CreateState.AddBuildUnlock(CreateState.GiftId);
      SoundManager.PlaySound('mended');
      CreateState.GiftDisappearTime = 0;
      this.onLeave();
    });
  }

  onLeave() {
    Screens.Close(this);
  }
}
