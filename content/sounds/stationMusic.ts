/*
 * Composes the station's music from its score. One function for each instrument draws a single
 * note; stationMusic walks through the parts, turns beats into seconds, and adds each note to one
 * shared Track with its volume, side and share of the hall. Wind is laid under the whole length,
 * and finish then turns the filled track into channels, so it has to come last.
 */
import {
  fm,
  harmony,
  keep,
  mix,
  type Note,
  noise,
  phrase,
  random,
  type Sound,
  struck,
  Track,
  tone,
} from '../pipeline/sound';
import { MARIMBA } from './materials';
import { stationScore } from './stationScore';

/**
 * At 66 beats a minute a beat lasts about 0.91 seconds, and a part of 32 beats about 29.
 */
const BEAT = 60 / 66;
const PART = 32 * BEAT;
/** The last part has the wind alone. */
const PARTS = stationScore.length + 1;

/**
 * Spread is in cents, hundredths of a half-tone: 7 puts the three saws at -7, 2.45 and 7 around
 * the pitch. The random breath shifts the slow sway of the filter, so that pads don't open and
 * close together.
 */
function pad(pitch: number, seconds: number, spread: number): Sound {
  const voices = [-1, 0.35, 1].map((n) => tone(seconds, pitch * 2 ** ((n * spread) / 1200), 'saw'));
  const breath = random(0, 6);
  return mix(...voices)
    .low((t) => 1000 + pitch + 400 * Math.sin(t * 0.9 + breath), 0.6)
    .high(320)
    .swell(1.7, 2.6);
}

/** Small speakers give nothing of the note itself, and the ear adds it to the overtones. */
const bass = (pitch: number, seconds: number) =>
  mix(
    tone(seconds, pitch).gain(0.63),
    tone(seconds, pitch * 2, 'triangle').gain(0.35),
    tone(seconds, pitch * 2, 'saw')
      .band(620, 0.5)
      .gain(0.3),
  ).swell(0.25, 1.8);

/**
 * The half second beyond the written length leaves room for the note to fade.
 */
function flute({ pitch, length }: Note): Sound {
  const seconds = length * BEAT + 0.5;
  // A note starts 1.2 percent flat and slides up within a fraction of a second. The vibrato grows
  // over 0.9 seconds to 0.35 percent, so short notes stay nearly straight. The overtones below use
  // the same bend, or they would drift out of tune.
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

/** A piano with felt between hammers and strings: round, close, and soon quiet. */
function felt({ pitch, length }: Note): Sound {
  const seconds = length * BEAT + 1.2;
  // High strings fall silent sooner: the ring is 5 seconds at 220 and about 2.9 at 880.
  const ring = 5 * (220 / pitch) ** 0.4;
  const overtones = [1, 0.5, 0.24, 0.12, 0.06, 0.03].flatMap((strength, i) => {
    const n = i + 1;
    // Overtones of stiff strings lie a little sharp, the more so the higher they are: the sixth by
    // about 0.7 percent.
    const high = pitch * n * Math.sqrt(1 + 0.0004 * n * n);
    // Two strings for each note, not quite alike.
    return [0.9996, 1.0004].map((string) =>
      tone(seconds, high * string)
        .strike(ring / n ** 0.8, 0.005 + 0.002 / n)
        .gain(strength / 2),
    );
  });
  const hammer = noise(0.06, 1).band(700, 0.6).strike(0.05, 0.002).gain(0.25);
  // The ring often outlasts the note, so the closing fade keeps the end from being cut off with a
  // click.
  return mix(...overtones, hammer).swell(0, 0.8);
}

const bar = (pitch: number) => struck({ ...MARIMBA, ring: 0.9, knock: [0.05, 1800] }, pitch);

export function stationMusic(): Float32Array[] {
  const track = new Track(PARTS * PART);
  const pads = keep(pad);
  const bells = keep(bell);
  for (const [part, score] of stationScore.entries()) {
    const begins = part * PART;
    // Takes a line's notes from beats in the part to seconds in the track. A part without this
    // line gets no notes.
    const play = (text = '', each: (note: Note, at: number) => void) => {
      for (const note of text ? phrase(text) : []) each(note, begins + note.at * BEAT);
    };

    for (const { at, length, bass: root, pitches } of harmony(score.chords)) {
      const start = begins + at * BEAT;
      // The extra 1.6 seconds let a chord fade under the next. As pads start half a second early,
      // they reach 1.1 seconds into it.
      const seconds = length * BEAT + 1.6;
      for (const [i, pitch] of pitches.entries()) {
        // Each side has its own three voices, which makes the pad wide.
        track.add(pads(pitch, seconds, 7), start - 0.5, { volume: 0.036, pan: -0.8 + i * 0.15, hall: 0.5 });
        track.add(pads(pitch, seconds, 9), start - 0.5, { volume: 0.036, pan: 0.8 - i * 0.15, hall: 0.5 });
      }
      track.add(bass(root, seconds), start, { volume: 0.08, hall: 0.05 });
      if (score.marimba) addMarimba(track, start, length, pitches, score.marimba);
    }

    play(score.bells, ({ pitch }, at) => {
      // One written note sounds four times, 0.75 beats apart and on alternating sides, each at
      // 0.42 of the volume before: 0.14, 0.059, 0.025, 0.01.
      for (let again = 0; again < 4; again++) {
        const pan = again % 2 === 0 ? 0.45 : -0.55;
        track.add(bells(pitch), at + again * 0.75 * BEAT, { volume: 0.14 * 0.42 ** again, pan, hall: 0.7 });
      }
    });
    play(score.piano, (note, at) => {
      // Small random delays and volumes keep the playing from sounding mechanical.
      track.add(felt(note), at + random(0, 0.015), { volume: 0.2 * random(0.85, 1), pan: 0.15, hall: 0.35 });
    });
    play(score.pianoLow, (note, at) => {
      track.add(felt(note), at + random(0, 0.015), { volume: 0.1 * random(0.85, 1), pan: -0.2, hall: 0.3 });
    });
    play(score.flute, (note, at) => {
      const sound = flute(note);
      track.add(sound, at, { volume: 0.1, pan: -0.1, hall: 0.6 });
      // A faint, duller echo answers from the other side, a beat and a half later.
      track.add(sound.low(1400), at + 1.5 * BEAT, { volume: 0.02, pan: 0.6, hall: 0.8 });
    });
  }
  addWind(track);
  return track.finish({ seconds: 4.2, size: 1.5, damping: 0.45 });
}

function addMarimba(track: Track, start: number, beats: number, pitches: number[], strength: number): void {
  const steps = [0, 2, 1, 3, 2, 1, 3, 2];
  const accents = [1, 0.35, 0.5, 0.85, 0.3, 0.5, 0.8, 0.35];
  // Two strokes to a beat. The pattern of eight starts afresh with each chord, and as it reaches
  // index 3, a chord needs at least four pitches.
  for (let i = 0; i < beats * 2; i++) {
    // The seventh stroke of eight leaps up an octave.
    const pitch = pitches[steps[i % 8]] * (i % 8 === 6 ? 2 : 1);
    const volume = 0.12 * strength * accents[i % 8] * random(0.8, 1.1);
    track.add(bar(pitch), start + (i / 2) * BEAT + random(0, 0.012), { volume, pan: i % 2 ? 0.35 : -0.3, hall: 0.5 });
  }
}

/** The quiet between the stars. */
function addWind(track: Track): void {
  // Two gusts for each part, one every 16 beats or about 14.5 seconds. At 22 seconds long,
  // neighbours overlap, so the wind has no gaps between them.
  for (let i = 0; i < 2 * PARTS; i++) {
    const gust = noise(22, 1)
      .band([320, random(700, 1300), 420], 1.2)
      .swell(9, 9);
    // The gusts of the closing part have nothing above them and are let up from 0.035 to 0.12.
    const isAlone = i >= 2 * stationScore.length;
    track.add(gust, i * 16 * BEAT, { volume: isAlone ? 0.12 : 0.035, pan: i % 2 ? 0.7 : -0.7, hall: 0.4 });
  }
}
