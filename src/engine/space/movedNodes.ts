import type { Node3D } from './Node3D';

/** Nodes of scenes whose parts have yet to follow them. */
export const movedNodes: Node3D[] = [];

/** Moves meshes and colliders after their nodes; costs nothing while all stand still. */
export function settleNodes() {
  if (movedNodes.length === 0) return;
  for (const node of movedNodes) node.settle();
  movedNodes.length = 0;
}
