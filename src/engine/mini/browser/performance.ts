const start = Date.now();

/** The hosts' own count in units of their own. */
export const performance = { now: () => Date.now() - start };
