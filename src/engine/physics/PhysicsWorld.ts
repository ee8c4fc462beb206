import type RAPIER from '@dimforge/rapier3d-compat';
import type { Vector3 } from 'three';
import { settleNodes } from '../space/movedNodes';
import type { CharacterController } from './CharacterController';
import type { Collider } from './Collider';
import { ALL_GROUPS, interaction } from './groups';
import type { HitResult } from './HitResult';
import { library } from './library';

/** More colliders than this moved since the last step, and a step is cheaper than asking each. */
const MOST_FRESH = 48;

/**
 * The colliders of one scene. The physics' own search tree is renewed by a step, which takes time with thousands
 * of colliders; so it is stepped only when something has changed, and rays ask the few that have changed since then
 * one by one.
 */
export class PhysicsWorld {
  private world: RAPIER.World | null = null;
  private readonly colliders = new Map<number, Collider>();
  private readonly changed = new Set<Collider>();
  private readonly fresh = new Map<RAPIER.Collider, Collider>();
  readonly characters = new Set<CharacterController>();
  private ray: RAPIER.Ray | null = null;

  get colliderCount(): number {
    return this.colliders.size;
  }

  change(collider: Collider) {
    this.changed.add(collider);
  }

  remove(collider: Collider, body: RAPIER.Collider | null) {
    this.changed.delete(collider);
    if (!body || !this.world) return;
    this.fresh.delete(body);
    this.colliders.delete(body.handle);
    this.world.removeCollider(body, false);
  }

  /** The nearest collider of the groups in the mask, triggers included. `direction` has length 1. */
  cast(origin: Vector3, direction: Vector3, length: number, mask: number, out: HitResult): boolean {
    out.clear();
    const world = this.settle();
    const { ray } = this;
    if (!world || !ray || length <= 0) return false;
    if (this.fresh.size > MOST_FRESH) this.step(world);
    ray.origin = origin;
    ray.dir = direction;
    const groups = interaction(ALL_GROUPS, mask);
    const far = world.castRayAndGetNormal(ray, length, true, undefined, groups);
    let nearest = length;
    if (far) {
      nearest = far.timeOfImpact;
      out.normal.copy(far.normal);
      out.collider = this.colliders.get(far.collider.handle) ?? null;
    }
    for (const [body, collider] of this.fresh) {
      if (!(collider.group & mask) || !collider.enabled) continue;
      const near = body.castRayAndGetNormal(ray, nearest, true);
      if (!near) continue;
      nearest = near.timeOfImpact;
      out.normal.copy(near.normal);
      out.collider = collider;
    }
    if (!out.collider) return false;
    out.succeeded = true;
    out.distance = nearest;
    out.point.copy(origin).addScaledVector(direction, nearest);
    return true;
  }

  advance(seconds: number) {
    for (const character of this.characters) character.advance(seconds);
  }

  /** The physics with every change in it that blocks a character; `mask` are the groups that do. */
  solid(mask: number): RAPIER.World | null {
    const world = this.settle();
    if (!world) return null;
    const blocks = ({ isTrigger, group }: Collider) => !isTrigger && (group & mask) !== 0;
    if ([...this.fresh.values()].some(blocks)) this.step(world);
    return world;
  }

  destroy() {
    this.world?.free();
    this.world = null;
    this.changed.clear();
    this.colliders.clear();
    this.fresh.clear();
  }

  private settle(): RAPIER.World | null {
    const engine = library();
    if (!engine) return null;
    settleNodes();
    if (this.changed.size === 0) return this.world;
    this.world ??= new engine.World({ x: 0, y: 0, z: 0 });
    this.ray ??= new engine.Ray({ x: 0, y: 0, z: 0 }, { x: 0, y: 0, z: 0 });
    for (const collider of this.changed) {
      const body = collider.settle(engine, this.world);
      if (!body) continue;
      this.colliders.set(body.handle, collider);
      this.fresh.set(body, collider);
    }
    this.changed.clear();
    return this.world;
  }

  private step(world: RAPIER.World) {
    world.step();
    this.fresh.clear();
  }
}
