import { ItemConfig } from '../core/ItemConfig';
import { GetSDK } from '../platform/GetSDK';
import { PVPApi } from '../server/PVPApi';
import { ownId } from '../server/ServerCall';
import type { ChallengeScene } from './ChallengeScene';
import { PVPChallengeData } from './PVPChallengeData';
import { RaidReports } from './RaidReports';

const AVENGED = 5;

/**
 * A raid is over. Its victim hears of the damage at once, as repairs may begin; the score and the report wait until the
 * raider has opened the chests.
 */
export function countRaid({ foreverId, BuildingSys }: ChallengeScene) {
  const { ChallengeFriendId: VictimId, ChallengePKId, ChallengeNo, ChallengeScore } = PVPChallengeData;
  PVPChallengeData.ChallengePKId = null;
  const lost = new Set(BuildingSys?.BuildOnly);
  PVPApi.UpdateBuildDamageData(VictimId, {
    Hit: true,
    Build: foreverId.map(([id, damaged]) => [id, lost.has(id) ? 1 : damaged]),
    Name: GetSDK().nickname,
  });
  PVPChallengeData.ScoreEarned += ChallengeScore;
  // A revenge that falls short may be tried again.
  if (ChallengePKId !== null && ChallengeNo < AVENGED) return;
  const Builds = ItemConfig.Exchange1(BuildingSys?.FunBuild ?? []);
  const raid = { AttackerId: ownId(), VictimId, Builds, ChallengeNo, ChallengeScore, ChallengeSpoils: [] };
  RaidReports.begin({ ...raid, Operation: false }, ChallengePKId);
}
