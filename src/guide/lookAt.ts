import { LevelScene } from '../core/LevelScene';
import type { Vector3 } from '../engine';

/** ms that the player's view takes to turn. */
const TURN = 500;

/** Lets the player stop and look at something: `sign` 1 looks down to it, -1 up. */
export function lookAt(target: Vector3, sign: number, ms = TURN) {
  LevelScene.Ins?.ddf();
  LevelScene.Ins?.mPlayerEntity?.PlayerTurnTarget(target, ms, sign);
}
