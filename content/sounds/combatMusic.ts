import {
  fm,
  keep,
  mix,
  type Note,
  noise,
  note,
  phrase,
  random,
  type Sound,
  strewn,
  struck,
  Track,
  tone,
} from '../pipeline/sound';
import { type Chord, inTurn } from './chords';
import { METAL, WOOD } from './materials';

// For ruins and raids: 40 bars in D minor. Pulse and drums, the theme in the horns, the theme again with answers, a
// break in half time that holds its breath, and all of it at once, which falls back into the first bar.

const BEAT = 60 / 128;
const BAR = 4 * BEAT;
const STEP = BEAT / 4;

/** The notes above the bass are those of the running figure. */
const CHORDS: readonly Chord[] = [
  [4, 'D2', 'D4 F4 A4 D5'],
  [2, 'Bb1', 'D4 F4 Bb4 D5'],
  [2, 'C2', 'E4 G4 C5 E5'],

  [2, 'D2', 'D4 F4 A4 D5'],
  [2, 'Bb1', 'D4 F4 Bb4 D5'],
  [2, 'G1', 'D4 G4 Bb4 D5'],
  [2, 'A1', 'C#4 E4 A4 C#5'],

  [2, 'D2', 'D4 F4 A4 D5'],
  [2, 'F2', 'C4 F4 A4 C5'],
  [2, 'Bb1', 'D4 F4 Bb4 D5'],
  [1, 'G1', 'D4 G4 Bb4 D5'],
  [1, 'A1', 'C#4 E4 G4 A4'],

  [2, 'D2', 'D4 E4 A4 E5'],
  [2, 'Eb2', 'Eb4 G4 Bb4 Eb5'],
  [2, 'D2', 'D4 E4 A4 E5'],
  [2, 'A1', 'Bb3 E4 A4 C#5'],

  [2, 'D2', 'D4 F4 A4 D5'],
  [2, 'Bb1', 'D4 F4 Bb4 F5'],
  [2, 'G1', 'D4 G4 Bb4 G5'],
  [1, 'A1', 'C#4 E4 A4 E5'],
  [1, 'A1', 'C#4 G4 Bb4 E5'],
];

const HORNS = [
  '-:32',
  'D4:3 E4:.5 F4:.5 | A4:3 G4:1 | F4:3 D4:1 | Bb4:4 | D5:2 C5:1 Bb4:1 | G4:3 A4:1 | A4:4 | C#5:2 -:2',
  'D5:3 E5:.5 F5:.5 | A4:3 D5:1 | C5:3 A4:1 | F4:4 | D5:1.5 C5:1.5 Bb4:1 | F4:3 G4:1 | Bb4:2 D5:2 | C#5:3 -:1',
  '-:32',
  'D5:3 E5:.5 F5:.5 | A5:3 G5:1 | F5:3 D5:1 | Bb4:2 F5:2 | G5:2 F5:1 D5:1 | Bb4:2 D5:2 | E5:2 C#5:2 | A4:3 -:1',
].join(' | ');

const STRINGS = [
  '-:32',
  '-:32',
  '-:2 A5:1 F5:1 | D5:4 | -:2 A5:1 C6:1 | A5:4 | -:2 F5:1 Bb5:1 | D6:4 | G5:4 | A5:2 G5:1 E5:1',
  'A5:8 | Bb5:8 | A5:8 | G5:4 | A5:2 Bb5:2',
  'A5:8 | Bb5:4 | F5:4 | D6:8 | C#6:4 | E6:4',
].join(' | ');

/** What the drums do in each group of eight bars: 0 to 1. */
const DRUMS = [0.6, 0.85, 1, 0.25, 1];

const kick = () =>
  mix(tone(0.3, [210, 62, 46]).strike(0.3).gain(1.2), noise(0.01).high(2000).strike(0.01).gain(0.3)).drive(1.6);
const taiko = (pitch: number) =>
  mix(
    tone(0.55, [pitch * 1.8, pitch * 1.05, pitch]).strike(0.5),
    struck(WOOD, pitch * 3.1, 0.35),
    noise(0.12, 1).low(1600).strike(0.1),
  ).drive(1.5);
const snare = () =>
  mix(
    noise(0.2).band(2300, 0.5).strike(0.17).gain(1.2),
    tone(0.12, [330, 190]).strike(0.1),
    noise(0.02).high(4000).strike(0.02),
  ).drive(1.5);
const hat = (fade: number) => noise(fade).high(7500).strike(fade, 0.0008);

const bassNote = (pitch: number, seconds: number, bright: number) =>
  mix(tone(seconds, pitch, 'saw'), tone(seconds, pitch * 1.004, 'saw'), tone(seconds, pitch).gain(0.9))
    .low((t) => 160 + bright * Math.exp(-t * 14), 1.3)
    .swell(0.004, 0.03)
    .drive(1.5);

const spiccato = (pitch: number) =>
  mix(
    tone(0.2, pitch * 0.997, 'saw'),
    tone(0.2, pitch * 1.003, 'saw'),
    noise(0.03)
      .band(pitch * 3, 1)
      .strike(0.025),
  )
    .low([4200, 1300], 0.8)
    .strike(0.2, 0.006);

function horn({ pitch, length }: Note): Sound {
  const seconds = length * BEAT + 0.12;
  const bend = (t: number) => pitch * (1 - 0.02 * Math.exp(-t * 30) + 0.003 * Math.min(1, t) * Math.sin(t * 34));
  return mix(...[0.994, 1, 1.006].map((detune) => tone(seconds, (t) => bend(t) * detune, 'saw')))
    .low((t) => 500 + pitch * 2.2 * (1 - Math.exp(-t * 12)), 0.8)
    .swell(0.045, 0.16)
    .drive(1.1);
}

function strings({ pitch, length }: Note): Sound {
  const seconds = length * BEAT + 0.4;
  return mix(
    ...[-8, -3, 4, 9].map((cents, i) => {
      const own = pitch * 2 ** (cents / 1200);
      return tone(seconds, (t) => own * (1 + 0.004 * Math.sin(t * (31 + i * 1.7) + i)), 'saw');
    }),
  )
    .band(pitch * 1.8, 0.5)
    .swell(0.16, 0.45);
}

export function combatMusic(): Float32Array[] {
  const track = new Track(40 * BAR);
  addFigures(track);
  for (const played of phrase(HORNS, 160)) {
    track.add(horn(played), played.at * BEAT, { volume: 0.3, pan: -0.15, hall: 0.35 });
    track.add(horn({ ...played, pitch: played.pitch / 2 }), played.at * BEAT, { volume: 0.2, pan: 0.25, hall: 0.35 });
  }
  for (const played of phrase(STRINGS, 160)) {
    track.add(strings(played), played.at * BEAT, { volume: 0.05, pan: 0.4, hall: 0.5 });
    track.add(strings({ ...played, pitch: played.pitch / 2 }), played.at * BEAT, {
      volume: 0.045,
      pan: -0.45,
      hall: 0.5,
    });
  }
  track.pump(BEAT, 0.3);
  addDrums(track);
  return track.finish({ seconds: 1.6, size: 1.2, damping: 0.4 });
}

/** Bass and short strings in sixteenths; their accents fall in threes against the beat. */
function addFigures(track: Track): void {
  const accents = [1, 0.35, 0.4, 0.9, 0.35, 0.4, 0.9, 0.35, 0.4, 0.9, 0.35, 0.4, 0.95, 0.4, 0.8, 0.45];
  const figure = [0, 1, 2, 3, 1, 2, 3, 1, 2, 3, 2, 1, 3, 2, 1, 0];
  const basses = keep(bassNote);
  const shorts = keep(spiccato);
  for (const { start, bars, bass, pitches } of inTurn(CHORDS)) {
    for (let bar = start; bar < start + bars; bar++) {
      const part = Math.floor(bar / 8);
      const held = part === 3;
      for (const [i, accent] of accents.entries()) {
        const at = bar * BAR + i * STEP;
        const low = bass * (i === 6 || i === 14 ? 2 : 1);
        if (held ? i % 8 === 0 : i % 2 === 0 || accent > 0.8) {
          const bright = Math.round(300 + 900 * accent + part * 80);
          const length = held ? 7 * STEP : 1.6 * STEP;
          track.add(basses(low, length, bright), at, { volume: 0.26 * (0.6 + 0.4 * accent), hall: 0.03 });
        }
        const pitch = pitches[figure[i]];
        const volume = (held ? 0.07 + (bar % 8) * 0.011 : 0.18) * accent;
        track.add(shorts(pitch), at, { volume, pan: i % 2 ? 0.5 : -0.4, hall: 0.25 });
      }
    }
  }
}

function addDrums(track: Track): void {
  const kicks = kick();
  const snares = [snare(), snare()];
  const hats = [hat(0.05), hat(0.045), hat(0.14)];
  const drums = [taiko(78), taiko(98), taiko(124)];
  const crash = mix(
    noise(2.2).high([4500, 2500]).strike(2.1),
    struck(METAL, 410, 0.5),
    fm(1.6, 311, 1.41, 3).strike(1.4).gain(0.25),
  );
  const hit = (sound: Sound, at: number, volume: number, pan = 0, hall = 0.12) => {
    track.add(sound, at, { volume: volume * random(0.92, 1.04), pan, hall });
  };

  for (let bar = 0; bar < 40; bar++) {
    const start = bar * BAR;
    const power = DRUMS[Math.floor(bar / 8)];
    const last = bar % 8 === 7;
    if (bar % 8 === 0) hit(crash, start, 0.1, 0.2, 0.4);
    if (power < 0.5) {
      hit(drums[0], start, 0.6, -0.1, 0.5);
      hit(drums[1], start + 2.5 * BEAT, 0.35, 0.3, 0.5);
      for (let i = 0; i < 4; i++) hit(hats[1], start + i * BEAT, 0.05, 0.4);
    } else {
      for (const beat of [0, 1, 2, 3]) hit(kicks, start + beat * BEAT, 0.62, 0, 0.03);
      for (const beat of [1, 3]) hit(snares[beat === 1 ? 0 : 1], start + beat * BEAT, 0.36 * power, 0.05, 0.25);
      for (let i = 0; i < 16; i++) {
        if (i % 4 !== 2 && power < 0.7) continue;
        hit(hats[i % 4 === 2 ? 2 : i % 2], start + i * STEP, (i % 4 === 2 ? 0.09 : 0.05) * power, 0.35);
      }
      for (const [i, step] of [0, 3, 6, 10, 12].entries())
        hit(drums[i % 3], start + step * STEP, 0.28 * power, (i % 3) * 0.4 - 0.4, 0.3);
    }
    // Into each new part: a roll that grows.
    if (last) {
      for (let i = 0; i < 8; i++)
        hit(drums[2 - ((i >> 1) % 3)], start + (8 + i) * STEP, 0.22 + i * 0.05, 0.5 - i * 0.14, 0.3);
    }
  }

  const rise = mix(
    noise(4 * BAR).band([500, 6500], 1.2),
    tone(4 * BAR, [note('A3'), note('A5')], 'saw')
      .low([600, 3000])
      .gain(0.14),
  ).swell(3.7 * BAR, 0.08);
  track.add(rise, 28 * BAR, { volume: 0.13, hall: 0.3 });
  const sparks = strewn(30, 8 * BAR, () => fm(0.3, random(1500, 4000), 1.41, 1.5).strike(0.25).gain(random(0.2, 1)));
  track.add(sparks, 24 * BAR, { volume: 0.03, pan: -0.5, hall: 0.8 });
}
