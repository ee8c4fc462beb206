/*
 * Builds the models of what can be mined, each as one joined Shape that is handed to buildings
 * under its block's name. ore, metalOre and heap take paints and a seed and so serve several
 * blocks, while each of the other makers draws a single kind of thing. Stones and gems come from
 * rock and crystal, which colour them facet by facet.
 */
import { ball, capsule, cylinder, join, lathe, lights, type Paint, palette, type Shape, type Triple } from '../kit';
import { buildings } from './building';
import { crystal, rock } from './rock';

const { green, cyan, orange, red, purple, pink, yellow, white, steel, wood, lime, black, blue } = palette;

/**
 * Paints run from dark to light, because the facets that look up take theirs from further along
 * the list. A list need not have five: the stone of Block25 has four.
 */
const granite: readonly Paint[] = ['#4a4862', '#625f7d', '#7d7a99', '#9a97b4', '#b9b7cd'];
const sand: readonly Paint[] = ['#a87a48', '#cf9f62', '#ecc486', '#f8dda9', '#fff0cf'];
const copper: readonly Paint[] = ['#7a3a24', '#a85330', '#d9763f', '#f19c61', '#ffc796'];

/** A boulder with a few clear gems: one can tell from afar what is to be had. */
function ore(stone: readonly Paint[], gems: readonly Paint[], seed: number, glowing = false): Shape {
  // Each row is foot, lean, width and height. The feet lie inside the boulder, which is 0.48 high,
  // so the gems seem to grow out of it. Only the direction of lean counts, as height sets the
  // length: the first gem ends near 0.3 + 0.68 = 0.98.
  const places: [Triple, Triple, number, number][] = [
    [[0.02, 0.3, 0], [0.05, 1, 0.08], 0.15, 0.68],
    [[0.16, 0.34, 0.1], [0.6, 1, 0.35], 0.105, 0.46],
    [[-0.16, 0.34, 0.12], [-0.5, 1, 0.45], 0.12, 0.42],
    [[-0.05, 0.22, 0.3], [-0.1, 0.5, 0.8], 0.08, 0.3],
    [[0.28, 0.22, -0.12], [0.9, 0.7, -0.4], 0.09, 0.3],
    [[-0.18, 0.3, -0.2], [-0.5, 0.8, -0.6], 0.1, 0.4],
  ];
  const crystals = places.map(([foot, lean, width, height]) => crystal(foot, lean, width, height, gems));
  // The gems are changed in place and before the join, so the boulder itself does not glow.
  if (glowing) for (const one of crystals) one.made({ emissive: [0.16, 0.16, 0.16] });
  return join(rock([0.94, 0.48, 0.94], stone, seed), ...crystals);
}

/** A boulder with round lumps of metal in it. */
function metalOre(metal: readonly Paint[], seed: number): Shape {
  const lumps: [number, number, number, number][] = [
    [0.24, 0.58, 0.24, 0.19],
    [-0.24, 0.6, 0.2, 0.17],
    [0, 0.72, -0.1, 0.21],
    [-0.16, 0.26, 0.43, 0.14],
    [0.43, 0.3, 0.02, 0.13],
    [-0.42, 0.32, -0.14, 0.14],
    [0.12, 0.4, -0.4, 0.15],
  ];
  // A rock stands on its foot and is size * 2 high, so y - size brings its centre to y. The third
  // lump, with 0.72 and 0.21, spans 0.51 to 0.93 and so stands out of the boulder, which is 0.68
  // high.
  const nuggets = lumps.map(([x, y, z, size], i) =>
    rock([size * 2, size * 2, size * 2], metal, seed + i, 0.3).at(x, y - size, z),
  );
  return join(rock([0.86, 0.68, 0.86], granite, seed), ...nuggets);
}

function heap(paint: readonly Paint[], seed: number): Shape {
  // The upper stones start at 0.2 and 0.3, below the first one's top at 0.44, so the three hold
  // together as one heap. A roughness of 0.12 instead of the usual 0.22 keeps them smoother.
  return join(
    rock([0.94, 0.44, 0.94], paint, seed, 0.12),
    rock([0.62, 0.5, 0.6], paint, seed + 1, 0.12).at(-0.08, 0.2, 0.04),
    rock([0.34, 0.24, 0.3], paint, seed + 2, 0.12).at(0.28, 0.3, 0.22),
  );
}

/** The bare trunk of a tree that never had leaves. */
function log(): Shape {
  const bark = ['#6b4636', '#8d6049', '#b08467'];
  const trunk = lathe(
    [
      [0.36, 0],
      [0.27, 0.16],
      [0.22, 0.5],
      [0.24, 0.78],
      [0.2, 0.8],
    ],
    9,
    50,
  ).fade(bark[0], bark[2]);
  // The trunk's outline stops at radius 0.2, and this disc covers its end.
  const rings = cylinder(0.19, 0.02, { sides: 9, bevel: 0 }).paint(wood[4]).at(0, 0.8, 0);
  // This lies 0.01 higher than the rings, as two faces in one plane would flicker.
  const heart = cylinder(0.1, 0.02, { sides: 9, bevel: 0 }).paint(wood[3]).at(0, 0.81, 0);
  // The order of steps matters. Raised by half its length, the branch has its foot at the origin
  // and leans about that foot. Then it moves 0.12 out from the axis, still inside the trunk, and
  // only the last turn carries it around the trunk.
  const branch = (yaw: number, y: number, length: number, lean: number) =>
    cylinder(0.085, length, { top: 0.045, sides: 7, bevel: 0.01 })
      .fade(bark[1], wood[3])
      .at(0, length / 2, 0)
      .turn(lean, 0, 0)
      .at(0, y, 0.12)
      .turn(0, yaw, 0);
  const root = (yaw: number) => capsule(0.09, 0.36, 6).paint(bark[0]).turn(70, 0, 0).at(0, 0.05, 0.3).turn(0, yaw, 0);
  return join(
    trunk,
    rings,
    heart,
    branch(30, 0.42, 0.38, 48),
    branch(160, 0.52, 0.42, 40),
    branch(265, 0.3, 0.34, 55),
    root(0),
    root(110),
    root(215),
  );
}

function mushroom(): Shape {
  // All parts scale with height and width. The stem ends at 0.72 of the height, above the cap's
  // underside at 0.6 to 0.66, so no gap shows between them.
  const one = (height: number, width: number, hat: readonly Paint[]) => {
    const stem = lathe(
      [
        [width * 0.42, 0],
        [width * 0.26, height * 0.35],
        [width * 0.3, height * 0.72],
      ],
      9,
      60,
    ).fade('#d9b49a', '#fff1dc');
    const cap = lathe(
      [
        [0.02, height * 0.66],
        [width * 0.8, height * 0.6],
        [width, height * 0.68],
        [width * 0.86, height * 0.86],
        [width * 0.45, height * 0.98],
        [0.01, height],
      ],
      11,
      70,
    ).fade(hat[1], hat[3]);
    const dots = [10, 95, 170, 250, 320].map((yaw, i) =>
      ball(width * (0.2 + (i % 2) * 0.06), width * 0.08, width * 0.18, 2)
        .paint('#fff6e6')
        .turn(44, 0, 0)
        .at(0, height * 0.87, width * 0.72)
        .turn(0, yaw, 0),
    );
    return join(stem, cap, ...dots);
  };
  return join(
    one(0.98, 0.4, pink).at(-0.06, 0, -0.04),
    one(0.5, 0.2, purple).turn(0, 40, -8).at(0.3, 0, 0.22),
    one(0.36, 0.15, pink).turn(0, 80, 10).at(-0.32, 0, 0.3),
  );
}

/** Tall stalks whose heads shine like stars. */
function sporeStalks(): Shape {
  const stalk = (x: number, z: number, height: number, lean: number, yaw: number) => {
    const stem = cylinder(0.06, height, { top: 0.035, sides: 6, bevel: 0 })
      .fade(green[0], cyan[2])
      .at(0, height / 2, 0);
    const leaf = ball(0.05, 0.16, 0.02, 2)
      .paint(cyan[1])
      .turn(50, 0, 0)
      .at(0, height * 0.45, 0.1);
    const head = ball(0.13, 0.15, 0.13, 2).glow(lights.cyan).at(0, height, 0);
    const cup = lathe(
      [
        [0.03, height - 0.2],
        [0.14, height - 0.06],
        [0.1, height - 0.03],
      ],
      7,
    ).paint(purple[2]);
    // The stalk leans about its foot at the origin and moves out afterwards; the other way round
    // it would swing about the middle of the mound.
    return join(stem, leaf, head, cup).turn(lean, yaw, 0).at(x, 0, z);
  };
  const mound = lathe(
    [
      [0.44, 0],
      [0.4, 0.09],
      [0.24, 0.15],
      [0.01, 0.17],
    ],
    9,
    40,
  ).fade(granite[1], granite[3]);
  return join(
    mound,
    stalk(0, 0, 0.8, 2, 0),
    stalk(0.2, 0.14, 0.56, 12, 70),
    stalk(-0.2, 0.12, 0.64, 12, -60),
    stalk(0.06, -0.22, 0.48, 14, 170),
  );
}

/** A fir of another world, red through and through. */
function dragonFir(): Shape {
  const trunk = cylinder(0.13, 0.4, { top: 0.09, sides: 8 }).fade('#43141f', red[1]).at(0, 0.2, 0);
  // The tiers start at 0.24, 0.46 and 0.68 and are 0.33 high, so the first ends at 0.57, inside
  // the second. With eight sides of 45 degrees, a turn of 22 sets each tier's edges about midway
  // between those of the tier below.
  const crown = [0, 1, 2].map((i) => {
    const [radius, low] = [0.46 - i * 0.12, 0.24 + i * 0.22];
    return lathe(
      [
        [radius * 0.25, low + 0.04],
        [radius, low],
        [radius * 0.55, low + 0.17],
        [0.015, low + 0.33],
      ],
      8,
      20,
    )
      .fade(red[1 + (i > 0 ? 1 : 0)], red[3])
      .turn(0, i * 22, 0);
  });
  const sap = [20, 150, 270].map((yaw) =>
    ball(0.045, 0.06, 0.045, 2).glow(lights.orange).at(0, 0.5, 0.33).turn(0, yaw, 0),
  );
  return join(trunk, ...crown, ...sap);
}

/** A pool of oil in a ring of dark stones. */
function oil(): Shape {
  const stones = [0, 60, 125, 180, 240, 300].map((yaw, i) =>
    rock([0.4, 0.26 + (i % 3) * 0.07, 0.24], granite, i + 3)
      .at(0, 0, 0.36)
      .turn(0, yaw, 0),
  );
  // The surface is at 0.14 + 0.11 = 0.25, just under the lowest stones at 0.26, and the pool's rim
  // at 0.36 is hidden inside the ring.
  const pool = cylinder(0.36, 0.22, { sides: 12, bevel: 0.05 }).fade(black[0], '#3b2f78').at(0, 0.14, 0);
  // Each row is x, size and z. Centred at 0.27, just above the surface, the bubbles are nearly
  // half sunk.
  const bubbles = [
    [0.1, 0.12, 0.06],
    [-0.14, 0.08, 0.08],
    [0, 0.06, -0.16],
  ].map(([x, size, z]) => ball(size, size, size, 4).fade('#2c1f5c', purple[3]).at(x, 0.27, z));
  return join(...stones, pool, ...bubbles);
}

/** What can be mined in the ruins. Each fills about a cell. */
export const prefabs = buildings({
  Block13: oil,
  // Makers that need arguments are wrapped in functions, so that no shape is built while the
  // module loads.
  Block14: () => ore(granite, purple, 3, true),
  Block15: log,
  Block17: () => metalOre(copper, 5),
  Block18: () => heap(sand, 7),
  Block19: () => metalOre(green, 8),
  Block20: () => metalOre(pink, 12),
  // A list may mix hues, but its order still counts: purple goes to facets that look down, the
  // later paints to those that look up.
  Block21: () => ore(granite, [purple[2], pink[2], cyan[3], cyan[4], white[4]], 13, true),
  Block22: () => metalOre([steel[2], steel[3], white[2], white[3], white[4]], 15),
  Block23: dragonFir,
  Block24: () => ore(sand, [white[1], white[2], white[3], white[4]], 17),
  Block25: () => ore(['#2b1620', '#472230', '#66333f', '#8b4b50'], [red[1], red[2], orange[2], yellow[3]], 19, true),
  Block26: () => heap([purple[0], '#5b3a6b', '#86527e', '#b57593', '#dba3ac'], 21),
  Block27: () => ore(granite, [lime[1], lime[2], lime[3], lime[4]], 23, true),
  Block28: () => ore(granite, [blue[2], blue[3], blue[4], white[4]], 25),
  Block29: sporeStalks,
  Mogu: mushroom,
});
