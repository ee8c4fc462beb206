import { ball, join, lathe, type Paint, palette, type Shape, type Triple, tube } from '../kit';

// Faces and weapons that monsters grow.

interface EyeLook {
  white?: Paint;
  iris?: Paint;
  lid: Paint;
  /** How angrily the lid leans, in degrees. */
  anger?: number;
  /** How far the lid is open, in degrees. */
  open?: number;
}

/** An eye looking to +z; for pairs, model the left one and mirror it. */
export function eye(
  radius: number,
  { white = '#fffbe8', iris = '#ffb82e', lid, anger = 22, open = -16 }: EyeLook,
): Shape {
  return join(
    ball(radius, radius, radius * 0.8, 3).paint(white),
    disc(radius * 0.6, radius * 0.12)
      .at(0, -radius * 0.04, radius * 0.72)
      .paint(iris),
    disc(radius * 0.3, radius * 0.12)
      .at(0, -radius * 0.04, radius * 0.78)
      .paint('#1d1030'),
    disc(radius * 0.15, radius * 0.1)
      .at(radius * 0.2, radius * 0.16, radius * 0.84)
      .glow('#ffffff'),
    lathe(
      [
        [1.1, 0],
        [1.08, 0.35],
        [0.72, 0.86],
        [0, 1.12],
      ],
      9,
      80,
    )
      .scale(radius, radius, radius * 0.92)
      .turn(open, 0, anger)
      .at(0, radius * 0.08, 0)
      .paint(lid),
  );
}

function disc(radius: number, height: number): Shape {
  return lathe(
    [
      [radius, -height],
      [radius * 0.8, height * 0.6],
      [0, height],
    ],
    9,
    80,
  ).turn(90, 0, 0);
}

/** A bent horn, tusk or claw from a root through a middle to its tip. */
export function horn(
  root: Triple,
  middle: Triple,
  tip: Triple,
  radius: number,
  paint: Paint,
  tipPaint: Paint = paint,
): Shape {
  const shape = tube([root, middle, tip], [radius, radius * 0.72, radius * 0.12], { sides: 6, steps: 4 });
  return tipPaint === paint ? shape.paint(paint) : shape.fade(paint, tipPaint);
}

export function tooth(length: number, radius = length * 0.38): Shape {
  return lathe(
    [
      [radius, 0],
      [radius * 0.8, length * 0.5],
      [0, length],
    ],
    5,
    80,
  ).paint(palette.white[4]);
}

/** A crystal that shines by itself, pointing up. Its faces differ a little, as cut ones do. */
export function crystal(length: number, radius: number, light: Paint): Shape {
  return lathe(
    [
      [radius * 0.6, 0],
      [radius, length * 0.55],
      [0, length],
    ],
    5,
    10,
  )
    .glow(light)
    .tint((_, { x, y, z }, old) =>
      old.map((value, c) => (c < 3 ? value * (0.86 + 0.3 * (x * 0.6 + y + z * 0.5)) : value)),
    );
}
