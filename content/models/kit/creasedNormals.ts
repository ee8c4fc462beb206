/*
 * Works out shading normals from positions and triangles alone. Points are first matched by place,
 * then each triangle corner sums the faces around its place that bend away little enough from its
 * own face. Corners that come out alike share one new point, and `origins` names the old point
 * behind each new one, which lets `warp` carry colours over.
 */
import { Vector3 } from 'three';

/**
 * Normals that run smoothly over soft edges, and doubled points at edges sharper than `crease` degrees. Large faces
 * weigh more, so a narrow bevel takes on the shading of a rounded edge while the faces beside it stay even.
 */
export function creasedNormals(points: readonly number[], triangles: readonly number[], crease: number) {
  const keys = Array.from({ length: points.length / 3 }, (_, i) =>
    points
      .slice(i * 3, i * 3 + 3)
      .map((value) => Math.round(value * 1e5))
      .join(),
  );
  const kept: number[] = [];
  for (let i = 0; i < triangles.length; i += 3) {
    const [a, b, c] = triangles.slice(i, i + 3);
    // A triangle with two corners at one place has no area and so no direction to compare.
    if (keys[a] !== keys[b] && keys[b] !== keys[c] && keys[c] !== keys[a]) kept.push(a, b, c);
  }
  const faces: Vector3[] = [];
  const facesAt = new Map<string, number[]>();
  const [a, b, c] = [new Vector3(), new Vector3(), new Vector3()];
  for (let i = 0; i < kept.length; i += 3) {
    a.fromArray(points, kept[i] * 3);
    b.fromArray(points, kept[i + 1] * 3).sub(a);
    c.fromArray(points, kept[i + 2] * 3).sub(a);
    // Not normalized on purpose: the length is twice the triangle's area, which gives large faces
    // their weight in the sum.
    faces.push(new Vector3().crossVectors(b, c));
    for (const corner of kept.slice(i, i + 3)) {
      const list = facesAt.get(keys[corner]) ?? [];
      list.push(i / 3);
      facesAt.set(keys[corner], list);
    }
  }
  const units = faces.map((face) => face.clone().normalize());
  // The small allowance keeps faces that meet at exactly the crease angle smooth in spite of
  // rounding. At 50 degrees the limit is about 0.643; the sides of a cube have a dot product of 0,
  // so its 8 points become 24.
  const least = Math.cos((crease * Math.PI) / 180) - 1e-4;
  const known = new Map<string, number>();
  const [positions, normals, origins]: number[][] = [[], [], []];
  const normal = new Vector3();
  const indices = kept.map((corner, i) => {
    const face = Math.floor(i / 3);
    normal.set(0, 0, 0);
    for (const other of facesAt.get(keys[corner]) ?? []) {
      if (units[other].dot(units[face]) >= least) normal.add(faces[other]);
    }
    normal.normalize();
    // The old index is part of the key, so points that share a place but not an index stay apart
    // and can keep different colours.
    const key = `${corner} ${normal
      .toArray()
      .map((value) => Math.round(value * 500))
      .join()}`;
    const index = known.get(key) ?? origins.length;
    if (index === origins.length) {
      known.set(key, index);
      origins.push(corner);
      positions.push(...points.slice(corner * 3, corner * 3 + 3));
      normals.push(...normal.toArray());
    }
    return index;
  });
  return { positions, normals, indices, origins };
}
