/** How the skin screen gives fragments. */
export enum SkinUnlockType {
  None = 0,
  Gold = 1,
  Ad = 2,
  /** Elsewhere: a button leads there. */
  Function = 3,
}
