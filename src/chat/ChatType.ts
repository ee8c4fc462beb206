/** Who reads a chat line: the room, everybody (a horn line), or one friend. */
export enum ChatType {
  RoomChat = 0,
  WorldChat = 1,
  FriendChat = 2,
}
