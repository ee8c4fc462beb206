import { box, cylinder, join, lights, type Paint, palette, type Shape } from '../kit';
import { blocks, lampBlock } from './building';
import { cladBlock, type Tile, tiles } from './tiles';

const { navy, steel, white, orange, cyan, rock } = palette;

/** Warm stone of the home asteroid: what the player stands on from the first minute. */
const star = ['#8a5a48', '#b07a5c', '#cf9a74', '#e3b58c', '#f1cda6'];

/** Narrow joints, for what lies side by side by the hundred. */
const FINE = { height: 0.026, slant: 0.026, gap: 0.012 };

const starTop: Tile[] = [
  [0, 0, 0.58, 0.46, star[3]],
  [0.58, 0, 1, 0.62, star[4]],
  [0, 0.46, 0.58, 1, star[4]],
  [0.58, 0.62, 1, 1, star[3]],
];
const starSide: Tile[] = [
  [0, 0, 0.6, 0.4, star[1]],
  [0.6, 0, 1, 0.56, star[2]],
  [0, 0.4, 0.6, 1, star[3]],
  [0.6, 0.56, 1, 1, star[3]],
];

const plateTop: Tile[] = [
  [0, 0, 0.7, 1, '#ccd4e6'],
  [0.7, 0, 1, 1, '#b3bdd6'],
];
const plateSide: Tile[] = [
  [0, 0, 1, 0.22, steel[2]],
  [0, 0.22, 1, 1, white[1]],
];

const brickTop: Tile[] = [
  [0, 0, 0.5, 0.5, rock[3]],
  [0.5, 0, 1, 0.5, rock[4]],
  [0, 0.5, 0.5, 1, rock[4]],
  [0.5, 0.5, 1, 1, rock[3]],
];
const brickSide: Tile[] = [0, 1, 2, 3].flatMap((row): Tile[] => {
  const [low, high] = [row / 4, (row + 1) / 4];
  const paints = [rock[1 + (row % 2)], rock[2], rock[3]];
  return row % 2 === 0
    ? [
        [0, low, 0.5, high, paints[1]],
        [0.5, low, 1, high, paints[2]],
      ]
    : [
        [0, low, 0.25, high, paints[2]],
        [0.25, low, 0.75, high, paints[0]],
        [0.75, low, 1, high, paints[2]],
      ];
});

const armourTop: Tile[] = [
  [0, 0, 1, 0.14, navy[3]],
  [0, 0.86, 1, 1, navy[3]],
  [0, 0.14, 0.14, 0.86, navy[3]],
  [0.86, 0.14, 1, 0.86, navy[3]],
  [0.14, 0.14, 0.86, 0.86, navy[4]],
];
const armourSide: Tile[] = [
  [0, 0, 1, 0.3, navy[2]],
  [0, 0.3, 0.5, 1, navy[3]],
  [0.5, 0.3, 1, 1, navy[3]],
];

/** What is to be seen of these blocks from above, for wide floors of scenery. */
export const floors = {
  star: () => flatTop(starTop, star[1]),
  plate: () => flatTop(plateTop, steel[1]),
};

function flatTop(top: readonly Tile[], groove: Paint): Shape {
  return join(tiles(top, FINE), box(1, 1, 0.02, 0).paint(groove).at(0, 0, -0.037)).turn(-90, 0, 0);
}

/** A wall with a pane between an upper and a lower beam. */
function windowBlock(bars: boolean): Shape {
  // The posts stand a little behind the faces of the beams, which take in their round ends.
  const frame = [-0.41, 0.41].flatMap((x) =>
    [-0.41, 0.41].map((z) => box(0.16, 0.74, 0.16, 0.03).paint(white[2]).at(x, 0.5, z)),
  );
  const beam = box(1, 0.16, 1, 0.03);
  const pane = box(0.86, 0.7, 0.86, 0).paint(cyan[3]).glass(0.3).at(0, 0.5, 0);
  const bar = box(0.07, 0.7, 0.07, 0.015).paint(orange[2]);
  const cross = bars
    ? [0, 90, 180, 270].flatMap((yaw) => [
        bar.copy().at(0, 0.5, 0.45).turn(0, yaw, 0),
        box(0.7, 0.07, 0.07, 0.015).paint(orange[2]).at(0, 0.5, 0.45).turn(0, yaw, 0),
      ])
    : [];
  return join(
    ...frame,
    beam.copy().paint(steel[3]).at(0, 0.08, 0),
    beam.copy().paint(white[3]).at(0, 0.92, 0),
    pane,
    ...cross,
  );
}

function glassBlock(): Shape {
  const edge = box(1, 0.07, 0.07, 0.015).paint(white[3]);
  const ring = (y: number) => [0, 90, 180, 270].map((yaw) => edge.copy().at(0, y, 0.465).turn(0, yaw, 0));
  const posts = [45, 135, 225, 315].map((yaw) =>
    box(0.07, 1, 0.07, 0.015).paint(white[2]).at(0, 0.5, 0.6576).turn(0, yaw, 0),
  );
  const pane = box(0.94, 0.94, 0.94, 0).paint(cyan[4]).glass(0.34).at(0, 0.5, 0);
  return join(...ring(0.035), ...ring(0.965), ...posts, pane);
}

function lightBlock(): Shape {
  const body = cladBlock({
    top: [
      [0, 0, 1, 0.16, steel[2]],
      [0, 0.84, 1, 1, steel[2]],
      [0, 0.16, 0.16, 0.84, steel[2]],
      [0.84, 0.16, 1, 0.84, steel[2]],
    ],
    sides: [
      [0, 0, 1, 0.16, steel[1]],
      [0, 0.84, 1, 1, steel[3]],
      [0, 0.16, 0.16, 0.84, steel[2]],
      [0.84, 0.16, 1, 0.84, steel[2]],
    ],
    groove: navy[1],
  });
  const lamp = tiles([[0.17, 0.17, 0.83, 0.83, lights.warm]], { slant: 0.06, height: 0.04, gap: 0 }).glow();
  const lamps = [0, 90, 180, 270].map((yaw) => lamp.copy().at(0, 0, 0.495).turn(0, yaw, 0).at(0, 0.5, 0));
  // The one below lies on the body, which has no plates there.
  const below = lamp.copy().turn(90, 0, 0).at(0, -0.004, 0);
  return join(body, lamp.copy().turn(-90, 0, 0).at(0, 0.995, 0), below, ...lamps);
}

/** The station's core around the totem; it can't be broken, and looks it. */
function coreBlock(): Shape {
  const body = cladBlock({ top: armourTop, sides: armourSide, groove: navy[0] });
  const bolt = cylinder(0.045, 0.03, { sides: 6, bevel: 0.008 }).paint(orange[3]);
  const bolts = [-0.42, 0.42].flatMap((x) => [-0.42, 0.42].map((z) => bolt.copy().at(x, 1.005, z)));
  const line = box(0.36, 0.03, 0.02, 0).glow(lights.cyan);
  const lines = [0, 90, 180, 270].map((yaw) => line.copy().at(0, 0.15, 0.498).turn(0, yaw, 0));
  return join(body, ...bolts, ...lines);
}

export const prefabs = {
  ...blocks({
    Block1: () => cladBlock({ top: starTop, sides: starSide, groove: star[1], style: FINE }),
    Block6: () => cladBlock({ top: brickTop, sides: brickSide, groove: rock[0] }),
    Block9: () => cladBlock({ top: armourTop, sides: armourSide, groove: navy[0] }),
    Block11: glassBlock,
    Block12: () => cladBlock({ top: plateTop, sides: plateSide, groove: steel[1] }),
    Block16: coreBlock,
    Window1: () => windowBlock(true),
    Window2: () => windowBlock(false),
  }),
  ...blocks({ Block8: lightBlock }, lampBlock),
};
