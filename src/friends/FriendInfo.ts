/** The job that the player has given a friend. */
export interface FriendOpInfo {
  op_id: string;
  /** The player who took the friend to work. */
  friendid: string;
  op: number | string;
  /** Start of the job in local time, as "YYYY-MM-DD hh:mm:ss". */
  time: string;
  /** A `FriendWorkState`, as a number or its text. */
  flag: number | string;
}

export interface FriendInfo {
  Id: string;
  name: string;
  /** The friend's skin. */
  sex: number;
  /** Picture of the friend; may be empty. */
  Tx: string;
  Level: number;
  FPOP: FriendOpInfo | null;
}

/** Someone who asks to be a friend, or whom the server proposes. */
export interface FriendCandidateInfo {
  Id: string;
  Name: string;
  sex: number;
  Tx: string;
  Level: number;
}
