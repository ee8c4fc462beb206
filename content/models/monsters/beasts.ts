/*
 * Holds the builders of three beasts, looked up by name. Each one sets up a frame of places, hands
 * it to both the skeleton and the legs, models the other parts in the same model space and binds
 * them to bones by name. monster() receives all this along with a callback for the clips, the
 * point where shots leave and a collider. Because places are written out again in the shapes,
 * moving a bone in a frame means moving the parts bound to it as well.
 */
import {
  ball,
  box,
  cylinder,
  join,
  lathe,
  lights,
  type ModelNode,
  type Paint,
  palette,
  pillow,
  type Shape,
  torus,
  tube,
} from '../kit';
import { type BeastFrame, beastBones, beastLegs } from './beast';
import { animateBeast } from './beastClips';
import { crystal, eye, horn, tooth } from './features';
import { monster } from './monster';

/**
 * Dark to light in five steps like the rows of the palette, so it can be passed wherever such a
 * row is expected, as to beastLegs.
 */
const TURQUOISE = ['#274a4d', '#37696a', '#4e8f8b', '#78b8ad', '#b0ded2'] as const;

/** A barrel that opens towards +z. */
function mortar(radius: number, length: number, dark: Paint, light: Paint): Shape {
  // The profile climbs the outside, crosses the rim and comes back down inside, so the barrel is
  // really hollow. At radius 0.23 and length 0.5 the mouth is 0.17 wide from the axis and the bore
  // ends 0.275 above the base. The turn lays the barrel from y to z and has to come before the
  // fade, which runs along z.
  return lathe(
    [
      [radius * 0.7, 0],
      [radius * 0.95, length * 0.1],
      [radius * 0.85, length * 0.75],
      [radius * 1.12, length * 0.82],
      [radius * 1.12, length],
      [radius * 0.74, length],
      [radius * 0.7, length * 0.6],
      [0, length * 0.55],
    ],
    12,
    40,
  )
    .turn(90, 0, 0)
    .fade(dark, light, 'z');
}

/**
 * The values are functions, so nothing is built until a beast is asked for, and each call makes a
 * new model.
 */
export const prefabs: Record<string, () => ModelNode> = {
  // A toad with a drum of a cannon on its back.
  Monster11: () => {
    // The barrel place is repeated where the cannon is put in position below; if the two drift
    // apart, the cannon swings around a point outside its middle when the bone turns or swells.
    const frame: BeastFrame = {
      body: [0, 0.42, 0],
      head: [0, 0.52, 0.2],
      jaw: [0, 0.42, 0.2],
      gun: [0, 0.74, -0.14],
      barrel: [0, 0.88, -0.1],
      tail: [0, 0.4, -0.42],
      front: [0.32, 0.32, 0.24],
      frontFoot: [0.42, 0.09, 0.3],
      back: [0.36, 0.32, -0.2],
      backFoot: [0.5, 0.09, -0.1],
    };
    const green = palette.green;
    // Flattened to 0.7 of its width, and with 2 steps only 48 triangles, as there are several of
    // these small bumps.
    const wart = (x: number, y: number, z: number, r: number) =>
      ball(r, r * 0.7, r, 2)
        .at(x, y, z)
        .paint(green[3]);
    // The cannon is modelled around the origin, tilted by 14 degrees so that its mouth points up,
    // and only then moved to its bone. Turned after the move, it would swing around the model's
    // origin instead. The other parts are placed directly where they belong.
    return monster('Monster11', {
      bones: beastBones(frame),
      shapes: [
        join(
          pillow(0.86, 0.58, 0.92, 0.27, 3).fade(green[1], green[2]).at(0, 0.44, -0.06),
          ball(0.34, 0.2, 0.36).at(0, 0.3, 0.06).paint(palette.lime[4]),
          wart(0.3, 0.64, -0.3, 0.06),
          wart(-0.34, 0.6, -0.2, 0.05),
          wart(0.38, 0.52, -0.08, 0.045),
          wart(-0.26, 0.68, -0.36, 0.045),
        ).bind('Body'),
        join(
          pillow(0.8, 0.26, 0.5, 0.12, 2).fade(green[1], green[2]).at(0, 0.6, 0.3),
          eye(0.125, { lid: green[1], iris: '#ffb82e', anger: 16 }).at(0.23, 0.76, 0.3).mirrored(),
          ball(0.02, 0.014, 0.012, 2).at(0.05, 0.64, 0.545).paint(green[0]).mirrored(),
        ).bind('Head'),
        join(
          pillow(0.76, 0.14, 0.5, 0.065, 1).at(0, 0.4, 0.3).fade(palette.lime[3], palette.lime[4]),
          pillow(0.66, 0.05, 0.42, 0.02, 1).at(0, 0.475, 0.3).paint('#7c2740'),
          ball(0.16, 0.03, 0.14, 3).at(0, 0.5, 0.34).paint('#f57f93'),
          tooth(0.08).at(0.26, 0.46, 0.48).mirrored(),
        ).bind('Jaw'),
        // The cannon sits on two straps.
        join(
          mortar(0.23, 0.5, palette.wood[1], palette.wood[3]).at(0, 0, -0.24),
          torus(0.22, 0.032, 14, 5).turn(90, 0, 0).at(0, 0, -0.14).paint(palette.yellow[2]),
          torus(0.215, 0.032, 14, 5).turn(90, 0, 0).at(0, 0, 0.08).paint(palette.yellow[2]),
          tube(
            [
              [0, 0.17, -0.22],
              [0, 0.3, -0.28],
              [0.05, 0.36, -0.36],
            ],
            0.016,
            { sides: 5 },
          ).paint(palette.white[2]),
          ball(0.035, 0.035, 0.035, 2).at(0.055, 0.37, -0.37).glow(lights.orange),
        )
          .turn(-14, 0, 0)
          .at(0, 0.88, -0.1)
          .bind('Barrel'),
        box(0.36, 0.16, 0.3, 0.04).at(0, 0.7, -0.14).paint(palette.wood[0]).bind('Gun'),
        beastLegs(frame, 0.1, green, palette.lime[4]),
      ],
      // The muzzle lies a little ahead of the cannon's mouth and hangs on Barrel, so it follows
      // the recoil. The collider's centre is at half its height, here 0.65 of 1.3, so change the
      // two together.
      animate: (body) =>
        animateBeast(body, { blow: 1, stride: 0.6, tall: 0.7, lies: { turned: 180, high: 0.66 }, style: 'shot' }),
      muzzle: { bone: 'Barrel', at: [0, 1.0, 0.3] },
      collider: { shape: 'capsule', radius: 0.55, height: 1.3, center: [0, 0.65, 0] },
    });
  },
  // A crab with a battery on its shell and claws to hold it steady.
  Monster3: () => {
    // Jaw is not a mouth here: the claws are bound to it, so its place is the joint around which
    // they open and close.
    const frame: BeastFrame = {
      body: [0, 0.5, 0],
      head: [0, 0.62, 0.24],
      jaw: [0, 0.46, 0.36],
      gun: [0, 0.78, -0.08],
      barrel: [0, 0.9, -0.14],
      tail: [0, 0.5, -0.4],
      front: [0.46, 0.42, 0.12],
      frontFoot: [0.7, 0.08, 0.2],
      back: [0.46, 0.42, -0.2],
      backFoot: [0.68, 0.08, -0.32],
    };
    const red = palette.red;
    // Only the left claw, at positive x. The arm and both pincers end inside the ball, so no gap
    // shows between the parts. It is bound to Jaw further down, which makes both claws snap
    // whenever a clip moves the jaw.
    const claw = join(
      tube(
        [
          [0.42, 0.5, 0.3],
          [0.66, 0.52, 0.5],
          [0.58, 0.54, 0.66],
        ],
        [0.08, 0.085, 0.09],
        { sides: 7, steps: 5 },
      ).paint(red[1]),
      ball(0.17, 0.14, 0.2, 4).at(0.54, 0.56, 0.78).fade(red[1], red[3]),
      horn([0.62, 0.6, 0.86], [0.6, 0.66, 1.02], [0.46, 0.6, 1.14], 0.075, red[2], red[4]),
      horn([0.44, 0.52, 0.86], [0.4, 0.5, 0.98], [0.44, 0.52, 1.08], 0.055, red[2], red[4]),
    );
    // The two barrels are mirrored while they still lie around the origin, then tilted and moved
    // as one, and share a single Barrel bone. The mouth and its teeth belong to Body and stay
    // still when Jaw moves. The extra pair of legs at the end has no bones of its own: it is bound
    // to Back_L before mirroring and swings with the back legs.
    return monster('Monster3', {
      bones: beastBones(frame),
      shapes: [
        join(
          pillow(1.12, 0.46, 0.82, 0.22, 3).fade(red[1], red[2]).at(0, 0.52, -0.04),
          pillow(0.9, 0.2, 0.66, 0.09, 2).at(0, 0.36, 0).paint('#ffd9b0'),
          ...[0.2, 0.42].map((x) =>
            lathe(
              [
                [0.07, 0],
                [0, 0.14],
              ],
              6,
              60,
            )
              .turn(-40, 0, -20)
              .at(x, 0.68, -0.34)
              .paint(red[4])
              .mirrored(),
          ),
          tube(
            [
              [-0.16, 0.42, 0.36],
              [0, 0.37, 0.395],
              [0.16, 0.42, 0.36],
            ],
            0.026,
            { sides: 5, steps: 5 },
          ).paint('#5a1020'),
          tooth(0.06).turn(180, 0, 0).at(0.09, 0.4, 0.385).mirrored(),
        ).bind('Body'),
        join(
          tube(
            [
              [0.16, 0.66, 0.24],
              [0.18, 0.84, 0.32],
            ],
            0.035,
            { sides: 6, steps: 2 },
          ).paint(red[1]),
          eye(0.11, { lid: red[1], iris: '#58d0ff', anger: 18 }).at(0.19, 0.92, 0.34),
        )
          .mirrored()
          .bind('Head'),
        claw.bind('Jaw').mirrored(),
        join(
          mortar(0.16, 0.52, palette.steel[0], palette.steel[2]).at(0.2, 0, -0.2),
          torus(0.155, 0.022, 12, 4).turn(90, 0, 0).at(0.2, 0, 0.0).paint(palette.orange[2]),
        )
          .mirrored()
          .turn(-16, 0, 0)
          .at(0, 0.9, -0.14)
          .bind('Barrel'),
        join(
          box(0.72, 0.14, 0.34, 0.04).at(0, 0.76, -0.14).paint(palette.steel[1]),
          cylinder(0.05, 0.84, { sides: 8 }).turn(0, 0, 90).at(0, 0.87, -0.14).paint(palette.orange[2]),
        ).bind('Gun'),
        beastLegs(frame, 0.07, red, palette.white[3]),
        tube(
          [
            [0.44, 0.4, -0.04],
            [0.68, 0.46, -0.06],
            [0.82, 0.08, -0.06],
          ],
          [0.06, 0.06, 0.02],
          { sides: 6, steps: 5 },
        )
          .fade(red[0], red[2])
          .bind('Back_L')
          .mirrored(),
      ],
      // Lying at 0.52 is only 0.02 above the body's standing height of 0.5, so the crab rolls over
      // almost on the spot. The muzzle is at x 0, midway between the barrels at 0.2 on either
      // side.
      animate: (body) =>
        animateBeast(body, { blow: 1, stride: 0.46, tall: 0.7, lies: { turned: 180, high: 0.52 }, style: 'shot' }),
      muzzle: { bone: 'Barrel', at: [0, 1.04, 0.28] },
      collider: { shape: 'capsule', radius: 0.65, height: 1.4, center: [0, 0.7, 0] },
      size: 1.1,
    });
  },
  // The old tortoise: its shell is a rock, its crystals fire one after another.
  Monster7: () => {
    // The barrel place is on the axis that the crystals circle around, and the Gun bone below it
    // carries the ring they turn over.
    const frame: BeastFrame = {
      body: [0, 0.5, 0],
      head: [0, 0.56, 0.5],
      jaw: [0, 0.52, 0.56],
      gun: [0, 1.06, 0],
      barrel: [0, 1.22, 0.02],
      tail: [0, 0.4, -0.52],
      front: [0.38, 0.36, 0.32],
      frontFoot: [0.44, 0.1, 0.38],
      back: [0.38, 0.36, -0.32],
      backFoot: [0.44, 0.1, -0.32],
    };
    // Each plate is tilted to follow the slope of the shell, moved out to the front and then swung
    // around the y axis. The extra 36 degrees put them at 36, 108, 180, 252 and 324, so a gap
    // faces forwards and one plate sits straight behind.
    const plates = [0, 72, 144, 216, 288].map((angle) =>
      pillow(0.3, 0.09, 0.28, 0.04, 1)
        .turn(38, 0, 0)
        .at(0, 0.86, 0.34)
        .turn(0, angle + 36, 0),
    );
    // The shell's profile ends at radius 0, so the top closes in a point, while the bottom ring
    // gets a lid. Each crystal is laid along z, shifted 0.105 off the axis and only then turned by
    // 0, 120 or 240 degrees, which spreads the three around the barrel. The move to the bone comes
    // last, so that Barrel spins them around their own middle.
    return monster('Monster7', {
      bones: beastBones(frame),
      shapes: [
        join(
          lathe(
            [
              [0.3, 0.28],
              [0.58, 0.34],
              [0.66, 0.46],
              [0.58, 0.68],
              [0.4, 0.88],
              [0, 0.98],
            ],
            12,
            30,
          ).fade(palette.rock[0], palette.rock[2]),
          torus(0.62, 0.07, 16, 5).at(0, 0.42, 0).fade(palette.rock[2], palette.rock[3]),
          join(...plates).fade(palette.rock[2], palette.rock[4]),
          ball(0.16, 0.05, 0.13, 3).at(-0.36, 0.84, -0.18).paint(palette.green[2]),
        ).bind('Body'),
        join(
          tube(
            [
              [0, 0.46, 0.36],
              [0, 0.54, 0.58],
            ],
            [0.16, 0.15],
            { sides: 8, steps: 2 },
          ).paint(TURQUOISE[1]),
          pillow(0.38, 0.28, 0.4, 0.13, 2).at(0, 0.64, 0.74).fade(TURQUOISE[1], TURQUOISE[3]),
          eye(0.078, { lid: TURQUOISE[1], iris: lights.orange, anger: 24 }).at(0.12, 0.7, 0.88).mirrored(),
          horn([0, 0.72, 0.9], [0, 0.82, 0.98], [0, 0.94, 0.96], 0.05, palette.rock[2], palette.rock[4]),
        ).bind('Head'),
        pillow(0.34, 0.08, 0.34, 0.035, 1).at(0, 0.49, 0.75).fade(TURQUOISE[0], TURQUOISE[2]).bind('Jaw'),
        join(
          cylinder(0.2, 0.14, { sides: 10 }).at(0, 0.98, 0).paint(palette.rock[1]),
          torus(0.2, 0.026, 12, 4).at(0, 1.04, 0).glow(lights.orange),
        ).bind('Gun'),
        join(
          ...[0, 120, 240].map((angle) =>
            crystal(0.62, 0.075, lights.orange).turn(90, 0, 0).at(0, 0.105, -0.16).turn(0, 0, angle),
          ),
          torus(0.13, 0.035, 10, 5).turn(90, 0, 0).at(0, 0, -0.02).paint(palette.rock[2]),
          cylinder(0.12, 0.2, { sides: 8 }).turn(90, 0, 0).at(0, 0, -0.18).paint(palette.rock[1]),
        )
          .at(0, 1.22, 0.02)
          .bind('Barrel'),
        horn([0, 0.4, -0.5], [0, 0.36, -0.7], [0, 0.42, -0.86], 0.08, TURQUOISE[1], TURQUOISE[3]).bind('Tail'),
        beastLegs(frame, 0.115, TURQUOISE, palette.rock[4]),
      ],
      // A burst turns the barrel by a third, which brings the next crystal to the place of the
      // last one; three attacks of 0.3 make a full turn. The muzzle hangs on Gun instead of Barrel
      // so that it does not circle with the crystals, and its height of 1.22 is that of the barrel
      // bone in the frame.
      animate: (body) =>
        animateBeast(body, { blow: 0.3, stride: 0.8, tall: 0.7, lies: { turned: 180, high: 0.79 }, style: 'burst' }),
      muzzle: { bone: 'Gun', at: [0, 1.22, 0.56] },
      collider: { shape: 'capsule', radius: 0.7, height: 1.5, center: [0, 0.75, 0] },
      size: 1.1,
    });
  },
};
