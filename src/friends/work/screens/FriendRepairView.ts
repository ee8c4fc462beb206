import { AnalyticsEventType } from '../../../platform/AnalyticsEventType';
import { GetSDK } from '../../../platform/GetSDK';
import { PopupViewType } from '../../../platform/PopupViewType';
import { VideoSpot } from '../../../platform/VideoSpot';
import { RepairScreen } from '../../../station/screens/RepairScreen';
import type { CmpFriendWork } from '../CmpFriendWork';

/** Mends the broken gravity cannon, and goes on to its work. */
export class FriendRepairView extends RepairScreen<CmpFriendWork> {
  constructor(cannon: CmpFriendWork) {
    super(cannon, {
      titleImg: 'subpkg/GameUI/title_1603.png',
      buildingImg: 'subpkg/icon/caijipao_posun.png',
      name: '陆基引力炮',
      video: VideoSpot.Video29,
      popup: PopupViewType.Open22,
    });
  }

  protected override repair() {
    GetSDK().eportAnalytics(AnalyticsEventType.Id83025);
    super.repair();
    this.Data.OnOpenUI();
  }
}
