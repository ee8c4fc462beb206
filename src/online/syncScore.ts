import { GameData } from '../core/GameData';
import type { HttpApi } from './HttpApi';
import { PVPChallengeData } from './PVPChallengeData';
import { RankType } from './RankType';
import { ownId } from './ServerCall';
import type { RankListInfo } from './ServerRecords';

/** The player's own score in the ranking of raiders, if it is there. */
export function ownScore({ data }: RankListInfo): number | undefined {
  const own = data.find(({ uid }) => uid === ownId());
  return own && (Number(own.value) || 0);
}

/** Asks the server for the season's score, and confirms it. Without an answer, the score there must stay. */
export function syncScore(server: typeof HttpApi) {
  server.GetRank(RankType.PVPScore, (ranking) => {
    if (!ranking) return;
    PVPChallengeData.SetScoreNow(ownScore(ranking) ?? 0);
    sendScore(server);
  });
}

export function sendScore(server: typeof HttpApi) {
  const { ScoreNow } = PVPChallengeData;
  server.UpdateRank(RankType.PVPScore, ScoreNow, GameData.FarId, () => {
    // A new season may have begun meanwhile.
    if (ScoreNow <= PVPChallengeData.ScoreNow) PVPChallengeData.SetScoreNow(ScoreNow);
  });
}
