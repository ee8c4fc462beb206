/*
 * Turns one set of joint points into a skeleton and into leg shapes bound to it, so both follow
 * when a frame changes. The points lie in model space, and the gun, wing and leg chains also take
 * the body's point because they hang from Body.
 */
import { ball, chain, join, type ModelNode, node, type Paint, type Shape, type Triple, tube, twoChains } from '../kit';
import { horn } from './features';

/** A shooter on two bird's legs, or in the air on its wings. Places are those of the left side. */
export interface StriderFrame {
  body: Triple;
  gun: Triple;
  wing: Triple;
  leg: Triple;
  knee: Triple;
  foot: Triple;
}

export function striderBones({ body, gun, wing, leg, knee, foot }: StriderFrame): ModelNode {
  return node(
    'Root',
    {},
    chain(['Body'], [body]).add(
      chain(['Gun'], [gun], body),
      ...twoChains(['Wing'], [wing], body),
      ...twoChains(['Leg', 'Shin', 'Foot'], [leg, knee, foot], body),
    ),
  );
}

/**
 * Needs a paint list that reaches index 2. The left leg is bound first and then mirrored.
 */
export function birdLegs(
  { leg, knee, foot }: StriderFrame,
  thickness: number,
  paint: readonly Paint[],
  claw: Paint,
): Shape {
  // x and z are offsets from the foot: with a foot at [0.2, 0.06, 0.02], toe(0.07, 0.16) ends at
  // [0.27, 0.02, 0.18].
  const toe = (x: number, z: number) =>
    horn(
      [foot[0], foot[1], foot[2]],
      [foot[0] + x * 0.6, foot[1] - 0.01, foot[2] + z * 0.6],
      [foot[0] + x, foot[1] - 0.04, foot[2] + z],
      thickness * 0.9,
      paint[2],
      claw,
    );
  return join(
    tube(
      [[leg[0], leg[1] + 0.06, leg[2]], leg, knee, foot],
      [thickness * 2, thickness * 1.7, thickness, thickness * 0.9],
      { sides: 7, steps: 7 },
    )
      .fade(paint[1], paint[2])
      .bind(['Leg_L', 'Shin_L'], thickness * 0.5),
    ball(thickness * 1.35, thickness * 1.35, thickness * 1.35, 2)
      .at(...knee)
      .paint(paint[1])
      .bind('Shin_L'),
    join(toe(0.07, 0.16), toe(-0.07, 0.16), toe(0, -0.1)).bind('Foot_L'),
  ).mirrored();
}
