import type { MVec3 } from '../../base/MVec3';
import { ItemId } from '../../core/tables/ItemId';

/** A building that the game places itself. */
export interface DefaultBuildingInfo {
  buildingID: number;
  grid: MVec3;
}

const at = (buildingID: number, x: number, y: number, z: number): DefaultBuildingInfo => ({
  buildingID,
  grid: { x, y, z },
});

/** The floor of a new station from above, x from -5 to 5: blocks (B) and fixed blocks (F). */
// biome-ignore format: a map
const FLOOR = [
  '. . . . . . B B . . .', // z 6
  '. . . . . . B B B B .', // z 5
  '. . . . . B B B B B .', // z 4
  '. . . F F F B B . . .', // z 3
  '. . . F F F F B B . .', // z 2
  '. . . F F F B B B B .', // z 1
  '. . . B F F B B B . .', // z 0
  'B B B B B F F B B . .', // z -1
  'B B B B B F B B B B .', // z -2
  '. B B B B B B B B B .', // z -3
  '. . . . B . . B F F F', // z -4
  '. . . . . . . B F F F', // z -5
  '. . . . . . . . F F F', // z -6
];

function floorBlocks(): DefaultBuildingInfo[] {
  const blocks: DefaultBuildingInfo[] = [];
  for (let x = -5; x <= 5; x++) {
    for (let z = -6; z <= 6; z++) {
      const mark = FLOOR[6 - z].charAt(2 * (x + 5));
      if (mark !== '.') blocks.push(at(mark === 'F' ? ItemId.FixedBlock : ItemId.Block, x, 0, z));
      // The step up to the rocket.
      if (x === 2 && z === -5) blocks.push(at(ItemId.Block, x, 1, z));
    }
  }
  return blocks;
}

/** A new player's station. */
export const FirstDefaultBuildings = [at(ItemId.OxygenTotem, -1, 1, 2), at(ItemId.Rocket, 4, 1, -5), ...floorBlocks()];

const column = (buildingID: number, x: number, y: number, zs: number[]) => zs.map((z) => at(buildingID, x, y, z));

/** The broken gravity cannon and its floor, which appear when friend work opens. */
export const FriendBuildings = [
  at(1603, -6, 1, -5),
  ...[-7, -6, -5].flatMap((x) => column(ItemId.Block, x, 0, [-3, -4, -5, -6, -7])),
];

/** The corners of the box that is cleared for the rift portal. */
export const PvpBuildPos: [MVec3, MVec3] = [
  { x: -1, y: 0, z: -13 },
  { x: 1, y: 3, z: -10 },
];

/** The rift portal and its pad. */
export const PvpBuildings = [
  at(10002, -1, 2, -12),
  ...[-2, 0, -1].flatMap((x) => column(ItemId.FixedBlock, x, 1, [-13, -12, -11, -10])),
];

/** Columns of the station, up to but without `y`, that neither take nor lose a building. */
export const FixedCantRemoveBuildingPositions: MVec3[] = [
  { x: -2, z: 1, y: 5 },
  { x: -2, z: 2, y: 5 },
  { x: -2, z: 3, y: 5 },
  { x: -1, z: 0, y: 1 },
  { x: -1, z: 1, y: 5 },
  { x: -1, z: 2, y: 5 },
  { x: -1, z: 3, y: 5 },
  { x: 0, z: -2, y: 4 },
  { x: 0, z: -1, y: 1 },
  { x: 0, z: -1, y: 2 },
  { x: 0, z: 0, y: 1 },
  { x: 0, z: 1, y: 5 },
  { x: 0, z: 2, y: 5 },
  { x: 0, z: 3, y: 5 },
  { x: 1, z: -1, y: 1 },
  { x: 1, z: 2, y: 1 },
  { x: 3, z: -6, y: 10 },
  { x: 3, z: -5, y: 10 },
  { x: 3, z: -4, y: 10 },
  { x: 4, z: -6, y: 10 },
  { x: 4, z: -5, y: 10 },
  { x: 4, z: -4, y: 10 },
  { x: 5, z: -6, y: 10 },
  { x: 5, z: -5, y: 10 },
  { x: 5, z: -4, y: 10 },
  { x: -7, z: -3, y: 4 },
  { x: -7, z: -4, y: 4 },
  { x: -7, z: -5, y: 4 },
  { x: -7, z: -6, y: 4 },
  { x: -7, z: -7, y: 4 },
  { x: -6, z: -3, y: 4 },
  { x: -6, z: -4, y: 4 },
  { x: -6, z: -5, y: 4 },
  { x: -6, z: -6, y: 4 },
  { x: -6, z: -7, y: 4 },
  { x: -5, z: -3, y: 4 },
  { x: -5, z: -4, y: 4 },
  { x: -5, z: -5, y: 4 },
  { x: -5, z: -6, y: 4 },
  { x: -5, z: -7, y: 4 },
];
