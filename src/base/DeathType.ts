/** What the revive screen says of a death. */
export enum DeathType {
  Hunger = 1,
  /** No air. */
  Hypoxia = 2,
  Monster = 3,
  Fall = 4,
  HungerHypoxia = 5,
  DeadOnLoad = 6,
}
