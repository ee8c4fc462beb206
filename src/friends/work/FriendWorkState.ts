/** What a friend does for the player. At a work building it is the building's id less 1600. */
export enum FriendWorkState {
  /** The job is done and paid for; the friend rests. */
  Free = 0,
  Work1 = 1,
  Work2 = 2,
  Work3 = 3,
  /** Flies an airplane. */
  Work4 = 4,
  /** The job is done, and what was found waits. */
  End1 = 5,
}
