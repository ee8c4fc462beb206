/** What the hand can hold, as `LevelScene.ChangeThings` takes it. */
export enum HandContent {
  /** A small model of a building. */
  Building = 1,
  Nothing = 2,
  Weapon = 3,
  /** The picture of any other item. */
  Item = 4,
}
