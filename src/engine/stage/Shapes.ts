import { Graphics } from 'pixi.js';
import type { ColorText, Tone } from './Tone';

/** Simple shapes drawn into a control, behind its children. Angles are degrees, 0 to the right, growing clockwise. */
export class Shapes {
  readonly node = new Graphics();
  /** All that is drawn, for when its colours change. */
  private shapes: (() => void)[] = [];

  constructor(private tone: Tone | null) {}

  setTone(tone: Tone | null) {
    this.tone = tone;
    this.node.clear();
    for (const draw of this.shapes) draw();
  }

  clear(): this {
    this.shapes = [];
    this.node.clear();
    return this;
  }

  rect(x: number, y: number, width: number, height: number, color: ColorText, alpha = 1): this {
    return this.add(() => this.node.rect(x, y, width, height).fill(this.paint(color, alpha)));
  }

  circle(x: number, y: number, radius: number, color: ColorText, alpha = 1): this {
    return this.add(() => this.node.circle(x, y, radius).fill(this.paint(color, alpha)));
  }

  pie(x: number, y: number, radius: number, startAngle: number, endAngle: number, color: ColorText, alpha = 1): this {
    if (Math.abs(endAngle - startAngle) >= 360) return this.circle(x, y, radius, color, alpha);
    if (endAngle === startAngle) return this;
    const start = (startAngle * Math.PI) / 180;
    const end = (endAngle * Math.PI) / 180;
    return this.add(() =>
      this.node
        .moveTo(x, y)
        .arc(x, y, radius, start, end, end < start)
        .closePath()
        .fill(this.paint(color, alpha)),
    );
  }

  line(fromX: number, fromY: number, toX: number, toY: number, color: ColorText, width = 1, alpha = 1): this {
    return this.add(() =>
      this.node
        .moveTo(fromX, fromY)
        .lineTo(toX, toY)
        .stroke({ ...this.paint(color, alpha), width }),
    );
  }

  private add(draw: () => void): this {
    this.shapes.push(draw);
    draw();
    return this;
  }

  private paint(color: ColorText, alpha: number) {
    return this.tone?.paint(color, alpha) ?? { color, alpha };
  }
}
