/** The frame around the items of a good. */
export enum GoodQualityType {
  None = 0,
  Purple = 1,
  Gold = 2,
  Red = 3,
}
