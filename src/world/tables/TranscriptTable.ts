import type { MVec3 } from '../../base/MVec3';

/** A ruin as it is entered. */
export interface TranscriptSceneInfo {
  Id: number;
  /** The scene file. */
  Url: string;
  PlayerPosition: MVec3;
  /** Degrees; 0 looks to +z. */
  PlayerRotition: number;
  /** Chests, blocks and traps, by their rows of the building table, on cells of the grid. */
  Building: Placed[];
  /** Monsters by their rows of the enemy table; `Grid` is a point of the world. */
  Enemy: Placed[];
  AStarCfg: AStarCfg;
}

export interface Placed {
  Id: number;
  Grid: MVec3;
}

/** Where monsters walk. */
export interface AStarCfg {
  Cols: number;
  Rows: number;
  /** Units; more than 1.4 and monsters lose their way. */
  CellSize: number;
  /** The place of the first cell. */
  OffsetX: number;
  OffsetZ: number;
  /** The cells that scenery blocks, `column * Rows + row`, rising. Buildings block theirs by themselves. */
  WalkMap: number[];
}

/** The islands are free of scenery within 17 units of the middle. */
const RADIUS = 16;

function island(): AStarCfg {
  const size = 2 * RADIUS + 1;
  const isOutside = (cell: number) => Math.hypot(Math.floor(cell / size) - RADIUS, (cell % size) - RADIUS) > RADIUS;
  const WalkMap = Array.from({ length: size * size }, (_, cell) => cell).filter(isOutside);
  return { Cols: size, Rows: size, CellSize: 1, OffsetX: -RADIUS, OffsetZ: -RADIUS, WalkMap };
}

const at = (Id: number, x: number, z: number): Placed => ({ Id, Grid: { x, y: 1, z } });

const ruin = (Id: number, scene: number, Enemy: Placed[] = [], Building: Placed[] = []): TranscriptSceneInfo => ({
  Id,
  Url: `Resources/Conventional/Ruins${scene}`,
  PlayerPosition: { x: 0, y: 1, z: 12 },
  PlayerRotition: 180,
  Building,
  Enemy,
  AStarCfg: island(),
});

export const TranscriptTable: TranscriptSceneInfo[] = [
  ruin(
    100011,
    5,
    [at(1001, -6, -3), at(1001, 5, -4), at(1001, 0, -9)],
    [
      at(1400, 0, -12),
      ...[at(1301, -4, 4), at(1301, -5, 4), at(1301, 6, 3), at(1302, 7, 3)],
      ...[at(1302, -9, -5), at(1302, 9, -6), at(1301, 3, -12), at(1302, -3, -12)],
    ],
  ),
  ruin(10001, 5),
  ruin(10011, 1),
  ruin(10012, 4),
  ruin(10021, 3),
  ruin(10022, 2),
  ruin(10031, 5),
  ruin(10032, 6),
  ruin(10033, 1),
  ruin(10041, 3),
  ruin(10042, 2),
  ruin(10043, 6),
  ruin(20001, 7, [at(101, 0, -4)]),
];
