/*
 * Builds four hand weapons as nodes made of shapes, with the blades rising along y from the grip.
 * Blades are outlined flat in x and y and then turned by 90 about y, which lays their width along
 * z. Only the saw moves: it is a child node that two clips turn.
 */
import { ball, box, clip, cylinder, join, keyed, lights, type ModelNode, node, palette, plate, torus } from '../kit';
import { grip, IN_VIEW } from './parts';

/** Bare hands: only a band of light around the knuckles. */
export function fist(): ModelNode {
  return node('Shou01', {}, box(0.02, 0.17, 0.03, 0.006).at(0.055, 0, -0.13).glow(lights.cyan));
}

export function greatSword(): ModelNode {
  const blade = plate(
    [
      [-0.11, 0],
      [0.11, 0],
      [0.13, 0.72],
      [0.1, 0.9],
      [0, 1.04],
      [-0.1, 0.9],
      [-0.13, 0.72],
    ],
    0.075,
    0.032,
  );
  // Its depth of 0.086 is more than the blade's 0.075, so it shows on both faces instead of lying
  // hidden inside.
  const groove = box(0.06, 0.62, 0.086, 0.01);
  return node(
    'Weapon01',
    IN_VIEW,
    grip({ wrap: palette.purple[1], ring: palette.yellow[2] }),
    blade.fade(palette.steel[3], palette.white[4]).turn(0, 90, 0).at(0, 0.24, 0),
    groove.turn(0, 90, 0).at(0, 0.62, 0).paint(palette.steel[2]),
    box(0.1, 0.1, 0.46, 0.035).at(0, 0.2, 0).paint(palette.yellow[2]),
    ball(0.06, 0.06, 0.05).at(0, 0.2, -0.24).paint(palette.yellow[1]),
    ball(0.06, 0.06, 0.05).at(0, 0.2, 0.24).paint(palette.yellow[1]),
    ball(0.062, 0.05, 0.05, 2).at(0, 0.21, 0).glow(lights.purple),
  );
}

export function lightSword(): ModelNode {
  const blade = plate(
    [
      [-0.045, 0],
      [0.06, 0],
      [0.075, 0.5],
      [0.03, 0.98],
      [-0.03, 0.72],
    ],
    0.04,
    0.016,
  );
  // Follows the blade's outline with a margin, its tip at 1.09 against 0.98, and is later raised
  // by the same 0.26, so the glow surrounds the blade. Change both outlines together.
  const halo = plate(
    [
      [-0.1, -0.03],
      [0.12, -0.03],
      [0.14, 0.52],
      [0.05, 1.09],
      [-0.08, 0.74],
    ],
    0.07,
    0.03,
  );
  return node(
    'Weapon11',
    IN_VIEW,
    grip({ wrap: palette.white[3], ring: palette.cyan[2] }),
    blade.fade('#e8ffff', '#9ff6ff').made({ kind: 'glow' }).turn(0, 90, 0).at(0, 0.26, 0),
    halo
      .tint(() => [0.08, 0.5, 0.75, 0.55])
      .made({ kind: 'glow', additive: true })
      .turn(0, 90, 0)
      .at(0, 0.26, 0),
    // Two wings guard the hand.
    plate(
      [
        [0, 0],
        [0.13, 0.03],
        [0.3, 0.18],
        [0.14, 0.12],
        [0.02, 0.1],
      ],
      0.06,
      0.015,
    )
      .fade(palette.white[2], palette.white[4])
      .turn(0, 90, 0)
      .at(0, 0.17, 0),
    plate(
      [
        [0, 0],
        [-0.1, 0.03],
        [-0.22, 0.13],
        [-0.1, 0.1],
        [0, 0.1],
      ],
      0.06,
      0.015,
    )
      .fade(palette.white[2], palette.white[4])
      .turn(0, 90, 0)
      .at(0, 0.17, 0),
    cylinder(0.06, 0.08, { sides: 8 }).at(0, 0.2, 0).paint(palette.cyan[1]),
  );
}

/** A grip with a round saw that turns by itself. */
export function spinningBlade(): ModelNode {
  const teeth = Array.from({ length: 20 }, (_, i): [number, number] => {
    // Odd points are pushed on by 0.75 of a step, which rakes the teeth: point 0 lies at 0
    // degrees, point 1 at 31.5 and point 2 at 36.
    const angle = ((i + (i % 2 ? 0.75 : 0)) / 20) * Math.PI * 2;
    // Even points are the ten tips, odd ones the notches between them.
    const radius = i % 2 ? 0.2 : 0.29;
    return [Math.cos(angle) * radius, Math.sin(angle) * radius];
  });
  // A separate node, so that the clips can turn it by name about its own centre. paintWhere has to
  // come before the turn, as it measures the radius in the plate's x and y.
  const saw = node(
    'Saw',
    { at: [0, 0.74, -0.05] },
    plate(teeth, 0.035, 0.01)
      .paint(palette.white[2])
      .paintWhere(palette.white[4], ({ x, y }) => Math.hypot(x, y) > 0.24)
      .turn(0, 90, 0),
    join(
      cylinder(0.11, 0.075, { sides: 6 }).paint(palette.orange[2]),
      cylinder(0.045, 0.1, { sides: 6 }).paint(palette.black[2]),
    ).turn(0, 0, 90),
  );
  const weapon = node(
    'Weapon15',
    IN_VIEW,
    grip({ wrap: palette.black[2], ring: palette.orange[2] }),
    box(0.13, 0.2, 0.19, 0.035).at(0, 0.27, 0).fade(palette.orange[1], palette.orange[2]),
    box(0.04, 0.44, 0.08, 0.012).at(-0.06, 0.56, -0.02).paint(palette.steel[1]).mirrored(),
    torus(0.05, 0.016, 8, 4).turn(0, 0, 90).at(0.07, 0.27, 0).paint(palette.black[2]).mirrored(),
    cylinder(0.035, 0.15, { sides: 8 }).turn(0, 0, 90).at(0, 0.27, 0).glow(lights.warm),
    saw,
  );
  // Whole turns end where they began and linear keeps the speed even, so the loop shows no seam.
  const spin = (turns: number) => keyed([0, { Saw: [0, 0, 0] }], [1, { Saw: [-360 * turns, 0, 0] }, 'linear']);
  clip(weapon, 'Stand', 1.2, spin(1), { loop: true });
  // Four turns in 0.55 against one in 1.2: nearly nine times as fast.
  clip(weapon, 'Attack', 0.55, spin(4));
  return weapon;
}
