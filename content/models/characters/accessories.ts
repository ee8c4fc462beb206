/*
 * Makes the wearable and hand-held parts of characters as shapes that already sit in their place
 * on the figure. Head pieces go through `onHead`, the scarf and cape are bound to `Chest`, and
 * `inHand` binds what it is given to `Hand_R`. `star` and `lollipop` stay unbound around their own
 * origin, for another function to place. Pairs are drawn once on the positive x side and mirrored
 * last, so that tilt and offset are mirrored too.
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
  plate,
  type Shape,
  torus,
  tube,
} from '../kit';
import { onHead } from './head';

// What makes a figure a character: hats, ears, scarves, tools. All of it follows a bone.

/** Two round glasses on a band, pushed up on the forehead or before the eyes. */
export function goggles(y: number, out: number, rim: Paint, glass: Paint): Shape {
  // The layers rise toward the viewer: rim to 0.035, glass to 0.047, glint to 0.055. Lower the
  // glint and it sinks into the glass.
  const lens = join(
    cylinder(0.088, 0.07, { sides: 12, bevel: 0.016 }).paint(rim),
    cylinder(0.064, 0.05, { sides: 12, bevel: 0.012 }).at(0, 0.022, 0).paint(glass),
    box(0.05, 0.012, 0.014, 0.003).turn(0, 35, 0).at(-0.012, 0.049, -0.02).glow('#ffffff'),
  );
  // A turn of 78 rather than 90 degrees leaves the lenses looking slightly upward. Lenses and band
  // share `y`, so they move up and down together.
  return onHead(
    lens.turn(78, 0, 0).at(0.105, y, out).mirrored(),
    torus(0.305, 0.022, 18, 4).scale(1, 1.6, 0.96).at(0, y, -0.035).paint(palette.black[3]),
  );
}

export function rabbitEars(outside: Paint, inside: Paint): Shape {
  // The inner strip runs about 0.03 in front of the outer ear, or it would be buried in it.
  const ear = join(
    tube(
      [
        [0, 0, 0],
        [0.03, 0.2, 0],
        [0.05, 0.4, 0.02],
      ],
      [0.06, 0.085, 0.075, 0.035],
      { sides: 8, steps: 7, flat: 0.5 },
    ).paint(outside),
    tube(
      [
        [0.005, 0.05, 0.03],
        [0.03, 0.2, 0.034],
        [0.045, 0.34, 0.045],
      ],
      [0.03, 0.045, 0.02],
      { sides: 6, steps: 5, flat: 0.4 },
    ).paint(inside),
  );
  return onHead(ear.turn(-8, 0, -8).at(0.14, 0.3, -0.05).mirrored());
}

export function antlers(paint: Paint, tip: Paint): Shape {
  const horn = join(
    tube(
      [
        [0, 0, 0],
        [0.07, 0.11, 0],
        [0.075, 0.25, 0],
      ],
      [0.032, 0.028, 0.016],
      { sides: 4, steps: 3 },
    ),
    tube(
      [
        [0.055, 0.09, 0],
        [0.14, 0.14, 0.02],
        [0.165, 0.22, 0.02],
      ],
      [0.022, 0.02, 0.012],
      { sides: 4, steps: 3 },
    ),
  );
  // The tips are chosen by height before the horn is lifted by 0.26; afterwards the whole horn
  // would be above 0.19 and take the tip paint.
  return onHead(
    horn
      .paint(paint)
      .paintWhere(tip, ({ y }) => y > 0.19)
      .at(0.12, 0.26, -0.03)
      .mirrored(),
  );
}

/** Soft ears that stand off to the sides. */
export function deerEars(outside: Paint, inside: Paint): Shape {
  const ear = join(
    ball(0.13, 0.065, 0.04, 2).paint(outside),
    ball(0.09, 0.04, 0.03, 2).at(-0.005, 0, 0.018).paint(inside),
  );
  return onHead(ear.turn(0, -14, 16).at(0.36, 0.12, -0.05).mirrored());
}

/** A scarf around the neck with an end that blows behind. */
export function scarf(paint: readonly Paint[]): Shape {
  const end = tube(
    [
      [0.08, 0.85, -0.15],
      [0.13, 0.78, -0.32],
      [0.12, 0.62, -0.42],
      [0.16, 0.5, -0.5],
    ],
    [0.05, 0.07, 0.08, 0.07],
    { sides: 6, steps: 5, flat: 0.3 },
  );
  // Reads shades 1 to 3, so the list needs at least four entries.
  return join(
    torus(0.185, 0.062, 12, 5).scale(1, 0.95, 0.95).at(0, 0.86, 0).fade(paint[1], paint[2]),
    end.fade(paint[3], paint[1]),
  ).bind('Chest');
}

/** A cape from the shoulders to the knees. */
export function cape(outside: readonly Paint[], lining: Paint): Shape {
  const points = [
    [0.2, 0.82, -0.1],
    [0.26, 0.6, -0.3],
    [0.31, 0.36, -0.36],
    [0.35, 0.2, -0.42],
  ] as const;
  // The points run from shoulder to hem and are reversed, as the profile is given from the bottom
  // up.
  const cloth = lathe(points.map(([x, y]) => [x, y] as const).reverse(), 16, 80).warp((point) => {
    // Only the back half is cloth, the front half lies folded against it.
    const hang = (0.85 - point.y) * 0.28;
    // The lower the point, the further back it hangs: `hang` is about 0.01 at the neck and 0.18 at
    // the hem. The folded front always ends up at least 0.01 before the back, so the two layers do
    // not cross.
    point.z = point.z > 0 ? -0.12 - hang * 0.8 : point.z * 0.62 - 0.13 - hang;
  }, 80);
  return join(
    cloth.fade(outside[1], outside[2]).paintWhere(lining, ({ y }) => y < 0.22),
    torus(0.2, 0.05, 14, 5).scale(1.05, 1, 0.9).at(0, 0.845, -0.01).paint(outside[3]),
  ).bind('Chest');
}

/** A cap with a peak, as captains and messengers wear it. */
export function peakedCap(paint: readonly Paint[], band: Paint, badge: Paint): Shape {
  // Cap and band share the depth scale of 0.95 and the offset of -0.035, which keeps the band
  // tight around the cap.
  return onHead(
    lathe(
      [
        [0.275, 0.1],
        [0.285, 0.2],
        [0.345, 0.28],
        [0.31, 0.345],
        [0, 0.37],
      ],
      16,
      45,
    )
      .scale(1, 1, 0.95)
      .at(0, 0.03, -0.035)
      .fade(paint[1], paint[2]),
    torus(0.284, 0.026, 18, 5).scale(1, 1.5, 0.95).at(0, 0.185, -0.035).paint(band),
    pillow(0.36, 0.035, 0.2, 0.016, 1).turn(16, 0, 0).at(0, 0.155, 0.27).paint(palette.black[2]),
    star(0.062, 0.03).at(0, 0.285, 0.285).paint(badge),
  );
}

export function star(radius: number, thick: number): Shape {
  const outline = Array.from({ length: 10 }, (_, i): [number, number] => {
    // Even points are tips and odd ones dents at half the radius, 36 degrees apart. The first lies
    // at the top, so a radius of 0.062 starts at (0, 0.062) and dips to 0.031 next.
    const reach = i % 2 ? radius * 0.5 : radius;
    return [Math.sin((i / 10) * Math.PI * 2) * reach, Math.cos((i / 10) * Math.PI * 2) * reach];
  });
  return plate(outline, thick);
}

export function moustache(paint: Paint): Shape {
  // The half starts at x 0, so it meets its mirror image under the nose without a gap.
  return onHead(
    tube(
      [
        [0, -0.068, 0],
        [0.06, -0.078, 0.012],
        [0.13, -0.06, -0.012],
      ],
      [0.026, 0.03, 0.008],
      { sides: 6, steps: 5 },
    )
      .at(0, 0, 0.255)
      .paint(paint)
      .mirrored(),
  );
}

export function beard(paint: Paint): Shape {
  return onHead(
    pillow(0.5, 0.22, 0.22, 0.1, 2).at(0, -0.19, 0.1).paint(paint),
    ball(0.11, 0.11, 0.08, 3).at(0, -0.26, 0.2).paint(paint),
  );
}

/** A lamp on the front of a helmet. */
export function headLamp(rim: Paint, light: Paint): Shape {
  // Both discs have the same tilt, and the light is shifted along it far enough to stand out of
  // the rim.
  return onHead(
    cylinder(0.07, 0.08, { sides: 10 }).turn(80, 0, 0).at(0, 0.355, 0.17).paint(rim),
    cylinder(0.05, 0.03, { sides: 10 }).turn(80, 0, 0).at(0, 0.362, 0.212).glow(light),
  );
}

/** A tool or toy in the right hand. */
export function inHand(shape: Shape): Shape {
  // The origin of the shape is where the hand grips it, so model a tool around its handle.
  return shape.turn(28, 0, 10).at(-0.365, 0.42, 0.065).bind('Hand_R');
}

export function lollipop(): Shape {
  // The candy is stacked toward positive z, disc to 0.02, ring to 0.032, ball to 0.042, so each
  // layer shows in front of the last.
  return join(
    capsule(0.012, 0.3, 6).at(0, 0.08, 0).paint(palette.white[4]),
    cylinder(0.09, 0.04, { sides: 14, bevel: 0.014 }).turn(90, 0, 0).at(0, 0.28, 0).paint(palette.pink[2]),
    torus(0.05, 0.014, 9, 3).turn(90, 0, 0).at(0, 0.28, 0.018).paint(palette.white[4]),
    ball(0.02, 0.02, 0.02, 2).at(0, 0.28, 0.022).glow(lights.white),
  );
}
