import { DeviceClock } from '../../base/DeviceClock';
import { EventCenter } from '../../base/EventCenter';
import { Screens } from '../../core/Screens';
import { timer } from '../../engine';
import { HttpApi } from '../../server/HttpApi';
import { bindButtons } from '../../windows/bindButtons';
import { showCooldown } from '../../windows/showCooldown';
import { showPlayer } from '../../windows/showPlayer';
import { FriendModel } from '../FriendModel';
import { FriendRecommendUI } from '../ui/FriendRecommendUI';
import { standWindow } from '../work/screens/standWindow';

/** ms between two proposals. */
const refreshShoot = 5000;
const SECOND = 1000;

/** Players whom one might like. */
export class FriendRecommendView extends FriendRecommendUI {
  constructor() {
    super();
    standWindow(this);
    this.firendList.renderHandler = ({ parts }, index) => {
      const { Id, Name, Tx, Level } = FriendModel.TJArr[index];
      showPlayer(parts, Id, Name, Tx, Level);
      bindButtons(this, [[parts.addBtn, () => this.ask(index)]]);
    };
    bindButtons(this, [
      [this.friendBtn, () => this.goToFriends()],
      [this.addBtn, () => Screens.Open('FriendAddView')],
      [this.addplicationBtn, () => Screens.Open('FriendApplicationView')],
      [this.refreshBtn, () => this.refreshList()],
    ]);
    EventCenter.Ins.on(EventCenter.kRefF, this, this.RefF);
    if (this.cooldown >= SECOND) this.RefF();
    else {
      FriendModel.refreshTime = Date.now() + refreshShoot;
      this.nobodyBox.visible = FriendModel.isFull;
      if (!FriendModel.isFull) FriendModel.GetTJData();
    }
    timer.everyFrame(this, this.showTime);
    this.showTime();
  }

  private get cooldown(): number {
    return DeviceClock.left(FriendModel, 'refreshTime', refreshShoot);
  }

  private RefF() {
    const { TJArr } = FriendModel;
    this.firendList.array = TJArr;
    this.hasBox.visible = TJArr.length > 0;
    this.nobodyBox.visible = TJArr.length === 0;
    this.redDot.visible = FriendModel.GetSFTab().length > 0;
  }

  private showTime() {
    showCooldown(this.refreshBtn, this.refreshLabel, '换一批', this.cooldown);
  }

  private refreshList() {
    if (this.refreshBtn.gray) return;
    FriendModel.refreshTime = Date.now() + refreshShoot;
    if (FriendModel.hasRoom()) FriendModel.GetTJData();
  }

  private ask(row: number) {
    if (!FriendModel.hasRoom()) return;
    const [{ Id }] = FriendModel.TJArr.splice(row, 1);
    this.RefF();
    HttpApi.ApplyFriendData(Id);
  }

  private goToFriends() {
    this.onLeave();
    Screens.Open('FriendView');
  }

  onLeave() {
    Screens.Close(this);
  }
}
