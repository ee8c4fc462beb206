import { fm, keep, mix, type Note, noise, phrase, random, type Sound, struck, Track, tone } from '../pipeline/sound';
import { type Chord, inTurn } from './chords';
import { MARIMBA } from './materials';

// For the station: 32 slow bars in D major, in four parts. A short motif (F#, E, up to A) is stated, answered from
// higher up, grows into a long line over a gentle pulse, and comes back alone over chords that look elsewhere.

const BEAT = 60 / 66;
const BAR = 4 * BEAT;

/** The notes above the bass are the pad's. */
const CHORDS: readonly Chord[] = [
  [2, 'D2', 'A3 C#4 E4 F#4'],
  [2, 'B1', 'A3 D4 E4 F#4'],
  [2, 'G1', 'A3 B3 D4 F#4'],
  [2, 'A1', 'G3 B3 D4 E4'],

  [2, 'F#1', 'A3 D4 E4 A4'],
  [2, 'G1', 'B3 D4 F#4 C#5'],
  [2, 'E2', 'G3 B3 D4 F#4'],
  [1, 'A1', 'G3 B3 D4 E4'],
  [1, 'A1', 'G3 A3 C#4 E4'],

  [1, 'B1', 'A3 C#4 D4 F#4'],
  [1, 'F#1', 'A3 C#4 E4 F#4'],
  [1, 'G1', 'A3 B3 D4 F#4'],
  [1, 'F#1', 'A3 D4 E4 A4'],
  [1, 'E2', 'G3 B3 D4 F#4'],
  [1, 'F#1', 'A3 C#4 E4 A4'],
  [1, 'G1', 'A3 B3 D4 F#4'],
  [1, 'A1', 'G3 B3 D4 F#4'],

  [2, 'D2', 'A3 C#4 E4 F#4'],
  [1, 'C2', 'G3 B3 D4 E4'],
  [1, 'G1', 'G3 B3 D4 F#4'],
  [2, 'Bb1', 'A3 C4 D4 F4'],
  [1, 'A1', 'G3 B3 D4 E4'],
  [1, 'A1', 'A3 B3 D4 E4'],
];

/** How full the pad is in each four bars. */
const PAD_VOLUMES = [0.8, 0.95, 0.9, 1, 1.05, 1.15, 0.75, 0.9];

const MELODY = [
  '-:4 | F#5:1.5 E5:.5 A5:2 | F#5:3 -:1 | E5:1 D5:1 E5:2',
  'D5:3 -:1 | F#5:1.5 E5:.5 B5:2 | A5:4 | -:4',
  '-:2 F#5:1.5 E5:.5 | A5:3 -:1 | B5:1.5 A5:.5 C#6:2 | B5:3 -:1',
  'G5:1.5 F#5:.5 B5:2 | F#5:2 E5:2 | E5:4 | -:4',
  'D5:1 F#5:1 A5:2 | C#6:3 B5:1 | A5:2 F#5:2 | E5:3 -:1',
  'G5:1 B5:1 D6:2 | C#6:3 A5:1 | B5:2 F#5:2 | E5:3 -:1',
  '-:4 | -:4 | G5:1.5 E5:.5 B4:2 | D5:3 -:1',
  'F5:1.5 E5:.5 A5:2 | C6:3 -:1 | B5:1.5 A5:.5 E5:2 | -:4',
].join(' | ');

/** The motif and its echoes, far above. */
const BELLS = [
  'A6:1 -:3 | -:4 | -:1 D6:1.5 E6:1.5 | -:4 | F#6:1 -:3 | -:4 | -:1 E6:1.5 D6:1.5 | B5:1 -:3',
  '-:4 | -:2.5 A6:1.5 | -:4 | -:1.5 F#6:.5 C#7:2 | -:4 | -:1.5 G6:.5 D7:2 | -:2 B6:1 A6:1 | E6:1 -:3',
  'F#6:1 -:3 | -:4 | D6:1 -:3 | -:2 A6:2 | G6:1 -:3 | -:4 | D6:1 -:3 | -:1 F#6:1 B6:2',
  'F#6:1.5 E6:.5 A6:2 | -:2 C#7:1 A6:1 | -:4 | -:1 B6:1 F#6:2 | -:4 | -:1 D6:1 A6:2 | -:4 | E6:1 A6:1 B6:1 E7:1',
].join(' | ');

function pad(pitch: number, seconds: number, spread: number): Sound {
  const voices = [-1, 0.35, 1].map((n) => tone(seconds, pitch * 2 ** ((n * spread) / 1200), 'saw'));
  const breath = random(0, 6);
  return mix(...voices)
    .low((t) => 620 + pitch + 260 * Math.sin(t * 0.9 + breath), 0.6)
    .swell(1.7, 2.6);
}

function flute({ pitch, length }: Note): Sound {
  const seconds = length * BEAT + 0.5;
  const bend = (t: number) =>
    pitch * (1 - 0.012 * Math.exp(-t * 18) + 0.0035 * Math.min(1, t / 0.9) * Math.sin(t * 29));
  return mix(
    tone(seconds, bend),
    tone(seconds, (t) => bend(t) * 2).gain([0.2, 0.08]),
    tone(seconds, (t) => bend(t) * 3).gain(0.04),
    noise(seconds)
      .band(pitch * 2, 3)
      .gain([0.09, 0.02]),
  )
    .swell(0.11, 0.65)
    .gain([1, 0.75]);
}

const bell = (pitch: number) =>
  mix(
    fm(3, pitch, 3.5, (t) => 0.9 * Math.exp(-t * 5)).strike(3, 0.004),
    fm(2, pitch * 1.003, 1, 0.2)
      .strike(2, 0.02)
      .gain(0.5),
  );

export function stationMusic(): Float32Array[] {
  const track = new Track(32 * BAR);
  const pads = keep(pad);
  const bells = keep(bell);

  for (const { start: bar, bars, bass, pitches } of inTurn(CHORDS)) {
    const volume = PAD_VOLUMES[Math.floor(bar / 4)] * 0.038;
    const start = bar * BAR;
    const seconds = bars * BAR + 1.6;
    for (const [i, pitch] of pitches.entries()) {
      // Each side has its own three voices, which makes the pad wide.
      track.add(pads(pitch, seconds, 7), start - 0.5, { volume, pan: -0.8 + i * 0.15, hall: 0.5 });
      track.add(pads(pitch, seconds, 9), start - 0.5, { volume, pan: 0.8 - i * 0.15, hall: 0.5 });
    }
    const body = mix(
      tone(seconds, bass),
      tone(seconds, bass * 2, 'triangle').gain(0.3),
      tone(seconds, bass * 3).gain(0.06),
    );
    track.add(body.swell(0.25, 1.8), start, { volume: 0.15, hall: 0.05 });
  }

  for (const played of phrase(MELODY, 128)) {
    const sound = flute(played);
    const volume = 0.14 * (played.pitch > 900 ? 0.85 : 1);
    track.add(sound, played.at * BEAT, { volume, pan: -0.1, hall: 0.6 });
    track.add(sound.low(1400), (played.at + 1.5) * BEAT, { volume: volume * 0.22, pan: 0.6, hall: 0.8 });
  }

  for (const { pitch, at } of phrase(BELLS, 128)) {
    const sound = bells(pitch);
    for (let again = 0; again < 4; again++) {
      const pan = again % 2 === 0 ? 0.45 : -0.55;
      track.add(sound, (at + again * 0.75) * BEAT, { volume: 0.05 * 0.45 ** again, pan, hall: 0.7 });
    }
  }

  addPulse(track);
  addWind(track);
  return track.finish({ seconds: 4.2, size: 1.5, damping: 0.45 });
}

/** Wooden bars that walk through the chords: faint in the second part, steady in the third, thinning out after it. */
function addPulse(track: Track): void {
  const strength = (bar: number) => (bar < 10 || bar >= 28 ? 0 : bar < 16 ? 0.4 : bar < 24 ? 1 : 0.45);
  const steps = [0, 2, 1, 3, 2, 1, 3, 2];
  for (const { start, bars, pitches } of inTurn(CHORDS)) {
    for (let bar = start; bar < start + bars; bar++) {
      for (const [i, step] of steps.entries()) {
        const accent = [1, 0.35, 0.5, 0.85, 0.3, 0.5, 0.8, 0.35][i];
        const volume = 0.095 * strength(bar) * accent * random(0.8, 1.1);
        if (volume < 0.01) continue;
        const sound = struck({ ...MARIMBA, ring: 0.9, knock: [0.05, 1800] }, pitches[step] * (i === 6 ? 2 : 1));
        track.add(sound, (bar * 4 + i * 0.5) * BEAT + random(0, 0.012), {
          volume,
          pan: i % 2 ? 0.35 : -0.3,
          hall: 0.5,
        });
      }
    }
  }
}

/** The quiet between the stars. */
function addWind(track: Track): void {
  for (let i = 0; i < 8; i++) {
    const gust = noise(22, 1)
      .band([320, random(700, 1300), 420], 1.2)
      .swell(9, 9);
    track.add(gust, i * 4 * BAR, { volume: 0.035, pan: i % 2 ? 0.7 : -0.7, hall: 0.4 });
  }
}
