export enum SubGuideState {
  Wait = 0,
  Ing = 1,
  /** For good. */
  Finish = 2,
}
