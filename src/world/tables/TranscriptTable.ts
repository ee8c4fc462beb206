import type { MVec3 } from '../../base/MVec3';
import { ItemId } from '../../core/tables/ItemId';
import { isAbyss, isWall, RuinMaps, TILE, tilesOf } from './RuinMaps';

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

function walkMap(map: readonly string[]): AStarCfg {
  const [Cols, Rows] = [map[0].length * TILE, map.length * TILE];
  const markAt = (cell: number) => map[Math.floor((cell % Rows) / TILE)][Math.floor(cell / Rows / TILE)];
  const isBlocked = (cell: number) => isWall(markAt(cell)) || isAbyss(markAt(cell));
  const [first] = tilesOf(map);
  const edge = (TILE - 1) / 2;
  const WalkMap = Array.from({ length: Cols * Rows }, (_, cell) => cell).filter(isBlocked);
  return { Cols, Rows, CellSize: 1, OffsetX: first.x - edge, OffsetZ: first.z - edge, WalkMap };
}

type Marks = Record<string, number>;

/** A ruin with a map, and what its marks stand for. */
function ruin(Id: keyof typeof RuinMaps, scene: number, guards: Marks, blocks: Marks): TranscriptSceneInfo {
  const map = RuinMaps[Id];
  const tiles = tilesOf(map);
  const placed = (marks: Marks) =>
    tiles.flatMap(({ mark, x, z }) => (marks[mark] ? [{ Id: marks[mark], Grid: { x, y: 1, z } }] : []));
  const start = tiles.find(({ mark }) => mark === 'P');
  return {
    Id,
    Url: `Resources/Conventional/Ruins${scene}`,
    PlayerPosition: { x: start?.x ?? 0, y: 1, z: start?.z ?? 0 },
    PlayerRotition: 180,
    Building: placed(blocks),
    Enemy: placed(guards),
    AStarCfg: walkMap(map),
  };
}

/** The festival's round arena: who lures the beast over a trap has it at their mercy. */
function arena(radius: number): TranscriptSceneInfo {
  const size = 2 * radius + 1;
  const isOutside = (cell: number) => Math.hypot(Math.floor(cell / size) - radius, (cell % size) - radius) > radius;
  const WalkMap = Array.from({ length: size * size }, (_, cell) => cell).filter(isOutside);
  const traps = [0, 1, 2, 3, 4, 5, 6, 7].map((i) => (i * Math.PI) / 4 + 0.4);
  return {
    Id: 20001,
    Url: 'Resources/Conventional/Ruins7',
    PlayerPosition: { x: 0, y: 1, z: 13 },
    PlayerRotition: 180,
    Building: traps.map((angle) => ({
      Id: ItemId.Trap,
      Grid: { x: Math.round(Math.cos(angle) * 9), y: 1, z: Math.round(Math.sin(angle) * 9) },
    })),
    Enemy: [{ Id: 101, Grid: { x: 0, y: 1, z: -4 } }],
    AStarCfg: { Cols: size, Rows: size, CellSize: 1, OffsetX: -radius, OffsetZ: -radius, WalkMap },
  };
}

// biome-ignore format: a row a line
export const TranscriptTable: TranscriptSceneInfo[] = [
  ruin(100011, 13, { m: 1001 }, { C: 1400, a: 1301, b: 1302 }),
  ruin(10001, 5, { m: 1001, e: 1002 }, { C: 1400, a: 1301, b: 1302 }),
  ruin(10011, 1, { m: 1101, e: 1102 }, { C: 1401, a: 1303, b: 1311, c: 1302 }),
  ruin(10012, 4, { m: 1201, e: 1202 }, { C: 1402, a: 1301, b: 1310, c: 1305 }),
  ruin(10021, 3, { m: 2101, n: 2102, e: 2103 }, { C: 1403, a: 1303, b: 1312, c: 1308 }),
  ruin(10022, 2, { m: 2201, e: 2202 }, { C: 1404, a: 1311, b: 1310, c: 1312 }),
  ruin(10031, 8, { m: 3101, e: 3102 }, { C: 1405, a: 1315, b: 1306, c: 1312, d: 1308 }),
  ruin(10032, 9, { m: 3201, e: 3202 }, { C: 1406, a: 1313, b: 1310, c: 1308 }),
  ruin(10033, 10, { m: 3301, e: 3302 }, { C: 1407, a: 1314, b: 1306, c: 1311 }),
  ruin(10041, 11, { m: 4101, e: 4102, x: 4103 }, { C: 1408, a: 1316, b: 1313, c: 1310 }),
  ruin(10042, 12, { m: 4201, e: 4202, x: 4203 }, { C: 1409, a: 1317, b: 1304, c: 1314, d: 1311 }),
  ruin(10043, 6, { m: 4301, e: 4302, x: 4303 }, { C: 1410, a: 1318, b: 1307, c: 1315, d: 1312 }),
  arena(16),
];
