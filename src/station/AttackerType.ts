/** Who hits a building. */
export enum AttackerType {
  None = 0,
  Oneself = 1,
  Enemy = 2,
  /** The player in another player's base. */
  Challenge = 3,
}
