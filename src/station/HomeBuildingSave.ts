import { BuildingConfig } from './BuildingConfig';
import type { BuildingInfo } from './BuildingInfo';
import { BuildingSaveBase } from './BuildingSaveBase';
import { BuildingUtil } from './BuildingUtil';

/** The player's own station. */
export class HomeBuildingSave extends BuildingSaveBase {
  declare static CheckBuildingSave: boolean;
  declare static BuildingSave: BuildingInfo[];

  /** The station that a new player wakes up on. */
  static FirstBuildings(): BuildingInfo[] {
    return BuildingConfig.FirstDefaultBuildings.flatMap(({ buildingID, grid }) => {
      const config = BuildingConfig.GetBuildingConfigWithID(buildingID);
      return config ? [BuildingUtil.CreateBuildingInfo(config, grid)] : [];
    });
  }

  get BuildingInfos(): BuildingInfo[] {
    return HomeBuildingSave.BuildingSave;
  }

  set BuildingInfos(infos: BuildingInfo[]) {
    HomeBuildingSave.BuildingSave = infos;
  }
}
