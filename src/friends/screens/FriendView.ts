import { EventCenter } from '../../base/EventCenter';
import { ChatStore } from '../../chat/ChatStore';
import { Screens } from '../../core/Screens';
import type { Touch } from '../../engine';
import { ownId } from '../../server/ServerCall';
import { bindButtons } from '../../windows/bindButtons';
import { showPlayer } from '../../windows/showPlayer';
import type { FriendInfo } from '../FriendInfo';
import { FriendModel } from '../FriendModel';
import { FriendUI } from '../ui/FriendUI';
import { showFriendState } from '../work/screens/showFriendState';
import { standWindow } from '../work/screens/standWindow';

/** The player's friends, and what each does for the player. */
export class FriendView extends FriendUI {
  constructor() {
    super();
    standWindow(this, -40);
    this.firendList.renderHandler = (cell, index) => this.drawRow(cell, FriendModel.FriendList[index]);
    bindButtons(this, [
      [this.recommendBtn, () => this.goToRecommended()],
      [this.addBtn, () => Screens.Open('FriendAddView')],
      [this.addplicationBtn, () => Screens.Open('FriendApplicationView')],
    ]);
    this.RefF(false);
    EventCenter.Ins.on(EventCenter.kRefF, this, this.RefF);
    FriendModel.GetFriend();
    if (!FriendModel.isFull) FriendModel.GetSFData();
  }

  /** Without `full` only those whom everybody has, until the others are known. */
  private RefF(full = true) {
    FriendModel.GetFTab(full);
    const { FriendList, FMaxNum } = FriendModel;
    this.firendList.array = FriendList;
    this.numLabel.text = `(${FriendList.length}/${FMaxNum})`;
    this.hasBox.visible = FriendList.length > 0;
    this.nobodyBox.visible = FriendList.length === 0;
    this.redDot.visible = FriendModel.GetSFTab().length > 0;
  }

  private drawRow({ parts }: (typeof this.firendList.cells)[number], friend: FriendInfo) {
    const { chatImg, delBtn } = parts;
    showPlayer(parts, friend.Id, friend.name, friend.Tx, friend.Level);
    showFriendState(parts, friend, '空闲中');
    chatImg.visible = delBtn.visible = !FriendModel.isBuiltIn(friend.Id);
    chatImg.events.on('click', this, this.talk);
    delBtn.events.on('click', this, this.part);
  }

  private friendAt({ currentTarget }: Touch): FriendInfo {
    return FriendModel.FriendList[this.firendList.rowOf(currentTarget)];
  }

  private talk(touch: Touch) {
    const { Id } = this.friendAt(touch);
    ChatStore.AddPrivate(Id, ownId(), false);
    this.onLeave();
    Screens.Open('ChatPrivateView', Id);
  }

  private part(touch: Touch) {
    FriendModel.Part(this.friendAt(touch).Id);
  }

  private goToRecommended() {
    this.onLeave();
    Screens.Open('FriendRecommendView');
  }

  onLeave() {
    Screens.Close(this);
  }
}
