import type { MVec3 } from '../core/MVec3';
import type { BuildingInfo } from './BuildingInfo';
import type { BuildingConfigInfo } from './tables/BuildingsCfgList';

export class BuildingUtil {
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
}
