/*
 * Renders the casting meshes along the sun's direction without perspective, keeping just the
 * nearest depth for each spot, and `lit` later compares a point with that depth. Points must first
 * pass through `matrix`. With nothing to cast, the depth stays infinite and every point is fully
 * lit.
 */
import { Matrix4, Vector3 } from 'three';
import { boundsOf, type PosedMesh } from './ModelView';
import { Raster } from './Raster';

const SPOTS = [
  { dx: -1.5, dy: -0.5 },
  { dx: 0.5, dy: -1.5 },
  { dx: 1.5, dy: 0.5 },
  { dx: -0.5, dy: 1.5 },
  { dx: 0, dy: 0 },
];

/** What the sun sees. */
export class ShadowMap {
  /** From the world to columns, rows and depth of the map. */
  readonly matrix = new Matrix4();
  private readonly raster: Raster;
  /** Width of a spot of the map in the world. */
  texel = 0;
  private bias = 0;

  constructor(
    sun: Vector3,
    casting: readonly PosedMesh[],
    private readonly size: number,
  ) {
    this.raster = new Raster(size, size);
    const box = boundsOf(casting);
    if (box.isEmpty()) return;
    const center = box.getCenter(new Vector3());
    const radius = Math.max(0.01, box.getSize(new Vector3()).length() / 2);
    this.texel = (radius * 2) / size;
    // A surface would otherwise shade itself through rounding between spots. Depth is in world
    // units, as is this.
    this.bias = this.texel * 3;
    const turned = new Matrix4().lookAt(sun, new Vector3(), new Vector3(0, 1, 0));
    turned.setPosition(center.addScaledVector(sun, radius));
    const half = size / 2;
    // Centres the casters' sphere on the map and flips z, so depth grows away from the sun. With
    // size 768 and radius 2, x from -2 to 2 becomes 0 to 768.
    this.matrix
      .makeScale(half / radius, half / radius, -1)
      .setPosition(half, half, 0)
      .multiply(turned.invert());
    for (const { positions, index } of casting) {
      const corners = Array.from({ length: positions.length / 3 }, (_, i) => {
        const { x, y, z } = new Vector3().fromArray(positions, i * 3).applyMatrix4(this.matrix);
        return Float64Array.of(x, y, z, 1);
      });
      for (let i = 0; i < index.length; i += 3) {
        this.raster.triangle(corners[index[i]], corners[index[i + 1]], corners[index[i + 2]], true);
      }
    }
  }

  /** 1 in full light; softened over neighbouring spots. */
  lit(x: number, y: number, z: number): number {
    const { size } = this;
    let light = 0;
    for (const { dx, dy } of SPOTS) {
      const column = Math.floor(x + dx);
      const row = Math.floor(y + dy);
      const inside = column >= 0 && row >= 0 && column < size && row < size;
      // Spots off the map count as lit. Two of five blocked leave 0.6.
      if (!inside || z - this.bias <= this.raster.depth[row * size + column]) light += 1 / SPOTS.length;
    }
    return light;
  }
}
