import type { MVec3 } from '../../../src/base/MVec3';
import { ItemId } from '../../../src/core/tables/ItemId';
import { BuiltInFriends } from '../../../src/friends/tables/BuiltInFriends';
import { SaveBuildingSystem } from '../../../src/server/BuildingList';
import { BuildingConfig } from '../../../src/station/BuildingConfig';
import type { BuildingInfo } from '../../../src/station/BuildingInfo';
import type { BaseMap } from './baseMaps';

const DEFENCE: Record<string, number> = { g: 1223, m: 1224, a: 1225, f: 1226, s: 1227, h: 1228, p: ItemId.GuardPlane };
const HOUSEHOLD = [1201, 1203, 1204, 1202, 1207, 1205, 1222, 1210, 1206, 1208, 1217, 1211];
/** Where the maps have their first cell. */
const CORNER = { x: -7, z: 7 };
/** Of the airplane's pilot; nobody will play then. */
const END_OF_DUTY = Date.UTC(2100, 0);

const { Id, name, sex, Tx, Level: friendLevel } = BuiltInFriends.F1;
const PILOT = [Id, name, sex, Tx, friendLevel, END_OF_DUTY];

/** The station that a new player wakes up on, with a rift and what a map adds. As the server keeps it. */
export function baseOf({ map, household, altar, defence, wall }: BaseMap): string {
  const infos: BuildingInfo[] = [];
  const levelOf = (id: number) => {
    // Airplanes strike wherever a raider is: better ones leave nobody the time to raid.
    if (id === ItemId.GuardPlane) return 1;
    if (id === ItemId.OxygenTotem) return altar;
    return Object.values(DEFENCE).includes(id) ? defence : household;
  };
  const put = (ConfigID: number, Grid: MVec3) => {
    const highest = BuildingConfig.GetBuildingConfigWithID(ConfigID)?.Prosperity?.length ?? 1;
    const Level = Math.min(levelOf(ConfigID), highest);
    const ComponentData = ConfigID === ItemId.GuardPlane ? { other: PILOT } : null;
    infos.push({ ConfigID, Grid, RotDir: 0, Level, ComponentData, OnlyId: infos.length });
  };
  for (const { buildingID, grid } of [...BuildingConfig.FirstDefaultBuildings, ...BuildingConfig.PvpBuildings]) {
    put(buildingID, grid);
  }
  const things = HOUSEHOLD.values();
  const isFree = ({ x, y, z }: MVec3) => !infos.some(({ Grid }) => Grid.x === x && Grid.y === y && Grid.z === z);
  for (const [row, marks] of map.entries()) {
    for (const [column, mark] of [...marks].entries()) {
      if (mark === '.') continue;
      const at = (y: number): MVec3 => ({ x: CORNER.x + column, y, z: CORNER.z - row });
      if (isFree(at(0))) put(ItemId.Block, at(0));
      if (mark === '#') for (const y of [1, 2]) put(wall, at(y));
      else if (mark !== '+') put(DEFENCE[mark] ?? things.next().value ?? ItemId.Block, at(1));
    }
  }
  return JSON.stringify(SaveBuildingSystem(infos));
}
