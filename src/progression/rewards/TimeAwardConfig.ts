import { GameData } from '../../core/GameData';
import { type OnlineAward, OnlineAwardsTable } from './tables/OnlineAwardsTable';

/** What the player gets for the time played today. */
export class TimeAwardConfig {
  static readonly OnlineAwardsTable = OnlineAwardsTable;

  /** None once all of today's are claimed. */
  static get Next(): OnlineAward | undefined {
    return OnlineAwardsTable[GameData.OnlineRewardGetIndex + 1];
  }
}
