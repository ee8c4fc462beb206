/** Where a friend's job stands. The first three are the work building's id less 1600. */
export enum FriendWorkState {
  /** Done; the friend rests. */
  Free = 0,
  Work1 = 1,
  Work2 = 2,
  Work3 = 3,
  /** Pilot of the airplane. */
  Work4 = 4,
  /** The time is over, the finds are not yet collected. */
  End1 = 5,
  End2 = 6,
}
