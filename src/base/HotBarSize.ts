/** Cells at the player's hand, in the game and in create mode. */
export const HotBarSize = 8;
