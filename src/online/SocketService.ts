export interface ChatPlayerInfo {
  /** Address of the avatar. */
  url: string;
  name: string;
  lv: number;
}

/** The connection to the chat server. This build has none, so there are no rooms to enter or leave. */
export class SocketService {
  private static ins: SocketService | undefined;
  /** The players met in chat, by account id. */
  static PLdata: Record<string, ChatPlayerInfo> = {};
  /** The room that the player is in, and the one last asked for. */
  static roomId: number | null = null;
  static _roomId: number | null = null;
  static isroom = false;
  /** Players in the room. */
  static CNNum = 0;

  static get Ins(): SocketService {
    SocketService.ins ??= new SocketService();
    return SocketService.ins;
  }

  static ENTER_CHATROOM(_id: number | null) {
    console.log('进入聊天室 房间全满');
  }

  static LEAVE_CHATROOM() {}

  del() {
    SocketService.roomId = null;
    SocketService.isroom = false;
  }
}
