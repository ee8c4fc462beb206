/*
 * Turns shapes and bones into the node tree that gets written out. Plain nodes take their shapes
 * as they are, merged into one surface per material. For a skinned node, the bones that its shapes
 * name become joints, hidden triangles are dropped, and the points that remain get their weights
 * before the same merging. Bones must therefore be complete and in place before `skinned` is
 * called.
 */
import { Vector3 } from 'three';
import { ModelNode, type NodeExtras } from '../../pipeline/gltf/ModelNode';
import type { Surface } from '../../pipeline/gltf/Surface';
import { smooth } from '../../pipeline/noise';
import { hollow } from './hollow';
import { type Patch, Shape, type Triple, turned } from './Shape';

export interface NodeOptions extends NodeExtras {
  at?: Triple;
  /** In degrees: pitch, yaw, roll. */
  turn?: Triple;
  scale?: number | Triple;
}

/** A node of a model with its shapes and the nodes below it. */
export function node(name: string, options: NodeOptions = {}, ...content: readonly (Shape | ModelNode)[]): ModelNode {
  const { at = [0, 0, 0], turn = [0, 0, 0], scale = 1, ...extras } = options;
  const made = new ModelNode(name);
  made.position.set(...at);
  made.rotation.copy(turned(turn));
  if (typeof scale === 'number') made.scale.setScalar(scale);
  else made.scale.set(...scale);
  // What is left of the options once the placing is taken out.
  made.extras = extras;
  made.surfaces = surfacesOf(content.filter((part) => part instanceof Shape));
  return made.add(...content.filter((part) => part instanceof ModelNode));
}

/** A chain of bones, each hung into the one before; places are given beside the feet's middle. */
export function chain(names: readonly string[], places: readonly Triple[], from: Triple = [0, 0, 0]): ModelNode {
  const [x, y, z] = places[0];
  // Places are all given in one space, but a node sits relative to its parent, so the parent's
  // place is taken off. Places at heights 1 and 1.5 give bones at 1 and 0.5. The bones are not
  // turned, so plain subtraction is enough.
  const bone = node(names[0], { at: [x - from[0], y - from[1], z - from[2]] });
  return names.length > 1 ? bone.add(chain(names.slice(1), places.slice(1), places[0])) : bone;
}

/** The same chain on both sides, the given one on the left (+x). */
export function twoChains(names: readonly string[], places: readonly Triple[], from: Triple): ModelNode[] {
  return ['L', 'R'].map((side) => {
    // `from` is mirrored along with the places, or the first bone on the right would hang off to
    // the wrong side. The name endings are those that `Shape.mirrored` swaps.
    const beside = ([x, y, z]: Triple): Triple => [side === 'L' ? x : -x, y, z];
    const sided = names.map((name) => `${name}_${side}`);
    return chain(sided, places.map(beside), beside(from));
  });
}

/** A node, to be hung beside the bones' root, whose shapes follow the bones. They are modelled where they stand there. */
export function skinned(name: string, bones: ModelNode, ...shapes: readonly Shape[]): ModelNode {
  const made = new ModelNode(name);
  const used = new Set(shapes.flatMap(({ patches }) => patches.flatMap((patch) => patch.bones)));
  // Bones that no shape follows are left out of the joints. An index into this list is what the
  // weights refer to, so both lists below must keep its order.
  const places = [...bones.places()].filter(([joint]) => used.has(joint.name));
  // `invert` works in place, and the matrix is read again below for the joint's position, hence
  // the clone.
  made.joints = places.map(([joint, place]) => ({ node: joint, inverse: place.clone().invert() }));
  const joints = places.map(([joint, place]) => ({
    name: joint.name,
    place: new Vector3().setFromMatrixPosition(place),
  }));
  // Hidden triangles go first, so weights are only worked out for points that stay.
  made.surfaces = surfacesOf([hollow(...shapes)], (patch) => weigh(patch, joints));
  return made;
}

function surfacesOf(
  shapes: readonly Shape[],
  finish?: (patch: Patch) => Pick<Surface, 'joints' | 'weights'>,
): Surface[] {
  const surfaces = new Map<string, Required<Omit<Surface, 'far'>>>();
  for (const patch of shapes.flatMap(({ patches }) => patches)) {
    const { material, positions, normals, colors, indices } = patch;
    // Materials count as equal when their text is, so the same properties set in another order
    // make a separate surface.
    const key = JSON.stringify(material);
    const surface = surfaces.get(key) ?? {
      material,
      positions: [],
      normals: [],
      colors: [],
      indices: [],
      joints: [],
      weights: [],
    };
    surfaces.set(key, surface);
    const first = surface.positions.length / 3;
    // Without `finish` both lists stay empty, and the surface is returned without joints and
    // weights.
    const { joints = [], weights = [] } = finish?.(patch) ?? {};
    append(
      surface.indices,
      indices.map((index) => index + first),
    );
    append(surface.positions, positions);
    append(surface.normals, normals);
    append(surface.colors, colors);
    append(surface.joints, joints);
    append(surface.weights, weights);
  }
  return [...surfaces.values()].map(({ joints, weights, ...surface }) => ({
    ...surface,
    ...(joints.length > 0 && { joints, weights }),
  }));
}

function append(list: number[], more: readonly number[]) {
  // One by one, because spreading a very long list into `push` can exceed the limit on arguments.
  for (const value of more) list.push(value);
}

interface Joint {
  name: string;
  place: Vector3;
}

/** Each point belongs to the bone beside it and, near a joint, in part to the next one. */
function weigh({ bones, blend, positions }: Patch, joints: readonly Joint[]): { joints: number[]; weights: number[] } {
  const chain = bones.map((bone) => {
    const index = joints.findIndex(({ name }) => name === bone);
    if (index < 0) throw new Error(`There is no bone "${bone}"`);
    return { index, place: joints[index].place };
  });
  if (chain.length === 0) throw new Error('A shape of a jointed model has no bone');
  // One cut for each bone after the first: a plane through its joint. Where another bone follows,
  // the plane faces halfway between the way in and the way out, so that the cut splits a bend
  // evenly.
  const cuts = chain.slice(1).map(({ place }, i) => {
    const way = new Vector3().subVectors(place, chain[i].place).normalize();
    const next = chain[i + 2]?.place;
    if (next) way.add(new Vector3().subVectors(next, place).normalize()).normalize();
    return { place, way };
  });
  const result = { joints: [] as number[], weights: [] as number[] };
  const point = new Vector3();
  for (let i = 0; i < positions.length; i += 3) {
    const shares = [1];
    for (const [j, { place, way }] of cuts.entries()) {
      // Runs from 0 at `blend` before the plane to 1 at `blend` beyond it. With a blend of 0.1, a
      // point 0.05 beyond gives 0.05 / 0.2 + 0.5 = 0.75. A chain of several bones needs a blend
      // above 0.
      const beyond = point.fromArray(positions, i).sub(place).dot(way) / (blend * 2) + 0.5;
      const share = smooth(0, 1, beyond);
      // The next bone takes its part out of what this one holds, so the sum stays 1: two even cuts
      // turn [1] into [0.5, 0.5] and then [0.5, 0.25, 0.25]. The push must come first, as it needs
      // the share before it shrinks.
      shares.push(shares[j] * share);
      shares[j] *= 1 - share;
    }
    const strongest = shares
      .map((share, j) => ({ share, index: chain[j].index }))
      .sort((a, b) => b.share - a.share)
      .slice(0, 4);
    // Less than 1 when a long chain loses its weaker bones, so the weights are scaled back up to a
    // sum of 1.
    const sum = strongest.reduce((total, { share }) => total + share, 0);
    for (let k = 0; k < 4; k++) {
      // Each point gets exactly four entries; unused ones are joint 0 with weight 0.
      result.joints.push(strongest[k]?.share ? strongest[k].index : 0);
      result.weights.push((strongest[k]?.share ?? 0) / sum);
    }
  }
  return result;
}
