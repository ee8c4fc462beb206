import { ItemConfig } from '../core/ItemConfig';
import type { ItemData } from '../core/ItemData';
import { PackageManager } from '../core/PackageManager';
import { GetSDK } from '../platform/GetSDK';
import type { ChallengeScene } from './ChallengeScene';
import { PVPApi, parseRaid } from './PVPApi';
import { PVPChallengeData } from './PVPChallengeData';
import { SeasonScore } from './SeasonScore';
import { ownId } from './ServerCall';

const AVENGED = 5;

/** Tells the server how a raid went: the victim, the ranking, and whoever reads reports. */
export function reportRaid({ foreverId, BuildingSys }: ChallengeScene, spoils: readonly ItemData[]) {
  const { ChallengeFriendId: VictimId, ChallengePKId, ChallengeNo, ChallengeScore } = PVPChallengeData;
  PVPChallengeData.ChallengePKId = null;
  const lost = new Set(BuildingSys?.BuildOnly);
  PVPApi.UpdateBuildDamageData(VictimId, {
    Hit: true,
    Build: foreverId.map(([id, damaged]) => [id, lost.has(id) ? 1 : damaged]),
    Name: GetSDK().nickname,
  });
  SeasonScore.Add(ChallengeScore);
  if (ChallengePKId === null) {
    PVPApi.SavePKData(VictimId, {
      AttackerId: ownId(),
      VictimId,
      Builds: ItemConfig.Exchange1(BuildingSys?.FunBuild ?? []),
      ChallengeNo,
      ChallengeScore,
      ChallengeSpoils: ItemConfig.Exchange1(PackageManager.ResetGiftArray(spoils)),
      Operation: false,
    });
  } else if (ChallengeNo >= AVENGED) markAvenged(VictimId, ChallengePKId);
}

function markAvenged(raider: string, pkid: number) {
  PVPApi.GetPKData((rows) => {
    const raid = parseRaid(rows?.find((row) => row.pkid === pkid)?.result ?? '');
    if (raid) PVPApi.UpdatePKData(raider, pkid, { ...raid, Operation: true });
  });
}
