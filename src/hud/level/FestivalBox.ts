import { EventCenter } from '../../base/EventCenter';
import { MathUtil } from '../../base/MathUtil';
import { Screens } from '../../core/Screens';
import { ActivityData } from '../../progression/festival/ActivityData';
import type { Buttons } from './Buttons';
import { OfferBox } from './OfferBox';

/** The way to the festival, while there is one, and how long it lasts. */
export class FestivalBox extends OfferBox {
  override bind(buttons: Buttons) {
    buttons.click(this.hud.activityBox, () => this.openFestival());
  }

  override listen() {
    EventCenter.Ins.on(EventCenter.kSetRedActivity, this, this.SetRedActivity);
    EventCenter.Ins.on(EventCenter.kNewDay, this, this.beginDay);
    this.beginDay();
  }

  /** A day of the festival has a task of its own. */
  private beginDay() {
    const { activityBox, activityAni, sparkles } = this.hud;
    if (!this.isOffered || !ActivityData.StartActivity) return;
    ActivityData.Begin();
    ActivityData.GetEveryTask();
    this.SetRedActivity();
    if (activityBox.visible) return;
    activityBox.visible = true;
    activityAni.play(0, true);
    sparkles.mark(activityBox);
    this.onUpdate();
  }

  private SetRedActivity() {
    if (!ActivityData.StartPartActivity) return;
    this.hud.redActivity.visible = ActivityData.isNian || ActivityData.IsGetTaskReward;
  }

  onUpdate() {
    const { activityBox, activityAni, activityTime } = this.hud;
    if (!activityBox.visible) return;
    const left = ActivityData.timeLeft;
    activityTime.text = MathUtil.changeTimeStr(Math.max(0, left / 1000));
    if (left > 0) return;
    activityAni.stop();
    activityBox.visible = false;
  }

  /** In its last days the festival has nothing but its shop. */
  private openFestival() {
    Screens.Open(ActivityData.StartPartActivity ? 'ActivitySignView' : 'ActivityShopView');
  }
}
