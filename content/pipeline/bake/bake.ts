import { BufferAttribute, BufferGeometry, DoubleSide, type Matrix4, Ray, Vector3 } from 'three';
import { MeshBVH, SAH } from 'three-mesh-bvh';
import type { ModelNode } from '../gltf/ModelNode';
import type { Surface } from '../gltf/Surface';

export interface BakeOptions {
  /** How dark hidden corners get, from 0 to 1. */
  strength?: number;
  /** What is farther away than this casts no soft shadow. */
  reach?: number;
  /** Also what stands on the ground darkens towards it: the ground's height. */
  ground?: number | null;
}

const RAYS = rays(72);

/** Darkens the vertex colours where little light gets in: corners, undersides, gaps. */
export function bake(root: ModelNode, { strength = 0.75, reach = 0.6, ground = null }: BakeOptions = {}): ModelNode {
  const places = root.places();
  const solids = [...places].flatMap(([node, place]) =>
    node.surfaces
      .filter(({ material }) => material.kind === 'lit' && !material.clear && !material.additive)
      .map((surface) => placed(surface, place)),
  );
  if (solids.length === 0) return root;
  const bvh = treeOf(solids);
  const ray = new Ray();
  const [point, normal, side, up] = [new Vector3(), new Vector3(), new Vector3(), new Vector3()];
  for (const { surface, positions, normals } of solids) {
    const known = new Map<string, number>();
    for (let i = 0; i < positions.length; i += 3) {
      point.fromArray(positions, i);
      normal.fromArray(normals, i);
      const key = [...point.toArray(), ...normal.toArray()].map((value) => Math.round(value * 1000)).join();
      let light = known.get(key);
      if (light === undefined) {
        side
          .set(Math.abs(normal.y) > 0.9 ? 1 : 0, Math.abs(normal.y) > 0.9 ? 0 : 1, 0)
          .cross(normal)
          .normalize();
        up.crossVectors(normal, side);
        ray.origin.copy(point).addScaledVector(normal, 0.004);
        // What lies on the ground is to be seen only where there is none, as in a ceiling.
        const floor = normal.y < -0.9 && ray.origin.y < (ground ?? 0) ? null : ground;
        let dark = 0;
        for (const [x, y, z] of RAYS) {
          ray.direction.set(0, 0, 0).addScaledVector(side, x).addScaledVector(up, y).addScaledVector(normal, z);
          const hit = bvh.raycastFirst(ray, DoubleSide, 0, reach)?.distance ?? reach;
          const down = floor !== null && ray.direction.y < 0 ? (floor - ray.origin.y) / ray.direction.y : reach;
          dark += 1 - Math.min(1, Math.max(0, Math.min(hit, down)) / reach) ** 0.7;
        }
        light = 1 - strength * (dark / RAYS.length) ** 1.1;
        known.set(key, light);
      }
      // Shadows keep more of the blue, as the light of space does.
      const at = (i / 3) * 4;
      surface.colors[at] *= light ** 1.15;
      surface.colors[at + 1] *= light ** 1.08;
      surface.colors[at + 2] *= light ** 0.9;
    }
  }
  return root;
}

function placed(surface: Surface, place: Matrix4) {
  const vector = new Vector3();
  const positions: number[] = [];
  const normals: number[] = [];
  for (let i = 0; i < surface.positions.length; i += 3) {
    positions.push(...vector.fromArray(surface.positions, i).applyMatrix4(place).toArray());
    normals.push(...vector.fromArray(surface.normals, i).transformDirection(place).toArray());
  }
  return { surface, positions, normals };
}

function treeOf(solids: readonly { surface: Surface; positions: number[] }[]): MeshBVH {
  const positions: number[] = [];
  const indices: number[] = [];
  for (const solid of solids) {
    const first = positions.length / 3;
    for (const value of solid.positions) positions.push(value);
    for (const index of solid.surface.indices) indices.push(index + first);
  }
  const geometry = new BufferGeometry();
  geometry.setAttribute('position', new BufferAttribute(Float32Array.from(positions), 3));
  geometry.setIndex(new BufferAttribute(Uint32Array.from(indices), 1));
  return new MeshBVH(geometry, { strategy: SAH });
}

/** Spread over the upper half of a ball, denser towards the top. */
function rays(count: number): [number, number, number][] {
  return Array.from({ length: count }, (_, i) => {
    const height = Math.sqrt(1 - (i + 0.5) / count);
    const out = Math.sqrt(1 - height * height);
    const angle = i * 2.399963;
    return [Math.cos(angle) * out, Math.sin(angle) * out, height];
  });
}
