import { optional, ProtoMessage, repeated, sint32, text } from './ProtoMessage';

// What the game (U2S) and the chat server (S2U) tell each other.

export interface U2S_Login {
  nver: number;
  strsnsid: string;
  strname: string;
  level: number;
  headurl: string;
}
export const U2S_Login = new ProtoMessage<U2S_Login>({
  nver: sint32,
  strsnsid: text,
  strname: text,
  level: sint32,
  headurl: text,
});

/** 0 lets the player in; 2 says that the chat is being repaired. */
export interface S2U_Login {
  nret: number;
}
export const S2U_Login = new ProtoMessage<S2U_Login>({ nret: sint32 });

export interface MsgRoom {
  nid: number;
  nplayers: number;
}
export const MsgRoom = new ProtoMessage<MsgRoom>({ nid: sint32, nplayers: sint32 });

export interface S2U_RoomList {
  vrooms: MsgRoom[];
  nmaxroomplayers?: number;
}
export const S2U_RoomList = new ProtoMessage<S2U_RoomList>({
  vrooms: repeated(MsgRoom.field),
  nmaxroomplayers: optional(sint32),
});

export interface U2S_EnterRoom {
  nid: number;
  strsnsid: string;
}
export const U2S_EnterRoom = new ProtoMessage<U2S_EnterRoom>({ nid: sint32, strsnsid: text });

export interface MsgChatPlayer {
  strsnsid: string;
  strname: string;
  level: number;
  headurl: string;
}
export const MsgChatPlayer = new ProtoMessage<MsgChatPlayer>({
  strsnsid: text,
  strname: text,
  level: sint32,
  headurl: text,
});

/** The room that was entered, with everybody in it. */
export interface S2U_RoomInfo {
  nid: number;
  nplayers: number;
  vplayers: MsgChatPlayer[];
}
export const S2U_RoomInfo = new ProtoMessage<S2U_RoomInfo>({
  nid: sint32,
  nplayers: sint32,
  vplayers: repeated(MsgChatPlayer.field),
});

/** 0 lets the player in. */
export interface S2U_EnterRoom {
  nret: number;
  troom?: MsgRoom;
}
export const S2U_EnterRoom = new ProtoMessage<S2U_EnterRoom>({ nret: sint32, troom: optional(MsgRoom.field) });

export interface U2S_LeaveRoom {
  nid: number;
  strsnsid: string;
}
export const U2S_LeaveRoom = new ProtoMessage<U2S_LeaveRoom>({ nid: sint32, strsnsid: text });

export interface S2U_LeaveRoom {
  nret: number;
}
export const S2U_LeaveRoom = new ProtoMessage<S2U_LeaveRoom>({ nret: sint32 });

/** `ntype` is a `ChatType`; only a line to a friend names one. */
export interface U2S_Chat {
  ntype: number;
  strcontent: string;
  strfriendsnsid?: string;
}
export const U2S_Chat = new ProtoMessage<U2S_Chat>({
  ntype: sint32,
  strcontent: text,
  strfriendsnsid: optional(text),
});

export interface S2U_Chat {
  ntype: number;
  strcontent: string;
  strchatersnsid: string;
  /** Date and time with one blank between them. */
  strchattime: string;
}
export const S2U_Chat = new ProtoMessage<S2U_Chat>({
  ntype: sint32,
  strcontent: text,
  strchatersnsid: text,
  strchattime: text,
});

export interface S2U_LeaveRoom_Ntf {
  strsnsid: string;
}
export const S2U_LeaveRoom_Ntf = new ProtoMessage<S2U_LeaveRoom_Ntf>({ strsnsid: text });

export interface S2U_EnterRoom_Ntf {
  player: MsgChatPlayer;
}
export const S2U_EnterRoom_Ntf = new ProtoMessage<S2U_EnterRoom_Ntf>({ player: MsgChatPlayer.field });
