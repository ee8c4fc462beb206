import { Matrix4, type Object3D, PerspectiveCamera, Ray, Vector3, Vector4 } from 'three';
import { Node3D } from './Node3D';
import type { Scene3D } from './Scene3D';
import { view } from './view';

/** A point on the stage: `z` is the depth from 0 (near) to 1 (far), `w` the distance along the view, negative behind. */
export interface StagePoint {
  x: number;
  y: number;
  z: number;
  w: number;
}

const QUARTER_TURN = new Matrix4().makeRotationZ(-Math.PI / 2);
const clip = new Vector4();

/** Looks along its -z. The last one enabled in a scene draws it. */
export class Camera3D extends Node3D {
  /** Height of the view in degrees. */
  fov = 60;
  /** Height of the view in units, for a view without perspective. */
  flatHeight: number | null = null;
  near = 0.1;
  far = 300;
  /** What is behind the scene: its sky, a colour, or the picture drawn so far. */
  clearWith: 'sky' | 'color' | 'depth' = 'sky';

  private readonly lens = new PerspectiveCamera();
  private isEnabled = true;

  constructor(name = '') {
    super(name);
    this.lens.matrixWorld = this.matrixWorld;
    this.lens.matrixWorldAutoUpdate = false;
  }

  get enabled(): boolean {
    return this.isEnabled;
  }

  set enabled(enabled: boolean) {
    if (this.isEnabled === enabled) return;
    this.isEnabled = enabled;
    if (enabled) this.livesIn?.cameras.push(this);
    else this.livesIn?.forgetCamera(this);
  }

  protected override live(around: Scene3D | null) {
    this.livesIn?.forgetCamera(this);
    super.live(around);
    if (this.isEnabled) this.livesIn?.cameras.push(this);
  }

  /** The renderer's camera, for a picture of the given shape. */
  aim(aspect: number, turned = false): PerspectiveCamera {
    const { lens } = this;
    this.worldMatrix();
    const { fov, near, far, flatHeight } = this;
    if (flatHeight === null) {
      Object.assign(lens, { fov, near, far, aspect });
      lens.updateProjectionMatrix();
    } else {
      const high = flatHeight / 2;
      lens.projectionMatrix.makeOrthographic(-high * aspect, high * aspect, high, -high, near, far);
      lens.projectionMatrixInverse.copy(lens.projectionMatrix).invert();
    }
    if (turned) {
      lens.projectionMatrix.premultiply(QUARTER_TURN);
      lens.projectionMatrixInverse.copy(lens.projectionMatrix).invert();
    }
    lens.matrixWorldInverse.copy(this.matrixWorld).invert();
    return lens;
  }

  worldToStage(point: Vector3, out: StagePoint = { x: 0, y: 0, z: 0, w: 0 }): StagePoint {
    const lens = this.aim(view.width / view.height);
    clip.set(point.x, point.y, point.z, 1).applyMatrix4(lens.matrixWorldInverse);
    out.w = -clip.z;
    clip.applyMatrix4(lens.projectionMatrix);
    // A point in the plane of the eye has no place; far outside serves.
    const scale = 1 / (clip.w || Number.EPSILON);
    out.x = (clip.x * scale * 0.5 + 0.5) * view.width;
    out.y = (0.5 - clip.y * scale * 0.5) * view.height;
    out.z = clip.z * scale * 0.5 + 0.5;
    return out;
  }

  /** The ray from the eye through a point of the stage. */
  stageRay(x: number, y: number, out = new Ray(new Vector3(), new Vector3())): Ray {
    const lens = this.aim(view.width / view.height);
    const { origin, direction } = out;
    const onStage = (depth: number, into: Vector3) =>
      into
        .set((x / view.width) * 2 - 1, 1 - (y / view.height) * 2, depth)
        .applyMatrix4(lens.projectionMatrixInverse)
        .applyMatrix4(this.matrixWorld);
    if (this.flatHeight === null) origin.setFromMatrixPosition(this.matrixWorld);
    else onStage(-1, origin);
    onStage(0.5, direction).sub(origin).normalize();
    return out;
  }

  override copy(source: Object3D, recursive?: boolean): this {
    super.copy(source, recursive);
    if (source instanceof Camera3D) {
      const { fov, flatHeight, near, far, clearWith, isEnabled } = source;
      Object.assign(this, { fov, flatHeight, near, far, clearWith, isEnabled });
    }
    return this;
  }
}
