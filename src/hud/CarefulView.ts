import { Screens } from '../core/Screens';
import { GetSDK } from '../platform/GetSDK';
import { PopupViewType } from '../platform/PopupViewType';
import { bindButtons } from '../windows/bindButtons';
import { CarefulUI } from './ui/CarefulUI';

/** Tells who has fallen off the station to mind the edge. */
export class CarefulView extends CarefulUI {
  constructor() {
    super();
    bindButtons(this, [[this.bingoBtn, () => this.onLeave()]]);
    GetSDK().announceWindow(PopupViewType.Open23);
  }

  onLeave() {
    Screens.Close(this);
  }
}
