/** One chat line. */
export interface ChatMessageInfo {
  /** The sender's account id. */
  Id: string;
  name: string;
  /** Address of the sender's avatar. */
  tx: string;
  text: string;
  /** As the server wrote it. */
  time: string;
  /** It went to all rooms. */
  isHorn: boolean;
}

/** The lines between two players. */
export interface PrivateChatInfo {
  roleId1: string;
  roleId2: string;
  /** Oldest first. */
  ChatArray: ChatMessageInfo[];
  Unread: boolean;
  /** The player didn't take it off the list. */
  Visible: boolean;
}

/** They take three minutes to pass. */
const MOST_HORNS = 20;

/** The chat of this run, of which nothing else is saved. */
export class ChatStore {
  /** A video was watched for a horn line that nobody has heard yet. */
  declare static HornPaid: boolean;

  static ChatArray: ChatMessageInfo[] = [];
  /** Horn lines that wait for the marquee. */
  static readonly HornArray: string[] = [];
  static readonly PrivateArray: PrivateChatInfo[] = [];
  /** A chat screen is open. */
  static ChatNow = false;
  /** The socket's connection: 0 nothing pending, 1 first connection after the login, 2 reconnection. */
  static ChatNo: 0 | 1 | 2 = 0;
  /** Until then no line may be sent, and no channel changed; ms since the epoch. */
  static ChatTime = 0;
  static refreshChannelTime = 0;
  /** ms from one line to the next, and from one change of channels to the next. */
  static readonly Cooldown = 5000;

  static StartCooldown() {
    ChatStore.ChatTime = Date.now() + ChatStore.Cooldown;
  }

  static AddChat(Id: string, name: string, tx: string, text: string, time: string, isHorn = false) {
    ChatStore.ChatArray.push({ Id, name, tx, text, time, isHorn });
  }

  /** While nobody plays none of them passes, and whoever comes back wants no hour of old ones. */
  static AddHorn(text: string) {
    const { HornArray } = ChatStore;
    HornArray.push(text);
    if (HornArray.length > MOST_HORNS) HornArray.shift();
  }

  static GetHorn(): string | null {
    return ChatStore.HornArray.shift() ?? null;
  }

  /** Adds a line to the pair's conversation, or only opens it. */
  static AddPrivate(
    roleId1: string,
    roleId2: string,
    hasMessage: boolean,
    Id = '',
    name = '',
    tx = '',
    text = '',
    time = '',
    read = false,
  ) {
    let chat = ChatStore.GetPrivate(roleId1, roleId2);
    if (!chat) {
      chat = { roleId1, roleId2, ChatArray: [], Unread: false, Visible: true };
      ChatStore.PrivateArray.push(chat);
    }
    if (hasMessage) {
      chat.Unread = !read;
      chat.ChatArray.push({ Id, name, tx, text, time, isHorn: false });
    }
    chat.Visible = true;
  }

  static DelPrivate(a: string, b: string) {
    const chat = ChatStore.GetPrivate(a, b);
    if (chat) chat.Visible = false;
  }

  static GetPrivate(a: string, b: string): PrivateChatInfo | null {
    const isPair = ({ roleId1, roleId2 }: PrivateChatInfo) =>
      (roleId1 === a && roleId2 === b) || (roleId1 === b && roleId2 === a);
    return ChatStore.PrivateArray.find(isPair) ?? null;
  }

  /** A conversation on the list is unread. */
  static GetPrivateRed(): boolean {
    return ChatStore.GetPrivateShow().some((chat) => chat.Unread);
  }

  static GetPrivateShow(): PrivateChatInfo[] {
    return ChatStore.PrivateArray.filter((chat) => chat.Visible);
  }
}
