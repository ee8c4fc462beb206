import type { Node3D, Vector3 } from '../engine';

/** What a level asks of whatever keeps its monsters. */
export interface SceneMonsters {
  OnUpdate(): void;
  onUninit(): void;
  /** Raiders, and monsters of a ruin. */
  readonly HaveEnemy: boolean;
  readonly HaveMonster: boolean;
  /** Hurts every monster around a point; with a direction only those within half the angle of it. */
  AtkEnemyRange(point: Vector3, range: number, damage: number, direction?: Vector3, angle?: number): void;
  /** Hurts the monster that has this collider node. */
  AtkEnemyHit(monster: Node3D, damage: number, nianDamage?: number): void;
}
