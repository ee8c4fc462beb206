import type { Control } from './Control';
import type { Point } from './Placed';
import { stage } from './Stage';

/** Pixels of the screen. What is shown smaller takes the touches around it too. */
const SIZE = 44;

const clamp = (value: number, most: number) => Math.max(0, Math.min(value, most));

/** Finds the button that a touch just misses. */
export class Fingertip {
  private nearest: Control | null = null;
  private distance = Number.POSITIVE_INFINITY;
  private readonly size: number;

  /** `scale`: pixels of the screen per stage unit. */
  private constructor(
    private readonly touch: Point,
    scale: number,
  ) {
    this.size = SIZE / scale;
  }

  /** What a finger at a point of the stage touches. */
  static find(point: Point): Control | null {
    const fingertip = new Fingertip(point, stage.scale);
    return fingertip.choose(stage.root.hit(point, fingertip));
  }

  /** A button that doesn't lie under the touch; `point` is the touch in its own coordinates. */
  misses(button: Control, { x, y }: Point) {
    const { width, height } = button;
    const nearest = { x: clamp(x, width), y: clamp(y, height) };
    const edge = button.toStagePoint(nearest);
    const distance = Math.hypot(edge.x - this.touch.x, edge.y - this.touch.y);
    if (distance >= this.distance) return;
    const [start, end] = [0, 1].map((at) => button.toStagePoint({ x: at, y: 0 }));
    const size = this.size / Math.hypot(end.x - start.x, end.y - start.y);
    const isBeyond = (off: number, length: number) => Math.abs(off) > Math.max(0, size - length) / 2;
    if (isBeyond(x - nearest.x, width) || isBeyond(y - nearest.y, height)) return;
    for (let around = button.parent; around; around = around.parent) {
      if (around.clips && !around.covers(around.toLocalPoint(edge))) return;
    }
    this.nearest = button;
    this.distance = distance;
  }

  /** Of what lies under the touch, only another button is meant rather than the one beside it. */
  private choose(under: Control | null): Control | null {
    let around = this.nearest;
    while (around && around !== under) around = around.parent;
    return under?.hearsClicks && !around ? under : (this.nearest ?? under);
  }
}
