let state = 1;

/** Starts the row of chance numbers anew, so that a sound comes out the same whatever was made before it. */
export function seedDice(name: string): void {
  state = 2166136261;
  for (const letter of name) state = Math.imul(state ^ letter.charCodeAt(0), 16777619) >>> 0;
}

export function random(from = 0, to = 1): number {
  state = (state + 0x6d2b79f5) >>> 0;
  let mixed = Math.imul(state ^ (state >>> 15), state | 1);
  mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
  return from + ((mixed ^ (mixed >>> 14)) >>> 0) * 2 ** -32 * (to - from);
}
