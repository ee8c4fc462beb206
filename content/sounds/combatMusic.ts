/*
 * Turns combatScore into the samples of one piece of music. combatMusic walks through the parts
 * and lays bass, running figure, horns and strings on a shared Track, at times counted in seconds
 * from the start of the piece. Only then does it call track.pump, and after that come the drums
 * and the rise, so the pump is called while the track holds just the tuned parts. finish comes
 * last and gives the result.
 */
import {
  BAR,
  fm,
  harmony,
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
import { type CombatPart, combatScore, drumPatterns } from './combatScore';
import { METAL, WOOD } from './materials';

/**
 * At 128 beats a minute a beat lasts 0.46875 seconds and a sixteenth about 0.117. All lengths and
 * places below derive from this, so a new tempo moves everything together.
 */
const BEAT = 60 / 128;
const STEP = BEAT / 4;
const PART = 8 * BAR * BEAT;

const kick = () =>
  mix(
    tone(0.3, [210, 62, 46]).strike(0.26),
    tone(0.06, [900, 300], 'triangle').strike(0.05).gain(0.6),
    noise(0.015).band(2600, 0.8).strike(0.012, 0.0004).gain(1.4),
  ).drive(1.6);
/**
 * All tones scale with the pitch, so the three toms stay alike: at 78 the low one falls from about
 * 140 through 82 to 78. Only the noise stays where it is.
 */
const taiko = (pitch: number) =>
  mix(
    tone(0.5, [pitch * 1.8, pitch * 1.05, pitch])
      .strike(0.4)
      .gain(0.5),
    tone(0.2, [pitch * 7, pitch * 4.6], 'triangle')
      .strike(0.18)
      .gain(0.6),
    struck(WOOD, pitch * 6.2, 0.5),
    noise(0.1).band([2200, 900], 0.7).strike(0.07, 0.0006).gain(1.2),
  ).drive(1.5);
const snare = () =>
  mix(
    noise(0.2).band(2300, 0.5).strike(0.17).gain(1.2),
    tone(0.1, [520, 300], 'triangle').strike(0.09).gain(0.8),
    noise(0.02).high(4000).strike(0.02),
  ).drive(1.5);
const hat = (fade: number) => noise(fade).high(7500).strike(fade, 0.0008);

/**
 * Two saws 0.4 percent apart drift against each other and thicken the tone. The filter opens at
 * 160 + bright and closes quickly: with bright at 1600 it starts at 1760 and is near 555 after a
 * tenth of a second.
 */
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
    .low([5200, 1900], 0.8)
    .strike(0.2, 0.006);

function horn({ pitch, length }: Note): Sound {
  const seconds = length * BEAT + 0.12;
  // The note starts 2 percent flat and is within about 0.1 percent after a tenth of a second. The
  // vibrato, a little over five swings a second, grows to its full 0.3 percent during the first
  // second.
  const bend = (t: number) => pitch * (1 - 0.02 * Math.exp(-t * 30) + 0.003 * Math.min(1, t) * Math.sin(t * 34));
  return mix(...[0.994, 1, 1.006].map((detune) => tone(seconds, (t) => bend(t) * detune, 'saw')))
    .low((t) => 500 + pitch * 2.2 * (1 - Math.exp(-t * 12)), 0.8)
    .swell(0.045, 0.16)
    .drive(1.1);
}

/** Two sides of an orchestra play the same, and never quite alike. */
function strings({ pitch, length }: Note, side: -1 | 1): Sound {
  const seconds = length * BEAT + 0.4;
  return mix(
    ...[-8, -3, 4, 9].map((cents, i) => {
      // The two sides are mirrored: side 1 is off by -7, -2, 5 and 10 cents, side -1 by 7, 2, -5
      // and -10. Each voice also has its own vibrato speed, so they do not sway in step.
      const own = pitch * 2 ** ((cents * side + side) / 1200);
      return tone(seconds, (t) => own * (1 + 0.004 * Math.sin(t * (31 + i * 1.7 + side) + i * side)), 'saw');
    }),
  )
    .band(pitch * 1.8, 0.5)
    .swell(0.16, 0.45);
}

export function combatMusic(): Float32Array[] {
  const track = new Track(combatScore.length * PART);
  const basses = keep(bassNote);
  const shorts = keep(spiccato);
  for (const [i, part] of combatScore.entries()) {
    const begins = i * PART;
    // The volume of the bass does not depend on drive, so without this test a part with drive 0
    // would still have its bass under the drums.
    if (part.drive > 0) addFigures(track, begins, part, basses, shorts);
    for (const played of part.horns ? phrase(part.horns) : []) {
      const at = begins + played.at * BEAT;
      track.add(horn(played), at, { volume: 0.17, pan: -0.15, hall: 0.35 });
      // The same note an octave lower, softer and on the other side.
      track.add(horn({ ...played, pitch: played.pitch / 2 }), at, { volume: 0.1, pan: 0.25, hall: 0.35 });
    }
    for (const played of part.strings ? phrase(part.strings) : []) {
      for (const side of [-1, 1] as const) {
        const place = { pan: 0.9 * side, hall: 0.5 };
        const at = begins + played.at * BEAT;
        track.add(strings(played, side), at, { ...place, volume: 0.07 });
        track.add(strings({ ...played, pitch: played.pitch / 2 }, side), at, { ...place, volume: 0.045 });
      }
    }
  }
  track.pump(BEAT, 0.3);
  addDrums(track);
  addRise(track);
  return track.finish({ seconds: 1.6, size: 1.2, damping: 0.4 });
}

/** Bass and short strings in sixteenths; their accents fall in threes against the beat. */
function addFigures(
  track: Track,
  begins: number,
  { chords, drive, isHeld }: CombatPart,
  basses: typeof bassNote,
  shorts: typeof spiccato,
): void {
  // Strong steps are 0, 3, 6, 9, 12 and 14: four groups of three and two of two, which fill the
  // sixteen and bring the accent back to the first beat.
  const accents = [1, 0.35, 0.4, 0.9, 0.35, 0.4, 0.9, 0.35, 0.4, 0.9, 0.35, 0.4, 0.95, 0.4, 0.8, 0.45];
  // Indexes into the pitches of the chord, so every chord in the score needs four notes above its
  // bass.
  const figure = [0, 1, 2, 3, 1, 2, 3, 1, 2, 3, 2, 1, 3, 2, 1, 0];
  for (const { at: start, length, bass, pitches } of harmony(chords)) {
    for (let step = 0; step < length * 4; step++) {
      const i = step % 16;
      const accent = accents[i];
      const at = begins + start * BEAT + step * STEP;
      const low = bass * (i === 6 || i === 14 ? 2 : 1);
      // Usually the even steps and the strong odd ones, 3 and 9, which makes ten notes in sixteen
      // steps. In a held part only 0 and 8 sound, each seven steps long, which leaves one step of
      // air before the next.
      if (isHeld ? i % 8 === 0 : i % 2 === 0 || accent > 0.8) {
        // Whole numbers, so equal accents within a part ask for the very same note: accent 1 with
        // drive 0.8 gives 1380.
        const bright = Math.round(500 + 1100 * accent * drive);
        track.add(basses(low, isHeld ? 7 * STEP : 1.6 * STEP, bright), at, {
          volume: 0.11 * (0.6 + 0.4 * accent),
          hall: 0.03,
        });
      }
      track.add(shorts(pitches[figure[i]]), at, {
        volume: 0.36 * accent * drive,
        pan: i % 2 ? 0.6 : -0.5,
        hall: 0.25,
      });
    }
  }
}

function addDrums(track: Track): void {
  // Each drum is built once and laid down many times; only the small random change of volume in
  // hit sets the blows apart.
  const kicks = kick();
  const snares = snare();
  const hats = { x: hat(0.05), X: hat(0.14) };
  const toms = [taiko(78), taiko(98), taiko(124)];
  const crash = mix(
    noise(2.2).high([4500, 2500]).strike(2.1),
    struck(METAL, 410, 0.5),
    fm(1.6, 311, 1.41, 3).strike(1.4).gain(0.25),
  );
  const hit = (sound: Sound, at: number, volume: number, pan = 0, hall = 0.12) => {
    track.add(sound, at, { volume: volume * random(0.92, 1.04), pan, hall });
  };

  for (const [i, part] of combatScore.entries()) {
    const pattern = drumPatterns[part.drums];
    // Any mark but 'x' and 'X' is a rest. A light blow has 0.55 of the volume of a full one.
    const strike = (line: string, step: number, play: (strength: 'x' | 'X', volume: number) => void) => {
      const mark = line[step];
      if (mark === 'x' || mark === 'X') play(mark, mark === 'X' ? 1 : 0.55);
    };
    hit(crash, i * PART, 0.12, 0.2, 0.4);
    for (let bar = 0; bar < 8; bar++) {
      const start = i * PART + bar * BAR * BEAT;
      // Into each new part: a roll that grows.
      const rollsFrom = bar === 7 ? 8 : 16;
      for (let step = 0; step < 16; step++) {
        const at = start + step * STEP;
        strike(pattern.kick, step, (_, volume) => hit(kicks, at, 0.38 * volume, 0, 0.03));
        strike(pattern.snare, step, (_, volume) => hit(snares, at, 0.5 * volume, 0.05, 0.25));
        strike(pattern.hat, step, (mark, volume) => hit(hats[mark], at, 0.24 * volume, 0.35));
        // In the second half of the last bar the roll takes the place of the written toms, while
        // kick, snare and hat go on. It changes drum every two steps, grows from 0.2 to 0.55 and
        // wanders from right to left.
        if (step >= rollsFrom)
          hit(toms[2 - ((step >> 1) % 3)], at, 0.2 + (step - 8) * 0.05, 0.5 - (step - 8) * 0.14, 0.3);
        else
          strike(pattern.toms, step, (_, volume) =>
            hit(toms[step % 3], at, (part.drums === 'alone' ? 0.65 : 0.3) * volume, (step % 3) * 0.5 - 0.5, 0.3),
          );
      }
    }
  }
}

/** Out of the breath that is held, into everything at once. */
function addRise(track: Track): void {
  // Relies on the score having a held part: findIndex gives -1 without one, and the start would
  // lie before the piece. With several, the first counts.
  const held = combatScore.findIndex((part) => part.isHeld) * PART;
  const seconds = PART / 2;
  const rise = mix(
    noise(seconds).band([500, 6500], 1.2),
    tone(seconds, [note('A3'), note('A5')], 'saw')
      .low([600, 3000])
      .gain(0.14),
  ).swell(seconds * 0.93, 0.08);
  // Starts halfway through the held part and lasts the other half, so it peaks just before the
  // next part enters.
  track.add(rise, held + seconds, { volume: 0.13, hall: 0.3 });
  const sparks = strewn(30, PART, () => fm(0.3, random(1500, 4000), 1.41, 1.5).strike(0.25).gain(random(0.2, 1)));
  track.add(sparks, held, { volume: 0.03, pan: -0.5, hall: 0.8 });
}
