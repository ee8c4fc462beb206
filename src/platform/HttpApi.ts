import { EventCenter } from '../base/EventCenter';
import type { SaveRecord } from '../core/SavedFields';

/** A row of a ranking. */
export interface RankRowInfo {
  uid: string;
  name: string;
  value: number | string;
  headurl: string;
  level: number;
}

export interface RankListInfo {
  /** Best first. */
  data: RankRowInfo[];
  self_rank: number;
}

export interface PlayerBaseInfo {
  uid: string;
  name: string;
  headimg: string;
  level: number;
}

/** The game server's client. This build plays without a server, so every answer is the one of a switched-off server. */
export class HttpApi {
  static Login() {
    EventCenter.Ins.event('SDKLogin');
  }

  static SynBaseData() {}

  static Save(_save: SaveRecord) {}

  static GetRank(_type: number, callback: (list: RankListInfo | null) => void) {
    callback(null);
  }

  static UpdateRank(_type: number, _value: number, _farId: number) {}

  static DelFriendOp(_friendId: string, _opId: string) {}

  static GetFriendinfo(_id: string, callback: (player: PlayerBaseInfo | null) => void) {
    callback(null);
  }
}
