import {
  type BufferGeometry,
  DynamicDrawUsage,
  InstancedBufferAttribute,
  InstancedMesh,
  type Material,
  Sphere,
} from 'three';
import type { Drawn } from './Drawing';
import type { MeshRenderer } from './MeshRenderer';

const FIRST_ROOM = 4;
const sphere = new Sphere();

/** Many meshes of one shape and material, drawn at once. */
export class JointMesh extends InstancedMesh<BufferGeometry, Material> implements Drawn {
  private readonly members: MeshRenderer[] = [];
  private readonly places = new Map<MeshRenderer, number>();
  private colors = new InstancedBufferAttribute(new Float32Array(FIRST_ROOM * 3), 3);
  /** The members from `first` to `last` have changed since the last upload. */
  private first = Number.POSITIVE_INFINITY;
  private last = -1;
  private widened = 0;

  constructor(
    geometry: BufferGeometry,
    material: Material,
    private readonly onChange: (mesh: JointMesh) => void,
  ) {
    super(geometry, material, FIRST_ROOM);
    this.count = 0;
    this.instanceMatrix.setUsage(DynamicDrawUsage);
    // Colours are always there, so that a first tint doesn't build a new shader.
    this.instanceColor = this.colors;
    this.matrixAutoUpdate = false;
    this.boundingSphere = new Sphere();
    if (!geometry.boundingSphere) geometry.computeBoundingSphere();
  }

  join(renderer: MeshRenderer) {
    const place = this.members.push(renderer) - 1;
    this.places.set(renderer, place);
    this.count = this.members.length;
    if (this.count * 16 > this.instanceMatrix.array.length) this.grow();
    this.write(place);
  }

  release(renderer: MeshRenderer) {
    const place = this.places.get(renderer);
    if (place === undefined) return;
    this.places.delete(renderer);
    const last = this.members.pop();
    this.count = this.members.length;
    if (last && last !== renderer) {
      this.members[place] = last;
      this.places.set(last, place);
      this.write(place);
    } else this.onChange(this);
  }

  follow(renderer: MeshRenderer) {
    this.write(this.places.get(renderer) ?? 0);
  }

  recolor(renderer: MeshRenderer) {
    this.write(this.places.get(renderer) ?? 0);
  }

  upload() {
    if (this.last < 0) return;
    const end = Math.min(this.last + 1, this.count);
    for (const attribute of [this.instanceMatrix, this.colors]) {
      const { itemSize } = attribute;
      attribute.addUpdateRange(this.first * itemSize, Math.max(end - this.first, 0) * itemSize);
      attribute.needsUpdate = true;
    }
    this.enclose(this.first, end);
    this.first = Number.POSITIVE_INFINITY;
    this.last = -1;
  }

  private write(place: number) {
    const renderer = this.members[place];
    renderer.node.matrixWorld.toArray(this.instanceMatrix.array, place * 16);
    const { tint } = renderer;
    this.colors.setXYZ(place, tint?.r ?? 1, tint?.g ?? 1, tint?.b ?? 1);
    if (place < this.first) this.first = place;
    if (place > this.last) this.last = place;
    this.onChange(this);
  }

  private grow() {
    const { instanceMatrix, colors } = this;
    // Frees the buffers of the old size; the mesh goes on with new ones.
    this.dispose();
    const room = this.count * 2;
    const larger = (old: InstancedBufferAttribute) => {
      const array = new Float32Array(room * old.itemSize);
      array.set(old.array);
      return new InstancedBufferAttribute(array, old.itemSize).setUsage(DynamicDrawUsage);
    };
    this.instanceMatrix = larger(instanceMatrix);
    this.colors = larger(colors);
    this.instanceColor = this.colors;
  }

  /**
   * Keeps one sphere around all members, so that what is out of sight is not drawn. A few changes only widen it;
   * it is measured anew once they add up to all members.
   */
  private enclose(first: number, end: number) {
    const around = this.boundingSphere;
    const one = this.geometry.boundingSphere;
    if (!around || !one) return;
    this.widened += end - first;
    const anew = this.widened >= this.count;
    if (anew) {
      this.widened = 0;
      around.makeEmpty();
    }
    for (let i = anew ? 0 : first; i < (anew ? this.count : end); i++) {
      around.union(sphere.copy(one).applyMatrix4(this.members[i].node.matrixWorld));
    }
  }
}
