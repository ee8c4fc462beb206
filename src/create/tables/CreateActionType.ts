/** What achievements of create mode count. */
export enum CreateActionType {
  /** Things placed. */
  Build = 1,
  /** Things taken down. */
  Dismantle = 2,
  /** Other players' maps seen. */
  Visit = 3,
  /** How often others have seen the player's maps. */
  ByVisit = 4,
}
