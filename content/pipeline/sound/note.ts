const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** The pitch of a note in Hz: 'A4', 'F#5', 'Eb3'. */
export function note(name: string): number {
  const [, letter = '', sign, octave] = /^([A-G])([#b]?)(-?\d)$/.exec(name) ?? [];
  const step = STEPS[letter];
  if (step === undefined) throw new Error(`"${name}" is no note`);
  const half = step + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + 12 * (Number(octave) - 4);
  return 440 * 2 ** ((half - 9) / 12);
}
