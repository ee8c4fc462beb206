import type { BakeOptions } from '../../pipeline/bake/bake';
import type { NodeExtras } from '../../pipeline/gltf/ModelNode';
import type { Surface } from '../../pipeline/gltf/Surface';
import { bake, type ModelNode, node, type Shape, withoutBevels } from '../kit';

/**
 * A building: a root with one box to be hit, and the visible model as its first child. `cells` are its width, height and
 * depth; the anchor cell is the middle one at the bottom. What it shows to the player who puts it up, its front, looks
 * to +z.
 */
export function building(name: string, shape: Shape, cells: readonly [number, number, number] = [1, 1, 1]): ModelNode {
  const [width, , depth] = cells;
  return finished(node(name, hitBox(...cells), node('Model', {}, shape)), {
    reach: Math.max(0.6, width * 0.3, depth * 0.2),
  });
}

/** Buildings of one cell: their names, and what makes their shapes. */
export function buildings(shapes: Record<string, () => Shape>): Record<string, () => ModelNode> {
  return Object.fromEntries(Object.entries(shapes).map(([name, make]) => [name, () => building(name, make())]));
}

/** The same for blocks, of which thousands may stand there: those far away are simpler. */
export function blocks(shapes: Record<string, () => Shape>, put = building): Record<string, () => ModelNode> {
  return Object.fromEntries(
    Object.entries(shapes).map(([name, make]) => [
      name,
      () => simplerFarAway(put(name, make()), put(name, withoutBevels(make))),
    ]),
  );
}

/** A block that is a lamp above all: it shines in the dark, too. */
export function lampBlock(name: string, shape: Shape): ModelNode {
  const root = node(name, hitBox(1, 1, 1), node('Model', {}, shape));
  bake(root, { ground: 0, reach: 0.6 });
  return root;
}

function simplerFarAway(block: ModelNode, simple: ModelNode): ModelNode {
  const look = ({ material }: Surface) => JSON.stringify(material);
  const others = simple.find('Model').surfaces;
  for (const surface of block.find('Model').surfaces) {
    const other = others.find((one) => look(one) === look(surface));
    if (other && other.indices.length < surface.indices.length / 2) surface.far = other;
  }
  return block;
}

/** What shots and hands meet: a box that stands on the ground, in its middle or at another place. */
export function hitBox(width: number, height: number, depth: number, x = 0, z = 0): Pick<NodeExtras, 'colliders'> {
  return { colliders: [{ shape: 'box', size: [width, height, depth], center: [x, height / 2, z] }] };
}

/** Shades a building and saves a draw call for each kind that stands on the station. */
export function finished(root: ModelNode, options: BakeOptions = {}): ModelNode {
  bake(root, { ground: 0, ...options });
  for (const part of root.branch()) joinLamps(part);
  return root;
}

/** Lamps don't need a material of their own: with all their faces turned up to the light, they seem to shine. */
function joinLamps(part: ModelNode) {
  const isPlain = ({ material }: Surface) => Object.keys(material).length === 1;
  const body = part.surfaces.find((surface) => surface.material.kind === 'lit' && isPlain(surface));
  const lamps = part.surfaces.find((surface) => surface.material.kind === 'glow' && isPlain(surface));
  if (!body || !lamps) return;
  const first = body.positions.length / 3;
  body.positions.push(...lamps.positions);
  body.normals.push(...lamps.normals.map((_, i) => (i % 3 === 1 ? 1 : 0)));
  body.colors.push(...lamps.colors);
  body.indices.push(...lamps.indices.map((index) => index + first));
  part.surfaces = part.surfaces.filter((surface) => surface !== lamps);
}
