/*
 * Describes the costumed figures: each entry gives figure a look plus a list of extra shapes that
 * make the costume. Two coordinate systems meet in that list. What passes through onHead is
 * modelled around the middle of the head, while the other shapes stand in the space of the whole
 * figure and are bound to a bone on the spot. Small builders before the table make the parts that
 * need more than a line, and accessories and head supply the rest.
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
  palette,
  pillow,
  plate,
  type Shape,
  torus,
  tube,
} from '../kit';
import { cape, headLamp, inHand, lollipop, moustache, peakedCap, rabbitEars, scarf, star } from './accessories';
import { figure } from './figure';
import { antenna, helmetLine, onHead } from './head';

/**
 * Runs from dark to light, and that order matters because shades are picked by their place in the
 * list. A helmet rim without a colour of its own takes trim[2], which is '#ff7a2a' here, so a swap
 * of entries moves the accent to another part.
 */
const LAVA = ['#a5240e', '#e2471a', '#ff7a2a', '#ffb04a', '#ffe08a'] as const;
/**
 * Serves as the suit of Npc_09 and as the trim of Npc_13, whose antenna also takes MINT[2] for its
 * foot. A new shade therefore shows on both figures. Keep five entries from dark to light, like
 * the other lists of this kind.
 */
const MINT = ['#3f9c86', '#63c4aa', '#9fead0', '#c8f7e6', '#ecfff8'] as const;

function pickaxe(): Shape {
  // The origin lies on the handle, not at its end: the handle is 0.46 long around y 0.1, so it
  // reaches from about -0.13 to 0.33. That makes the origin the place to hold it by, and the
  // caller hands the tool to inHand without moving it. The head arches along z, from 0.16 over a
  // peak at y 0.3 to -0.16, thick in the middle with 0.032 and pointed with 0.01 at both ends.
  // Move the peak together with the handle's length, or the head comes off the wood.
  return join(
    capsule(0.018, 0.46, 6).at(0, 0.1, 0).paint(palette.wood[2]),
    tube(
      [
        [0, 0.22, 0.16],
        [0, 0.3, 0],
        [0, 0.22, -0.16],
      ],
      [0.01, 0.032, 0.01],
      { sides: 5, steps: 6 },
    ).paint(palette.steel[3]),
  );
}

/** Bright cracks in dark armour. */
function cracks(): Shape {
  // One zigzag around its own origin, 0.3 tall, that swings between x -0.02 and 0.04. It bulges
  // towards +z, so a turn decides which way it faces before it is moved. The glow is set here once
  // and goes along with the copies.
  const crack = tube(
    [
      [0, 0.2, 0],
      [0.04, 0.1, 0.02],
      [-0.02, 0, 0.02],
      [0.03, -0.1, 0],
    ],
    0.014,
    { sides: 4, steps: 5 },
  ).glow(lights.orange);
  // Places three cracks: one at the side, its mirror image, and a single one at the back, where
  // the turn of 180 makes the bulge face away from the head. The places are fitted to the hard
  // helmet. At the side the crack sits about 0.37 from the helmet's axis, where the shell has a
  // radius near 0.38, and at the back its z of -0.375 meets a shell that ends at -0.39. With
  // another helmet, or after a change to that profile, they would float or vanish. The result is
  // already bound to the head.
  return onHead(
    crack.copy().turn(0, 62, 20).at(0.355, 0.1, -0.03).mirrored(),
    crack.copy().turn(0, 180, -30).at(0.05, 0.05, -0.375),
  );
}

/**
 * A flat outline with its root at the origin and three feather tips at x 0.24, 0.26 and 0.2,
 * parted by notches. Because the root is the origin, the caller can turn the wing first and it
 * swings around the place where it is fixed; then it is moved to the side of the head and mirrored
 * into a pair. The fade runs along x, from root to tips, and reads paint[2] and paint[4], so a
 * list needs five shades. Order the points around the edge without crossing, or the plate has no
 * proper inside.
 */
function wing(paint: readonly string[]): Shape {
  return plate(
    [
      [0, 0],
      [0.08, 0.12],
      [0.24, 0.2],
      [0.2, 0.1],
      [0.26, 0.08],
      [0.18, 0.01],
      [0.2, -0.04],
      [0.06, -0.07],
    ],
    0.04,
    0.01,
  ).fade(paint[2], paint[4], 'x');
}

/**
 * Mind which space a number is in. The star on the head of Npc_08 is given as 0.17 high and ends
 * up at 1.13 + 0.17 = 1.3, while the star on its chest is given as 0.78 and stays there. cracks
 * and antenna are already in place and go into the list unwrapped. helmetLine angles come in pairs
 * that add up to 180, such as 20 and 160, which keeps both sides alike. Shapes that cross the
 * waist, like the belt of Npc_07, are bound to 'Hips' and 'Chest' together.
 */
export const prefabs: Record<string, () => ModelNode> = {
  // The lava miner.
  Npc_06: () =>
    figure('Npc_06', {
      suit: palette.black,
      trim: LAVA,
      shell: ['#1b1d2b', '#262a3c', '#33384f', '#434a66', '#59617f'],
      hairPaint: '#2b2030',
      light: lights.orange,
      more: [headLamp(palette.yellow[1], lights.warm), cracks(), inHand(pickaxe())],
    }),
  // The neon rider.
  Npc_07: () =>
    figure('Npc_07', {
      suit: ['#17122e', '#221a44', '#30265e', '#433680', '#5d4ea6'],
      trim: ['#8f1a7a', '#c62aa5', '#ff4fd0', '#ff8be0', '#ffc6f0'],
      shell: ['#1a1433', '#281f4d', '#382c6b', '#4b3d8c', '#6858b3'],
      rim: '#ff4fd0',
      helmet: 'visor',
      eyes: lights.cyan,
      light: lights.cyan,
      more: [
        onHead(...[20, 55, 125, 160].map((angle) => helmetLine(angle, 0.012).glow(lights.cyan))),
        torus(0.2, 0.012, 14, 4).scale(1.04, 1, 0.82).at(0, 0.54, 0).glow(lights.cyan).bind(['Hips', 'Chest'], 0.1),
      ],
    }),
  // The traveller in stardust.
  Npc_08: () =>
    figure('Npc_08', {
      suit: palette.purple,
      trim: palette.yellow,
      hair: 'spiky',
      hairPaint: '#d9dcff',
      helmet: 'none',
      eyes: '#5a369f',
      back: 'none',
      more: [
        cape(['#1f2a5e', '#2c3c85', '#4053ad', '#ffc22e', '#ffd968'], palette.yellow[2]),
        onHead(star(0.07, 0.03).turn(0, 0, -14).at(0.16, 0.17, 0.27).glow(lights.warm)),
        star(0.05, 0.02).at(0.08, 0.78, 0.16).glow(lights.warm).bind('Chest'),
      ],
    }),
  // The dancer in northern lights.
  Npc_09: () =>
    figure('Npc_09', {
      suit: MINT,
      trim: palette.purple,
      hair: 'tail',
      hairPaint: '#4fd6c0',
      helmet: 'none',
      lashes: true,
      eyes: '#3d2472',
      skirt: true,
      back: 'none',
      more: [
        onHead(
          torus(0.285, 0.014, 20, 4).turn(-24, 0, 0).at(0, 0.17, -0.01).paint(palette.yellow[2]),
          ball(0.03, 0.045, 0.02, 2).at(0, 0.21, 0.27).glow(lights.purple),
        ),
        tube(
          [
            [0.24, 0.72, -0.1],
            [0.42, 0.95, -0.3],
            [0, 1.18, -0.46],
            [-0.42, 0.95, -0.3],
            [-0.24, 0.72, -0.1],
          ],
          [0.02, 0.05, 0.05, 0.05, 0.02],
          { sides: 5, steps: 14, flat: 0.25 },
        )
          .fade(lights.purple, lights.green)
          .made({ kind: 'glow' })
          .bind('Chest'),
      ],
    }),
  // The messenger of dawn.
  Npc_10: () =>
    figure('Npc_10', {
      suit: ['#b0552e', '#dd7a3e', '#ffb35c', '#ffcf8a', '#ffe8c2'],
      trim: palette.red,
      hair: 'bob',
      hairPaint: '#c9622b',
      helmet: 'none',
      lashes: true,
      back: 'none',
      more: [
        peakedCap(palette.red, palette.yellow[2], palette.yellow[3]),
        onHead(wing(palette.white).turn(0, -28, 12).at(0.285, 0.25, -0.02).mirrored()),
        join(
          pillow(0.15, 0.2, 0.24, 0.04, 1).at(-0.26, 0.42, -0.02).fade(palette.wood[1], palette.wood[3]),
          box(0.02, 0.1, 0.2, 0.005).at(-0.34, 0.46, -0.02).paint(palette.wood[3]),
          box(0.016, 0.05, 0.05, 0.004).at(-0.352, 0.41, -0.02).paint(palette.yellow[2]),
        ).bind('Hips'),
        tube(
          [
            [-0.24, 0.52, 0],
            [-0.04, 0.66, 0.175],
            [0.17, 0.83, 0.05],
          ],
          0.02,
          { sides: 5, steps: 7, flat: 0.5 },
        )
          .paint(palette.wood[1])
          .bind(['Hips', 'Chest'], 0.1),
      ],
    }),
  // The hunter of deep space.
  Npc_11: () =>
    figure('Npc_11', {
      suit: ['#1f3532', '#2c4a45', '#3d655d', '#548278', '#7ba89c'],
      trim: palette.steel,
      shell: ['#1d302e', '#2a4641', '#3a5f57', '#4e796f', '#6d9a8f'],
      rim: palette.steel[2],
      helmet: 'visor',
      eyes: lights.red,
      light: lights.red,
      more: [
        scarf(['#5c2a1e', '#8c3f2a', '#b85a3a', '#d97c55', '#f0a884']),
        onHead(
          cylinder(0.075, 0.14, { sides: 10 }).turn(90, 0, 0).at(0.12, 0.01, 0.27).paint(palette.black[3]),
          cylinder(0.05, 0.03, { sides: 10 }).turn(90, 0, 0).at(0.12, 0.01, 0.345).glow(lights.red),
        ),
        // A bow across the back.
        join(
          tube(
            [
              [-0.34, 1.0, -0.36],
              [0.02, 0.86, -0.43],
              [0.26, 0.56, -0.4],
              [0.3, 0.2, -0.36],
            ],
            [0.014, 0.026, 0.026, 0.014],
            { sides: 5, steps: 9 },
          ).paint(palette.orange[1]),
          tube(
            [
              [-0.34, 1.0, -0.36],
              [0.3, 0.2, -0.36],
            ],
            0.006,
            { sides: 4, steps: 1 },
          ).glow(lights.cyan),
        ).bind('Chest'),
      ],
    }),
  // The rabbit from the moon.
  Npc_12: () =>
    figure('Npc_12', {
      suit: palette.white,
      trim: ['#c98aa6', '#e6a9c1', '#ffc9da', '#ffdfe9', '#fff2f6'],
      hairPaint: '#f0e2ec',
      eyes: '#a8324f',
      lashes: true,
      more: [
        rabbitEars(palette.white[3], palette.pink[3]),
        ball(0.1, 0.1, 0.1).at(0, 0.42, -0.2).paint(palette.white[4]).bind('Hips'),
        onHead(
          lathe(
            [
              [0, 0],
              [0.06, 0.01],
              [0.075, 0.02],
              [0, 0.025],
            ],
            12,
          )
            .turn(90, 0, 0)
            .at(0.23, 0.23, 0.21)
            .glow(lights.warm),
        ),
      ],
      back: 'none',
    }),
  // The pilot from the candy planet.
  Npc_13: () =>
    figure('Npc_13', {
      suit: ['#c95f8f', '#e885ae', '#ffb0cf', '#ffd0e2', '#ffeaf2'],
      trim: MINT,
      shell: ['#c95f8f', '#e885ae', '#ffb0cf', '#ffd0e2', '#ffeaf2'],
      hairPaint: '#6fd0ff',
      lashes: true,
      more: [
        onHead(...[35, 70, 110, 145].map((angle) => helmetLine(angle, 0.026).paint(palette.white[4]))),
        inHand(lollipop()),
        antenna(-1, MINT[2], '#ff8fbf'),
      ],
    }),
  // The tin captain.
  Npc_14: () =>
    figure('Npc_14', {
      skin: '#b9c4d8',
      suit: ['#4a5166', '#6b748c', '#929db5', '#b5bfd3', '#dbe2ee'],
      trim: palette.red,
      boots: palette.black,
      hair: 'none',
      hairPaint: '#5a6278',
      helmet: 'none',
      eyes: '#e88a1a',
      more: [
        peakedCap(palette.navy, palette.yellow[2], palette.yellow[2]),
        moustache('#5a6278'),
        onHead(
          cylinder(0.07, 0.06, { sides: 10 }).turn(0, 0, -90).at(0.295, -0.03, 0).paint(palette.red[2]).mirrored(),
          torus(0.07, 0.011, 14, 4).turn(90, 0, 0).at(0.108, -0.012, 0.262).paint(palette.yellow[2]),
        ),
        // Epaulettes.
        join(pillow(0.15, 0.045, 0.17, 0.02, 1).turn(0, 0, -18).at(0.235, 0.865, 0).paint(palette.yellow[2]))
          .mirrored()
          .bind('Chest'),
      ],
    }),
  // The trader between the stars.
  Npc_15: () =>
    figure('Npc_15', {
      suit: palette.purple,
      trim: palette.yellow,
      boots: palette.wood,
      hair: 'short',
      hairPaint: '#3a2a20',
      helmet: 'none',
      back: 'pack',
      more: [
        moustache('#3a2a20'),
        onHead(
          torus(0.25, 0.1, 16, 6)
            .scale(1, 0.9, 0.95)
            .turn(-8, 0, 0)
            .at(0, 0.2, -0.03)
            .fade(palette.yellow[1], palette.yellow[3]),
          ball(0.24, 0.17, 0.23).at(0, 0.28, -0.05).paint(palette.purple[2]),
          ball(0.045, 0.055, 0.03).at(0, 0.225, 0.3).glow(lights.green),
          tube(
            [
              [0, 0.27, 0.29],
              [0.03, 0.42, 0.26],
              [0.09, 0.52, 0.2],
            ],
            [0.02, 0.045, 0.01],
            { sides: 5, steps: 5, flat: 0.3 },
          ).paint(palette.cyan[3]),
        ),
        // Goods tied on top of the pack.
        join(
          cylinder(0.07, 0.42, { sides: 8 }).turn(0, 0, 84).at(0.04, 0.97, -0.26).paint(palette.red[2]),
          box(0.16, 0.14, 0.14).turn(0, 20, 0).at(-0.12, 1.07, -0.27).paint(palette.wood[3]),
          ball(0.07).at(0.1, 1.08, -0.27).glow(lights.cyan),
        ).bind('Chest'),
      ],
    }),
  // The koi girl.
  Npc_16: () =>
    figure('Npc_16', {
      suit: palette.white,
      trim: palette.red,
      hair: 'buns',
      hairPaint: '#e4453f',
      helmet: 'none',
      lashes: true,
      skirt: true,
      back: 'none',
      more: [
        onHead(
          plate(
            [
              [0, -0.07],
              [0.14, -0.14],
              [0.25, -0.05],
              [0.19, 0.02],
              [0.26, 0.12],
              [0.12, 0.12],
              [0, 0.07],
            ],
            0.03,
            0.008,
          )
            .fade(palette.red[2], palette.white[4], 'x')
            .turn(0, -26, 10)
            .at(0.28, 0.02, -0.05)
            .mirrored(),
          torus(0.045, 0.02, 10, 4).at(0.185, 0.33, -0.04).paint(palette.yellow[2]).mirrored(),
        ),
        // A tail fin.
        plate(
          [
            [-0.05, 0.05],
            [-0.24, -0.16],
            [-0.1, -0.12],
            [0, -0.28],
            [0.1, -0.12],
            [0.24, -0.16],
            [0.05, 0.05],
          ],
          0.03,
          0.008,
        )
          .fade(palette.white[4], palette.red[2])
          .turn(52, 0, 0)
          .at(0, 0.46, -0.22)
          .bind('Hips'),
        star(0.045, 0.02).at(0.09, 0.78, 0.155).paint(palette.yellow[2]).bind('Chest'),
      ],
    }),
  // The boy with the lion's head.
  Npc_17: () =>
    figure('Npc_17', {
      suit: palette.red,
      trim: palette.yellow,
      boots: palette.red,
      hair: 'short',
      hairPaint: '#2b1a1a',
      helmet: 'none',
      back: 'none',
      more: [
        onHead(
          pillow(0.7, 0.34, 0.62, 0.165, 2).at(0, 0.28, -0.07).fade(palette.red[1], palette.red[2]),
          torus(0.31, 0.055, 16, 6).scale(1.06, 1, 0.98).at(0, 0.165, -0.05).paint(palette.white[4]),
          ball(0.075, 0.085, 0.05).at(0.15, 0.34, 0.21).paint(palette.white[4]).mirrored(),
          ball(0.04, 0.05, 0.03, 2).at(0.145, 0.335, 0.25).paint(palette.black[1]).mirrored(),
          ball(0.06, 0.05, 0.05).at(0, 0.27, 0.27).paint(palette.yellow[2]),
          ball(0.09, 0.1, 0.09).at(0.26, 0.45, -0.06).paint(palette.yellow[2]).mirrored(),
          lathe(
            [
              [0.05, 0],
              [0.035, 0.07],
              [0, 0.15],
            ],
            7,
            70,
          )
            .at(0, 0.4, 0.06)
            .paint(palette.yellow[2]),
        ),
        torus(0.2, 0.065, 14, 6).scale(1.05, 1, 0.95).at(0, 0.85, 0).paint(palette.white[4]).bind('Chest'),
      ],
    }),
};
