import { type Check, check } from '../base/check';
import { cutName } from '../base/cutText';
import type { FriendOpInfo } from '../friends/FriendInfo';
import type { HostAccountInfo } from '../platform/base/HostServices';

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
  /** The player's own place, or 0. */
  self_rank: number;
}

/** Someone whose base may be raided. */
export interface OpponentInfo extends RankRowInfo {
  /** The farthest area that the opponent has reached, or 0. */
  farid: number;
}

export interface PlayerBaseInfo {
  uid: string;
  name: string;
  headimg: string;
  level: number;
}

/** A friend, or someone who may become one. */
export interface FriendRowInfo {
  snsid: string;
  name: string;
  /** The skin. */
  sex: number;
  headimg: string;
  level: number;
}

/** A raid by or on the player. */
export interface PKRowInfo {
  pkid: number;
  /** As `Num_TimeStr` writes it. */
  pktime: string;
  /** The JSON text of the raid's result. */
  result: string;
}

/** A text that says something. */
const filled: Check<string> = (value) => check.text(value) || undefined;
const text = check.or(check.text, '');
const name: Check<string> = (value) => cutName(text(value));
const number = check.or(check.number, 0);
const numberOrText: Check<number | string> = (value) => check.number(value) ?? (name(value) || 0);

const stored = check.record({ data: check.text });
const rankRow = { uid: filled, name, value: numberOrText, headurl: text, level: number };
const friendRow = { snsid: filled, name, sex: number, headimg: text, level: number };
const friendOp = { op_id: filled, friendid: filled, op: numberOrText, time: text, flag: numberOrText };

/** The server's answers, looked over. Nonsense is no answer, and in a list one row less. */
export const answers = {
  /** The name is the id until there is one. */
  login: check.record({ player: check.record({ snsid: filled, name: text }) }),
  account: check.record<HostAccountInfo>({ openId: filled, smallAvatar: text, nickName: text }),
  chat: check.record({ addr: filled }),
  /** What the player's game wrote; empty when there is nothing. */
  stored: (value: unknown) => stored(value)?.data,
  player: check.record<PlayerBaseInfo>({ uid: filled, name, headimg: text, level: number }),
  ranking: check.record<RankListInfo>({ data: check.list(check.record<RankRowInfo>(rankRow)), self_rank: number }),
  opponents: check.list(check.record<OpponentInfo>({ ...rankRow, farid: number })),
  friends: check.list(check.record<FriendRowInfo>(friendRow)),
  friendOp: check.record<FriendOpInfo>(friendOp),
  friendOps: check.list(check.record<FriendOpInfo>(friendOp)),
  /** The JSON text of a `BuildDamageInfo`. */
  damage: filled,
  raids: check.list(check.record<PKRowInfo>({ pkid: check.whole(), pktime: text, result: text })),
};
