import { bake, type ModelNode, node, type Shape } from '../kit';

interface Footprint {
  /** Cells along x, y and z; the anchor cell is the middle one at the bottom. */
  cells?: readonly [number, number, number];
  /** How strongly hidden corners darken. */
  shade?: number;
}

/**
 * A building: a root with one box to be hit, and the visible model as its first child. What it shows to the player who
 * placed it, its front, looks along +z.
 */
export function building(name: string, content: Shape | ModelNode, { cells = [1, 1, 1], shade }: Footprint = {}) {
  const [width, height, depth] = cells;
  const model = 'patches' in content ? node('Model', {}, content) : content;
  const root = node(
    name,
    { colliders: [{ shape: 'box', size: [width, height, depth], center: [0, height / 2, 0] }] },
    model,
  );
  return bake(root, { ground: 0, strength: shade });
}
