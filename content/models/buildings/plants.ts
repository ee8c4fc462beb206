/*
 * Makes small still prefabs: a clump of four shoots, and a fruit in two sizes. sapling and fruit
 * only make shapes; plain puts a shape under a Model node and bakes it.
 */
import { bake, ball, capsule, join, type ModelNode, node, palette, tube } from '../kit';

const { green, purple, wood, pink, yellow } = palette;

/** What grows on a planter; it stands with its foot in the earth. */
const sapling = () => {
  // A leaf is lifted by almost half its length before it tilts, so it turns about its end at the
  // stem. Each pair stands 90 degrees from the one below and is smaller: 0.15, 0.132, 0.114, then
  // 0.096.
  const shoot = (x: number, z: number, height: number, yaw: number) =>
    join(
      tube(
        [
          [0, -0.08, 0],
          [0, height * 0.5, 0.03],
          [0, height, 0],
        ],
        [0.05, 0.035, 0.02],
        { sides: 6, steps: 4 },
      ).fade(wood[2], wood[4]),
      ...[0.42, 0.6, 0.78, 0.94].flatMap((part, i) =>
        [0, 180].map((side) =>
          ball(0.05, 0.15 - i * 0.018, 0.02, 2)
            .fade(green[1], green[3])
            .at(0, 0.13 - i * 0.015, 0)
            .turn(58, side + i * 90, 0)
            .at(0, height * part, 0),
        ),
      ),
      ball(0.07, 0.07, 0.07, 2)
        .fade(purple[2], pink[3])
        .at(0, height + 0.03, 0),
    )
      .turn(0, yaw, 0)
      .at(x, 0, z);
  return join(
    shoot(-0.2, 0.14, 0.7, 20),
    shoot(0.2, -0.08, 0.95, 80),
    shoot(0.08, 0.24, 0.5, 140),
    shoot(-0.14, -0.2, 0.8, 230),
  );
};

/** Fruits hang from the potted tree's first twig; the others are this one, turned. */
const fruit = (size: number, ripe: boolean) => {
  // The centre hangs at 1.24 - size, so a bigger fruit grows downwards from the twig: 1.17 for
  // size 0.07 and 1.11 for 0.13, with both tops near 1.25.
  const body = ball(size, size * 1.1, size, 4).fade(ripe ? pink[1] : green[2], ripe ? yellow[3] : green[4]);
  return join(
    body,
    capsule(0.014, 0.12, 5)
      .paint(wood[1])
      .at(0, size * 1.1 + 0.03, 0),
  )
    .turn(0, 0, 0)
    .at(0.21, 1.24 - size, 0.21);
};

const plain = (name: string, shape: ReturnType<typeof fruit>): ModelNode =>
  bake(node(name, {}, node('Model', {}, shape)));

export const prefabs: Record<string, () => ModelNode> = {
  Flowers_01: () => plain('Flowers_01', sapling()),
  stage0: () => plain('stage0', fruit(0.07, false)),
  stage2: () => plain('stage2', fruit(0.13, true)),
};
