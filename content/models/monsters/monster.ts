import type { ColliderShape } from '../../../src/engine/physics/Collider';
import { bake, clip, keyed, type ModelNode, node, type Pose, type Shape, skinned, type Triple } from '../kit';

interface MonsterParts {
  bones: ModelNode;
  shapes: readonly Shape[];
  /** Adds the clips Stand1, Attack, Hit, Die, Run and Escape. */
  animate: (body: ModelNode) => void;
  /** Where shots leave: a bone and a place beside the feet's middle. */
  muzzle?: { bone: string; at: Triple };
  collider: ColliderShape;
  size?: number;
}

/** A monster on its feet, looking to -z; its first child carries the animator and the jointed mesh. */
export function monster(name: string, { bones, shapes, animate, muzzle, collider, size = 1 }: MonsterParts): ModelNode {
  if (muzzle) {
    const place = bones.places().get(bones.find(muzzle.bone));
    const [x, y, z] = muzzle.at;
    const from = place ? place.elements.slice(12, 15) : [0, 0, 0];
    bones.find(muzzle.bone).add(node('Point', { at: [x - from[0], y - from[1], z - from[2]] }));
  }
  const body = node(`${name}_Body`, { turn: [0, 180, 0], scale: size }, bones, skinned('body01', bones, ...shapes));
  animate(body);
  return bake(node(name, { colliders: [collider] }, body), { reach: 0.35, strength: 0.75, ground: 0 });
}

/** The clip Hit: thrown out of its rest by a blow, and back. */
export function animateHit(body: ModelNode, rest: Pose, struck: Pose) {
  clip(body, 'Hit', 0.42, keyed([0, rest], [0.22, struck, 'out'], [1, rest, 'back']));
}
