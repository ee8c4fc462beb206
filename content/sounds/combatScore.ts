// The music of ruins and raids: eight times eight bars in D minor, each group with its own part in the story.
//
// Bars are parted by '|'. Chords name a bass note and the notes of the running figure. In the lines 'A4:3' is a note and
// its beats, '-' a rest, '~' holds on what was there before.

export interface CombatPart {
  chords: string;
  drums: keyof typeof drumPatterns;
  horns?: string;
  strings?: string;
  /** Bass and running figure: up to 1. */
  drive: number;
  /** Half time: single long notes, and the figure only breathes. */
  isHeld?: boolean;
}

/** A bar of sixteenths: 'X' is a full blow, 'x' a light one. */
export const drumPatterns = {
  pulse: { kick: 'X...X...X...X...', snare: '....x.......x...', hat: '..X...X...X...X.', toms: 'x.....x...x.....' },
  full: { kick: 'X...X...X...X.x.', snare: '....X.......X..x', hat: 'x.X.x.X.x.X.x.Xx', toms: 'x..x..x...x.x...' },
  alone: { kick: 'X.....X...X.....', snare: '....X..x.x..X...', hat: 'x.X.x.X.x.X.x.X.', toms: 'X..X..X.X..X.XXX' },
  held: { kick: '................', snare: '................', hat: 'x...x...x...x...', toms: 'X.........x.....' },
};

export const combatScore: readonly CombatPart[] = [
  // Something is coming.
  {
    chords: `D2 D4 F4 A4 D5 | ~ | ~ | ~ | Bb1 D4 F4 Bb4 D5 | ~ | C2 E4 G4 C5 E5 | ~`,
    drums: 'pulse',
    drive: 0.8,
  },
  // The theme.
  {
    chords: `D2 D4 F4 A4 D5 | ~ | Bb1 D4 F4 Bb4 D5 | ~ | G1 D4 G4 Bb4 D5 | ~ | A1 C#4 E4 A4 C#5 | ~`,
    drums: 'full',
    drive: 0.9,
    horns: `D4:3 E4:.5 F4:.5 | A4:3 G4:1 | F4:3 D4:1 | Bb4:4 | D5:2 C5:1 Bb4:1 | G4:3 A4:1 | A4:4 | C#5:2 -:2`,
  },
  // The theme from higher up, and the strings call back.
  {
    chords: `D2 D4 F4 A4 D5 | ~ | F2 C4 F4 A4 C5 | ~ | Bb1 D4 F4 Bb4 D5 | ~ | G1 D4 G4 Bb4 D5 | A1 C#4 E4 G4 A4`,
    drums: 'full',
    drive: 1,
    horns: `D5:3 E5:.5 F5:.5 | A4:3 D5:1 | C5:3 A4:1 | F4:4 | D5:1.5 C5:1.5 Bb4:1 | F4:3 G4:1 | Bb4:2 D5:2 | C#5:3 -:1`,
    strings: `-:2 A5:1 F5:1 | D5:4 | -:2 A5:1 C6:1 | A5:4 | -:2 F5:1 Bb5:1 | D6:4 | G5:4 | A5:2 G5:1 E5:1`,
  },
  // The answer: now the strings lead, and it sounds as if it could end well.
  {
    chords: `Bb1 D4 F4 Bb4 D5 | ~ | F2 C4 F4 A4 C5 | ~ | C2 C4 E4 G4 C5 | ~ | D2 D4 F4 A4 D5 | A1 C#4 E4 A4 C#5`,
    drums: 'pulse',
    drive: 0.8,
    strings: `F5:3 D5:1 | Bb5:2 A5:1 G5:1 | A5:3 F5:1 | C6:4 | G5:3 E5:1 | C6:2 Bb5:1 G5:1 | A5:2 F5:1 D5:1 | E5:4`,
    horns: `-:4 | -:2 D4:1 F4:1 | -:4 | -:2 F4:1 A4:1 | -:4 | -:2 E4:1 G4:1 | F4:4 | C#4:3 -:1`,
  },
  // Drums alone.
  {
    chords: `D2 D4 A4 D5 A5 | ~ | ~ | ~ | ~ | ~ | ~ | ~`,
    drums: 'alone',
    drive: 0,
  },
  // It holds its breath.
  {
    chords: `D2 D4 E4 A4 E5 | ~ | Eb2 Eb4 G4 Bb4 Eb5 | ~ | D2 D4 E4 A4 E5 | ~ | A1 Bb3 E4 G4 C#5 | ~`,
    drums: 'held',
    drive: 0.5,
    isHeld: true,
    strings: `A5:4 | ~:4 | Bb5:4 | ~:4 | A5:4 | ~:4 | G5:4 | E5:2 G5:2`,
  },
  // Everything at once.
  {
    chords: `D2 D4 F4 A4 D5 | ~ | Bb1 D4 F4 Bb4 F5 | ~ | G1 D4 G4 Bb4 G5 | ~ | A1 C#4 E4 A4 E5 | A1 C#4 E4 G4 E5`,
    drums: 'full',
    drive: 1,
    horns: `D5:3 E5:.5 F5:.5 | A5:3 G5:1 | F5:3 D5:1 | Bb4:2 F5:2 | G5:2 F5:1 D5:1 | Bb4:2 D5:2 | E5:2 C#5:2 | A4:3 -:1`,
    strings: `A5:4 | ~:4 | Bb5:4 | F5:4 | D6:4 | ~:4 | C#6:4 | E6:4`,
  },
  // And once more, with the answer above the theme; it falls back into the first bar.
  {
    chords: `D2 D4 F4 A4 D5 | ~ | F2 C4 F4 A4 C5 | ~ | Bb1 D4 F4 Bb4 D5 | C2 E4 G4 C5 E5 | D2 D4 F4 A4 D5 | A1 C#4 E4 G4 E5`,
    drums: 'full',
    drive: 1,
    horns: `D5:3 E5:.5 F5:.5 | A5:3 D5:1 | C5:3 A4:1 | F5:4 | D5:2 F5:2 | E5:2 G5:2 | F5:3 E5:.5 D5:.5 | C#5:3 -:1`,
    strings: `F5:3 A5:1 | D6:2 A5:2 | A5:3 F5:1 | C6:4 | F5:2 Bb5:2 | C6:2 E6:2 | D6:4 | E6:3 -:1`,
  },
];
