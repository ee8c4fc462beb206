import { EventCenter } from '../../../base/EventCenter';
import { MathUtil } from '../../../base/MathUtil';
import { TimelinessType } from '../../../base/TimelinessType';
import { GameClock } from '../../../core/GameClock';
import { PackageManager } from '../../../core/PackageManager';
import { PackageDefaults } from '../../../core/package/PackageDefaults';
import { Screens } from '../../../core/Screens';
import { SoundManager } from '../../../core/SoundManager';
import { ItemId } from '../../../core/tables/ItemId';
import { timer } from '../../../engine';
import { GetSDK } from '../../../platform/GetSDK';
import { PopupViewType } from '../../../platform/PopupViewType';
import { VideoSpot } from '../../../platform/VideoSpot';
import { bindButtons } from '../../../windows/bindButtons';
import { BonusRewardData } from '../BonusRewardData';
import { TrialJetUI } from '../ui/TrialJetUI';

/** Lends the better grab tool for as long as its energy lasts, or twice as long after a video. */
export class TrialJetView extends TrialJetUI {
  constructor() {
    super();
    bindButtons(this, [
      [this.thanksBtn, () => this.onLeave()],
      [this.doubleBtn, () => GetSDK().watchVideo(this, VideoSpot.Video18, () => this.begin(2))],
    ]);
    this.trialBtn.events.on('click', this, () => this.begin(1));
    this.timeLabel.text = String(BonusRewardData.JetTrialTime);
    this.countDown();
    timer.everyFrame(this, this.countDown);
    GetSDK().announceWindow(PopupViewType.Open18);
  }

  private countDown() {
    this.leaveTime.text = MathUtil.showTimeStr(BonusRewardData.JetLeaveTime);
  }

  private begin(times: number) {
    SoundManager.PlaySound('Button');
    Object.assign(PackageManager.grabToolCell, {
      ...PackageDefaults.GrabTool(),
      Itemid: ItemId.GravityGun,
      Timeliness: TimelinessType.Time,
      DieTime: BonusRewardData.JetTrialTime * times,
      GetTime: GameClock.GameTime,
    });
    EventCenter.Ins.event(EventCenter.kThingsBtn, true);
    BonusRewardData.JetTrialTime = 0;
    BonusRewardData.ejectJet = true;
    EventCenter.Ins.event(EventCenter.kHideJetBox);
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
