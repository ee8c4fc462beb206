/** How long a stack of items is kept. */
export enum TimelinessType {
  Forever = 1,
  /** Gone a set time after pick-up. */
  Time = 2,
  /** Found in a ruin, and gone once it is left. */
  Duplicate = 3,
}
