import { Tween, timer } from '../time';
import type { Control } from './Control';
import { stage } from './Stage';
import type { Touch } from './Touch';

const TAP_TOLERANCE = 10;
/** How far the content goes past its end under the finger, and how long it takes to come back. */
const ELASTIC_DISTANCE = 50;
const ELASTIC_TIME = 200;
/** What remains of the speed after each frame. */
const FRICTION = 0.95;
const FRICTION_PAST_END = 0.6;
const SLOWEST = 0.3;
/** ms in which the content glides to where the wheel has turned it. */
const WHEEL_TIME = 120;

/** Scrolls a control's content by finger, with momentum and elastic ends, and by the mouse's wheel. */
export class Scroller {
  elastic = true;
  /** Whether the finger scrolls. */
  enabled = true;
  horizontal = false;
  private at = 0;
  private finger: Touch | null = null;
  private last = 0;
  private speed = 0;
  private isDragging = false;
  private isReturning = false;
  /** Where the wheel has turned it, while it is on its way there. */
  private goal: number | undefined;

  /** `overflow` tells how much longer than the control its content is; `moved` hears of every new position. */
  constructor(
    private readonly control: Control,
    private readonly overflow: () => number,
    private readonly moved: () => void,
  ) {}

  /** Only a control that can scroll takes the touches off what lies below. */
  set listening(listens: boolean) {
    const { events } = this.control;
    if (listens) {
      events.on('down', this, this.press);
      events.on('wheel', this, this.turn);
    } else {
      events.off('down', this, this.press);
      events.off('wheel', this, this.turn);
    }
  }

  /** The furthest position; 0 when the content fits. */
  get max(): number {
    return Math.max(0, this.overflow());
  }

  get position(): number {
    return this.at;
  }
  set position(value: number) {
    const give = this.elastic && (this.isDragging || this.speed !== 0 || this.isReturning) ? ELASTIC_DISTANCE : 0;
    const position = Math.max(-give, Math.min(value, this.max + give));
    if (position === this.at) return;
    this.at = position;
    this.moved();
  }

  /** Stays within content that has become shorter. */
  fit() {
    const isMoving = this.isDragging || this.speed !== 0 || this.isReturning;
    if (!isMoving && this.at > this.max) this.position = this.max;
  }

  halt() {
    this.speed = 0;
    this.isReturning = false;
    this.goal = undefined;
    Tween.clear(this);
    timer.clear(this);
  }

  destroy() {
    this.halt();
    this.letGo();
  }

  private press(touch: Touch) {
    if (!this.enabled || this.finger || this.max === 0) return;
    this.halt();
    this.finger = touch;
    this.last = this.along(touch);
    this.isDragging = false;
    stage.events.on('move', this, this.drag);
    stage.events.on('up', this, this.release);
    timer.everyFrame(this, this.slow);
  }

  private turn(touch: Touch) {
    if (!this.enabled || this.finger || this.max === 0) return;
    touch.stopPropagation();
    const goal = Math.max(0, Math.min((this.goal ?? this.at) + touch.wheel, this.max));
    this.halt();
    this.goal = goal;
    Tween.to<Scroller>(this, { position: goal }, WHEEL_TIME, {
      ease: 'quadOut',
      onDone: () => {
        this.goal = undefined;
      },
    });
  }

  private drag(touch: Touch) {
    if (touch !== this.finger) return;
    const now = this.along(touch);
    if (!this.isDragging) {
      if (Math.abs(now - this.last) < TAP_TOLERANCE) return;
      this.isDragging = true;
      touch.cancelClick();
      this.last = now;
      return;
    }
    const step = this.last - now;
    this.last = now;
    this.position = this.at + (this.isPastEnd ? step / 2 : step);
    this.speed = this.speed * 0.4 + step * 0.6;
  }

  private release(touch: Touch) {
    if (touch !== this.finger) return;
    this.letGo();
    if (!this.isDragging) return;
    this.isDragging = false;
    if (this.isPastEnd) this.comeBack();
    else timer.everyFrame(this, this.coast);
  }

  private letGo() {
    this.finger = null;
    stage.events.off('move', this, this.drag);
    stage.events.off('up', this, this.release);
    timer.clear(this, this.slow);
  }

  /** A finger that rests loses its momentum. */
  private slow() {
    this.speed *= 0.8;
  }

  private coast() {
    this.speed *= this.isPastEnd ? FRICTION_PAST_END : FRICTION;
    if (Math.abs(this.speed) > SLOWEST) this.position = this.at + this.speed;
    else if (this.isPastEnd) this.comeBack();
    else this.halt();
  }

  private comeBack() {
    this.halt();
    this.isReturning = true;
    Tween.to<Scroller>(this, { position: this.at < 0 ? 0 : this.max }, ELASTIC_TIME, {
      ease: 'quadOut',
      onDone: () => {
        this.isReturning = false;
      },
    });
  }

  private get isPastEnd(): boolean {
    return this.at < 0 || this.at > this.max;
  }

  private along(touch: Touch): number {
    const point = this.control.toLocalPoint(touch);
    return this.horizontal ? point.x : point.y;
  }
}
