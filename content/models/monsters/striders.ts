/*
 * Builds three shooting monsters that share one skeleton layout and one set of clips. Each builder
 * fixes a StriderFrame, hands it to striderBones and birdLegs, and reuses its points to place body
 * and wing shapes, so that skin and bones line up. Those shapes are modelled round the origin,
 * moved into place with at and then bound to a bone. The monster call takes them together with the
 * animate callback, the muzzle and the collider.
 */
import {
  ball,
  cylinder,
  join,
  lathe,
  lights,
  type ModelNode,
  type Paint,
  palette,
  plate,
  type Shape,
  torus,
  tube,
} from '../kit';
import { crystal, eye, horn, tooth } from './features';
import { monster } from './monster';
import { birdLegs, type StriderFrame, striderBones } from './strider';
import { animateStrider } from './striderClips';

const BRASS = ['#7d4a12', '#b5761d', '#e8a832', '#ffcf66', '#ffe9ad'] as const;
/**
 * Runs from dark to light, as the fades expect. It also serves birdLegs as leg paint, which reads
 * indices 1 and 2.
 */
const BONE = ['#8f7f6a', '#bfae93', '#e6d9bd', '#f5ecd8', '#fffaf0'] as const;

/** A small wing of a few feathers, spread to the left. */
function featherWing(paint: readonly Paint[], size: number): Shape {
  // The outline starts at x 0, the edge that joins the body, so placing it at the wing joint makes
  // the feathers flap about their root. At size 0.9 the farthest feather reaches 0.34 * 0.9 =
  // 0.306.
  return plate(
    [
      [0, 0.1],
      [0.14, 0.13],
      [0.34, 0.08],
      [0.27, 0],
      [0.3, -0.08],
      [0.19, -0.09],
      [0.18, -0.18],
      [0.06, -0.13],
      [0, -0.08],
    ],
    0.05,
    0.014,
  )
    .fade(paint[1], paint[3], 'x')
    .scale(size);
}

/**
 * The keys become the names of the .glb files, and steps.ts finds this module by the literal text
 * of this export, so keep its wording. The values are functions, so no model is built until one is
 * called.
 */
export const prefabs: Record<string, () => ModelNode> = {
  // One eye, two legs and a bell that shoots.
  Monster10: () => {
    // The knee lies behind both hip and foot, at z -0.13, which gives the backward bend of a
    // bird's leg. The Gun joint sits at 1.2, below the bell's centre at 1.31, so the bell tips
    // about its base.
    const frame: StriderFrame = {
      body: [0, 0.82, 0],
      gun: [0, 1.2, -0.02],
      wing: [0.36, 0.84, -0.04],
      leg: [0.16, 0.58, 0],
      knee: [0.2, 0.34, -0.13],
      foot: [0.2, 0.06, 0.02],
    };
    // Turning the lathe by 90 about x lays its rim, at 0.25, along z; with the shift of 0.02 it
    // ends at 0.27, and the muzzle sits just ahead at 0.3. The wing is bound to Wing_L before it
    // is mirrored, so the right one needs no entry of its own.
    return monster('Monster10', {
      bones: striderBones(frame),
      shapes: [
        join(
          ball(0.41, 0.4, 0.38, 5).fade(palette.cyan[1], palette.cyan[2]),
          ball(0.25, 0.15, 0.2).at(0, -0.21, 0.17).paint(palette.cyan[4]),
          eye(0.22, { lid: palette.cyan[1], iris: '#ff7a3c', anger: 0, open: -8 }).at(0, 0.08, 0.26),
          tooth(0.07).turn(180, 0, 0).at(0.07, -0.135, 0.36).mirrored(),
          tube(
            [
              [-0.13, -0.12, 0.345],
              [0, -0.15, 0.385],
              [0.13, -0.12, 0.345],
            ],
            0.018,
            { sides: 5, steps: 4 },
          ).paint('#0b3a4c'),
        )
          .at(...frame.body)
          .bind('Body'),
        join(
          lathe(
            [
              [0.03, -0.1],
              [0.08, -0.08],
              [0.095, 0.06],
              [0.13, 0.16],
              [0.2, 0.24],
              [0.19, 0.25],
              [0.09, 0.17],
              [0, 0.14],
            ],
            12,
            60,
          )
            .turn(90, 0, 0)
            .fade(BRASS[1], BRASS[3], 'z'),
          torus(0.1, 0.022, 12, 4).turn(90, 0, 0).at(0, 0, 0.05).paint(BRASS[1]),
          ball(0.05, 0.05, 0.05, 2).at(0, 0, 0.2).paint(palette.red[2]),
          cylinder(0.045, 0.16, { sides: 7 }).at(0, -0.08, 0).paint(BRASS[0]),
        )
          .at(0, 1.31, 0.02)
          .bind('Gun'),
        featherWing(palette.cyan, 0.9)
          .at(...frame.wing)
          .bind('Wing_L')
          .mirrored(),
        birdLegs(frame, 0.036, palette.orange, palette.orange[4]),
      ],
      animate: (body) => animateStrider(body, { blow: 0.9, stride: 0.5, tall: 0.8 }),
      muzzle: { bone: 'Gun', at: [0, 1.31, 0.3] },
      collider: { shape: 'capsule', radius: 0.45, height: 1.5, center: [0, 0.75, 0] },
    });
  },
  // A hornet with a cannon for a sting.
  Monster2: () => {
    // The feet end at 0.44, well off the ground, because this one flies.
    const frame: StriderFrame = {
      body: [0, 1.02, 0],
      gun: [0, 0.72, -0.06],
      wing: [0.16, 1.3, -0.08],
      leg: [0.18, 0.8, 0.06],
      knee: [0.3, 0.64, 0.12],
      foot: [0.26, 0.44, 0.02],
    };
    // y is measured from the middle of the sting's ball. The rings are joined to that ball before
    // the tilt of -38, so they lean with it.
    const stripe = (y: number, radius: number) => torus(radius, 0.045, 14, 5).at(0, y, 0).paint(palette.black[2]);
    // Used through copies, one at full size and one at 0.7, so a single outline gives both wings
    // of a side. haze later sets their alpha to 0.5.
    const film = plate(
      [
        [0, 0],
        [0.2, 0.16],
        [0.55, 0.26],
        [0.72, 0.16],
        [0.6, 0.02],
        [0.3, -0.05],
      ],
      0.02,
      0,
    ).paint('#c9f4ff');
    // The glowing nozzle lies at gun + [0, -0.098, 0.39], which is y 0.622 and z 0.33; the muzzle
    // keeps that height and lies 0.09 further ahead. It is typed in by hand, so it must be moved
    // along with the sting.
    return monster('Monster2', {
      bones: striderBones(frame),
      shapes: [
        join(
          ball(0.3, 0.28, 0.29, 5).fade(palette.yellow[1], palette.yellow[3]),
          ball(0.2, 0.2, 0.2).at(0, -0.2, -0.04).fade(palette.yellow[1], palette.yellow[2]),
          eye(0.125, { lid: palette.yellow[1], iris: '#e4453f', open: -20 }).at(0.135, 0.08, 0.18).mirrored(),
          horn(
            [0.09, 0.24, 0.08],
            [0.14, 0.42, 0.1],
            [0.26, 0.48, 0.2],
            0.026,
            palette.black[2],
            palette.red[2],
          ).mirrored(),
          horn([0.05, -0.13, 0.24], [0.08, -0.22, 0.3], [0.02, -0.27, 0.34], 0.035, palette.black[3]).mirrored(),
          torus(0.29, 0.04, 14, 5).turn(20, 0, 0).at(0, -0.1, -0.02).paint(palette.black[2]),
        )
          .at(...frame.body)
          .bind('Body'),
        // The sting hangs below and points ahead.
        join(
          join(
            ball(0.22, 0.26, 0.22, 4).fade(palette.yellow[1], palette.yellow[2]),
            stripe(0.08, 0.2),
            stripe(-0.06, 0.2),
          ).turn(-38, 0, 0),
          cylinder(0.085, 0.3, { top: 0.06, sides: 9 })
            .turn(72, 0, 0)
            .at(0, -0.15, 0.24)
            .fade(palette.black[3], palette.black[4]),
          torus(0.07, 0.022, 9, 4).turn(72, 0, 0).at(0, -0.1, 0.38).paint(palette.red[2]),
          cylinder(0.045, 0.02, { sides: 8 }).turn(72, 0, 0).at(0, -0.098, 0.39).glow(lights.orange),
        )
          .at(...frame.gun)
          .bind('Gun'),
        join(film.copy().turn(-14, 10, 20), film.copy().scale(0.7).turn(-10, 24, -16))
          .haze((_, __, [r, g, b]) => [r, g, b, 0.5])
          .at(...frame.wing)
          .bind('Wing_L')
          .mirrored(),
        birdLegs(frame, 0.024, palette.black, palette.black[4]),
      ],
      // flies adds the hover, replaces the walk with flight and keeps the wings beating during the
      // attack.
      animate: (body) => animateStrider(body, { blow: 0.7, stride: 0.5, tall: 0.8, flies: true }),
      muzzle: { bone: 'Gun', at: [0, 0.62, 0.42] },
      collider: { shape: 'capsule', radius: 0.5, height: 1.6, center: [0, 0.85, 0] },
      size: 1.15,
    });
  },
  // A walking skull of old, a crystal between its horns.
  Monster6: () => {
    // The longest legs of the three: from hip at 0.94 to foot at 0.07, against 0.58 to 0.06 for
    // Monster10.
    const frame: StriderFrame = {
      body: [0, 1.12, 0.02],
      gun: [0, 1.42, 0.12],
      wing: [0.3, 1.12, -0.1],
      leg: [0.17, 0.94, -0.02],
      knee: [0.25, 0.52, -0.2],
      foot: [0.22, 0.07, 0.02],
    };
    // The second crystal is turned by 180, so that the pair points both up and down. It is placed
    // 0.1 above the Gun joint and therefore swings when that joint turns.
    return monster('Monster6', {
      bones: striderBones(frame),
      shapes: [
        join(
          ball(0.3, 0.29, 0.34, 5).fade(BONE[1], BONE[3]),
          // Beak above and below.
          lathe(
            [
              [0.2, 0],
              [0.16, 0.18],
              [0.08, 0.38],
              [0, 0.52],
            ],
            7,
            60,
          )
            .scale(1, 1, 0.72)
            .turn(98, 0, 0)
            .at(0, -0.05, 0.2)
            .fade(BONE[0], BONE[3], 'z'),
          lathe(
            [
              [0.14, 0],
              [0.09, 0.2],
              [0, 0.36],
            ],
            6,
            60,
          )
            .scale(1, 1, 0.5)
            .turn(112, 0, 0)
            .at(0, -0.17, 0.18)
            .paint(BONE[1]),
          ball(0.105, 0.115, 0.07, 3).at(0.16, 0.05, 0.245).paint('#231b33').mirrored(),
          ball(0.048, 0.048, 0.04, 2).at(0.165, 0.04, 0.3).glow(lights.cyan).mirrored(),
          horn([0.17, 0.2, 0.02], [0.36, 0.4, -0.02], [0.2, 0.66, 0.1], 0.07, BONE[1], BONE[4]).mirrored(),
          tube(
            [
              [0, -0.1, -0.26],
              [0, 0.02, -0.44],
              [0, -0.14, -0.6],
            ],
            [0.12, 0.08, 0.03],
            { sides: 6, steps: 5 },
          ).fade(BONE[0], BONE[2]),
        )
          .at(...frame.body)
          .bind('Body'),
        join(
          crystal(0.3, 0.09, lights.cyan).at(0, 0.02, 0),
          crystal(0.14, 0.07, lights.cyan).turn(180, 0, 0).at(0, 0.04, 0),
        )
          .at(0, 1.52, 0.14)
          .bind('Gun'),
        join(
          plate(
            [
              [0, 0.1],
              [0.2, 0.2],
              [0.5, 0.1],
              [0.34, 0.03],
              [0.4, -0.12],
              [0.22, -0.08],
              [0.2, -0.24],
              [0.06, -0.12],
            ],
            0.04,
            0.012,
          ).fade('#2b5a6b', '#58a3b0', 'x'),
        )
          .at(...frame.wing)
          .bind('Wing_L')
          .mirrored(),
        birdLegs(frame, 0.042, BONE, '#4a4058'),
      ],
      // A stride of 0.66 makes this walk slower than the 0.5 of the others; Escape then lasts 0.66
      // * 0.7 = 0.462.
      animate: (body) => animateStrider(body, { blow: 0.9, stride: 0.66, tall: 1 }),
      muzzle: { bone: 'Gun', at: [0, 1.6, 0.26] },
      collider: { shape: 'capsule', radius: 0.5, height: 1.9, center: [0, 0.95, 0] },
      size: 1.12,
    });
  },
};
