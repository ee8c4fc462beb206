import { SceneType } from '../../base/SceneType';
import { GameRoot } from '../../core/GameRoot';
import { LevelScene } from '../../core/LevelScene';
import { leaveRuin } from '../../core/leaveRuin';
import { CreateMapBuildingSave } from '../../create/CreateMapBuildingSave';
import { CreateScene } from '../../create/CreateScene';
import { CreateState } from '../../create/CreateState';
import { CreateActionType } from '../../create/tables/CreateActionType';
import { GetSDK } from '../../platform/GetSDK';
import { SaveBuildingSystem } from '../../server/BuildingList';
import { HttpApi } from '../../server/HttpApi';
import { ownId } from '../../server/ServerCall';
import type { BuildingInfo } from '../../station/BuildingInfo';
import { mapIn } from './chatText';

/** Whether the player is on an own map, which may be shown to others. */
export const isOnOwnMap = () => LevelScene.Ins instanceof CreateScene && !LevelScene.Ins.isGuest;

/** That map as a chat line; null when it can't be written down. */
export function ownMapText(): string | null {
  const rows = SaveBuildingSystem(new CreateMapBuildingSave().BuildingInfos);
  return rows && JSON.stringify(rows);
}

/** Goes to see the map that another player's line brings. */
export function visitMap(owner: string, text: string) {
  const sdk = GetSDK();
  if (LevelScene.Ins?.mType === SceneType.Challenge) {
    sdk.ShowTips('挑战还没结束，打完再去看吧！');
    return;
  }
  if (owner === ownId()) {
    sdk.ShowTips('无法进入自己的地图');
    return;
  }
  const map = mapIn(text);
  if (!map) return;
  leaveRuin(() => enterMap(owner, map));
}

function enterMap(owner: string, map: BuildingInfo[]) {
  GetSDK().HideBannerAd();
  CreateState.AddAchievementNum(CreateActionType.Visit);
  HttpApi.GetVisit(owner, (count) => {
    if (count !== null) HttpApi.UpdateVisit(owner, count + 1);
  });
  GameRoot.Ins.Modletrack();
  GameRoot.Ins.onEnterCreateScene(map);
}
