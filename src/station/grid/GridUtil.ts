import type { MVec3 } from '../../base/MVec3';
import { Vector3 } from '../../engine';

/** Turns places in the world into cells of the building grid, and back. A cell's place is the middle of its floor. */
export class GridUtil {
  static PositionInGrid(position: Readonly<MVec3>, out: MVec3 = { x: 0, y: 0, z: 0 }): MVec3 {
    out.x = Math.floor(position.x + 0.5);
    out.y = Math.floor(position.y);
    out.z = Math.floor(position.z + 0.5);
    return out;
  }

  static GridToPosition(cell: Readonly<MVec3>, out = new Vector3()): Vector3 {
    return out.set(cell.x, cell.y, cell.z);
  }

  static CloneTo(from: Readonly<MVec3> | undefined, to: MVec3 | undefined) {
    if (!from || !to) return;
    to.x = from.x;
    to.y = from.y;
    to.z = from.z;
  }

  static Equals(a: Readonly<MVec3>, b: Readonly<MVec3>): boolean {
    return a.x === b.x && a.y === b.y && a.z === b.z;
  }

  static scalarLengthSquared({ x, y, z }: Readonly<MVec3>): number {
    return x * x + y * y + z * z;
  }
}
