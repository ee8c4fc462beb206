import { mix, noise, random, strewn, struck, tone, voice } from '../pipeline/sound';
import type { Family } from './levels';
import { STONE, WOOD } from './materials';

/** A body that is struck: what one feels of it, and above that what a small speaker can tell of it. */
const thud = (pitch: number, length: number) =>
  mix(
    tone(length, [pitch * 2.6, pitch * 1.1, pitch])
      .strike(length)
      .gain(0.4),
    tone(length * 0.7, [pitch * 9, pitch * 5, pitch * 4], 'triangle')
      .strike(length * 0.6)
      .gain(0.7),
    noise(0.08).band([1400, 600], 0.7).strike(0.07).gain(0.9),
  );
const slap = (pitch: number) =>
  noise(0.07)
    .band([pitch * 1.5, pitch * 0.7], 0.9)
    .strike(0.06)
    .gain(1.6);
const bite = () =>
  mix(
    strewn(16, 0.09, () => noise(0.014).band(random(1400, 4200), 2).strike(0.012).gain(random(0.4, 1.6)), 1.4),
    struck(WOOD, 560, 0.3),
    noise(0.09).band(900, 0.7).strike(0.08).gain(0.5),
  );

const beat = (strength: number) =>
  mix(
    tone(0.16, [96, 62]).strike(0.15, 0.006).gain(0.4),
    tone(0.1, [560, 470, 430]).strike(0.09, 0.005).gain(0.5),
    noise(0.06).band(620, 1).strike(0.05, 0.004).gain(0.4),
  ).gain(strength);

export const playerSounds: Family = {
  pain: {
    SFX_Hurt: () =>
      mix(
        slap(1100).gain(0.7),
        thud(110, 0.14).gain(0.7),
        voice(0.24, [250, 290, 170], ['a', 'o', 'u'], { rough: 0.25, breath: 0.15 }).swell(0.012, 0.15).at(0.015),
      ),
  },
  blasts: {
    SFX_Huge_Hit: () =>
      mix(
        mix(
          slap(1200).gain(1.4),
          thud(70, 0.4),
          tone(0.3, [900, 420, 240], 'saw').low([3500, 900]).strike(0.28).gain(0.6),
          noise(0.4, 1).low([5000, 700]).high(250).strike(0.38).gain(1.4),
        ).drive(2.2),
        tone(0.4, [190, 70, 55]).strike(0.35).gain(0.8),
      ).room(0.25, 0.6, 1),
  },
  events: {
    SFX_F_Beat: () =>
      mix(slap(1700), thud(90, 0.22), voice(0.2, [250, 150], ['a', 'o']).strike(0.2, 0.01).gain(0.4)).drive(1.4),
  },
  handling: {
    // An empty stomach turns over.
    hungry: () =>
      mix(
        voice(0.95, [88, 150, 96, 170, 70], ['u', 'o', 'u', 'o'], { size: 1.2, rough: 0.4 })
          .drive(2)
          .peak(850, 9, 0.8)
          .high(240)
          .swell(0.12, 0.4),
        strewn(9, 0.7, () => {
          const pitch = random(260, 520);
          return tone(0.06, [pitch, pitch * 1.7])
            .strike(0.06, 0.006)
            .gain(random(0.15, 0.4));
        }).at(0.1),
      ),
  },
  moves: {
    // The push of the feet, and the air that follows them up.
    upupup: () =>
      mix(
        tone(0.16, [420, 760, 1150], 'triangle').swell(0.006, 0.11).gain(0.6),
        noise(0.14).band([1200, 3400], 0.9).swell(0.01, 0.1).gain(0.5),
        struck(STONE, 520, 0.2),
      ),
    SFX_F_Jump: () =>
      mix(
        noise(0.34).band([700, 3200, 1100], 1.3).swell(0.1, 0.2),
        tone(0.28, [300, 700], 'triangle').swell(0.04, 0.2).gain(0.35),
      ),
    SFX_F_CharacterLanding: () =>
      mix(thud(95, 0.16), struck(STONE, 430, 0.4), noise(0.14, 1).band([2200, 1200], 0.7).strike(0.12).gain(0.8)),
    // Two thumps, close together. What small speakers can't give of them, they knock.
    heartbeat: () => mix(beat(1), beat(0.75).at(0.17)),
    // What is eaten is crisp: three bites, the last one softer, and a swallow.
    rf_reload: () =>
      mix(
        bite(),
        bite().gain(0.85).at(0.2),
        bite().gain(0.6).at(0.39),
        tone(0.12, [380, 660, 300]).swell(0.03, 0.06).gain(0.4).at(0.6),
      ),
  },
};
