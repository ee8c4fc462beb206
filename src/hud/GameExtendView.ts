import { Screens } from '../core/Screens';
import { SoundManager } from '../core/SoundManager';
import { AnalyticsEventType } from '../platform/AnalyticsEventType';
import { GetSDK } from '../platform/GetSDK';
import { PopupViewType } from '../platform/PopupViewType';
import { CellSale } from './package/CellSale';
import { GameExtendUI } from './ui/GameExtendUI';

/** Offers a bigger backpack to who looks into it. */
export class GameExtendView extends GameExtendUI {
  constructor() {
    super();
    new CellSale(this);
    this.backBtn.events.on('click', this, this.BackBtn);
    GetSDK()?.eportAnalytics(AnalyticsEventType.Id83012, { v10: PopupViewType.Open4 });
  }

  private BackBtn() {
    SoundManager.PlaySound('Button');
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
