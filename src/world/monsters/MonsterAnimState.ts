/** A monster's clip is named like its state. */
export enum MonsterAnimState {
  None = 0,
  Stand1 = 1,
  Attack = 2,
  Hit = 3,
  Die = 4,
  Run = 5,
  Escape = 6,
}
