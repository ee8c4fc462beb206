/*
 * Shapes tables and cabinets that stand on y 0, with paints and height chosen by the caller.
 */
import { box, join, type Paint, palette, type Shape } from '../kit';

const { navy } = palette;

interface TableStyle {
  top: Paint;
  legs: Paint;
  height?: number;
  thick?: number;
}

export function table({ top, legs, height = 0.56, thick = 0.12 }: TableStyle): Shape {
  const leg = box(0.15, height - thick, 0.15, 0.025).paint(legs);
  // With the default sizes a leg is 0.56 - 0.12 = 0.44 tall and centred at 0.22, so it ends
  // exactly under the top.
  const posts = [-0.38, 0.38].flatMap((x) => [-0.33, 0.33].map((z) => leg.copy().at(x, (height - thick) / 2, z)));
  const beam = box(0.72, 0.08, 0.08, 0.015).paint(legs);
  return join(
    box(0.98, thick, 0.9, 0.035)
      .paint(top)
      .at(0, height - thick / 2, 0),
    beam.copy().at(0, 0.16, 0.33),
    beam.at(0, 0.16, -0.33),
    ...posts,
  );
}

export function cabinet(paint: readonly Paint[], height = 0.5): Shape {
  // Spans y 0.06 to `height`, overlapping the foot by 0.02.
  const body = box(0.96, height - 0.06, 0.84, 0.05)
    .fade(paint[1], paint[2])
    .at(0, height / 2 + 0.03, 0);
  const foot = box(0.86, 0.08, 0.74, 0.01).paint(navy[1]).at(0, 0.04, 0);
  return join(foot, body);
}
