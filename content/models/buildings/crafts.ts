import { box, cylinder, join, lathe, lights, palette, plate, torus } from '../kit';
import { buildings } from './building';
import { cabinet, table } from './furniture';

const { wood, steel, white, orange, navy, blue, cyan, red, yellow, green, purple, pink } = palette;

const loom = () => {
  const colors = [pink[2], yellow[2], cyan[2], purple[2], orange[2], green[2], pink[3], blue[2]];
  const post = box(0.1, 0.92, 0.12, 0.02).paint(wood[2]);
  const roll = cylinder(0.08, 0.84, { sides: 9 }).turn(0, 0, 90);
  return join(
    ...[-0.43, 0.43].flatMap((x) => [
      post.copy().at(x, 0.46, -0.22),
      box(0.1, 0.1, 0.86, 0.02).paint(wood[1]).at(x, 0.05, 0),
      box(0.1, 0.46, 0.1, 0.02).paint(wood[2]).at(x, 0.25, 0.34),
    ]),
    roll.copy().paint(wood[3]).at(0, 0.88, -0.22),
    roll.copy().paint(pink[2]).at(0, 0.42, 0.34),
    ...colors.map((paint, i) =>
      box(0.075, 0.03, 0.74, 0.006)
        .paint(paint)
        .turn(38, 0, 0)
        .at(-0.31 + i * 0.088, 0.66, 0.07),
    ),
    box(0.84, 0.07, 0.07, 0.015).paint(wood[4]).at(0, 0.74, 0.03),
    plate(
      [
        [-0.16, 0],
        [0, 0.045],
        [0.16, 0],
        [0, -0.045],
      ],
      0.06,
      0.012,
    )
      .turn(-128, 0, 0)
      .paint(orange[2])
      .at(0.06, 0.62, 0.2),
    box(0.7, 0.3, 0.03, 0.01).fade(pink[1], pink[3]).at(0, 0.25, 0.4),
  );
};

const sewing = () => {
  const arm = plate(
    [
      [-0.3, 0],
      [-0.3, 0.36],
      [-0.22, 0.42],
      [0.26, 0.42],
      [0.32, 0.36],
      [0.32, 0.16],
      [0.2, 0.16],
      [0.2, 0.27],
      [-0.1, 0.27],
      [-0.1, 0],
    ],
    0.16,
    0.03,
  ).fade(cyan[1], cyan[3]);
  return join(
    table({ top: white[3], legs: steel[1], height: 0.5 }),
    box(0.7, 0.05, 0.26, 0.015).paint(navy[2]).at(0.02, 0.525, 0),
    arm.at(0, 0.55, 0),
    cylinder(0.012, 0.12, { sides: 5, bevel: 0 }).paint(steel[4]).at(0.26, 0.65, 0),
    cylinder(0.1, 0.06, { sides: 10 }).turn(0, 0, 90).paint(orange[2]).at(-0.34, 0.82, 0),
    cylinder(0.045, 0.1, { sides: 8, bevel: 0.01 }).paint(red[2]).at(-0.1, 1.0, 0).at(0, 0, 0),
    box(0.36, 0.035, 0.34, 0.012).paint(red[3]).at(0.22, 0.565, 0.16),
    box(0.24, 0.2, 0.02, 0.006).paint(red[2]).at(0.22, 0.42, 0.455),
    ...[0, 1, 2].map((i) =>
      cylinder(0.05, 0.09, { sides: 8, bevel: 0.01 })
        .paint([yellow[2], green[2], purple[2]][i])
        .at(-0.36 + i * 0.11, 0.56, 0.32),
    ),
  );
};

const sawmill = () => {
  const teeth = Array.from({ length: 32 }, (_, i): [number, number] => {
    const angle = (i / 32) * Math.PI * 2;
    const radius = i % 2 ? 0.3 : 0.25;
    return [Math.cos(angle) * radius, Math.sin(angle) * radius];
  });
  const blade = join(
    plate(teeth, 0.03, 0.004).paint(white[3]),
    cylinder(0.09, 0.06, { sides: 8 }).turn(90, 0, 0).paint(orange[2]),
  );
  const trunk = join(
    cylinder(0.13, 0.62, { sides: 9, bevel: 0.01 }).paint('#8d6049'),
    cylinder(0.105, 0.64, { sides: 9, bevel: 0 }).paint(wood[4]),
  );
  return join(
    table({ top: orange[2], legs: navy[2], height: 0.48, thick: 0.1 }),
    box(0.92, 0.03, 0.8, 0.01).paint(steel[3]).at(0, 0.485, 0),
    blade.turn(0, 90, 0).at(0.1, 0.56, -0.06),
    trunk.turn(0, 0, 90).at(0.0, 0.63, 0).turn(0, 90, 0).at(-0.22, 0, 0),
    box(0.3, 0.18, 0.24, 0.03).paint(navy[3]).at(0.3, 0.58, 0.24),
    cylinder(0.05, 0.03, { sides: 8, bevel: 0.008 }).turn(90, 0, 0).paint(red[2]).at(0.3, 0.6, 0.375),
    ...[-0.2, 0.06, 0.26].map((x, i) =>
      box(0.09, 0.04, 0.12, 0.008)
        .paint(wood[4])
        .turn(0, i * 50, 0)
        .at(x, 0.03, 0.42 - i * 0.02),
    ),
  );
};

const turningLathe = () => {
  const chuck = join(
    cylinder(0.17, 0.1, { sides: 12 }).paint(steel[2]),
    box(0.07, 0.06, 0.1, 0.015).paint(steel[4]).at(0, 0.07, 0.09).ring(3),
  ).turn(0, 0, -90);
  const work = lathe(
    [
      [0.03, 0],
      [0.05, 0.02],
      [0.05, 0.1],
      [0.085, 0.14],
      [0.085, 0.22],
      [0.045, 0.27],
      [0.07, 0.36],
      [0.03, 0.4],
    ],
    10,
  )
    .paint(yellow[3])
    .turn(0, 0, -90);
  return join(
    cabinet(blue, 0.42),
    box(1, 0.08, 0.6, 0.02).paint(steel[1]).at(0, 0.45, 0),
    ...[-0.14, 0.14].map((z) => box(0.96, 0.05, 0.07, 0.012).paint(steel[4]).at(0, 0.51, z)),
    box(0.28, 0.46, 0.52, 0.05).fade(blue[2], blue[3]).at(-0.34, 0.72, 0),
    box(0.16, 0.1, 0.02, 0.005).glow(lights.green).at(-0.34, 0.82, 0.262),
    ...[0, 1].map((i) =>
      cylinder(0.026, 0.03, { sides: 7, bevel: 0.006 })
        .turn(90, 0, 0)
        .paint([red[2], yellow[2]][i])
        .at(-0.38 + i * 0.08, 0.68, 0.27),
    ),
    chuck.at(-0.16, 0.72, 0),
    work.at(-0.1, 0.72, 0),
    box(0.16, 0.28, 0.26, 0.03).paint(blue[2]).at(0.38, 0.64, 0),
    cylinder(0.045, 0.12, { top: 0.01, sides: 7, bevel: 0 }).turn(0, 0, 90).paint(steel[4]).at(0.27, 0.72, 0),
    box(0.14, 0.12, 0.2, 0.02).paint(orange[2]).at(0.08, 0.56, 0.16),
    torus(0.07, 0.015, 10, 5).turn(90, 0, 0).paint(white[3]).at(0.08, 0.5, 0.36),
  );
};

/** What works cloth, wood and metal. */
export const prefabs = buildings({
  Loom: loom,
  Sewing: sewing,
  Sawmill: sawmill,
  Lathe: turningLathe,
});
