import { EventCenter } from '../../../base/EventCenter';
import { GameData } from '../../../core/GameData';
import { ItemData } from '../../../core/ItemData';
import { GetSDK } from '../../../platform/GetSDK';
import { VideoSpot } from '../../../platform/VideoSpot';
import { arrangeClaim } from '../../../windows/arrangeClaim';
import { bindButtons } from '../../../windows/bindButtons';
import { SignConfig, type SignInfo } from '../../rewards/SignConfig';
import { drawDay } from '../../rewards/screens/drawDay';
import { ActivityConfig } from '../ActivityConfig';
import { ActivityData } from '../ActivityData';
import { ActivitySignUI } from '../ui/ActivitySignUI';
import { FestivalTabs } from './FestivalTabs';

const ABOVE = 4;

/** The festival's own sign-in: a reward a day, or two for a video. */
export class ActivitySignView extends ActivitySignUI {
  private readonly tabs = new FestivalTabs(this);

  constructor() {
    super();
    bindButtons(this, [
      [this.receiveBtn, () => this.oneReceive()],
      [this.thanksBtn, () => this.oneReceive()],
      [this.doubleBtn, () => this.doubleReceive()],
    ]);
    const { SignTable } = ActivityConfig;
    this.fillDays(this.firstDays, SignTable.slice(0, ABOVE));
    this.fillDays(this.lastDays, SignTable.slice(ABOVE));
    this.showClaims();
    EventCenter.Ins.on(EventCenter.kNewDay, this, this.refresh);
  }

  private refresh() {
    this.firstDays.refresh();
    this.lastDays.refresh();
    this.showClaims();
    this.tabs.refresh();
  }

  private fillDays(list: typeof this.firstDays, days: readonly SignInfo[]) {
    list.renderHandler = ({ parts }, index) => {
      const claimed = ActivityData.GetActivityDailyDays;
      drawDay(parts, days[index], claimed);
      parts.Num.text = `X${days[index].Num}`;
      parts.Frame.skin = 'subpkg/GameUI/kuang2.png';
      parts.Frame.visible = days[index].Id === claimed + 1;
    };
    list.clickHandler = (index) => EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [days[index].ItemId]);
    list.array = days;
  }

  private showClaims() {
    const { isSigned } = ActivityData;
    arrangeClaim(this.doubleBtn, this.receiveBtn, this.thanksBtn);
    this.doubleBtn.visible = !isSigned;
    if (isSigned) for (const button of [this.receiveBtn, this.thanksBtn]) button.visible = false;
    this.nextDay.visible = isSigned;
  }

  private oneReceive() {
    this.Receive(1);
    GetSDK().eportAnalytics_ta('daily_bonus', { login_days: ActivityData.GetActivityDailyDays });
  }

  private doubleReceive() {
    GetSDK().ShowVideoAd(VideoSpot.Video11, (ended) => {
      if (!ended) return;
      GetSDK().eportAnalytics_ta('daily_bonus', { login_days: ActivityData.GetActivityDailyDays });
      if (!this.destroyed) this.Receive(2);
    });
  }

  private Receive(multiplier: number) {
    if (ActivityData.isSigned) return;
    ActivityData.ActivitySignNow = GameData.getDay();
    const day = ActivityConfig.SignTable[ActivityData.GetActivityDailyDays];
    const reward = new ItemData(day.ItemId, day.Num * multiplier);
    SignConfig.pay(reward);
    ActivityData.ActivityDailyDays = 1;
    this.refresh();
  }

  onLeave() {
    this.tabs.close();
  }
}
