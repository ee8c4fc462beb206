import type RAPIER from '@dimforge/rapier3d-compat';
import { Vector3 } from 'three';
import type { Node3D } from '../space/Node3D';
import { NodePart } from '../space/NodePart';
import type { Scene3D } from '../space/Scene3D';
import type { Collider } from './Collider';

export interface CharacterOptions {
  radius: number;
  /** Whole height of the capsule. */
  height: number;
  center?: readonly number[];
  group?: number;
}

const STEP_HEIGHT = 0.3;
const GAP = 0.01;
const wanted = new Vector3();

/** Moves its node as an upright capsule that walks on colliders, climbs low steps and stops at walls. */
export class CharacterController extends NodePart {
  readonly gravity = new Vector3(0, -9.8, 0);
  /** Never falls faster than this. */
  fallSpeed = 20;
  enabled = true;
  isOnGround = false;
  readonly collider: Collider;

  private readonly displacement = new Vector3();
  private readonly velocity = new Vector3();
  private mover: RAPIER.KinematicCharacterController | null = null;

  constructor(
    node: Node3D,
    private readonly options: CharacterOptions,
  ) {
    super(node);
    this.collider = node.addCollider({ shape: 'capsule', ...options });
    this.collider.isCharacter = true;
  }

  /** Walks by this much in the next physics frame; several calls add up. */
  move(displacement: Vector3) {
    this.displacement.add(displacement);
  }

  /** Leaves the ground with a velocity, or upwards with a speed. */
  jump(velocity: Vector3 | number) {
    if (typeof velocity === 'number') this.velocity.set(0, velocity, 0);
    else this.velocity.copy(velocity);
    this.isOnGround = false;
  }

  teleport(position: Vector3) {
    this.node.worldPosition = position;
    this.velocity.set(0, 0, 0);
    this.displacement.set(0, 0, 0);
  }

  override enter(scene: Scene3D) {
    scene.physics.characters.add(this);
  }

  override leave(scene: Scene3D) {
    scene.physics.characters.delete(this);
    this.mover?.free();
    this.mover = null;
  }

  advance(seconds: number) {
    const world = this.enabled ? this.node.livesIn?.physics.solid() : null;
    const { body } = this.collider;
    if (!world || !body) return;
    this.velocity.addScaledVector(this.gravity, seconds);
    if (this.velocity.y < -this.fallSpeed) this.velocity.y = -this.fallSpeed;
    wanted.copy(this.displacement).addScaledVector(this.velocity, seconds);
    this.displacement.set(0, 0, 0);
    this.mover ??= this.makeMover(world);
    this.mover.computeColliderMovement(body, wanted);
    const moved = this.mover.computedMovement();
    this.isOnGround = this.mover.computedGrounded() && this.velocity.y <= 0;
    if (this.isOnGround) this.velocity.set(0, 0, 0);
    this.node.worldPosition = this.node.getWorldPosition(wanted).add(moved);
  }

  override copyTo(copy: Node3D) {
    copy.addCharacterController(this.options);
  }

  private makeMover(world: RAPIER.World): RAPIER.KinematicCharacterController {
    const mover = world.createCharacterController(GAP);
    mover.enableAutostep(STEP_HEIGHT, 0.1, false);
    mover.enableSnapToGround(STEP_HEIGHT);
    return mover;
  }
}
