const start = Date.now();

/** Counts ms from the start of the game. The hosts' own clocks count in different units. */
export const performance = { now: () => Date.now() - start };
