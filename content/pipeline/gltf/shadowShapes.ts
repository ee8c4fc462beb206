import type { Document, Primitive } from '@gltf-transform/core';
import { MeshoptSimplifier } from 'meshoptimizer';
import { Box3, Matrix4, Vector3 } from 'three';
import { Raster } from '../render/Raster';

/** Shadows fall like this in all scenes; models stand turned by quarters. */
const SUN = new Vector3(-0.5, 0.72, 0.55).normalize();
const TURNS = [0, 1, 2, 3].map((quarter) => new Matrix4().makeRotationY((quarter * Math.PI) / 2));
/** How far a simpler shape may leave the true one, the coarsest first. */
const ERRORS = [0.1, 0.05, 0.025];
/** The part of an outline that may differ. */
const LIKE = 0.03;
const SIDE = 64;

type Indices = Uint32Array<ArrayBuffer>;

/**
 * Behind a mesh's own triangles, adds fewer ones between the same corners that throw nearly the same shadow. A mesh that
 * has them tells by `shadowFrom` where they begin.
 */
export async function addShadowShapes(pack: Document) {
  await MeshoptSimplifier.ready;
  const primitives = pack
    .getRoot()
    .listMeshes()
    .flatMap((mesh) => mesh.listPrimitives());
  for (const primitive of primitives) {
    const [indices, places] = [primitive.getIndices(), primitive.getAttribute('POSITION')];
    if (!indices || !places || !throwsShadow(primitive)) continue;
    const own = Uint32Array.from(indices.getArray() ?? []);
    const simple = simplify(Float32Array.from(places.getArray() ?? []), own);
    if (!simple) continue;
    const all = [...own, ...simple];
    const numbers = places.getCount() > 65535 ? Uint32Array.from(all) : Uint16Array.from(all);
    primitive
      .setIndices(indices.clone().setArray(numbers))
      .setExtras({ ...primitive.getExtras(), shadowFrom: own.length });
  }
}

/** Glass, light and bent meshes keep their own shape. */
function throwsShadow(primitive: Primitive): boolean {
  const material = primitive.getMaterial();
  const isLit = material?.getAlphaMode() === 'OPAQUE' && !material.getExtension('KHR_materials_unlit');
  return isLit && !primitive.getAttribute('JOINTS_0');
}

/** The fewest triangles whose outline is like that of all, as the sun sees it. */
function simplify(places: Float32Array, own: Indices): Indices | undefined {
  const outlines = TURNS.map((turn) => outline(places, own, turn, places));
  // Corners at the same place are one here, or every edge would count as a hole.
  const joined = MeshoptSimplifier.generatePositionRemap(places, 3);
  const whole = own.map((corner) => joined[corner]);
  const candidates = [
    () => boxOf(places),
    ...ERRORS.map(
      (error) => () => MeshoptSimplifier.simplify(whole, places, 3, 0, error, ['ErrorAbsolute', 'Prune'])[0],
    ),
  ];
  for (const candidate of candidates) {
    const simple = new Uint32Array(candidate());
    if (simple.length > own.length * 0.7) continue;
    const isLike = TURNS.every((turn, i) => differs(outlines[i], outline(places, simple, turn, places)) < LIKE);
    if (isLike) return simple;
  }
  return undefined;
}

/** A box between those corners of the mesh that are nearest to the corners of the room it takes. */
function boxOf(places: Float32Array): number[] {
  const { min, max } = new Box3().setFromArray(places);
  const [corner, place] = [new Vector3(), new Vector3()];
  const corners = Array.from({ length: 8 }, (_, i) => {
    corner.set(i & 1 ? max.x : min.x, i & 2 ? max.y : min.y, i & 4 ? max.z : min.z);
    let [nearest, distance] = [0, Number.POSITIVE_INFINITY];
    for (let at = 0; at < places.length; at += 3) {
      const away = place.fromArray(places, at).distanceToSquared(corner);
      if (away < distance) [nearest, distance] = [at / 3, away];
    }
    return nearest;
  });
  const faces = ['0264', '1573', '0451', '2376', '0132', '4675'];
  return faces.flatMap((face) => {
    const [a, b, c, d] = [...face].map((digit) => corners[Number(digit)]);
    return [a, c, b, a, d, c];
  });
}

/** Which spots of a picture a shape covers; `frame` are the places that the picture just holds. */
function outline(places: Float32Array, indices: Indices, turn: Matrix4, frame: Float32Array): Uint8Array {
  const view = new Matrix4()
    .lookAt(SUN, new Vector3(), new Vector3(0, 1, 0))
    .invert()
    .multiply(turn);
  const box = new Box3().setFromArray(frame).applyMatrix4(view);
  const size = box.getSize(new Vector3());
  const place = new Vector3();
  const corner = (index: number) => {
    place
      .fromArray(places, index * 3)
      .applyMatrix4(view)
      .sub(box.min)
      .divide(size)
      .multiplyScalar(SIDE);
    return Float64Array.of(place.x, place.y, 0, 1);
  };
  const raster = new Raster(SIDE, SIDE);
  for (let i = 0; i < indices.length; i += 3) {
    raster.triangle(corner(indices[i]), corner(indices[i + 1]), corner(indices[i + 2]), true);
  }
  return Uint8Array.from(raster.depth, (depth) => (depth === 0 ? 1 : 0));
}

function differs(one: Uint8Array, other: Uint8Array): number {
  const covered = one.reduce((sum, spot) => sum + spot, 0);
  return one.reduce((sum, spot, i) => sum + (spot === other[i] ? 0 : 1), 0) / Math.max(1, covered);
}
