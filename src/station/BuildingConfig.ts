import type { MVec3 } from '../base/MVec3';
import { ItemId } from '../core/tables/ItemId';
import { items } from '../core/tables/items';
import { ProductionConfig } from './ProductionConfig';
import {
  FirstDefaultBuildings,
  FixedCantRemoveBuildingPositions,
  FriendBuildings,
  PvpBuildings,
  PvpBuildPos,
} from './tables/BaseLayouts';
import { BuildingPageType } from './tables/BuildingPageType';
import { type BuildingConfigInfo, BuildingsCfgList } from './tables/BuildingsCfgList';
import { BuildingType } from './tables/BuildingType';
import { BuildMaxCount } from './tables/BuildMaxCount';

export class BuildingConfig {
  static readonly BuildingsCfgList = BuildingsCfgList;
  static readonly BuildMaxCount = BuildMaxCount;
  static readonly FirstDefaultBuildings = FirstDefaultBuildings;
  static readonly FriendBuildings = FriendBuildings;
  static readonly PvpBuildings = PvpBuildings;
  static readonly PvpBuildPos = PvpBuildPos;
  static readonly FixedCantRemoveBuildingPositions = FixedCantRemoveBuildingPositions;
  static readonly CantRemveBuildings = [
    ItemId.Merchant,
    ItemId.OreSorter,
    ItemId.Institute,
    ItemId.GravityCannon,
    ItemId.Deer,
    ItemId.Rift,
    ItemId.FixedBlock,
  ];
  static readonly CantRemoveBuildingsInChallenge = [ItemId.FixedBlock, ItemId.Deer, ItemId.Rift, ItemId.GuardPlane];
  /** What the fallen rocket needs, and the broken gravity cannon. */
  static readonly RepairRocket = items([ItemId.Copper, 3], [ItemId.Block, 10], [ItemId.Wood, 5], [ItemId.Rock, 5]);
  static readonly RepairFriend = items(
    [ItemId.Copper, 10],
    [ItemId.Block, 20],
    [ItemId.Wood, 20],
    [ItemId.SteamCore, 1],
  );
  /** A gift brings at most so many percent of each material. */
  static readonly RepairRocketNum = 100;

  private static rows: Map<number, BuildingConfigInfo> | undefined;

  static GetBuildingConfigWithID(id: number): BuildingConfigInfo | undefined {
    BuildingConfig.rows ??= new Map(BuildingsCfgList.map((row) => [row.Id, row]));
    return BuildingConfig.rows.get(id);
  }

  static GetBuldingTypeList(page: BuildingPageType): BuildingConfigInfo[] {
    return BuildingsCfgList.filter((row) => row.Page === page);
  }

  /** Whether it makes an item; a rocket makes flights to areas. */
  static makes({ Page, BuildType, ProductionID }: BuildingConfigInfo, productId: number): boolean {
    if (Page !== BuildingPageType.Produce && BuildType !== BuildingType.Rocket) return false;
    const production = ProductionConfig.GetProductionConfigWithID(ProductionID);
    return production?.Items.some(({ ProductId }) => ProductId === productId) ?? false;
  }

  /** Seconds. */
  static GetBuildRepairTime(id: number, level: number): number {
    const building = BuildingConfig.GetBuildingConfigWithID(id);
    if (!building) {
      console.log('没有找到修复建筑所需时间,建筑Id=>', id);
      return 0;
    }
    const { BuildType, ProductionID, RepairTime = 0 } = building;
    const byLevel = BuildType === BuildingType.Produce || BuildType === BuildingType.Rocket;
    return byLevel ? ProductionConfig.GetProductionRepairTime(ProductionID, level) : RepairTime;
  }

  /** How many of a building a station may hold; -1 without a limit. */
  static IsCanBuildOnlyOne(id: number): number {
    return BuildMaxCount[id] ?? -1;
  }

  /** Every cell that is cleared for the rift portal. */
  static GetPos_PVP(): MVec3[] {
    const [from, to] = PvpBuildPos;
    const cells: MVec3[] = [];
    for (let x = from.x; x < to.x; x++) {
      for (let z = from.z; z < to.z; z++) {
        for (let y = from.y; y < to.y; y++) cells.push({ x, y, z });
      }
    }
    return cells;
  }

  static isCanRemoveBuildingInSpaceArea(id: number): boolean {
    return !BuildingConfig.CantRemveBuildings.includes(id);
  }

  static isCanRemoveBuildingInChallenge(id: number): boolean {
    return !BuildingConfig.CantRemoveBuildingsInChallenge.includes(id);
  }
}
