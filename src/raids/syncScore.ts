import { GameData } from '../core/GameData';
import { RankType } from '../rankings/RankType';
import type { HttpApi } from '../server/HttpApi';
import { ownId } from '../server/ServerCall';
import type { RankListInfo } from '../server/ServerRecords';
import { PVPChallengeData } from './PVPChallengeData';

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
