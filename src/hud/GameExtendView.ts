import { Screens } from '../core/Screens';
import { AnalyticsEventType } from '../platform/AnalyticsEventType';
import { GetSDK } from '../platform/GetSDK';
import { PopupViewType } from '../platform/PopupViewType';
import { bindButtons } from '../windows/bindButtons';
import { CellSale } from '../windows/CellSale';
import { GameExtendUI } from './ui/GameExtendUI';

/** Offers a bigger backpack to who looks into it. */
export class GameExtendView extends GameExtendUI {
  constructor() {
    super();
    new CellSale(this);
    bindButtons(this, [[this.backBtn, () => this.onLeave()]]);
    GetSDK().eportAnalytics(AnalyticsEventType.Id83012, { v10: PopupViewType.Open4 });
  }

  onLeave() {
    Screens.Close(this);
  }
}
