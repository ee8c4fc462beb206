import { Vector3 } from 'three';
import { box, join, palette, pillow, type Shape, type Triple, torus, tube } from '../kit';

const TIP = 0.034;

const between = (from: Triple, to: Triple, t: number): Triple => [
  from[0] + (to[0] - from[0]) * t,
  from[1] + (to[1] - from[1]) * t,
  from[2] + (to[2] - from[2]) * t,
];

/** White cloth that runs out into a rubber tip. */
function finger(way: readonly Triple[], radii: readonly number[]): Shape {
  const end = new Vector3(...way[way.length - 1]);
  return tube(way, radii, { sides: 8, steps: 12 })
    .paint(palette.white[3])
    .paintWhere(palette.steel[2], (point) => point.distanceTo(end) < TIP);
}

/** A thick space glove of the right hand, closed around the y axis; `open` from 0 (a fist) to 1 (fingers ahead). */
export function glove(open: number): Shape {
  const mix = (closed: Triple, opened: Triple) => between(closed, opened, open);
  const fingers = [-0.041, -0.014, 0.014, 0.041].map((y, i) => {
    const long = [0.84, 0.96, 1, 0.92][i];
    return finger(
      [
        [0.046, y * 0.96, -0.018],
        mix([0.041, y, -0.053], [0.05, y * 1.05, -0.062 * long]),
        mix([0.002, y, -0.068 * long], [0.036, y * 1.08, -0.1 * long]),
        mix([-0.036, y, -0.044 * long], [0.012, y * 1.06, -0.124 * long]),
        mix([-0.04, y, -0.012], [-0.008, y * 1.04, -0.132 * long]),
      ],
      [0.0175, 0.0185, 0.018, 0.0165, 0.0145],
    );
  });
  const thumb = finger(
    [
      [0.028, 0.036, 0.042],
      mix([0.0, 0.062, 0.03], [0.0, 0.06, 0.022]),
      mix([-0.032, 0.058, 0.002], [-0.024, 0.066, -0.022]),
      mix([-0.042, 0.044, -0.026], [-0.03, 0.064, -0.056]),
    ],
    [0.024, 0.021, 0.019, 0.016],
  );
  return join(
    ...fingers,
    thumb,
    pillow(0.052, 0.112, 0.1, 0.024).at(0.032, 0, 0.014).fade(palette.white[2], palette.white[3]),
  );
}

/** What the game paints in the colour of the costume: a patch on the back of the hand. */
export const patch = (): Shape =>
  join(
    pillow(0.022, 0.086, 0.066, 0.01).at(0.058, 0.002, 0.008).paint('#ffffff'),
    box(0.01, 0.05, 0.03, 0.003).at(0.069, 0.002, 0.008).paint('#d4d4d4'),
  );

/** The same around the wrist. */
export const cuff = (wrist: Triple, elbow: Triple): Shape => band(wrist, elbow, 0.02, 0.042, 0.013).paint('#ffffff');

const band = (wrist: Triple, elbow: Triple, t: number, radius: number, thickness: number) =>
  torus(radius, thickness, 14, 6).along(between(wrist, elbow, t), elbow);

/** A sleeve from the wrist to an elbow, out of sight. */
export function sleeve(wrist: Triple, elbow: Triple): Shape {
  const at = (t: number) => between(wrist, elbow, t);
  return join(
    band(wrist, elbow, 0.085, 0.047, 0.009).paint(palette.steel[1]),
    tube([at(0.05), at(0.2), at(0.42), at(1.05)], [0.045, 0.054, 0.058, 0.064, 0.07, 0.074], {
      sides: 12,
      steps: 7,
    }).fade(palette.white[2], palette.white[3]),
    band(wrist, elbow, 0.3, 0.0575, 0.006).paint(palette.white[1]),
    band(wrist, elbow, 0.38, 0.0585, 0.012).paint(palette.blue[2]),
  );
}
