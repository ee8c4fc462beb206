export enum SubGuideState {
  Wait = 0,
  Ing = 1,
  /** Done, and never shown again. */
  Finish = 2,
}
