import { AddMail } from '../core/AddMail';
import { GameData } from '../core/GameData';
import { PackageManager } from '../core/PackageManager';
import { GetSDK } from '../platform/GetSDK';
import { HttpApi } from './HttpApi';
import { PVPChallengeData } from './PVPChallengeData';
import { PVPSeasonConfig } from './PVPSeasonConfig';
import { RankType } from './RankType';
import { ownScore, syncScore } from './syncScore';

/** The player's place among the raiders of a season. */
export class SeasonScore {
  /** What a raid has earned. */
  static Add(points: number) {
    if (PVPChallengeData.AddScoreNow(points)) SeasonScore.send();
    else syncScore(HttpApi);
  }

  /** The server has told the score: what waited for it is added. */
  static Take(score: number) {
    PVPChallengeData.SetScoreNow(score);
    if (PVPChallengeData.ScoreNow !== score) SeasonScore.send();
  }

  private static send() {
    HttpApi.UpdateRank(RankType.PVPScore, PVPChallengeData.ScoreNow, GameData.FarId);
  }

  /** Pays for the season that has ended, once, and begins the next. */
  static checkSeason() {
    const { season } = PVPSeasonConfig;
    if (!PVPChallengeData.UnlockPVP || PVPChallengeData.Season >= season) return;
    PVPChallengeData.Season = season;
    HttpApi.GetRank(RankType.PVPScore, (ranking) => {
      if (!ranking) return;
      const { self_rank } = ranking;
      const reward = self_rank > 0 ? PackageManager.ResetGiftArray(PVPSeasonConfig.GetPVPReward(self_rank)) : [];
      if (reward.length > 0) {
        GetSDK().ShowTips('赛季结算奖励,已放入邮箱！');
        AddMail('赛季奖励', reward);
      }
      // Whoever came too far behind for a reward keeps the points.
      const isPaid = self_rank === 0 || reward.length > 0;
      PVPChallengeData.SetScoreNow(isPaid ? 0 : (ownScore(ranking) ?? PVPChallengeData.ScoreNow));
      SeasonScore.send();
    });
  }
}
