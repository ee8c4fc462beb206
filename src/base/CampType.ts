/** Whom a shot or a blow can hit. */
export enum CampType {
  Null = 0,
  /** Enemies; in a challenge the other player's buildings. */
  Player = 1,
  /** The player. */
  Enemy = 2,
  /** A building that a monster shoots at. */
  Target = 3,
}
