import { EventCenter } from '../../../base/EventCenter';
import { PackageManager } from '../../../core/PackageManager';
import { Screens } from '../../../core/Screens';
import { GetSDK } from '../../../platform/GetSDK';
import { PopupViewType } from '../../../platform/PopupViewType';
import { VideoSpot } from '../../../platform/VideoSpot';
import { offerClaim } from '../../../windows/offerClaim';
import { showThings } from '../../../windows/showThings';
import { BonusRewardData } from '../BonusRewardData';
import { GetChestUI } from '../ui/GetChestUI';

const MOST_IN_VIEW = 6;

/** Opens the chest that filled up while the player caught things. */
export class GetChestView extends GetChestUI {
  constructor() {
    super();
    const watchVideo = () => GetSDK().watchVideo(this, VideoSpot.Video15, () => this.open());
    offerClaim(this, this.openBtn, this.backBtn, this.thanksBtn, watchVideo);
    const isFull = BonusRewardData.GetChestNum() >= BonusRewardData.ChestNumMax;
    this.chestLabel.text = isFull ? '宝箱已满，无法再装更多物资了！' : '宝箱中已积累了大量物资';
    showThings(this.itemList, BonusRewardData.ChestArray, MOST_IN_VIEW);
    GetSDK().announceWindow(PopupViewType.Open15);
  }

  /** Whoever has opened a chest is shown the greater one, if it isn't there yet. */
  private open() {
    PackageManager.AddItemOrMail('礼包奖励', BonusRewardData.ChestArray);
    BonusRewardData.ChestArray = [];
    EventCenter.Ins.event(EventCenter.kHideChestBox);
    this.onLeave();
    if (BonusRewardData.SuperChestLeaveTime <= 0) Screens.Open('SuperChestView');
  }

  onLeave() {
    Screens.Close(this);
  }
}
