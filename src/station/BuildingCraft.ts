import { AttributeType } from '../base/AttributeType';
import { GameData } from '../core/GameData';
import { ItemConfig } from '../core/ItemConfig';
import { ItemData } from '../core/ItemData';
import { LevelScene } from '../core/LevelScene';
import { PackageManager } from '../core/PackageManager';
import { PlayerAttribute } from '../core/PlayerAttribute';
import { smallestStack } from '../core/package/cellContents';
import { PackageDefaults } from '../core/package/PackageDefaults';
import { BuildingConfig } from './BuildingConfig';
import type { BuildingConfigInfo } from './tables/BuildingsCfgList';

/** Turns materials into buildings to carry, and the grab tool into a better one. */
export class BuildingCraft {
  static isLevelReached({ NeedPlayerLevel }: BuildingConfigInfo): boolean {
    return PlayerAttribute.Level >= NeedPlayerLevel;
  }

  /** Whether the player carries the building that must be owned before this one can be made, if there is such a one. */
  static hasForerunner({ NeedBuilding }: BuildingConfigInfo): boolean {
    return NeedBuilding === -1 || PackageManager.GetPackageItemById(NeedBuilding).Num > 0;
  }

  static isLocked(row: BuildingConfigInfo): boolean {
    const isResearched = GameData.GetBuildUnlock(row.Id);
    if (row.NeedBuilding !== -1) return !isResearched && !BuildingCraft.hasForerunner(row);
    return !isResearched || !BuildingCraft.isLevelReached(row);
  }

  static hasMaterials({ NeedItems }: BuildingConfigInfo): boolean {
    return PackageManager.ItemEnough(NeedItems).length === 0;
  }

  /** Why it can't be made here and now, whatever the player has. Only what stands counts, not what is carried. */
  static refusal({ Id }: BuildingConfigInfo): string | undefined {
    if (LevelScene.Ins?.rules.cantBuild !== undefined) return '当前场景不可建造';
    const most = BuildingConfig.IsCanBuildOnlyOne(Id);
    const standing = LevelScene.Ins?.BuildingSys?.getBuildingCountByConfigID(Id) ?? 0;
    if (most === -1 || standing < most) return undefined;
    return `${ItemConfig.nameOf(Id)}只能建造${most}个`;
  }

  /** Makes it and puts it into the first cell of the hot bar; false, and nothing is taken, when there is no room. */
  static make(row: BuildingConfigInfo): boolean {
    const { GetItem } = row;
    if (!GetItem || !PackageManager.AddItem([new ItemData(GetItem.Id, GetItem.Num)])) return false;
    BuildingCraft.bringToFront(GetItem.Id);
    BuildingCraft.pay(row);
    return true;
  }

  private static bringToFront(id: number) {
    const { ItemArray, PackageAllItemArray } = PackageManager;
    for (const cells of [ItemArray, PackageAllItemArray]) {
      const stack = smallestStack(cells, id);
      if (!stack) continue;
      PackageManager.ChangeDoubleItem(cells, ItemArray, cells.indexOf(stack), 0);
      return;
    }
  }

  private static pay({ Exp, NeedItems }: BuildingConfigInfo) {
    PlayerAttribute.ModifyAttribute(AttributeType.Exp, Exp);
    PackageManager.UseItem(NeedItems);
  }

  /** The level of grab tool that it is; 0 for a building. */
  static grabToolLevel({ GetItem }: BuildingConfigInfo): number {
    return ItemConfig.IsBiuJet(GetItem?.Id ?? null);
  }

  /** Puts the better grab tool in the place of the player's, even if that is only lent. */
  static improveGrabTool(row: BuildingConfigInfo) {
    PackageManager.BiuLevel = BuildingCraft.grabToolLevel(row);
    Object.assign(PackageManager.grabToolCell, PackageDefaults.GrabTool());
    BuildingCraft.pay(row);
  }
}
