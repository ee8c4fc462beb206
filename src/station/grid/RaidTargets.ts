import { MathUtil } from '../../base/MathUtil';
import { LevelScene } from '../../core/LevelScene';
import { ItemId } from '../../core/tables/ItemId';
import type { Vector3 } from '../../engine';
import { BuildingConfig } from '../BuildingConfig';
import type { BuildingEntity } from '../BuildingEntity';
import type { BuildingSystem } from '../BuildingSystem';
import { BuildingUtil } from '../BuildingUtil';
import { BuildingType } from '../tables/BuildingType';
import { GridUtil } from './GridUtil';

/** Nobody comes down nearer to the player. */
const STAND_DISTANCE = 2;

const SIDES = [
  [1, 0],
  [-1, 0],
  [0, 1],
  [0, -1],
  [1, 1],
  [-1, 1],
  [1, -1],
  [-1, -1],
];
/** What a raider can reach, in the order in which it looks: around it, around its feet, below it. */
const REACH = [
  ...SIDES.map(([x, z]) => ({ x, y: 0, z })),
  ...SIDES.map(([x, z]) => ({ x, y: -1, z })),
  { x: 0, y: -1, z: 0 },
];

/** Where strangers land on the base, and what raiders go for. */
export class RaidTargets {
  constructor(private readonly system: BuildingSystem) {}

  GetMonsterStandBuilding(): BuildingEntity | undefined {
    return this.findRoof(() => true);
  }

  /** The merchant needs room to stand. */
  GetBusinessmanStandBuilding(): BuildingEntity | undefined {
    const merchant = BuildingConfig.GetBuildingConfigWithID(ItemId.Merchant);
    if (!merchant) return undefined;
    return this.findRoof((building) => {
      const place = GridUtil.PositionInGrid(building.topPosition);
      return BuildingUtil.getCells(merchant, place).every((cell) => !this.system.FindBuildingByGrid(cell));
    });
  }

  /**
   * The top of a column that is to be seen, away from the player; chosen at random. Nobody lands on what has to stay:
   * the guide's place reaches high above her head, and the friends' machines have no roof. On other machines feet
   * hang in the air: plain blocks come first.
   */
  private findRoof(fits: (building: BuildingEntity) => boolean): BuildingEntity | undefined {
    const { Buildings } = this.system.mBuildingData;
    const player = LevelScene.Ins?.mPlayerEntity?.position;
    const start = MathUtil.RandomInt(0, Buildings.length);
    let machine: BuildingEntity | undefined;
    for (let i = 0; i < Buildings.length; i++) {
      const building = Buildings[(start + i) % Buildings.length];
      if (!this.system.GetHitBuildingCanRemove(building)) continue;
      const { x, z } = building.Info.Grid;
      const column = this.system.mBuildingData.FindPile(x, z);
      const top = column?.isDisplay ? column.topBuilding : undefined;
      if (!top || !this.system.GetHitBuildingCanRemove(top)) continue;
      if (player && top.position.distanceTo(player) < STAND_DISTANCE) continue;
      if (!fits(top)) continue;
      if (top.Config.BuildType === BuildingType.Base) return top;
      machine ??= top;
    }
    return machine;
  }

  GetMonsterAttackBuilding(position: Vector3): BuildingEntity | undefined {
    const { x, y, z } = GridUtil.PositionInGrid(position);
    for (const step of REACH) {
      const building = this.system.FindBuildingByGrid({ x: x + step.x, y: y + step.y, z: z + step.z });
      if (!building || building.isDie || !building.isShow) continue;
      if (this.system.GetHitBuildingCanRemove(building)) return building;
    }
    return undefined;
  }
}
