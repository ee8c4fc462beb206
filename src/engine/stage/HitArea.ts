interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const inside = (box: Box, x: number, y: number) =>
  x >= box.x && y >= box.y && x < box.x + box.width && y < box.y + box.height;

/** Where a control takes touches: rectangles, less the holes cut into them. In the control's own coordinates. */
export class HitArea {
  private readonly areas: Box[] = [];
  private readonly holes: Box[] = [];

  rect(x: number, y: number, width: number, height: number): this {
    this.areas.push({ x, y, width, height });
    return this;
  }

  hole(x: number, y: number, width: number, height: number): this {
    this.holes.push({ x, y, width, height });
    return this;
  }

  contains(x: number, y: number): boolean {
    return this.areas.some((box) => inside(box, x, y)) && !this.holes.some((box) => inside(box, x, y));
  }
}
