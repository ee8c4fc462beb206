import { ItemId } from '../core/tables/ItemId';

/** What the opening's guide places, gives and waits for. Positions are cells of the station. */
export const GuideConfig = {
  Npc: { Id: ItemId.Deer, Pos: { x: 1, y: 1, z: 2 }, Rot: 180 },
  /** Raiders, each with the block that it lands on. */
  Enemy1Pos: { Id: 102, Pos: { x: 0, y: 0, z: 1 } },
  Enemy2Pos: [
    { Id: 103, Pos: { x: 2, y: 0, z: 3 } },
    { Id: 103, Pos: { x: 3, y: 0, z: 2 } },
  ],
  Enemy3Pos: { Id: 104, Pos: { x: 2, y: 0, z: 5 } },
  /** A sword reaches both raiders from there. */
  PairFront: { x: 1.2, y: 0, z: 4.1 },
  /** A sword reaches the boss from there. */
  BossFront: { x: 2, y: 0, z: 2.5 },
  Enemy4Num: [105, 106],
  Blocks: 10,
  /** The player's first look, degrees. */
  PlayerRot: 70,
  /** Where the player builds and fishes. */
  PlayerPos1: { x: 2, y: 0, z: 3 },
  /** Before the rocket. */
  PlayerPos2: { x: 3, y: 0, z: -3 },
  BuildPos1: { x: 3, y: 0, z: 3 },
  /** Free floor for a turret. */
  TurretPos: { x: 3, y: 0, z: 1 },
  /** The pattern to build. */
  BuildPos2: [
    { x: 4, y: 0, z: -1 },
    { x: 4, y: 0, z: 0 },
    { x: 4, y: 0, z: 2 },
    { x: 4, y: 0, z: 3 },
  ],
  /** All of it is in sight then, and the block in hand would go into it. */
  PatternView: { x: 4, y: 0, z: 1.75 },
  FloatPos1: { Id: 0, Pos: { x: 0, y: 4, z: 10 } },
  FloatPos2: [
    { Id: 0, Pos: { x: -5, y: 4, z: 10 } },
    { Id: 1, Pos: { x: -6, y: 4, z: 15 } },
  ],
  /** Main tasks whose rewards lead on: the pattern, the catch, the turret, the defence, the workbench, the axe. */
  TaskId1: 530,
  TaskId2: 531,
  TaskId4: 533,
  DefenceTask: 537,
  TaskId6: 535,
  TaskId7: 527,
  /** The first flight goes there, the second to the portal. */
  AreaOfComets: 9002,
  AreaOfRift: 9003,
} as const;
