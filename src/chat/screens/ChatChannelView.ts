import { EventCenter } from '../../base/EventCenter';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { bindButtons } from '../../windows/bindButtons';
import { DARK } from '../../windows/ui/marks';
import type { MsgRoom, S2U_LeaveRoom } from '../ChatMessages';
import { ChatStore } from '../ChatStore';
import { SocketService } from '../SocketService';
import { ChatChannelUI } from '../ui/ChatChannelUI';
import { keepChatting } from './keepChatting';
import { showRoom } from './showRoom';
import { standChat } from './standChat';

const CHOSEN = { skin: 'subpkg/GameUI/backpack_bt_40.png', color: '#ff871b' };
const OTHER = { skin: 'subpkg/GameUI/backpack_bt_1.png', color: DARK };

/** All chat rooms. */
export class ChatChannelView extends ChatChannelUI {
  private channelId: number | null = null;
  /** The player is leaving a room for the chosen one. */
  private isMoving = false;

  constructor() {
    super();
    standChat(this);
    this.redDot.visible = ChatStore.GetPrivateRed();
    this.channelLabel.visible = this.numLabel.visible = false;
    this.channelList.renderHandler = ({ parts: { face, channelName } }, index) => {
      const { nid, nplayers } = SocketService.rooms[index];
      const { skin, color } = nid === this.channelId ? CHOSEN : OTHER;
      face.skin = skin;
      channelName.color = color;
      channelName.text = `频道：${nid}(${nplayers}/${SocketService.nmaxroomplayers})`;
    };
    this.channelList.clickHandler = (index) => {
      this.channelId = SocketService.rooms[index].nid;
      this.channelList.refresh();
    };
    const goBack = () => keepChatting(this, () => Screens.Open('ChatPublicView'));
    bindButtons(this, [
      [this.refreshBtn, () => this.change()],
      [this.backoutBtn, goBack],
      [this.privateBtn, () => keepChatting(this, () => Screens.Open('ChatPrivateView'))],
    ]);
    const bus = EventCenter.Ins;
    bus.on(EventCenter.kChatRooms, this, this.showRooms);
    bus.on(EventCenter.kChatRoomLeft, this, this.onLeft);
    for (const change of [EventCenter.kRefreshNum, EventCenter.Enter_CHATROOM_ERR] as const) {
      bus.on(change, this, () => showRoom(this));
    }
    bus.on(EventCenter.kGoBack, this, goBack);
    SocketService.CHATROOM_LIST();
  }

  private get chosen(): MsgRoom | undefined {
    return SocketService.rooms.find(({ nid }) => nid === this.channelId);
  }

  private showRooms() {
    const { rooms, roomId } = SocketService;
    this.channelList.array = rooms;
    if (roomId === null) return;
    SocketService.CNNum = rooms.find(({ nid }) => nid === roomId)?.nplayers ?? 0;
    showRoom(this);
  }

  private change() {
    const { roomId, nmaxroomplayers } = SocketService;
    const problem =
      this.channelId === null
        ? '请选择频道'
        : this.channelId === roomId
          ? '你已在此频道'
          : (this.chosen?.nplayers ?? 0) >= nmaxroomplayers
            ? '该频道已满'
            : '';
    if (problem) {
      GetSDK().ShowTips(problem);
      return;
    }
    if (roomId === null) SocketService.ENTER_CHATROOM(this.channelId);
    else {
      this.isMoving = true;
      SocketService.LEAVE_CHATROOM();
      SocketService.roomId = null;
    }
    ChatStore.refreshChannelTime = Date.now() + ChatStore.Cooldown;
    ChatStore.ChatArray = [];
  }

  /** After a lost connection the player leaves and enters without this screen. */
  private onLeft({ nret }: S2U_LeaveRoom) {
    if (!this.isMoving) return;
    this.isMoving = false;
    if (nret === 0) SocketService.ENTER_CHATROOM(this.channelId);
  }

  onLeave() {
    ChatStore.ChatNow = false;
    Screens.Close(this);
  }
}
