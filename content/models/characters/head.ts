/*
 * Builds a figure's head from simple shapes, with face, hair and helmet chosen by a HeadLook.
 * Parts are modelled around the middle of the head; headShapes gathers them and lets onHead move
 * them to HEAD and tie them to the 'Head' bone, while the eyes get a bone of their own. Features
 * of the face ask faceAt how far out the skull comes, so they depend on the same size constants as
 * the skull. Hanging hair, helmet lines and antennas are separate exports that a caller adds
 * itself.
 */
import {
  ball,
  box,
  capsule,
  cylinder,
  join,
  lathe,
  lights,
  type Paint,
  palette,
  pillow,
  type Shape,
  type Triple,
  torus,
  tube,
} from '../kit';

/** Middle of the head. */
const HEAD: Triple = [0, 1.13, 0.02];
const SKIN = '#ffdcb8';
/**
 * The skull and faceAt both read these, so the face follows a change here. ROUND has to stay
 * within half of the smallest side, 0.25.
 */
const [WIDTH, HEIGHT, DEPTH, ROUND] = [0.56, 0.5, 0.5, 0.235];

/** 'bald' grows only at the sides and the back, for under a hat. */
type Hair = 'short' | 'bob' | 'buns' | 'tail' | 'braids' | 'spiky' | 'bald' | 'none';
/** 'visor' hides the face behind dark glass with two shining eyes. */
export type Helmet = 'shell' | 'visor' | 'bubble' | 'none';

export interface HeadLook {
  skin?: Paint;
  /**
   * Also paints the lashes. Left out, it is a dark violet on an open face but cyan light behind a
   * visor.
   */
  eyes?: Paint;
  hair?: Hair;
  hairPaint?: Paint;
  lashes?: boolean;
  helmet?: Helmet;
  /**
   * Read at 1, 2 and 4, so a list needs at least five shades.
   */
  shell?: readonly Paint[];
  /** Ring of the helmet; as the trim of the suit when left out. */
  rim?: Paint;
  trim?: readonly Paint[];
}

/** How far the face comes out at this place beside its middle. */
function faceAt(x: number, y: number): number {
  // How far the place lies beyond the flat middle, into the rounding: 0 up to 0.045 sideways and
  // 0.015 up or down.
  const [a, b] = [Math.max(0, Math.abs(x) - WIDTH / 2 + ROUND), Math.max(0, Math.abs(y) - HEIGHT / 2 + ROUND)];
  // At the middle this gives 0.015 + 0.235 = 0.25; at x 0.108, y -0.015 it gives about 0.241. The
  // inner Math.max keeps a place outside the rounding from becoming NaN: it falls back to 0.015.
  return DEPTH / 2 - ROUND + Math.sqrt(Math.max(0, ROUND ** 2 - a ** 2 - b ** 2));
}

/**
 * A negative out sinks the shape into the skin, a positive one lifts it off.
 */
const onFace = (shape: Shape, x: number, y: number, out = 0) => shape.at(x, y, faceAt(x, y) + out);

/** Half an egg that stands out towards +z. */
function dome(width: number, height: number, out: number, sides = 10): Shape {
  // The profile is turned from y to z before it is scaled, so that the three sizes mean x, y and
  // z. Its back reaches 0.4 of out behind the origin, which closes the gap to a curved face.
  return lathe(
    [
      [1, -0.4],
      [0.94, 0.2],
      [0.62, 0.72],
      [0, 1],
    ],
    sides,
    80,
  )
    .turn(90, 0, 0)
    .scale(width, height, out);
}

export function headShapes(look: HeadLook): Shape[] {
  const {
    skin = SKIN,
    hair = 'short',
    helmet = 'shell',
    shell = palette.white,
    rim = look.trim?.[2] ?? palette.orange[2],
  } = look;
  // Returns before skull, face and hair are made, so skin, hair and lashes have no effect with a
  // visor.
  if (helmet === 'visor') {
    return [
      onHead(...shellHelmet(shell, rim), visor()),
      visorEyes(look.eyes ?? lights.cyan)
        .at(...HEAD)
        .bind('Eyes'),
    ];
  }
  const skull = pillow(WIDTH, HEIGHT, DEPTH, ROUND, 3).paint(skin);
  // The fallback for hairPaint stands here and in face; keep the two alike, or brows and hair part
  // in colour.
  const parts = [
    onHead(skull, ...face(look), ...hairOf(hair, look.hairPaint ?? palette.wood[1])),
    eyes(look)
      .at(...HEAD)
      .bind('Eyes'),
  ];
  if (helmet === 'shell') parts.push(onHead(...shellHelmet(shell, rim)));
  if (helmet === 'bubble') parts.push(onHead(...bubbleHelmet(rim)));
  return parts;
}

function eyes({ eyes: paint = '#33224a', lashes = false }: HeadLook): Shape {
  // The eye's front ends 0.018 before the face (0.02 - 0.002), so the two glints at 0.017 and
  // 0.018 lie on it instead of inside.
  const one = join(
    onFace(dome(0.042, 0.06, 0.02), 0.108, -0.015, -0.002).paint(paint),
    onFace(dome(0.016, 0.02, 0.008, 6), 0.122, 0.012, 0.017).glow('#ffffff'),
    onFace(dome(0.008, 0.009, 0.006, 5), 0.092, -0.04, 0.018).glow('#ffffff'),
  );
  // x and y are already places on the head; only z counts from the face, measured once near the
  // middle of the lash. The outer end has -0.01 because the face curves away there.
  const lash = tube(
    [
      [0.064, 0.03, 0],
      [0.11, 0.052, 0.008],
      [0.16, 0.036, -0.01],
    ],
    [0.006, 0.011, 0.006],
    { sides: 5, steps: 4 },
  ).at(0, 0, faceAt(0.11, 0.03));
  // Drawn without light, so that closed eyes leave no shadow on the face.
  return (lashes ? join(one, lash.paint(paint)) : one).made({ kind: 'glow' }).mirrored();
}

function face({ skin = SKIN, hairPaint = palette.wood[1] }: HeadLook): Shape[] {
  const brow = tube(
    [
      [0.07, 0.082, 0],
      [0.112, 0.096, 0.002],
      [0.155, 0.082, -0.012],
    ],
    0.009,
    { sides: 5, steps: 3 },
  ).at(0, 0, faceAt(0.11, 0.09));
  const smile = tube(
    [
      [-0.034, -0.092, -0.002],
      [0, -0.107, 0.003],
      [0.034, -0.092, -0.002],
    ],
    0.0085,
    { sides: 5, steps: 4 },
  );
  return [
    brow.paint(hairPaint).mirrored(),
    smile.at(0, 0, faceAt(0, -0.1)).paint('#8c3d44'),
    onFace(dome(0.036, 0.022, 0.008, 7), 0.172, -0.082, -0.003)
      .paint('#ff9d8c')
      .mirrored(),
    onFace(ball(0.016, 0.012, 0.012, 2), 0, -0.052, 0.002).paint(skin),
    ball(0.03, 0.05, 0.04, 2)
      .at(WIDTH / 2, -0.03, -0.01)
      .paint(skin)
      .mirrored(),
  ];
}

function hairOf(hair: Hair, paint: Paint): Shape[] {
  // Leaves before the fringe table is read, which has no entry for 'none'. The other styles share
  // the cap.
  if (hair === 'none') return [];
  // Its front ends at -0.055 + 0.26 = 0.205, behind the face at 0.25, while its top at 0.305 and
  // its back at -0.315 stand clear of the skull.
  const cap = pillow(WIDTH + 0.05, HEIGHT - 0.02, DEPTH + 0.02, 0.25, 2).at(0, 0.065, -0.055);
  // Leans around its own middle first, then moves to the skin and sinks in by 0.008.
  const lock = (x: number, y: number, size: number, lean: number) =>
    ball(size, size * 0.62, size * 0.5, 3)
      .turn(0, 0, lean)
      .at(x, y, faceAt(x, y) - 0.008);
  const fringe: Record<Exclude<Hair, 'none'>, Shape[]> = {
    bald: [],
    short: [lock(-0.09, 0.165, 0.12, -18), lock(0.07, 0.178, 0.13, 16), lock(0.18, 0.135, 0.08, 46)],
    spiky: [lock(-0.12, 0.16, 0.1, -30), lock(0, 0.165, 0.11, 8), lock(0.13, 0.16, 0.1, 34)],
    bob: [lock(-0.1, 0.15, 0.14, 14), lock(0.1, 0.16, 0.14, -14)],
    buns: [lock(-0.085, 0.158, 0.14, 22), lock(0.085, 0.158, 0.14, -22)],
    tail: [lock(-0.06, 0.16, 0.16, 20), lock(0.15, 0.145, 0.11, -38)],
    braids: [lock(-0.085, 0.158, 0.14, 24), lock(0.085, 0.158, 0.14, -24)],
  };
  const side = ball(0.05, 0.15, 0.085, 3)
    .at(WIDTH / 2 - 0.002, -0.06, 0.06)
    .mirrored();
  const parts = [cap, ...fringe[hair]];
  if (hair === 'bob') parts.push(side, pillow(WIDTH + 0.07, 0.36, 0.34, 0.15, 2).at(0, -0.1, -0.13));
  if (hair === 'buns') parts.push(ball(0.098, 0.098, 0.098, 3).at(0.185, 0.232, -0.04).mirrored());
  if (hair === 'braids' || hair === 'tail')
    parts.push(
      ball(0.036, 0.1, 0.06, 3)
        .at(WIDTH / 2, -0.03, 0.05)
        .mirrored(),
    );
  if (hair === 'spiky') {
    // The foot sits at y 0.2, inside the cap that reaches 0.305, so the open end stays hidden. A
    // lean with the opposite sign of x points outwards; a negative back tips the spike to the
    // rear.
    const spike = (x: number, z: number, lean: number, back: number) =>
      lathe(
        [
          [0.085, 0],
          [0.06, 0.08],
          [0, 0.19],
        ],
        6,
        70,
      )
        .turn(back, 0, lean)
        .at(x, 0.2, z);
    parts.push(
      spike(0, 0.06, 0, 14),
      spike(0.13, 0, -28, -4),
      spike(-0.13, 0, 28, -4),
      spike(0.05, -0.13, -10, -30),
      spike(-0.08, -0.13, 14, -30),
    );
  }
  return parts.map((part) => part.paint(paint));
}

/** Hair that swings at the back of the head. */
export function loose(hair: Hair, paint: Paint, band: Paint): Shape[] {
  // The tail hangs on a bone of its own, 'Tail', so it can move apart from the head; braids go
  // through onHead and move with it.
  if (hair === 'tail') {
    return [
      tube(
        [
          [0, 0.12, -0.26],
          [0, 0.13, -0.4],
          [0, -0.06, -0.47],
          [0, -0.27, -0.42],
        ],
        [0.05, 0.085, 0.08, 0.05, 0.012],
        { sides: 7, steps: 8 },
      ).paint(paint),
      torus(0.052, 0.02, 8, 5).turn(80, 0, 0).at(0, 0.125, -0.29).paint(band),
    ].map((part) => part.at(...HEAD).bind('Tail'));
  }
  if (hair === 'braids') {
    // The beads shrink and drift outwards on the way down: radius 0.06, 0.053, 0.046 at x 0.27,
    // 0.282, 0.294. Band and tuft continue that line, so they have to move along with it.
    const braid = join(
      ...[0, 1, 2].map((i) =>
        ball(0.06 - i * 0.007, 0.062, 0.056 - i * 0.005, 2)
          .at(0.27 + i * 0.012, -0.16 - i * 0.1, -0.03)
          .paint(paint),
      ),
      torus(0.034, 0.014, 8, 4).at(0.312, -0.425, -0.03).paint(band),
      ball(0.034, 0.045, 0.034, 2).at(0.315, -0.465, -0.03).paint(paint),
    );
    return [onHead(braid.mirrored())];
  }
  // Other styles have nothing loose; the empty list can be spread without a check.
  return [];
}

/** A hard helmet, open before the face. */
function shellHelmet(shell: readonly Paint[], rim: Paint): Shape[] {
  // Pairs of radius and depth, from the back at -0.39 to the opening at 0.15. The last two points
  // run back inside at a smaller radius and give the edge its thickness, 0.3 to 0.345, which the
  // rim covers.
  const dome = lathe(
    [
      [0, -0.39],
      [0.17, -0.365],
      [0.3, -0.27],
      [0.375, -0.12],
      [0.385, 0.03],
      [0.345, 0.15],
      [0.3, 0.15],
      [0.31, 0],
    ],
    18,
    60,
  );
  return [
    dome.turn(90, 0, 0).scale(1, 0.96, 1).fade(shell[2], shell[4]),
    torus(0.322, 0.036, 18, 5).turn(90, 0, 0).scale(1, 0.96, 1).at(0, 0, 0.158).paint(rim),
    join(
      cylinder(0.1, 0.07, { sides: 10, bevel: 0.02 }).turn(0, 0, -90).at(0.385, 0, -0.03).paint(rim),
      cylinder(0.055, 0.04, { sides: 8 }).turn(0, 0, -90).at(0.42, 0, -0.03).paint(shell[1]),
    ).mirrored(),
    pillow(0.09, 0.035, 0.42, 0.016, 1).at(0, 0.365, -0.08).paint(rim),
  ];
}

/** A line over the helmet from its opening to the back; 0 degrees runs over the left side, 90 over the top. */
export function helmetLine(angle: number, thickness: number): Shape {
  const points = [66, 90, 115, 140, 165].map((polar): Triple => {
    // 0.388 lies just above the widest radius of the shell, 0.385. The first angle, 66 degrees,
    // gives z 0.158, exactly where the rim sits.
    const [out, z] = [Math.sin((polar * Math.PI) / 180) * 0.388, Math.cos((polar * Math.PI) / 180) * 0.388];
    return [Math.cos((angle * Math.PI) / 180) * out, Math.sin((angle * Math.PI) / 180) * out * 0.96, z];
  });
  return tube(points, thickness, { sides: 4, steps: 5 });
}

function visor(): Shape {
  return lathe(
    [
      [0.31, 0.12],
      [0.27, 0.2],
      [0.16, 0.26],
      [0, 0.285],
    ],
    16,
    80,
  )
    .turn(90, 0, 0)
    .scale(1, 0.96, 1)
    .fade(palette.black[0], palette.navy[2]);
}

function visorEyes(light: Paint): Shape {
  // The depth of 0.262 is fitted to the curve of the visor; change both together, or the eyes sink
  // behind the glass.
  return capsule(0.03, 0.15, 8).scale(1, 1, 0.5).at(0.1, 0.0, 0.262).glow(light).mirrored();
}

/** A ball of clear glass on a ring. */
function bubbleHelmet(rim: Paint): Shape[] {
  return [
    lathe(
      [
        [0.2, -0.36],
        [0.33, -0.24],
        [0.405, -0.06],
        [0.39, 0.13],
        [0.29, 0.29],
        [0.15, 0.375],
        [0, 0.4],
      ],
      16,
      80,
    )
      .tint(() => [0.01, 0.022, 0.036, 1])
      .made({ kind: 'glow', additive: true }),
    tube(
      [
        [-0.2, 0.22, 0.28],
        [-0.27, 0.08, 0.3],
        [-0.27, -0.04, 0.305],
      ],
      [0.008, 0.02, 0.008],
      { sides: 5, steps: 6 },
    ).glow('#ffffff'),
    torus(0.25, 0.045, 18, 6).at(0, -0.33, -0.02).paint(rim),
  ];
}

/** Something worn on the head, modelled around its middle. */
export function onHead(...shapes: readonly Shape[]): Shape {
  // Moves by HEAD, so shapes must still be around the origin; one that is already in place would
  // land 1.13 too high.
  return join(...shapes)
    .at(...HEAD)
    .bind('Head');
}

export function antenna(side: 1 | -1, paint: Paint, light: Paint): Shape {
  const [x, y, z] = HEAD;
  // Tilted around its foot, then moved with HEAD included and bound here, so it must not go
  // through onHead as well.
  return join(
    capsule(0.011, 0.2, 6).at(0, 0.1, 0).paint(palette.steel[2]),
    ball(0.032, 0.032, 0.032, 2).at(0, 0.21, 0).glow(light),
    box(0.04, 0.05, 0.04, 0.01).paint(paint),
  )
    .turn(-8, 0, side * -14)
    .at(x + side * 0.33, y + 0.16, z - 0.05)
    .bind('Head');
}
