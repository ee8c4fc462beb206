import { Axis, NO_NOTCH, type Notch } from './Axis';
import { DisplayNode } from './DisplayNode';
import { type HostMenu, NO_MENU } from './safeArea';

export interface Point {
  x: number;
  y: number;
}

/** Where a control stands and how large it is: given, or following from its parent or its content. */
export abstract class Placed extends DisplayNode {
  /** What changed since the last drawing. */
  private static readonly changed = new Set<Placed>();
  /** What changed while nobody could see it: hidden, or wholly transparent as a window that waits for its pictures. */
  private static readonly hidden = new Set<Placed>();

  declare readonly parent: Placed | null;
  protected abstract readonly controls: readonly Placed[];
  protected attached = false;
  private readonly across = new Axis();
  private readonly upright = new Axis();
  private turn = 0;
  /** How far the children are drawn from their places: a scrolled control moves its content so. */
  private readonly shift = { x: 0, y: 0 };

  /** Brings everything that changed into place, ready to be drawn; what is hidden when it shows. */
  static settle() {
    const { changed } = Placed;
    // Settling a list or a text may change further controls; each round gets fewer.
    for (let round = 0; round < 10; round++) {
      for (const control of Placed.hidden) {
        if (control.attached && !control.isSeen) continue;
        Placed.hidden.delete(control);
        control.queue();
      }
      if (changed.size === 0) return;
      const batch = [...changed];
      changed.clear();
      for (const control of batch) {
        if (control.isSeen) control.settle();
        else if (control.attached) Placed.hidden.add(control);
      }
    }
  }

  get x(): number {
    this.resolve(this.across);
    return this.across.resolvedPosition;
  }
  set x(value: number) {
    this.place(this.across, 'position', value);
  }

  get y(): number {
    this.resolve(this.upright);
    return this.upright.resolvedPosition;
  }
  set y(value: number) {
    this.place(this.upright, 'position', value);
  }

  get width(): number {
    this.resolve(this.across);
    return this.across.resolvedLength;
  }
  set width(value: number) {
    this.place(this.across, 'length', value);
  }

  get height(): number {
    this.resolve(this.upright);
    return this.upright.resolvedLength;
  }
  set height(value: number) {
    this.place(this.upright, 'length', value);
  }

  get left(): number | null {
    return this.across.near;
  }
  set left(value: number | null) {
    this.place(this.across, 'near', value);
  }

  get right(): number | null {
    return this.across.far;
  }
  set right(value: number | null) {
    this.place(this.across, 'far', value);
  }

  get top(): number | null {
    return this.upright.near;
  }
  set top(value: number | null) {
    this.place(this.upright, 'near', value);
  }

  get bottom(): number | null {
    return this.upright.far;
  }
  set bottom(value: number | null) {
    this.place(this.upright, 'far', value);
  }

  get centerX(): number | null {
    return this.across.center;
  }
  set centerX(value: number | null) {
    this.place(this.across, 'center', value);
  }

  get centerY(): number | null {
    return this.upright.center;
  }
  set centerY(value: number | null) {
    this.place(this.upright, 'center', value);
  }

  get anchorX(): number {
    return this.across.anchor ?? 0;
  }
  set anchorX(value: number) {
    this.place(this.across, 'anchor', value);
  }

  get anchorY(): number {
    return this.upright.anchor ?? 0;
  }
  set anchorY(value: number) {
    this.place(this.upright, 'anchor', value);
  }

  get pivotX(): number {
    this.resolve(this.across);
    return this.across.resolvedPivot;
  }
  set pivotX(value: number) {
    this.across.anchor = null;
    this.place(this.across, 'pivot', value);
  }

  get pivotY(): number {
    this.resolve(this.upright);
    return this.upright.resolvedPivot;
  }
  set pivotY(value: number) {
    this.upright.anchor = null;
    this.place(this.upright, 'pivot', value);
  }

  get scaleX(): number {
    return this.across.scale;
  }
  set scaleX(value: number) {
    this.place(this.across, 'scale', value);
  }

  get scaleY(): number {
    return this.upright.scale;
  }
  set scaleY(value: number) {
    this.place(this.upright, 'scale', value);
  }

  /** Degrees, clockwise. */
  get rotation(): number {
    return this.turn;
  }
  set rotation(value: number) {
    if (value === this.turn) return;
    this.turn = value;
    this.queue();
  }

  toLocalPoint(stagePoint: Point): Point {
    const point = this.parent ? this.parent.toLocalPoint(stagePoint) : stagePoint;
    return this.parent ? this.fromParent(point) : { x: point.x, y: point.y };
  }

  toStagePoint(localPoint: Point): Point {
    const { parent } = this;
    if (!parent) return { x: localPoint.x, y: localPoint.y };
    const angle = (this.turn * Math.PI) / 180;
    const x = (localPoint.x - this.pivotX) * this.scaleX;
    const y = (localPoint.y - this.pivotY) * this.scaleY;
    return parent.toStagePoint({
      x: this.x + parent.shift.x + x * Math.cos(angle) - y * Math.sin(angle),
      y: this.y + parent.shift.y + x * Math.sin(angle) + y * Math.cos(angle),
    });
  }

  /** The width of the content, for a control without a width of its own. */
  protected measureWidth(): number {
    let width = 0;
    for (const child of this.controls) {
      if (child.across.followsParent) continue;
      child.resolve(child.across);
      width = Math.max(width, child.across.end);
    }
    return width;
  }

  protected measureHeight(): number {
    let height = 0;
    for (const child of this.controls) {
      if (child.upright.followsParent) continue;
      child.resolve(child.upright);
      height = Math.max(height, child.upright.end);
    }
    return height;
  }

  /** The width it was given, or gets from its parent; null when only the content gives it one. */
  protected get givenWidth(): number | null {
    return this.across.stretches ? this.width : this.across.length;
  }

  protected get givenHeight(): number | null {
    return this.upright.stretches ? this.height : this.upright.length;
  }

  /** Says that the content, and with it perhaps the size, has changed. */
  protected invalidate() {
    const { across, upright } = this;
    if (!across.dirty || !upright.dirty) {
      across.dirty = true;
      upright.dirty = true;
      for (const child of this.controls) {
        if (child.across.isAnchored || child.upright.followsParent) child.invalidate();
      }
    }
    this.queue();
    this.tellParent();
  }

  /** Has `arrange` called before the next drawing. */
  protected queue() {
    if (this.attached) Placed.changed.add(this);
  }

  /** Has it and all below arranged anew, when the screen or a font has changed. */
  protected refreshAll() {
    this.invalidate();
    for (const child of this.controls) child.refreshAll();
  }

  /** Puts the control's own picture into its place, before drawing. */
  protected arrange() {}

  protected shiftContent(x: number, y: number) {
    if (x === this.shift.x && y === this.shift.y) return;
    this.shift.x = x;
    this.shift.y = y;
    for (const child of this.controls) child.queue();
  }

  private place<K extends keyof Axis>(axis: Axis, key: K, value: Axis[K]) {
    if (axis[key] === value || Number.isNaN(value)) return;
    axis[key] = value;
    // At the height of the host's menu it has less room across.
    if (axis === this.upright && this.across.isAnchored && this.parent?.menu.width) {
      this.invalidate();
      return;
    }
    if (!axis.dirty) {
      // Mere moves are frequent; only a new length concerns the children.
      const before = axis.resolvedLength;
      axis.dirty = true;
      this.resolve(axis);
      if (axis.resolvedLength !== before) {
        this.invalidate();
        return;
      }
    }
    this.queue();
    this.tellParent();
  }

  private resolve(axis: Axis) {
    if (!axis.dirty) return;
    const { parent } = this;
    const isAcross = axis === this.across;
    const room = parent && axis.followsParent ? (isAcross ? parent.width : parent.height) : null;
    const notch = parent && isAcross && axis.isAnchored ? this.notchOf(parent) : NO_NOTCH;
    axis.resolve(room, notch, () => (isAcross ? this.measureWidth() : this.measureHeight()));
  }

  /** What is covered of the parent beside this control. What is centred is in nobody's way but the menu's. */
  private notchOf(parent: Placed): Notch {
    const { notch, menu } = parent;
    const sides = this.across.center === null ? notch : NO_NOTCH;
    const start = menu.width > 0 ? this.upright.startIn(parent.height) : null;
    if (start === null || start >= menu.height) return sides;
    return { near: notch.near, far: Math.max(sides.far, menu.width) };
  }

  /** How far the host's menu reaches into it from the upper right corner. */
  protected get menu(): HostMenu {
    const { parent, across, upright } = this;
    const isInCorner = parent && across.covers('far') && (upright.covers('near') || upright.near === 0);
    return isInCorner ? parent.menu : NO_MENU;
  }

  /** How far a phone's notch reaches into it from the left and the right. */
  protected get notch(): Notch {
    const { parent, across } = this;
    if (!parent || !across.stretches) return NO_NOTCH;
    // Its children are told when it changes only if it is in place.
    this.resolve(across);
    const { near, far } = parent.notch;
    return { near: across.covers('near') ? near : 0, far: across.covers('far') ? far : 0 };
  }

  /** A parent that is as large as its content measures again. */
  private tellParent() {
    const { parent } = this;
    if (
      parent &&
      [parent.across, parent.upright].some((axis) => !axis.dirty && axis.length === null && !axis.stretches)
    ) {
      parent.invalidate();
    }
  }

  protected settle() {
    const { across, upright, position, scale, pivot, skew } = this;
    this.resolve(this.across);
    this.resolve(this.upright);
    const { parent } = this;
    if (parent) {
      position.set(across.resolvedPosition + parent.shift.x, upright.resolvedPosition + parent.shift.y);
      scale.set(across.scale, upright.scale);
      pivot.set(across.resolvedPivot, upright.resolvedPivot);
      const angle = (this.turn * Math.PI) / 180;
      skew.set(-angle, angle);
    }
    this.arrange();
  }

  protected fromParent(point: Point): Point {
    const angle = (-this.turn * Math.PI) / 180;
    const x = point.x - this.x - (this.parent?.shift.x ?? 0);
    const y = point.y - this.y - (this.parent?.shift.y ?? 0);
    return {
      x: (x * Math.cos(angle) - y * Math.sin(angle)) / (this.scaleX || 1e-6) + this.pivotX,
      y: (x * Math.sin(angle) + y * Math.cos(angle)) / (this.scaleY || 1e-6) + this.pivotY,
    };
  }

  /** Whether it is on the stage, shown or not. */
  get isOnStage(): boolean {
    return this.attached;
  }

  /** Whether anything of it is to be drawn. */
  private get isSeen(): boolean {
    let control: Placed | null = this;
    for (; control; control = control.parent) if (!control.visible || control.alpha === 0) return false;
    return this.attached;
  }

  /** Whether it and all around it are visible, and on the stage. */
  get isShown(): boolean {
    let control: Placed | null = this;
    for (; control; control = control.parent) if (!control.visible) return false;
    return this.attached;
  }
}
