/** What the player's hands are doing. */
export enum PlayerActionState {
  None = 0,
  Fire = 1,
  Cut = 2,
  Eat = 3,
  Build = 4,
  /** The hook is thrown, flies out, comes back. */
  HookWait = 5,
  HookGo = 6,
  HookBack = 7,
}
