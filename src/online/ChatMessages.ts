/** The chat server's messages as the dispatcher decodes them. */
export interface MsgRoom {
  nid: number;
  nplayers: number;
}

export interface MsgChatPlayer {
  strsnsid: string;
  strname: string;
  level: number;
  headurl: string;
}

/** A chat line; `ntype` is 0 for the room, 1 for the horn, 2 for a friend. */
export interface S2U_Chat {
  ntype: number;
  strcontent: string;
  strchatersnsid: string;
  strchattime: string;
}

export interface S2U_RoomInfo {
  nid: number;
  nplayers: number;
  vplayers: MsgChatPlayer[];
}

export interface S2U_EnterRoom {
  nret: number;
  troom?: MsgRoom;
}

export interface S2U_LeaveRoom {
  nret: number;
}
