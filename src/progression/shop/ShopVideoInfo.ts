/** A good's claims by video today. */
export interface ShopVideoInfo {
  Id: number;
  Count: number;
  /** Time of the latest claim. */
  StartTime: number;
}
