/*
 * Makes the short effects of hits, landings, explosions and the rocket, and the two traps that
 * keep burning. Each builder returns a node whose children are emitters, set apart by how they
 * start: burst throws a fixed number at once, rate keeps them coming, and duration or delay limits
 * or shifts that. Emitters of one effect share a place and overlap in time, so a short flash hides
 * the start of slower dust or sparks. The explosions at the end differ only in what they pass to
 * burst.
 */
import { lathe, type ModelNode, node } from '../kit';
import { burst, fading, fire, flames, frost, glow, rings, shards, smoke, sparks, stars, volt } from './emitters';

/**
 * Goes to burst in the place where other explosions pass fire, frost or volt. A fourth number is
 * how much the colour covers.
 */
const rose = fading([1, 0.95, 0.9], [1, 0.4, 0.3], [0.9, 0.1, 0.3, 0.6], [0.4, 0, 0.3]);
const mint = fading([1, 1, 1], [0.4, 1, 0.75], [0.1, 0.7, 0.6, 0.6], [0, 0.3, 0.5]);

/**
 * Both emitters start at y 0.8, so the sparks seem to fly out of the star. The star is gone after
 * 0.14, while the sparks live at least 0.2 and are left over to show the blow.
 */
const hit = () =>
  node(
    'EEnemyHit',
    {},
    stars('Star', {
      at: [0, 0.8, 0],
      burst: 1,
      life: 0.14,
      size: [0.9, 1.3],
      colors: fading([1, 1, 0.85], [1, 0.7, 0.2]),
    }),
    sparks('Sparks', {
      at: [0, 0.8, 0],
      burst: 9,
      life: [0.2, 0.4],
      speed: [2, 5],
      drag: 3,
      gravity: -5,
      size: [0.14, 0.03],
      stretch: 0.04,
    }),
  );

/** Work on a block: a flash and chips where the tool meets it. */
const chips = () =>
  node(
    'EChips',
    {},
    shards('Chips', {
      burst: 10,
      life: [0.35, 0.6],
      speed: [1.4, 3.4],
      gravity: -8,
      size: [0.2, 0.08],
      sizeJitter: 0.4,
      spin: 400,
      colors: fading([1, 0.98, 0.94], [0.78, 0.72, 0.68], [0.5, 0.46, 0.46]),
      behind: -0.4,
    }),
    stars('Flash', {
      burst: 1,
      life: 0.14,
      size: [0.9, 1.6],
      colors: fading([1, 1, 0.95], [1, 0.9, 0.5]),
      behind: -0.4,
    }),
  );

/** Dust that a block blows aside as it lands. */
const thud = () =>
  node(
    'EPutDown',
    {},
    smoke('Dust', {
      at: [0, 0.08, 0],
      burst: 16,
      life: [0.35, 0.6],
      speed: [1.4, 2.4],
      spread: 96,
      drag: 4,
      radius: 0.85,
      size: [0.3, 0.65],
      sizeJitter: 0.3,
      spin: 40,
      colors: fading([1, 0.98, 0.95, 0.95], [1, 0.96, 0.92, 0.6], [0.95, 0.92, 0.92]),
      behind: -0.3,
    }),
  );

/** A block that goes to pieces: their grey suits stone, wood and steel alike. */
const buildingEnd = () =>
  node(
    'EBuildingDie',
    {},
    smoke('Dust', {
      at: [0, 0.4, 0],
      burst: 10,
      life: [0.7, 1.3],
      speed: [0.6, 1.6],
      drag: 2.2,
      radius: 0.4,
      size: [0.6, 1.5],
      sizeJitter: 0.3,
      spin: 30,
      colors: fading([0.8, 0.72, 0.68, 0.6], [0.75, 0.7, 0.72, 0.4], [0.7, 0.7, 0.8]),
    }),
    shards('Pieces', {
      at: [0, 0.4, 0],
      burst: 16,
      life: [0.6, 1.1],
      speed: [1.6, 4.2],
      spread: 80,
      gravity: -9,
      radius: 0.4,
      size: [0.3, 0.16],
      sizeJitter: 0.5,
      spin: 360,
      colors: fading([0.92, 0.88, 0.84], [0.76, 0.71, 0.68], [0.52, 0.49, 0.5]),
    }),
    glow('Flash', {
      at: [0, 0.5, 0],
      burst: 1,
      life: 0.15,
      size: [2, 0.8],
      colors: fading([1, 0.95, 0.75, 0.9], [1, 0.6, 0.2]),
    }),
  );

/** The light that brings raiders and takes them away; it begins two units below their feet, and a little before them. */
const leave = () =>
  node(
    'EffectMonsterLeave',
    {},
    glow('Beam', {
      at: [0, 2, 0.2],
      rate: 34,
      duration: 0.8,
      life: [0.4, 0.7],
      speed: [3, 6],
      spread: 3,
      radius: 0.55,
      size: [0.1, 0.03],
      colors: volt,
      stretch: 0.14,
    }),
    // Seen from the other end of the station.
    glow('Pillar', {
      at: [0, 2, 0.2],
      rate: 16,
      duration: 0.5,
      life: [0.5, 0.9],
      speed: [9, 15],
      spread: 0,
      radius: 0.15,
      size: [1.3, 0.5],
      colors: fading([0.95, 0.9, 1, 0.8], [0.8, 0.72, 1, 0.7], [0.55, 0.42, 1]),
      stretch: 0.45,
      behind: 0.6,
    }),
    rings('Rings', {
      at: [0, 2, 0.2],
      rate: 5,
      duration: 0.7,
      life: 0.5,
      speed: 2.4,
      spread: 0,
      size: [1.7, 0.3],
      colors: fading([0.75, 0.6, 1, 0.9], [0.4, 0.5, 1]),
    }),
    smoke('Puff', {
      at: [0, 2.4, 0.2],
      burst: 6,
      life: [0.5, 0.9],
      speed: [0.5, 1.1],
      drag: 2,
      radius: 0.4,
      size: [0.5, 1.1],
    }),
  );

/** Fire and steam under the rocket, for as long as it is there. */
const launch = () =>
  node(
    'ELaunchRocket',
    {},
    smoke('Steam', {
      at: [0, 0.5, 0],
      rate: 22,
      life: [1, 1.8],
      speed: [2.2, 4],
      spread: 90,
      drag: 1.8,
      gravity: 0.4,
      radius: 0.5,
      size: [0.8, 2.6],
      sizeJitter: 0.3,
      spin: 40,
      colors: fading([1, 0.8, 0.6, 0.5], [0.86, 0.86, 0.94, 0.5], [0.75, 0.77, 0.9, 0.25], [0.7, 0.75, 0.9]),
    }),
    smoke('Jet', {
      at: [0, 0.4, 0],
      rate: 46,
      life: [0.22, 0.36],
      speed: [-7, -4.5],
      spread: 7,
      radius: 0.16,
      size: [0.85, 0.25],
      sizeJitter: 0.25,
      colors: fire,
    }),
    sparks('Sparks', {
      at: [0, 0.15, 0],
      rate: 26,
      life: [0.4, 0.8],
      speed: [3, 8],
      spread: 88,
      gravity: -3,
      size: [0.12, 0.03],
      stretch: 0.04,
    }),
  );

/** Light climbs along a rocket that can fly again, and falls down as stars. */
const ready = () =>
  node(
    'ERocketReady',
    {},
    glow('Light', {
      at: [0, 1.6, 0],
      burst: 2,
      life: [1.6, 2],
      size: [9, 6],
      colors: fading([1, 0.86, 0.5, 0.9], [1, 0.76, 0.36, 0.5], [1, 0.6, 0.2]),
      blend: 'add',
    }),
    rings('Rings', {
      at: [0, 1.4, 0],
      rate: 4,
      duration: 0.9,
      life: 0.7,
      size: [0.6, 6],
      colors: fading([1, 0.96, 0.75, 0.85], [1, 0.8, 0.35, 0.6], [1, 0.6, 0.2]),
    }),
    sparks('Climbing', {
      at: [0, 0.2, 0],
      rate: 80,
      duration: 1.5,
      life: [0.5, 0.9],
      speed: [4, 7],
      spread: 5,
      radius: 1.25,
      size: [0.32, 0.08],
      colors: fading([1, 1, 0.85], [1, 0.84, 0.4], [1, 0.6, 0.2]),
      stretch: 0.08,
    }),
    stars('Stars', {
      at: [0, 3.2, 0],
      delay: 0.45,
      burst: 70,
      life: [1.2, 2],
      speed: [2.5, 6],
      spread: 100,
      drag: 1.4,
      gravity: -3,
      size: [0.62, 0.2],
      sizeJitter: 0.4,
      spin: 160,
      colors: fading([1, 1, 0.92], [1, 0.88, 0.42], [1, 0.72, 0.24], [1, 0.6, 0.2]),
    }),
  );

const lightningWave = () => {
  // An almost flat disc, only 0.003 high, whose edge is told apart by its colour. Of the radii
  // 2.2, 2.05, 1.2 and 0.01 only the first is beyond 2.1, so it alone gets 0.75 and the rest 0.12.
  // The point at 2.05 keeps the bright band narrow; without it the light would run in as far as
  // 1.2. The lift of 0.05 keeps the disc off a floor at height 0, with which it would flicker.
  const zone = lathe(
    [
      [2.2, 0],
      [2.05, 0.001],
      [1.2, 0.002],
      [0.01, 0.003],
    ],
    28,
  )
    .haze((point) => [0.2, 0.55, 1, Math.hypot(point.x, point.z) > 2.1 ? 0.75 : 0.12])
    .at(0, 0.05, 0);
  // No emitter here has a duration, since the trap stays on. At a rate of 0.9 and a life of 1.1
  // there is about one ring in the air at a time (0.9 * 1.1 = 0.99); a longer life would make
  // rings overlap.
  return node(
    'ELightningWave',
    {},
    node('Model', {}, zone),
    rings('Rings', {
      at: [0, 0.5, 0],
      rate: 0.9,
      life: 1.1,
      size: [0.6, 3],
      colors: fading([0.7, 0.95, 1, 0.8], [0.3, 0.5, 1]),
    }),
    sparks('Bolts', {
      at: [0, 0.3, 0],
      rate: 16,
      life: [0.08, 0.2],
      speed: [1, 4],
      spread: 90,
      radius: 1.4,
      size: [0.12, 0.04],
      colors: volt,
      stretch: 0.12,
    }),
  );
};

/**
 * Flames and embers share a radius of 0.5, so the fire fills a width of one unit. About 17 flames
 * burn at once (30 a second, living 0.575 on average). Raising rate or life raises that number,
 * and the cost of drawing with it.
 */
const fireWave = () =>
  node(
    'EFireWave',
    {},
    glow('Glow', {
      at: [0, 0.35, 0],
      rate: 7,
      life: 0.3,
      size: [1.9, 1.6],
      colors: fading([1, 0.5, 0.1, 0.28], [1, 0.3, 0.05]),
    }),
    flames('Flames', {
      at: [0, 0.25, 0],
      rate: 30,
      life: [0.4, 0.75],
      speed: [0.8, 1.8],
      spread: 12,
      radius: 0.5,
      size: [0.7, 0.14],
      sizeJitter: 0.4,
      stretch: 0.12,
    }),
    sparks('Embers', {
      at: [0, 0.4, 0],
      rate: 9,
      life: [0.7, 1.3],
      speed: [0.8, 2],
      spread: 35,
      radius: 0.5,
      size: [0.07, 0.02],
    }),
  );

/** What is over in a moment, and what traps do to those who step on them. */
export const prefabs: Record<string, () => ModelNode> = {
  // burst returns a list, spread here into the children of the node. It is called inside the
  // function, so each model gets emitters of its own.
  EBallExplode: () => node('EBallExplode', {}, ...burst(fire, 0.55)),
  // Ice turns puff off and splinters on; an entry that leaves an option out gets what burst does
  // by default.
  EIceExplode: () => node('EIceExplode', {}, ...burst(frost, 0.7, { puff: false, splinters: true })),
  EBullet5Explode: () => node('EBullet5Explode', {}, ...burst(rose, 0.9)),
  EBullet6Explode: () => node('EBullet6Explode', {}, ...burst(mint, 0.9, { puff: false })),
  // Shares its colours with EBallExplode and the rocket's jet, so a change to fire shows in all
  // three.
  EBomb2Explode: () => node('EBomb2Explode', {}, ...burst(fire, 1.5, { splinters: true })),
  // volt also colours the bolts of the lightning trap and the beam of EffectMonsterLeave.
  ELightningExplode: () => node('ELightningExplode', {}, ...burst(volt, 1.6, { puff: false })),
  EEnemyHit: hit,
  EBuildingDie: buildingEnd,
  EChips: chips,
  EPutDown: thud,
  EffectMonsterLeave: leave,
  ELaunchRocket: launch,
  ERocketReady: ready,
  EFireWave: fireWave,
  ELightningWave: lightningWave,
};
