import type { S2U_Chat } from '../../src/chat/ChatMessages';

/** A friend's job for another player. */
export interface Job {
  op_id: string;
  /** Who gave it. */
  friendid: string;
  op: number;
  time: string;
  flag: string;
}

export interface Player {
  name: string;
  headimg: string;
  level: number;
  /** The skin. */
  sex: number;
  /** The save, and the station once more for raiders, as the player's game wrote them. */
  otherdata: string;
  builddata: string;
  friends: string[];
  /** Who asks to be one. */
  asking: string[];
  jobs: Job[];
  visits: number;
  /** By the number of the ranking. */
  scores: Partial<Record<number, number>>;
  farid: number;
  /** Place and score among the raiders when their last season ended, until the player has been paid for them. */
  unpaid: { place: number; score: number } | null;
  /** What was said to the player alone, who wasn't in the chat. */
  lines: S2U_Chat[];
  /** What raiders did, as they wrote it. */
  hurt: string | null;
}

export const newPlayer = (special: Partial<Player>): Player => ({
  name: '',
  headimg: '',
  level: 1,
  sex: -1,
  otherdata: '',
  builddata: '',
  friends: [],
  asking: [],
  jobs: [],
  visits: 0,
  scores: {},
  farid: 0,
  unpaid: null,
  lines: [],
  hurt: null,
  ...special,
});
