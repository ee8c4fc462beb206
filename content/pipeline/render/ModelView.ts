/*
 * Turns model bytes into a tree of nodes and hands out its meshes as flat arrays in world space,
 * so drawing them needs neither nodes nor bones. `read` builds the view, `pose` and `fly` then
 * move the state of animators and emitters, and `meshes` copies out the vertices as they stand at
 * that moment. Call `pose` before `meshes`: arrays already handed out do not follow a later pose.
 */
import { Box3, Matrix4, MeshBasicMaterial, MeshLambertMaterial, Vector3 } from 'three';
import { Glb } from '../../../src/engine/space/Glb';
import type { MeshRenderer } from '../../../src/engine/space/MeshRenderer';
import type { Node3D } from '../../../src/engine/space/Node3D';
import { ParticleEmitter } from '../../../src/engine/space/ParticleEmitter';
import { readModel } from '../../../src/engine/space/readModel';

export interface Pixels {
  width: number;
  height: number;
  data: Uint8ClampedArray;
}

/** A mesh as it stands in the world in this pose. */
export interface PosedMesh {
  positions: Float32Array;
  normals: Float32Array;
  colors: Float32Array | null;
  index: ArrayLike<number>;
  material: MeshBasicMaterial | MeshLambertMaterial;
}

/** A model file, read by the game's own reader and posed. */
export class ModelView {
  private constructor(readonly roots: readonly Node3D[]) {}

  static async read(bytes: Uint8Array): Promise<ModelView> {
    // The copy has a buffer of its own that starts at byte 0. `bytes` may be a window into a
    // larger buffer, and its `buffer` would then hold foreign bytes too.
    const { roots } = await readModel(new Glb(new Uint8Array(bytes).buffer));
    return new ModelView(roots);
  }

  get nodes(): Node3D[] {
    return this.roots.flatMap((root) => root.branch());
  }

  /** All animators that know the clip ("Stand", or "Pao1/Stand" for one alone) take its pose at `time` seconds. */
  pose(clip: string, time: number) {
    const [animatorName, clipName] = clip.includes('/') ? clip.split('/') : ['', clip];
    for (const { name, animator } of this.nodes) {
      // Without a slash `animatorName` is empty, which switches the name test off.
      if (!animator?.hasClip(clipName) || (animatorName && name !== animatorName)) continue;
      animator.play(clipName);
      animator.advance(time);
    }
  }

  /** Lets particles fly for this long. */
  fly(seconds: number): ParticleEmitter[] {
    const emitters = this.nodes.flatMap(({ parts }) => parts.filter((part) => part instanceof ParticleEmitter));
    for (const emitter of emitters) {
      emitter.restart();
      for (let time = 0; time < seconds; time += 1 / 60) emitter.advance(1 / 60);
    }
    return emitters;
  }

  meshes(): PosedMesh[] {
    return this.nodes.flatMap((node) => node.renderers.map((renderer) => this.poseMesh(node, renderer)));
  }

  private poseMesh(node: Node3D, { geometry, material, skin }: MeshRenderer): PosedMesh {
    if (!(material instanceof MeshBasicMaterial || material instanceof MeshLambertMaterial)) {
      throw new Error(`${node.name} has a material that is not drawn`);
    }
    const place = geometry.getAttribute('position');
    const normal = geometry.getAttribute('normal');
    const color = geometry.getAttribute('color');
    const joint = geometry.getAttribute('skinIndex');
    const weight = geometry.getAttribute('skinWeight');
    // Joint matrix times inverse bind matrix takes a vertex straight to the world, so a skinned
    // mesh does not use its node's own matrix.
    const bones = skin?.joints.map((bone, i) => new Matrix4().multiplyMatrices(bone.worldMatrix(), skin.inverses[i]));
    const world = node.worldMatrix();
    const positions = new Float32Array(place.count * 3);
    const normals = new Float32Array(place.count * 3);
    const colors = color ? new Float32Array(place.count * 4) : null;
    const point = new Vector3();
    const facing = new Vector3();
    const blend = new Matrix4();
    for (let i = 0; i < place.count; i++) {
      let matrix = world;
      if (bones) {
        // Sums up to four bone matrices by weight. `applyMatrix4` divides by the resulting w, so
        // shares of 0.5 and 0.3 still give a weighted mean.
        blend.elements.fill(0);
        for (let j = 0; j < 4; j++) {
          const share = weight.getComponent(i, j);
          const bone = bones[joint.getComponent(i, j)].elements;
          if (share > 0) for (let e = 0; e < 16; e++) blend.elements[e] += bone[e] * share;
        }
        matrix = blend;
      }
      point
        .fromBufferAttribute(place, i)
        .applyMatrix4(matrix)
        .toArray(positions, i * 3);
      // Without normals the array stays zero, and the painter then finds no sunlight on the mesh.
      if (normal)
        facing
          .fromBufferAttribute(normal, i)
          .transformDirection(matrix)
          .toArray(normals, i * 3);
      if (colors) {
        for (let c = 0; c < 4; c++) colors[i * 4 + c] = c < color.itemSize ? color.getComponent(i, c) : 1;
      }
    }
    // A geometry without an index takes its vertices in order, 0, 1, 2 and so on, cut to one entry
    // per vertex.
    return {
      positions,
      normals,
      colors,
      index: geometry.getIndex()?.array ?? positions.map((_, i) => i).subarray(0, place.count),
      material,
    };
  }
}

/**
 * No vertices leave the box empty, which callers have to expect.
 */
export function boundsOf(meshes: readonly PosedMesh[]): Box3 {
  const box = new Box3();
  const point = new Vector3();
  for (const { positions } of meshes) {
    for (let i = 0; i < positions.length; i += 3) box.expandByPoint(point.fromArray(positions, i));
  }
  return box;
}
