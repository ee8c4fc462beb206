import { box, cylinder, join, lathe, type Paint, palette, type Shape, torus } from '../kit';

// Weapons are held at the origin: the grip runs along y, the front is -z. They hang into the hand at half size.

/** Long things are held a little smaller: their ends stay within the view, and much of it free. */
export const IN_VIEW = { scale: 0.8 } as const;

interface GripLook {
  wrap?: Paint;
  ring?: Paint;
}

/** What the fist closes around, with a knob below. */
export function grip({ wrap = palette.navy[2], ring = palette.orange[2] }: GripLook = {}): Shape {
  const wrapped = [-0.13, -0.045, 0.04, 0.125].map((y) =>
    cylinder(0.048, 0.075, { sides: 8, bevel: 0.016 }).at(0, y, 0),
  );
  return join(
    join(...wrapped).paint(wrap),
    lathe(
      [
        [0.03, -0.24],
        [0.058, -0.22],
        [0.058, -0.19],
        [0.04, -0.17],
      ],
      8,
    ).paint(ring),
  );
}

/** A long grip that goes on into a pole. */
export function pole(top: number, paint: Paint = palette.wood[2], look: GripLook = {}): Shape {
  return join(
    grip(look),
    cylinder(0.04, top - 0.1, { top: 0.034, sides: 8, bevel: 0.004 })
      .at(0, (top + 0.1) / 2, 0)
      .fade(paint, paint),
    cylinder(0.054, 0.05, { sides: 8 })
      .at(0, 0.2, 0)
      .paint(look.ring ?? palette.orange[2]),
  );
}

/** A grip with a trigger, leaning like that of a pistol, and a guard around the finger. */
export function gunGrip(paint: Paint = palette.navy[2]): Shape {
  return join(
    box(0.085, 0.34, 0.12, 0.03).turn(-12, 0, 0).at(0, -0.03, 0.02).paint(paint),
    box(0.03, 0.08, 0.03, 0.008).turn(20, 0, 0).at(0, 0.08, -0.1).paint(palette.orange[2]),
    torus(0.06, 0.012, 10, 4).turn(0, 0, 90).at(0, 0.07, -0.11).paint(paint),
  );
}

/** A barrel or any other round thing lying along z, from `back` to `front`. */
export function barrel(
  radius: number,
  back: number,
  front: number,
  options: { top?: number; sides?: number; bevel?: number } = {},
): Shape {
  return cylinder(radius, Math.abs(back - front), options)
    .turn(-90, 0, 0)
    .at(0, 0, (back + front) / 2);
}
