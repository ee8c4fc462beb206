import type { BuildingInfo } from '../station/BuildingInfo';
import { BuildingSaveBase } from '../station/BuildingSaveBase';
import { checkBuildings } from '../station/checkBuildings';

/** A map of another player, for as long as the visit lasts. */
export class CreateGuestBuildingSave extends BuildingSaveBase {
  BuildingInfos: BuildingInfo[];

  constructor(infos: BuildingInfo[]) {
    super();
    this.BuildingInfos = checkBuildings(infos);
  }
}
