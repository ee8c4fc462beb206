/** How the player moves about, as `PlayerAttribute.ActState` keeps it. */
export enum PlayerMoveState {
  Normal = 1,
  Sneak = 2,
  Flying = 3,
}
