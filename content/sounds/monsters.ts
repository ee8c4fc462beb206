/*
 * Builds the sounds of four monsters, a gong and a light from small helpers. Some helpers turn a
 * length, a pitch curve and vowels into a voice, others add blows and air. The recipes layer these
 * with mix, shift layers by seconds with at, and some put the whole into a room at the end. Each
 * recipe is a function, so nothing is drawn until it is called, and random values are drawn anew
 * by each call.
 */
import { type Curve, fm, mix, noise, random, strewn, struck, tone, voice } from '../pipeline/sound';
import type { Family } from './levels';
import { METAL, STONE, WOOD } from './materials';

// Four kinds by ear: dangdang is a heavy thing of tin, dingding a small chatterbox, dongdong a big dull belly,
// xiuxiu a ghost. Each keeps its own throat in all it does.

type Vowels = Parameters<typeof voice>[2];

const tin = (seconds: number, pitch: Curve, vowels: Vowels) =>
  voice(seconds, pitch, vowels, { size: 1.25, rough: 0.3 }).ring(67, 0.5).drive(2.5).peak(1100, 5);
/**
 * The stone lies an octave below the metal: clank(620) strikes metal at 620 and stone at 310.
 * Strength scales both alike, so a softer clank keeps its balance.
 */
const clank = (pitch: number, strength = 1) =>
  mix(struck(METAL, pitch, 0.5 * strength), struck(STONE, pitch / 2, strength));
/**
 * The thin fm layer follows the same pitch curve as the voice, so both must get the same length
 * and curve to stay one sound.
 */
const chatter = (seconds: number, pitch: Curve, vowels: Vowels) =>
  mix(voice(seconds, pitch, vowels, { size: 0.62, rough: 0.08 }), fm(seconds, pitch, 2, 0.6).gain(0.12));
/** Deep, yet told by what resounds above: small speakers give nothing of the depth itself. */
const belly = (seconds: number, pitch: Curve, vowels: Vowels) =>
  voice(seconds, pitch, vowels, { size: 1.3, rough: 0.45, breath: 0.15 })
    .drive(3)
    .peak(800, 10, 0.8)
    .high(130)
    .gain(0.45);
/**
 * All layers hang on one pitch. For drum(120) the deep tone falls from 228 to 120, the triangle
 * from 840 to 540 in half the time, and the wood knocks at 600, where small speakers can still
 * give it.
 */
const drum = (pitch: number, length = 0.25) =>
  mix(
    tone(length, [pitch * 1.9, pitch])
      .strike(length)
      .gain(0.5),
    tone(length * 0.5, [pitch * 7, pitch * 4.5], 'triangle').strike(length * 0.5),
    struck(WOOD, pitch * 5, 0.4),
  );
/**
 * Two voices share one melody, but the second runs 1.2 percent faster, so they never quite agree
 * and the sound shimmers. The first is mostly breath, the second carries more of the tone.
 */
const ghost = (seconds: number, pitch: Curve, vowels: Vowels) =>
  mix(
    voice(seconds, pitch, vowels, { size: 0.85, rough: 0.02, breath: 0.7 }),
    voice(seconds, pitch, vowels, { size: 0.8, rough: 0.02, breath: 0.2 }).speed(1.012),
  );
/**
 * Rise and fall are shares of the length, so a whoosh keeps its shape at any duration: 0.3 seconds
 * gives 0.105 up and 0.165 down.
 */
const whoosh = (seconds: number, pitches: readonly number[]) =>
  noise(seconds)
    .band(pitches, 1.4)
    .swell(seconds * 0.35, seconds * 0.55);

export const monsterSounds: Family = {
  events: {
    dangdang_hit1: () => mix(clank(620), tin(0.24, [190, 260, 150], ['a', 'e']).swell(0.01, 0.15).at(0.02).gain(0.7)),
    dangdang_projectile_throw: () =>
      mix(
        tin(0.32, [95, 190, 130], ['o', 'a']).swell(0.05, 0.16).gain(0.8),
        whoosh(0.3, [700, 2400, 900]).at(0.1),
        clank(900, 0.5).at(0.16),
      ),
    dangdang_projectile_hit: () => mix(clank(760, 1.2), tone(0.16, [900, 300], 'triangle').strike(0.14).gain(0.8)),
    dangdang_charge: () =>
      mix(tin(0.7, [70, 110, 210], ['o', 'o', 'a']).swell(0.35, 0.12), whoosh(0.7, [500, 1800]).gain(0.7)),
    // Four footfalls, 0.13 seconds apart, alternate between 660 and 760 like a left and a right
    // foot.
    dangdang_sprint: () =>
      mix(...[0, 0.13, 0.26, 0.39].map((t, i) => clank(i % 2 ? 760 : 660, 0.8).at(t)), whoosh(0.5, [600, 1800])),
    // The cry comes first; from 0.12 seconds on, eight clanks of random pitch and strength fall
    // over it like loose parts.
    dangdang_die: () =>
      mix(
        tin(0.7, [230, 160, 60], ['a', 'o', 'u']).swell(0.02, 0.45).gain(0.8),
        strewn(8, 0.6, () => clank(random(500, 1100), random(0.4, 0.9)), 1.2).at(0.12),
      ).room(0.15, 0.5),

    dingding_hit1: () =>
      mix(
        struck(METAL, 1400, 0.25),
        chatter(0.2, [620, 880, 480], ['i', 'a']).swell(0.008, 0.13),
        struck(STONE, 560, 0.5),
      ),
    dingding_projectile_throw: () =>
      mix(
        chatter(0.26, [420, 560, 900], ['u', 'i']).swell(0.03, 0.1),
        whoosh(0.24, [900, 3600, 1600]).at(0.1).gain(0.8),
      ),
    // Five squeaks climb by 90 each, the last from 1060 to 1340. Each lasts 0.09 seconds and the
    // next starts after 0.095, so they stay apart; a longer squeak needs a wider step.
    dingding_escape: () =>
      mix(
        ...[0, 1, 2, 3, 4].map((i) =>
          chatter(0.09, [700 + i * 90, 980 + i * 90], ['i', 'e'])
            .swell(0.01, 0.05)
            .at(i * 0.095),
        ),
      ),
    // The metal falls with the voice: 1900, 1480 and 1060, at 0.36, 0.44 and 0.52 seconds, just
    // before the cry ends at 0.55.
    dingding_die: () =>
      mix(
        chatter(0.55, [980, 760, 820, 300], ['a', 'i', 'u']).swell(0.01, 0.3),
        ...[0, 1, 2].map((i) => struck(METAL, 1900 - i * 420, 0.3).at(0.36 + i * 0.08)),
      ).room(0.15, 0.4),

    dongdong_hit1: () => mix(drum(120), belly(0.26, [125, 165, 85], ['o', 'a']).swell(0.012, 0.16).at(0.015).gain(0.8)),
    dongdong_projectile_throw: () =>
      mix(
        belly(0.36, [62, 110, 80], ['o', 'a']).swell(0.07, 0.18),
        whoosh(0.34, [600, 1900, 800]).at(0.12),
        drum(110).at(0.2).gain(0.6),
      ),
    // The drum and the dust both start at 0.5 seconds, as the body meets the ground while the cry
    // still sinks. Move them together.
    dongdong_die: () =>
      mix(
        belly(0.85, [150, 105, 45], ['a', 'o', 'o']).swell(0.02, 0.55),
        drum(90, 0.45).at(0.5),
        noise(0.3, 1).low(1800).high(200).strike(0.3).at(0.5),
      ).room(0.2, 0.5, 1),

    // The light that brings raiders and takes them away.
    monster_light: () =>
      mix(
        whoosh(0.9, [900, 3200, 1400]).gain(0.7),
        ...[0, 1, 2, 3, 4].map((i) =>
          fm(0.4, 740 + i * 210, 2.01, [2, 0.2])
            .strike(0.4, 0.02)
            .gain(0.3)
            .at(i * 0.07),
        ),
      ).room(0.3, 0.8),

    // The festival's beast treads into a magic circle: a gong that blooms and wavers.
    gong: () =>
      mix(
        fm(1.6, [560, 520], 1.41, [2.5, 0.3]).strike(1.5, 0.006).gain(0.7),
        fm(1.4, [1130, 1060], 1.73, [1.5, 0.2]).strike(1.1, 0.03).gain(0.35),
        struck(METAL, 780, 0.5),
      ).room(0.25, 0.8, 1),

    xiuxiu_hit1: () =>
      mix(
        whoosh(0.22, [3600, 1300]).gain(0.6),
        ghost(0.28, [560, 700, 420], ['i', 'u']).swell(0.012, 0.18),
        struck(STONE, 560, 0.4),
      ),
    // Four notes climb an octave from 880 to 1760, starting 0.06 seconds apart from 0.2 on, when
    // the slow swell of the voice has nearly reached its height.
    xiuxiu_magic: () =>
      mix(
        ghost(0.6, [330, 440, 660], ['u', 'o', 'i']).swell(0.25, 0.2).gain(0.6),
        ...[880, 1108, 1318, 1760].map((pitch, i) =>
          fm(0.3, pitch, 3.5, [1.5, 0.2])
            .strike(0.3, 0.004)
            .gain(0.3)
            .at(0.2 + i * 0.06),
        ),
        whoosh(0.5, [700, 4200, 1500]).at(0.2).gain(0.7),
      ).room(0.3, 0.7, 1),
    // The gain trembles between 0.4 and 1, nearly 29 times a second, which makes the growl. The
    // drive comes last and so works on the voice with its tremble and swell already in it.
    xiuxiu_angry: () =>
      ghost(0.55, [300, 520, 380], ['u', 'a', 'e'])
        .gain((t) => 0.7 + 0.3 * Math.sin(t * 180))
        .swell(0.06, 0.25)
        .drive(1.8),
    xiuxiu_die: () =>
      mix(ghost(0.9, [720, 500, 190], ['a', 'o', 'u']).swell(0.02, 0.6), whoosh(0.9, [3500, 500]).gain(0.5)).room(
        0.35,
        0.8,
        1,
      ),
  },
  moves: {
    dangdang_idle1: () => tin(0.55, [100, 118, 92], ['o', 'a', 'o']).swell(0.08, 0.3),
    dingding_idle1: () => chatter(0.34, [430, 520, 460], ['u', 'i', 'u']).swell(0.05, 0.18),
    // Syllables take turns: even ones fall to 0.85 of their pitch, odd ones rise to 1.25, so 480
    // sinks to 408 and 640 climbs to 800. Each lasts 0.1 seconds in a slot of 0.12, which leaves a
    // small gap between them.
    dingding_talk1: () =>
      mix(
        ...[480, 640, 560, 760].map((pitch, i) =>
          chatter(0.1, [pitch, pitch * (i % 2 ? 1.25 : 0.85)], i % 2 ? ['i', 'a'] : ['o', 'e'])
            .swell(0.012, 0.05)
            .at(i * 0.12),
        ),
      ),
    dongdong_idle1: () => belly(0.7, [58, 66, 52], ['o', 'a', 'o']).swell(0.15, 0.4),
    xiuxiu_idle1: () => ghost(0.8, [290, 340, 300], ['u', 'o', 'u']).swell(0.25, 0.45).room(0.3, 0.6),
  },
  taps: {
    dingding_joint: () =>
      mix(struck(METAL, 1900, 0.25), tone(0.09, [900, 1300], 'square').low(2600).swell(0.01, 0.06).gain(0.2)),
    dingding_foot: () => mix(struck(WOOD, 620, 0.6), struck(METAL, 2300, 0.06)),
  },
};
