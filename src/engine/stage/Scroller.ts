import { Tween, timer } from '../time';
import type { Control } from './Control';
import { stage } from './Stage';
import type { Touch } from './Touch';

/** How far the content goes past its end under the finger, and how long it takes to come back. */
const ELASTIC_DISTANCE = 50;
const ELASTIC_TIME = 200;
/** What remains of the speed after each frame. */
const FRICTION = 0.95;
const FRICTION_PAST_END = 0.6;
const SLOWEST = 0.3;
/** Stage units per ms: whoever touches what glides faster wants to stop it, not to tap at what happens to pass by. */
const GLIDING = 0.06;
/** ms over which that is measured, at most and at least. */
const LOOK_BACK = { most: 100, least: 40 };
/** ms in which the content glides to where the wheel has turned it. */
const WHEEL_TIME = 120;

/** Scrolls a control's content by finger, with momentum and elastic ends, and by the mouse's wheel. */
export class Scroller {
  elastic = true;
  /** Whether the finger scrolls. */
  enabled = true;
  horizontal = false;
  private at = 0;
  /** Those on it, each with where it went down. */
  private readonly fingers = new Map<Touch, number>();
  /** The one that scrolls. */
  private finger: Touch | null = null;
  private last = 0;
  /** Since the first finger came, one has. */
  private hasScrolled = false;
  private speed = 0;
  private isReturning = false;
  /** Where it has been lately, and when: how much time lies between two pictures depends on the device. */
  private readonly trail: { at: number; time: number }[] = [];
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
    const give = this.elastic && this.isMoving ? ELASTIC_DISTANCE : 0;
    const position = Math.max(-give, Math.min(value, this.max + give));
    if (position === this.at) return;
    this.at = position;
    this.note(this.finger?.time);
    this.moved();
  }

  /** Stays within content that has become shorter. */
  fit() {
    if (!this.isMoving && this.at > this.max) this.position = this.max;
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
    if (!this.enabled || this.max === 0) return;
    if (this.finger || (this.isMoving && Math.abs(this.paceAt(performance.now())) > GLIDING)) touch.cancelClick();
    this.halt();
    this.beginTrail(touch.time);
    if (this.fingers.size === 0) this.hasScrolled = false;
    this.fingers.set(touch, this.along(touch));
    stage.events.on('move', this, this.drag);
    stage.events.on('up', this, this.release);
  }

  private turn(touch: Touch) {
    if (!this.enabled || this.fingers.size > 0 || this.max === 0) return;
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
    const from = this.fingers.get(touch);
    if (from === undefined) return;
    const now = this.along(touch);
    if (!this.finger && !this.setOff(touch, from, now)) return;
    if (touch !== this.finger) return;
    const step = this.last - now;
    this.last = now;
    this.position = this.at + (this.isPastEnd ? step / 2 : step);
  }

  /** A thumb that taps may roll. Some phones, and busy ones, tell of that, or of a whole flick, with the release alone. */
  private setOff(touch: Touch, from: number, now: number): boolean {
    const way = now - from;
    // Nothing is heard of a finger that rests: after that its way begins anew.
    const hasRested = touch.time - (this.trail.at(-1)?.time ?? 0) > LOOK_BACK.most;
    if (hasRested) this.beginTrail(touch.time - LOOK_BACK.most);
    if (Math.abs(way) < stage.thumbRoll) {
      // Should a flick come of it, this much of its pace is known.
      this.note(touch.time, this.at - way);
      return false;
    }
    const rolled = Math.sign(way) * stage.thumbRoll;
    if (!hasRested) for (const point of this.trail) point.at += rolled;
    this.last = from + rolled;
    this.finger = touch;
    this.hasScrolled = true;
    // What the other fingers lie on moves away under them.
    for (const one of this.fingers.keys()) one.cancelClick();
    return true;
  }

  private release(touch: Touch) {
    this.drag(touch);
    if (!this.fingers.delete(touch)) return;
    if (touch === this.finger) this.finger = null;
    if (this.fingers.size > 0) {
      // Another one goes on from where it is.
      if (!this.finger) for (const one of this.fingers.keys()) this.fingers.set(one, this.along(one));
      return;
    }
    this.letGo();
    // Of a release a busy phone may hear late, but a finger that has rested gives no momentum.
    const { time } = this.trail.at(-1) ?? touch;
    const hasPace = this.hasScrolled && touch.time - time < LOOK_BACK.most;
    this.speed = hasPace ? this.paceAt(time) * timer.delta : 0;
    this.beginTrail();
    if (this.isPastEnd) this.comeBack();
    else if (this.speed !== 0) timer.everyFrame(this, this.coast);
  }

  private letGo() {
    this.finger = null;
    this.fingers.clear();
    stage.events.off('move', this, this.drag);
    stage.events.off('up', this, this.release);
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

  private get isMoving(): boolean {
    return this.finger !== null || this.speed !== 0 || this.isReturning;
  }

  private beginTrail(time?: number) {
    this.trail.length = 0;
    this.note(time);
  }

  private note(time = performance.now(), at = this.at) {
    this.trail.push({ at, time });
    this.forgetBefore(time - LOOK_BACK.most);
  }

  /** Stage units per ms, of late. */
  private paceAt(time: number): number {
    this.forgetBefore(time - LOOK_BACK.most);
    const [from] = this.trail;
    return from ? (this.at - from.at) / Math.max(time - from.time, LOOK_BACK.least) : 0;
  }

  private forgetBefore(time: number) {
    const { trail } = this;
    while (trail.length > 1 && trail[1].time <= time) trail.shift();
  }

  private get isPastEnd(): boolean {
    return this.at < 0 || this.at > this.max;
  }

  private along(touch: Touch): number {
    const point = this.control.toLocalPoint(touch);
    return this.horizontal ? point.x : point.y;
  }
}
