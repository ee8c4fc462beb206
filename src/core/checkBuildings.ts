import { type Check, check } from '../base/check';
import type { BuildingInfo } from '../station/BuildingInfo';

/** Far beyond what anybody can reach. */
const FARTHEST = 1000;
const HIGHEST_LEVEL = 100;

const step = check.whole(-FARTHEST, FARTHEST);

const building: Check<BuildingInfo> = check.record(
  {
    ConfigID: check.whole(),
    Grid: check.record({ x: step, y: step, z: step }),
    RotDir: check.or(check.number, 0),
    Level: check.or(check.whole(0, HIGHEST_LEVEL), 1),
    // The building's component checks the rest itself.
    ComponentData: check.orNull(check.anyRecord),
  },
  { OnlyId: check.whole(), Damage: check.flag, RepairTime: check.number },
);

/** The sound entries of a list of buildings that comes from a save, the server or another player. */
export function checkBuildings(list: unknown): BuildingInfo[] {
  const ids = new Set<number>();
  const buildings = check.list(building)(list) ?? [];
  for (const info of buildings) {
    // A building without an id gets a new one when it is built.
    if (info.OnlyId !== undefined && ids.has(info.OnlyId)) info.OnlyId = undefined;
    else if (info.OnlyId !== undefined) ids.add(info.OnlyId);
  }
  return buildings;
}

/** Like `checkBuildings`, for a base to live on: an empty one is refused, as the player would fall for ever. */
export const checkBase: Check<BuildingInfo[]> = (list) => {
  const buildings = checkBuildings(list);
  return buildings.length > 0 ? buildings : undefined;
};
