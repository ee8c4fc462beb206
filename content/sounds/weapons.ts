import { fm, mix, noise, random, strewn, struck, tone } from '../pipeline/sound';
import { METAL, STONE, WOOD } from './materials';
import type { Recipes } from './Recipes';

/** A shot: the crack, the punch below it, and the air that follows. */
function shot({ crack = 2600, punch = 110, length = 0.22, bite = 2.5 }) {
  return mix(
    noise(0.05)
      .band([crack * 1.8, crack * 0.7], 0.7)
      .strike(0.04, 0.0006)
      .gain(1.6),
    tone(length, [punch * 5, punch * 1.4, punch])
      .strike(length, 0.0008)
      .gain(1.1),
    noise(length, 1)
      .low([crack * 2, 350])
      .strike(length)
      .gain(0.8),
  )
    .drive(bite)
    .room(0.1, 0.3, 0.8);
}

const click = (pitch: number, strength = 1) =>
  mix(struck(METAL, pitch, 0.25 * strength), struck(STONE, pitch * 0.6, 0.6 * strength));
const reload = (pitch: number) =>
  mix(
    click(pitch),
    noise(0.12).band([1500, 3200], 1.5).swell(0.05, 0.04).gain(0.3).at(0.13),
    click(pitch * 0.8, 1.2).at(0.25),
    click(pitch * 1.3, 0.8).at(0.36),
  ).heard(-4);
const impact = (pitch: number, dust: number) =>
  mix(
    struck(STONE, pitch, 0.9),
    tone(0.1, [pitch, pitch * 0.4]).strike(0.1),
    strewn(9, 0.12, () => noise(0.015).band(random(1800, dust), 2).strike(0.012).gain(0.5), 1.5),
  ).heard(-4);

const explosion = (depth: number, length: number) =>
  mix(
    noise(0.07).band(1800, 0.6).strike(0.06, 0.0006).gain(1.8),
    tone(length * 0.7, [depth * 4, depth * 1.3, depth])
      .strike(length * 0.7)
      .gain(1.3),
    noise(length, 1).low([5200, 900, 260]).strike(length).gain(1.5),
    strewn(
      22,
      length * 0.7,
      (part) =>
        noise(0.03)
          .band(random(500, 3000), 2)
          .strike(0.025)
          .gain(0.9 - part * 0.5),
      1.7,
    ),
  ).drive(2.4);

export const weaponSounds: Recipes = {
  // Heard for fists, tools, throws and small guns alike: a quick cut through the air with a soft punch in it.
  smg_fire: () =>
    mix(
      noise(0.14).band([1300, 3600, 1100], 1.1).strike(0.15, 0.004).gain(1.3),
      tone(0.11, [420, 150, 95]).strike(0.11).gain(0.9),
      noise(0.02).high(3000).strike(0.015, 0.0005).gain(0.35),
    )
      .drive(1.6)
      .heard(-3),
  smg_hit: () => impact(320, 5000),
  smg_empty: () => click(1900, 0.7).heard(-7),
  smg_reload: () => reload(1500),
  rf_fire: () => shot({ crack: 3000, punch: 85, length: 0.34, bite: 3 }),
  rf_hit: () => impact(240, 4200),
  rf_empty: () => click(1500, 0.8).heard(-7),
  mg_fire: () => shot({ crack: 2200, punch: 100, length: 0.16, bite: 3.5 }),
  mg_hit: () => impact(280, 6000),
  mg_empty: () => click(1300, 0.9).heard(-7),
  mg_reload: () => reload(1050),
  hg_fire: () => shot({ crack: 3400, punch: 130, length: 0.18, bite: 2.2 }),
  hg_hit: () => impact(380, 5200),
  hg_empty: () => click(2200, 0.7).heard(-7),
  hg_reload: () => reload(1800),
  // The hook leaves: a spring lets go and the line whirs after it.
  bow: () =>
    mix(
      struck(WOOD, 260, 0.8),
      fm(
        0.3,
        (t) => 150 + 190 * Math.exp(-t * 22),
        2.01,
        (t) => 2.4 * Math.exp(-t * 12),
      )
        .strike(0.28)
        .gain(0.8),
      noise(0.34)
        .band([1200, 3900], 1.8)
        .gain((t) => 0.65 + 0.35 * Math.sin(2 * Math.PI * 46 * t))
        .swell(0.04, 0.26)
        .gain(0.8),
    ).heard(-2),
  // The beam leaves half a second after the pull, so it gathers first.
  laser: () =>
    mix(
      tone(0.5, [160, 900], 'saw').band([400, 2600], 1.6).swell(0.42, 0.03).gain(0.4),
      strewn(10, 0.45, () => tone(0.03, random(1500, 3500)).strike(0.03).gain(0.16), 0.5),
      mix(
        tone(0.4, [2600, 700, 260, 150], 'saw').low([7000, 900]).strike(0.38).gain(0.7),
        tone(0.4, [1300, 340, 120]).strike(0.4),
        noise(0.06).high(2500).strike(0.05).gain(0.6),
      )
        .drive(1.8)
        .at(0.5),
    ).room(0.2, 0.5, 0.9),
  // One breath of the flame thrower; breaths overlap to a steady roar.
  weapon_fire: () =>
    mix(
      noise(0.62, 1).band([350, 800, 500], 0.5).gain(2),
      noise(0.62)
        .band([1500, 2600, 1700], 0.8)
        .gain((t) => 0.3 + 0.12 * Math.sin(t * 90) * Math.sin(t * 37)),
      strewn(16, 0.5, () => noise(0.012).band(random(900, 3800), 3).strike(0.01).gain(1.4)),
    )
      .swell(0.07, 0.36)
      .drive(1.2)
      .heard(-4),
  // One pull of the tractor beam: rings that run towards the hand.
  biubiu: () =>
    mix(
      ...[0, 0.1, 0.2].map((start, i) =>
        fm(0.22, [380 + i * 70, 1150 + i * 160], 1.5, [2.2, 0.4])
          .swell(0.03, 0.16)
          .gain(0.8 - i * 0.18)
          .at(start),
      ),
      noise(0.4).band([700, 3200], 2).swell(0.1, 0.25).gain(0.25),
    )
      .room(0.15, 0.35)
      .heard(-5),
  fspaopao: () =>
    mix(
      tone(0.2, [500, 120]).strike(0.2).gain(0.9),
      noise(0.25).low([5000, 700]).strike(0.22).gain(0.5),
      strewn(14, 0.34, (part) => {
        const pitch = random(420, 1300) * (1 + part * 0.5);
        return tone(0.05, [pitch, pitch * 1.9])
          .strike(0.05, 0.004)
          .gain(0.55);
      }),
    ).room(0.15, 0.4),
  dingding_boom: () => explosion(48, 0.95).room(0.22, 0.9, 1.2).heard(1),
  // Ice bursts: a duller blast, and splinters that ring.
  dongdong_boom: () =>
    mix(
      explosion(62, 0.5).gain(0.7),
      strewn(
        24,
        0.5,
        () => {
          const pitch = random(2200, 6500);
          return fm(0.16, pitch, 2.76, 0.8).strike(0.15, 0.0008).gain(random(0.06, 0.26));
        },
        1.6,
      ),
    ).room(0.25, 0.8, 1),
  // Ignition, the roar that swells, and the climb out of hearing: as long as the flight itself.
  Rocket_fire: () =>
    mix(
      explosion(40, 0.7).gain(0.8),
      noise(5.6, 1).low([500, 2600, 2400, 1500, 500]).swell(0.5, 3.6).gain(1.9),
      noise(5.6)
        .band([260, 700, 1100, 1500, 1800], 0.7)
        .gain((t) => 0.7 + 0.3 * Math.sin(t * 130) * Math.sin(t * 71))
        .swell(0.7, 4),
      tone(5.6, [44, 62, 90, 110], 'saw').low(420).swell(0.5, 3.4).gain(0.7),
    )
      .drive(1.5)
      .room(0.2, 1, 1.3)
      .heard(1),
};
