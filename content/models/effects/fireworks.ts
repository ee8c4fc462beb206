import { effects, fading, glow, sparks, stars } from './emitters';

type Color = readonly [r: number, g: number, b: number];

const WHITE: Color = [1, 1, 0.92];
const GOLD: Color = [1, 0.78, 0.25];
const RED: Color = [1, 0.26, 0.16];
const JADE: Color = [0.3, 0.95, 0.6];

/** Seconds that a rocket takes to climb, and how high it gets. */
const CLIMB = 0.8;
const HEIGHT = 8;

/** A rocket climbs from the ground and bursts into a ball of one colour around a heart of another. */
const firework = (outer: Color, inner: Color) => {
  const at = [0, HEIGHT, 0] as const;
  const speed = HEIGHT / CLIMB;
  return [
    sparks('Rocket', {
      burst: 14,
      life: [CLIMB * 0.7, CLIMB],
      speed: [speed * 0.6, speed],
      spread: 0.6,
      size: [0.6, 0.25],
      colors: fading(WHITE, GOLD, GOLD),
      stretch: 0.05,
    }),
    sparks('Ball', {
      at,
      delay: CLIMB,
      burst: 110,
      life: [1.2, 1.8],
      speed: [7.5, 9],
      drag: 1.9,
      gravity: -1.8,
      size: [1, 0.3],
      colors: fading(WHITE, outer, outer, outer),
      stretch: 0.06,
    }),
    stars('Heart', {
      at,
      delay: CLIMB,
      burst: 30,
      life: [0.9, 1.5],
      speed: [4, 5],
      drag: 1.9,
      gravity: -1.8,
      size: [1.3, 0.4],
      colors: fading(WHITE, inner, inner),
    }),
    stars('Glitter', {
      at,
      delay: CLIMB + 0.9,
      burst: 40,
      life: [0.2, 0.7],
      speed: [0, 0.6],
      radius: 3.8,
      gravity: -1.5,
      size: [1, 0.1],
      sizeJitter: 0.5,
      colors: fading(WHITE, GOLD),
    }),
    glow('Flash', {
      at,
      delay: CLIMB,
      burst: 1,
      life: 0.3,
      size: [11, 5],
      colors: fading([...outer, 0.6], [...outer, 0.3], outer),
    }),
  ];
};

/** What lights up the sky at a festival. */
export const prefabs = effects({
  EFireworkRed: () => firework(RED, GOLD),
  EFireworkGold: () => firework(GOLD, RED),
  EFireworkJade: () => firework(JADE, GOLD),
});
