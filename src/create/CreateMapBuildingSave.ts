import type { BuildingInfo } from '../station/BuildingInfo';

/** The buildings of the player's maps. */
export class CreateMapBuildingSave {
  /** The one map of early stores, which the first slot begins with. */
  declare static CreateBuildingSave: BuildingInfo[];
  declare static CreateBuildSaveArray: BuildingInfo[][];
}
