/** Pages of the build menu. */
export enum BuildingPageType {
  None = 0,
  Base = 1,
  Produce = 2,
  Live = 3,
}
