import type { GameGuideNewView } from './GameGuideNewView';

/** Offset of its middle from the middle of the stage, width and height. */
export type GuideArea = readonly [x: number, y: number, width: number, height: number];

export interface GuideStepInfo {
  /** What is said; words between asterisks stand out. */
  text?: string;
  /** ms before it is said; no touch counts until then. */
  after?: number;
  /** The guide speaks, at the left or the right; or the one who was saved does. Else the player thinks. */
  by?: 'left' | 'right' | 'npc';
  /** The whole screen darkens. */
  dark?: true;
  /** The player is still striking: taps count late. */
  amidFight?: true;
  /** The lit part of the screen: controls by their names, `list.part` for one in a list's cell, or an area. */
  hole?: string | GuideArea;
  /** Touches in the hole reach the game. */
  through?: true;
  /** The hand swipes instead of tapping. */
  swipe?: true;
  /** What leads on: a touch, or so many ms, at the latest. Without it the game does. */
  ends?: 'tap' | 'press' | 'release' | number;
  /** A tap in the hole that leads on reaches the game as well. */
  strikes?: true;
  /** What it does besides, once it shows. */
  does?: (guide: GameGuideNewView) => void;
}
