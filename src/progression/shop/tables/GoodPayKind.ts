/** How a good is paid for. */
export enum GoodPayKind {
  /** Gold; who lacks it pays by a video, or by sharing. */
  Coin = 0,
  /** A video, a few times a day. */
  Advertising = 1,
  /** As `Coin`, and a few times a day by a video alone; it brings one of its items. */
  RandomItem = 2,
  /** Another item. */
  Item = 3,
  Gold = 4,
}
