import { fm, mix, noise, note, random, strewn, struck, tone } from '../pipeline/sound';
import type { Family } from './levels';
import { GLASS, MARIMBA, METAL, STONE, WOOD } from './materials';

// All notes are from D major, the key of the station's music, so that a press never sounds wrong over it.

/** A bubble that pops: the pitch jumps up while it fades. */
const pop = (pitch: number, length = 0.07) => tone(length, [pitch * 0.62, pitch, pitch * 1.05]).strike(length);
const tick = (pitch: number) => noise(0.012).band(pitch, 1.2).strike(0.01, 0.0004);
const bell = (name: string, ring = 0.9) =>
  mix(
    fm(ring, note(name), 3.5, (t) => 1.1 * Math.exp(-t * 9)).strike(ring, 0.003),
    tone(ring * 0.7, note(name) * 2)
      .strike(ring * 0.7, 0.003)
      .gain(0.2),
  );
const bar = (name: string, strength = 1) => struck(MARIMBA, note(name), strength);
const row = (gap: number, names: string[]) => mix(...names.map((name, i) => bar(name).at(i * gap)));
/** One of a row that may come as a roll or seconds apart: out of the next one's way soon, but for a thin ring. */
const pling = (pitch: number) =>
  mix(
    tone(0.4, pitch).strike(0.36, 0.002),
    tone(0.2, pitch * 2)
      .strike(0.2)
      .gain(0.22),
    tone(0.08, pitch * 3.93)
      .strike(0.07, 0.0008)
      .gain(0.25),
    fm(0.6, pitch * 2, 3.5, (t) => 0.7 * Math.exp(-t * 14))
      .strike(0.6, 0.004)
      .gain(0.09),
    tick(4200).gain(0.35),
  ).room(0.12, 0.35);
/** A reed that is blown hard, with its octave below. */
const horn = (name: string, length: number) =>
  mix(
    tone(length, note(name), 'square'),
    tone(length, note(name) * 1.006, 'saw').gain(0.6),
    tone(length, note(name) / 2, 'triangle').gain(0.5),
  )
    .low(4500)
    .swell(0.004, 0.05);

export const interfaceSounds: Family = {
  warnings: {
    // Three calls of two notes; the second falls, which no other sound does so loudly.
    warning: () =>
      mix(...[0, 0.56, 1.12].flatMap((start) => [horn('D6', 0.17).at(start), horn('A5', 0.22).at(start + 0.19)]))
        .drive(1.6)
        .room(0.12, 0.4, 0.9),
  },
  events: {
    Rocket_clock: () =>
      mix(
        tone(0.22, note('D5'), 'square').low(2600).swell(0.003, 0.16).gain(0.4),
        tone(0.22, note('D6')).swell(0.003, 0.18).gain(0.4),
        struck(METAL, 900, 0.3),
        struck(STONE, 480, 0.4),
      ).room(0.2, 0.5, 1),
    Win: () =>
      mix(
        row(0.1, ['D5', 'F#5', 'A5', 'D6']),
        ...['D5', 'F#5', 'A5', 'D6'].map((name) =>
          mix(
            tone(1, note(name), 'saw').low([5200, 900]).strike(1, 0.01).gain(0.18),
            bell(name === 'D5' ? 'D7' : name, 1).gain(0.25),
          ).at(0.42),
        ),
        tone(0.5, [note('D3') * 1.5, note('D3')], 'triangle')
          .strike(0.5)
          .at(0.42)
          .gain(0.6),
      ).room(0.3, 1, 1.1),
    // Down the steps, and the last one gives way.
    Fail: () =>
      mix(
        ...['D5', 'C5', 'A4'].map((name, i) =>
          mix(
            bar(name),
            tone(0.22, note(name) * 2, 'triangle')
              .strike(0.26, 0.008)
              .gain(0.5),
            tone(0.22, note(name), 'saw').low(2200).strike(0.26, 0.008).gain(0.45),
          ).at(i * 0.17),
        ),
        mix(
          bar('D4'),
          tone(0.9, [note('D5') * 1.02, note('D5'), note('C#5') * 0.98], 'triangle').gain(0.5),
          tone(0.9, [note('D4') * 1.02, note('D4'), note('C#4') * 0.98], 'saw')
            .low([2600, 1200])
            .gain(0.45),
        )
          .strike(1, 0.008)
          .at(0.51),
      ).room(0.25, 0.8, 1),
    // Up two steps, and it blooms.
    level_up: () =>
      mix(
        bar('D5'),
        bar('A5').at(0.08),
        noise(0.5).band([1500, 7000], 1.6).swell(0.2, 0.25).gain(0.16),
        ...['D6', 'F#6', 'A6', 'D7'].map((name, i) =>
          bell(name, 1)
            .gain(0.5 - i * 0.08)
            .at(0.17 + i * 0.035),
        ),
      ).room(0.25, 0.7, 1),
    // The suit lets out what is left, and calls twice.
    low_air: () =>
      mix(
        noise(0.5).band([5200, 2200], 1.4).swell(0.02, 0.42).gain(0.5),
        ...[0.3, 0.62].flatMap((start) =>
          ['D6', 'A5'].map((name, i) =>
            tone(0.13, note(name), 'square')
              .low(3200)
              .swell(0.006, 0.08)
              .gain(0.45)
              .at(start + i * 0.12),
          ),
        ),
      ).room(0.15, 0.4),
    SFX_Weapon_MAX: () =>
      mix(
        noise(1).band([500, 7000], 1.4).swell(0.7, 0.25).gain(0.25),
        ...['D4', 'A4', 'D5', 'F#5', 'A5', 'D6', 'F#6', 'A6'].map((name, i) =>
          bell(name, 0.8)
            .gain(0.3 + i * 0.04)
            .at(i * 0.075),
        ),
        struck(GLASS, note('D6'), 0.3).at(0.66),
      ).room(0.35, 1, 1.1),
  },
  handling: {
    changewq: () =>
      mix(
        noise(0.16).band([900, 3800], 1.1).swell(0.1, 0.05).gain(0.8),
        struck(METAL, 1250, 0.25).at(0.12),
        struck(WOOD, 620, 0.7).at(0.125),
      ),
    getitem: () =>
      mix(
        pop(note('D5'), 0.08).gain(0.9),
        bar('A5').at(0.035),
        bar('D6', 0.9).at(0.1),
        bell('D7', 0.3).gain(0.12).at(0.1),
      ).room(0.12, 0.25),
    UI_zz: () =>
      mix(
        strewn(46, 0.3, () => noise(0.02).band(random(2200, 6500), 1.5).strike(0.016).gain(random(0.2, 1)), 0.8).gain(
          0.5,
        ),
        ...['D5', 'A5', 'E6', 'F#6'].map((name, i) =>
          bell(name, 1.1)
            .gain(0.35)
            .at(0.16 + i * 0.085),
        ),
      ).room(0.3, 0.9, 1),
    rare: () =>
      mix(
        ...['D6', 'F#6', 'A6', 'E6', 'D6', 'A5', 'B5', 'A6'].map((name, i) =>
          bell(name, 0.7)
            .gain(i % 4 === 0 ? 0.8 : 0.5)
            .at(i * 0.16),
        ),
      )
        .room(0.25, 0.7, 0.9)
        .loop(8 * 0.16),
    // A heavy stamp on a full desk, and the one bell that it sets ringing.
    stamp: () =>
      mix(
        tone(0.2, [190, 82]).strike(0.2, 0.002).drive(1.8),
        struck(WOOD, 420, 0.9),
        noise(0.05).band([2600, 900], 0.8).strike(0.045, 0.001).gain(0.7),
        bell('A5', 0.7).gain(0.16).at(0.03),
      ).room(0.16, 0.3),
    // The bell over a shop's door, still swinging.
    merchant: () =>
      mix(
        ...['A6', 'D7', 'A6', 'D7', 'F#6'].map((name, i) =>
          bell(name, 0.9).gain([0.9, 1, 0.5, 0.4, 0.25][i]).at([0, 0.09, 0.25, 0.34, 0.52][i]),
        ),
        struck(METAL, 1400, 0.2),
      ).room(0.2, 0.5),
    // Three calls from far away, each nearer than the last, and the answer.
    probe_back: () =>
      mix(
        ...[0, 1, 2].map((call) =>
          tone(0.1, note('D6'))
            .swell(0.01, 0.06)
            .gain(0.25 + call * 0.3)
            .at(call * 0.2),
        ),
        bell('F#6', 0.8).gain(0.6).at(0.62),
        bell('A6', 1).gain(0.7).at(0.74),
      ).room(0.35, 0.9),
    // Two blows of a hammer, and it runs again.
    mended: () =>
      mix(
        struck(METAL, 620, 0.9),
        struck(METAL, 700, 0.9).at(0.15),
        tick(4200).at(0.32),
        bar('A5').at(0.36),
        bar('D6').at(0.44),
      ).room(0.15, 0.4),
    Djs: () => mix(bar('A5'), tone(0.12, note('A5'), 'triangle').strike(0.12).gain(0.4), tick(5000).gain(0.4)),
  },
  notes: Object.fromEntries(
    ['D5', 'E5', 'F#5', 'A5', 'B5', 'D6', 'E6', 'F#6', 'A6'].map((name, i) => [
      `note${i + 1}`,
      () => pling(note(name)),
    ]),
  ),
  moves: {
    // Somebody begins to speak: a small question.
    speech: () =>
      mix(pop(note('D5'), 0.06).gain(0.7), bar('F#5', 0.6).at(0.02), bar('A5', 0.7).at(0.09)).room(0.1, 0.2),
    // The last raider is down: one breath, one bell, and nothing else for a while.
    raid_over: () =>
      mix(
        noise(3.2).band([500, 900, 420], 0.8).swell(0.9, 2).gain(0.16),
        bell('D5', 3).at(0.5).gain(0.6),
        bell('A5', 2.4).at(0.95).gain(0.35),
      ).room(0.45, 1.6, 1.2),
    longclick: () =>
      mix(
        tone(0.34, [note('D5'), note('A5')], 'triangle')
          .swell(0.25, 0.08)
          .gain(0.5),
        tick(4800).at(0.33),
        pop(note('D6')).at(0.33),
      ),
  },
  taps: {
    Button: () => mix(pop(note('A5')), tick(3800).gain(0.5), struck(WOOD, note('A6'), 0.25)),
    button_click: () => mix(pop(note('D6'), 0.055), tick(5200).gain(0.5), struck(WOOD, note('D7'), 0.2)),
    turntable: () => mix(struck(WOOD, 950, 0.8), tick(4200), pop(1500, 0.025).gain(0.3)),
  },
};
