/** The short guides that follow the opening. */
export enum SubGuideType {
  /** What the probe is good for. */
  Survey = 0,
  /** How many there are. */
  End = 1,
}
