import { Screens } from '../core/Screens';
import { AnalyticsEventType } from '../platform/AnalyticsEventType';
import { GetSDK } from '../platform/GetSDK';
import { PopupViewType } from '../platform/PopupViewType';
import { bindButtons } from '../windows/bindButtons';
import { CarefulUI } from './ui/CarefulUI';

/** Tells who has fallen off the station to mind the edge. */
export class CarefulView extends CarefulUI {
  constructor() {
    super();
    bindButtons(this, [[this.bingoBtn, () => this.onLeave()]]);
    GetSDK().ShowBannerAd();
    GetSDK().eportAnalytics(AnalyticsEventType.Id83012, { v10: PopupViewType.Open23 });
  }

  onLeave() {
    Screens.Close(this);
  }
}
