import { MathUtil } from '../base/MathUtil';
import type { ItemData } from '../core/ItemData';
import { TStr_Num } from '../server/timeText';
import { BoxRewardTable } from './tables/BoxRewardTable';
import { RankRewardTable } from './tables/RankRewardTable';

const HOUR = 3_600_000;
/** The rift opens for 72 hours, and is shut for one. */
const CYCLE = 73 * HOUR;

/** When the rift is open, and what a season brings. */
export class PVPSeasonConfig {
  /** When the rift was open for the first time, in the player's local time. */
  static readonly PVPStartDate = '2021-03-29 00:00:00';
  static readonly PVPEndDate = '2021-03-31 23:59:59';

  /** Points for each unit of prosperity that a destroyed building had. */
  static readonly ChallengeRatio = 5;
  /** Seconds that a raid lasts. */
  static readonly ChallengeTime = 300;
  /** Where a raider arrives, looking along this yaw. */
  static readonly ChallengePos = { x: 0, y: 2, z: -11 };
  static readonly ChallengeRot = 0;

  static readonly RankReward = RankRewardTable;
  static readonly BoxReward = BoxRewardTable;

  /** The number of the season, from 1. A new one begins whenever the rift shuts, except for the first time. */
  static get season(): number {
    return Math.max(PVPSeasonConfig.timesShut, 1);
  }

  /** How often the rift has shut so far. */
  private static get timesShut(): number {
    return Math.max(Math.ceil((Date.now() - TStr_Num(PVPSeasonConfig.PVPEndDate)) / CYCLE), 0);
  }

  /** When the rift shuts next, in ms. */
  static get EndTime(): number {
    return TStr_Num(PVPSeasonConfig.PVPEndDate) + CYCLE * PVPSeasonConfig.timesShut;
  }

  /** When it opened, or opens next. */
  static get StartTime(): number {
    const first = TStr_Num(PVPSeasonConfig.PVPStartDate);
    const now = Date.now();
    return now <= first ? first - CYCLE : first + CYCLE * (Math.ceil((now - first + HOUR) / CYCLE) - 1);
  }

  static get StartPVP(): boolean {
    const now = Date.now();
    return PVPSeasonConfig.StartTime <= now && now < PVPSeasonConfig.EndTime;
  }

  /** What a place in the ranking is worth. */
  static GetPVPReward(rank: number): readonly ItemData[] {
    const row = RankRewardTable.find(({ StartNo, EndNo }) => StartNo <= rank && rank <= EndNo);
    if (!row) console.log('排名不正确/过低 rankNo=>', rank);
    return row?.Reward ?? [];
  }

  /** What a chest of a level from 1 to 5 holds this time. */
  static GetBoxReward(level: number): readonly ItemData[] {
    const choices = BoxRewardTable[level - 1];
    return choices[MathUtil.RandomInt(0, choices.length)];
  }
}
