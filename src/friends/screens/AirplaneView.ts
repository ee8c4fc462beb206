import { BuildConfig } from '../../base/BuildConfig';
import { EventCenter } from '../../base/EventCenter';
import { MathUtil } from '../../base/MathUtil';
import { Screens } from '../../core/Screens';
import { timer } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { DefenseCard } from '../../station/screens/DefenseCard';
import { bindButtons } from '../../windows/bindButtons';
import { showFace } from '../../windows/showFace';
import { showName } from '../../windows/showName';
import type { CmpAirplane } from '../CmpAirplane';
import { FriendModel } from '../FriendModel';
import { AirplaneUI } from '../ui/AirplaneUI';

const NAME_ROOM = 260;

/** Shows the airplane and who flies it, and raises its level. */
export class AirplaneView extends AirplaneUI {
  constructor(private readonly airplane: CmpAirplane) {
    super();
    this.mainBox.centerY = BuildConfig.windowY;
    new DefenseCard(this, airplane);
    bindButtons(this, [
      [this.changeBtn, () => Screens.Open('AirplaneFriendView', airplane)],
      [this.eqitBtn, () => this.onLeave()],
    ]);
    EventCenter.Ins.on(EventCenter.kRefreshAirplaneFriend, this, this.RefreshFriend);
    GetSDK().ShowBannerAd();
    this.RefreshFriend();
    timer.everyFrame(this, this.showDuty);
  }

  /** At first, and when the list of friends has closed. */
  private RefreshFriend() {
    // This window stays when all others close, and so would the monsters' bars.
    EventCenter.Ins.event(EventCenter.kHideHpAll);
    const { Fid, FName, FTx, FLevel } = this.airplane;
    this.pilotBox.visible = Fid !== null;
    this.nobodyLabel.visible = Fid === null;
    showName(this.friendLabel, FName ?? '', NAME_ROOM);
    this.idLabel.text = `ID: ${FriendModel.AbbreviationId(Fid ?? '')}`;
    this.friendLevelLabel.text = String(FLevel ?? '');
    showFace(this.txImg, FTx ?? '');
    this.showDuty();
  }

  private showDuty() {
    const { Fid, left } = this.airplane;
    this.workLabel.visible = left > 0;
    this.workLabel.text = `正在保卫你的基地\n剩余:${MathUtil.changeTimeStr(left / 1000)}`;
    this.tiredLabel.visible = Fid !== null && left === 0;
  }

  onLeave() {
    Screens.Close(this);
  }
}
