/*
 * Builds the visible body of a figure as a list of coloured shapes, each tied by name to the bones
 * it should follow. Limb positions are measured from the joint table, while torso, belt and back
 * gear use fixed heights that must be kept in step with it by hand. The helpers for chest and back
 * return unbound shapes, and the main function binds them to the chest. The caller skins the
 * finished list together with the head shapes.
 */
import {
  ball,
  box,
  capsule,
  cylinder,
  join,
  lights,
  type Paint,
  palette,
  pillow,
  type Shape,
  type Triple,
  torus,
  tube,
} from '../kit';
import { JOINTS } from './bones';

export interface SuitLook {
  /** Five steps from dark to light. */
  suit?: readonly Paint[];
  /**
   * Read by index: 1 and 2 in the common parts, and 3 as well for the pack's lid, so a shorter
   * list leaves a paint undefined.
   */
  trim?: readonly Paint[];
  gloves?: Paint;
  boots?: readonly Paint[];
  light?: Paint;
  back?: 'tank' | 'pack' | 'none';
  skirt?: boolean;
}

/** Suit, arms, legs and what is on the back. */
export function bodyShapes(look: SuitLook): Shape[] {
  // Later defaults read earlier ones, so `trim` has to stay before `gloves` and `boots`. A look
  // that sets only `trim` therefore recolours gloves and boots too.
  const {
    suit = palette.white,
    trim = palette.orange,
    gloves = trim[2],
    boots = trim,
    light = lights.cyan,
    back = 'tank',
    skirt = false,
  } = look;
  const { shoulder, elbow, wrist, leg, knee, ankle } = JOINTS;
  // Offsets a joint. The limbs are modelled on the left, which is +x, so a positive `dx` points
  // away from the body.
  const out = ([x, y, z]: Triple, dx: number, dy: number, dz = 0): Triple => [x + dx, y + dy, z + dz];
  // Narrows the upper half towards the shoulders: at y 0.11 the width factor is 0.89, at the top
  // (0.22) it is 0.78, and below the middle it stays 1. This has to run before `.at`, because the
  // formula counts y from the torso's own centre.
  const torso = pillow(0.4, 0.44, 0.31, 0.14, 2).warp((point) => {
    const wide = 1 - 0.22 * Math.max(0, point.y / 0.22);
    point.x *= wide;
    point.z *= wide;
  }, 80);
  // Only left limbs are written out; the right ones come from `mirrored()` on the join. A limb
  // shape added outside that join would appear on one side only.
  const parts = [
    torso.fade(suit[2], suit[3]).at(0, 0.605, 0).bind(['Hips', 'Chest'], 0.1),
    torus(0.17, 0.03, 14, 5).scale(1.06, 1, 0.86).at(0, 0.455, 0).paint(trim[2]).bind('Hips'),
    box(0.08, 0.06, 0.03, 0.012).at(0, 0.455, 0.165).paint(palette.yellow[2]).bind('Hips'),
    torus(0.155, 0.04, 14, 5).at(0, 0.835, 0).paint(trim[2]).bind('Chest'),
    chestBox(trim, light).bind('Chest'),
    join(
      tube([out(shoulder, -0.045, 0.005), shoulder, elbow, wrist], [0.082, 0.08, 0.068, 0.07], { sides: 7, steps: 5 })
        .fade(suit[2], suit[3])
        .bind(['Arm_L', 'Forearm_L'], 0.05),
      ball(0.094, 0.08, 0.09, 3)
        .at(...out(shoulder, 0.034, -0.004))
        .paint(trim[2])
        .bind('Arm_L'),
      torus(0.074, 0.02, 9, 4)
        .along(out(wrist, -0.012, 0.03, -0.005), elbow)
        .paint(trim[1])
        .bind('Forearm_L'),
      pillow(0.1, 0.125, 0.12, 0.048, 1)
        .turn(0, 0, 16)
        .at(...out(wrist, 0.015, -0.05))
        .paint(gloves)
        .bind('Hand_L'),
      ball(0.03, 0.045, 0.03, 2)
        .turn(-40, 0, -20)
        .at(...out(wrist, -0.012, -0.035, 0.062))
        .paint(gloves)
        .bind('Hand_L'),
      tube([out(leg, -0.01, 0.02), out(leg, 0, -0.06), knee, ankle], [0.1, 0.1, 0.088, 0.082], { sides: 7, steps: 5 })
        .fade(suit[1], suit[2])
        .bind(['Leg_L', 'Shin_L'], 0.05),
      box(0.07, 0.075, 0.04, 0.018)
        .at(...out(knee, 0, 0.005, 0.085))
        .paint(trim[2])
        .bind('Shin_L'),
      torus(0.088, 0.024, 10, 4)
        .at(...out(ankle, 0, 0.05))
        .paint(boots[1])
        .bind('Shin_L'),
      pillow(0.17, 0.13, 0.25, 0.06, 1)
        .at(...out(ankle, 0.004, -0.012, 0.035))
        .fade(boots[1], boots[2])
        .bind('Foot_L'),
      cylinder(0.087, 0.035, { sides: 8 })
        .scale(1, 1, 1.5)
        .at(...out(ankle, 0.004, -0.071, 0.035))
        .paint(palette.black[3])
        .bind('Foot_L'),
    ).mirrored(),
  ];
  // 'none' matches neither test, so nothing is added to the back.
  if (back === 'tank') parts.push(tanks(suit, trim, light).bind('Chest'));
  if (back === 'pack') parts.push(rucksack(trim).bind('Chest'));
  if (skirt) {
    // Sits at the height of the hip joint and follows the hips alone, so it does not bend with the
    // legs.
    const hem = torus(0.2, 0.075, 11, 5).scale(1.06, 1.1, 0.9).at(0, 0.4, 0);
    parts.push(hem.fade(trim[1], trim[2]).bind('Hips'));
  }
  return parts;
}

/**
 * Assembled around the origin, then tilted, then moved to the chest, so the tilt pivots on the box
 * itself. The lamp's front is at 0.024 + 0.01 = 0.034 against 0.025 for the box, which leaves it
 * 0.009 proud.
 */
function chestBox(trim: readonly Paint[], light: Paint): Shape {
  return join(
    box(0.16, 0.11, 0.05, 0.016).paint(palette.steel[1]),
    box(0.07, 0.045, 0.02, 0.006).at(-0.032, 0.015, 0.024).glow(light),
    cylinder(0.014, 0.02, { sides: 6 }).turn(90, 0, 0).at(0.04, 0.022, 0.028).glow(lights.red),
    cylinder(0.014, 0.02, { sides: 6 }).turn(90, 0, 0).at(0.04, -0.02, 0.028).glow(lights.green),
    box(0.07, 0.014, 0.016, 0.004).at(-0.032, -0.03, 0.024).paint(trim[2]),
  )
    .turn(-7, 0, 0)
    .at(0, 0.665, 0.145);
}

/**
 * Negative z is behind the figure. One bottle is placed at x 0.085 and mirrored for the other,
 * while the middle lamp stays outside the inner join so that it is not doubled.
 */
function tanks(suit: readonly Paint[], trim: readonly Paint[], light: Paint): Shape {
  return join(
    pillow(0.3, 0.34, 0.12, 0.05, 1).fade(suit[1], suit[3]).at(0, 0.62, -0.2),
    join(
      capsule(0.068, 0.32, 8).at(0.085, 0.64, -0.27).paint(trim[2]),
      cylinder(0.071, 0.035, { sides: 9, bevel: 0 }).at(0.085, 0.7, -0.27).paint(suit[3]),
      cylinder(0.03, 0.05, { sides: 6 }).at(0.085, 0.81, -0.27).paint(palette.steel[1]),
    ).mirrored(),
    box(0.05, 0.03, 0.02, 0.006).at(0, 0.5, -0.262).glow(light),
  );
}

/**
 * The capsule is turned by 90 about z to lie across the top of the pack.
 */
function rucksack(trim: readonly Paint[]): Shape {
  return join(
    pillow(0.32, 0.34, 0.18, 0.07, 1).fade(trim[1], trim[2]).at(0, 0.6, -0.23),
    box(0.34, 0.12, 0.2, 0.045).at(0, 0.74, -0.23).paint(trim[3]),
    capsule(0.06, 0.4, 6).turn(0, 0, 90).at(0, 0.85, -0.24).paint(palette.blue[2]),
    box(0.05, 0.08, 0.03, 0.01).at(0, 0.68, -0.33).paint(palette.yellow[2]),
  );
}
