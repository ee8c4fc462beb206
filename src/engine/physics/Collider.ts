import type RAPIER from '@dimforge/rapier3d-compat';
import { Matrix4, Quaternion, Vector3 } from 'three';
import type { Node3D } from '../space/Node3D';
import { NodePart } from '../space/NodePart';
import type { Scene3D } from '../space/Scene3D';
import { ALL_GROUPS, groupBit, interaction } from './groups';
import type { PhysicsWorld } from './PhysicsWorld';
import { makeShape } from './shapes';

interface Placed {
  center?: readonly number[];
  isTrigger?: boolean;
  group?: number;
}

/** 'mesh' takes the triangles of all meshes at and below the node. A capsule's height is its whole height. */
export type ColliderShape = Placed &
  (
    | { shape: 'box'; size: readonly number[] }
    | { shape: 'sphere'; radius: number }
    | { shape: 'capsule'; radius: number; height: number }
    | { shape: 'mesh' }
  );

const position = new Vector3();
const turn = new Quaternion();
const scale = new Vector3();
const matrix = new Matrix4();

/** What rays and characters meet. It follows its node. */
export class Collider extends NodePart {
  private world: PhysicsWorld | null = null;
  /** What stands for it in the physics, once a ray or a character has asked. */
  private body: RAPIER.Collider | null = null;
  private readonly shapeScale = new Vector3();
  private isEnabled = true;
  private membership: number;
  private trigger: boolean;

  constructor(
    node: Node3D,
    readonly shape: ColliderShape,
  ) {
    super(node);
    this.membership = shape.group ?? groupBit(0);
    this.trigger = shape.isTrigger ?? false;
  }

  get owner(): Node3D {
    return this.node;
  }

  /** One filter bit, see `groupBit`. */
  get group(): number {
    return this.membership;
  }

  set group(bit: number) {
    this.membership = bit;
    this.changed();
  }

  get enabled(): boolean {
    return this.isEnabled;
  }

  set enabled(enabled: boolean) {
    if (this.isEnabled === enabled) return;
    this.isEnabled = enabled;
    this.changed();
  }

  /** Rays meet a trigger, characters pass through it. */
  get isTrigger(): boolean {
    return this.trigger;
  }

  set isTrigger(trigger: boolean) {
    this.trigger = trigger;
    this.changed();
  }

  override enter(scene: Scene3D) {
    this.world = scene.physics;
    this.changed();
  }

  override leave() {
    this.world?.remove(this, this.body);
    this.world = null;
    this.body = null;
  }

  override follow() {
    if (this.isEnabled) this.changed();
  }

  override copyTo(copy: Node3D) {
    const collider = copy.addCollider(this.shape);
    collider.membership = this.membership;
    collider.isEnabled = this.isEnabled;
    collider.trigger = this.trigger;
  }

  /** Brings the physics up to date; answers its collider while this one is switched on. */
  settle(engine: typeof RAPIER, world: RAPIER.World): RAPIER.Collider | null {
    if (!this.isEnabled) {
      // Rays go through it at once; the next step takes it out.
      this.body?.setCollisionGroups(0);
      this.body?.setEnabled(false);
      return null;
    }
    matrix.copy(this.node.worldMatrix());
    matrix.decompose(position, turn, scale);
    if (!this.body || scale.distanceToSquared(this.shapeScale) > 1e-6) {
      const shape = makeShape(engine, this.shape, this.node, scale);
      if (!shape) return null;
      this.shapeScale.copy(scale);
      if (this.body) this.body.setShape(shape);
      else this.body = world.createCollider(new engine.ColliderDesc(shape));
    }
    const { body } = this;
    const [x = 0, y = 0, z = 0] = this.shape.center ?? [];
    body.setTranslation(position.set(x, y, z).applyMatrix4(matrix));
    body.setRotation(turn);
    body.setSensor(this.trigger);
    body.setCollisionGroups(interaction(this.membership, ALL_GROUPS));
    body.setEnabled(true);
    return body;
  }

  private changed() {
    this.world?.change(this);
  }
}
