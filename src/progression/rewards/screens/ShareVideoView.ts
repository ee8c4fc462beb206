import { BuildConfig } from '../../../base/BuildConfig';
import { EventCenter } from '../../../base/EventCenter';
import { SdkChannel } from '../../../base/SdkChannel';
import { earnGold } from '../../../core/earnGold';
import { Screens } from '../../../core/Screens';
import { SoundManager } from '../../../core/SoundManager';
import { timer } from '../../../engine';
import { AnalyticsEventType } from '../../../platform/AnalyticsEventType';
import { GetSDK } from '../../../platform/GetSDK';
import { bindButtons } from '../../../windows/bindButtons';
import { ShareVideoUI } from '../ui/ShareVideoUI';

const GOLD = 50;
/** ms until the window stands in its place. */
const SETTLED = 250;

/** Gold for sharing what was recorded of the game. */
export class ShareVideoView extends ShareVideoUI {
  constructor() {
    super();
    this.declineBtn.visible = false;
    bindButtons(this, [[this.shareBtn, () => this.share()]]);
    this.thanksBtn.events.on('click', this, this.decline);
    EventCenter.Ins.on('SDKShareRec', this, this.pay);
    if (BuildConfig.kPlatformSDK === SdkChannel.WxSDK) {
      this.shareBtn.visible = false;
      timer.after(SETTLED, this, this.showHostButton);
    }
    GetSDK().ShowBannerAd();
  }

  /** This host shares by a button of its own. */
  private showHostButton() {
    GetSDK().ShowGameRecorderShareButton(this.shareBtn.toStagePoint({ x: 0, y: 0 }).y);
  }

  private share() {
    GetSDK().eportAnalytics(AnalyticsEventType.Id83008, { v10: 2 });
    GetSDK().ShareRecord();
  }

  private pay(ok: boolean) {
    if (!ok) return;
    earnGold(GOLD, 5, '分享录屏');
    this.decline();
  }

  private decline() {
    SoundManager.PlaySound('Button');
    this.onLeave();
  }

  onLeave() {
    GetSDK().HideGameRecorderShareButton();
    Screens.Close(this);
  }
}
