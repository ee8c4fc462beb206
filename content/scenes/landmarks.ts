/*
 * Builds the tall models for the tiles that maze() finds marked L, each joined from kit primitives
 * into a single Shape. A landmark is a function without arguments, so every such tile gets a fresh
 * shape, which maze() may then warp to keep it out of the paths and set down at floor height.
 * Heights here count from that floor at 0, and several models begin a little below it so that no
 * gap shows at the foot. The order of calls matters: turn before at tilts a part about its own
 * middle, while turn after at swings it around the model's axis.
 */
import { crystal, rock } from '../models/buildings/rock';
import { ball, box, cylinder, join, lathe, lights, type Paint, palette, type Shape, torus, tube } from '../models/kit';

/**
 * Each colour is a list of shades. Some models pick single ones by index and others hand the whole
 * list to rock or crystal. The highest picks set how long a list must be: lime is read up to index
 * 4, steel, white and purple up to 3. A shorter list would pass undefined on as a paint. Some
 * picks are reckoned: in the reactor the upper rings take steel[1 + i], so the ones at 5.4, 6.8
 * and 9.4 get shades 1, 2 and 3 while their radius goes from 1.9 to 1.7 and 1.5.
 */
const { steel, navy, orange, wood, white, red, yellow, purple, cyan, lime, green } = palette;

/** What towers over a ruin, so that people know where they are. They stand on the floor, inside a wall. */

/** It went out long ago; its rings have not got cold. */
export const reactor = (): Shape =>
  join(
    cylinder(1.5, 10, { top: 1.1, sides: 10 }).fade(navy[0], steel[1]).at(0, 5, 0),
    ...[4.6, 6.1, 8.2].map((y) => cylinder(1.5, 0.5, { sides: 10 }).glow(lights.cyan).at(0, y, 0)),
    ...[5.4, 6.8, 9.4].map((y, i) =>
      torus(1.9 - i * 0.2, 0.24, 14, 5)
        .paint(steel[1 + i])
        .at(0, y, 0),
    ),
    ball(1.2, 1, 1.2, 3).fade(steel[0], steel[3]).at(0, 10.2, 0),
    ...[30, 150, 270].map((yaw) => box(0.3, 6, 0.5, 0.05).paint(orange[1]).at(0, 5, 1.75).turn(0, yaw, 0)),
  );

/** A mast whose lamp still calls ships in. */
export const beacon = (): Shape =>
  join(
    cylinder(0.5, 9, { top: 0.25, sides: 8 }).fade(white[0], white[3]).at(0, 4.5, 0),
    ...[5, 6.6].map((y) => cylinder(0.5, 0.5, { top: 0.45, sides: 8 }).paint(orange[2]).at(0, y, 0)),
    ball(0.7, 0.7, 0.7, 3).glow(lights.warm).at(0, 9.3, 0),
    ...[0, 90].map((yaw) => torus(1.2, 0.09, 14, 4).paint(orange[2]).turn(90, yaw, 0).at(0, 9.3, 0)),
  );

/** It came from the sky, and is still warm. */
export const meteor = (): Shape =>
  join(
    rock([4.2, 9, 3.8], ['#1c1024', '#38203c', '#5c3450', '#8a5464'], 4).turn(14, 20, -16).at(0, -1, 0),
    ...[
      [0.3, 0.2, 1],
      [-0.5, 0.9, 0.4],
      [0.7, 0.7, -0.3],
      [-0.2, 1, -0.8],
    ].map(([x, y, z], i) =>
      crystal([x * 1.4, 4.6 + i * 0.6, z * 1.2], [x, y, z], 0.42, 3.4 - i * 0.3, purple).made({
        emissive: [0.3, 0.12, 0.45],
      }),
    ),
  );

/** The mother of the wood. */
export const greatTree = (): Shape =>
  join(
    tube(
      [
        [0, -0.4, 0],
        [0.4, 4, 0.2],
        [-0.3, 8, 0],
        [0.2, 12, 0.2],
      ],
      [1.7, 1.1, 0.9, 0.5],
      { sides: 8, steps: 6 },
    ).fade('#5d4238', '#b08868'),
    ...[
      [0, 13, 0, 6],
      [2.6, 11, 1, 4.2],
      [-2.6, 11.4, -0.8, 4.4],
      [0.4, 10.8, -2.6, 3.8],
      [-0.6, 10.6, 2.6, 3.6],
    ].map(([x, y, z, size], i) =>
      rock([size, size * 0.7, size], [green[0], green[2], lime[2], lime[4]], i + 3)
        .made({ emissive: [0.04, 0.1, 0.02] })
        .at(x, y - size * 0.35, z),
    ),
    ...[0, 1, 2, 3, 4].map((i) =>
      ball(0.3, 0.36, 0.3, 2)
        .glow(lights.warm)
        .at(Math.cos(i * 1.3) * 2.6, 9.2 - (i % 2) * 0.8, Math.sin(i * 1.3) * 2.6),
    ),
  );

/** Over the shaft, its wheel stands still. */
export const headframe = (): Shape =>
  join(
    ...[45, 135, 225, 315].map((yaw) =>
      box(0.4, 10.4, 0.4, 0.05).fade(wood[0], wood[2]).turn(-11, 0, 0).at(0, 5, 2.4).turn(0, yaw, 0),
    ),
    ...[4.6, 7].flatMap((y, i) =>
      [0, 90, 180, 270].map((yaw) =>
        box(3.6 - i * 1, 0.28, 0.28, 0.04)
          .paint(wood[2])
          .at(0, y, 1.75 - i * 0.5)
          .turn(0, yaw, 0),
      ),
    ),
    torus(1.5, 0.18, 14, 5).turn(90, 0, 0).paint(steel[2]).at(0, 10.6, 0),
    ...[0, 60, 120].map((roll) => box(2.9, 0.14, 0.14, 0).turn(0, 0, roll).paint(steel[1]).at(0, 10.6, 0)),
    ...[-1.3, 1.3].map((x) => box(0.5, 0.7, 0.5, 0.06).glow(lights.warm).at(x, 6.4, 1.5)),
  );

/**
 * Takes its colours and glow first and gives back the function that builds, so that the result
 * fits where maze() expects a landmark without arguments. Nothing is built until that inner
 * function is called. The outer crystals lean away from the middle one, as the signs show: the one
 * at x = 1 points to 0.35, the one at -1 to -0.3, the one at z = -0.9 to -0.4. The glow is set
 * after the join, so all four share it, and it is bluest: a light of 0.5 gives [0.25, 0.4, 0.5],
 * and 0 gives none.
 */
export const spires = (paint: readonly Paint[], light: number) => (): Shape =>
  join(
    crystal([0, -0.3, 0], [0.05, 1, 0.08], 1.3, 14, paint),
    crystal([1, -0.3, 0.4], [0.35, 1, 0.1], 0.9, 9.5, paint),
    crystal([-1, -0.3, 0.2], [-0.3, 1, 0.25], 0.95, 10.5, paint),
    crystal([0, -0.3, -0.9], [0.1, 1, -0.4], 0.8, 8, paint),
  ).made({ emissive: [light * 0.5, light * 0.8, light] });

/** All that shines, and on top what shines most. */
export const treasure = (): Shape =>
  join(
    rock([6, 8.4, 4.4], yellow, 4).at(0, -2.2, 0.5),
    rock([3.6, 2.6, 3], yellow, 7).at(0.5, 5.6, 0),
    crystal([0.4, 7.6, 0], [0.1, 1, 0.1], 0.8, 4, cyan).made({ emissive: [0.1, 0.4, 0.45] }),
    crystal([-1.4, 5.4, 0.6], [-0.5, 1, 0.5], 0.4, 2.4, purple).made({ emissive: [0.2, 0.1, 0.35] }),
    crystal([2, 4.8, 0.6], [0.6, 1, 0.3], 0.4, 2.2, red).made({ emissive: [0.35, 0.08, 0.1] }),
    torus(1.1, 0.2, 14, 5).turn(70, 0, 24).paint(yellow[3]).at(-1.6, 6.2, 1.4),
  );

/** Heard all over the nest. */
export const greatDrum = (): Shape =>
  join(
    ...[45, 135, 225, 315].map((yaw) =>
      box(0.5, 7, 0.5, 0.06).fade(purple[0], purple[2]).turn(-8, 0, 0).at(0, 3.4, 2.2).turn(0, yaw, 0),
    ),
    cylinder(2.2, 2.6, { top: 2.7, sides: 12 }).fade(purple[1], palette.pink[1]).at(0, 7.6, 0),
    cylinder(2.5, 0.24, { sides: 12 }).glow(lights.cyan).at(0, 8.96, 0),
    ...[6.5, 8.7].map((y, i) =>
      torus(2.36 + i * 0.34, 0.16, 14, 4)
        .paint(orange[2])
        .at(0, y, 0),
    ),
  );

/** The fire has to get out somewhere. */
export const volcano = (): Shape =>
  join(
    lathe(
      [
        [3.7, -0.1],
        [3, 3],
        [1.9, 7],
        [1.5, 9],
        [0.8, 8.4],
      ],
      10,
      20,
    ).fade('#2c2034', '#6c5460'),
    cylinder(1.1, 0.3, { sides: 8 }).glow('#ffd04a').at(0, 8.5, 0),
    ...[20, 130, 250].map((yaw, i) =>
      tube(
        [
          [0, 9, 1.5],
          [0.3, 7, 1.96],
          [-0.3, 4, 2.8],
          [0, -0.1, 3.7],
        ],
        [0.2, 0.34, 0.3, 0.5],
        { sides: 5, steps: 5 },
      )
        .glow(i === 1 ? '#ff8a1c' : '#f04a10')
        .turn(0, yaw, 0),
    ),
  );

/** Somebody still lights it for those who are lost. */
export const lighthouse = (): Shape =>
  join(
    cylinder(1.3, 8, { top: 0.85, sides: 10 }).fade('#d490b4', '#fff1ec').at(0, 4, 0),
    ...[4.6, 6.4].map((y, i) =>
      cylinder(1.2 - i * 0.14, 0.7, { top: 1.12 - i * 0.14, sides: 10 })
        .paint(purple[2])
        .at(0, y, 0),
    ),
    cylinder(1.3, 0.24, { sides: 10 }).paint(purple[1]).at(0, 8.1, 0),
    cylinder(0.72, 1.3, { sides: 8 }).glow(lights.warm).at(0, 8.9, 0),
    cylinder(1.2, 0.9, { top: 0.08, sides: 10 }).fade(purple[1], purple[3]).at(0, 10, 0),
  );
