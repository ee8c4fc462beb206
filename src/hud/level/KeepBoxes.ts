import { MathUtil } from '../../base/MathUtil';
import { Screens } from '../../core/Screens';
import type { Control, Label } from '../../engine';
import { BonusRewardData } from '../../progression/offers/BonusRewardData';
import type { Buttons } from './Buttons';
import { OfferBox } from './OfferBox';

/** The sword and the grab tool that the opening lent: for half an hour they can be kept for good. */
export class KeepBoxes extends OfferBox {
  override bind(buttons: Buttons) {
    buttons.click(this.hud.foreverSwordBox, () => Screens.Open('ForeverSwordView'));
    buttons.click(this.hud.foreverJetBox, () => Screens.Open('ForeverJetView'));
  }

  override listen() {
    this.hud.foreverSwordBox.visible = this.isOffered && BonusRewardData.SwordDisappearTime > Date.now();
    this.hud.foreverJetBox.visible = this.isOffered && BonusRewardData.JetDisappearTime > Date.now();
  }

  /** The opening begins the offers. */
  ShowForeverSwordGuide() {
    BonusRewardData.SwordDisappearTime = Date.now() + 1000 * BonusRewardData.SwordTime;
    this.hud.foreverSwordBox.visible = true;
    this.hud.oveAni2.play();
  }

  ShowForeverJetGuide() {
    BonusRewardData.JetDisappearTime = Date.now() + 1000 * BonusRewardData.JetTime;
    this.hud.foreverJetBox.visible = true;
    this.hud.oveAni1.play();
  }

  onUpdate() {
    const { foreverSwordBox, swordTime, foreverJetBox, jetTime } = this.hud;
    KeepBoxes.countDown(foreverSwordBox, swordTime, BonusRewardData.SwordDisappearTime);
    KeepBoxes.countDown(foreverJetBox, jetTime, BonusRewardData.JetDisappearTime);
  }

  private static countDown(box: Control, label: Label, end: number) {
    if (!box.visible) return;
    const left = end - Date.now();
    box.visible = left > 0;
    if (left > 0) label.text = MathUtil.showTimeStr(left / 1000);
  }
}
