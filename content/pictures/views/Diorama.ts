import type { Joints, Triple } from './Actor';
import { Actor } from './Actor';

/** The game's models set up together to be photographed. */
export class Diorama {
  readonly actors: Actor[] = [];

  /** `turn` in degrees: 0 looks towards the camera, as far as a model has a face. */
  put(name: string, place: Triple, turn = 0, size = 1, joints: Joints = {}): Actor {
    const actor = new Actor(name, place, turn + 180, size, joints);
    this.actors.push(actor);
    return actor;
  }

  /** Blocks by letters, seen from above, the middle of the drawing at x 0 and z 0. */
  floor(rows: readonly string[], blocks: Record<string, string>, y = -1) {
    const depth = rows.length;
    const width = Math.max(...rows.map((row) => row.length));
    rows.forEach((row, z) => {
      [...row].forEach((letter, x) => {
        const name = blocks[letter];
        if (name) this.put(name, [x - Math.floor(width / 2), y, z - Math.floor(depth / 2)]);
      });
    });
  }
}
