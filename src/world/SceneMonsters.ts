import type { Node3D, Vector3 } from '../engine';
import type { ScenePart } from './SceneParts';

/** What a blow meets. */
export interface SceneMonster {
  Hit(damage: number): void;
}

/** What a level asks of whatever keeps its monsters. */
export interface SceneMonsters extends Required<ScenePart> {
  /** Raiders, and monsters of a ruin. */
  readonly HaveEnemy: boolean;
  readonly HaveMonster: boolean;
  /** The monsters that are awake around a point, the last to come first; with a direction as below. */
  getAtkRangeEnemys(point: Vector3, range: number, direction?: Vector3, angle?: number): SceneMonster[];
  /** Hurts the first monster in front of the player, if one is within reach of this point. */
  AtkGuiHit(point: Vector3, damage: number): void;
  /** Hurts every monster around a point; with a direction only those within half the angle of it. */
  AtkEnemyRange(point: Vector3, range: number, damage: number, direction?: Vector3, angle?: number): void;
  /** Hurts the monster that has this collider node. */
  AtkEnemyHit(monster: Node3D, damage: number, nianDamage?: number): void;
}
