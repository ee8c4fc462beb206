import { ItemId } from '../core/tables/ItemId';
import { BuildingConfig } from './BuildingConfig';
import type { BuildingInfo } from './BuildingInfo';
import { BuildingUtil } from './BuildingUtil';

/** The floor that a new creation begins with: 11 by 11 blocks. */
export function DefaultCreateBuildingSave(): BuildingInfo[] {
  const block = BuildingConfig.GetBuildingConfigWithID(ItemId.Block);
  const floor: BuildingInfo[] = [];
  for (let x = -5; block && x <= 5; x++) {
    for (let z = -5; z <= 5; z++) floor.push(BuildingUtil.CreateBuildingInfo(block, { x, y: 0, z }));
  }
  return floor;
}
