/** The size of the stage that a scene fills, in stage units, and whether the window is upright and the stage turned. */
export const view = { width: 1334, height: 750, turned: false };
