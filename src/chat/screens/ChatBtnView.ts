import { EventCenter } from '../../base/EventCenter';
import { Screens } from '../../core/Screens';
import { type Control, stage } from '../../engine';
import { FriendModel } from '../../friends/FriendModel';
import { ownId } from '../../server/ServerCall';
import { bindButtons } from '../../windows/bindButtons';
import { standAt } from '../../windows/standAt';
import { ChatStore } from '../ChatStore';
import { ChatBtnUI } from '../ui/ChatBtnUI';
import { keepChatting } from './keepChatting';

/** The card of a player who wrote a line: to talk in private, or to become friends. */
export class ChatBtnView extends ChatBtnUI {
  constructor(
    private readonly id: string,
    face: Control,
  ) {
    super();
    EventCenter.Ins.event(EventCenter.kCloseChatBtn);
    standAt(this, face);
    this.addBtn.visible = !FriendModel.FriendArray.has(id);
    bindButtons(this, [
      [this.priBtn, () => this.talk()],
      [this.addBtn, () => this.befriend()],
    ]);
    for (const end of [EventCenter.kCloseChatBtn, EventCenter.kCloseUI] as const)
      EventCenter.Ins.on(end, this, this.onLeave);
    stage.addChild(this);
  }

  private talk() {
    keepChatting(this, () => {
      EventCenter.Ins.event(EventCenter.kClosePublic);
      ChatStore.AddPrivate(this.id, ownId(), false);
      Screens.Open('ChatPrivateView', this.id);
    });
  }

  private befriend() {
    FriendModel.Ask(this.id);
    this.onLeave();
  }

  onLeave() {
    this.destroy();
  }
}
