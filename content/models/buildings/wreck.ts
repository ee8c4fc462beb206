/*
 * Builds the crashed rocket from the broken variant of `rocketBody`, tears a hole in it, blackens
 * it and leans it over among boulders and loose panels. The order matters: hole and hull are
 * joined upright, then sooted, then tilted as one. Smoke and fire from `smouldering` are added
 * beside the mesh, under the same `Model` node.
 */
import { smouldering } from '../effects/emitters';
import { box, cylinder, join, type ModelNode, node, palette, plate, tube } from '../kit';
import { finished, hitBox } from './building';
import { rocketBody } from './landmarks';
import { rock } from './rock';

const { steel, white, orange, red, black, rock: stone } = palette;

/** The same rocket as it came down. */
const wreck = () => {
  const panel = (x: number, z: number, yaw: number) =>
    box(0.5, 0.05, 0.36, 0.02).fade(white[0], white[2]).turn(8, yaw, 12).at(x, 0.06, z);
  // Where something has hit it: a hole with bent edges, and what hangs out of it.
  const hole = join(
    cylinder(0.27, 0.03, { sides: 7, bevel: 0 }).turn(90, 0, 0).paint(black[0]),
    ...[0, 50, 105, 150, 215, 260, 315].map((roll) =>
      plate(
        [
          [-0.09, 0],
          [0.09, 0],
          [0.02, 0.16],
        ],
        0.03,
        0.006,
      )
        .paint(steel[2])
        .turn(52, 0, 0)
        .at(0, 0.24, 0.02)
        .turn(0, 0, roll),
    ),
    tube(
      [
        [0.05, 0.05, -0.1],
        [0.1, -0.1, 0.25],
        [0.02, -0.4, 0.2],
      ],
      0.03,
      { sides: 5, steps: 5 },
    ).paint(orange[2]),
  );
  // At (-0.44, 0.48) the hole lies in the direction that its turn of -42 degrees faces, so it
  // looks straight out of the hull.
  const hull = join(rocketBody({ broken: true }), hole.turn(0, -42, 0).at(-0.44, 1.3, 0.48))
    .tint(({ x, y, z }, _, old) => {
      // Soot thins with height: capped at 0.8 near the foot, about 0.2 at y 2, none from y 3 up.
      // This needs the height along the upright rocket, hence before the lean.
      const soot = Math.max(0, Math.min(0.8, 1.1 - y * 0.45 + Math.sin(x * 6 + z * 4) * 0.25));
      return old.map((value, c) => (c < 3 ? value * (1 - soot) + [0.035, 0.03, 0.045][c] * soot : value));
    })
    .turn(0, 20, 0)
    .turn(16, 0, -21)
    .at(-0.2, -0.2, -0.3);
  // The emitter positions are fixed numbers in `Model`, so a different lean of the hull means
  // moving them by hand.
  const root = node(
    'Huojian1',
    // It leans.
    hitBox(1.5, 2.4, 1.6, 0.27, 0.1),
    node(
      'Model',
      {},
      join(
        hull,
        panel(-0.95, 0.8, 30),
        panel(0.9, 1.0, -25),
        plate(
          [
            [0, 0],
            [0.48, -0.5],
            [0.56, -0.94],
            [0.4, -0.98],
            [0, -0.54],
          ],
          0.13,
          0.03,
        )
          .fade(red[0], red[1])
          .turn(-84, 40, 0)
          .at(-1.1, 0.08, -0.3),
        rock([0.7, 0.3, 0.6], stone, 4).at(0.9, 0, 0.3),
        rock([0.5, 0.24, 0.5], stone, 7).at(-0.4, 0, -0.9),
        rock([0.9, 0.22, 0.8], stone, 9).at(0, 0, 0.2),
      ),
      ...smouldering(
        [-0.02, 1.3, 0.36],
        [0, 1.15, 0.51],
        [
          [1, 0.95, 0.6],
          [1, 0.5, 0.1],
        ],
      ),
    ),
  );
  return finished(root, { reach: 0.45, strength: 0.6 });
};

export const prefabs: Record<string, () => ModelNode> = {
  Huojian1: wreck,
};
