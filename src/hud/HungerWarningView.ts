import { EventCenter } from '../base/EventCenter';
import { PlayerAttribute } from '../core/PlayerAttribute';
import { Screens } from '../core/Screens';
import { GetSDK } from '../platform/GetSDK';
import { PopupViewType } from '../platform/PopupViewType';
import { VideoSpot } from '../platform/VideoSpot';
import { offerClaim } from '../windows/offerClaim';
import { HungerWarningUI } from './ui/HungerWarningUI';

const KINDS = [
  { Des1: '你已经饥渴难耐了!', Des2: '饥饿时移动会变慢', Des3: '填饱肚子', icon: 'subpkg/GameUI/meat.png' },
  {
    Des1: '你已经呼吸困难了!',
    Des2: '持续缺氧会损失生命直到死亡',
    Des3: '一键补满',
    icon: 'subpkg/GameUI/Oxygen_1.png',
  },
];

/** Food (0) or air (1) runs out: a video fills it up. */
export class HungerWarningView extends HungerWarningUI {
  constructor(private readonly kind: 0 | 1) {
    super();
    const { Des1, Des2, Des3, icon } = KINDS[kind];
    this.des1Label.text = Des1;
    this.des2Label.text = Des2;
    this.des3Label.text = Des3;
    this.meterImg.skin = icon;
    offerClaim(this, this.shareBtn, this.thanksBtn, this.thanksBtn1, () => this.watchVideo());
    GetSDK().announceWindow(PopupViewType.Open13);
    EventCenter.Ins.on(EventCenter.kRefreshStateList, this, this.closeOnceMet);
  }

  /** It may have come during a meal. */
  private closeOnceMet() {
    if (!(this.kind === 0 ? PlayerAttribute.Hungry : PlayerAttribute.Thirstx)) this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }

  private watchVideo() {
    GetSDK().watchVideo(this, VideoSpot.Video17, () => {
      if (this.kind === 0) PlayerAttribute.addSatiety(PlayerAttribute.SatietyMaxNum);
      else PlayerAttribute.addThirsty(PlayerAttribute.ThirstyMaxNum);
    });
  }
}
