/*
 * Builds eight static models from small painted primitives, one function for each, and hands those
 * functions to `buildings` under their prefab names. A builder first shapes loose parts around
 * their own origin, then sets them into one `join`, where y is the height above the ground and z
 * grows toward the front. Calls in a chain work in order, so a turn after a move swings the part
 * around the origin, while a turn before it spins the part in place. Heights are plain numbers
 * that depend on each other: raise a desk top and whatever stands on it has to be raised too.
 */
import {
  ball,
  box,
  capsule,
  cylinder,
  join,
  lathe,
  lights,
  type Paint,
  palette,
  plate,
  Shape,
  torus,
  tube,
} from '../kit';
import { buildings } from './building';
import { cabinet, table } from './furniture';

/**
 * Each entry is a list of shades picked by index, 0 to 4 in this code.
 */
const { wood, steel, white, orange, navy, blue, cyan, red, yellow, green, purple, pink, black, rock } = palette;

const bench = () => {
  const hammer = join(
    cylinder(0.028, 0.34, { sides: 6, bevel: 0 }).paint(wood[3]),
    box(0.2, 0.09, 0.09, 0.02).paint(steel[2]).at(0, 0.17, 0),
  );
  const vice = join(
    box(0.14, 0.16, 0.1, 0.02).paint(red[2]).at(0, 0.08, 0),
    box(0.14, 0.16, 0.07, 0.02).paint(red[1]).at(0, 0.08, 0.13),
    cylinder(0.025, 0.3, { sides: 6, bevel: 0 }).paint(steel[3]).turn(90, 0, 0).at(0, 0.07, 0.18),
  );
  // The step of 0.05 equals the thickness of a plank, so each one rests on the last. The turns
  // come out as -10, 4 and 18 degrees and the shades as 3, 4 and 3, which keeps the pile from
  // looking like one block.
  const planks = [0, 1, 2].map((i) =>
    box(0.3, 0.05, 0.13, 0.01)
      .paint(wood[3 + (i % 2)])
      .turn(0, i * 14 - 10, 0)
      .at(0, i * 0.05, 0),
  );
  // The three sticks in the blue pot use i from -1 to 1 for position and lean, so they spread out
  // from the middle; i + 1 turns the same number into a paint index from 0 to 2.
  return join(
    table({ top: wood[3], legs: wood[1] }),
    box(1, 0.045, 0.12, 0.012).paint(orange[2]).at(0, 0.54, 0.41),
    hammer.turn(0, 0, 82).turn(0, 28, 0).at(-0.12, 0.6, 0.12),
    vice.at(0.33, 0.56, 0.1),
    ...planks.map((plank) => plank.at(-0.24, 0.585, -0.24)),
    cylinder(0.07, 0.16, { sides: 8 }).paint(blue[2]).at(0.1, 0.64, -0.28),
    ...[-1, 0, 1].map((i) =>
      box(0.02, 0.14, 0.02, 0)
        .paint([yellow[3], red[3], green[3]][i + 1])
        .turn(i * 12, 0, i * 14)
        .at(0.1 + i * 0.03, 0.76, -0.28),
    ),
  );
};

/** A wall of hanging tools over a steel desk. */
const toolAssembly = () => {
  const wrench = join(
    box(0.05, 0.2, 0.03, 0.01).paint(steel[4]),
    torus(0.045, 0.018, 7, 4).turn(90, 0, 0).paint(steel[4]).at(0, 0.13, 0),
  );
  const saw = plate(
    [
      [-0.13, -0.04],
      [0.13, -0.07],
      [0.13, 0.05],
      [-0.13, 0.03],
    ],
    0.025,
    0.004,
  ).paint(white[3]);
  const drill = join(
    box(0.14, 0.08, 0.07, 0.02).paint(yellow[2]),
    box(0.05, 0.13, 0.06, 0.015).paint(black[3]).at(0.04, -0.08, 0),
    cylinder(0.016, 0.12, { sides: 6, bevel: 0 }).turn(0, 0, 90).paint(steel[4]).at(-0.12, 0, 0),
  );
  const grip = box(0.08, 0.06, 0.04, 0.01).paint(red[2]);
  // The navy board has its front face at z -0.37, half of its 0.06 depth before -0.4. The hanging
  // tools sit at -0.355 to -0.34, so they touch it and still stand out. The drill appears twice: a
  // copy hangs on the board, and the shape itself is enlarged and laid on the desk.
  return join(
    cabinet(steel, 0.5),
    ...[-0.24, 0.24].map((x) => box(0.42, 0.3, 0.03, 0.012).paint(orange[2]).at(x, 0.27, 0.425)),
    ...[-0.24, 0.24].map((x) => box(0.16, 0.03, 0.03, 0.005).paint(white[4]).at(x, 0.35, 0.45)),
    box(1, 0.07, 0.92, 0.025).paint(white[2]).at(0, 0.53, 0),
    box(0.96, 0.46, 0.06, 0.02).paint(navy[3]).at(0, 0.77, -0.4),
    wrench.at(-0.34, 0.78, -0.35),
    saw.at(-0.08, 0.86, -0.355),
    grip.at(0.09, 0.86, -0.35),
    drill.copy().at(0.3, 0.82, -0.34),
    box(0.3, 0.03, 0.2, 0.01).paint(green[2]).at(-0.22, 0.575, 0.12),
    drill.turn(0, 0, 0).scale(1.25).turn(86, 30, 0).at(0.2, 0.62, 0.14),
  );
};

/** A drawing table that shows its plan as a hologram. */
const machineAssembly = () => {
  // Teeth are centred on the rim, so half of their 0.08 depth stands out: a radius of 0.1 reaches
  // 0.14. The hub is 0.1 thick against 0.08 for the disc and shows 0.01 on both sides.
  const gear = (radius: number, paint: Paint) =>
    join(
      cylinder(radius, 0.08, { sides: 10, bevel: 0.012 }).paint(paint),
      box(0.07, 0.08, 0.08, 0.012).paint(paint).at(0, 0, radius).ring(8),
      cylinder(radius * 0.35, 0.1, { sides: 8, bevel: 0 }).paint(navy[2]),
    );
  // Four sloping quads without floor or lid, from a small square up to a wider one; the face lists
  // are indices into the points above them. Opacity falls from 0.28 at y 0 to 0.055 at y 0.3. That
  // formula needs the beam's own heights, so the haze comes before the beam is lifted onto the
  // desk. With no lid the inside is in view, hence both sides are drawn.
  const beam = Shape.of(
    [
      [-0.12, 0, -0.12],
      [0.12, 0, -0.12],
      [0.12, 0, 0.12],
      [-0.12, 0, 0.12],
      [-0.3, 0.3, -0.26],
      [0.3, 0.3, -0.26],
      [0.3, 0.3, 0.26],
      [-0.3, 0.3, 0.26],
    ],
    [
      [0, 1, 5, 4],
      [1, 2, 6, 5],
      [2, 3, 7, 6],
      [3, 0, 4, 7],
    ],
  )
    .haze((point) => [0.1, 0.6, 1, 0.28 - point.y * 0.75])
    .made({ doubleSided: true });
  // Here the haze comes after the turn, so it reads the direction a face has in the finished pose:
  // opacity is 0.75 for a face that looks straight up and 0.15 for one that looks down.
  const hologram = gear(0.13, lights.cyan)
    .turn(68, 20, 0)
    .at(0, 0.86, 0)
    .haze((_, normal) => [0.2, 0.8, 1, 0.45 + normal.y * 0.3])
    .made({ doubleSided: true });
  // The grid lines end 0.002 above the blue sheet, because surfaces at the same height would
  // flicker. On the front, the two gears reach 0.14 and 0.11 with centres about 0.238 apart, so
  // their teeth overlap and seem to mesh.
  return join(
    cabinet(navy, 0.48),
    box(1, 0.1, 0.92, 0.035).paint(white[3]).at(0, 0.52, 0),
    box(0.66, 0.02, 0.56, 0).glow('#2f7cf0').at(0, 0.57, 0),
    ...[-0.2, 0, 0.2].map((x) => box(0.012, 0.022, 0.56, 0).glow('#9fd4ff').at(x, 0.571, 0)),
    ...[-0.16, 0.04].map((z) => box(0.66, 0.022, 0.012, 0).glow('#9fd4ff').at(0, 0.571, z)),
    beam.at(0, 0.58, 0),
    hologram,
    gear(0.1, orange[2]).turn(90, 0, 0).at(-0.26, 0.24, 0.42),
    gear(0.07, yellow[2]).turn(90, 10, 0).at(-0.03, 0.3, 0.42),
    box(0.24, 0.16, 0.04, 0.012).paint(blue[2]).at(0.28, 0.26, 0.42),
  );
};

const chemistry = () => {
  const flask = (paint: Paint, x: number, z: number, scale: number) => {
    const glass = lathe(
      [
        [0.02, 0],
        [0.12, 0.02],
        [0.13, 0.09],
        [0.045, 0.22],
        [0.045, 0.32],
        [0.06, 0.33],
      ],
      9,
      60,
    )
      .paint(white[4])
      .glass(0.28);
    // The profile stays inside that of the glass at each height, 0.117 against 0.13 at y 0.09.
    // Widen it and the liquid breaks through the wall.
    const liquid = lathe(
      [
        [0.02, 0.012],
        [0.108, 0.025],
        [0.117, 0.09],
        [0.085, 0.145],
      ],
      9,
      60,
    ).paint(paint);
    // Scaling happens while the foot is still at y 0, so a flask of any size stands on the desk
    // top at 0.565.
    return join(liquid, glass).scale(scale).at(x, 0.565, z);
  };
  // Its points are places in the finished model: it starts inside the neck of the green flask,
  // whose rim is at 0.895, and ends inside the steel tank, whose body ends at 0.8. Move either one
  // and these points must follow.
  const pipe = tube(
    [
      [-0.3, 0.84, -0.2],
      [-0.26, 0.96, -0.2],
      [0, 0.97, -0.24],
      [0.22, 0.92, -0.26],
      [0.26, 0.78, -0.26],
    ],
    0.022,
    { sides: 6, steps: 10 },
  ).paint(orange[3]);
  return join(
    cabinet(white, 0.5),
    box(1, 0.07, 0.92, 0.025).paint(purple[2]).at(0, 0.53, 0),
    ...[-0.24, 0.24].map((x) => box(0.42, 0.3, 0.03, 0.012).paint(purple[3]).at(x, 0.27, 0.425)),
    flask(green[3], -0.3, -0.2, 1),
    flask(pink[2], 0.02, 0.14, 0.85),
    flask(yellow[2], -0.26, 0.2, 0.66),
    join(
      cylinder(0.11, 0.24, { sides: 9 }).paint(steel[2]).at(0, 0.12, 0),
      cylinder(0.085, 0.02, { sides: 9, bevel: 0 }).glow(lights.cyan).at(0, 0.245, 0),
    ).at(0.27, 0.56, -0.26),
    pipe,
    box(0.26, 0.1, 0.16, 0.02).paint(wood[3]).at(0.3, 0.61, 0.2),
    ...[0, 1, 2].map((i) =>
      capsule(0.028, 0.2, 6)
        .paint([red[2], cyan[2], yellow[2]][i])
        .at(0.22 + i * 0.08, 0.7, 0.2),
    ),
  );
};

const advanced = () => {
  const pillar = box(0.14, 0.84, 0.14, 0.03).fade(white[1], white[3]);
  const core = ball(0.13, 0.13, 0.13, 4).glow(lights.cyan).at(0, 0.56, 0);
  const halo = torus(0.2, 0.016, 14, 4).paint(lights.cyan).made({ kind: 'glow' });
  // The pillars run from 0.08 to 0.92 and so end inside both base and roof, which hides their
  // ends. The glowing band is 0.01 wider than the base, just enough to show as a line around it.
  // Both halos share the centre of the core at y 0.56 and differ in tilt.
  return join(
    box(0.96, 0.28, 0.96, 0.06).fade(navy[2], navy[3]).at(0, 0.15, 0),
    box(0.97, 0.04, 0.97, 0.01).glow(lights.cyan).at(0, 0.2, 0),
    cylinder(0.3, 0.06, { sides: 14 }).paint(steel[3]).at(0, 0.31, 0),
    ...[-0.39, 0.39].flatMap((x) => [-0.39, 0.39].map((z) => pillar.copy().at(x, 0.5, z))),
    box(0.98, 0.16, 0.98, 0.06).fade(white[2], white[4]).at(0, 0.9, 0),
    cylinder(0.2, 0.14, { top: 0.28, sides: 14 }).paint(orange[2]).at(0, 0.76, 0),
    core,
    halo.copy().turn(20, 0, 10).at(0, 0.56, 0),
    halo.turn(70, 30, 0).at(0, 0.56, 0),
  );
};

const furnace = () => {
  // Eight stones, 45 degrees apart, make a full ring, and i = 0 is the one at the front. The two
  // lower rows leave it out to open the fire hole, the top row keeps it, so 7 + 7 + 8 = 22 stones.
  // Rows rise by 0.22 with stones 0.23 high, so no gap opens between them, and each row is
  // narrower and closer in.
  const stones = [0, 1, 2].flatMap((row) =>
    Array.from({ length: 8 }, (_, i) => i)
      .filter((i) => row === 2 || i > 0)
      .map((i) =>
        box(0.36 - row * 0.03, 0.23, 0.16, 0.04)
          .paint(rock[1 + ((i * 3 + row * 2) % 3)])
          .at(0, 0.12 + row * 0.22, 0.38 - row * 0.035)
          .turn(0, i * 45, 0),
      ),
  );
  // Rows hold x, height, width and paint. `as const` keeps them as tuples, so each value has its
  // own type when the rows are taken apart.
  const fire = [
    [0, 0.3, 0.11, lights.orange],
    [-0.1, 0.22, 0.08, lights.red],
    [0.1, 0.24, 0.08, lights.warm],
  ] as const;
  // A flame is widest at 30% of its height: the first one goes from 0.066 at the foot to 0.11 at y
  // 0.09 and ends in a tip of 0.01 at y 0.3.
  return join(
    ...stones,
    cylinder(0.3, 0.6, { sides: 8, bevel: 0 }).paint('#2a1420').at(0, 0.32, -0.04),
    box(0.34, 0.1, 0.14, 0.03).paint(rock[3]).at(0, 0.5, 0.37),
    cylinder(0.34, 0.1, { top: 0.26, sides: 8 }).paint(rock[2]).at(0, 0.7, 0),
    cylinder(0.13, 0.26, { top: 0.11, sides: 8 }).fade(steel[0], steel[2]).at(0, 0.86, -0.06),
    cylinder(0.15, 0.05, { sides: 8, bevel: 0.01 }).paint(orange[1]).at(0, 0.97, -0.06),
    ...fire.map(([x, height, width, paint]) =>
      lathe(
        [
          [width * 0.6, 0],
          [width, height * 0.3],
          [0.01, height],
        ],
        6,
      )
        .glow(paint)
        .at(x, 0.06, 0.3),
    ),
    ...[-0.12, 0.1].map((x, i) =>
      cylinder(0.045, 0.3, { sides: 6, bevel: 0.01 })
        .turn(0, 0, 90)
        .turn(0, i * 30 - 10, 0)
        .paint(wood[1])
        .at(x * 0.5, 0.06, 0.4),
    ),
  );
};

const kiln = () => {
  const dome = lathe(
    [
      [0.47, 0],
      [0.48, 0.3],
      [0.42, 0.52],
      [0.27, 0.7],
      [0.14, 0.76],
    ],
    10,
    30,
  ).fade('#a8563c', '#e59a66');
  const arch = torus(0.2, 0.06, 14, 5).turn(90, 0, 0).paint('#f1c08c').at(0, 0.24, 0.42);
  // The two bands follow the curve of the dome, which is about 0.475 wide at y 0.14 and 0.464 at y
  // 0.36, hence the 0.01 taken off the upper one. The glowing disc of 0.17 is larger than the 0.14
  // opening of the arch, so its edge is hidden in the brick.
  return join(
    dome,
    ...[0.14, 0.36].map((y) =>
      torus(0.475 - (y > 0.3 ? 0.01 : 0), 0.025, 10, 4)
        .paint('#8c4632')
        .at(0, y, 0),
    ),
    arch,
    cylinder(0.17, 0.1, { sides: 12, bevel: 0 }).turn(90, 0, 0).glow('#ff8a32').at(0, 0.24, 0.44),
    cylinder(0.1, 0.04, { sides: 10, bevel: 0 }).turn(90, 0, 0).glow('#ffe08a').at(0, 0.2, 0.485),
    cylinder(0.16, 0.18, { top: 0.13, sides: 8 }).paint(rock[2]).at(0, 0.84, 0),
    cylinder(0.18, 0.05, { sides: 8, bevel: 0.012 }).paint(rock[4]).at(0, 0.94, 0),
    box(0.46, 0.06, 0.14, 0.02).paint(rock[3]).at(0, 0.03, 0.43),
  );
};

const smelter = () => {
  const frame = box(0.1, 0.78, 0.14, 0.025).fade(orange[1], orange[2]);
  // The last point turns back in from 0.41 to 0.33 and gives the rim its thickness.
  const pot = lathe(
    [
      [0.18, 0.2],
      [0.34, 0.32],
      [0.37, 0.66],
      [0.41, 0.7],
      [0.41, 0.76],
      [0.33, 0.76],
    ],
    12,
    35,
  ).fade(steel[0], steel[2]);
  // The molten disc has a radius of 0.335, a little more than the mouth of the pot, so no gap
  // shows at the edge. The yellow pins reach from the pot into the frame on both sides and seem to
  // carry it.
  return join(
    box(0.96, 0.14, 0.9, 0.04).paint(navy[2]).at(0, 0.07, 0),
    cylinder(0.24, 0.1, { sides: 10, bevel: 0 }).glow(lights.orange).at(0, 0.17, 0),
    ...[-0.43, 0.43].map((x) => frame.copy().at(x, 0.5, 0)),
    ...[-0.4, 0.4].map((x) => cylinder(0.09, 0.12, { sides: 8 }).turn(0, 0, 90).paint(yellow[2]).at(x, 0.56, 0)),
    pot,
    cylinder(0.335, 0.03, { sides: 12, bevel: 0 }).glow('#ffb03a').at(0, 0.755, 0),
    cylinder(0.2, 0.02, { sides: 10, bevel: 0 }).glow('#ffe79a').at(0.04, 0.765, 0.03),
    box(0.18, 0.07, 0.14, 0.015).paint(steel[2]).at(0, 0.73, 0.41),
    box(0.1, 0.26, 0.03, 0).glow('#ffb03a').at(0, 0.62, 0.485),
    box(0.3, 0.1, 0.14, 0.02).paint(rock[1]).at(0, 0.19, 0.4),
    box(0.22, 0.03, 0.08, 0).glow('#ffd070').at(0, 0.24, 0.4),
  );
};

/** Where things are made. */
export const prefabs = buildings({
  Tooltable: bench,
  Toolplatform: toolAssembly,
  Blueprint_workbench: machineAssembly,
  Chemicalworkbench: chemistry,
  Advanced: advanced,
  Furnace: furnace,
  Grottoes: kiln,
  Bilu_wood: smelter,
});
