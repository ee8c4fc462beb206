import type { BuildingInfo } from '../station/BuildingInfo';
import { BuildingSaveBase } from '../station/BuildingSaveBase';
import { CreateState } from './CreateState';

/** The buildings of the player's maps. */
export class CreateMapBuildingSave extends BuildingSaveBase {
  /** The one map of early stores, which the first slot begins with. */
  declare static CreateBuildingSave: BuildingInfo[];
  declare static CreateBuildSaveArray: BuildingInfo[][];

  /** The map that is played. */
  get BuildingInfos(): BuildingInfo[] {
    return CreateMapBuildingSave.CreateBuildSaveArray[CreateState.CreateMapIndex];
  }

  set BuildingInfos(infos: BuildingInfo[]) {
    CreateMapBuildingSave.CreateBuildSaveArray[CreateState.CreateMapIndex] = infos;
  }
}
