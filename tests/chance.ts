/** The same choices in each run. */
let seed = 20300501;

export function upTo(limit: number): number {
  seed = (Math.imul(seed, 1103515245) + 12345) & 0x7fffffff;
  return Math.floor((seed / 0x80000000) * limit);
}

export const any = <T>(choices: readonly T[]) => choices[upTo(choices.length)];
