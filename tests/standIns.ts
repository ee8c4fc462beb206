import { LevelScene } from '../src/core/LevelScene';
import type { Node3D } from '../src/engine';

/** Stands in for the game's root and its host, which need a browser. */

/** What the player was told. */
export const tips: string[] = [];

export const GetSDK = () => ({ ShowTips: (text: string) => tips.push(text) });

export const offerAdapters = () => {};

export const GameRoot = {
  Ins: { mSceneadd: (node: Node3D) => LevelScene.Ins?.mScene?.add(node) !== undefined },
};
