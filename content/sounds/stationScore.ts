// The station's music: four parts of eight slow bars in D major, and now and then a rest as long. They come in changing
// order, so all end on the same chord, and nothing new is played after the middle of their last bar. A short motif (F#, E,
// up to A) runs through them.
//
// Bars are parted by '|'. Chords name a bass note and what stands above it. In the other lines 'F#5:1.5' is a note and
// its beats, '-' a rest, '~' holds on what was there before.

export interface StationPart {
  chords: string;
  bells?: string;
  /** The piano's right hand and its left. */
  piano?: string;
  pianoLow?: string;
  flute?: string;
  /** How firmly wooden bars walk through the chords, up to 1. */
  marimba?: number;
}

export const stationScore: readonly StationPart[] = [
  // Alone between the stars.
  {
    chords: `D2 A3 C#4 E4 F#4 | ~ | B1 A3 D4 E4 F#4 | ~ | G1 A3 B3 D4 F#4 | ~ | A1 G3 B3 D4 E4 | A1 G3 B3 D4 E4`,
    bells: `F#5:1.5 E5:.5 A5:2 | -:2 C#6:2 | -:1 F#5:1 D6:2 | -:2 A5:1 E5:1
      | B5:1.5 A5:.5 D6:2 | -:1 F#6:1 A5:2 | -:1 E5:1 B5:2 | A5:1 -:3`,
  },
  // Somebody plays the piano at night.
  {
    chords: `F#1 A3 D4 E4 A4 | ~ | G1 B3 D4 F#4 A4 | ~ | E2 B3 D4 E4 G4 | ~ | A1 A3 C#4 E4 G4 | A1 G3 B3 D4 E4`,
    piano: `A5:2 E5:1 D5:1 | E5:3 -:1 | F#5:1.5 E5:.5 B5:2 | -:1 A5:1 F#5:2
      | D5:1.5 E5:.5 F#5:2 | -:1 B4:1 D5:2 | C#5:1.5 E5:.5 A5:2 | B4:2 -:2`,
    pianoLow: `F#2:1 D3:1 A3:2 | F#2:1 E3:1 A3:2 | G2:1 D3:1 B3:2 | G2:1 D3:1 F#3:2
      | E2:1 B2:1 G3:2 | E2:1 B2:1 D3:2 | A2:1 E3:1 G3:2 | A2:1 E3:1 -:2`,
  },
  // Things drift past, and the flute follows them.
  {
    chords: `B1 A3 B3 D4 F#4 | F#1 A3 C#4 E4 F#4 | G1 A3 B3 D4 F#4 | F#1 A3 D4 E4 A4
      | E2 G3 B3 D4 F#4 | F#1 A3 C#4 E4 A4 | G1 A3 B3 D4 F#4 | A1 G3 B3 D4 E4`,
    flute: `D5:1 F#5:1 A5:2 | C#6:3 B5:1 | A5:2 F#5:2 | E5:3 -:1
      | E5:1 B5:1 D6:2 | C#6:3 A5:1 | B5:2 F#5:2 | E5:2 -:2`,
    marimba: 1,
  },
  // A glance back at the home that is lost: chords from D minor.
  {
    chords: `D2 A3 C#4 E4 F#4 | ~ | C2 G3 B3 D4 E4 | G1 G3 B3 D4 F#4 | Bb1 A3 C4 D4 F4 | ~ | A1 G3 B3 D4 E4 | A1 G3 B3 D4 E4`,
    bells: `E6:1.5 C#6:.5 A5:2 | -:1 F#5:1 C#6:2 | D6:1.5 B5:.5 G5:2 | B5:1 D6:3
      | F5:1.5 E5:.5 A5:2 | C6:1 A5:1 D6:2 | B5:1.5 A5:.5 E5:2 | D6:1 -:3`,
    marimba: 0.35,
  },
];
