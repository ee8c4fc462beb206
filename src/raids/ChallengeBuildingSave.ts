import type { BuildingInfo } from '../station/BuildingInfo';
import { BuildingSaveBase } from '../station/BuildingSaveBase';

/** The raided base; nothing of it is written down. */
export class ChallengeBuildingSave extends BuildingSaveBase {
  constructor(public BuildingInfos: BuildingInfo[]) {
    super();
  }
}
