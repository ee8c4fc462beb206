import { isInReach } from '../base/isInReach';
import type { MVec3 } from '../base/MVec3';
import { ToolType } from '../base/ToolType';
import type { Vector3 } from '../engine';
import type { BuildingEntity } from './BuildingEntity';
import type { BuildingInfo } from './BuildingInfo';
import type { BuildingConfigInfo } from './tables/BuildingsCfgList';

export class BuildingUtil {
  /** A building farther from the eye than the root of it can't be used. */
  static readonly MaxClickDisSqu = 64;

  /** A fresh record. What can be broken starts broken. */
  static CreateBuildingInfo(config: BuildingConfigInfo, grid: MVec3, rot = 0): BuildingInfo {
    const { x, y, z } = grid;
    return {
      ConfigID: config.Id,
      Grid: { x, y, z },
      RotDir: rot,
      Level: config.BadMesh ? 0 : 1,
      ComponentData: null,
    };
  }

  /** The cells that a building fills when it stands on this one, by x, then y, then z. */
  static getCells({ Volume }: BuildingConfigInfo, grid: MVec3): MVec3[] {
    const firstX = grid.x - Math.floor(Volume.x / 2);
    const firstZ = grid.z - Math.floor(Volume.z / 2);
    const cells: MVec3[] = [];
    for (let x = firstX; x < firstX + Volume.x; x++) {
      for (let y = grid.y; y < grid.y + Volume.y; y++) {
        for (let z = firstZ; z < firstZ + Volume.z; z++) cells.push({ x, y, z });
      }
    }
    return cells;
  }

  /** Whether a tool takes the building apart as it should be. */
  static isSuitableTool(building: BuildingEntity, toolType: ToolType): boolean {
    const { ToolType: needed = ToolType.None } = building.Config;
    return needed === ToolType.None || needed === toolType;
  }

  /** Whether a cell of the building lies within range and, given a direction of length 1, in a cone of so many degrees. */
  static getBuildingInRange(
    building: BuildingEntity,
    range: number,
    point: Vector3,
    dir?: Vector3,
    angle = 360,
  ): boolean {
    return building.cells.some((position) => isInReach(point, range, { position, height: 1 }, dir, angle / 2));
  }
}
