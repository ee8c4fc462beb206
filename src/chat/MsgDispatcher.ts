import { EventCenter } from '../base/EventCenter';
import { GetSDK } from '../platform/GetSDK';
import {
  type MsgChatPlayer,
  S2U_Chat,
  S2U_EnterRoom,
  S2U_EnterRoom_Ntf,
  S2U_LeaveRoom,
  S2U_LeaveRoom_Ntf,
  S2U_Login,
  S2U_RoomInfo,
  S2U_RoomList,
} from './ChatMessages';
import { ChatType } from './ChatType';
import type { SocketService } from './SocketService';

/** Result of a login while the chat is being repaired. */
const MAINTENANCE = 2;

/** Turns what the chat server says into the state of `SocketService` and events on the bus. */
export class MsgDispatcher {
  static readonly MSGID_C2S_LOGIN_REQ = 1001;
  static readonly MSGID_S2C_LOGIN_ACK = 1002;
  static readonly MSGID_S2C_CHATROOM_LIST_NTF = 1003;
  static readonly MSGID_S2C_CHATROOM_INFO_NTF = 1004;
  static readonly MSGID_C2S_ENTER_CHATROOM_REQ = 1005;
  static readonly MSGID_S2C_ENTER_CHATROOM_ACK = 1006;
  static readonly MSGID_C2S_LEAVE_CHATROOM_REQ = 1007;
  static readonly MSGID_S2C_LEAVE_CHATROOM_ACK = 1008;
  static readonly MSGID_C2S_CHAT_REQ = 1009;
  static readonly MSGID_S2C_CHAT_NTF = 1010;
  static readonly MSGID_C2S_HEART_REQ = 1011;
  static readonly MSGID_S2C_HEART_ACK = 1012;
  static readonly MSGID_S2C_ENTER_CHATROOM_NTF = 1013;
  static readonly MSGID_S2C_LEAVE_CHATROOM_NTF = 1014;
  static readonly MSGID_C2S_CHATROOM_LIST_REQ = 1015;

  constructor(private readonly service: typeof SocketService) {}

  /** What can't be read is dropped. */
  onMessage(id: number, body: Uint8Array<ArrayBuffer>) {
    try {
      this.take(id, body);
    } catch (fault) {
      console.error('A chat message came to nothing', id, fault);
    }
  }

  private take(id: number, body: Uint8Array<ArrayBuffer>) {
    const bus = EventCenter.Ins;
    switch (id) {
      case MsgDispatcher.MSGID_S2C_LOGIN_ACK:
        this.onLogin(S2U_Login.decode(body));
        break;
      case MsgDispatcher.MSGID_S2C_CHATROOM_LIST_NTF:
        this.onRoomList(S2U_RoomList.decode(body));
        break;
      case MsgDispatcher.MSGID_S2C_CHATROOM_INFO_NTF:
        bus.event(EventCenter.kChatRoom, S2U_RoomInfo.decode(body));
        break;
      case MsgDispatcher.MSGID_S2C_ENTER_CHATROOM_ACK:
        bus.event(EventCenter.kChatRoomEntered, S2U_EnterRoom.decode(body));
        break;
      case MsgDispatcher.MSGID_S2C_LEAVE_CHATROOM_ACK:
        bus.event(EventCenter.kChatRoomLeft, S2U_LeaveRoom.decode(body));
        break;
      case MsgDispatcher.MSGID_S2C_CHAT_NTF:
        this.onLine(S2U_Chat.decode(body));
        break;
      case MsgDispatcher.MSGID_S2C_HEART_ACK:
        break;
      case MsgDispatcher.MSGID_S2C_ENTER_CHATROOM_NTF:
        this.onJoined(S2U_EnterRoom_Ntf.decode(body).player);
        break;
      case MsgDispatcher.MSGID_S2C_LEAVE_CHATROOM_NTF:
        S2U_LeaveRoom_Ntf.decode(body);
        this.count(-1);
        break;
      default:
        console.log('No such chat message', id);
    }
  }

  private onLogin({ nret }: S2U_Login) {
    this.service.nret = nret;
    if (nret === MAINTENANCE) GetSDK().ShowTips('聊天室维护中...');
  }

  private onRoomList({ vrooms, nmaxroomplayers = 0 }: S2U_RoomList) {
    this.service.rooms = vrooms;
    this.service.nmaxroomplayers = nmaxroomplayers;
    if (vrooms.length > 0) EventCenter.Ins.event(EventCenter.kChatRooms);
  }

  private onLine(line: S2U_Chat) {
    const bus = EventCenter.Ins;
    if (line.ntype === ChatType.FriendChat) bus.event(EventCenter.kAddPrivate, [line]);
    else bus.event(EventCenter.kAddChat, line);
    bus.event(EventCenter.kRefreshChatBox, line);
    bus.event(EventCenter.kShowChat, line);
  }

  private onJoined(player: MsgChatPlayer) {
    this.service.Meet(player);
    this.count(1);
  }

  private count(change: number) {
    this.service.CNNum = Math.max(this.service.CNNum + change, 1);
    EventCenter.Ins.event(EventCenter.kRefreshNum);
  }
}
