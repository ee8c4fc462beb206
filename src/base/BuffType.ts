export enum BuffType {
  /** Slows down for a number of frames. */
  SpeedCutFrame = 0,
}
