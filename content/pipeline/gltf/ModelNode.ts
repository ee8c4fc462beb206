import { Matrix4, Quaternion, Vector3 } from 'three';
import type { ColliderShape } from '../../../src/engine/physics/Collider';
import type { ParticleOptions } from '../../../src/engine/space/ParticleEmitter';
import type { Surface } from './Surface';

/** Straight keys of one property of one node. */
export interface Track {
  node: string;
  property: 'translation' | 'rotation' | 'scale';
  times: number[];
  values: number[];
}

export interface Clip {
  name: string;
  loop: boolean;
  tracks: Track[];
}

export interface NodeExtras {
  colliders?: ColliderShape[];
  particles?: Partial<ParticleOptions>;
  castShadow?: boolean;
  receiveShadow?: boolean;
}

/** A node of a model. A prefab is its root node. */
export class ModelNode {
  readonly position = new Vector3();
  readonly rotation = new Quaternion();
  readonly scale = new Vector3(1, 1, 1);
  readonly children: ModelNode[] = [];
  surfaces: Surface[] = [];
  /** Nodes that the joints of the surfaces refer to, each with the way from the modelled shape into its own space. */
  joints: { node: ModelNode; inverse: Matrix4 }[] = [];
  /** A node with clips is an animator: they move it and the nodes below it, by name. */
  clips: Clip[] = [];
  extras: NodeExtras = {};
  camera: { fov: number; near: number; far: number } | null = null;
  /** Linear colour; shines along the node's -z. */
  light: { color: [number, number, number]; intensity: number } | null = null;

  constructor(readonly name: string) {}

  add(...children: ModelNode[]): this {
    this.children.push(...children);
    return this;
  }

  /** This node and all below it, parents first. */
  branch(): ModelNode[] {
    return [this, ...this.children.flatMap((child) => child.branch())];
  }

  find(name: string): ModelNode {
    const found = this.branch().find((node) => node.name === name);
    if (!found) throw new Error(`${this.name} has no node ${name}`);
    return found;
  }

  matrix(): Matrix4 {
    return new Matrix4().compose(this.position, this.rotation, this.scale);
  }

  /** Where each node of the branch stands, seen from outside this node. */
  places(parent = new Matrix4(), places = new Map<ModelNode, Matrix4>()): Map<ModelNode, Matrix4> {
    const place = new Matrix4().multiplyMatrices(parent, this.matrix());
    places.set(this, place);
    for (const child of this.children) child.places(place, places);
    return places;
  }
}
