import { MathUtils, Vector3 } from 'three';
import type { Node3D } from '../space/Node3D';
import { NodePart } from '../space/NodePart';
import type { Scene3D } from '../space/Scene3D';
import { CapsuleSweep } from './CapsuleSweep';
import type { Collider } from './Collider';
import { ALL_GROUPS } from './groups';

export interface CharacterOptions {
  radius: number;
  /** Whole height of the capsule. */
  height: number;
  center?: readonly number[];
  group?: number;
  /** The groups that stand in its way; all unless given. */
  blockedBy?: number;
}

/** The highest thing that is walked onto without a jump. */
const STEP = 0.32;
/** Smaller changes of height on the ground are rounding errors. */
const LEVEL = 0.002;
/** The most that is climbed up or down in a frame. */
const CLIMB = 0.05;
const MOST_SLIDES = 3;
const UP = new Vector3(0, 1, 0);
const shown = new Vector3();

/**
 * Moves its node as an upright capsule. It walks lifted by the height of a step and is set down again, so the joints
 * of floors never catch it, low things are climbed and blocks stop it.
 */
export class CharacterController extends NodePart {
  readonly gravity = new Vector3(0, -9.8, 0);
  /** Never falls faster than this. */
  fallSpeed = 20;
  enabled = true;
  isOnGround = false;
  readonly collider: Collider;

  private readonly displacement = new Vector3();
  private readonly velocity = new Vector3();
  private readonly feet = new Vector3();
  private readonly start = new Vector3();
  private readonly side = new Vector3();
  private readonly lifted = new Vector3();
  private readonly sweep: CapsuleSweep;
  private isOnWay = false;

  constructor(
    node: Node3D,
    private readonly options: CharacterOptions,
  ) {
    super(node);
    // Rays meet characters, characters pass through each other.
    this.collider = node.addCollider({ shape: 'capsule', isTrigger: true, ...options });
    this.sweep = new CapsuleSweep(options);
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
  }

  override copyTo(copy: Node3D) {
    copy.addCharacterController(this.options);
  }

  /** One physics frame. */
  advance(seconds: number) {
    const { blockedBy = ALL_GROUPS } = this.options;
    const world = this.enabled ? this.node.livesIn?.physics.solid(blockedBy) : null;
    if (!world) return;
    const { velocity, displacement, feet, start } = this;
    velocity.addScaledVector(this.gravity, seconds);
    velocity.y = Math.max(velocity.y, -this.fallSpeed);
    displacement.addScaledVector(velocity, seconds);
    this.node.getWorldPosition(feet);
    start.copy(feet);
    this.sweep.world = world;
    this.walk(displacement);
    displacement.set(0, 0, 0);
    if (feet.distanceToSquared(start) > 0) this.node.worldPosition = feet;
  }

  /** Moves the node back on its way through the last frame, for a picture between two frames; 1 leaves it. */
  showOnWay(share: number) {
    const { node, start, feet } = this;
    // Something else may have moved it since.
    if (share === 1 || !node.getWorldPosition(shown).equals(feet)) return;
    node.worldPosition = shown.lerpVectors(start, feet, share);
    this.isOnWay = true;
  }

  /** Ends what `showOnWay` began. */
  arrive() {
    if (this.isOnWay) this.node.worldPosition = this.feet;
    this.isOnWay = false;
  }

  private walk({ x, y, z }: Vector3) {
    const { feet, start, side, sweep, velocity } = this;
    const wasOnGround = this.isOnGround && y <= 0;
    const walks = x !== 0 || z !== 0;
    const rise = sweep.move(feet, UP, Math.max(y, 0) + (walks ? STEP : 0));
    if (y > 0 && rise < y) velocity.y = Math.min(velocity.y, 0);
    let lift = rise - Math.max(y, 0);
    if (walks && !this.slide(side.set(x, 0, z)) && this.getsFartherUnlifted(x, y, z)) lift = 0;

    // Down to the height of the move, and a step further to stay on the ground when it goes down.
    const fall = Math.max(lift, 0) + Math.max(-y, 0);
    const landed = this.land(fall, wasOnGround && this.gravity.y < 0 ? STEP : 0);
    if (landed && walks && sweep.contact.y > start.y + Math.max(y, 0) + STEP) {
      // Too high to step onto: the same way again without the lift.
      this.walkUnlifted(x, y, z);
      this.isOnGround = this.land(Math.max(-y, 0), wasOnGround ? LEVEL : 0) && velocity.y <= 0;
    } else this.isOnGround = landed && velocity.y <= 0;
    if (this.isOnGround) {
      velocity.set(0, 0, 0);
      if (Math.abs(feet.y - start.y) < LEVEL) feet.y = start.y;
      // Over an edge not all at once, or the eyes would jolt.
      else feet.y = MathUtils.clamp(feet.y, start.y + Math.min(y, 0) - CLIMB, start.y + Math.max(y, 0) + CLIMB);
    }
  }

  private walkUnlifted(x: number, y: number, z: number) {
    const { feet, start, side, sweep } = this;
    feet.copy(start);
    sweep.move(feet, UP, y);
    this.slide(side.set(x, 0, z));
  }

  /** Under a lintel there is room for the body alone. Keeps the better way. */
  private getsFartherUnlifted(x: number, y: number, z: number): boolean {
    const { feet, start, lifted } = this;
    const gone = () => Math.hypot(feet.x - start.x, feet.z - start.z);
    const liftedWay = gone();
    lifted.copy(feet);
    this.walkUnlifted(x, y, z);
    if (gone() > liftedWay + LEVEL) return true;
    feet.copy(lifted);
    return false;
  }

  /** Sets the capsule down; answers whether it stands on something. */
  private land(fall: number, further: number): boolean {
    const { feet, sweep } = this;
    const height = feet.y;
    const reach = fall + further;
    if (sweep.down(feet, reach + LEVEL)) return true;
    feet.y = height - fall;
    return false;
  }

  /** Moves level, along the walls in the way; answers whether there were none. */
  private slide(way: Vector3): boolean {
    const { feet, sweep } = this;
    for (let i = 0; i < MOST_SLIDES; i++) {
      const length = way.length();
      if (length < 1e-5) return false;
      way.divideScalar(length);
      const gone = sweep.move(feet, way, length);
      if (gone >= length) return i === 0;
      const { normal } = sweep;
      normal.y = 0;
      normal.normalize();
      way.multiplyScalar(length - gone);
      way.addScaledVector(normal, -way.dot(normal));
    }
    return false;
  }
}
