import { SceneType } from '../base/SceneType';
import { GameData } from '../core/GameData';
import { Screens } from '../core/Screens';
import { SoundManager } from '../core/SoundManager';
import { Vector3 } from '../engine';
import { GetSDK } from '../platform/GetSDK';
import { HOME_SKY } from '../progression/exploring/tables/SpaceAreaTable';
import type { BuildingEntity } from '../station/BuildingEntity';
import type { BuildingInfo } from '../station/BuildingInfo';
import { SpaceAreaScene } from '../world/SpaceAreaScene';
import { CreateGuestBuildingSave } from './CreateGuestBuildingSave';
import { CreateItemConfig } from './CreateItemConfig';
import { CreateMapBuildingSave } from './CreateMapBuildingSave';
import { CreateState } from './CreateState';
import { CreateActionType } from './tables/CreateActionType';

/** A map of the player's own, or one that was shared. */
export class CreateScene extends SpaceAreaScene {
  isGuest = false;
  override mRemoveBuildingSpeed = 2;
  private guestBuildings: BuildingInfo[] = [];

  setGuestBuildingInfo(map: BuildingInfo[]) {
    if (map.length === 0) return;
    const sdk = GetSDK();
    sdk.VisitingNum++;
    sdk.VisitingModeTime = Math.floor(Date.now() / 1000);
    this.guestBuildings = map;
    this.isGuest = true;
  }

  override onInit() {
    this.mType = SceneType.Create;
    this._initScene(CreateScene.SceneUrl, HOME_SKY);
    this.initBuildingSys();
    this._initPlayer(new Vector3(0, 1, 0), 0);
    this.startPreview();
    this.begin(SoundManager.GameMusic);
  }

  protected override initBuildingSys() {
    this.build(this.isGuest ? new CreateGuestBuildingSave(this.guestBuildings) : new CreateMapBuildingSave());
  }

  /** Nobody needs the story here. */
  override ShowLevel() {
    this.ShowLevelUI();
  }

  override showUI() {
    this.mLevelUI = Screens.Open('CreateMainView');
    this.mLevelUI.onEnter();
  }

  /** Guests only look around. */
  override ShortDown() {
    if (!this.isGuest) super.ShortDown();
  }

  override LongDown() {
    if (!this.isGuest) super.LongDown();
  }

  override getHeldItem() {
    return CreateItemConfig.itemAt((GameData.ItemIndexNow ?? 0) - 1);
  }

  /** Nothing is used up. */
  override payForBuilding() {
    CreateState.AddAchievementNum(CreateActionType.Build);
  }

  /** Nothing is left of it. */
  override takeDownBuilding(building: BuildingEntity) {
    CreateState.AddAchievementNum(CreateActionType.Dismantle);
    this.BuildingSys?.CreateRemoveBuiding(building);
  }
}
