import { type Camera3D, type Node3D, type StagePoint, stage, timer, Vector3 } from '../engine';

/** Half the width of somebody, as a part of the height. */
const BREADTH = 0.35;
const GROWN_UP = 1.8;
/** Nobody hides the sign over their own place. */
const BEFORE = 0.5;

const middle = new Vector3();

/** Raiders, the merchant and friends: who stands before a building's sign hides it. */
export class Bystanders {
  private static readonly heights = new Map<Node3D, number>();
  /** Where they are to be seen on the stage, each with half the height; made anew for a frame. */
  private static seen: (StagePoint & { half: number })[] = [];
  private static seenAt = -1;

  static add(figure: Node3D, height = GROWN_UP) {
    Bystanders.heights.set(figure, height);
  }

  /** Whether one of them stands between the eye and most of a circle around a point of the stage. */
  static hide({ x, y, w }: StagePoint, radius: number, camera: Camera3D): boolean {
    if (Bystanders.seenAt !== timer.frame) Bystanders.look(camera);
    return Bystanders.seen.some(({ half, ...one }) => {
      const isBeside = Math.abs(one.x - x) > 2 * BREADTH * half + radius / 2;
      return one.w < w - BEFORE && !isBeside && Math.abs(one.y - y) < half + radius / 2;
    });
  }

  private static look(camera: Camera3D) {
    const { heights } = Bystanders;
    Bystanders.seenAt = timer.frame;
    Bystanders.seen = [];
    const unit = stage.height / 2 / Math.tan((camera.fov * Math.PI) / 360);
    for (const [figure, height] of heights) {
      if (figure.destroyed) heights.delete(figure);
      if (!figure.livesIn) continue;
      figure.getWorldPosition(middle).y += height / 2;
      const place = camera.worldToStage(middle);
      if (place.w > 0) Bystanders.seen.push({ ...place, half: ((height / 2) * unit) / place.w });
    }
  }
}
