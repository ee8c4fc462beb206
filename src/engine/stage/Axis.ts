/** How much of both ends of the parent a phone's notch, or the host's menu, may cover. */
export interface Notch {
  near: number;
  far: number;
}

export const NO_NOTCH: Notch = { near: 0, far: 0 };

/** Place and length of a control along one direction, and how they follow from the parent's length. */
export class Axis {
  position = 0;
  /** null: as long as the content. */
  length: number | null = null;
  /** Distance to the parent's left or upper edge. */
  near: number | null = null;
  /** Distance to the parent's right or lower edge. */
  far: number | null = null;
  /** Distance of the middle from the parent's middle. */
  center: number | null = null;
  /** The pivot as a fraction of the length. */
  anchor: number | null = null;
  pivot = 0;
  scale = 1;

  dirty = true;
  resolvedPosition = 0;
  resolvedLength = 0;
  resolvedPivot = 0;

  get followsParent(): boolean {
    return this.center !== null || this.far !== null;
  }

  get stretches(): boolean {
    return this.center === null && this.near !== null && this.far !== null;
  }

  get isAnchored(): boolean {
    return this.near !== null || this.followsParent;
  }

  /** Whether it is stretched to the parent's very end, as a background is. */
  covers(end: keyof Notch): boolean {
    return this.stretches && (this[end] ?? 0) <= 0;
  }

  /** What isn't meant to cover an end stays clear of its notch; what hides beyond the end stays hidden. */
  private distance(end: keyof Notch, notch: Notch): number {
    const distance = this[end] ?? 0;
    return this.covers(end) ? distance : distance + Math.max(0, notch[end] + Math.min(0, distance));
  }

  /** Where the near edge stands, if that doesn't hang on the content. */
  startIn(room: number): number | null {
    if (this.center === null && this.near !== null) return this.near;
    if (this.length === null) return null;
    const length = this.length * Math.abs(this.scale);
    if (this.center !== null) return (room - length) / 2 + this.center;
    return this.far === null ? this.position : room - this.far - length;
  }

  /** The far edge in the parent. */
  get end(): number {
    return this.resolvedPosition + Math.max(-this.resolvedPivot, this.resolvedLength - this.resolvedPivot) * this.scale;
  }

  resolve(parentLength: number | null, notch: Notch, measure: () => number) {
    const { center } = this;
    const near = this.near === null ? null : this.distance('near', notch);
    const far = this.far === null ? null : this.distance('far', notch);
    const scale = Math.abs(this.scale);
    const room = parentLength ?? 0;
    const length =
      parentLength !== null && this.stretches && scale > 0
        ? Math.max(0, room - (near ?? 0) - (far ?? 0)) / scale
        : (this.length ?? measure());
    const pivot = this.anchor === null ? this.pivot : this.anchor * length;
    // How far the visible near edge lies from the pivot; a mirrored control has its far edge there.
    const toEdge = this.scale >= 0 ? -pivot * scale : (pivot - length) * scale;
    this.resolvedLength = length;
    this.resolvedPivot = pivot;
    if (parentLength !== null && center !== null) {
      const start = (room - length * scale) / 2 + center;
      // Moves aside as far as there is room on the other side.
      const covered = Math.min(notch.far, Math.max(0, start + length * scale + notch.far - room));
      this.resolvedPosition = start - Math.min(covered, Math.max(0, start - notch.near)) - toEdge;
    } else if (near !== null) {
      this.resolvedPosition = near - toEdge;
    } else if (parentLength !== null && far !== null) {
      this.resolvedPosition = room - far - length * scale - toEdge;
    } else {
      this.resolvedPosition = this.position;
    }
    this.dirty = false;
  }
}
