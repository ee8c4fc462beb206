/** How far a task is. Whoever does more than it asks for sees it done, and no more. */
export const progressText = (done: number, goal: number, unit = '') => `${Math.min(done, goal)}${unit}/${goal}${unit}`;
