/*
 * Builds the station's machines and stores as still shapes: chest, lockers, generator, probe,
 * cabin, tank, planter and potted tree. Each builder joins painted solids into one shape, and the
 * table at the end turns these into prefabs, through `buildings` for most and `building` for the
 * tree. Nothing here has a clip, so a part that should move would need a node of its own. Parts
 * used more than once are copied before they are placed, or made by a small function.
 */
import {
  ball,
  box,
  capsule,
  cylinder,
  join,
  lathe,
  lights,
  type ModelNode,
  type Paint,
  palette,
  torus,
  tube,
} from '../kit';
import { building, buildings } from './building';

const { wood, steel, white, orange, navy, blue, cyan, red, yellow, green, purple, pink, black } = palette;

/** A chest with a domed lid and bands of brass. */
const chest = () => {
  // A barrel is turned to lie along x and flattened to 0.86, and `warp` then lifts whatever is
  // below its axis up to y 0. What is left is a dome with a flat underside, about 0.29 high, that
  // fits on the box.
  const lid = lathe(
    [
      [0.32, -0.46],
      [0.34, -0.42],
      [0.34, 0.42],
      [0.32, 0.46],
    ],
    12,
    30,
  )
    .turn(0, 0, 90)
    .scale(1, 0.86, 1)
    .warp((point) => {
      point.y = Math.max(0, point.y);
    });
  // The hoop gets the same half-barrel treatment as the lid but reaches 0.312 against the lid's
  // 0.292, so it stands out by 0.02. The straight piece below is likewise deeper than the chest,
  // 0.7 against 0.66. It must be cut before it is raised, as the cut is made at y 0.
  const band = (x: number) =>
    join(
      cylinder(0.355, 0.09, { sides: 12, bevel: 0.012 })
        .turn(0, 0, 90)
        .scale(1, 0.88, 1)
        .warp((point) => {
          point.y = Math.max(0, point.y);
        })
        .at(0, 0.42, 0),
      box(0.09, 0.42, 0.7, 0.015).at(0, 0.21, 0),
    )
      .paint(yellow[2])
      .at(x, 0, 0);
  // Lid and box meet at 0.42, and the brass rim at that height is larger than both, which hides
  // the seam.
  return join(
    box(0.92, 0.42, 0.66, 0.03).fade(wood[1], wood[2]).at(0, 0.21, 0),
    lid.fade(wood[2], wood[3]).at(0, 0.42, 0),
    box(0.95, 0.07, 0.7, 0.015).paint(yellow[1]).at(0, 0.42, 0),
    band(-0.32),
    band(0.32),
    box(0.2, 0.22, 0.06, 0.02).paint(yellow[3]).at(0, 0.42, 0.35),
    box(0.05, 0.09, 0.03, 0.008).paint(black[1]).at(0, 0.4, 0.375),
  );
};

/** A steel locker; the better one is blue and shines. */
const locker = (body: readonly Paint[], trim: Paint, light: Paint, shelves: number) => {
  // Handles sit at 0.08 on either side of the middle, where the two doors meet. The slots go down
  // from 0.76 in steps of 0.055: two of them end at 0.705, four at 0.595.
  const doors = [-0.225, 0.225].flatMap((x) => [
    box(0.4, 0.78, 0.05, 0.025).fade(body[2], body[3]).at(x, 0.5, 0.4),
    box(0.05, 0.18, 0.05, 0.012)
      .paint(white[4])
      .at(x > 0 ? 0.08 : -0.08, 0.5, 0.44),
    ...Array.from({ length: shelves }, (_, i) =>
      box(0.22, 0.025, 0.02, 0)
        .paint(navy[0])
        .at(x, 0.76 - i * 0.055, 0.425),
    ),
  ]);
  return join(
    box(0.9, 0.08, 0.76, 0.02).paint(navy[1]).at(0, 0.04, 0),
    box(0.98, 0.88, 0.8, 0.06).fade(body[0], body[2]).at(0, 0.5, 0),
    ...doors,
    box(1, 0.08, 0.86, 0.025).paint(trim).at(0, 0.94, 0),
    box(0.5, 0.035, 0.03, 0).glow(light).at(0, 0.94, 0.43),
    ...[-0.49, 0.49].map((x) => box(0.03, 0.5, 0.12, 0.01).paint(trim).at(x, 0.5, 0)),
  );
};

/** A generator: a turbine between two coils. */
const generator = () => {
  // Four rings in alternating shades round a core. Once lowered by 0.08 the core begins at 0.31,
  // inside the yellow deck, which reaches 0.39.
  const coil = join(
    ...[0, 1, 2, 3].map((i) =>
      torus(0.13, 0.035, 12, 5)
        .paint(i % 2 ? orange[3] : orange[1])
        .at(0, 0.48 + i * 0.075, 0),
    ),
    cylinder(0.09, 0.42, { sides: 8 }).paint(steel[3]).at(0, 0.6, 0),
    ball(0.08, 0.08, 0.08, 4).glow(lights.warm).at(0, 0.87, 0),
  );
  // The 26 degrees are turned before the blade is moved off the axis, so they give it pitch.
  // Afterwards the same turn would swing the whole blade round the y axis.
  const blade = box(0.06, 0.21, 0.03, 0.008).paint(white[3]).turn(0, 26, 0).at(0, 0.13, 0);
  const fan = join(
    ...[0, 1, 2, 3, 4, 5].map((i) => blade.copy().turn(0, 0, i * 60)),
    ball(0.06, 0.06, 0.05, 2).paint(orange[2]),
  );
  // The order along z matters here: the drum ends at 0.03, the glowing disc lies before it at
  // 0.045, and the fan turns its face to the front at 0.1, so the glow is seen between the blades.
  return join(
    box(0.98, 0.3, 0.92, 0.05).fade(navy[1], navy[3]).at(0, 0.15, 0),
    box(0.9, 0.1, 0.8, 0.03).paint(yellow[2]).at(0, 0.34, 0),
    ...[-0.36, -0.18, 0, 0.18, 0.36].map((x) =>
      box(0.07, 0.07, 0.02, 0).paint(black[1]).turn(0, 0, 30).at(x, 0.345, 0.401),
    ),
    torus(0.3, 0.07, 16, 6).turn(90, 0, 0).paint(yellow[2]).at(0, 0.66, 0.1),
    cylinder(0.28, 0.3, { sides: 14 }).turn(90, 0, 0).paint(navy[2]).at(0, 0.66, -0.12),
    cylinder(0.25, 0.02, { sides: 14, bevel: 0 }).turn(90, 0, 0).glow('#2c7de0').at(0, 0.66, 0.045),
    fan.at(0, 0.66, 0.1),
    coil.copy().at(-0.37, -0.08, -0.16),
    coil.at(0.37, -0.08, -0.16),
    box(0.28, 0.12, 0.03, 0.01).glow(lights.green).at(0, 0.17, 0.46),
  );
};

/** A dish that looks into the deep, and the desk that shows what it sees. */
const spaceProbe = () => {
  // The outline goes out along the underside and comes back along the hollow, which gives the dish
  // a thickness and a surface on both sides.
  const dish = lathe(
    [
      [0.03, 0.02],
      [0.22, 0.06],
      [0.38, 0.19],
      [0.4, 0.21],
      [0.36, 0.21],
      [0.2, 0.1],
      [0.02, 0.07],
    ],
    14,
    35,
  ).fade(white[2], white[4]);
  // Each rod runs from a point near the rim, 0.34 out, to the ball at 0.36 above the centre. That
  // distance is 0.39, close to the rod's length of 0.38. The yaw then spreads the three evenly.
  const horn = join(
    ...[0, 120, 240].map((yaw) =>
      cylinder(0.014, 0.38, { sides: 5, bevel: 0 }).at(0, 0.19, 0).along([0, 0.17, 0.34], [0, 0.36, 0]).turn(0, yaw, 0),
    ),
    ball(0.05, 0.05, 0.05, 2).at(0, 0.36, 0),
  ).paint(red[2]);
  // Dish and horn are joined before they are tilted, so they lean as one about the dish's foot,
  // which rests on the orange ball. Screen and buttons share the desk's slope of 24 degrees;
  // change one and the others must follow.
  return join(
    box(0.96, 0.3, 0.7, 0.05).fade(navy[2], navy[3]).at(0, 0.15, -0.1),
    box(0.9, 0.05, 0.36, 0.02).paint(white[3]).turn(24, 0, 0).at(0, 0.28, 0.3),
    box(0.4, 0.02, 0.2, 0).glow(lights.cyan).turn(24, 0, 0).at(-0.18, 0.315, 0.3),
    ...[0, 1, 2].map((i) =>
      cylinder(0.032, 0.04, { sides: 7, bevel: 0.008 })
        .paint([red[2], yellow[2], green[2]][i])
        .turn(24, 0, 0)
        .at(0.14 + i * 0.11, 0.32, 0.3),
    ),
    cylinder(0.12, 0.2, { top: 0.08, sides: 10 }).paint(steel[3]).at(0, 0.38, -0.12),
    ball(0.1, 0.1, 0.1, 2).paint(orange[2]).at(0, 0.5, -0.12),
    join(dish, horn).turn(48, 24, 0).at(0, 0.52, -0.12),
    cylinder(0.016, 0.4, { sides: 5, bevel: 0 }).paint(steel[4]).at(0.4, 0.5, -0.34),
    ball(0.034, 0.034, 0.034, 2).glow(lights.red).at(0.4, 0.72, -0.34),
  );
};

/** A cabin in which one gets one's breath back. */
const lifeCabin = () => {
  const shell = lathe(
    [
      [0.42, 0.1],
      [0.44, 0.18],
      [0.44, 0.32],
    ],
    14,
    50,
  ).fade(white[2], white[4]);
  const glass = lathe(
    [
      [0.41, 0.32],
      [0.41, 0.68],
      [0.34, 0.82],
    ],
    14,
    60,
  )
    .paint(cyan[3])
    .glass(0.32);
  // A leaf is first raised so that its foot is near the origin, then leaned by 24 or 46 degrees in
  // turn and spread round by its yaw. Even the wider ones reach only about 0.27 from the axis,
  // well within the glass at 0.41.
  const plant = [0, 72, 144, 216, 288].map((yaw, i) =>
    ball(0.07, 0.2, 0.025, 2)
      .fade(green[1], green[3])
      .at(0, 0.18, 0)
      .turn(24 + (i % 2) * 22, yaw, 0)
      .at(0, 0.34, 0),
  );
  // The two bars of the white cross differ by 0.001 in z, so that their front faces don't lie in
  // one plane where they cross.
  return join(
    cylinder(0.48, 0.12, { sides: 14 }).paint(navy[2]).at(0, 0.06, 0),
    shell,
    cylinder(0.38, 0.03, { sides: 12, bevel: 0 }).paint('#6b4636').at(0, 0.335, 0),
    ...plant,
    glass,
    lathe(
      [
        [0.37, 0.8],
        [0.38, 0.86],
        [0.2, 0.97],
        [0.01, 0.99],
      ],
      14,
      50,
    ).fade(green[2], green[3]),
    torus(0.425, 0.03, 16, 5).glow(lights.green).at(0, 0.33, 0),
    box(0.2, 0.12, 0.06, 0.015).paint(green[2]).at(0, 0.2, 0.43),
    box(0.1, 0.026, 0.02, 0).paint(white[4]).at(0, 0.2, 0.465),
    box(0.026, 0.09, 0.02, 0).paint(white[4]).at(0, 0.2, 0.466),
    ...[-1, 1].map((side) =>
      capsule(0.075, 0.5, 7)
        .paint(orange[2])
        .at(side * 0.42, 0.42, -0.2),
    ),
  );
};

/** A friendly tank that helps the stomach. */
const digestion = () => {
  const tank = capsule(0.3, 0.86, 12).fade(pink[1], pink[3]).at(0, 0.55, 0);
  const dial = join(
    cylinder(0.13, 0.05, { sides: 12 }).turn(90, 0, 0).paint(white[4]),
    box(0.02, 0.09, 0.02, 0).paint(red[2]).turn(0, 0, -38).at(0.02, 0.02, 0.03),
  );
  // `side` is -1 or 1: it mirrors the path in x and picks the colour. The pipe leaves the tank
  // near its top and ends at 0.14, the upper face of the base.
  const pipe = (side: number) =>
    tube(
      [
        [side * 0.2, 0.84, 0],
        [side * 0.42, 0.8, 0.02],
        [side * 0.42, 0.4, 0.04],
        [side * 0.4, 0.14, 0.06],
      ],
      0.045,
      { sides: 7, steps: 7 },
    ).paint(side > 0 ? yellow[2] : cyan[2]);
  // Of the five small lamps the first three glow green and the other two are dim violet, like a
  // gauge that is partly full.
  return join(
    box(0.94, 0.14, 0.78, 0.04).paint(purple[1]).at(0, 0.07, 0),
    tank,
    ...[0.3, 0.78].map((y) => torus(0.3, 0.026, 14, 5).paint(white[3]).at(0, y, 0)),
    dial.at(0, 0.58, 0.29),
    pipe(-1),
    pipe(1),
    cylinder(0.1, 0.08, { sides: 10 }).paint(steel[3]).at(0, 0.98, 0),
    cylinder(0.1, 0.05, { sides: 10, bevel: 0.012 }).turn(90, 0, 0).paint(orange[2]).at(0, 0.3, 0.31),
    ...[-0.24, -0.12, 0, 0.12, 0.24].map((x, i) =>
      box(0.07, 0.05, 0.02, 0)
        .glow(i < 3 ? lights.green : '#47306f')
        .at(x, 0.08, 0.395),
    ),
  );
};

/** A bed of good earth under lamps. */
const planter = () => {
  // `map` calls this with the yaw first and then an index and the list, which go unused; a second
  // parameter added here would receive the index.
  const board = (yaw: number) => box(0.98, 0.36, 0.08, 0.02).fade(wood[2], wood[3]).at(0, 0.74, 0.45).turn(0, yaw, 0);
  // Half as high as wide and centred at 0.86, just under the soil's surface at 0.87, so a clump of
  // size 0.16 shows 0.07 above it.
  const clump = (x: number, z: number, size: number) =>
    ball(size, size * 0.5, size, 2)
      .paint('#5d3b31')
      .at(x, 0.86, z);
  // The factor 0.97 draws the corner posts in to 0.446, so their outer faces end at 0.496. At 0.46
  // they would reach 0.51, past the edge of a field one unit wide.
  return join(
    box(0.9, 0.5, 0.9, 0.04).fade(steel[0], steel[2]).at(0, 0.3, 0),
    box(0.98, 0.1, 0.98, 0.03).paint(navy[2]).at(0, 0.05, 0),
    ...[0, 90, 180, 270].map(board),
    box(0.84, 0.1, 0.84, 0.01).paint('#4a2e2a').at(0, 0.82, 0),
    clump(-0.2, 0.16, 0.16),
    clump(0.2, -0.12, 0.18),
    clump(0.16, 0.24, 0.12),
    clump(-0.22, -0.22, 0.13),
    ...[-0.46, 0.46].flatMap((x) =>
      [-0.46, 0.46].map((z) =>
        box(0.1, 0.92, 0.1, 0.02)
          .paint(orange[2])
          .at(x * 0.97, 0.47, z * 0.97),
      ),
    ),
    ...[-0.16, 0, 0.16].map((x) => ball(0.045, 0.07, 0.02, 2).paint(cyan[3]).at(x, 0.32, 0.455)),
    box(0.5, 0.03, 0.02, 0).glow(lights.cyan).at(0, 0.46, 0.455),
  );
};

/** A small tree in a pot, with bare twigs that bear fruit. */
const pottedTree = () => {
  // Height and reach both grow with `length`: one of 0.34 starting at 0.95 ends at 1.256, and
  // 0.289 out. The three radii belong to the three points and make it taper.
  const twig = (yaw: number, y: number, length: number) =>
    tube(
      [
        [0, y, 0],
        [0, y + length * 0.35, length * 0.6],
        [0, y + length * 0.9, length * 0.85],
      ],
      [0.05, 0.03, 0.016],
      { sides: 6, steps: 4 },
    )
      .fade(wood[2], wood[4])
      .turn(0, yaw, 0);
  // Moved outward first and then turned, so `yaw` picks the direction from the trunk. With `out` 0
  // the ball stays on the axis, as the crown does.
  const leaves = (yaw: number, y: number, out: number, size: number, paint: readonly Paint[]) =>
    ball(size, size * 0.72, size, 4)
      .fade(paint[1], paint[3])
      .at(0, y, out)
      .turn(0, yaw, 0);
  return join(
    lathe(
      [
        [0.28, 0],
        [0.4, 0.36],
        [0.45, 0.38],
        [0.45, 0.48],
        [0.37, 0.48],
      ],
      10,
      35,
    ).fade(orange[0], orange[2]),
    cylinder(0.36, 0.04, { sides: 10, bevel: 0 }).paint('#4a2e2a').at(0, 0.475, 0),
    tube(
      [
        [0, 0.44, 0],
        [0.05, 0.8, 0.02],
        [-0.03, 1.15, 0],
        [0, 1.5, 0],
      ],
      [0.12, 0.085, 0.07, 0.04],
      { sides: 8, steps: 6 },
    ).fade(wood[1], wood[3]),
    twig(45, 0.95, 0.34),
    twig(135, 1.05, 0.32),
    twig(225, 0.98, 0.34),
    twig(315, 1.1, 0.3),
    leaves(0, 1.68, 0, 0.27, green),
    leaves(90, 1.52, 0.2, 0.19, green),
    leaves(200, 1.5, 0.2, 0.2, green),
    leaves(320, 1.54, 0.18, 0.18, green),
  );
};

/** What keeps the player alive and stores what was found. */
export const prefabs: Record<string, () => ModelNode> = {
  ...buildings({
    Chest: chest,
    // `locker` takes arguments, so it is wrapped in a function like the other entries; both kinds
    // share the shape and differ in paints, light and the number of slots.
    Box: () => locker(steel, orange[2], lights.warm, 2),
    Box1: () => locker(blue, white[3], lights.cyan, 4),
    Engine: generator,
    Mechineworkshop: spaceProbe,
    Airrefiner: lifeCabin,
    Gas_tank: digestion,
    Culture: planter,
  }),
  // Stands apart from the list above because it passes its own size: the crown ends near 1.87, so
  // it is given a height of 2.
  Potted1: () => building('Potted1', pottedTree(), [1, 2, 1]),
};
