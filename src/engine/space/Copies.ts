import {
  type BufferGeometry,
  DynamicDrawUsage,
  InstancedBufferAttribute,
  InstancedMesh,
  type Material,
  Sphere,
} from 'three';

/** Copies of one shape, drawn at once: first those in sight, behind them those that only throw a shadow into it. */
export class Copies extends InstancedMesh<BufferGeometry, Material> {
  private seen = 0;
  private all = 0;
  /** What has been written since the last picture. */
  private first = Number.POSITIVE_INFINITY;
  private end = 0;

  constructor(geometry: BufferGeometry, material: Material, room: number) {
    super(geometry, material, 0);
    this.matrixAutoUpdate = false;
    this.frustumCulled = false;
    // For the order of drawing; it is never asked what it covers.
    this.boundingSphere = new Sphere();
    this.makeRoom(room);
  }

  makeRoom(room: number) {
    // Frees the buffers of the old size; the mesh goes on with new ones.
    this.dispose();
    this.instanceMatrix = new InstancedBufferAttribute(new Float32Array(room * 16), 16);
    // Colours are always there, so that a first tint doesn't build a new shader.
    this.instanceColor = new InstancedBufferAttribute(new Float32Array(room * 3), 3);
    this.instanceMatrix.setUsage(DynamicDrawUsage);
    this.instanceColor.setUsage(DynamicDrawUsage);
  }

  /** Writes a copy: matrices and colours are those of all, and this one stands in them at `from`. */
  put(place: number, matrices: Float32Array, tints: Float32Array, from: number) {
    const { array } = this.instanceMatrix;
    for (let i = 0; i < 16; i++) array[place * 16 + i] = matrices[from * 16 + i];
    this.instanceColor?.setXYZ(place, tints[from * 3], tints[from * 3 + 1], tints[from * 3 + 2]);
    this.first = Math.min(this.first, place);
    this.end = Math.max(this.end, place + 1);
  }

  show(seen: number, all: number) {
    this.seen = seen;
    this.all = all;
    this.count = seen;
    this.visible = all > 0;
  }

  /** Hands what was written to the graphics card. */
  upload() {
    const { first, end } = this;
    if (end <= first) return;
    for (const attribute of [this.instanceMatrix, this.instanceColor]) {
      if (!attribute) continue;
      attribute.addUpdateRange(first * attribute.itemSize, (end - first) * attribute.itemSize);
      attribute.needsUpdate = true;
    }
    this.first = Number.POSITIVE_INFINITY;
    this.end = 0;
  }

  /** Some shapes have simpler triangles for shadows, behind their own ones. */
  override onBeforeShadow() {
    this.count = this.all;
    const { geometry } = this;
    const from: number | undefined = geometry.userData.shadowFrom;
    if (from !== undefined) geometry.setDrawRange(from, Number.POSITIVE_INFINITY);
  }

  override onAfterShadow() {
    this.count = this.seen;
    const { geometry } = this;
    const from: number | undefined = geometry.userData.shadowFrom;
    if (from !== undefined) geometry.setDrawRange(0, from);
  }
}
