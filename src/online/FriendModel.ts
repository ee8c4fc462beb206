import type { FriendCandidateInfo, FriendInfo } from './FriendInfo';

const HOUR = 3_600_000;

/** The player's friends. */
export class FriendModel {
  declare static UnlockFriend: boolean;
  declare static F1: FriendInfo;
  declare static F2: FriendInfo;

  /** Rest of a friend, counted from the start of a job. */
  static readonly WorkCD = 24 * HOUR;
  static readonly WorkT = 2 * HOUR;
  static readonly WorkAirplaneTime = 12 * HOUR;
  static readonly FMaxNum = 50;

  /** Until then no new players are proposed. */
  static refreshTime = 0;
  static FriendArray: Record<string, FriendInfo | null> = {};
  static SFArr: Record<string, FriendCandidateInfo | null> = {};
  static TJArr: FriendCandidateInfo[] = [];
  static FriendList: FriendInfo[] = [];
  static GetOpEnd = false;
}
