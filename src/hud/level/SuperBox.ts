import { EventCenter } from '../../base/EventCenter';
import { MathUtil } from '../../base/MathUtil';
import { Screens } from '../../core/Screens';
import { BonusRewardData } from '../../progression/offers/BonusRewardData';
import type { Buttons } from './Buttons';
import { OfferBox } from './OfferBox';

/** Seconds for which the offer stands. */
const STAY = 3600;

/** The super chest, for an hour. */
export class SuperBox extends OfferBox {
  override bind(buttons: Buttons) {
    buttons.click(this.hud.superBox, () => Screens.Open('SuperChestView'));
  }

  override listen() {
    EventCenter.Ins.on(EventCenter.kShowSuperBox, this, this.ShowSuperBox);
    EventCenter.Ins.on(EventCenter.kHideSuperBox, this, this.HideSuperBox);
    if (this.isOffered && BonusRewardData.SuperChestLeaveTime > 0) this.show();
  }

  onUpdate() {
    const { superBox, superLeaveTime } = this.hud;
    if (superBox.visible) superLeaveTime.text = MathUtil.showTimeStr(BonusRewardData.SuperChestLeaveTime);
  }

  private ShowSuperBox() {
    if (this.hud.superBox.visible) return;
    BonusRewardData.SuperChestLeaveTime += STAY;
    this.show();
  }

  private show() {
    this.hud.shakeAni3.play(0, true);
    this.hud.superBox.visible = true;
  }

  private HideSuperBox() {
    if (!this.hud.superBox.visible) return;
    this.hud.shakeAni3.stop();
    this.hud.superBox.visible = false;
    BonusRewardData.SuperChestLeaveTime = 0;
    EventCenter.Ins.event(EventCenter.kHideSuperChestUI);
  }
}
