import { AlphaMask, Container, type Effect, Sprite, StencilMask, Texture } from 'pixi.js';
import { EventDispatcher } from '../EventDispatcher';
import { Tween, timer } from '../time';
import { Axis } from './Axis';
import { asContainer, DisplayNode } from './DisplayNode';
import { Drawing } from './Drawing';
import type { HitArea } from './HitArea';
import { Tone } from './Tone';
import type { Touch } from './Touch';

export interface Point {
  x: number;
  y: number;
}

/** `keydown` and `keyup` reach the stage alone, with the key's standard code. */
export interface ControlEvents {
  down: [touch: Touch];
  up: [touch: Touch];
  move: [touch: Touch];
  over: [touch: Touch];
  out: [touch: Touch];
  click: [touch: Touch];
  change: [];
  enter: [];
  focus: [];
  blur: [];
  resize: [];
  keydown: [code: string];
  keyup: [code: string];
}

export type TouchEventName = 'down' | 'up' | 'move' | 'over' | 'out' | 'click';
const TOUCH_EVENTS: TouchEventName[] = ['down', 'up', 'move', 'over', 'out', 'click'];

/** Anything on the stage. */
export class Control extends DisplayNode {
  /** Controls whose place, size or look changed since the last drawing. */
  private static readonly changed = new Set<Control>();
  /** Hidden controls that leave their picture until they show. */
  private static readonly hidden = new Set<Control>();

  name = '';
  declare readonly parent: Control | null;
  /** Touches that hit no child go through to what lies below. */
  mouseThrough = false;
  /** Where touches hit, in place of the control's rectangle. */
  hitArea: HitArea | null = null;

  protected readonly controls: Control[] = [];
  protected tone: Tone | null = null;
  /** How far the children are drawn from their places: a scrolled control moves its content so. */
  private readonly shift = { x: 0, y: 0 };

  private readonly across = new Axis();
  private readonly upright = new Axis();
  private dispatcher: EventDispatcher<ControlEvents> | undefined;
  private drawing: Drawing | undefined;
  private backdrop: Sprite | null = null;
  private backdropColor = '';
  /** How many of Pixi's children are the control's own picture, behind its child controls. */
  private ownNodes = 0;
  private attached = false;
  private turn = 0;
  private order = 0;
  private touchable: boolean | undefined;
  private isDisabled = false;
  private isGray = false;
  private ownTone: Tone | null = null;
  private maskControl: Control | null = null;
  private maskEffect: Effect | undefined;

  /** Brings everything that changed into place, ready to be drawn. */
  static settle() {
    const { changed, hidden } = Control;
    for (const control of hidden) {
      if (control.attached && !control.isShown) continue;
      hidden.delete(control);
      control.queue();
    }
    // Settling a list or a text may change further controls; each round gets fewer.
    for (let round = 0; changed.size > 0 && round < 10; round++) {
      const batch = [...changed];
      changed.clear();
      for (const control of batch) if (control.attached) control.settle();
    }
  }

  get events(): EventDispatcher<ControlEvents> {
    this.dispatcher ??= new EventDispatcher();
    return this.dispatcher;
  }

  // Place and size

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

  /** Forgets the width and height set before: the control is as large as its content again. */
  fitContent() {
    this.across.length = null;
    this.upright.length = null;
    this.invalidate();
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
        if (child.across.followsParent || child.upright.followsParent) child.invalidate();
      }
    }
    this.queue();
    this.tellParent();
  }

  /** Has `arrange` called before the next drawing. */
  protected queue() {
    if (this.attached) Control.changed.add(this);
  }

  protected waitUntilShown() {
    Control.hidden.add(this);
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
    axis.resolve(room, () => (isAcross ? this.measureWidth() : this.measureHeight()));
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

  private settle() {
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
    this.backdrop?.setSize(across.resolvedLength, upright.resolvedLength);
    this.arrange();
  }

  private fromParent(point: Point): Point {
    const angle = (-this.turn * Math.PI) / 180;
    const x = point.x - this.x - (this.parent?.shift.x ?? 0);
    const y = point.y - this.y - (this.parent?.shift.y ?? 0);
    return {
      x: (x * Math.cos(angle) - y * Math.sin(angle)) / (this.scaleX || 1e-6) + this.pivotX,
      y: (x * Math.sin(angle) + y * Math.cos(angle)) / (this.scaleY || 1e-6) + this.pivotY,
    };
  }

  // Children

  get numChildren(): number {
    return this.controls.length;
  }

  getChildAt(index: number): Control {
    const child = this.controls[index];
    if (!child) throw new RangeError(`${this.name || this.constructor.name} has no child ${index}`);
    return child;
  }

  getChildIndex(child: Control): number {
    return this.controls.indexOf(child);
  }

  setChildIndex(child: Control, index: number) {
    if (child.parent === this) this.addChildAt(child, index);
  }

  addChild<C extends Control>(child: C): C {
    return this.addChildAt(child, this.controls.length);
  }

  override addChildAt<C extends Control>(child: C, index: number): C {
    if (child.destroyed || this.destroyed) throw new Error(`${child.name || child.constructor.name} is destroyed`);
    const { controls } = this;
    const isNew = child.parent !== this;
    if (isNew) child.removeSelf();
    else controls.splice(controls.indexOf(child), 1);
    const at = this.nearestPlace(child.order, index);
    controls.splice(at, 0, child);
    super.addChildAt(child, this.ownNodes + at);
    if (isNew) {
      child.attach(this.attached);
      child.spreadTone();
      child.invalidate();
    }
    return child;
  }

  override removeChild<C extends object>(child: C): C {
    const index = child instanceof Control ? this.controls.indexOf(child) : -1;
    super.removeChild(child);
    const removed = this.controls[index];
    if (!removed) return child;
    this.controls.splice(index, 1);
    removed.attach(false);
    removed.spreadTone();
    removed.invalidate();
    this.invalidate();
    return child;
  }

  removeChildren() {
    for (const child of [...this.controls]) this.removeChild(child);
  }

  removeSelf() {
    this.parent?.removeChild(this);
  }

  /** Siblings with a higher order are drawn above, whatever their index. */
  get zOrder(): number {
    return this.order;
  }
  set zOrder(value: number) {
    if (value === this.order) return;
    this.order = value;
    const { parent } = this;
    if (parent) parent.setChildIndex(this, parent.getChildIndex(this));
  }

  /** A control at or below this one, by its name. */
  find<C extends Control>(name: string, kind: abstract new (...args: never[]) => C): C {
    const found = this.search(name);
    if (found instanceof kind) return found;
    const problem = found ? `is a ${found.constructor.name}, not a ${kind.name}` : 'is missing';
    throw new Error(`"${name}" in ${this.name || this.constructor.name} ${problem}`);
  }

  /** The uppermost visible control of this name, here or below. */
  topmost(name: string): Control | undefined {
    if (!this.visible) return undefined;
    for (let i = this.controls.length - 1; i >= 0; i--) {
      const found = this.controls[i].topmost(name);
      if (found) return found;
    }
    return this.name === name ? this : undefined;
  }

  /** Whether it is on the stage, shown or not. */
  get isOnStage(): boolean {
    return this.attached;
  }

  /** Whether it and all around it are visible, and on the stage. */
  get isShown(): boolean {
    let control: Control | null = this;
    for (; control; control = control.parent) if (!control.visible) return false;
    return this.attached;
  }

  override destroy() {
    if (this.destroyed) return;
    this.mask = null;
    for (const child of [...this.controls]) child.destroy();
    this.removeSelf();
    timer.clear(this);
    Tween.clear(this);
    for (const node of [...asContainer(this).children]) node.destroy();
    super.destroy();
  }

  /** Adds a piece of the control's own picture, in front of the earlier ones and behind the children. */
  protected addOwnNode(node: object, inPlaceOf?: object) {
    const index = inPlaceOf instanceof Container ? asContainer(this).children.indexOf(inPlaceOf) : -1;
    super.addChildAt(node, index < 0 ? this.ownNodes++ : index);
    if (inPlaceOf && index >= 0) super.removeChild(inPlaceOf);
  }

  /** Makes the control, and all in it, the top of what is drawn. */
  protected attachAsRoot() {
    this.attach(true);
  }

  /** Called when it comes onto the stage or leaves it. */
  protected stageChanged() {}

  private attach(attached: boolean) {
    if (attached === this.attached) return;
    this.attached = attached;
    if (attached) Control.changed.add(this);
    else Control.changed.delete(this);
    this.stageChanged();
    for (const child of this.controls) child.attach(attached);
  }

  private nearestPlace(order: number, index: number): number {
    const { controls } = this;
    let at = Math.max(0, Math.min(index, controls.length));
    while (at > 0 && controls[at - 1].order > order) at--;
    while (at < controls.length && controls[at].order < order) at++;
    return at;
  }

  private search(name: string): Control | undefined {
    if (this.name === name) return this;
    for (const child of this.controls) {
      const found = child.search(name);
      if (found) return found;
    }
    return undefined;
  }

  // Look

  /** Drawn in grey, and takes no touches. */
  get disabled(): boolean {
    return this.isDisabled;
  }
  set disabled(value: boolean) {
    this.isDisabled = value;
    this.spreadTone();
  }

  /** Drawn in grey; touches still work. */
  get gray(): boolean {
    return this.isGray;
  }
  set gray(value: boolean) {
    this.isGray = value;
    this.spreadTone();
  }

  /** 20 numbers: rows for red, green, blue and alpha, each four factors and an offset. */
  get colorMatrix(): readonly number[] | null {
    return this.ownTone?.matrix ?? null;
  }
  set colorMatrix(value: readonly number[] | null) {
    this.ownTone = value && new Tone(value);
    this.spreadTone();
  }

  get blendAdd(): boolean {
    return this.blendMode === 'add';
  }
  set blendAdd(value: boolean) {
    this.blendMode = value ? 'add' : 'inherit';
  }

  /** The colour behind the control; empty for none. */
  get bgColor(): string {
    return this.backdropColor;
  }
  set bgColor(value: string) {
    this.backdropColor = value;
    if (!this.backdrop && value) {
      this.backdrop = new Sprite(Texture.WHITE);
      super.addChildAt(this.backdrop, 0);
      this.ownNodes++;
    }
    if (this.backdrop) {
      this.backdrop.visible = value !== '';
      if (value) this.backdrop.tint = value;
    }
    this.queue();
  }

  get graphics(): Drawing {
    if (!this.drawing) {
      this.drawing = new Drawing();
      this.addOwnNode(this.drawing.node);
    }
    return this.drawing;
  }

  /** Only what the mask covers is drawn. A picture masks with its transparency. */
  get mask(): Control | null {
    return this.maskControl;
  }
  set mask(value: Control | null) {
    if (value === this.maskControl) return;
    if (this.maskEffect) {
      this.removeEffect(this.maskEffect);
      this.maskEffect.destroy?.();
    }
    this.maskControl = value;
    this.maskEffect = value?.makeMask();
    if (this.maskEffect) this.addEffect(this.maskEffect);
  }

  protected makeMask(): Effect {
    const container = asContainer(this);
    const picture = container.children[0];
    return picture instanceof Sprite && container.children.length === 1
      ? new AlphaMask({ mask: picture })
      : new StencilMask({ mask: container });
  }

  /** Called when the colours of its picture have to change. */
  protected toneChanged() {}

  private spreadTone() {
    const own = this.isGray || this.isDisabled ? (this.ownTone?.before(Tone.GRAY) ?? Tone.GRAY) : this.ownTone;
    const around = this.parent?.tone ?? null;
    const tone = own && around ? own.before(around) : (own ?? around);
    if (tone === this.tone || tone?.key === this.tone?.key) return;
    this.tone = tone;
    this.toneChanged();
    for (const child of this.controls) child.spreadTone();
  }

  // Touch

  /** Off: neither it nor its children take touches. On: it takes them even when nobody listens to it. */
  get mouseEnabled(): boolean {
    return this.touchable ?? true;
  }
  set mouseEnabled(value: boolean) {
    this.touchable = value;
  }

  /** Calls the listeners to a touch. */
  hear(name: TouchEventName, touch: Touch) {
    touch.currentTarget = this;
    this.dispatcher?.event(name, touch);
  }

  /** The uppermost control at this point of the parent, or null. */
  hit(parentPoint: Point): Control | null {
    if (!this.visible || this.isDisabled || this.touchable === false) return null;
    const point = this.parent ? this.fromParent(parentPoint) : parentPoint;
    if (this.hitArea && !this.hitArea.contains(point.x, point.y)) return null;
    const isWithin = this.hitArea !== null || this.covers(point);
    if (this.clips && !isWithin) return null;
    for (let i = this.controls.length - 1; i >= 0; i--) {
      const hit = this.controls[i].hit(point);
      if (hit) return hit;
    }
    return isWithin && !this.mouseThrough && this.wantsTouches() ? this : null;
  }

  /** Whether nothing of it shows outside its rectangle. */
  protected get clips(): boolean {
    return false;
  }

  private covers({ x, y }: Point): boolean {
    return x >= 0 && y >= 0 && x < this.width && y < this.height;
  }

  /** A bare picture lets touches through; what is listened to, or holds something that is, takes them. */
  private wantsTouches(): boolean {
    const { dispatcher } = this;
    if (this.touchable || (dispatcher && TOUCH_EVENTS.some((name) => dispatcher.hasListener(name)))) return true;
    return this.controls.some((child) => child.visible && child.touchable !== false && child.wantsTouches());
  }
}
