/*
 * Drops triangles from which no ray gets out into the open. Patches are grouped by their bones,
 * and the opaque ones of a group become one ray-casting tree. Triangles of the group, clear ones
 * included, are then tested against that tree, and the patches are rebuilt from what is left. The
 * input shapes are not changed.
 */
import { BufferAttribute, BufferGeometry, DoubleSide, Ray, Vector3 } from 'three';
import { MeshBVH } from 'three-mesh-bvh';
import { type Patch, Shape } from './Shape';

const RAYS = 36;
/**
 * Unit vectors spread over a sphere: the heights go down in even steps from about 0.97 to -0.97
 * while the angle winds around y. They are fixed, not random, so the same shapes lose the same
 * triangles each time.
 */
const WAYS = Array.from({ length: RAYS }, (_, i) => {
  const y = 1 - (2 * (i + 0.5)) / RAYS;
  const out = Math.sqrt(1 - y * y);
  return new Vector3(Math.cos(i * 2.399963) * out, y, Math.sin(i * 2.399963) * out);
});

/** Leaves out triangles that nobody can see because they lie inside other shapes that follow the same bones. */
export function hollow(...shapes: readonly Shape[]): Shape {
  const groups = new Map<string, Patch[]>();
  for (const patch of shapes.flatMap(({ patches }) => patches)) {
    // Shapes on other bones can move apart, so one must not hide the other.
    const key = patch.bones.join();
    groups.set(key, [...(groups.get(key) ?? []), patch]);
  }
  return new Shape([...groups.values()].flatMap(withoutHidden).filter(({ indices }) => indices.length > 0));
}

function withoutHidden(patches: readonly Patch[]): Patch[] {
  // One can see through clear and additive patches, so they hide nothing, though they can be
  // hidden themselves.
  const walls = patches.filter(({ material }) => !material.clear && !material.additive);
  if (walls.length < 2) return [...patches];
  const positions = walls.flatMap((patch) => patch.positions);
  const geometry = new BufferGeometry();
  geometry.setAttribute('position', new BufferAttribute(Float32Array.from(positions), 3));
  let first = 0;
  const indices = walls.flatMap((patch) => {
    // The walls share one list of points, so each patch's indices move up by the number of points
    // before it.
    const own = patch.indices.map((index) => index + first);
    first += patch.positions.length / 3;
    return own;
  });
  geometry.setIndex(indices);
  const tree = new MeshBVH(geometry);
  const ray = new Ray();
  const seenFrom = (point: Vector3, normal: Vector3) => {
    // Lifted a little off the surface, or the ray would hit the triangle it starts from.
    ray.origin.copy(point).addScaledVector(normal, 0.0008);
    // Ways behind the face or almost along it are skipped. Back faces must stop rays too, since a
    // ray from inside a wall meets its inner side first. One way out is enough.
    return WAYS.some((way) => way.dot(normal) > 0.03 && !tree.raycastFirst(ray.set(ray.origin, way), DoubleSide));
  };
  const corners = [new Vector3(), new Vector3(), new Vector3()];
  const [middle, point, normal, edge] = [new Vector3(), new Vector3(), new Vector3(), new Vector3()];
  return patches.map((patch) => {
    const kept: number[] = [];
    for (let i = 0; i < patch.indices.length; i += 3) {
      const triangle = patch.indices.slice(i, i + 3);
      corners.forEach((corner, c) => {
        corner.fromArray(patch.positions, triangle[c] * 3);
      });
      const [a, b, c] = corners;
      normal.subVectors(b, a).cross(edge.subVectors(c, a)).normalize();
      middle.copy(a).add(b).add(c).divideScalar(3);
      // The corners are drawn 15% towards the middle, because a spot right on an edge could touch
      // a neighbouring wall. The clone is needed as `point` is reused for each corner.
      const spots = [middle, ...corners.map((spot) => point.copy(spot).lerp(middle, 0.15).clone())];
      if (spots.some((spot) => seenFrom(spot, normal))) kept.push(...triangle);
    }
    return withPoints(patch, kept);
  });
}

/** Keeps only the points that the triangles use. */
function withPoints(patch: Patch, indices: readonly number[]): Patch {
  // Old indices in order of first use; their place in this list is the new index.
  const used = [...new Set(indices)];
  const places = new Map(used.map((old, index) => [old, index]));
  const pick = (values: readonly number[], size: number) =>
    used.flatMap((index) => values.slice(index * size, index * size + size));
  return {
    ...patch,
    positions: pick(patch.positions, 3),
    normals: pick(patch.normals, 3),
    colors: pick(patch.colors, 4),
    indices: indices.map((index) => places.get(index) ?? 0),
  };
}
