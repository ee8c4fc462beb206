import { type Material, mix, noise, random, type Sound, strewn, struck, tone } from '../pipeline/sound';
import { GLASS, METAL, STONE, WOOD } from './materials';
import type { Recipes } from './Recipes';

const grains = (count: number, seconds: number, low: number, high: number, thin = 1.4) =>
  strewn(
    count,
    seconds,
    () => noise(0.016).band(random(low, high), 1.6).strike(random(0.006, 0.015), 0.0006).gain(random(0.3, 1.2)),
    thin,
  );
const rustle = (seconds: number, from: number, to: number) =>
  noise(seconds)
    .band([from, to], 0.8)
    .swell(0.015, seconds * 0.8);
/** The weight under every block that lands. */
const weight = (pitch: number) => tone(0.13, [pitch * 2.2, pitch]).strike(0.13);
const pieces = (material: Material, count: number, seconds: number, low: number, high: number) =>
  strewn(count, seconds, (part) => struck(material, random(low, high), random(0.35, 0.8) * (1 - part * 0.4)), 1.5);

type Ground = 'cloth' | 'grass' | 'gravel' | 'ladder' | 'sand' | 'snow' | 'stone' | 'wood';

const SET: Record<Ground, () => Sound> = {
  cloth: () => mix(rustle(0.16, 1400, 500), weight(110).gain(0.6)),
  grass: () => mix(grains(26, 0.14, 2400, 6500), weight(120).gain(0.5), rustle(0.13, 3600, 1800).gain(0.4)),
  gravel: () => mix(grains(18, 0.15, 1200, 4200), pieces(STONE, 4, 0.08, 500, 900), weight(110)),
  ladder: () => mix(struck(WOOD, 520), struck(WOOD, 680, 0.7).at(0.065), weight(150).gain(0.4)),
  sand: () => mix(grains(60, 0.17, 1800, 5200), rustle(0.2, 2600, 900).gain(0.6), weight(95)),
  snow: () => mix(grains(44, 0.15, 900, 2400, 0.9), rustle(0.16, 900, 500), weight(90).gain(0.7)),
  stone: () => mix(struck(STONE, 330), struck(STONE, 240, 0.7).at(0.012), weight(95)),
  wood: () => mix(struck(WOOD, 290), struck(WOOD, 400, 0.4).at(0.02), weight(105)),
};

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
  stone: () => mix(struck(STONE, 260, 1.3), pieces(STONE, 11, 0.34, 280, 800), grains(26, 0.3, 1200, 4000), weight(70)),
  wood: () => mix(struck(WOOD, 240, 1.3), pieces(WOOD, 8, 0.3, 260, 800), grains(20, 0.14, 1300, 3800), weight(80)),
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

/** A tool at work for as long as the player holds on: blows in an even beat, each a little different. */
function digging(blow: (n: number) => Sound): Sound {
  const beat = 0.27;
  return mix(
    ...[0, 1, 2, 3].map((n) =>
      blow(n)
        .gain(n % 2 === 0 ? 1 : 0.8)
        .at(n * beat),
    ),
  )
    .loop(4 * beat)
    .heard(-4);
}

/** What the builder hears when a block is gone and the work was worth it. */
const done = (broken: Sound, pitch: number) =>
  mix(
    broken,
    tone(0.09, [pitch, pitch * 1.5])
      .strike(0.09, 0.004)
      .gain(0.5)
      .at(0.03),
  ).room(0.1, 0.3);

const named = (prefix: string, sounds: Record<string, () => Sound>): Recipes =>
  Object.fromEntries(Object.entries(sounds).map(([name, sound]) => [`${prefix}_${name}1`, () => sound().heard(-2)]));

export const blockSounds: Recipes = {
  ...named('set', SET),
  ...named('des', BREAK),
  // A block snaps onto the station: the thud of its weight, then the catch that holds it.
  putdown: () =>
    mix(
      tone(0.2, [240, 105, 82]).strike(0.2).gain(1.3),
      struck(WOOD, 215, 0.9),
      struck(STONE, 330, 0.5),
      noise(0.08).low(1400).strike(0.06).gain(0.7),
      struck(METAL, 1760, 0.13).at(0.055),
    ).room(0.08, 0.25),
  dig_wood: () =>
    digging((n) => mix(struck(WOOD, [300, 350, 285, 330][n]), grains(8, 0.07, 1500, 3600), weight(110).gain(0.5))),
  dig_stone: () =>
    digging((n) => mix(struck(STONE, [420, 470, 400, 450][n]), struck(METAL, 2100, 0.13), grains(9, 0.1, 1600, 4400))),
  dig_sand: () => digging(() => mix(grains(46, 0.15, 1500, 4600, 1), rustle(0.18, 1700, 2900).gain(0.7), weight(100))),
  done_wood: () => done(BREAK.wood(), 440),
  done_stone: () => done(BREAK.stone(), 392),
  done_sand: () => done(BREAK.sand(), 350),
  done_glass: () => done(BREAK.glass(), 587),
};
