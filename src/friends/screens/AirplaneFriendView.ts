import { BuildConfig } from '../../base/BuildConfig';
import { EventCenter } from '../../base/EventCenter';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { bindButtons } from '../../windows/bindButtons';
import { showPlayer } from '../../windows/showPlayer';
import type { CmpAirplane } from '../CmpAirplane';
import type { FriendInfo } from '../FriendInfo';
import { FriendModel } from '../FriendModel';
import { AirplaneFriendUI } from '../ui/AirplaneFriendUI';
import { showFriendState } from '../work/screens/showFriendState';

/** Chooses the friend who flies the airplane, or sends the pilot home. */
export class AirplaneFriendView extends AirplaneFriendUI {
  constructor(private readonly airplane: CmpAirplane) {
    super();
    this.mainBox.centerY = BuildConfig.windowY;
    this.friendList.renderHandler = (cell, index) => this.drawRow(cell, FriendModel.FriendList[index]);
    bindButtons(this, [[this.eqitBtn, () => this.onLeave()]]);
    GetSDK().ShowBannerAd();
    this.RefF(false);
    EventCenter.Ins.on(EventCenter.kRefF, this, () => {
      airplane.CheckPilot();
      this.RefF();
    });
    FriendModel.GetFriend();
  }

  /** Without `full` only those whom everybody has, until the others are known. */
  private RefF(full = true) {
    FriendModel.GetFTab(full);
    const { FriendList } = FriendModel;
    this.friendList.array = FriendList;
    this.hasBox.visible = FriendList.length > 0;
    this.nobodyBox.visible = FriendList.length === 0;
  }

  private drawRow({ parts }: (typeof this.friendList.cells)[number], friend: FriendInfo) {
    const { takeBtn, dropBtn } = parts;
    const { Fid } = this.airplane;
    const isPilot = friend.Id === Fid;
    showPlayer(parts, friend.Id, friend.name, friend.Tx, friend.Level);
    showFriendState(parts, isPilot ? { ...friend, FPOP: null } : friend);
    takeBtn.visible = Fid === null && !friend.FPOP;
    dropBtn.visible = isPilot;
    bindButtons(this, [
      [takeBtn, () => this.take(friend)],
      [dropBtn, () => this.dismiss()],
    ]);
  }

  private take(friend: FriendInfo) {
    this.airplane.Employ(friend);
    this.friendList.refresh();
  }

  private dismiss() {
    this.airplane.Dismiss();
    this.friendList.refresh();
  }

  onLeave() {
    Screens.Close(this);
    EventCenter.Ins.event(EventCenter.kRefreshAirplaneFriend);
  }
}
