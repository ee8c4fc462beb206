import type { ItemSlotInfo } from './ItemSlotInfo';

/**
 * The game's own clock, for all that the player has for a time of play: lent items, the share shield. It stands still
 * in a pause and while the game is closed, and the save carries it from run to run.
 *
 *     GameData.DestroyTime = GameClock.GameTime + 7_200_000;
 *     const isOver = GameClock.GameTime >= GameData.DestroyTime;
 *
 * Waits that go on while the game is closed belong to the `DeviceClock`.
 */
export class GameClock {
  /** In ms. It began with the device's time, which is what older saves hold in its place. */
  declare static GameTime: number;

  /** How long a lent stack still stays; at 0 it goes. */
  static secondsLeft({ GetTime, DieTime }: Pick<ItemSlotInfo, 'GetTime' | 'DieTime'>): number {
    return (DieTime ?? 0) - (GameClock.GameTime - (GetTime ?? 0)) / 1000;
  }
}
