import { MathUtil } from '../base/MathUtil';
import { GameData } from '../core/GameData';
import { refusePrice } from '../core/refusePrice';
import { Screens } from '../core/Screens';
import { nameRefusal } from '../frontend/nameRefusal';
import { takeName } from '../frontend/takeName';
import { GetSDK } from '../platform/GetSDK';
import { bindButtons } from '../windows/bindButtons';
import { ResetNameUI } from './ui/ResetNameUI';

/** Gold for a new name. */
const PRICE = 200;

export class ResetNameView extends ResetNameUI {
  constructor() {
    super();
    this.numLabel.text = MathUtil.showFloat(PRICE);
    bindButtons(this, [
      [this.backBtn, () => this.onLeave()],
      [this.bingoBtn, () => this.rename()],
    ]);
  }

  private rename() {
    const sdk = GetSDK();
    const name = this.nameInput.text;
    const refusal = nameRefusal(name);
    if (refusal) {
      sdk.ShowTips(refusal);
      return;
    }
    if (GameData.Gold < PRICE) {
      refusePrice('金币不足');
      return;
    }
    GameData.AddGold(-PRICE);
    takeName(name);
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
