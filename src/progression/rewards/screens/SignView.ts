import { EventCenter } from '../../../base/EventCenter';
import { MathUtil } from '../../../base/MathUtil';
import { GameData } from '../../../core/GameData';
import { ItemData } from '../../../core/ItemData';
import { PackageManager } from '../../../core/PackageManager';
import { Screens } from '../../../core/Screens';
import { SoundManager } from '../../../core/SoundManager';
import { GetSDK } from '../../../platform/GetSDK';
import { VideoSpot } from '../../../platform/VideoSpot';
import { bindButtons } from '../../../windows/bindButtons';
import { TaskTabs } from '../../tasks/screens/TaskTabs';
import { SignConfig, type SignInfo } from '../SignConfig';
import { SignUI } from '../ui/SignUI';
import { drawDay } from './drawDay';

/** From the middle to each of two buttons. */
const ASIDE = 136;
/** The best days of the week, each with its frame. */
const FRAMES = new Map([
  [2, 'subpkg/GameUI/kuang1.png'],
  [5, 'subpkg/GameUI/kuang2.png'],
  [7, 'subpkg/GameUI/kuang3.png'],
]);

/** A reward for each day that the player comes back, for seven days and then anew. */
export class SignView extends SignUI {
  private readonly tabs: TaskTabs;

  constructor() {
    super();
    this.backBtn.events.on('click', this, this.Back);
    bindButtons(this, [
      [this.thanksBtn, () => this.Receive(1)],
      [this.receiveBtn, () => this.Receive(1)],
      [this.doubleBtn, () => this.doubleReceive()],
    ]);
    this.tabs = new TaskTabs(this);
    this.fillDays(this.firstDays, SignConfig.SignTable.slice(0, 3));
    this.fillDays(this.lastDays, SignConfig.SignTable.slice(3));
    this.showClaims();
    EventCenter.Ins.on(EventCenter.kNewDay, this, this.refresh);
    GetSDK().ShowBannerAd();
  }

  private refresh() {
    this.firstDays.refresh();
    this.lastDays.refresh();
    this.showClaims();
    this.tabs.refresh();
  }

  private fillDays(list: typeof this.firstDays, days: readonly SignInfo[]) {
    list.renderHandler = ({ parts }, index) => {
      const frame = FRAMES.get(days[index].Id);
      drawDay(parts, days[index], GameData.GetDailyDays);
      parts.Frame.visible = frame !== undefined;
      parts.Frame.skin = frame ?? '';
    };
    list.clickHandler = (index) => EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [days[index].ItemId]);
    list.array = days;
  }

  private showClaims() {
    const { isDue } = SignConfig;
    const hasTwo = GetSDK().CheckVideoBtn;
    const isBest = FRAMES.has(GameData.GetDailyDays + 1);
    this.nextDay.visible = !isDue;
    this.receiveBtn.visible = isDue && hasTwo;
    this.doubleBtn.visible = isDue && !(hasTwo && isBest);
    this.thanksBtn.visible = isDue && !hasTwo;
    const both = this.receiveBtn.visible && this.doubleBtn.visible;
    this.receiveBtn.centerX = both ? -ASIDE : 0;
    this.doubleBtn.centerX = both ? ASIDE : 0;
  }

  private doubleReceive() {
    GetSDK().watchVideo(this, VideoSpot.Video11, () => this.Receive(MathUtil.RandomInt(2, 6)));
  }

  private Receive(multiplier: number) {
    if (!SignConfig.isDue) return;
    GetSDK().eportAnalytics_ta('daily_bonus', { login_days: GameData.GetDailyDays });
    const day = SignConfig.SignTable[GameData.GetDailyDays];
    const reward = new ItemData(day.ItemId, day.Num * multiplier);
    GameData.SignNow = GameData.getDay();
    GameData.DailyDays = 1;
    this.showClaims();
    this.tabs.refresh();
    const goOn = () => {
      if (!this.destroyed) this.Back();
    };
    Screens.Open('GetRewardsView', [reward], goOn, PackageManager.mailedOf([reward]));
    SignConfig.pay(reward);
  }

  private Back() {
    SoundManager.PlaySound('Button');
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
