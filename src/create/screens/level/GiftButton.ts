import { DeviceClock } from '../../../base/DeviceClock';
import { RandomArray } from '../../../base/RandomArray';
import { TimeFormatHM } from '../../../base/TimeFormatHM';
import { Screens } from '../../../core/Screens';
import { timer } from '../../../engine';
import type { Buttons } from '../../../hud/level/Buttons';
import { HudPart } from '../../../hud/level/HudPart';
import { SpaceAreaData } from '../../../progression/exploring/SpaceAreaData';
import { CreateItemConfig } from '../../CreateItemConfig';
import { CreateState } from '../../CreateState';
import type { CreateMainView } from '../CreateMainView';

/** Offers what nothing else unlocks, for half an hour, a few times a day. */
export class GiftButton extends HudPart<CreateMainView> {
  static get left(): number {
    return DeviceClock.left(CreateState, 'GiftDisappearTime', CreateState.GiftTime * 1000);
  }

  override bind(buttons: Buttons) {
    buttons.click(this.hud.giftBtn, () => Screens.Open('CreateGiftView'));
  }

  /** Draws a gift as the player arrives, if one is due. */
  offer() {
    const pool = CreateItemConfig.GetItemWithTimeLimit();
    if (pool.length === 0) return;
    if (GiftButton.left <= 0) {
      if (CreateState.GiftOutNum >= CreateState.OutNum) return;
      CreateState.GiftId = RandomArray(pool) ?? null;
      CreateState.GiftOutNum++;
      CreateState.GiftDisappearTime = Date.now() + CreateState.GiftTime * 1000;
    }
    this.hud.giftBtn.visible = true;
    this.hud.giftAni.play(0, true);
    timer.after(SpaceAreaData.FirstLook, this, this.showGift);
  }

  /** Whoever is busy already finds it at its button. */
  private showGift() {
    if (!Screens.areOpen) Screens.Bring('CreateGiftView');
  }

  onUpdate() {
    const { giftBtn, giftTime, giftAni } = this.hud;
    if (!giftBtn.visible) return;
    const { left } = GiftButton;
    giftTime.text = TimeFormatHM(left);
    if (left > 0) return;
    giftAni.stop();
    giftBtn.visible = false;
  }
}
