/*
 * Builds the guns, each a named root node that carries `LEVEL` and holds the grip, the body and
 * the barrel, with the front towards -z. Barrels and rings are laid out around one line along z,
 * and whatever sits on that line repeats its height, so a change of height touches several parts.
 * `muzzle` adds an empty `Point` node that marks where shots begin; the laser cannon has none and
 * puts its own origin there instead. Both gravity guns come from one builder that takes colours
 * and size.
 */
import {
  ball,
  box,
  cylinder,
  join,
  lathe,
  lights,
  type ModelNode,
  node,
  type Paint,
  palette,
  plate,
  torus,
  tube,
} from '../kit';
import { barrel, gunGrip } from './parts';

/** The fist leans forward a little; guns point straight ahead. */
export const LEVEL = { turn: [11, 0, 0] } as const;

/** The end of the barrel. `full` undoes the hand's half size for effects that reach into the world. */
function muzzle(y: number, z: number, full = false): ModelNode {
  // Holds no shape, only a place and a scale. `y` should match the height of the gun's barrel, and
  // `z` is negative, as the front is -z.
  return node('Point', { at: [0, y, z], scale: full ? 2 : 1 });
}

export function pistol(): ModelNode {
  // The second barrel is a collar: wider, and ending at -0.56, 0.02 past the first. The point lies
  // 0.04 beyond that. The glowing box is 0.14 wide in a body of 0.13, so it shows 0.005 on either
  // side.
  return node(
    'Weapon08',
    LEVEL,
    gunGrip(palette.wood[1]),
    box(0.13, 0.16, 0.5, 0.035).at(0, 0.2, -0.12).fade('#b5562a', '#f0945a'),
    box(0.09, 0.06, 0.44, 0.02).at(0, 0.29, -0.12).paint(palette.steel[1]),
    barrel(0.05, -0.34, -0.54, { sides: 8 }).at(0, 0.22, 0).paint(palette.steel[2]),
    barrel(0.066, -0.46, -0.56, { sides: 8 }).at(0, 0.22, 0).paint(palette.steel[0]),
    box(0.14, 0.05, 0.1, 0.012).at(0, 0.21, 0).glow(lights.warm),
    box(0.03, 0.05, 0.05, 0.008).at(0, 0.33, -0.3).paint(palette.orange[2]),
    box(0.025, 0.045, 0.04, 0.006).at(0.03, 0.335, 0.06).paint(palette.steel[0]).mirrored(),
    muzzle(0.22, -0.6),
  );
}

export function shockRifle(): ModelNode {
  // A torus circles the y axis until it is turned, here to circle the barrel. The smallest ring
  // still leaves 0.08 - 0.026 = 0.054 inside, just more than the barrel's 0.05.
  const ring = (z: number, radius: number) => torus(radius, 0.026, 12, 5).turn(90, 0, 0).at(0, 0.24, z);
  // The lathe's profile runs outwards and then back inside, which makes a hollow bell. Turned by
  // -90, its height points forward: from -0.7 to -0.81, with the point at -0.84.
  return node(
    'Chonjiqiang',
    LEVEL,
    gunGrip(palette.navy[1]),
    box(0.17, 0.2, 0.44, 0.05).at(0, 0.22, 0).fade(palette.blue[1], palette.blue[3]),
    box(0.1, 0.07, 0.3, 0.025).at(0, 0.34, 0.01).paint(palette.white[3]),
    box(0.11, 0.15, 0.18, 0.04).at(0, 0.19, 0.28).paint(palette.white[2]),
    barrel(0.05, -0.2, -0.72, { sides: 8 }).at(0, 0.24, 0).paint(palette.steel[2]),
    join(ring(-0.34, 0.1), ring(-0.48, 0.09), ring(-0.62, 0.08)).glow(lights.cyan),
    join(box(0.03, 0.05, 0.44, 0.01).at(0.1, 0.24, -0.44), box(0.03, 0.05, 0.44, 0.01).at(-0.1, 0.24, -0.44)).paint(
      palette.white[3],
    ),
    lathe(
      [
        [0.05, 0],
        [0.1, 0.1],
        [0.085, 0.11],
        [0.04, 0.03],
      ],
      10,
    )
      .turn(-90, 0, 0)
      .at(0, 0.24, -0.7)
      .paint(palette.blue[1]),
    box(0.04, 0.03, 0.16, 0.01).at(0, 0.385, 0.02).glow(lights.cyan),
    muzzle(0.24, -0.84),
  );
}

export function rapidGun(): ModelNode {
  // One barrel, 0.056 off the axis. Its copies turn around the origin, so the bundle must be
  // complete before it is lifted to y 0.23; lifted first, the barrels would swing around the hand.
  const barrels = barrel(0.026, -0.24, -0.74, { sides: 6, bevel: 0 }).at(0, 0.056, 0);
  // The collars have to enclose the whole bundle, which reaches 0.056 + 0.026 = 0.082 from its
  // axis; theirs is a radius of 0.105.
  return node(
    'Weapon07',
    LEVEL,
    gunGrip(palette.black[2]),
    box(0.19, 0.22, 0.42, 0.05).at(0, 0.22, -0.02).fade(palette.black[2], palette.black[4]),
    box(0.2, 0.05, 0.34, 0.018).at(0, 0.2, -0.02).paint(palette.red[2]),
    join(...[0, 90, 180, 270].map((angle) => barrels.copy().turn(0, 0, angle)))
      .at(0, 0.23, 0)
      .paint(palette.steel[3]),
    barrel(0.105, -0.3, -0.36, { sides: 10 }).at(0, 0.23, 0).paint(palette.red[1]),
    barrel(0.105, -0.62, -0.69, { sides: 10 }).at(0, 0.23, 0).paint(palette.red[1]),
    // The blood diamond that feeds it sits on top.
    lathe(
      [
        [0, -0.08],
        [0.062, 0.01],
        [0.04, 0.06],
        [0, 0.075],
      ],
      6,
      20,
    )
      .at(0, 0.4, 0.02)
      .glow(lights.red),
    torus(0.07, 0.018, 8, 4).at(0, 0.345, 0.02).paint(palette.yellow[2]),
    cylinder(0.1, 0.13, { sides: 10 }).turn(0, 0, 90).at(-0.13, 0.16, -0.04).paint(palette.red[1]),
    muzzle(0.23, -0.78),
  );
}

/** Three claws hold a piece of bent space. */
function gravityGun(name: string, body: readonly Paint[], light: Paint, size: number): ModelNode {
  // Leaves the axis, runs along it and closes in again at the tip, with one radius for each point.
  // It is drawn around y 0, so that the copies can be turned by thirds before they are lifted to
  // 0.24.
  const claw = tube(
    [
      [0, 0.07, -0.24],
      [0, 0.17, -0.38],
      [0, 0.17, -0.54],
      [0, 0.09, -0.66],
    ],
    [0.035, 0.036, 0.03, 0.014],
    { sides: 6, steps: 6 },
  );
  // `body` needs at least four shades, as 1 and 3 are used. The point lies between the claws, next
  // to the ball at -0.48, and not at their tips at -0.66.
  return node(
    name,
    LEVEL,
    gunGrip(palette.navy[1]),
    box(0.18, 0.19, 0.32, 0.055).at(0, 0.22, 0.02).fade(body[1], body[3]),
    box(0.1, 0.05, 0.24, 0.018).at(0, 0.33, 0.02).paint(palette.white[3]),
    barrel(0.12, -0.13, -0.22, { sides: 12 }).at(0, 0.24, 0).paint(palette.white[2]),
    barrel(0.085, -0.2, -0.28, { sides: 12 }).at(0, 0.24, 0).paint(palette.navy[1]),
    join(...[0, 120, 240].map((angle) => claw.copy().turn(0, 0, angle)))
      .at(0, 0.24, 0)
      .fade(body[3], body[1], 'z'),
    ball(0.075 * size)
      .at(0, 0.24, -0.48)
      .glow(light),
    torus(0.115 * size, 0.012, 14, 4)
      .turn(70, 0, 20)
      .at(0, 0.24, -0.48)
      .glow('#ffffff'),
    join(
      barrel(0.045, 0.12, 0.24, { sides: 8 }).at(0.06, 0.22, 0),
      barrel(0.045, 0.12, 0.24, { sides: 8 }).at(-0.06, 0.22, 0),
    ).paint(palette.navy[2]),
    join(
      barrel(0.03, 0.2, 0.255, { sides: 8 }).at(0.06, 0.22, 0),
      barrel(0.03, 0.2, 0.255, { sides: 8 }).at(-0.06, 0.22, 0),
    ).glow(light),
    muzzle(0.24, -0.5, true),
  );
}

/**
 * `size` changes only the ball and its ring. At 1.25 the ball's radius grows from 0.075 to about
 * 0.094, still within the claws, whose inner side is about 0.134 from the axis.
 */
export const smallGravityGun = () => gravityGun('Weapon14', palette.cyan, lights.cyan, 1);
export const blackHoleGun = () => gravityGun('Weapon13', palette.purple, '#b46bff', 1.25);

export function flamethrower(): ModelNode {
  // The parts meet by their numbers: the hose starts 0.01 inside the tank's front end and comes
  // down at z -0.3, where the thin pipe begins. That pipe ends at -0.68, right at the little
  // flame. The black bands are 0.004 wider than the tank, to lie around it.
  return node(
    'Pneghuo',
    LEVEL,
    gunGrip(palette.black[2]),
    box(0.15, 0.17, 0.4, 0.045).at(0, 0.2, -0.02).fade(palette.red[1], palette.red[3]),
    cylinder(0.1, 0.34, { sides: 10, bevel: 0.04 }).turn(90, 0, 0).at(0, 0.37, 0.03).paint(palette.yellow[2]),
    join(barrel(0.104, 0.1, 0.06, { sides: 10, bevel: 0 }), barrel(0.104, -0.01, -0.05, { sides: 10, bevel: 0 }))
      .at(0, 0.37, 0.02)
      .paint(palette.black[2]),
    tube(
      [
        [0, 0.37, -0.13],
        [0, 0.38, -0.24],
        [0, 0.28, -0.3],
      ],
      0.022,
      { sides: 6 },
    ).paint(palette.black[3]),
    barrel(0.045, -0.2, -0.62, { sides: 8 }).at(0, 0.21, 0).paint(palette.steel[2]),
    lathe(
      [
        [0.05, 0],
        [0.06, 0.06],
        [0.1, 0.16],
        [0.085, 0.16],
        [0.04, 0.04],
      ],
      10,
    )
      .turn(-90, 0, 0)
      .at(0, 0.21, -0.58)
      .paint(palette.black[3]),
    plate(
      [
        [-0.02, 0],
        [0.02, 0],
        [0.026, 0.05],
        [0, 0.13],
        [-0.026, 0.05],
      ],
      0.03,
      0.01,
    )
      .at(0, 0.31, -0.68)
      .glow(lights.orange),
    barrel(0.014, -0.3, -0.68, { sides: 5, bevel: 0 }).at(0, 0.3, 0).paint(palette.orange[1]),
    muzzle(0.21, -0.76, true),
  );
}

export function laserCannon(): ModelNode {
  const rail = box(0.05, 0.07, 0.62, 0.018).at(0.1, 0.24, -0.42);
  // Shifts everything so that the barrel's end, at y 0.24 and z -0.74, falls on the origin. The
  // root's `at` takes this back for the hand: turned by 11 degrees, [0, -0.24, 0.74] becomes about
  // [0, -0.377, 0.68], and the two cancel out. Change the angle in `LEVEL` or this offset, and the
  // root's `at` has to be worked out again, or the grip leaves the fist.
  const body = node(
    'Body',
    { at: [0, -0.24, 0.74] },
    gunGrip(palette.navy[1]),
    box(0.22, 0.24, 0.42, 0.06).at(0, 0.23, 0.02).fade(palette.white[1], palette.white[4]),
    box(0.23, 0.05, 0.3, 0.018).at(0, 0.2, 0.02).paint(palette.green[1]),
    rail.fade(palette.white[2], palette.white[4]).mirrored(),
    barrel(0.05, -0.18, -0.66, { sides: 8 }).at(0, 0.24, 0).glow('#a8ff9e'),
    join(
      torus(0.1, 0.024, 12, 5).turn(90, 0, 0).at(0, 0.24, -0.3),
      torus(0.1, 0.024, 12, 5).turn(90, 0, 0).at(0, 0.24, -0.56),
    ).paint(palette.green[1]),
    ball(0.07, 0.07, 0.05).at(0, 0.24, -0.7).glow('#e2ffdc'),
    cylinder(0.075, 0.06, { sides: 10 }).at(0, 0.37, 0.05).paint(palette.green[1]),
    cylinder(0.05, 0.08, { sides: 10 }).at(0, 0.375, 0.05).glow('#a8ff9e'),
    box(0.06, 0.05, 0.05, 0.012).at(0, 0.3, 0.235).glow(lights.warm),
  );
  // Its bolts leave from its origin: that is the end of the barrel.
  return node('Jiguang', { ...LEVEL, at: [0, 0.377, -0.68] }, body);
}
