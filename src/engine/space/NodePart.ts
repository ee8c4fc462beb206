import type { Node3D } from './Node3D';
import type { Scene3D } from './Scene3D';

/**
 * Something a node has: a mesh, a collider, an animator, particles, a script.
 * It works while its node lives in a scene, that is, stands in it and is active with all nodes above it.
 */
export abstract class NodePart {
  constructor(readonly node: Node3D) {}

  enter(_scene: Scene3D) {}
  leave(_scene: Scene3D) {}
  /** The node's place in the world has changed. */
  follow() {}
  /** Gives a copy of the node the same part; `copies` leads from every copied node to its copy. */
  copyTo(_copy: Node3D, _copies: ReadonlyMap<Node3D, Node3D>) {}
  destroy() {}
}
