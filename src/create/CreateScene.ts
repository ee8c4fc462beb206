import { SceneType } from '../base/SceneType';
import { SoundManager } from '../core/SoundManager';
import { Vector3 } from '../engine';
import { GetSDK } from '../platform/GetSDK';
import type { BuildingEntity } from '../station/BuildingEntity';
import type { BuildingInfo } from '../station/BuildingInfo';
import { DropItemManager } from '../world/floats/DropItemManager';
import { Turn } from '../world/SceneParts';
import { SpaceAreaScene } from '../world/SpaceAreaScene';
import { CreateGuestBuildingSave } from './CreateGuestBuildingSave';
import { CreateMapBuildingSave } from './CreateMapBuildingSave';
import { CreateStorage } from './CreateStorage';

/** A map of the player's own, or one that was shared. */
export class CreateScene extends SpaceAreaScene {
  isGuest = false;
  override mRemoveBuildingSpeed = 2;
  private guestBuildings: BuildingInfo[] = [];

  setGuestBuildingInfo(map: BuildingInfo[]) {
    if (map.length === 0) return;
    const sdk = GetSDK();
    if (sdk) {
      sdk.VisitingNum++;
      sdk.VisitingModeTime = Math.floor(Date.now() / 1000);
    }
    this.guestBuildings = map;
    this.isGuest = true;
  }

  override onInit() {
    this.mType = SceneType.Create;
    this._initScene(CreateScene.SceneUrl);
    this.initBuildingSys();
    this._initPlayer(new Vector3(0, 1, 0), 0);
    this.DropItemManger = this.use(new DropItemManager(), Turn.Drops);
    this.startPreview();
    this.begin(SoundManager.GameMusic);
  }

  protected override initBuildingSys() {
    CreateStorage.Load();
    this.build(this.isGuest ? new CreateGuestBuildingSave(this.guestBuildings) : new CreateMapBuildingSave());
  }

  /** Nobody needs the story here. */
  override ShowLevel() {
    this.ShowLevelUI();
  }

  /** Nothing is used up. */
  override payForBuilding() {}

  /** Nothing is left of it. */
  override takeDownBuilding(building: BuildingEntity) {
    this.BuildingSys?.CreateRemoveBuiding(building);
  }
}
