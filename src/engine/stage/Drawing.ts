import { Graphics } from 'pixi.js';

export type ColorText = string | number;

/** Simple shapes drawn into a control, behind its children. Angles are degrees, 0 to the right, growing clockwise. */
export class Drawing {
  readonly node = new Graphics();

  clear(): this {
    this.node.clear();
    return this;
  }

  rect(x: number, y: number, width: number, height: number, color: ColorText, alpha = 1): this {
    this.node.rect(x, y, width, height).fill({ color, alpha });
    return this;
  }

  roundRect(x: number, y: number, width: number, height: number, radius: number, color: ColorText, alpha = 1): this {
    this.node.roundRect(x, y, width, height, radius).fill({ color, alpha });
    return this;
  }

  circle(x: number, y: number, radius: number, color: ColorText, alpha = 1): this {
    this.node.circle(x, y, radius).fill({ color, alpha });
    return this;
  }

  pie(x: number, y: number, radius: number, startAngle: number, endAngle: number, color: ColorText, alpha = 1): this {
    if (Math.abs(endAngle - startAngle) >= 360) return this.circle(x, y, radius, color, alpha);
    if (endAngle === startAngle) return this;
    const start = (startAngle * Math.PI) / 180;
    const end = (endAngle * Math.PI) / 180;
    this.node
      .moveTo(x, y)
      .arc(x, y, radius, start, end, end < start)
      .closePath()
      .fill({ color, alpha });
    return this;
  }

  line(fromX: number, fromY: number, toX: number, toY: number, color: ColorText, width = 1, alpha = 1): this {
    this.node.moveTo(fromX, fromY).lineTo(toX, toY).stroke({ color, width, alpha });
    return this;
  }
}
