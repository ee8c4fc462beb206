import { GameData } from '../core/GameData';
import { RankType } from '../rankings/RankType';
import { HttpApi } from '../server/HttpApi';
import { ownId } from '../server/ServerCall';
import { CreateState } from './CreateState';
import { CreateActionType } from './tables/CreateActionType';

/** How often others have seen the player's maps: an achievement counts it, and a ranking. */
export function reportVisits(onRanked?: () => void) {
  HttpApi.GetVisit(ownId(), (count) => {
    if (count === null) return;
    CreateState.SetAchievementNum(CreateActionType.ByVisit, count);
    HttpApi.UpdateRank(RankType.CreateVisit, count, GameData.FarId, (isRanked) => isRanked && onRanked?.());
  });
}
