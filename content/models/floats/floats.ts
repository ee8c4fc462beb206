/*
 * Builds the things that drift past to be caught, each as a root node with a ball for a collider,
 * a `Model` and a `Halo` of light. Small builders put a shape together from simple bodies around
 * the origin, and `float` enlarges it, measures it, lights it and bakes the result. The treasure
 * and the supply pod build their roots themselves, since they have further emitters and colliders
 * with fixed measures. Shapes are made anew at every call, so they may be changed in place on the
 * way.
 */
import { crystal, rock } from '../buildings/rock';
import { fading, glow, stars } from '../effects/emitters';
import {
  bake,
  ball,
  box,
  clip,
  cylinder,
  join,
  lathe,
  lights,
  type ModelNode,
  node,
  type Paint,
  palette,
  plate,
  type Shape,
  type Triple,
  torus,
  wave,
} from '../kit';

/**
 * The palette's `rock` is called `stone` here, because `rock` is already the imported builder.
 */
const { steel, white, orange, blue, cyan, red, yellow, green, purple, rock: stone } = palette;

/**
 * Paints run from dark to light, and the builders pick shades by their index, so a new list needs
 * five entries in this order.
 */
const starRock: readonly Paint[] = ['#c98a5e', '#e3a872', '#f4c48c', '#ffd9a8', '#ffe9c6'];
const copper: readonly Paint[] = ['#c2562a', '#e8743a', '#ff9148', '#ffb070', '#ffd3a4'];
const planks: readonly Paint[] = ['#8a4a24', '#b86a34', '#dc8c46', '#f0a860', '#ffc88a'];
const ice: readonly Paint[] = [cyan[1], cyan[2], cyan[3], cyan[4], white[4]];

/** What drifts past is larger than what it becomes in the hand: it must be seen from far away. */
const SIZE = 1.6;
/** Its own shadow side is never dark. */
const FILL: [number, number, number] = [0.26, 0.1, 0.04];

/**
 * It has no cover: `halo` adds its own, from 0 to 0.45 and back.
 */
type Light = readonly [number, number, number];
const gold: Light = [1, 0.84, 0.5];
const sea: Light = [0.45, 1, 0.95];

/** Something that drifts past, its middle in the origin. Its light says that it is worth catching. */
function float(name: string, shape: Shape, light: Light = gold): ModelNode {
  // Only the box of the result is kept, so this relies on `scale` changing the shape itself; the
  // same shape goes into the model below.
  const { min, max } = shape.scale(SIZE).box;
  // Half of the longest side: a box of 3.2 by 2 by 2 gives 1.6. The ball sits in the origin
  // wherever the box lies, so a shape that isn't centred would stick out on one side. The halo
  // takes its size from this too.
  const radius = Math.max(max.x - min.x, max.y - min.y, max.z - min.z) / 2;
  const colliders = [{ shape: 'sphere' as const, radius, center: [0, 0, 0] as const }];
  return bake(node(name, { colliders }, node('Model', {}, lit(shape)), halo(radius, light)));
}

function lit(shape: Shape): Shape {
  for (const patch of shape.patches) {
    // The spread comes last, so a material with an `emissive` of its own keeps it. Glowing and
    // hazy patches are left alone. A new object is made, so whatever else holds the old material
    // doesn't change.
    if (patch.material.kind === 'lit') patch.material = { emissive: FILL, ...patch.material };
  }
  return shape;
}

/** A soft light around it, and a glint now and then. */
const halo = (radius: number, light: Light) =>
  node(
    'Halo',
    {},
    glow('Light', {
      rate: 1,
      burst: 1,
      life: 2,
      size: [radius * 4, radius * 4.6],
      colors: [
        [...light, 0],
        [...light, 0.45],
        [...light, 0],
      ],
      blend: 'add',
      follows: true,
      behind: radius,
    }),
    stars('Glint', {
      rate: 0.5,
      life: 0.7,
      radius: radius * 0.8,
      size: [radius * 1.4, 0],
      spin: 50,
      colors: fading([1, 1, 1, 0], [1, 1, 0.9], light),
      follows: true,
    }),
  );

/**
 * The large rock is lowered by half its height to bring its middle to the origin: at size 0.6 it
 * is 0.48 high and goes down 0.24. The small one takes the next seed, so it isn't just a smaller
 * copy.
 */
const boulder = (size: number, paint: readonly Paint[], seed: number) =>
  join(
    rock([size, size * 0.8, size * 0.9], paint, seed).at(0, -size * 0.4, 0),
    rock([size * 0.5, size * 0.42, size * 0.5], paint, seed + 1).at(size * 0.36, -size * 0.1, size * 0.14),
  );

/**
 * The rows are x, y, z and size of the copper lumps, spread so that they show from several sides.
 * A lump's seed comes from its row, so another order gives other forms.
 */
const copperRock = () =>
  join(
    rock([0.86, 0.7, 0.8], stone, 4).at(0, -0.35, 0),
    ...[
      [0.3, 0.2, 0.24, 0.3],
      [-0.34, 0.12, 0.16, 0.26],
      [0.06, -0.3, 0.3, 0.24],
      [-0.1, 0.24, -0.3, 0.3],
      [0.36, -0.08, -0.2, 0.24],
    ].map(([x, y, z, size], i) =>
      rock([size * 1.25, size * 1.25, size * 1.25], copper, i + 2, 0.3).at(x, y - size / 2, z),
    ),
  );

const drift = () => {
  const bark = ['#b8683c', '#f0b070'] as const;
  // The pale core is 0.02 longer than the bark and shows as a cut face at both ends. The bands
  // follow the taper: at y = 0.12 the trunk has a radius of 0.170 and the band 0.183, so it stands
  // out a little.
  const trunk = join(
    cylinder(0.2, 1.15, { top: 0.15, sides: 9, bevel: 0.015 }).fade(...bark),
    cylinder(0.16, 1.17, { top: 0.115, sides: 9, bevel: 0 }).paint('#ffe6b4'),
    ...[-0.3, 0.12].map((y) =>
      cylinder(0.2 - (y + 0.3) * 0.04, 0.07, { sides: 9, bevel: 0.02 })
        .paint('#93502e')
        .at(0, y, 0),
    ),
  );
  // The branch is first lifted by half its length, so that it turns about its foot, and only then
  // raised to its place on the trunk.
  const branch = (y: number, yaw: number, length: number) =>
    join(
      cylinder(0.07, length, { top: 0.05, sides: 7, bevel: 0.01 }).paint(bark[1]),
      cylinder(0.04, length + 0.012, { sides: 7, bevel: 0 }).paint('#ffe6b4'),
    )
      .at(0, length / 2, 0)
      .turn(52, yaw, 0)
      .at(0, y, 0);
  // The trunk is tipped over last, so the heights of the branches are measured along it while it
  // stands.
  return join(trunk, branch(0.16, 30, 0.46), branch(-0.1, 190, 0.4), branch(0.34, 250, 0.34)).turn(0, 0, 68);
};

/** Boards and bands around whatever was worth packing. */
const crate = (board: readonly Paint[], band: Paint) => {
  // Boards 0.24 high stand 0.27 apart, which leaves gaps of 0.03. They reach from 0.38 to 0.42,
  // right on the face of the inner box of 0.76, whose dark paint shows through the gaps.
  const plank = box(0.8, 0.24, 0.04, 0.012);
  const side = [-0.27, 0, 0.27].map((y, i) =>
    plank
      .copy()
      .paint(board[2 + (i % 2)])
      .at(0, y, 0.4),
  );
  // Turns that bring the front boards to the four sides, the top and the bottom.
  const faces: Triple[] = [
    [0, 0, 0],
    [0, 90, 0],
    [0, 180, 0],
    [0, 270, 0],
    [90, 0, 0],
    [-90, 0, 0],
  ];
  const edge = box(0.11, 0.94, 0.11, 0.02).paint(band);
  // Board and edge are patterns, copied before they are turned or moved. An edge stands 0.58 out
  // along a diagonal, which is 0.41 in x and in z, the same 0.41 at which the bands run.
  return join(
    box(0.76, 0.76, 0.76, 0).paint(board[0]),
    ...faces.flatMap((turn) => side.map((one) => one.copy().turn(...turn))),
    ...[45, 135, 225, 315].map((yaw) =>
      edge
        .copy()
        .turn(0, -yaw, 0)
        .at(Math.sin((yaw * Math.PI) / 180) * 0.58, 0, Math.cos((yaw * Math.PI) / 180) * 0.58),
    ),
    ...[-0.41, 0.41].flatMap((y) =>
      [0, 90, 180, 270].map((yaw) => box(0.72, 0.11, 0.11, 0.02).paint(band).at(0, y, 0.41).turn(0, yaw, 0)),
    ),
  );
};

/**
 * At y = 0.3 the wall has narrowed from 0.37 to 0.343. The hoops have a radius of 0.355 there, so
 * they sit partly in the wood and partly proud of it.
 */
const barrel = () =>
  join(
    lathe(
      [
        [0.3, -0.46],
        [0.37, -0.2],
        [0.37, 0.2],
        [0.3, 0.46],
      ],
      12,
      40,
    ).fade(planks[1], planks[3]),
    ...[-0.3, 0.3].map((y) => torus(0.355, 0.03, 12, 5).paint(steel[3]).at(0, y, 0)),
    cylinder(0.24, 0.05, { sides: 10, bevel: 0.01 }).paint(planks[4]).at(0, 0.46, 0),
    cylinder(0.24, 0.05, { sides: 10, bevel: 0.01 }).paint(planks[2]).at(0, -0.46, 0),
  );

/** A sealed capsule with a lamp at each end. */
const capsulePod = (body: readonly Paint[], trim: Paint, light: Paint) =>
  join(
    lathe(
      [
        [0.14, -0.62],
        [0.34, -0.48],
        [0.36, -0.2],
        [0.36, 0.2],
        [0.34, 0.48],
        [0.14, 0.62],
      ],
      12,
      40,
    ).fade(body[1], body[3]),
    ...[-0.34, 0, 0.34].map((y) => torus(0.365, 0.035, 14, 5).paint(trim).at(0, y, 0)),
    ...[-1, 1].map((side) =>
      ball(0.11, 0.09, 0.11, 2)
        .glow(light)
        .at(0, side * 0.64, 0),
    ),
    ...[0, 90, 180, 270].map((yaw) => box(0.16, 0.09, 0.03, 0).glow(light).at(0, 0.17, 0.355).turn(0, yaw, 0)),
    ...[0, 120, 240].map((yaw) =>
      plate(
        [
          [0, 0],
          [0.2, -0.1],
          [0.2, -0.34],
          [0, -0.24],
        ],
        0.05,
        0.012,
      )
        .paint(trim)
        .at(0.33, -0.22, 0)
        .turn(0, yaw, 0),
    ),
  ).turn(0, 0, 62);

/** The rare find: gold from end to end, and it sparkles. */
const treasure = () =>
  bake(
    node(
      'Float6',
      { colliders: [{ shape: 'sphere', radius: 1.1, center: [0, 0, 0] }] },
      node(
        'Model',
        {},
        lit(
          join(
            crate(['#d88a1c', '#ffb93a', '#ffc94a', '#ffe07a'], red[2]).scale(0.92, 0.8, 0.92),
            crystal([0, 0.3, 0], [0.1, 1, 0], 0.14, 0.42, purple),
            crystal([0.16, 0.3, 0.1], [0.7, 1, 0.4], 0.1, 0.32, ice),
          ).scale(SIZE),
        ),
      ),
      halo(1.3, gold),
      stars('Shine', {
        rate: 6,
        life: [0.6, 1],
        speed: [0, 0.15],
        radius: 1.4,
        size: [0.6, 0],
        spin: 60,
        colors: fading([1, 0.95, 0.6, 0], [1, 0.95, 0.7], [1, 0.8, 0.3]),
      }),
    ),
  );

/** A supply pod under a sail, sent to whoever catches it. */
const supplyPod = () => {
  // The pod has eight sides, so its flat faces are 0.5 * cos(22.5°) = 0.46 from the middle. The
  // extra 22.5 degrees put the crosses on such faces instead of on edges, and 0.475 lays them on
  // the surface.
  const pod = join(
    cylinder(0.5, 0.6, { sides: 8, bevel: 0.08 }).fade(white[2], white[4]),
    ...[-0.2, 0.2].map((y) => torus(0.5, 0.045, 8, 5).paint(orange[2]).at(0, y, 0)),
    ...[0, 1, 2, 3].map((i) =>
      join(box(0.3, 0.1, 0.03, 0).paint(red[2]), box(0.1, 0.3, 0.03, 0).paint(red[2]))
        .at(0, 0, 0.475)
        .turn(0, i * 90 + 22.5, 0),
    ),
    cylinder(0.3, 0.16, { top: 0.2, sides: 8 }).paint(steel[2]).at(0, -0.36, 0),
  );
  const sail = lathe(
    [
      [0.98, 1.1],
      [0.86, 1.38],
      [0.5, 1.6],
      [0.02, 1.68],
    ],
    10,
    25,
  )
    .tint((point) => {
      // Numbers the sail's ten sectors of 36 degrees and takes odd or even: at 0 degrees 5.01
      // gives 1, red, and at 36 degrees 6.01 gives 0, white. The 0.01 keeps points right on a seam
      // from falling to either side by rounding.
      const stripe = Math.floor(((Math.atan2(point.x, point.z) / Math.PI + 1) * 5 + 0.01) % 2);
      return stripe ? [1, 0.25, 0.1] : [0.95, 0.95, 1];
    })
    .made({ doubleSided: true });
  // Five ropes, one for every second corner of the sail. They begin just inside the pod, at 0.36
  // and 0.28, and end near the sail's rim at 0.98 and 1.1.
  const ropes = [0, 72, 144, 216, 288].map((yaw) =>
    cylinder(0.012, 1.0, { sides: 4, bevel: 0 })
      .paint(steel[4])
      .at(0, 0.5, 0)
      .along([0.36, 0.28, 0], [0.94, 1.12, 0])
      .turn(0, yaw, 0),
  );
  // The sail reaches up to 1.68, so the collider's middle is set 0.3 above the origin, which
  // `float` couldn't do. `SIZE` isn't applied here: these measures are final.
  const root = node(
    'Float14',
    { colliders: [{ shape: 'sphere', radius: 1.0, center: [0, 0.3, 0] }] },
    node(
      'Model',
      {},
      join(pod, sail, ...ropes),
      node('Lamp', { at: [0, -0.5, 0] }, ball(0.1, 0.1, 0.1, 2).glow(lights.green)),
    ),
    halo(1.2, gold),
    node('Glow', {
      at: [0, -0.5, 0],
      particles: {
        rate: 2,
        loop: true,
        life: [0.8, 0.8],
        speed: [0, 0],
        size: [0.2, 1.6],
        colors: [
          [0.4, 1, 0.55, 0.7],
          [0.4, 1, 0.55, 0],
        ],
        shape: 'ring',
        max: 4,
      },
    }),
  );
  // `Lamp` is a node of its own and not joined to the pod, so that the clip can make it swell by
  // itself. The key must match its name.
  clip(root.find('Model'), 'Stand', 1, (t) => ({ Lamp: { scale: 0.8 + 0.4 * wave(t) } }), { loop: true });
  return bake(root);
};

/**
 * The ribs are 0.02 thicker than the sheet, so they stand out by 0.01 on both faces.
 */
const scrap = () =>
  join(
    box(0.9, 0.07, 0.62, 0.025).fade(white[1], white[3]),
    ...[-0.3, 0, 0.3].map((x) => box(0.03, 0.09, 0.6, 0.006).paint(steel[1]).at(x, 0, 0)),
    box(0.3, 0.12, 0.2, 0.03).paint(orange[2]).at(0.2, 0.08, 0.1),
    cylinder(0.035, 0.5, { sides: 6, bevel: 0.008 }).turn(0, 0, 74).paint(steel[3]).at(-0.46, 0.08, -0.16),
  ).turn(16, 0, 22);

const satellite = () => {
  // The panel is put together around the origin and moved out as one, so its bars are placed from
  // its own middle.
  const panel = join(
    box(0.5, 0.03, 0.34, 0.008).paint(blue[1]),
    ...[-0.16, 0, 0.16].map((x) => box(0.012, 0.036, 0.34, 0).paint(blue[3]).at(x, 0, 0)),
    box(0.5, 0.036, 0.012, 0).paint(blue[3]),
  ).at(0.5, 0, 0);
  // The dish's outline runs out to the rim and back inside, which gives it a wall with two faces,
  // so it needs no `doubleSided`.
  return join(
    box(0.34, 0.4, 0.34, 0.05).fade(yellow[1], yellow[3]),
    panel.mirrored(),
    lathe(
      [
        [0.02, 0],
        [0.2, 0.12],
        [0.18, 0.12],
        [0.01, 0.03],
      ],
      10,
    )
      .paint(white[3])
      .at(0, 0.2, 0),
    ball(0.04, 0.04, 0.04, 2).glow(lights.red).at(0, -0.24, 0),
  );
};

/** All that drifts past the station. */
export const prefabs: Record<string, () => ModelNode> = {
  Float1: () => float('Float1', boulder(0.6, stone, 2)),
  Float2: () => float('Float2', boulder(0.7, ice, 5)),
  Float3: () => float('Float3', scrap()),
  Float4: () => float('Float4', barrel()),
  Float5: () => float('Float5', crate(planks, steel[4])),
  Float6: treasure,
  // The green lid covers the barrel's upper one, being wider and a little higher. Both are joined
  // before the turn, so they tilt together.
  Float7: () =>
    float(
      'Float7',
      join(barrel(), cylinder(0.26, 0.06, { sides: 10, bevel: 0.01 }).glow(lights.green).at(0, 0.48, 0)).turn(0, 0, 24),
    ),
  Float8: () => float('Float8', satellite()),
  Float9: () => float('Float9', copperRock()),
  Float10: () => float('Float10', capsulePod(blue, white[3], lights.cyan), sea),
  // The crystals start in the middle of the boulder and lean outward, so their feet are hidden in
  // the stone.
  Float11: () =>
    float(
      'Float11',
      join(
        boulder(0.5, stone, 8),
        ...[0, 120, 240].map((yaw) => crystal([0, 0, 0], [0.6, 1, 0], 0.09, 0.52, green).turn(0, yaw, 0)),
      ),
    ),
  Float12: () => float('Float12', boulder(0.84, starRock, 3)),
  Float13: () => float('Float13', drift()),
  Float14: supplyPod,
};
