import { BuildingConfig } from './BuildingConfig';
import type { BuildingInfo } from './BuildingInfo';

/** What a building adds to the worth of its base. */
export const prosperityOf = ({ ConfigID, Level }: BuildingInfo): number =>
  BuildingConfig.GetBuildingConfigWithID(ConfigID)?.Prosperity?.[Level - 1] ?? 0;
