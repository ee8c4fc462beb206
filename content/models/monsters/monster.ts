import type { ColliderShape } from '../../../src/engine/physics/Collider';
import { bake, type ModelNode, node, type Shape, skinned, type Triple } from '../kit';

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

/** A chain of bones, each hung into the one before; places are given beside the feet's middle. */
export function chain(names: readonly string[], places: readonly Triple[], from: Triple = [0, 0, 0]): ModelNode {
  const [x, y, z] = places[0];
  const bone = node(names[0], { at: [x - from[0], y - from[1], z - from[2]] });
  return names.length > 1 ? bone.add(chain(names.slice(1), places.slice(1), places[0])) : bone;
}

/** The same chain on both sides, the given one on the left (+x). */
export function twoChains(names: readonly string[], places: readonly Triple[], from: Triple): ModelNode[] {
  const other = places.map(([x, y, z]): Triple => [-x, y, z]);
  return [
    chain(
      names.map((name) => `${name}_L`),
      places,
      from,
    ),
    chain(
      names.map((name) => `${name}_R`),
      other,
      [-from[0], from[1], from[2]],
    ),
  ];
}
