import { Matrix4, type PerspectiveCamera, Vector3 } from 'three';

/** The view is taken this much wider and farther, so that small moves of the camera change nothing. */
const WIDER = 1.25;
const MARGIN = 1;
const SHADOW_MARGIN = 2.5;
const SMALL_TURN = Math.cos((4 * Math.PI) / 180);
const PLANES = 6;
/** Units from which on edges and joints are a pixel or two wide. */
const FAR = 12;

const matrix = new Matrix4();
const forward = new Vector3();
const up = new Vector3();

/** What is worth drawing: what the camera sees, and what throws a shadow there. */
export class Sight {
  /** Grows whenever something else may have come into view. */
  version = 0;

  private readonly planes = new Float64Array(PLANES * 4);
  private readonly eye = new Vector3(Number.NaN, 0, 0);
  private readonly forward = new Vector3();
  private readonly up = new Vector3();
  private readonly projection = new Matrix4();

  private readonly lit = new Vector3();
  private readonly nextLit = new Vector3();
  private readonly sun = new Vector3();
  private litRadius = 0;
  /** Shadows fall into a ball; the sun shines along a direction of length 1. */
  shade(center: Vector3, direction: Vector3, radius: number) {
    if (radius !== this.litRadius || direction.dot(this.sun) < SMALL_TURN) this.eye.setX(Number.NaN);
    this.litRadius = radius;
    this.sun.copy(direction);
    this.nextLit.copy(center);
  }

  look(lens: PerspectiveCamera) {
    const { elements } = lens.matrixWorld;
    forward.set(elements[8], elements[9], elements[10]);
    up.set(elements[4], elements[5], elements[6]);
    const moved = !(
      Math.hypot(elements[12] - this.eye.x, elements[13] - this.eye.y, elements[14] - this.eye.z) < MARGIN
    );
    const turned = forward.dot(this.forward) < SMALL_TURN || up.dot(this.up) < SMALL_TURN;
    if (!moved && !turned && this.projection.equals(lens.projectionMatrix)) return;
    this.eye.setFromMatrixPosition(lens.matrixWorld);
    this.forward.copy(forward);
    this.up.copy(up);
    this.projection.copy(lens.projectionMatrix);
    this.lit.copy(this.nextLit);
    this.version++;
    matrix
      .makeScale(1 / WIDER, 1 / WIDER, 1)
      .multiply(lens.projectionMatrix)
      .multiply(lens.matrixWorldInverse);
    this.findPlanes(matrix.elements);
  }

  sees(x: number, y: number, z: number, radius: number): boolean {
    const { planes } = this;
    for (let i = 0; i < planes.length; i += 4) {
      if (planes[i] * x + planes[i + 1] * y + planes[i + 2] * z + planes[i + 3] < -radius - MARGIN) return false;
    }
    return true;
  }

  /** Whether a thing there may be drawn more simply. */
  isFar(x: number, y: number, z: number): boolean {
    const { eye } = this;
    return (x - eye.x) ** 2 + (y - eye.y) ** 2 + (z - eye.z) ** 2 > FAR ** 2;
  }

  /** Whether a thing there may throw a shadow into the view. */
  shades(x: number, y: number, z: number, radius: number): boolean {
    if (this.litRadius === 0) return false;
    const { lit, sun } = this;
    const reach = this.litRadius + radius + SHADOW_MARGIN;
    const dx = x - lit.x;
    const dy = y - lit.y;
    const dz = z - lit.z;
    const along = dx * sun.x + dy * sun.y + dz * sun.z;
    return along < reach && dx * dx + dy * dy + dz * dz - along * along < reach * reach;
  }

  /** The six sides of the view, each the sum or difference of the last row of the matrix and another. */
  private findPlanes(e: readonly number[]) {
    for (let i = 0; i < PLANES; i++) {
      const row = i >> 1;
      const sign = i % 2 === 0 ? 1 : -1;
      const [a, b, c, d] = [0, 4, 8, 12].map((column) => e[column + 3] + sign * e[column + row]);
      const length = Math.hypot(a, b, c);
      this.planes.set([a / length, b / length, c / length, d / length], i * 4);
    }
  }
}
