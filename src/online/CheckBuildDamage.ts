import { GameData } from '../core/GameData';
import { GetSDK } from '../platform/GetSDK';
import { HomeBuildingSave } from '../station/HomeBuildingSave';
import type { HttpApi } from './HttpApi';
import { PVPApi, parseDamage } from './PVPApi';
import { PVPChallengeData } from './PVPChallengeData';
import { RankType } from './RankType';

const RIFT = 10002;
const ROCKET = 1212;

/** After the login: what raiders did to the base while the player was away, and the player's own score. */
export function CheckBuildDamage(server: typeof HttpApi) {
  if (!PVPChallengeData.UnlockPVP) {
    PVPChallengeData.UnlockPVP = HomeBuildingSave.BuildingSave.some((building) => building.ConfigID === RIFT);
    return;
  }
  const playerId = GetSDK()?.openId ?? '';
  syncScore(server, playerId);
  takeDamage(playerId);
}

function syncScore(server: typeof HttpApi, playerId: string) {
  server.GetRank(RankType.PVPScore, (ranking) => {
    // Without an answer the server's score must stay.
    if (!ranking) return;
    const own = ranking.data.find((row) => row.uid === playerId);
    if (own) PVPChallengeData.ScoreNow = Number(own.value) || 0;
    server.UpdateRank(RankType.PVPScore, own ? PVPChallengeData.ScoreNow : 0, GameData.FarId);
  });
}

function takeDamage(playerId: string) {
  PVPApi.GetBuildDamage(playerId, (text) => {
    const record = parseDamage(text);
    if (!record) return;
    PVPChallengeData.IsHit = record.Hit;
    PVPChallengeData.HitName = record.Name;
    PVPApi.UpdateBuildDamageData(playerId, { ...record, Hit: false });
    for (const [onlyId, damaged] of record.Build) {
      for (const building of HomeBuildingSave.BuildingSave) {
        const isWreck = building.ConfigID === ROCKET && building.Level === 0;
        if (building.OnlyId === onlyId && !isWreck) building.Damage = damaged === 1;
      }
    }
  });
}
