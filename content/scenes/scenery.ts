/*
 * Models the scenery that places scatter on walls, against them and on the floor, each piece
 * joined from simple solids. Pieces with fixed colours are builders themselves; the others take
 * their paint first and return a builder, so callers pass both kinds on in the same form. Zero
 * height is the ground, and many pieces reach a little below it to leave no gap. Turns pivot on
 * the origin, so the order of turn and at decides whether a part tilts in place or swings around.
 */
import { crystal, facets, rock } from '../models/buildings/rock';
import {
  ball,
  box,
  cylinder,
  join,
  lathe,
  lights,
  type Paint,
  palette,
  Shape,
  type Triple,
  torus,
  tube,
} from '../models/kit';
import { linear } from '../models/kit/palette';

/**
 * goldenTree reads yellow[4], and some builders pass whole ramps on to rock or crystal, so
 * shortening or reordering a ramp changes pieces far from this line.
 */
const { steel, white, orange, navy, cyan, yellow, wood, purple, pink, green } = palette;

/** Light in the colour of what gives it. */
function shine(paint: readonly Paint[], light: number): [number, number, number] {
  // One colour stands for the whole list, and it is the third, so paint needs at least three
  // entries. A list cut with slice(1) glows in what was its fourth colour.
  const [r, g, b] = linear(paint[2]);
  // All channels share one factor, which keeps the hue: 0.14 gives 0.28 and 0.35 gives 0.7.
  // Nothing limits the result, so a light above 0.5 can lift a full channel past 1.
  return [r * light * 2, g * light * 2, b * light * 2];
}

/** A boulder that something has split. */
export const splitRock = (paint: readonly Paint[]) => (): Shape =>
  join(
    rock([2.1, 4.2, 2], paint, 3).turn(0, 0, 9).at(-0.9, -0.3, 0),
    rock([1.7, 3.2, 1.8], paint, 8).turn(0, 0, -16).at(1.1, -0.3, 0.2),
    rock([1.2, 0.9, 1.1], paint, 5).at(0.2, -0.1, 1.5),
  );

/**
 * Everything but the paint is fixed, so variety between boulders has to come from the colours and
 * from how the caller sizes and places them. The smaller stone sits 1.5 to the side, against the
 * flank of the larger one.
 */
export const boulders = (paint: readonly Paint[]) => (): Shape =>
  join(rock([2.4, 2, 2.2], paint, 6).at(0, -0.3, 0), rock([1.3, 1.1, 1.3], paint, 9).at(1.5, -0.2, 0.5));

export const crystals =
  (paint: readonly Paint[], light = 0.14) =>
  (): Shape => {
    // Every spike starts 0.3 under the ground. The tallest rises almost upright in the middle, and
    // the others lean towards the side their foot is on: the one at x 0.4 leans by 0.55 the same
    // way, so the cluster opens upwards instead of crossing itself.
    const spikes = [
      crystal([0, -0.3, 0], [0.06, 1, 0.1], 0.5, 4.2, paint),
      crystal([0.4, -0.3, 0.2], [0.55, 1, 0.2], 0.36, 2.9, paint),
      crystal([-0.4, -0.3, 0.1], [-0.5, 1, 0.3], 0.4, 3.1, paint),
      crystal([0, -0.3, -0.4], [0.1, 1, -0.7], 0.3, 2.2, paint),
    ];
    // Set after the join, so the four spikes give off one common light whatever colours their
    // faces have.
    return join(...spikes).made({ emissive: shine(paint, light) });
  };

/** A tree without leaves, its branches like hands. */
export const bareTree = (): Shape => {
  // Trunk and branches spread this same pair into fade, dark at the foot and pale at the tip,
  // which keeps the wood matching.
  const bark: [Paint, Paint] = ['#5d4238', '#c99a78'];
  // Bends a branch in the plane x = 0, outwards along +z, and only then turns it about the trunk.
  // With y 2 and length 1.7 the tip ends at height 3.955 and 1.326 out. The last point lies
  // slightly further in than the one before, which makes the end point upwards.
  const branch = (yaw: number, y: number, length: number, thick: number) =>
    tube(
      [
        [0, y, 0],
        [0, y + length * 0.3, length * 0.55],
        [0, y + length * 0.8, length * 0.8],
        [0, y + length * 1.15, length * 0.78],
      ],
      [thick, thick * 0.6, thick * 0.2],
      { sides: 4, steps: 3 },
    )
      .fade(...bark)
      .turn(0, yaw, 0);
  // Branches start on the central axis, so the trunk may sway only as far as its thickness still
  // covers that axis. The two short upper branches, at 80 and 200 degrees, stand in the gaps
  // between the lower ones at 20, 140 and 250.
  return join(
    tube(
      [
        [0, -0.4, 0],
        [0.2, 1.6, 0.1],
        [-0.1, 3.2, 0],
        [0.1, 4.8, 0.1],
      ],
      [0.5, 0.32, 0.26, 0.12],
      { sides: 6, steps: 4 },
    ).fade(...bark),
    branch(20, 2, 1.7, 0.17),
    branch(140, 2.6, 1.5, 0.15),
    branch(250, 2.3, 1.8, 0.17),
    branch(80, 3.4, 1.1, 0.1),
    branch(200, 3.6, 1.1, 0.1),
  );
};

/** A slim tree whose crown is all light. */
export const goldenTree = (): Shape =>
  join(
    cylinder(0.2, 3, { top: 0.12, sides: 7 }).fade('#8a5a3c', '#f0d8a8').at(0, 1.3, 0),
    ...[
      [0, 3.5, 0, 1.3],
      [0.8, 2.9, 0.3, 0.9],
      [-0.7, 3, -0.4, 0.9],
    ].map(([x, y, z, size], i) =>
      rock([size * 1.6, size * 1.2, size * 1.6], [yellow[1], yellow[2], yellow[3], yellow[4]], i + 2)
        .made({ emissive: [0.2, 0.15, 0.04] })
        .at(x, y - size * 0.5, z),
    ),
  );

/**
 * Reads hat[1] and hat[3], so four colours are the minimum. The stem ends at 2.6, inside the hat,
 * which hides the joint. Each spot is tilted, moved out to 1.2 and then turned again, and that
 * second turn carries it around the hat; odd ones are 0.36 wide instead of 0.26.
 */
export const giantMushroom = (hat: readonly Paint[]) => (): Shape =>
  join(
    lathe(
      [
        [0.5, -0.3],
        [0.3, 1.2],
        [0.36, 2.6],
      ],
      7,
      60,
    ).fade('#c9a890', '#fff1dc'),
    lathe(
      [
        [0.1, 2.5],
        [1.3, 2.2],
        [1.7, 2.5],
        [1.4, 3.2],
        [0.7, 3.7],
        [0.02, 3.8],
      ],
      10,
      70,
    ).fade(hat[1], hat[3]),
    ...[10, 95, 170, 250, 320].map((yaw, i) =>
      ball(0.26 + (i % 2) * 0.1, 0.1, 0.24, 1)
        .paint('#fff6e6')
        .turn(42, 0, 0)
        .at(0, 3.24, 1.2)
        .turn(0, yaw, 0),
    ),
  );

/** An arch of what was once a station. */
export const brokenArch = (): Shape =>
  join(
    ...[-1, 1].map((side) =>
      box(0.5, side < 0 ? 4.4 : 3, 0.6, 0.1)
        .fade(steel[0], steel[2])
        .at(side * 0.85, side < 0 ? 2 : 1.3, 0),
    ),
    box(1.5, 0.5, 0.6, 0.1).fade(steel[1], steel[3]).turn(0, 0, -8).at(-0.4, 4.1, 0),
    box(0.2, 2, 0.06, 0.02).paint(orange[2]).at(-0.85, 2.4, 0.31),
    box(0.12, 0.9, 0.06, 0).glow(lights.cyan).at(0.85, 1.6, 0.31),
    ...[0, 0.2].map((x, i) =>
      tube(
        [
          [x, 3.9, 0.1 - i * 0.2],
          [x + 0.2, 3.4, 0],
          [x + 0.15, 2.7 - i * 0.4, 0.1],
        ],
        0.05,
        { sides: 5, steps: 5 },
      ).paint(orange[1 + i]),
    ),
  );

/**
 * The dish profile runs out along the back to the rim at 1.5 and returns along the inside, giving
 * the bowl a thickness. It is tilted before being lifted to 3.2, the top of the mast; lifting
 * first would swing it away from the mast.
 */
export const deadAntenna = (): Shape =>
  join(
    cylinder(0.22, 3.4, { top: 0.14, sides: 8 }).fade(navy[1], navy[3]).at(0, 1.5, 0),
    lathe(
      [
        [0.05, 0],
        [0.9, 0.2],
        [1.5, 0.7],
        [1.42, 0.72],
        [0.8, 0.3],
        [0.04, 0.12],
      ],
      14,
      35,
    )
      .fade(white[0], white[3])
      .turn(62, 30, 0)
      .at(0, 3.2, 0),
    box(1.2, 0.5, 1, 0.1).paint(steel[1]).at(0, 0.1, 0),
  );

/**
 * The posts lean towards each other at the top under the beam. The cart stands in front, its four
 * wheels made from two x and two z positions. Their radius equals their height of 0.22, so they
 * just touch the ground; a changed radius needs a changed height.
 */
export const mineFrame = (): Shape =>
  join(
    ...[-1, 1].map((side) =>
      box(0.36, 3.2, 0.36, 0.06)
        .fade(wood[0], wood[2])
        .turn(0, 0, side * 6)
        .at(side * 1.25, 1.4, 0),
    ),
    box(3.2, 0.4, 0.44, 0.07).fade(wood[1], wood[3]).at(0, 3, 0),
    box(0.34, 0.44, 0.34, 0.05).glow(lights.warm).at(0.6, 2.5, 0),
    cylinder(0.03, 0.3, { sides: 5, bevel: 0 }).paint(steel[2]).at(0.6, 2.8, 0),
    box(1.5, 0.9, 1.1, 0.1).fade(steel[0], steel[2]).at(-0.1, 0.75, 0.6),
    rock([1.2, 0.6, 0.9], yellow, 5).at(-0.1, 1.05, 0.6),
    ...[-0.5, 0.3].flatMap((x) =>
      [0.1, 1.1].map((z) => cylinder(0.22, 0.1, { sides: 10 }).turn(90, 0, 0).paint(orange[1]).at(x, 0.22, z)),
    ),
  );

/**
 * Each stem is built at the origin, tilted by -6, 1 or 8 degrees about its foot and then moved to
 * its place. The stem ends 0.2 below the stated height, inside the bulb centred there. Only the
 * middle plant, with index 1, glows purple.
 */
export const glowPlant = (): Shape =>
  join(
    ...[
      [0, 0, 4],
      [0.7, 0.3, 3],
      [-0.6, 0.4, 3.4],
    ].map(([x, z, height], i) =>
      join(
        cylinder(0.13, height, { top: 0.07, sides: 5, bevel: 0 })
          .fade(green[0], cyan[2])
          .at(0, height / 2 - 0.2, 0),
        ball(0.42, 0.48, 0.42, 2)
          .glow(i % 2 ? lights.purple : lights.cyan)
          .at(0, height, 0),
        cylinder(0.4, 0.12, { top: 0.3, sides: 6, bevel: 0 })
          .paint(purple[1])
          .at(0, height - 0.4, 0),
      )
        .turn(0, 0, i * 7 - 6)
        .at(x, 0, z),
    ),
  );

/** A round paper lantern with a tassel. */
const lantern = (size: number): Shape =>
  join(
    ball(size, size * 0.86, size, 4)
      .paint('#ff5a3c')
      .made({ emissive: [0.35, 0.06, 0.02] }),
    ...[-1, 1].map((side) =>
      cylinder(size * 0.5, size * 0.22, { sides: 9 })
        .paint(yellow[2])
        .at(0, side * size * 0.84, 0),
    ),
    cylinder(size * 0.1, size * 0.8, { top: size * 0.04, sides: 5, bevel: 0 })
      .paint(yellow[3])
      .at(0, -size * 1.3, 0),
  );

/**
 * Cylinders stand upright, so the crossbar is turned by 90 degrees to lie along x. It reaches 1.2
 * to each side, just past the lanterns at 1. Their tassels hang down to about 2.4, which sets the
 * free height below.
 */
export const lanternPole = (): Shape =>
  join(
    cylinder(0.12, 4.2, { top: 0.09, sides: 7 }).fade(wood[0], wood[2]).at(0, 1.9, 0),
    cylinder(0.07, 2.4, { sides: 6 }).turn(0, 0, 90).paint(wood[1]).at(0, 3.8, 0),
    lantern(0.46).at(-1, 3.2, 0),
    lantern(0.46).at(1, 3.2, 0),
  );

/** A gate with a swept roof. */
export const festiveGate = (): Shape =>
  join(
    ...[-1, 1].map((side) =>
      cylinder(0.24, 3.6, { sides: 9 })
        .fade('#7e1c2e', '#d8433c')
        .at(side * 1.7, 1.6, 0),
    ),
    box(4.4, 0.3, 0.36, 0.06).paint('#c23236').at(0, 2.7, 0),
    tube(
      [
        [-2.8, 3.9, 0],
        [-1.6, 3.45, 0],
        [0, 3.35, 0],
        [1.6, 3.45, 0],
        [2.8, 3.9, 0],
      ],
      0.26,
      { sides: 6, steps: 10, flat: 0.7 },
    ).paint(yellow[2]),
    box(1.1, 0.66, 0.14, 0.04).paint(navy[1]).at(0, 3.05, 0.16),
    box(0.9, 0.46, 0.04, 0.02).paint(yellow[3]).at(0, 3.05, 0.24),
    lantern(0.34).at(-0.95, 2.05, 0),
    lantern(0.34).at(0.95, 2.05, 0),
  );

// ---- against a wall: a tile wide, fronts to +z

/** A piece of a hull: ribs, plates and a strip of light. */
export const hullPanel = (paint: readonly Paint[], light: Paint) => (): Shape =>
  join(
    ...[-1, 1].map((side) =>
      box(0.34, 3.3, 0.5, 0.08)
        .fade(paint[0], paint[2])
        .at(side * 1.42, 1.6, 0.1),
    ),
    box(2.5, 1, 0.3, 0.06).fade(paint[1], paint[3]).at(0, 0.45, 0.08),
    box(2.5, 0.5, 0.24, 0.05).paint(paint[2]).at(0, 2.9, 0.05),
    box(2.2, 0.09, 0.06, 0).glow(light).at(0, 1.14, 0.16),
  );

/** A door that nobody has opened for long. */
export const sealedDoor = (paint: readonly Paint[], light: Paint) => (): Shape =>
  join(
    box(2.3, 2.9, 0.5, 0.14).fade(paint[0], paint[1]).at(0, 1.4, 0),
    ...[-1, 1].map((side) =>
      box(0.84, 2.3, 0.2, 0.08)
        .fade(paint[2], paint[4])
        .at(side * 0.46, 1.2, 0.24),
    ),
    box(0.7, 0.12, 0.06, 0).glow(light).at(0, 2.62, 0.28),
    box(1.7, 0.16, 0.06, 0.02).paint(orange[2]).at(0, 0.5, 0.36),
  );

/** Beams that hold a gallery, with a lamp. */
export const props = (): Shape =>
  join(
    ...[-1, 1].map((side) =>
      box(0.3, 3, 0.34, 0.05)
        .fade(wood[0], wood[2])
        .turn(0, 0, side * 4)
        .at(side * 1.2, 1.4, 0.2),
    ),
    box(3, 0.34, 0.4, 0.06).fade(wood[1], wood[3]).at(0, 2.9, 0.2),
    box(0.26, 0.36, 0.26, 0.04).glow(lights.warm).at(0.5, 2.5, 0.35),
  );

/** Roots that have come through the wall. */
export const roots = (bottom: Paint, top: Paint) => (): Shape =>
  join(
    ...[-0.9, -0.2, 0.7].map((x, i) =>
      tube(
        [
          [x, 3.4, -0.2],
          [x + 0.3, 2.2, 0.25],
          [x - 0.2, 1, 0.2],
          [x + 0.35 - i * 0.3, -0.1, 0.6],
        ],
        [0.1, 0.16, 0.14, 0.08],
        { sides: 4, steps: 4 },
      ).fade(bottom, top),
    ),
  );

/** Crystals that grow out of a wall. */
export const wallCrystals =
  (paint: readonly Paint[], light = 0.14) =>
  (): Shape =>
    join(
      crystal([-0.5, -0.1, 0], [-0.4, 1, 0.14], 0.26, 1.9, paint),
      crystal([0.1, -0.1, 0], [0.1, 1, 0.05], 0.34, 2.7, paint),
      crystal([0.6, -0.1, 0.05], [0.6, 1, 0.12], 0.22, 1.6, paint),
    ).made({ emissive: shine(paint, light) });

/** What those who love shiny things have carried home. */
export const hoard = (): Shape =>
  join(
    rock([2, 0.8, 1], yellow, 4).at(0, -0.1, 0.2),
    rock([1, 0.5, 0.7], white, 7).at(0.8, -0.05, 0.5),
    crystal([-0.3, 0.3, 0.5], [-0.3, 1, 0.1], 0.14, 0.9, cyan),
    crystal([0.35, 0.3, 0.45], [0.3, 1, 0.1], 0.12, 0.8, pink),
    torus(0.34, 0.07, 9, 4).turn(60, 0, 20).paint(yellow[3]).at(-0.7, 0.5, 0.5),
  );

/** Fungi that have settled on a wall and light the way. */
export const shelfFungi = (): Shape =>
  join(
    ...[
      [-0.8, 0.7, 0.34],
      [-0.4, 1.5, 0.46],
      [0.5, 1, 0.5],
      [0.8, 2.1, 0.36],
      [0.1, 2.6, 0.28],
    ].flatMap(([x, y, size], i) => [
      cylinder(size, 0.1, { sides: 7, bevel: 0 })
        .glow(i % 2 ? lights.purple : lights.cyan)
        .at(x, y, 0),
      cylinder(size * 0.9, size * 0.4, { top: size * 0.3, sides: 7, bevel: 0 })
        .fade(pink[1], pink[3])
        .at(x, y + size * 0.25, 0),
    ]),
  );

/** Skin on a barrel: beaten, it wakes the nest. */
export const drum = (): Shape =>
  join(
    cylinder(0.8, 1.3, { top: 0.95, sides: 10 }).fade(pink[0], orange[2]).at(0, 0.6, 0.5),
    cylinder(0.9, 0.1, { sides: 10 }).paint('#ffe6c0').at(0, 1.3, 0.5),
    torus(0.94, 0.07, 10, 4).paint(orange[2]).at(0, 1.2, 0.5),
  );

// ---- on the floor: low, so that one walks through

/** A stone of few facets. */
const pebble = (size: number, paint: readonly Paint[], seed: number): Shape =>
  facets(cylinder(size, size * 0.8, { top: size * 0.5, sides: 5, bevel: 0 }).turn(8, seed * 50, 12), paint, seed);

/**
 * Different seeds keep the two stones from looking alike: they enter the facets and also turn the
 * stones, by 100 and 200 degrees. Both centres lie lower than half the stone's height, so the
 * undersides sink slightly into the floor.
 */
export const pebbles = (paint: readonly Paint[]) => (): Shape =>
  join(pebble(0.19, paint, 2).at(0, 0.05, 0), pebble(0.12, paint, 4).at(0.3, 0.03, 0.1));

/** Blades are seen from both sides. */
export const tuft = (low: Paint, high: Paint) => (): Shape => {
  const blades = [0, 70, 150, 220, 290].map((yaw, i) => {
    // The first number is half the width of a blade. Heights repeat in threes, so the five blades
    // measure 0.3, 0.37, 0.44, 0.3 and 0.37.
    const [width, height] = [0.04, 0.3 + (i % 3) * 0.07];
    const corners: Triple[] = [
      [-width, 0, 0],
      [width, 0, 0],
      [0, height, 0],
    ];
    // The second triangle uses its own copies of the corners in reverse order, so it faces the
    // other way. With shared corners, averaged normals of the two faces would cancel out. The
    // blade leans outwards first and is then turned about the middle of the tuft.
    return Shape.of(
      [...corners, ...corners],
      [
        [0, 1, 2],
        [5, 4, 3],
      ],
    )
      .turn(-24, 0, 0)
      .at(0, 0, -0.05)
      .turn(0, yaw, 0);
  });
  // Colouring after the join gives the blades one common run from low to high.
  return join(...blades).fade(low, high);
};

/**
 * Unlike the larger crystals, this one gives off the same faint grey light for any paint, so the
 * colour comes from the facets alone.
 */
export const littleCrystal = (paint: readonly Paint[]) => (): Shape => {
  const spike = (width: number, height: number) => cylinder(width, height, { top: 0.01, sides: 5, bevel: 0 });
  // Spikes are lifted first and turned afterwards, so they lean about their foot. The larger one,
  // 0.36 high and centred at 0.16, starts 0.02 under the floor.
  return facets(
    join(
      spike(0.07, 0.36).at(0, 0.16, 0).turn(0, 0, -11),
      spike(0.05, 0.26).at(0, 0.12, 0).turn(24, 0, -38).at(0.06, 0, 0.04),
    ),
    paint,
    3,
  ).made({ emissive: [0.12, 0.12, 0.12] });
};

/**
 * The stem ends at 0.2 while the hat begins at 0.14, so they overlap without a gap.
 */
export const littleMushroom = (): Shape =>
  join(
    cylinder(0.04, 0.24, { sides: 5, bevel: 0 }).paint('#fff1dc').at(0, 0.08, 0),
    lathe(
      [
        [0.02, 0.14],
        [0.12, 0.15],
        [0.08, 0.23],
        [0.01, 0.26],
      ],
      7,
      60,
    ).fade(pink[1], pink[3]),
  );

/**
 * The final lift of 0.03 puts the undersides of both pieces at 0.01, just clear of the floor, so
 * the surfaces do not flicker through each other.
 */
export const scrapPlate = (): Shape =>
  facets(
    join(box(0.6, 0.04, 0.4, 0.01).turn(0, 20, 0), box(0.2, 0.08, 0.16, 0.02).at(0.4, 0.02, 0.1)),
    [steel[1], steel[2], steel[3]],
    3,
  ).at(0, 0.03, 0);
