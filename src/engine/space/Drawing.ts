import { HemisphereLight, type PerspectiveCamera, Scene } from 'three';
import { JointMesh } from './JointMesh';
import { LoneMesh } from './LoneMesh';
import type { MeshRenderer } from './MeshRenderer';
import { materialFor } from './materialFor';
import { ParticleCloud } from './ParticleCloud';
import { Sight } from './Sight';

/** The way in which a mesh is being drawn. */
export interface Drawn {
  follow(renderer: MeshRenderer): void;
  recolor(renderer: MeshRenderer): void;
  release(renderer: MeshRenderer): void;
}

/**
 * What the renderer sees of a scene. The game's nodes are not in it: meshes of the same shape and material
 * stand in it as one joint mesh, so a station of thousands of blocks costs a few draw calls.
 */
export class Drawing {
  readonly root = new Scene();
  readonly ambient = new HemisphereLight();
  readonly particles = new ParticleCloud(this.root);
  readonly sight = new Sight();
  private readonly joints = new Map<string, JointMesh>();

  constructor() {
    // Places come from the nodes; the renderer need not look for them.
    this.root.matrixWorldAutoUpdate = false;
    this.root.add(this.ambient);
  }

  add(renderer: MeshRenderer): Drawn {
    if (renderer.skin || renderer.faded) return new LoneMesh(this.root, renderer);
    const { geometry, castShadow, receiveShadow } = renderer;
    const material = materialFor(renderer);
    const key = `${geometry.id} ${material.id} ${castShadow} ${receiveShadow}`;
    let joint = this.joints.get(key);
    if (!joint) {
      joint = new JointMesh(geometry, material, castShadow, receiveShadow, ({ copies }) => {
        this.joints.delete(key);
        this.root.remove(...copies);
        for (const mesh of copies) mesh.dispose();
      });
      this.joints.set(key, joint);
      this.root.add(...joint.copies);
    }
    joint.join(renderer);
    return joint;
  }

  /** Hands what has changed since the last picture to the graphics card. */
  prepare(lens: PerspectiveCamera) {
    this.sight.look(lens);
    for (const joint of this.joints.values()) joint.prepare(this.sight);
  }

  destroy() {
    this.particles.destroy();
    this.ambient.dispose();
    this.root.clear();
  }
}
