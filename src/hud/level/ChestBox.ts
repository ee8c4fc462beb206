import { EventCenter } from '../../base/EventCenter';
import type { ItemData } from '../../core/ItemData';
import { Screens } from '../../core/Screens';
import { timer } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { BonusRewardData } from '../../progression/offers/BonusRewardData';
import type { Buttons } from './Buttons';
import { OfferBox } from './OfferBox';

/** The chest that fills with what some catches bring beside. */
export class ChestBox extends OfferBox {
  override bind(buttons: Buttons) {
    buttons.click(this.hud.chestBox, () => Screens.Open('GetChestView'));
  }

  override listen() {
    EventCenter.Ins.on(EventCenter.kGetChest, this, this.GetChest);
    EventCenter.Ins.on(EventCenter.kHideChestBox, this, this.HideChestBox);
    if (this.isOffered && BonusRewardData.ChestArray.length > 0) this.show();
  }

  private get isFull(): boolean {
    return BonusRewardData.GetChestNum() >= BonusRewardData.ChestNumMax;
  }

  /** Takes what a catch has brought. The offer of the sword stands in the same place, and lets no chest come. */
  private GetChest(items: ItemData[]) {
    if (this.hud.foreverSwordBox.visible) return;
    this.fly(this.hud.chestBox);
    if (this.isFull) GetSDK().ShowTips('宝箱已满，请尽快领取');
    else timer.after(OfferBox.FlightTime, this, () => this.AddChest(items));
  }

  private AddChest(items: ItemData[]) {
    if (!this.isFull) BonusRewardData.AddChestItem(items);
    this.show();
  }

  private show() {
    const { chestBox, chestPro, shakeAni1 } = this.hud;
    if (!chestBox.visible) shakeAni1.play(0, true);
    chestBox.visible = true;
    this.fill(chestPro, BonusRewardData.GetChestNum() / BonusRewardData.ChestNumMax);
  }

  private HideChestBox() {
    const { chestBox, chestImg, chestPro, shakeAni1 } = this.hud;
    shakeAni1.stop();
    chestBox.visible = false;
    chestImg.rotation = 0;
    this.fill(chestPro, 0);
  }
}
