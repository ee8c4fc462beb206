import type { BufferGeometry } from 'three';
import { EventDispatcher } from '../EventDispatcher';
import { CharacterController, type CharacterOptions } from '../physics/CharacterController';
import { Collider, type ColliderShape } from '../physics/Collider';
import { timer } from '../time/EngineTimer';
import { Tween } from '../time/Tween';
import { Animator } from './Animator';
import { MeshRenderer } from './MeshRenderer';
import { movedNodes } from './movedNodes';
import type { NodePart } from './NodePart';
import { ParticleEmitter } from './ParticleEmitter';
import { PlacedNode } from './PlacedNode';
import type { Scene3D } from './Scene3D';
import type { Script } from './Script';

const NEVER = -1;

/** A place in a scene, with the parts that stand there. Its forward is -z. */
export class Node3D extends PlacedNode {
  declare children: Node3D[];
  declare parent: Node3D | null;
  /** Nodes are hidden by `active`. */
  declare readonly visible: never;

  readonly parts: NodePart[] = [];
  destroyed = false;

  /** The scene this node stands in, active with all nodes above it. */
  livesIn: Scene3D | null = null;

  /** The place that the parts have followed to. */
  private followedVersion = NEVER;
  private waits = false;

  private isActive = true;
  private drawnInFront = false;

  constructor(name = '') {
    super();
    this.name = name;
  }

  get nodes(): readonly Node3D[] {
    return this.children;
  }

  childAt(index: number): Node3D | undefined {
    return this.children[index];
  }

  /** The first node of this name below this one, depth first. */
  find(name: string): Node3D | undefined {
    for (const child of this.children) {
      const found = child.name === name ? child : child.find(name);
      if (found) return found;
    }
    return undefined;
  }

  /** Follows direct children by name: 'Paotai/Bone023/Point'. */
  child(path: string): Node3D | undefined {
    let node: Node3D | undefined = this;
    for (const name of path.split('/')) node = node?.children.find((child) => child.name === name);
    return node;
  }

  get scene(): Scene3D | null {
    return this.parent?.scene ?? null;
  }

  override add(...nodes: Node3D[]): this {
    for (const node of nodes) {
      if (node.destroyed || this.destroyed) throw new Error(`Can't add ${node.name} to ${this.name}: one is destroyed`);
      super.add(node);
      node.forgetParent();
      node.live(this.livesIn);
      node.markMoved();
    }
    return this;
  }

  override remove(...nodes: Node3D[]): this {
    super.remove(...nodes);
    for (const node of nodes) {
      if (node.parent) continue;
      node.forgetParent();
      node.live(null);
    }
    return this;
  }

  get active(): boolean {
    return this.isActive;
  }

  /** An inactive node and all below it are not drawn and don't act. */
  set active(active: boolean) {
    if (this.isActive === active) return;
    this.isActive = active;
    this.live(this.parent ? this.parent.livesIn : this.scene);
  }

  /** Whether nothing may cover this node and all below it, like the player's own hands. */
  get inFront(): boolean {
    return this.drawnInFront;
  }

  set inFront(inFront: boolean) {
    this.drawnInFront = inFront;
    for (const renderer of this.allRenderers()) renderer.redraw();
  }

  get isInFront(): boolean {
    return this.drawnInFront || (this.parent?.isInFront ?? false);
  }

  protected live(around: Scene3D | null) {
    const now = this.isActive ? around : null;
    const before = this.livesIn;
    if (now === before) return;
    this.livesIn = now;
    if (before) for (const part of this.parts) part.leave(before);
    if (now) {
      this.followedVersion = NEVER;
      this.wait();
      for (const part of [...this.parts]) part.enter(now);
    }
    for (const child of [...this.children]) child.live(now);
  }

  override markMoved() {
    super.markMoved();
    this.wait();
  }

  private wait() {
    if (this.waits || !this.livesIn) return;
    this.waits = true;
    movedNodes.push(this);
  }

  /** Moves the parts of this node and of all below it to their new places. */
  settle() {
    if (!this.livesIn) this.waits = false;
    // A branch that waits above this node takes it along.
    if (!this.waits || this.parent?.isUnderWaiting()) return;
    this.parent?.worldMatrix();
    this.settleBranch();
  }

  private isUnderWaiting(): boolean {
    return this.waits || (this.parent?.isUnderWaiting() ?? false);
  }

  private settleBranch() {
    this.waits = false;
    this.refreshMatrix();
    if (this.followedVersion !== this.worldVersion) {
      this.followedVersion = this.worldVersion;
      for (const part of this.parts) part.follow();
    }
    for (const child of this.children) if (child.livesIn) child.settleBranch();
  }

  addPart<P extends NodePart>(part: P): P {
    this.parts.push(part);
    if (this.livesIn) {
      this.followedVersion = NEVER;
      this.wait();
      part.enter(this.livesIn);
    }
    return part;
  }

  private partsOf<P extends NodePart>(kind: abstract new (...args: never[]) => P): P[] {
    return this.parts.filter((part): part is P => part instanceof kind);
  }

  private partOf<P extends NodePart>(kind: abstract new (...args: never[]) => P): P | undefined {
    for (const part of this.parts) if (part instanceof kind) return part;
    return undefined;
  }

  get animator(): Animator | undefined {
    return this.partOf(Animator);
  }

  get collider(): Collider | undefined {
    return this.partOf(Collider);
  }

  get colliders(): Collider[] {
    return this.partsOf(Collider);
  }

  addCollider(shape: ColliderShape): Collider {
    return this.addPart(new Collider(this, shape));
  }

  addCharacterController(options: CharacterOptions): CharacterController {
    return this.addPart(new CharacterController(this, options));
  }

  addScript<S extends Script>(ScriptClass: new (node: Node3D) => S): S {
    return this.addPart(new ScriptClass(this));
  }

  getScript<S extends Script>(ScriptClass: abstract new (...args: never[]) => S): S | undefined {
    return this.partOf(ScriptClass);
  }

  /** The meshes of this very node. */
  get renderers(): MeshRenderer[] {
    return this.partsOf(MeshRenderer);
  }

  /** The shape that `Box3.setFromObject` measures. */
  get geometry(): BufferGeometry | undefined {
    return this.partOf(MeshRenderer)?.geometry;
  }

  /** The meshes of this node and of all below it. */
  allRenderers(): MeshRenderer[] {
    return this.branch().flatMap((node) => node.renderers);
  }

  /** Starts the particles and the clips at and below this node anew. */
  restartEffects() {
    for (const node of this.branch()) {
      node.partOf(ParticleEmitter)?.restart();
      node.animator?.restart();
    }
  }

  /** This node and all below it, depth first. */
  branch(into: Node3D[] = []): Node3D[] {
    into.push(this);
    for (const child of this.children) child.branch(into);
    return into;
  }

  /** A copy with all below it and with parts of its own; scripts stay behind. */
  override clone(): this {
    const copies = new Map<Node3D, Node3D>();
    const copy = this.copyBranch(copies);
    for (const [node, itsCopy] of copies) for (const part of node.parts) part.copyTo(itsCopy, copies);
    return copy;
  }

  private copyBranch(copies: Map<Node3D, Node3D>): this {
    const copy = super.clone(false);
    copy.isActive = this.isActive;
    copy.drawnInFront = this.drawnInFront;
    copies.set(this, copy);
    for (const child of this.children) copy.add(child.copyBranch(copies));
    return copy;
  }

  /** Removes the node for good, with all below it, its timers and tweens. */
  destroy() {
    if (this.destroyed) return;
    this.removeFromParent();
    this.live(null);
    this.destroyBranch();
  }

  private destroyBranch() {
    this.destroyed = true;
    for (const child of [...this.children]) child.destroyBranch();
    for (const part of this.parts) {
      part.destroy();
      EventDispatcher.forget(part);
      timer.clear(part);
    }
    this.parts.length = 0;
    this.children.length = 0;
    this.parent = null;
    EventDispatcher.forget(this);
    timer.clear(this);
    if (Tween.count > 0) for (const target of [this, this.position, this.scale, this.quaternion]) Tween.clear(target);
  }
}
