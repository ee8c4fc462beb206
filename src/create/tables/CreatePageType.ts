/** The tabs of create mode's catalogue. */
export enum CreatePageType {
  Build = 1,
  Weapon = 2,
  Block = 3,
}
