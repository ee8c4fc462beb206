/** Things that are different the first time. */
export enum FirstTriggerType {
  /** Growing the backpack. */
  Extend = 0,
  Stone = 1,
  Vapour = 2,
  Flogging = 3,
  Transcript = 4,
  BackTranscript = 5,
  GoTranscript = 6,
  /** How many there are. */
  End = 7,
}
