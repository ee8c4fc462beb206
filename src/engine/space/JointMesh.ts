/*
 * Meshes that share a shape and a material are numbered from 0 without gaps, and each one's
 * matrix, colour and bounding ball lie in flat arrays under its number. Joining, moving and
 * recolouring only write to these arrays; `prepare` later carries them over to the copies, so it
 * has to run before a picture is drawn. If neither the list of members nor the sight has changed
 * since the last time, it tries to rewrite just the members noted in `changed`; otherwise it sorts
 * all of them anew.
 */
import { type BufferGeometry, type Material, Sphere } from 'three';
import { Copies } from './Copies';
import type { Drawn } from './Drawing';
import type { MeshRenderer } from './MeshRenderer';
import type { Sight } from './Sight';

const FIRST_ROOM = 4;
const sphere = new Sphere();

/** Where a member is to be seen. */
enum Spot {
  Nowhere,
  Near,
  Far,
  /** Out of sight, but its shadow isn't. */
  Shade,
}

/** Many meshes of one shape and material, drawn at once: only those in sight, and simpler ones far away if there are any. */
export class JointMesh implements Drawn {
  private readonly near: Copies;
  private readonly far: Copies | null;
  private readonly members: MeshRenderer[] = [];
  /**
   * Each renderer's index in `members`; the two must change together.
   */
  private readonly places = new Map<MeshRenderer, number>();
  private room = FIRST_ROOM;
  /** Of all members, seen or not: matrix, colour, and the ball around it. */
  private matrices = new Float32Array(FIRST_ROOM * 16);
  private tints = new Float32Array(FIRST_ROOM * 3);
  private balls = new Float32Array(FIRST_ROOM * 4);

  /** Of each member: where it is to be seen, and where it stands among the copies. */
  private spots = new Uint8Array(FIRST_ROOM);
  private shownAt = new Int32Array(FIRST_ROOM);

  /**
   * Set when the members' numbers or the arrays have changed: `spots` and `shownAt` can't be
   * relied on until `showAll` has run.
   */
  private isStale = true;
  private sightVersion = -1;
  private changed: number[] = [];
  private shades: number[] = [];

  constructor(
    private readonly geometry: BufferGeometry,
    material: Material,
    private readonly castShadow: boolean,
    receiveShadow: boolean,
    private readonly onEmpty: (mesh: JointMesh) => void,
  ) {
    if (!geometry.boundingSphere) geometry.computeBoundingSphere();
    const copies = (shape: BufferGeometry) =>
      Object.assign(new Copies(shape, material, FIRST_ROOM), { castShadow, receiveShadow });
    const { farShape }: { farShape?: BufferGeometry } = geometry.userData;
    this.near = copies(geometry);
    this.far = farShape ? copies(farShape) : null;
  }

  /** What the renderer draws. */
  get copies(): Copies[] {
    return this.far ? [this.near, this.far] : [this.near];
  }

  join(renderer: MeshRenderer) {
    const place = this.members.push(renderer) - 1;
    this.places.set(renderer, place);
    this.isStale = true;
    // Room comes before writing, as a write past the end of a typed array is silently lost.
    if (this.members.length > this.room) this.grow();
    this.write(place);
  }

  release(renderer: MeshRenderer) {
    const place = this.places.get(renderer);
    if (place === undefined) return;
    this.places.delete(renderer);
    const last = this.members.pop();
    this.isStale = true;
    // The last member fills the gap, so the numbers stay dense: if number 1 of five leaves, number
    // 4 becomes number 1.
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

  /** Has the graphics card know what is in sight. */
  prepare(sight: Sight) {
    const isSame = !this.isStale && this.sightVersion === sight.version;
    // If `showChanged` gives up halfway, nothing is lost, since `showAll` puts every member that
    // is to be seen again.
    if (!isSame || !this.showChanged(sight)) this.showAll(sight);
    this.changed.length = 0;
    this.near.upload();
    this.far?.upload();
  }

  private showAll(sight: Sight) {
    this.isStale = false;
    this.sightVersion = sight.version;
    const { members, shades, spots } = this;
    let near = 0;
    let far = 0;
    shades.length = 0;
    for (let i = 0; i < members.length; i++) {
      const spot = this.spotOf(i, sight);
      spots[i] = spot;
      if (spot === Spot.Near) this.show(i, near++);
      else if (spot === Spot.Far) this.show(i, far++);
      else if (spot === Spot.Shade) shades.push(i);
    }
    // Shadow casters out of sight stand behind the near ones, so they wait until `near` is final:
    // with 3 near and 2 shades they get places 3 and 4, and the near copies are told 3 and 5.
    for (let i = 0; i < shades.length; i++) this.show(shades[i], near + i);
    this.near.show(near, near + shades.length);
    this.far?.show(far, far);
  }

  /** Rewrites the members that moved or changed colour; false when one is to be seen elsewhere now. */
  private showChanged(sight: Sight): boolean {
    const { changed, spots, shownAt } = this;
    for (const member of changed) {
      const spot = this.spotOf(member, sight);
      // A changed spot would shift the places of others, so a full sorting is needed.
      if (spot !== spots[member]) return false;
      if (spot !== Spot.Nowhere) this.show(member, shownAt[member]);
    }
    return true;
  }

  private spotOf(member: number, sight: Sight): Spot {
    const { balls } = this;
    const i = member * 4;
    const x = balls[i];
    const y = balls[i + 1];
    const z = balls[i + 2];
    const radius = balls[i + 3];
    if (sight.sees(x, y, z, radius)) return this.far && sight.isFar(x, y, z) ? Spot.Far : Spot.Near;
    return this.castShadow && sight.shades(x, y, z, radius) ? Spot.Shade : Spot.Nowhere;
  }

  private show(member: number, place: number) {
    this.shownAt[member] = place;
    // A member in the shade takes the near shape, even if there is a far one.
    const copies = this.spots[member] === Spot.Far ? this.far : this.near;
    copies?.put(place, this.matrices, this.tints, member);
  }

  private write(place: number) {
    const { node, tint } = this.members[place];
    node.matrixWorld.toArray(this.matrices, place * 16);
    this.tints[place * 3] = tint?.r ?? 1;
    this.tints[place * 3 + 1] = tint?.g ?? 1;
    this.tints[place * 3 + 2] = tint?.b ?? 1;
    // The radius grows with the largest scale of the three axes, so the ball still holds the whole
    // shape under uneven scaling.
    if (this.geometry.boundingSphere) sphere.copy(this.geometry.boundingSphere).applyMatrix4(node.matrixWorld);
    sphere.center.toArray(this.balls, place * 4);
    this.balls[place * 4 + 3] = sphere.radius;
    if (this.isStale) return;
    // Nobody may draw the scene for long: the list must not grow without end.
    if (this.changed.length > this.members.length) this.isStale = true;
    else this.changed.push(place);
  }

  private grow() {
    // Doubling keeps this rare: the fifth member makes room for 10, the eleventh for 22.
    this.room = this.members.length * 2;
    const larger = (old: Float32Array, itemSize: number) => {
      const array = new Float32Array(this.room * itemSize);
      array.set(old);
      return array;
    };
    this.matrices = larger(this.matrices, 16);
    this.tints = larger(this.tints, 3);
    this.balls = larger(this.balls, 4);
    // These two start blank, as the full sorting fills them again before they are read.
    this.spots = new Uint8Array(this.room);
    this.shownAt = new Int32Array(this.room);
    for (const copies of this.copies) copies.makeRoom(this.room);
    this.isStale = true;
  }
}
