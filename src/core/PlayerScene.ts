import type { ItemData } from './ItemData';
import type { SceneType } from './SceneType';

/** The level under way, as far as the player's meters concern it. */
export interface PlayerScene {
  readonly mType: SceneType;
  isPlayerDie: boolean;
  /** Pauses for the revive screen; in a challenge, ends it. */
  ShowDeath(cause?: number): void;
  /** The food page of the help, with a gift; it is reported like every first help. */
  ShowHungerHelp(gift: ItemData): void;
  /** 0 warns of hunger, 1 of thin air. */
  ShowHungerWarningUI(kind: 0 | 1): void;
  /** The part of the player's speed that hunger takes. */
  setHungerSlowdown(part: number): void;
}
