/*
 * Holds the buildings that a ruin's config lists, from onInit until they are mined, trodden on or
 * cleared away by onUninit. Both ways of removal go through takeOut, which strikes the building
 * off the list and tells the walk grid; mining adds the effect, the drops and the goal count. The
 * members of SceneBuildings that a ruin has no use for log an error, throw or give nothing.
 */
import { EventCenter } from '../../base/EventCenter';
import type { ToolType } from '../../base/ToolType';
import { ItemId } from '../../core/tables/ItemId';
import type { HitResult } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import type { AttackerType } from '../../station/AttackerType';
import { BuildingConfig } from '../../station/BuildingConfig';
import { BuildingEntity } from '../../station/BuildingEntity';
import { BuildingScript } from '../../station/BuildingScript';
import { BuildingUtil } from '../../station/BuildingUtil';
import { RemoveMode, type SceneBuildings } from '../../station/SceneBuildings';
import { BuildingType } from '../../station/tables/BuildingType';
import type { TranscriptScene } from './TranscriptScene';

/** How high a trap floats. Everybody walks through it, and the festival's beast is dazed by it. */
const TRAP_HEIGHT = 1.3;
/**
 * From 1400 up to 1499.
 */
const isChest = (id: number) => id >= 1400 && id < 1500;

/**
 * Logs and goes on, so a stray call doesn't stop the game; callers get undefined.
 */
function missing(): undefined {
  console.error('Method not implemented.');
}

/** What can be mined in a ruin. */
export class TranscriptBuildingSystem implements SceneBuildings {
  private mBuildings: BuildingEntity[] = [];

  constructor(private readonly scene: TranscriptScene) {}

  onInit() {
    for (const { Id, Grid } of this.scene.mConfig?.Building ?? []) {
      const config = BuildingConfig.GetBuildingConfigWithID(Id);
      // An unknown id costs only that building; the rest are still made.
      if (!config) {
        console.error('No such building', Id);
        continue;
      }
      const building = new BuildingEntity(config, BuildingUtil.CreateBuildingInfo(config, Grid));
      this.mBuildings.push(building);
      building.EnableDisplay();
      if (Id === ItemId.Trap) TranscriptBuildingSystem.layFlat(building);
      else building.EnableCollider();
    }
  }

  /**
   * Does nothing to a building without a Sprite.
   */
  private static layFlat({ Sprite }: BuildingEntity) {
    if (!Sprite) return;
    Sprite.turn(90, 0, 0);
    Sprite.position.y = TRAP_HEIGHT;
  }

  onUpdate() {}

  /**
   * Nothing is dropped or counted here, and the walk grid isn't told.
   */
  onUninit() {
    for (const building of this.mBuildings) building.onUninit();
    this.mBuildings = [];
  }

  /**
   * A new array each time, so callers may remove what they find while they go through it.
   */
  GetBuildById(id: number): BuildingEntity[] {
    return this.mBuildings.filter(({ Info }) => Info.ConfigID === id);
  }

  /**
   * Undefined when what was hit has no node or belongs to no building.
   */
  GetHitBuilding({ node }: HitResult): BuildingEntity | undefined {
    return node?.getScript(BuildingScript)?.Building;
  }

  GetHitBuildingCanRemove(): boolean {
    return true;
  }

  onBuildingHit(building: BuildingEntity, damage: number, attacker: AttackerType) {
    building._hit(damage, attacker);
  }

  // Mining

  /** Counts for the ruin's goals, whatever the tool. */
  PlayerRemoveBuiding(building: BuildingEntity, toolType: ToolType): boolean {
    // A wrong tool still removes the building, but spoils it: it drops nothing, and the player is
    // told why.
    const isSuitable = BuildingUtil.isSuitableTool(building, toolType);
    const isGone = this.DoRemoveBuilding(building, isSuitable ? RemoveMode.Destroyed : RemoveMode.Spoilt);
    // The number tells the goals what was done: 1 for a chest, 2 for anything else mined. Monsters
    // send 0 with the same event.
    if (isGone) EventCenter.Ins.event(EventCenter.kAddTarget, isChest(building.Config.Id) ? 1 : 2);
    return isGone;
  }

  /**
   * False means that nothing was changed, and then the goals don't count it either.
   */
  DoRemoveBuilding(building: BuildingEntity, mode: RemoveMode): boolean {
    if (building.Config.BuildType === BuildingType.Locker) {
      console.error('副本中不能是箱子类型');
      return false;
    }
    // Comes before the effect and the drops, so a building that is already gone can't drop its
    // items twice.
    if (!this.takeOut(building)) return false;
    building.playDieEffect();
    if (mode === RemoveMode.Spoilt) GetSDK().ShowTips('需要匹配的工具才可掉落物品');
    else this.scene.DropItemManger?.drop(building.Config.DropItems, building.position);
    // Last, because the effect and the drops still use the building and its position.
    building.onUninit();
    return true;
  }

  /**
   * For traps that the beast treads on: no effect, no drops and nothing for the goals.
   */
  ForceRemoveBuilding(building: BuildingEntity) {
    if (this.takeOut(building)) building.onUninit();
  }

  /**
   * Only the first call for a building gets true; a later one no longer finds it and logs an
   * error.
   */
  private takeOut(building: BuildingEntity): boolean {
    const index = this.mBuildings.indexOf(building);
    if (index < 0) {
      console.error('No such building in this ruin', building.Info);
      return false;
    }
    this.mBuildings.splice(index, 1);
    // The ground where it stood is handed back to the walk grid, which otherwise would go on
    // leading monsters around it.
    this.scene.setAStarGridWalkable(building.Info.Grid);
    return true;
  }

  // Nobody builds, lives or raids here.

  readonly CheckCanCreateBuiding = missing;
  readonly explainRefusal = missing;
  readonly RefreshPreCreateBuilding = missing;
  readonly DoCreateBuiding = missing;
  readonly CheckAddClickBuilding = missing;
  readonly FindBuildingByPos = missing;
  readonly FindBuildingByGrid = missing;
  readonly getBuildigByConfigId = missing;
  readonly getBuildingByProductionId = missing;
  readonly GetMonsterStandBuilding = missing;
  readonly GetMonsterAttackBuilding = missing;
  readonly CreateEmpty = missing;
  readonly RemoveEmpty = missing;

  /**
   * Callers count with the result, so it is 0 and not undefined.
   */
  getBuildingCountByConfigID(): number {
    missing();
    return 0;
  }

  /**
   * Throws where the others only log, so it never has to return anything.
   */
  CreateRemoveBuiding(): never {
    throw new Error('Method not implemented.');
  }

  /** The HUD asks for it in every frame. */
  GetEmpty(): undefined {}
}
