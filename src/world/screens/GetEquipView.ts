import type { ItemData } from '../../core/ItemData';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { showThings } from '../../hud/showThings';
import { AnalyticsEventType } from '../../platform/AnalyticsEventType';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { VideoSpot } from '../../platform/VideoSpot';
import { arrangeClaim } from '../../progression/screens/arrangeClaim';
import { SpaceAreaData } from '../SpaceAreaData';
import { GetEquipUI } from '../ui/GetEquipUI';

/** Lends better gear to whoever has died in a ruin. */
export class GetEquipView extends GetEquipUI {
  private readonly kit: ItemData[] = SpaceAreaData.TranscriptNow?.Equip ?? [];

  constructor() {
    super();
    arrangeClaim(this.shareBtn, this.thanksBtn, this.thanksBtn1);
    this.shareBtn.events.on('click', this, this.claim);
    for (const button of [this.thanksBtn, this.thanksBtn1]) button.events.on('click', this, this.decline);
    showThings(this.equipList, this.kit);
    GetSDK()?.ShowBannerAd();
    GetSDK()?.eportAnalytics(AnalyticsEventType.Id83012, { v10: PopupViewType.Open14 });
  }

  private claim() {
    SoundManager.PlaySound('Button');
    if (!PackageManager.JudgePackage(this.kit)) {
      GetSDK()?.ShowTips('背包已满');
      return;
    }
    GetSDK()?.ShowVideoAd(VideoSpot.Video16, (ended) => {
      if (!ended || this.destroyed) return;
      PackageManager.AddItemOrMail('礼包奖励', this.kit);
      this.onLeave();
    });
  }

  private decline() {
    SoundManager.PlaySound('Button');
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
