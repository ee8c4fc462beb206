/*
 * Gives four-legged models their skeleton and their legs, both from one BeastFrame, so that the
 * leg shapes end up where the leg bones are. The bone names made here are the ones that shapes are
 * bound to and that the animation poses address, so a renamed bone has to change in all of these
 * places.
 */
import {
  ball,
  chain,
  join,
  type ModelNode,
  node,
  type Paint,
  pillow,
  type Shape,
  type Triple,
  tube,
  twoChains,
} from '../kit';

/** A beast on four legs. Places are those of the left side. */
export interface BeastFrame {
  /**
   * Each place is measured from the model's origin on the ground and not from the parent bone.
   */
  body: Triple;
  head: Triple;
  jaw: Triple;
  gun: Triple;
  /** Middle of the barrel, which it turns around. */
  barrel: Triple;
  tail: Triple;
  front: Triple;
  frontFoot: Triple;
  back: Triple;
  backFoot: Triple;
}

/**
 * Jaw hangs on Head and Barrel on Gun, so they follow when those turn. The body's place goes along
 * with each branch because the frame holds no relative places.
 */
export function beastBones({
  body,
  head,
  jaw,
  gun,
  barrel,
  tail,
  front,
  frontFoot,
  back,
  backFoot,
}: BeastFrame): ModelNode {
  return node(
    'Root',
    {},
    chain(['Body'], [body]).add(
      chain(['Head', 'Jaw'], [head, jaw], body),
      chain(['Gun', 'Barrel'], [gun, barrel], body),
      chain(['Tail'], [tail], body),
      ...twoChains(['Front', 'FrontFoot'], [front, frontFoot], body),
      ...twoChains(['Back', 'BackFoot'], [back, backFoot], body),
    ),
  );
}

export function beastLegs(
  { front, frontFoot, back, backFoot }: BeastFrame,
  thickness: number,
  paint: readonly Paint[],
  claws: Paint,
): Shape {
  // The tube starts a little inwards and above the root, so its open-looking end is hidden in the
  // body.
  const leg = (root: Triple, foot: Triple, name: string) => {
    // Halfway down, pushed outwards and forwards so that the leg looks bent: at thickness 0.1, a
    // root at x 0.32 and a foot at 0.42 give a knee at 0.40.
    const knee: Triple = [
      (root[0] + foot[0]) / 2 + thickness * 0.3,
      (root[1] + foot[1]) / 2,
      (root[2] + foot[2]) / 2 + thickness * 0.2,
    ];
    // The pad is 1.3 thick and centred at 0.65, so its sole is at height 0 whatever the foot's own
    // height is. The claws sit on its front edge, 1.95 thicknesses ahead of the foot.
    return join(
      tube(
        [[root[0] - thickness * 0.4, root[1] + thickness * 0.4, root[2]], root, knee, foot],
        [thickness * 1.3, thickness * 1.3, thickness, thickness * 0.95],
        { sides: 8, steps: 5 },
      )
        .fade(paint[1], paint[2])
        .bind([`${name}_L`, `${name}Foot_L`], thickness * 0.5),
      join(
        pillow(thickness * 2.5, thickness * 1.3, thickness * 2.9, thickness * 0.55, 1)
          .at(foot[0], thickness * 0.65, foot[2] + thickness * 0.5)
          .fade(paint[1], paint[2]),
        ...[-0.75, 0, 0.75].map((x) =>
          ball(thickness * 0.34, thickness * 0.32, thickness * 0.38, 2)
            .at(foot[0] + x * thickness, thickness * 0.36, foot[2] + thickness * 1.95)
            .paint(claws),
        ),
      ).bind(`${name}Foot_L`),
    );
  };
  return join(leg(front, frontFoot, 'Front'), leg(back, backFoot, 'Back')).mirrored();
}
