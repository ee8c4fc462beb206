import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { bindButtons } from '../../windows/bindButtons';
import { isConfirmed } from '../isConfirmed';
import { DelDataUI } from '../ui/DelDataUI';

const WORD = '清除';

/** Wipes the whole game, once the player has written that it shall be so. */
export class DelDataView extends DelDataUI {
  constructor() {
    super();
    bindButtons(this, [[this.bingoBtn, () => this.confirm()]]);
    this.backBtn.events.on('click', this, this.onLeave);
    GetSDK().announceWindow(PopupViewType.Open3);
  }

  confirm() {
    if (!isConfirmed(this.realInput.text, WORD)) return;
    this.onLeave();
    GetSDK().ClearData();
  }

  onLeave() {
    Screens.Close(this);
  }
}
