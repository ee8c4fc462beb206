import { fm, mix, noise, random, strewn, struck, tone } from '../pipeline/sound';
import type { Family } from './levels';
import { METAL, STONE, WOOD } from './materials';
import { variants } from './variants';

/** A shot: the crack with the air that follows, and the punch below it. */
function shot({ crack = 2600, punch = 110, length = 0.22, bite = 2.5 }) {
  const burst = mix(
    noise(0.05)
      .band([crack * 1.8, crack * 0.7], 0.7)
      .strike(0.04, 0.0006)
      .gain(1.6),
    tone(0.07, [punch * 9, punch * 5, punch * 3.5], 'triangle')
      .strike(0.06, 0.0008)
      .gain(0.7),
    noise(length, 1)
      .low([crack * 2, 900])
      .high(250)
      .strike(length)
      .gain(1.5),
  );
  const depth = tone(length, [punch * 4, punch * 1.4, punch]).strike(length * 0.8, 0.0008);
  return mix(burst.drive(bite), depth.gain(0.8)).room(0.1, 0.3, 0.8);
}

const click = (pitch: number, strength = 1) =>
  mix(struck(METAL, pitch, 0.25 * strength), struck(STONE, pitch * 0.6, 0.6 * strength));
const reload = (pitch: number) =>
  mix(
    click(pitch),
    noise(0.12).band([1500, 3200], 1.5).swell(0.05, 0.04).gain(0.3).at(0.13),
    click(pitch * 0.8, 1.2).at(0.25),
    click(pitch * 1.3, 0.8).at(0.36),
  );
const impact = (pitch: number, dust: number) =>
  mix(
    struck(STONE, pitch * 2, 0.9),
    tone(0.1, [pitch * 3, pitch])
      .strike(0.1)
      .gain(0.6),
    strewn(9, 0.12, () => noise(0.015).band(random(1800, dust), 2).strike(0.012).gain(0.5), 1.5),
  );

/** The burst, what rolls away after it, and the belly of it all. */
const explosion = (depth: number, length: number) =>
  mix(
    mix(
      noise(0.08).band(1500, 0.6).strike(0.07, 0.0006).gain(2),
      tone(0.2, [depth * 9, depth * 5, depth * 4], 'triangle')
        .strike(0.16)
        .gain(0.7),
      noise(length, 1)
        .low([4200, 1300, 500])
        .high(220)
        .strike(length * 0.95)
        .gain(1.8),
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
    ).drive(2.4),
    tone(length * 0.7, [depth * 4, depth * 1.6, depth * 1.2]).strike(length * 0.7),
  );

export const weaponSounds: Family = {
  blasts: {
    dingding_boom: () => explosion(48, 0.95).room(0.22, 0.8, 1.2),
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
    // A magnetic bomb lets go of all it holds: a crack, arcs that leap about, and a hum that sinks away.
    discharge: () =>
      mix(
        noise(0.05).high(1800).strike(0.04, 0.0005).gain(1.3),
        strewn(
          16,
          0.6,
          (part) => {
            const pitch = random(900, 3200);
            return tone(0.05, [pitch * 1.8, pitch * 0.5, pitch], 'saw')
              .strike(0.045, 0.0008)
              .gain(0.8 - part * 0.5);
          },
          1.5,
        ),
        tone(0.8, [620, 240, 130], 'saw').ring(74, 0.7).band([1600, 500], 0.8).strike(0.8, 0.004),
      )
        .drive(1.7)
        .room(0.2, 0.5, 1),
    // A rocket whistles up for as long as it climbs, bursts, and its stars crackle out.
    firework: () =>
      mix(
        tone(0.8, [900, 1500, 2300, 2700]).swell(0.5, 0.25).gain(0.22),
        noise(0.8).band([1800, 3600], 3).swell(0.3, 0.4).gain(0.3),
        explosion(70, 0.6).at(0.8),
        strewn(34, 0.9, (part) =>
          noise(0.012)
            .band(random(2600, 6500), 2)
            .strike(0.01, 0.0004)
            .gain(1.1 - part * 0.8),
        ).at(1.5),
      ).room(0.3, 0.9, 1.3),
    fspaopao: () =>
      mix(
        tone(0.2, [900, 240]).strike(0.2).gain(0.9),
        noise(0.25).low([5000, 700]).high(200).strike(0.22).gain(0.5),
        strewn(14, 0.34, (part) => {
          const pitch = random(420, 1300) * (1 + part * 0.5);
          return tone(0.05, [pitch, pitch * 1.9])
            .strike(0.05, 0.004)
            .gain(0.55);
        }),
      ).room(0.15, 0.4),
    // A little fighter dives from behind, guns going, and climbs away: its engine drops in pitch as it passes.
    plane_strike: () =>
      mix(
        noise(1.7).band([1500, 2600, 2300, 900, 700, 600], 1.1).swell(0.42, 1.1).gain(1.5),
        tone(1.7, [470, 520, 500, 300, 280, 270], 'saw').band([1400, 2400, 1000, 800], 0.8).swell(0.42, 1).gain(0.8),
        ...[0.22, 0.29, 0.36, 0.43, 0.5].map((at) =>
          shot({ crack: 2400, punch: 100, length: 0.14, bite: 3 }).gain(2.2).at(at),
        ),
      )
        .drive(1.3)
        .room(0.15, 0.5, 1),
    // Ignition, the roar that swells, and the climb out of hearing: as long as the flight itself.
    Rocket_fire: () =>
      mix(
        explosion(50, 0.7).gain(0.8),
        noise(5.6, 1).low([700, 2600, 2400, 1500, 700]).high(160).swell(0.5, 3.6).gain(1.9),
        noise(5.6)
          .band([500, 900, 1300, 1700, 2000], 0.7)
          .gain((t) => 0.7 + 0.3 * Math.sin(t * 130) * Math.sin(t * 71))
          .swell(0.7, 4),
        tone(5.6, [66, 93, 135, 165], 'saw').low(900).swell(0.5, 3.4).gain(0.6),
      )
        .drive(1.5)
        .room(0.2, 1, 1.3),
  },
  events: {
    // Heard for fists, tools, throws and small guns alike: a quick cut through the air with a soft punch in it.
    smg_fire: () =>
      mix(
        noise(0.16).band([1300, 2900, 1100], 1).strike(0.16, 0.003).gain(1.4),
        tone(0.09, [720, 400, 260], 'triangle').strike(0.08).gain(0.6),
        noise(0.012).band(3200, 0.8).strike(0.01, 0.0005).gain(0.6),
      ).drive(1.6),
    // The hook has caught something: its claws close, the line jerks tight, and it rings like a find.
    smg_hit: () =>
      mix(
        struck(METAL, 1180, 0.4),
        struck(WOOD, 640, 0.8),
        noise(0.02).band(2600, 0.8).strike(0.016, 0.0005).gain(0.7),
        struck(METAL, 1570, 0.25).at(0.045),
        tone(0.2, [520, 880, 830], 'saw').band([1000, 2100, 1700], 1.4).strike(0.2, 0.003).gain(0.5).at(0.05),
      ).room(0.1, 0.25),
    ...variants('rf_fire', () => shot({ crack: random(2800, 3200), punch: random(80, 90), length: 0.34, bite: 3 })),
    ...variants('mg_fire', () => shot({ crack: random(2000, 2400), punch: random(94, 106), length: 0.16, bite: 3.5 })),
    ...variants('hg_fire', () => shot({ crack: random(3200, 3600), punch: random(124, 136), length: 0.18, bite: 2.2 })),
    rf_hit: () => impact(240, 4200),
    mg_hit: () => impact(280, 6000),
    hg_hit: () => impact(380, 5200),
    // The hook is drawn back tooth by tooth; then the spring lets go and the line whirs after it.
    bow: () =>
      mix(
        ...[0, 0.06, 0.12, 0.18].map((start, i) =>
          noise(0.012)
            .band(1700 + i * 250, 2)
            .strike(0.01, 0.0005)
            .gain(0.35)
            .at(start),
        ),
        mix(
          noise(0.02).band(2600, 0.8).strike(0.015, 0.0005).gain(0.8),
          struck(WOOD, 560, 0.8),
          tone(0.22, [880, 520, 420], 'saw').band([1800, 900], 1.2).strike(0.2, 0.001).gain(0.8),
          noise(0.5)
            .band([1400, 3400, 2200], 1.6)
            .gain((t) => 0.6 + 0.4 * Math.sin(2 * Math.PI * 38 * t))
            .swell(0.05, 0.35)
            .gain(0.8),
        ).at(0.24),
      ),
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
        noise(0.9, 1).band([600, 900, 600], 0.5).gain(2),
        noise(0.9).band([1500, 2300, 1600], 0.8).gain(0.35),
        strewn(20, 0.8, () => noise(0.012).band(random(1100, 3800), 3).strike(0.01).gain(1.2)),
      )
        .swell(0.4, 0.5)
        .drive(1.2),
    // One pull of the tractor beam: rings that run towards the hand.
    biubiu: () =>
      mix(
        ...[0, 0.1, 0.2].map((start, i) =>
          fm(0.22, [480 + i * 70, 1150 + i * 160], 1.5, [2.2, 0.4])
            .swell(0.03, 0.16)
            .gain(0.8 - i * 0.18)
            .at(start),
        ),
        noise(0.4).band([700, 3200], 2).swell(0.1, 0.25).gain(0.25),
      ).room(0.15, 0.35),
  },
  handling: {
    smg_reload: () => reload(1500),
    mg_reload: () => reload(1050),
    hg_reload: () => reload(1800),
  },
  taps: {
    smg_empty: () => click(1900),
    rf_empty: () => click(1500),
    mg_empty: () => click(1300),
    hg_empty: () => click(2200),
  },
};
