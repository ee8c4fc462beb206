/** Where the player's air comes from. */
export enum OxygenSourceType {
  Self = 1,
  /** The oxygen totem's shield. */
  Altar = 2,
  /** The tank. */
  Package = 3,
}
