import { Vector3 } from 'three';

interface Owner {
  markMoved(): void;
}

/** A node's position or scale: it tells the node when one of its numbers changes. */
export class NodeVector extends Vector3 {
  private readonly numbers = [0, 0, 0];

  constructor(
    private readonly owner: Owner,
    value: number,
  ) {
    super();
    this.numbers.fill(value);
  }

  static {
    for (const [i, key] of ['x', 'y', 'z'].entries()) {
      Object.defineProperty(NodeVector.prototype, key, {
        get(this: NodeVector) {
          return this.numbers[i];
        },
        set(this: NodeVector, value: number) {
          // The base class sets its numbers before this class has any.
          if (!this.numbers || this.numbers[i] === value) return;
          this.numbers[i] = value;
          this.owner.markMoved();
        },
      });
    }
    // A copy belongs to nobody.
    Object.defineProperty(NodeVector.prototype, 'clone', {
      value(this: NodeVector) {
        return new Vector3(this.x, this.y, this.z);
      },
    });
  }
}
