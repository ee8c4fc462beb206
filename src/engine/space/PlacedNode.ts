import { Euler, MathUtils, Matrix4, Object3D, Quaternion, Vector3 } from 'three';
import { NodeVector } from './NodeVector';

const NEVER = -1;
const UP = new Vector3(0, 1, 0);
const matrix = new Matrix4();
const quaternion = new Quaternion();
const eye = new Vector3();
const scratch = new Vector3();

/** Where a node is and how it is turned: within its parent, and in the world. Matrices are made anew only after a move. */
export class PlacedNode extends Object3D {
  declare parent: PlacedNode | null;
  /** Nodes are turned by `eulerX` to `eulerZ`. */
  declare readonly rotation: never;

  /** Grows with each change of `matrixWorld`. */
  worldVersion = 0;
  private parentVersion = NEVER;
  private moved = true;
  private readonly angles = new Euler(0, 0, 0, 'YXZ');
  private anglesKnown = true;

  constructor() {
    super();
    Object.defineProperty(this, 'position', { value: new NodeVector(this, 0) });
    Object.defineProperty(this, 'scale', { value: new NodeVector(this, 1) });
    this.quaternion._onChange(() => {
      this.anglesKnown = false;
      this.markMoved();
    });
  }

  markMoved() {
    this.moved = true;
  }

  /** The next place in the world is reckoned from a new parent. */
  protected forgetParent() {
    this.parentVersion = NEVER;
  }

  /** Brings `matrixWorld` up to date, the nodes above included. */
  worldMatrix(): Matrix4 {
    this.parent?.worldMatrix();
    this.refreshMatrix();
    return this.matrixWorld;
  }

  protected refreshMatrix() {
    const { parent } = this;
    const parentVersion = parent ? parent.worldVersion : 0;
    if (!this.moved && this.parentVersion === parentVersion) return;
    if (this.moved) {
      this.matrix.compose(this.position, this.quaternion, this.scale);
      this.moved = false;
    }
    if (parent) this.matrixWorld.multiplyMatrices(parent.matrixWorld, this.matrix);
    else this.matrixWorld.copy(this.matrix);
    this.parentVersion = parentVersion;
    this.worldVersion++;
  }

  override updateMatrixWorld() {
    this.worldMatrix();
  }

  override updateWorldMatrix() {
    this.worldMatrix();
  }

  /** A new vector each time; `getWorldPosition(out)` fills one of yours. */
  get worldPosition(): Vector3 {
    return this.getWorldPosition(new Vector3());
  }

  set worldPosition(position: Vector3) {
    scratch.copy(position);
    if (this.parent) scratch.applyMatrix4(matrix.copy(this.parent.worldMatrix()).invert());
    this.position.copy(scratch);
  }

  get worldQuaternion(): Quaternion {
    return this.getWorldQuaternion(new Quaternion());
  }

  set worldQuaternion(turn: Quaternion) {
    if (this.parent) this.quaternion.copy(this.parent.getWorldQuaternion(quaternion).invert().multiply(turn));
    else this.quaternion.copy(turn);
  }

  /** The world direction in which this node looks. */
  get forward(): Vector3 {
    const e = this.worldMatrix().elements;
    return new Vector3(-e[8], -e[9], -e[10]).normalize();
  }

  /** Turns -z to a point of the world. */
  override lookAt(target: Vector3 | number, up: Vector3 | number = UP, z = 0) {
    const point = typeof target === 'number' ? scratch.set(target, Number(up), z) : scratch.copy(target);
    matrix.lookAt(this.getWorldPosition(eye), point, typeof up === 'number' ? UP : up);
    this.worldQuaternion = new Quaternion().setFromRotationMatrix(matrix);
  }

  /** Local angles in degrees: first the yaw Y, then the pitch X, then the roll Z. */
  get eulerX(): number {
    return this.knownAngles().x * MathUtils.RAD2DEG;
  }

  get eulerY(): number {
    return this.knownAngles().y * MathUtils.RAD2DEG;
  }

  get eulerZ(): number {
    return this.knownAngles().z * MathUtils.RAD2DEG;
  }

  set eulerX(degrees: number) {
    this.turn(degrees, this.eulerY, this.eulerZ);
  }

  set eulerY(degrees: number) {
    this.turn(this.eulerX, degrees, this.eulerZ);
  }

  set eulerZ(degrees: number) {
    this.turn(this.eulerX, this.eulerY, degrees);
  }

  /** Sets all three local angles. */
  turn(x: number, y: number, z: number) {
    this.angles.set(x * MathUtils.DEG2RAD, y * MathUtils.DEG2RAD, z * MathUtils.DEG2RAD);
    this.quaternion.setFromEuler(this.angles);
    this.anglesKnown = true;
  }

  private knownAngles(): Euler {
    if (!this.anglesKnown) this.angles.setFromQuaternion(this.quaternion);
    this.anglesKnown = true;
    return this.angles;
  }

  /** Adds a node that keeps its place in the world. */
  override attach(node: PlacedNode): this {
    const world = node.worldMatrix().clone();
    this.add(node);
    matrix.copy(this.worldMatrix()).invert().multiply(world).decompose(node.position, node.quaternion, node.scale);
    return this;
  }
}
