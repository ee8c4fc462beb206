import { type Control, type Point, Sprite, Tween, timer } from '../../engine';
import { FrameSequence } from './FrameSequence';

/** Sprites that move by themselves, and the geometry of effects. */
export class UIEffectMotion {
  /**
   * An empty sprite that flies along an arc and is gone at its end: something to follow, or to give a picture.
   * It sets out `startAngle` degrees to the left of the straight way, or with a negative angle to the right.
   */
  static creatAcrMovementSprite(
    x0: number,
    y0: number,
    x1: number,
    y1: number,
    durationMs: number,
    startAngle: number,
    parent: Control,
  ): Sprite {
    if (startAngle === 0) {
      console.warn('创建曲线轨迹，初始发射角度(startAngle)不能为0');
      return UIEffectMotion.creatLinearMovementSprite(x0, y0, x1, y1, durationMs, parent);
    }
    const turn = UIEffectMotion.getRadian(startAngle);
    const radius = UIEffectMotion.getVec2Length(x0, y0, x1, y1) / 2 / Math.sin(Math.abs(turn));
    // The middle lies square to the way out.
    const toCenter = UIEffectMotion.getVec2Angle(x1 - x0, y1 - y0) - turn + (Math.sign(turn) * Math.PI) / 2;
    const center = UIEffectMotion.getA1pos({ x: x0, y: y0 }, radius, toCenter);
    const sprite = new Sprite();
    const place = (share: number) => {
      const angle = toCenter + Math.PI + share * 2 * turn;
      const { x, y } = UIEffectMotion.getA1pos(center, radius, angle);
      Object.assign(sprite, { x, y, rotation: UIEffectMotion.getEuler(angle) + 180 });
    };
    let elapsed = 0;
    place(0);
    timer.everyFrame(sprite, () => {
      elapsed += timer.delta;
      place(elapsed / durationMs);
      if (elapsed >= durationMs) sprite.destroy();
    });
    return parent.addChild(sprite);
  }

  /** An empty sprite that flies straight on and is gone at the end. */
  static creatLinearMovementSprite(
    x0: number,
    y0: number,
    x1: number,
    y1: number,
    durationMs: number,
    parent: Control,
  ): Sprite {
    const sprite = parent.addChild(new Sprite());
    Object.assign(sprite, { x: x0, y: y0, rotation: UIEffectMotion.getHeading(x1 - x0, y1 - y0) });
    Tween.to(sprite, { x: x1, y: y1 }, durationMs, { onDone: () => sprite.destroy() });
    return sprite;
  }

  /** Plays the pictures "effect/<name><number>.png"; the first must be loaded. */
  static sequenceFrameAni(
    x: number,
    y: number,
    name: string,
    first: number,
    last: number,
    scaleX: number,
    scaleY: number,
    additive: boolean,
    parent: Control,
    loop = false,
    intervalMs = 50,
  ): FrameSequence {
    const sequence = new FrameSequence(`effect/${name}#.png`, first, last, loop, intervalMs);
    Object.assign(sequence, { x, y, scaleX, scaleY, blendAdd: additive });
    return parent.addChild(sequence);
  }

  // Geometry, with y downwards as on the stage

  /** The angle of a vector in radians. */
  static getVec2Angle(dx: number, dy: number): number {
    return Math.atan2(dy, dx);
  }

  /** The same in degrees from straight up, as particles and sprites are turned. */
  static getHeading(dx: number, dy: number): number {
    return UIEffectMotion.getEuler(UIEffectMotion.getVec2Angle(dx, dy)) + 90;
  }

  static getVec2Length(x0: number, y0: number, x1: number, y1: number): number {
    return Math.hypot(x1 - x0, y1 - y0);
  }

  static getRadian(degrees: number): number {
    return (degrees * Math.PI) / 180;
  }

  static getEuler(radians: number): number {
    return (radians * 180) / Math.PI;
  }

  /** A point on a circle. */
  static getA1pos(center: Point, radius: number, radians: number): Point {
    return { x: center.x + radius * Math.cos(radians), y: center.y + radius * Math.sin(radians) };
  }

  /** Any number between the two, whichever is larger. */
  static rondom(first: number, second = first): number {
    return second + (first - second) * Math.random();
  }
}
