import { EventCenter } from '../../base/EventCenter';
import { payGold } from '../../core/payGold';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { VideoSpot } from '../../platform/VideoSpot';
import { bindButtons } from '../../windows/bindButtons';
import { ProductionConfig } from '../ProductionConfig';
import { SlotPopupUI } from '../ui/SlotPopupUI';

export enum SlotOffer {
  Open = 1,
  SpeedUp = 2,
}

export enum SlotPayment {
  Gold = 1,
  Video = 2,
}

const OFFERS = {
  [SlotOffer.Open]: {
    title: 'subpkg/GameUI/ui_dk.png',
    text: '您可以通过观看视频或金币购买获得制作插槽',
    videoLabel: '',
    iconX: 0,
    spot: VideoSpot.Video7,
    reason: '解锁工作台格子',
    reportedAs: 3,
  },
  [SlotOffer.SpeedUp]: {
    title: 'subpkg/GameUI/speedpro.png',
    text: '您可以观看视频或金币购买加快项目的制作',
    videoLabel: '      立即完成',
    iconX: -68,
    spot: VideoSpot.Video4,
    reason: '工作台加速',
    reportedAs: 4,
  },
};

/** Offers to open a slot, or to finish what it makes. `RefreshSlot` tells that it was paid. */
export class SlotPopupView extends SlotPopupUI {
  private readonly price: number;

  constructor(
    readonly mType: SlotOffer,
    private readonly mResdueTime: number,
  ) {
    super();
    const { title, text, videoLabel, iconX } = OFFERS[mType];
    this.price =
      mType === SlotOffer.Open
        ? ProductionConfig.LockSlotGold
        : ProductionConfig.GetSlotSpeedUpMakeNeedGold(mResdueTime);
    this.imgTitle.skin = title;
    this.lab_des1.text = text;
    this.btn_lookVideo.label = videoLabel;
    this.img_video.centerX = iconX;
    this.btn_glod.label = String(this.price);
    bindButtons(this, [
      [this.btn_glod, () => this.payWithGold()],
      [this.btn_lookVideo, () => this.watchVideo()],
      [this.btn_close, () => this.onLeave()],
    ]);
  }

  private payWithGold() {
    const { reason, reportedAs } = OFFERS[this.mType];
    if (payGold(this.price, reportedAs, reason)) this.answer(SlotPayment.Gold);
    else this.onLeave();
  }

  private watchVideo() {
    GetSDK().watchVideo(this, OFFERS[this.mType].spot, () => this.answer(SlotPayment.Video));
  }

  private answer(Operation: SlotPayment) {
    const isSpedUp = this.mType === SlotOffer.SpeedUp && Operation === SlotPayment.Video;
    const loseTime = isSpedUp ? ProductionConfig.GetSlotSpeedUpMakeLostTime(this.mResdueTime) : 0;
    EventCenter.Ins.event(EventCenter.RefreshSlot, [{ type: this.mType, Operation, loseTime }]);
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
