import { AddMail } from '../core/AddMail';
import { ItemData } from '../core/ItemData';
import { BuildingConfig } from './BuildingConfig';
import type { BuildingEntity } from './BuildingEntity';
import type { BuildingSystem } from './BuildingSystem';
import { BuildingUtil } from './BuildingUtil';
import type { DefaultBuildingInfo } from './tables/BaseLayouts';

/** What a station is given as its player comes farther. It stands where it must, whatever stood there. */
export class GivenBuildings {
  static build(station: BuildingSystem, rows: readonly DefaultBuildingInfo[]) {
    for (const { buildingID, grid } of rows) {
      const config = BuildingConfig.GetBuildingConfigWithID(buildingID);
      if (!config || station.FindBuildingByGrid(grid)?.Config === config) continue;
      for (const cell of BuildingUtil.getCells(config, grid))
        GivenBuildings.clear(station, station.FindBuildingByGrid(cell));
      station.DoCreateBuiding(grid, config);
    }
  }

  /** Makes room, and mails the player all that stood there. */
  static clear(station: BuildingSystem, building: BuildingEntity | undefined) {
    if (!building) return;
    const { Config, mComponent } = building;
    const mail = (items: ItemData[]) => {
      if (items.length > 0) AddMail('补偿', items);
    };
    const paid = mComponent?.paid ?? [];
    mail(mComponent?.GetAllItem() ?? []);
    mail([new ItemData(Config.Id, 1)]);
    for (const price of paid) mail(price);
    station.ForceRemoveBuilding(building);
  }
}
