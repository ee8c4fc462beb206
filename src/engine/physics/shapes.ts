/*
 * Turns a collider's description into a Rapier shape, with the world scale worked into its
 * measures. Boxes, balls and capsules come from numbers alone, while a mesh gathers the triangles
 * of the node's renderers and gives null when there are none. The matrix and vector below are
 * scratch space, overwritten with each mesh.
 */
import type RAPIER from '@dimforge/rapier3d-compat';
import { Matrix4, Vector3 } from 'three';
import type { Node3D } from '../space/Node3D';
import type { ColliderShape } from './Collider';

const SMALLEST = 0.001;
const matrix = new Matrix4();
const vertex = new Vector3();
/**
 * Mirrored scales count by their amount, and a flat side keeps a thickness of 0.001.
 */
const size = (value: number) => Math.max(Math.abs(value), SMALLEST);

/** The physics' shape at the node's scale in the world. */
export function makeShape(engine: typeof RAPIER, shape: ColliderShape, node: Node3D, scale: Vector3) {
  const widest = Math.max(Math.abs(scale.x), Math.abs(scale.z));
  switch (shape.shape) {
    case 'box': {
      const [x, y, z] = shape.size;
      return new engine.Cuboid(size((x * scale.x) / 2), size((y * scale.y) / 2), size((z * scale.z) / 2));
    }
    case 'sphere':
      return new engine.Ball(size(shape.radius * Math.max(widest, Math.abs(scale.y))));
    case 'capsule': {
      const radius = size(shape.radius * widest);
      // Rapier wants half the straight part between the caps: height 1.8 and radius 0.45 give
      // 0.45.
      return new engine.Capsule(size((shape.height * Math.abs(scale.y)) / 2 - radius), radius);
    }
    case 'mesh':
      return trianglesOf(engine, node, scale);
  }
}

function trianglesOf(engine: typeof RAPIER, node: Node3D, scale: Vector3) {
  const vertices: number[] = [];
  const indices: number[] = [];
  // Undoes the node's whole world matrix, then puts back only the scale, so its place and rotation
  // stay out of the vertices.
  const toNode = node
    .worldMatrix()
    .clone()
    .invert()
    .premultiply(new Matrix4().makeScale(scale.x, scale.y, scale.z));
  for (const { node: part, geometry } of node.allRenderers()) {
    const first = vertices.length / 3;
    const corners = geometry.getAttribute('position');
    matrix.multiplyMatrices(toNode, part.worldMatrix());
    for (let i = 0; i < corners.count; i++) {
      vertices.push(...vertex.fromBufferAttribute(corners, i).applyMatrix4(matrix).toArray());
    }
    const count = Math.min(geometry.index?.count ?? corners.count, geometry.drawRange.count);
    for (let i = 0; i < count; i++) indices.push(first + (geometry.index?.getX(i) ?? i));
  }
  return indices.length > 0 ? new engine.TriMesh(new Float32Array(vertices), new Uint32Array(indices)) : null;
}
