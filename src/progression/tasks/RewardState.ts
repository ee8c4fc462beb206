export enum RewardState {
  /** There is still something to do for it. */
  None = 0,
  Geted = 1,
  CanGet = 2,
}
