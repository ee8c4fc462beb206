import { EventCenter } from '../../base/EventCenter';
import { MathUtil } from '../../base/MathUtil';
import { type Node3D, timer, Vector3 } from '../../engine';
import { EnemyConfig } from '../monsters/EnemyConfig';
import { MonsterAnimState } from '../monsters/MonsterAnimState';
import { MonsterBase, type MonsterOptions } from '../monsters/MonsterBase';
import type { TranscriptScene } from './TranscriptScene';

/** Squared distances to a point of its path at which it makes for the next: one with a straight way there, or none. */
const REACHED = 1;
const ON_IT = 0.01;
/** It looks to a random point within so many units of the middle when it comes. */
const VIEW = 20;
/** The part of a turn that it makes in a frame. */
const TURN = 0.2;
/** Two of them stand this far apart at least. */
const ROOM = 1.3;
const player = new Vector3();
const waypoint = new Vector3();

/** Guards a ruin: strolls about its place until the player comes near or hits it, and then hunts to the end. */
export class RuinsMonster extends MonsterBase {
  /** The middle of its strolls. */
  private readonly ZeroDot: Vector3;
  /** Where it last stood on open ground: ways begin there, also when it was crowded into a corner. */
  private readonly footing = new Vector3();
  /** x, z, x, z and so on; empty when it is not on its way. */
  private PathArray: readonly number[] = [];
  /** Where in that list the point begins that it makes for. */
  private PathIndex = 0;
  /** When the next stroll begins. */
  private FreeTime = 0;
  /** It was called off, and minds nobody until it is back at its place. */
  private isGoingHome = false;

  constructor(
    model: Node3D,
    options: MonsterOptions,
    protected readonly ruin: TranscriptScene,
  ) {
    super(model, options);
    this.ZeroDot = model.position.clone();
    this.footing.copy(model.position);
    this.pause();
    this.turnTo(waypoint.set(MathUtil.RandomInt(-VIEW, VIEW), 0, MathUtil.RandomInt(-VIEW, VIEW)));
  }

  override get isHostile(): boolean {
    return this.Activate;
  }

  protected live() {
    this.ruin.mPlayerEntity?.mPlayer.getWorldPosition(player);
    this.isGoingHome &&= !this.isWithin(this.Data.ActivityRange + 1, this.ZeroDot);
    const isAlert = !this.Activate && !this.isGoingHome;
    if (isAlert && this.isWithin(this.Data.ActivateRange, player)) this.ActivateMonster();
    if (this.Activate) this.hunt();
    else this.stroll();
    this.makeRoom();
  }

  protected override ActivateMonster() {
    super.ActivateMonster();
    this.isGoingHome = false;
    this.cry('idle1');
    this.goToPlayer();
  }

  override sleep() {
    super.sleep();
    this.isGoingHome = true;
    this.PathArray = [];
    this.FreeTime = 0;
  }

  // On its way

  /** It thinks of the way in a later frame when too many do so in this one. */
  private goTo(x: number, z: number) {
    if (!this.ruin.canSearch()) return;
    const { footing } = this;
    this.PathArray = this.ruin.transcriptFindPath(footing.x, footing.z, x, z) ?? [];
    this.PathIndex = 0;
  }

  private goToPlayer() {
    const { x, z } = this.ruin.playerFooting;
    this.goTo(x, z);
  }

  /** A step along its path; false when it has got to the end. */
  private walk(): boolean {
    const { PathArray, node, Data } = this;
    for (; this.PathIndex < PathArray.length; this.PathIndex += 2) {
      waypoint.set(PathArray[this.PathIndex], node.position.y, PathArray[this.PathIndex + 1]);
      if (this.hasReached(waypoint.distanceToSquared(node.position))) continue;
      this.turnTo(waypoint, TURN);
      node.position.add(waypoint.sub(node.position).setLength(Data.MoveSpeed));
      if (this.mAnimState === MonsterAnimState.Stand1) this.PlayAnim(MonsterAnimState.Run);
      return true;
    }
    return false;
  }

  /** It cuts corners, but not through walls, and goes all the way: who stands on an edge is just in reach then. */
  private hasReached(distance: number): boolean {
    if (distance >= REACHED) return false;
    const [x, z] = this.PathArray.slice(this.PathIndex + 2, this.PathIndex + 4);
    return distance < ON_IT || (x !== undefined && this.ruin.mAStarGrid?.isOpen(this.node.position, x, z) === true);
  }

  private makeRoom() {
    const { position } = this.node;
    for (const { node } of this.ruin.EnemyManager?.Enemys ?? []) this.giveWay(node.position, ROOM);
    if (this.canStandAt(position)) this.footing.copy(position);
  }

  protected canStandAt(place: Vector3): boolean {
    return this.ruin.mAStarGrid?.isFree(place) === true;
  }

  protected stand() {
    if (this.mAnimState === MonsterAnimState.Run) this.PlayAnim(MonsterAnimState.Stand1);
  }

  // Asleep

  private pause() {
    this.FreeTime = timer.now + MathUtil.RandomInt(0, EnemyConfig.FreeTimeMax);
  }

  private stroll() {
    if (this.walk()) return;
    this.stand();
    if (this.PathArray.length > 0) {
      this.PathArray = [];
      this.pause();
    } else if (timer.now >= this.FreeTime) {
      const { ActivityRange: range } = this.Data;
      const { x, z } = this.ZeroDot;
      this.goTo(x + MathUtil.RandomInt(-range, range + 1), z + MathUtil.RandomInt(-range, range + 1));
    }
  }

  // Awake

  private hunt() {
    if (this.isWithin(this.Data.AttackRange, player) && this.seesPlayer()) {
      this.stand();
      this.giveWay(player);
      this.turnTo(player, TURN);
      this.attack();
    } else if (!this.isAttack && !this.walk()) {
      this.goToPlayer();
      if (this.PathArray.length === 0) this.stand();
    }
  }

  private seesPlayer(): boolean {
    const { mPlayerEntity } = this.ruin;
    return !mPlayerEntity || !this.ruin.hasWallBetween(this.HitPos, mPlayerEntity.HitPos);
  }

  protected strike() {
    this.strikePlayer();
  }

  // What is done to it

  protected override _Hit() {
    if (!this.Activate) this.ActivateMonster();
    super._Hit();
  }

  /** It counts for the ruin's goals. */
  protected override fallApart() {
    EventCenter.Ins.event(EventCenter.kAddTarget, 0);
    super.fallApart();
  }
}
