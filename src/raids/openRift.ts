import { GameData } from '../core/GameData';
import { GameStorage } from '../core/GameStorage';
import { RankType } from '../rankings/RankType';
import { HttpApi } from '../server/HttpApi';
import { PVPApi } from '../server/PVPApi';
import { ownId } from '../server/ServerCall';
import { BuildingConfig } from '../station/BuildingConfig';
import type { BuildingSystem } from '../station/BuildingSystem';
import { GivenBuildings } from '../station/GivenBuildings';
import { PVPChallengeData } from './PVPChallengeData';
import { PVPSeasonConfig } from './PVPSeasonConfig';

const AREA_OF_RIFT = 9003;

/** Whoever has come far enough gets the portal to the rift, and can be raided from then on. */
export function openRift(station: BuildingSystem) {
  if (GameData.FarId < AREA_OF_RIFT || PVPChallengeData.UnlockPVP) return;
  PVPChallengeData.UnlockPVP = true;
  PVPChallengeData.Season = PVPSeasonConfig.season;
  PVPApi.UpdateBuildDamageData(ownId(), station.GetBuild_PVP());
  HttpApi.UpdateRank(RankType.PVPScore, 0, GameData.FarId);
  for (const cell of BuildingConfig.GetPos_PVP()) GivenBuildings.clear(station, station.FindBuildingByGrid(cell));
  GivenBuildings.build(station, BuildingConfig.PvpBuildings);
  GameStorage.Save(true);
}
