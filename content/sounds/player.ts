import { mix, noise, random, strewn, struck, tone, voice } from '../pipeline/sound';
import { STONE, WOOD } from './materials';
import type { Recipes } from './Recipes';

const thud = (pitch: number, length: number) =>
  mix(tone(length, [pitch * 2.6, pitch * 1.1, pitch]).strike(length), noise(0.06).low(700).strike(0.05).gain(1.4));
const slap = (pitch: number) =>
  noise(0.07)
    .band([pitch * 1.5, pitch * 0.7], 0.9)
    .strike(0.06)
    .gain(1.6);
const bite = () =>
  mix(
    strewn(16, 0.09, () => noise(0.014).band(random(1400, 4200), 2).strike(0.012).gain(random(0.4, 1.6)), 1.4),
    struck(WOOD, 330, 0.3),
    noise(0.09).low(900).strike(0.08).gain(0.8),
  );

export const playerSounds: Recipes = {
  upupup: () =>
    mix(
      tone(0.17, [240, 430, 620], 'triangle').swell(0.015, 0.12).gain(0.6),
      noise(0.15).band([700, 2400], 0.9).swell(0.03, 0.1).gain(0.35),
      struck(STONE, 170, 0.3),
    ).heard(-6),
  SFX_F_Jump: () =>
    mix(
      noise(0.34).band([500, 2900, 900], 1.3).swell(0.1, 0.2),
      tone(0.28, [140, 330]).swell(0.04, 0.2).gain(0.5),
    ).heard(-4),
  SFX_F_CharacterLanding: () =>
    mix(thud(75, 0.2), struck(STONE, 210, 0.4), noise(0.14, 1).band(1800, 0.7).strike(0.12).gain(0.3)).heard(-4),
  SFX_F_Beat: () => mix(slap(1500), thud(70, 0.3), voice(0.2, [210, 130], ['u', 'o']).strike(0.2, 0.01).gain(0.3)),
  SFX_Hurt: () =>
    mix(
      slap(1100).gain(0.7),
      thud(95, 0.14).gain(0.7),
      voice(0.24, [250, 290, 170], ['a', 'o', 'u'], { rough: 0.25, breath: 0.15 }).swell(0.012, 0.15).at(0.015),
    ),
  SFX_Huge_Hit: () =>
    mix(slap(900).gain(1.2), thud(52, 0.5).gain(1.3), noise(0.4, 1).low([4000, 250]).strike(0.38))
      .drive(2.2)
      .room(0.25, 0.6, 1),
  // What is eaten is crisp: three bites, the last one softer, and a swallow.
  rf_reload: () =>
    mix(
      bite(),
      bite().gain(0.85).at(0.2),
      bite().gain(0.6).at(0.39),
      tone(0.12, [190, 330, 150]).swell(0.03, 0.06).gain(0.5).at(0.6),
    ).heard(-3),
};
