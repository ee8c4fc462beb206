/** The filter bit of a collision group: 0 is the default group, 1 to 10 are the game's own. */
export function groupBit(custom: number): number {
  return 1 << custom;
}

export const ALL_GROUPS = 0xffff;

/** The number by which the physics knows the groups of a collider, and those that it meets. */
export function interaction(membership: number, filter: number): number {
  return ((membership & ALL_GROUPS) << 16) | (filter & ALL_GROUPS);
}
