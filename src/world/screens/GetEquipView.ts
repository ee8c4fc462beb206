import type { ItemData } from '../../core/ItemData';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { VideoSpot } from '../../platform/VideoSpot';
import { SpaceAreaData } from '../../progression/exploring/SpaceAreaData';
import { offerClaim } from '../../windows/offerClaim';
import { showThings } from '../../windows/showThings';
import { GetEquipUI } from '../ui/GetEquipUI';

/** Lends better gear to whoever has died in a ruin. */
export class GetEquipView extends GetEquipUI {
  private readonly kit: ItemData[] = SpaceAreaData.TranscriptNow?.Equip ?? [];

  constructor() {
    super();
    offerClaim(this, this.shareBtn, this.thanksBtn, this.thanksBtn1, () => this.claim());
    showThings(this.equipList, this.kit);
    GetSDK().announceWindow(PopupViewType.Open14);
  }

  private claim() {
    if (!PackageManager.JudgePackage(this.kit)) {
      GetSDK().ShowTips('背包已满');
      return;
    }
    GetSDK().watchVideo(this, VideoSpot.Video16, () => {
      PackageManager.AddItemOrMail('礼包奖励', this.kit);
      this.onLeave();
    });
  }

  onLeave() {
    Screens.Close(this);
  }
}
