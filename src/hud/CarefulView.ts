import { Screens } from '../core/Screens';
import { SoundManager } from '../core/SoundManager';
import { AnalyticsEventType } from '../platform/AnalyticsEventType';
import { GetSDK } from '../platform/GetSDK';
import { PopupViewType } from '../platform/PopupViewType';
import { CarefulUI } from './ui/CarefulUI';

/** Tells who has fallen off the station to mind the edge. */
export class CarefulView extends CarefulUI {
  constructor() {
    super();
    this.bingoBtn.events.on('click', this, this.BingoBtn);
    GetSDK()?.ShowBannerAd();
    GetSDK()?.eportAnalytics(AnalyticsEventType.Id83012, { v10: PopupViewType.Open23 });
  }

  onLeave() {
    Screens.Close(this);
  }

  private BingoBtn() {
    SoundManager.PlaySound('Button');
    this.onLeave();
  }
}
