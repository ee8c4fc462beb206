import { EventCenter } from '../../base/EventCenter';
import { GuideStep } from '../../base/GuideStep';
import { GameData } from '../../core/GameData';
import type { StageDirection } from '../../core/LevelScene';
import { type Control, stage, type Touch, timer } from '../../engine';

/** A touch that ends this soon, in ms, and this near to its beginning, on the stage, is a tap. */
const TAP = { ms: 250, reach: 12 };
/** Who walks in short nudges puts the thumb down as near to the ring as this, in points of the screen. */
const NUDGE = 80;
const EDGES = ['left', 'right', 'top', 'bottom', 'centerX', 'centerY'] as const;
type Place = Pick<Control, 'x' | 'y' | (typeof EDGES)[number]>;

/** The stick under the left thumb: it comes to where the thumb goes down. */
export class Joystick {
  /** Each within -1 to 1, the length at most 1. */
  readonly direction: StageDirection = { x: 0, y: 0 };
  OnDirectionChanged: ((direction: StageDirection) => void) | undefined;
  /** A touch too short to steer anywhere, about the stick or on the view well beside it. */
  OnTap: ((place: StageDirection, isBeside: boolean) => void) | undefined;

  /** Where the ring rests, by the edges that it keeps to: the window may get another size. */
  private readonly mStartPos: Place;
  /** Full deflection. */
  private readonly mJoyBgHalfWidth: number;
  private readonly mJoyBgHalfHeight: number;
  private mTouchID: number | undefined;
  private readonly mMousePositionStart: StageDirection = { x: 0, y: 0 };
  private downTime = 0;
  /** It has given a direction since the press. */
  private offest = false;

  constructor(
    private readonly mJoystickBackground: Control,
    private readonly mJoyArea: Control,
    private readonly mJoystickBar: Control,
  ) {
    const { x, y, left, right, top, bottom, centerX, centerY, width, height } = mJoystickBackground;
    this.mStartPos = { x, y, left, right, top, bottom, centerX, centerY };
    this.mJoyBgHalfWidth = width / 2;
    this.mJoyBgHalfHeight = height / 2;
  }

  Enable() {
    this.mJoystickBar.events.on('down', this, this.OnMouseDown);
    this.mJoyArea.events.on('down', this, this.OnMouseDown);
    // The thumb may leave the area and still steers.
    stage.events.on('move', this, this.OnMouseMove);
    for (const name of ['up', 'out', 'over'] as const) stage.events.on(name, this, this.OnMouseUp);
    timer.everyFrame(this, this.onUpdate);
  }

  Disable() {
    for (const control of [this.mJoystickBar, this.mJoyArea, stage]) control.events.offAllCaller(this);
  }

  Destroy() {
    timer.clear(this);
    this.Disable();
    this.OnDirectionChanged = undefined;
    this.OnTap = undefined;
  }

  /** Lets go, whether or not a finger is there. */
  upcc() {
    this.mTouchID = undefined;
    this.point(0, 0);
    this.offest = false;
    this.OnDirectionChanged?.(this.direction);
    Object.assign(this.mJoystickBackground, this.mStartPos);
  }

  private OnMouseDown({ id, x, y }: Touch) {
    if (this.mTouchID !== undefined) return;
    if (GameData.guideStep === GuideStep.Walk) EventCenter.Ins.event(EventCenter.kCloseGuide);
    this.mTouchID = id;
    this.downTime = timer.now;
    Object.assign(this.mMousePositionStart, { x, y });
    const { mJoyBgHalfWidth: halfWidth, mJoyBgHalfHeight: halfHeight, mJoystickBackground: ring } = this;
    // At the edge of the screen there is no way to the left, so the press alone means left.
    if (x <= halfWidth) {
      this.point(-1, 0);
      this.offest = true;
    }
    const center = { x: Math.max(x, halfWidth), y: Math.min(y, stage.height - halfHeight) };
    const local = this.mJoyArea.toLocalPoint(center);
    this.moveRing(local.x - halfWidth * ring.scaleX, local.y - halfHeight * ring.scaleY);
  }

  private OnMouseMove({ id, x, y }: Touch) {
    if (id !== this.mTouchID) return;
    const across = (x - this.mMousePositionStart.x) / this.mJoyBgHalfWidth;
    const down = (y - this.mMousePositionStart.y) / this.mJoyBgHalfHeight;
    const beyond = Math.max(Math.hypot(across, down), 1);
    this.point(across / beyond, down / beyond);
    this.offest ||= across !== 0 || down !== 0;
  }

  private OnMouseUp({ id, x, y, mayClick }: Touch) {
    if (id !== this.mTouchID) return;
    this.upcc();
    const { x: startX, y: startY } = this.mMousePositionStart;
    const isShort = timer.now - this.downTime < TAP.ms && Math.hypot(x - startX, y - startY) < TAP.reach;
    if (!isShort || !mayClick) return;
    this.OnTap?.({ x, y }, startX > this.mJoyBgHalfWidth && !this.isNearRing(x, y));
  }

  private isNearRing(x: number, y: number): boolean {
    const { mJoyBgHalfWidth: halfWidth, mJoyBgHalfHeight: halfHeight, mJoystickBackground: ring } = this;
    const center = ring.toStagePoint({ x: halfWidth, y: halfHeight });
    return Math.hypot(x - center.x, y - center.y) < halfWidth * ring.scaleX + NUDGE / stage.scale;
  }

  private onUpdate() {
    const { direction, mJoystickBar: knob } = this;
    knob.centerX = direction.x * this.mJoyBgHalfWidth;
    knob.centerY = direction.y * this.mJoyBgHalfHeight;
    if (this.offest) this.OnDirectionChanged?.(direction);
  }

  private point(x: number, y: number) {
    this.direction.x = x;
    this.direction.y = y;
  }

  private moveRing(x: number, y: number) {
    const { mJoystickBackground: ring } = this;
    for (const edge of EDGES) ring[edge] = null;
    ring.x = x;
    ring.y = y;
  }
}
