import type { MVec3 } from '../../../src/base/MVec3';
import { SaveBuildingSystem } from '../../../src/online/BuildingList';
import { PVPSeasonConfig } from '../../../src/online/PVPSeasonConfig';
import { BuiltInFriends } from '../../../src/online/tables/BuiltInFriends';
import { BuildingConfig } from '../../../src/station/BuildingConfig';
import type { BuildingInfo } from '../../../src/station/BuildingInfo';

const BLOCK = 1101;
const ROCKET = 1212;
const AIRPLANE = 1229;
/** The better the base, the more of them. */
const DEFENCE = [1223, 1225, 1226, 1224, 1227, 1228, 1223, 1225, AIRPLANE];
const HOUSEHOLD = [1201, 1203, 1204, 1202, 1207, 1205, 1222, 1210, 1206, 1208, 1217, 1211];
/** Of the airplane's pilot; nobody will play then. */
const END_OF_DUTY = Date.UTC(2100, 0);

const { ChallengePos } = PVPSeasonConfig;
/** With a step to spare. */
const REACH_OF_GUNS = 11;

/** From the rift's pad, where a raider arrives, to the station. */
const WAY: MVec3[] = [-1, 0].flatMap((x) => [-9, -8, -7, -6, -5, -4].map((z) => ({ x, y: 0, z })));

const { Id, name, sex, Tx, Level: friendLevel } = BuiltInFriends.F1;
const PILOT = [Id, name, sex, Tx, friendLevel, END_OF_DUTY];

/** The station that a new player wakes up on, grown up, with a rift. As the server keeps it. */
export function baseOf(level: number): string {
  const infos: BuildingInfo[] = [];
  const put = (ConfigID: number, Grid: MVec3, Level = 1) => {
    const ComponentData = ConfigID === AIRPLANE ? { other: PILOT } : null;
    infos.push({ ConfigID, Grid, RotDir: 0, Level, ComponentData, OnlyId: infos.length });
  };
  const levelOf = (id: number, most = level) =>
    Math.min(most, BuildingConfig.GetBuildingConfigWithID(id)?.Prosperity?.length ?? 1);
  /** Defence lags behind, and airplanes strike wherever a raider is: better ones leave nobody the time to raid. */
  const defenceOf = (id: number) => levelOf(id, id === AIRPLANE ? 1 : Math.max(level - 1, 1));

  for (const { buildingID, grid } of [...BuildingConfig.FirstDefaultBuildings, ...BuildingConfig.PvpBuildings]) {
    put(buildingID, grid, levelOf(buildingID));
  }
  for (const cell of WAY) if (!infos.some(({ Grid }) => isSame(Grid, cell))) put(BLOCK, cell);

  // Every other free cell, so that one can walk between.
  const isTaken = ({ x, z }: MVec3) =>
    infos.some(({ ConfigID, Grid }) => {
      const reach = ConfigID === ROCKET ? 1 : 0;
      return Grid.y > 0 && Math.abs(Grid.x - x) <= reach && Math.abs(Grid.z - z) <= reach;
    });
  const cells = infos
    .map(({ Grid }) => Grid)
    .filter(({ x, y, z }) => y === 0 && (x + z) % 2 === 0 && x !== 0 && x !== -1 && !isTaken({ x, y, z }))
    .sort((a, b) => a.z - b.z);
  const fill = (ids: readonly number[], free: readonly MVec3[], rank: (id: number) => number) => {
    for (const [index, { x, z }] of free.slice(0, ids.length).entries()) {
      put(ids[index], { x, y: 1, z }, rank(ids[index]));
    }
  };
  // Whoever arrives has a moment to look around before the first gun does.
  const isFar = ({ x, z }: MVec3) => Math.hypot(x - ChallengePos.x, z - ChallengePos.z) > REACH_OF_GUNS;
  fill(DEFENCE.slice(0, 3 * level), cells.filter(isFar), defenceOf);
  fill(
    HOUSEHOLD.slice(0, 4 * level),
    cells.filter((cell) => !isFar(cell)),
    levelOf,
  );
  return JSON.stringify(SaveBuildingSystem(infos));
}

const isSame = (a: MVec3, b: MVec3) => a.x === b.x && a.y === b.y && a.z === b.z;
