import type { BuildingInfo } from '../station/BuildingInfo';
import { BuildingSaveBase } from '../station/BuildingSaveBase';
import { checkBuildings } from '../station/checkBuildings';

/** The raided base; nothing of it is written down. */
export class ChallengeBuildingSave extends BuildingSaveBase {
  BuildingInfos: BuildingInfo[];

  constructor(infos: BuildingInfo[]) {
    super();
    this.BuildingInfos = checkBuildings(infos);
  }
}
