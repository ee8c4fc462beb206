/*
 * Builds a totem, a portal and a rocket, and offers the rocket's body on its own with a `broken`
 * form. What has to move sits in a named node apart from the still parts: the gem, the swirl, and
 * the rocket's hull with its flame and lamp. Looping clips then drive those nodes by name.
 * Outlines for `lathe` are pairs of radius and height, and parts laid over a hull repeat its
 * outline slightly larger so that they cover it.
 */
import { fading, stars } from '../effects/emitters';
import {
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
  Shape,
  type Triple,
  torus,
  wave,
} from '../kit';
import { linear } from '../kit/palette';
import { finished, hitBox } from './building';

const { steel, white, orange, navy, cyan, red, yellow, purple, black, rock: stone } = palette;

/** The station's heart: a friendly stone face that breathes out air. */
const totem = () => {
  // `y` is the bottom of the head, not its middle, so heads can be stacked by adding up heights.
  // `paint` needs at least four entries, as 1 and 3 are used.
  const head = (y: number, width: number, height: number, paint: readonly Paint[], shine: Triple) =>
    box(width, height, width * 0.94, 0.06)
      .fade(paint[1], paint[3])
      .at(0, y + height / 2, 0)
      // Friendly from its shadow side too.
      .made({ emissive: [...shine] });
  // The glowing pupil stands 0.015 out from the dark disc; level with it, the two faces would
  // coincide. Users take a copy, which keeps this one for the next place.
  const eye = join(
    cylinder(0.1, 0.05, { sides: 10 }).turn(90, 0, 0).paint(navy[1]),
    cylinder(0.065, 0.04, { sides: 10, bevel: 0 }).turn(90, 0, 0).glow(lights.cyan).at(0, 0, 0.02),
  );
  const wing = plate(
    [
      [0, 0],
      [0.1, 0.02],
      [0.16, 0.34],
      [0.09, 0.5],
      [0.02, 0.3],
    ],
    0.1,
    0.02,
  ).fade(orange[1], orange[3]);
  // Two cones meet with their wide ends at y 0, the lower one turned over. The tint goes by the
  // way a facet looks: downward ones are darkest, and upward ones differ between left and right,
  // so the cut shows though the material glows.
  const gem = join(
    cylinder(0.2, 0.2, { top: 0.001, sides: 6, bevel: 0 }).turn(180, 0, 0).at(0, -0.1, 0),
    cylinder(0.2, 0.34, { top: 0.001, sides: 6, bevel: 0 }).at(0, 0.17, 0),
  )
    .glow()
    .tint((_, normal) => linear(normal.y > 0 ? (normal.x > 0 ? '#d8ffff' : '#8df4ff') : '#38c9e6'));
  // The lowest face sleeps, the middle one looks around, the top one smiles. They see both ways.
  const faces = join(
    ...[-0.18, 0.18].map((x) => box(0.18, 0.045, 0.04, 0.01).paint(navy[1]).at(x, 0.62, 0.37)),
    box(0.26, 0.07, 0.05, 0.015).paint(navy[1]).at(0, 0.4, 0.37),
    ...[-0.16, 0.16].map((x) => eye.copy().at(x, 1.26, 0.335)),
    plate(
      [
        [-0.08, 0],
        [0.08, 0],
        [0, 0.13],
      ],
      0.1,
      0.02,
    )
      .paint(orange[2])
      .at(0, 1.08, 0.34),
    ...[-0.14, 0.14].map((x) => eye.copy().scale(0.8).at(x, 1.84, 0.295)),
    ...[-0.1, 0, 0.1].map((x, i) =>
      box(0.1, 0.05, 0.04, 0.012)
        .paint(white[4])
        .turn(0, 0, (i - 1) * 18)
        .at(x, 1.66 + Math.abs(i - 1) * 0.02, 0.3),
    ),
  );
  // The heads stack without a gap: 0.22 + 0.68 = 0.9, and 0.9 + 0.62 = 1.52. The yellow bands sit
  // on those seams and are 0.06 wider than the head below them, 0.84 against 0.78 for the first.
  // The faces are copied and turned by 180 degrees for the back.
  const body = join(
    box(0.98, 0.22, 0.98, 0.06).fade(stone[0], stone[2]).at(0, 0.11, 0),
    torus(0.43, 0.035, 16, 4).glow(lights.cyan).at(0, 0.235, 0),
    head(0.22, 0.78, 0.68, ['#8f5a46', '#c07c58', '#e8a878', '#ffcf9e'], [0.13, 0.06, 0.03]),
    head(0.9, 0.7, 0.62, [cyan[0], '#1c97a8', cyan[2], cyan[3]], [0.01, 0.1, 0.11]),
    head(1.52, 0.62, 0.56, ['#8f5a46', '#c07c58', '#e8a878', '#ffcf9e'], [0.13, 0.06, 0.03]),
    ...[0.9, 1.52, 2.06].map((y, i) =>
      box(0.84 - i * 0.08, 0.08, 0.8 - i * 0.08, 0.025)
        .paint(yellow[2])
        .at(0, y, 0),
    ),
    faces,
    faces.copy().turn(0, 180, 0),
    wing.copy().at(0.33, 1.02, 0),
    wing.copy().scale(-1, 1, 1).at(-0.33, 1.02, 0),
    cylinder(0.22, 0.12, { top: 0.15, sides: 8 }).paint(stone[2]).at(0, 2.14, 0),
  );
  // The gem's lower tip is at 2.3 and the cap ends at 2.2, so with a bob of 0.05 it still hovers
  // clear.
  const root = node(
    'Tuteng',
    hitBox(1, 3, 1),
    node(
      'Model',
      {},
      body,
      node('Gem', { at: [0, 2.5, 0] }, gem, torus(0.3, 0.02, 14, 4).glow(lights.cyan).turn(14, 0, 0)),
    ),
  );
  clip(root.find('Model'), 'Stand', 6, (t) => ({ Gem: { turn: [0, t * 360, 0], move: [0, wave(t, 2) * 0.05, 0] } }), {
    loop: true,
  });
  return finished(root);
};

/** A ring of stones around a swirl that leads elsewhere. */
const portal = () => {
  const arms = 5;
  const swirl = Shape.of(
    Array.from({ length: arms * 12 * 2 }, (_, i) => {
      // Each arm has 12 steps of two points, hence 24 indices. For i = 29 this gives arm 1, step
      // 2, side 1.
      const [arm, step, side] = [Math.floor(i / 24), Math.floor((i % 24) / 2), i % 2];
      const radius = 0.03 + step * 0.037;
      // Arms start a fifth of a turn apart and wind on by 0.34 radians a step. The second side
      // lies ahead by 0.42 at the centre and by 0.266 at the last step, which narrows the arm's
      // angle as it goes out.
      const angle = (arm / arms) * Math.PI * 2 + step * 0.34 + side * (0.42 - step * 0.014);
      return [Math.cos(angle) * radius, Math.sin(angle) * radius, 0.012] as const;
    }),
    Array.from({ length: arms * 11 }, (_, i) => {
      // Twelve steps leave eleven quads between them, so no quad joins two arms. For i = 12 the
      // first index is 24 + 2 = 26 and the quad is 26, 28, 29, 27.
      const at = Math.floor(i / 11) * 24 + (i % 11) * 2;
      return [at, at + 2, at + 3, at + 1];
    }),
  )
    .tint((point) => [0.75, 0.45, 1, 0.9 - Math.hypot(point.x, point.y) * 1.2])
    .made({ kind: 'glow', additive: true, doubleSided: true });
  const pool = cylinder(0.43, 0.015, { sides: 18, bevel: 0 })
    .turn(90, 0, 0)
    .haze((point) => (Math.hypot(point.x, point.y) > 0.3 ? [0.3, 0.06, 0.8, 0.85] : [0.1, 0.02, 0.3, 0.9]));
  // Stones are 40 degrees apart, with 20 added so that one stands at the very bottom, sunk into
  // the base. The small lights at multiples of 40 fall into the gaps. The turn is about the ring's
  // centre, so the lift to 0.62 has to come after it.
  const stones = Array.from({ length: 9 }, (_, i) =>
    box(0.2, 0.3, 0.2, 0.035)
      .fade(i % 2 ? purple[1] : stone[1], i % 2 ? purple[2] : stone[3])
      .at(0, 0.43, 0)
      .turn(0, 0, i * 40 + 20),
  );
  const root = node(
    'Chuansongmen',
    hitBox(1, 1, 1),
    node(
      'Model',
      {},
      join(
        ...stones.map((one) => one.at(0, 0.62, 0)),
        ...Array.from({ length: 9 }, (_, i) =>
          ball(0.035, 0.035, 0.035, 2)
            .glow(lights.purple)
            .at(0, 0.43, 0.11)
            .turn(0, 0, i * 40)
            .at(0, 0.62, 0),
        ),
        box(0.76, 0.12, 0.5, 0.04).paint(stone[1]).at(0, 0.06, 0),
      ),
      node('Pool', { at: [0, 0.62, 0] }, pool),
      node('Swirl', { at: [0, 0.62, 0] }, swirl),
      stars('Sparks', {
        at: [0, 0.62, 0],
        rate: 9,
        life: [0.7, 1.3],
        speed: [0.15, 0.4],
        radius: 0.35,
        size: [0.09, 0],
        colors: fading([0.85, 0.6, 1], [0.4, 0.5, 1]),
        blend: 'add',
      }),
    ),
  );
  // One whole turn per loop, so the end meets the start.
  clip(root.find('Model'), 'Stand', 3, (t) => ({ Swirl: [0, 0, -360 * t] }), { loop: true });
  return finished(root);
};

const hullProfile = [
  [0.34, 0.42],
  [0.56, 0.62],
  [0.66, 1.1],
  [0.62, 1.7],
  [0.44, 2.25],
  [0.2, 2.62],
  [0.05, 2.76],
] as const;

interface Wreckage {
  broken?: boolean;
}

/** The rocket's body without what is missing on a wreck. */
export function rocketBody({ broken = false }: Wreckage = {}): Shape {
  const hull = lathe(hullProfile, 14, 50).paint(white[3]);
  // Lies just outside the hull: radius 0.47 at height 2.24, where the hull has about 0.44. If
  // `hullProfile` changes, this outline and the belt's must change with it.
  const nose = lathe(
    [
      [0.47, 2.24],
      [0.222, 2.63],
      [0.06, 2.79],
    ],
    14,
    60,
  ).paint(red[2]);
  const belt = lathe(
    [
      [0.665, 0.98],
      [0.69, 1.0],
      [0.69, 1.14],
      [0.672, 1.16],
    ],
    14,
    60,
  ).paint(orange[2]);
  const porthole = join(
    torus(0.2, 0.05, 14, 6).turn(90, 0, 0).paint(steel[3]),
    cylinder(0.18, 0.05, { sides: 14 })
      .turn(90, 0, 0)
      .paint(broken ? black[1] : '#2f8fe0'),
    ...(broken ? [] : [box(0.05, 0.15, 0.02, 0).turn(0, 0, -35).at(-0.05, 0.03, 0.03).glow('#c8f2ff')]),
  )
    .turn(-6, 0, 0)
    .at(0, 1.6, 0.63);
  const fin = plate(
    [
      [0.5, 1.0],
      [0.98, 0.5],
      [1.06, 0.06],
      [0.9, 0.02],
      [0.5, 0.46],
    ],
    0.13,
    0.03,
  ).fade(red[1], red[2]);
  // A wreck lacks the fin at 135 degrees. The fin's outline begins at radius 0.5, inside the hull
  // where they meet, and the turn about the upright axis sets each copy in its place.
  const fins = (broken ? [45, 225, 315] : [45, 135, 225, 315]).map((yaw) => fin.copy().turn(0, yaw, 0));
  const engine = lathe(
    [
      [0.3, 0.46],
      [0.24, 0.36],
      [0.38, 0.14],
      [0.32, 0.14],
      [0.2, 0.32],
    ],
    12,
    35,
  ).fade(steel[0], steel[2]);
  // The hull widens upward here by 0.1 over 0.48, a slope of about 12 degrees, so the door leans
  // by as much to lie flat against it.
  const door = box(0.36, 0.36, 0.07, 0.04)
    .paint(broken ? steel[0] : steel[4])
    .turn(12, 0, 0)
    .at(0, 0.79, 0.585);
  return join(hull, nose, belt, porthole, engine, door, ...fins);
}

const rocket = () => {
  // Both cones start near y 0 and hang down, so scaling the node makes the flame grow downward
  // from the engine.
  const flame = join(
    lathe(
      [
        [0.05, 0],
        [0.26, -0.12],
        [0.2, -0.4],
        [0.01, -0.95],
      ],
      9,
      60,
    ).glow('#ff9a2e'),
    lathe(
      [
        [0.03, 0.02],
        [0.15, -0.1],
        [0.11, -0.3],
        [0.01, -0.6],
      ],
      9,
      60,
    )
      .glow('#fff2b8')
      .at(0, 0.015, 0),
  );
  const lamp = ball(0.06, 0.06, 0.06, 2).glow(lights.red);
  const root = node(
    'Huojian',
    // As slim as it is: what stands beside it is tapped past its hull.
    hitBox(1.5, 2.8, 1.5),
    node(
      'Rocket',
      {},
      node(
        'Hull',
        {},
        rocketBody(),
        node('Flame', { at: [0, 0.2, 0], scale: 0.001 }, flame),
        node('Lamp', { at: [0, 2.78, 0] }, lamp),
      ),
    ),
  );
  const animator = root.find('Rocket');
  // The lamp swells for half of the loop, from 0.7 to 1.2, and rests for the other half. `Flame`
  // is listed without a change and so keeps its own scale of 0.001, too small to see.
  clip(animator, 'Stand1', 2, (t) => ({ Lamp: { scale: 0.7 + 0.5 * Math.max(0, wave(t)) }, Hull: {}, Flame: {} }), {
    loop: true,
  });
  // The flame's scales near 1000 undo its own 0.001: its length comes to between 0.74 and 1.26.
  // The shaking mixes waves of different counts so that it looks uneven, yet all counts are whole,
  // which lets the loop close after 0.8 seconds. Flame and lamp hang under `Hull` and shake along
  // with it.
  clip(
    animator,
    'Stand3',
    0.8,
    (t) => ({
      Lamp: { scale: 1 + wave(t, 4) * 0.3 },
      Hull: {
        move: [wave(t, 6) * 0.012, wave(t, 5) * 0.015, wave(t, 7, 0.3) * 0.012],
        turn: [wave(t, 3) * 0.5, 0, wave(t, 4, 0.2) * 0.5],
      },
      Flame: { scale: [950 + wave(t, 6) * 120, 1000 + wave(t, 5, 0.4) * 260, 950 + wave(t, 6) * 120] },
    }),
    { loop: true },
  );
  return finished(root, { reach: 0.45, strength: 0.6 });
};

/** What a station is known by. */
export const prefabs: Record<string, () => ModelNode> = {
  Tuteng: totem,
  Chuansongmen: portal,
  Huojian: rocket,
};
