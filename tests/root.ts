import { GameRoot } from '../src/core/GameRoot';
import { LevelScene } from '../src/core/LevelScene';
import type { Node3D } from '../src/engine';

/** The game's root without a game: it only lets things into the level that a test has made. */
export function makeRoot(): GameRoot {
  GameRoot.Ins = Object.assign(Object.create(GameRoot.prototype), {
    mSceneadd: (node: Node3D) => LevelScene.Ins?.mScene?.add(node) !== undefined,
  });
  return GameRoot.Ins;
}
