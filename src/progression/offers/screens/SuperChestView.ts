import { EventCenter } from '../../../base/EventCenter';
import { MathUtil } from '../../../base/MathUtil';
import { ItemData } from '../../../core/ItemData';
import { PackageManager } from '../../../core/PackageManager';
import { Screens } from '../../../core/Screens';
import { timer } from '../../../engine';
import { GetSDK } from '../../../platform/GetSDK';
import { PopupViewType } from '../../../platform/PopupViewType';
import { VideoSpot } from '../../../platform/VideoSpot';
import { offerClaim } from '../../../windows/offerClaim';
import { showThings } from '../../../windows/showThings';
import { BonusRewardData } from '../BonusRewardData';
import { SuperChestUI } from '../ui/SuperChestUI';

/** A gift that a video makes two to ten times as large. */
export class SuperChestView extends SuperChestUI {
  constructor() {
    super();
    offerClaim(this, this.openBtn, this.backBtn, this.thanksBtn, () => this.watchVideo());
    EventCenter.Ins.event(EventCenter.kShowSuperBox);
    EventCenter.Ins.on(EventCenter.kHideSuperChestUI, this, this.onLeave);
    showThings(this.itemList, BonusRewardData.SuperChest);
    this.countDown();
    timer.everyFrame(this, this.countDown);
    GetSDK().announceWindow(PopupViewType.Open19);
  }

  private countDown() {
    this.leaveTimeLabel.text = MathUtil.showTimeStr(BonusRewardData.SuperChestLeaveTime);
  }

  private watchVideo() {
    GetSDK().watchVideo(this, VideoSpot.Video24, () => {
      const times = MathUtil.RandomInt(2, 11);
      const gift = BonusRewardData.SuperChest.map(({ Id, Num }) => new ItemData(Id, Num * times));
      PackageManager.AddItemOrMail('礼包奖励', gift);
      EventCenter.Ins.event(EventCenter.kHideSuperBox);
      if (!this.destroyed) this.onLeave();
    });
  }

  onLeave() {
    Screens.Close(this);
  }
}
