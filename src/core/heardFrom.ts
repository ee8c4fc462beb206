import type { Vector3 } from '../engine';
import { LevelScene } from './LevelScene';

/** How far to one side a sound can come from; 1 would leave the other ear empty. */
const SIDE = 0.6;
/** What is this far off, or farther, is 12 dB softer. */
const FAR = 20;
const SOFTER = 12;
/** Within an arm's length nothing is at one side only. */
const NEAR = 1;

/** How something that happens in the level reaches the player's ears. */
export function heardFrom(place: Vector3): { volume: number; pan: number } {
  const ears = LevelScene.Ins?.mCamera;
  if (!ears) return { volume: 1, pan: 0 };
  const way = place.clone().sub(ears.worldPosition);
  const distance = way.length();
  const toTheRight = way.applyQuaternion(ears.worldQuaternion.invert()).x / Math.max(distance, NEAR);
  return { volume: 10 ** ((-SOFTER * Math.min(distance / FAR, 1)) / 20), pan: SIDE * toTheRight };
}
