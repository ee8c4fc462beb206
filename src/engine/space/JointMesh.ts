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
import type { Sight } from './Sight';

const FIRST_ROOM = 4;
const sphere = new Sphere();

/** Many meshes of one shape and material, drawn at once: only those in sight. */
export class JointMesh extends InstancedMesh<BufferGeometry, Material> implements Drawn {
  private readonly members: MeshRenderer[] = [];
  private readonly places = new Map<MeshRenderer, number>();
  private room = FIRST_ROOM;
  /** Of all members, seen or not: matrix, colour, and the ball around it. */
  private matrices = new Float32Array(FIRST_ROOM * 16);
  private tints = new Float32Array(FIRST_ROOM * 3);
  private balls = new Float32Array(FIRST_ROOM * 4);

  /** Where each member stands in the buffers, -1 for those out of sight. */
  private shownAt = new Int32Array(FIRST_ROOM);

  private isStale = true;
  private sightVersion = -1;
  private changed: number[] = [];
  private unseen: number[] = [];
  private seenCount = 0;
  private shadowCount = 0;

  constructor(
    geometry: BufferGeometry,
    material: Material,
    private readonly onEmpty: (mesh: JointMesh) => void,
  ) {
    super(geometry, material, 0);
    this.matrixAutoUpdate = false;
    this.frustumCulled = false;
    // For the order of drawing; it is never asked what it covers.
    this.boundingSphere = new Sphere();
    if (!geometry.boundingSphere) geometry.computeBoundingSphere();
    this.makeBuffers();
  }

  join(renderer: MeshRenderer) {
    const place = this.members.push(renderer) - 1;
    this.places.set(renderer, place);
    this.isStale = true;
    if (this.members.length > this.room) this.grow();
    this.write(place);
  }

  release(renderer: MeshRenderer) {
    const place = this.places.get(renderer);
    if (place === undefined) return;
    this.places.delete(renderer);
    const last = this.members.pop();
    this.isStale = true;
    if (last && last !== renderer) {
      this.members[place] = last;
      this.places.set(last, place);
      this.write(place);
    }
    if (this.members.length === 0) this.onEmpty(this);
  }

  follow(renderer: MeshRenderer) {
    this.write(this.places.get(renderer) ?? 0);
  }

  recolor(renderer: MeshRenderer) {
    this.write(this.places.get(renderer) ?? 0);
  }

  /** Hands the members in sight to the graphics card, behind them those that only throw a shadow into view. */
  prepare(sight: Sight) {
    const isSame = !this.isStale && this.sightVersion === sight.version;
    if (isSame && (this.changed.length === 0 || this.showChanged(sight))) return;
    this.isStale = false;
    this.sightVersion = sight.version;
    this.changed.length = 0;
    const { members, unseen, shownAt } = this;
    let seen = 0;
    unseen.length = 0;
    for (let i = 0; i < members.length; i++) {
      shownAt[i] = -1;
      if (this.isSeen(i, sight)) this.show(i, seen++);
      else if (this.shades(i, sight)) unseen.push(i);
    }
    this.seenCount = seen;
    this.shadowCount = seen + unseen.length;
    for (let i = 0; i < unseen.length; i++) this.show(unseen[i], seen + i);
    this.count = seen;
    this.visible = this.shadowCount > 0;
    if (this.visible) this.upload(0, this.shadowCount);
  }

  /** Some shapes have simpler triangles for shadows, behind their own ones. */
  override onBeforeShadow() {
    this.count = this.shadowCount;
    const { geometry } = this;
    const from: number | undefined = geometry.userData.shadowFrom;
    if (from !== undefined) geometry.setDrawRange(from, Number.POSITIVE_INFINITY);
  }

  override onAfterShadow() {
    this.count = this.seenCount;
    const { geometry } = this;
    const from: number | undefined = geometry.userData.shadowFrom;
    if (from !== undefined) geometry.setDrawRange(0, from);
  }

  /** Rewrites the members that moved or changed colour; false when one has come into sight or left it. */
  private showChanged(sight: Sight): boolean {
    const { changed, shownAt } = this;
    let first = this.shadowCount;
    let last = -1;
    for (const member of changed) {
      const place = shownAt[member];
      const isSeen = this.isSeen(member, sight);
      const belongs = isSeen ? place >= 0 && place < this.seenCount : place < 0 || place >= this.seenCount;
      if (!belongs || (!isSeen && place >= 0 !== this.shades(member, sight))) return false;
      if (place < 0) continue;
      this.show(member, place);
      first = Math.min(first, place);
      last = Math.max(last, place);
    }
    changed.length = 0;
    if (last >= 0) this.upload(first, last + 1);
    return true;
  }

  private isSeen(member: number, sight: Sight): boolean {
    const { balls } = this;
    const i = member * 4;
    return sight.sees(balls[i], balls[i + 1], balls[i + 2], balls[i + 3]);
  }

  private shades(member: number, sight: Sight): boolean {
    const { balls } = this;
    const i = member * 4;
    return this.castShadow && sight.shades(balls[i], balls[i + 1], balls[i + 2], balls[i + 3]);
  }

  private upload(from: number, to: number) {
    for (const attribute of [this.instanceMatrix, this.instanceColor]) {
      if (!attribute) continue;
      attribute.addUpdateRange(from * attribute.itemSize, (to - from) * attribute.itemSize);
      attribute.needsUpdate = true;
    }
  }

  private show(member: number, place: number) {
    this.shownAt[member] = place;
    const { array } = this.instanceMatrix;
    const { matrices, tints } = this;
    for (let i = 0; i < 16; i++) array[place * 16 + i] = matrices[member * 16 + i];
    this.instanceColor?.setXYZ(place, tints[member * 3], tints[member * 3 + 1], tints[member * 3 + 2]);
  }

  private write(place: number) {
    const { node, tint } = this.members[place];
    node.matrixWorld.toArray(this.matrices, place * 16);
    this.tints[place * 3] = tint?.r ?? 1;
    this.tints[place * 3 + 1] = tint?.g ?? 1;
    this.tints[place * 3 + 2] = tint?.b ?? 1;
    if (this.geometry.boundingSphere) sphere.copy(this.geometry.boundingSphere).applyMatrix4(node.matrixWorld);
    sphere.center.toArray(this.balls, place * 4);
    this.balls[place * 4 + 3] = sphere.radius;
    if (this.isStale) return;
    // Nobody may be looking for a long time.
    if (this.changed.length > this.members.length) this.isStale = true;
    else this.changed.push(place);
  }

  private grow() {
    this.room = this.members.length * 2;
    const larger = (old: Float32Array, itemSize: number) => {
      const array = new Float32Array(this.room * itemSize);
      array.set(old);
      return array;
    };
    this.matrices = larger(this.matrices, 16);
    this.tints = larger(this.tints, 3);
    this.balls = larger(this.balls, 4);
    this.shownAt = new Int32Array(this.room);
    // Frees the buffers of the old size; the mesh goes on with new ones.
    this.dispose();
    this.makeBuffers();
  }

  private makeBuffers() {
    this.instanceMatrix = new InstancedBufferAttribute(new Float32Array(this.room * 16), 16);
    // Colours are always there, so that a first tint doesn't build a new shader.
    this.instanceColor = new InstancedBufferAttribute(new Float32Array(this.room * 3), 3);
    this.instanceMatrix.setUsage(DynamicDrawUsage);
    this.instanceColor.setUsage(DynamicDrawUsage);
    this.isStale = true;
  }
}
