/*
 * Builds the sounds of blocks being set, broken, walked on and dug, from short noises, tones and
 * struck materials. Small makers at the top are mixed into tables of functions by ground, and
 * blockSounds turns those tables into named recipes, grouped by kind. Random numbers are drawn
 * inside these functions, so none is fixed when the module loads. The sounds for finished work
 * call the breaking recipes again and lay a note over them.
 */
import { type Material, mix, noise, note, random, type Sound, strewn, struck, tone } from '../pipeline/sound';
import type { Family } from './levels';
import { GLASS, MARIMBA, METAL, STONE, WOOD } from './materials';
import { variants } from './variants';

/**
 * Grains are handed to strewn as a function, not as one finished sound: each call of it draws its
 * own band, length and loudness. With the random calls outside, all grains would be the same
 * click.
 */
const grains = (count: number, seconds: number, low: number, high: number, thin = 1.4) =>
  strewn(
    count,
    seconds,
    () => noise(0.016).band(random(low, high), 1.6).strike(random(0.006, 0.015), 0.0006).gain(random(0.3, 1.2)),
    thin,
  );
/**
 * The second number of the swell follows the length, 0.16 for a rustle of 0.2 seconds, so short
 * and long ones keep the same shape. The order of from and to decides whether the band falls or
 * rises.
 */
const rustle = (seconds: number, from: number, to: number) =>
  noise(seconds)
    .band([from, to], 0.8)
    .swell(0.015, seconds * 0.8);
/** The weight under every block that lands, with the knock by which small speakers tell it. */
const weight = (pitch: number) =>
  mix(
    tone(0.13, [pitch * 2.2, pitch])
      .strike(0.13)
      .gain(0.5),
    tone(0.09, [pitch * 8, pitch * 5, pitch * 4], 'triangle')
      .strike(0.08)
      .gain(0.7),
  );
/**
 * The greater part is, the softer the piece: at 0.5 the factor is 1 - 0.2, so a drawn strength of
 * 0.7 becomes 0.56.
 */
const pieces = (material: Material, count: number, seconds: number, low: number, high: number) =>
  strewn(count, seconds, (part) => struck(material, random(low, high), random(0.35, 0.8) * (1 - part * 0.4)), 1.5);

/**
 * SET and BREAK are records over these names, so a ground added here fails to compile until both
 * have a sound for it.
 */
type Ground = 'cloth' | 'grass' | 'gravel' | 'ladder' | 'sand' | 'snow' | 'stone' | 'wood';

const SET: Record<Ground, () => Sound> = {
  cloth: () => mix(rustle(0.16, 1400, 500), weight(110).gain(0.6)),
  grass: () => mix(grains(26, 0.14, 2400, 6500), weight(120).gain(0.5), rustle(0.13, 3600, 1800).gain(0.4)),
  gravel: () => mix(grains(18, 0.15, 1200, 4200), pieces(STONE, 4, 0.08, 500, 900), weight(110)),
  ladder: () => mix(struck(WOOD, 520), struck(WOOD, 680, 0.7).at(0.065), weight(150).gain(0.4)),
  sand: () => mix(grains(60, 0.17, 1800, 5200), rustle(0.2, 2600, 900).gain(0.6), weight(95)),
  snow: () => mix(grains(44, 0.15, 900, 2400, 0.9), rustle(0.16, 900, 500), weight(90).gain(0.7)),
  stone: () => mix(struck(STONE, 560), struck(STONE, 430, 0.7).at(0.012), weight(110)),
  wood: () => mix(struck(WOOD, 520), struck(WOOD, 690, 0.5).at(0.02), weight(110)),
};

/**
 * Glass and jar can be broken but have no entry in SET, so there is a des_glass1 but no
 * set_glass1. Where a ground is in both tables, the breaking sound is the longer one: sand has 120
 * grains over 0.42 seconds here, against 60 over 0.17 there.
 */
const BREAK: Record<Ground | 'glass' | 'jar', () => Sound> = {
  cloth: () =>
    mix(
      noise(0.3)
        .band([1600, 3600], 1.2)
        .gain((t) => 0.6 + 0.4 * Math.sin(t * 260))
        .swell(0.02, 0.16),
    ),
  grass: () => mix(grains(60, 0.26, 2200, 7000, 1), rustle(0.26, 4500, 1600).gain(0.6)),
  gravel: () => mix(grains(40, 0.32, 900, 4400), pieces(STONE, 10, 0.28, 380, 900)),
  ladder: () => mix(struck(WOOD, 700, 1.2), pieces(WOOD, 6, 0.26, 480, 1100), grains(12, 0.1, 1500, 4000)),
  sand: () => mix(grains(120, 0.42, 1600, 5600), rustle(0.42, 3000, 700), weight(80).gain(0.7)),
  snow: () => mix(grains(90, 0.3, 700, 2600, 1.1), rustle(0.3, 1300, 450), weight(80).gain(0.5)),
  stone: () =>
    mix(struck(STONE, 480, 1.3), pieces(STONE, 11, 0.34, 430, 1100), grains(26, 0.3, 1200, 4000), weight(70)),
  wood: () => mix(struck(WOOD, 470, 1.3), pieces(WOOD, 8, 0.3, 430, 1000), grains(20, 0.14, 1300, 3800), weight(80)),
  glass: () =>
    mix(
      noise(0.05).high(2500).strike(0.05, 0.0005).gain(1.1),
      pieces(GLASS, 20, 0.4, 1700, 5200).gain(0.6),
      struck(GLASS, 1250, 0.7),
      weight(130).gain(0.6),
    ),
  jar: () =>
    mix(struck(GLASS, 620, 0.7), pieces(STONE, 9, 0.26, 900, 2300), pieces(GLASS, 6, 0.3, 1100, 2400).gain(0.4)),
};

/** A boot on each ground: the heel, and a little later the sole. */
const boot = (heel: Sound, sole: Sound) =>
  mix(
    heel,
    tone(0.06, [random(560, 640), 300], 'triangle')
      .strike(0.05)
      .gain(0.35),
    sole.gain(random(0.4, 0.6)).at(random(0.045, 0.07)),
  );
/**
 * Not tied to Ground, so the compiler does not ask for the grounds that are absent here, such as
 * gravel. The functions themselves go to variants, and each call draws new pitches, a new loudness
 * for the sole and a new gap after the heel.
 */
const STEP = {
  stone: () =>
    boot(
      mix(struck(STONE, random(520, 640), 0.7), grains(5, 0.05, 1600, 3600).gain(0.5)),
      mix(struck(STONE, random(640, 760), 0.4), grains(8, 0.07, 1800, 4200).gain(0.6)),
    ),
  wood: () =>
    boot(
      struck(WOOD, random(470, 560)),
      mix(struck(WOOD, random(600, 720), 0.6), grains(4, 0.05, 1500, 3000).gain(0.3)),
    ),
  sand: () =>
    boot(grains(24, 0.09, 1100, 3200, 0.9), mix(grains(36, 0.13, 1600, 4600), rustle(0.14, 2600, 1200).gain(0.5))),
  grass: () =>
    boot(grains(10, 0.08, 1800, 4200, 1), mix(grains(16, 0.12, 2600, 6500), rustle(0.13, 3200, 1900).gain(0.5))),
  snow: () =>
    boot(grains(26, 0.1, 700, 1900, 0.8), mix(grains(34, 0.12, 900, 2600, 0.9), rustle(0.12, 1100, 600).gain(0.5))),
};

/** Seconds of a blow of the hands, and when in it the tool lands. */
const BLOW = { length: 0.5667, lands: 0.336 };

/** A tool at work for as long as the player holds on: each blow is heard when it lands, and is a little different. */
const digging = (blow: (n: number) => Sound) =>
  mix(...[0, 1, 2].map((n) => blow(n).at(BLOW.lands + n * BLOW.length))).loop(3 * BLOW.length);

/** What the builder hears when a block is gone and the work was worth it. */
const done = (broken: Sound, name: string) => mix(broken, struck(MARIMBA, note(name), 0.6).at(0.05)).room(0.1, 0.3);

/**
 * Adds the prefix and a closing 1 to each key: 'set' and wood become set_wood1. The functions are
 * passed on uncalled.
 */
const named = (prefix: string, sounds: Record<string, () => Sound>) =>
  Object.fromEntries(Object.entries(sounds).map(([name, sound]) => [`${prefix}_${name}1`, sound]));

export const blockSounds: Family = {
  handling: {
    ...named('set', SET),
    ...named('des', BREAK),
    // A block snaps onto the station: the thud of its weight, then the catch that holds it.
    putdown: () =>
      mix(
        noise(0.03).band(2200, 0.8).strike(0.02, 0.0005).gain(0.9),
        tone(0.16, [520, 260, 190], 'triangle').strike(0.15).gain(0.8),
        struck(WOOD, 620, 0.8),
        struck(WOOD, 930, 0.45).at(0.012),
        tone(0.1, [190, 110]).strike(0.1).gain(0.35),
        struck(MARIMBA, note('D6'), 0.25).at(0.055),
      ),
    // Calls the recipe behind des_wood1 afresh, so the splinters are drawn again and the note is
    // laid over a new break.
    done_wood: () => done(BREAK.wood(), 'F#5'),
    done_stone: () => done(BREAK.stone(), 'D5'),
    // Has a break of its own in place of BREAK.sand: half the grains, in a lower band and over 0.3
    // seconds instead of 0.42.
    done_sand: () =>
      done(
        mix(
          grains(60, 0.3, 900, 3000, 1.8),
          noise(0.26).band([2200, 600], 0.8).swell(0.01, 0.22).gain(0.5),
          tone(0.1, [520, 260], 'triangle').strike(0.1).gain(0.6),
        ),
        'A5',
      ),
    done_glass: () => done(BREAK.glass(), 'D6'),
  },
  steps: Object.assign({}, ...Object.entries(STEP).map(([ground, step]) => variants(`step_${ground}`, step))),
  moves: {
    // The lists hold one pitch for each of the three blows that digging asks for; a fourth blow
    // would read undefined. The blows land at 0.336, 0.9027 and 1.4694 seconds in a loop of
    // 1.7001, so the gap across the seam is as long as the others.
    dig_wood: () =>
      digging((n) =>
        mix(
          noise(0.02).band(2600, 0.8).strike(0.014, 0.0004).gain(0.7),
          struck(WOOD, [640, 720, 600][n]),
          struck(WOOD, [980, 1080, 930][n], 0.4).at(0.006),
          grains(8, 0.09, 1500, 3600).gain(0.5),
          tone(0.07, [300, 170]).strike(0.07).gain(0.35),
        ),
      ),
    // The metal is struck at 0.16, far weaker than the stone, and both change pitch together from
    // blow to blow: up for the second, down for the third.
    dig_stone: () =>
      digging((n) =>
        mix(
          struck(STONE, [620, 690, 580][n]),
          struck(METAL, [2100, 2180, 2050][n], 0.16),
          grains(11, 0.14, 1600, 4400),
        ),
      ),
    // This rustle rises, from 1500 to 2700, 3100 or 2500 by the blow, while the ones for setting,
    // breaking and stepping fall.
    dig_sand: () =>
      digging((n) =>
        mix(
          grains(50, 0.17, 1100, 3600, 1.2),
          rustle(0.2, 1500, [2700, 3100, 2500][n]).gain(0.5),
          tone(0.08, [600, 280], 'triangle').strike(0.08).gain(0.6),
        ),
      ),
  },
};
