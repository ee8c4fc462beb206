import { checkBuildings } from '../core/checkBuildings';
import type { BuildingInfo } from '../station/BuildingInfo';
import { BuildingSaveBase } from '../station/BuildingSaveBase';

/** A map of another player, for as long as the visit lasts. */
export class CreateGuestBuildingSave extends BuildingSaveBase {
  BuildingInfos: BuildingInfo[];

  constructor(infos: BuildingInfo[]) {
    super();
    this.BuildingInfos = checkBuildings(infos);
  }
}
