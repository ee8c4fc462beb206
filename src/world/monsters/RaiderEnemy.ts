import { CampType } from '../../base/CampType';
import { EventCenter } from '../../base/EventCenter';
import { GuideStep } from '../../base/GuideStep';
import { MathUtil } from '../../base/MathUtil';
import { GameData } from '../../core/GameData';
import { ItemId } from '../../core/tables/ItemId';
import { type Node3D, timer, type Vector3 } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { AttackerType } from '../../station/AttackerType';
import type { BuildingEntity } from '../../station/BuildingEntity';
import { MonsterBase, type MonsterOptions } from './MonsterBase';

const UNLIMITED = -1;
/** ms for which the warning is heard before anything is to be seen. */
const UNSEEN = 500;
const DUST = { name: 'EPutDown', life: 600 };
/** This near to its roof it has landed: a tenth, and a hair for rounding. */
const LANDED = 0.101;
/** It stays this near to where it has landed. */
const STRAY = 1;
/** A shot at a building goes to its middle. */
const MIDDLE = 0.5;
/** The opening's raiders are after its guide, and nothing else. */
const GUIDE_HUNTERS = [102, 103, 104];

/** Comes down on a roof, and strikes at what stands around it until it has destroyed enough. */
export class RaiderEnemy extends MonsterBase {
  /** Where it lands. */
  private readonly mTargetPoint: Vector3;
  /** What it strikes at. */
  private budingTag: BuildingEntity | undefined;
  /** The next blow is for the player. */
  private isAtkPlayer = false;
  /** Buildings that it has destroyed. */
  private AttackNow = 0;
  private leaveTime = Number.POSITIVE_INFINITY;

  constructor(
    model: Node3D,
    options: MonsterOptions,
    roof: BuildingEntity,
    private readonly onTarget: (building: BuildingEntity) => void,
  ) {
    super(model, options);
    this.mTargetPoint = roof.topPosition;
    if (this.Data.FileTime !== UNLIMITED) this.leaveWithin(this.Data.FileTime);
    this.body.hide();
  }

  override onStart() {
    super.onStart();
    timer.after(UNSEEN, this, this.appear);
  }

  private appear() {
    this.shine();
    this.body.grow();
  }

  /** Makes it leave after so many ms, if it isn't to leave earlier anyway. */
  private leaveWithin(ms: number) {
    this.leaveTime = Math.min(this.leaveTime, timer.now + ms);
  }

  /** Keeps it out of the scene for a while. */
  comeAfter(ms: number) {
    this.node.active = false;
    timer.after(ms, this, () => {
      this.node.active = true;
    });
  }

  protected live() {
    if (timer.now >= this.leaveTime) this.GuiOut();
    else if (this.hasLanded()) this.raid();
  }

  private hasLanded(): boolean {
    const { position } = this.node;
    if (this.Activate || position.y - this.mTargetPoint.y < LANDED) return true;
    position.y -= this.Data.MoveSpeed;
    if (this.scene.mPlayerEntity) this.turnTo(this.scene.mPlayerEntity.position);
    return false;
  }

  private raid() {
    if (GameData.isShielded) {
      EventCenter.Ins.event(EventCenter.kShowHZLabel);
      this.GuiOut(true);
      return;
    }
    if (!this.Activate) this.land();
    const player = this.findPlayer();
    this.isAtkPlayer = player !== undefined;
    if (player) this.giveWay(player);
    const goal = player ?? this.budingTag?.position;
    if (goal) this.turnTo(goal);
    else {
      this.SetAtkObject();
      return;
    }
    if (this.budingTag?.isDie) this.goOn();
    if (!this.isDie) this.attack();
  }

  private land() {
    this.node.position.copy(this.mTargetPoint);
    this.ActivateMonster();
    this.SetAtkObject();
    this.body.land();
    this.cry('idle1');
    this.makeSound('Hit2');
    this.scene.showEffect(DUST, this.node.position, this.node.quaternion);
  }

  protected canStandAt(place: Vector3): boolean {
    const isFree = !this.scene.BuildingSys?.FindBuildingByPos(place);
    return isFree && place.distanceTo(this.mTargetPoint) <= STRAY && this.scene.floorAt(place) !== undefined;
  }

  /** Where the player stands, if within reach and alive. */
  private findPlayer(): Vector3 | undefined {
    const { mPlayerEntity } = this.scene;
    if (!mPlayerEntity?.canBeHit) return undefined;
    const { position } = mPlayerEntity;
    return this.isWithin(this.Data.AttackRange, position) ? position : undefined;
  }

  /** Looks for something to strike at. Where there is nothing, it doesn't stay. */
  private SetAtkObject() {
    const { BuildingSys } = this.scene;
    const target = GUIDE_HUNTERS.includes(this.Data.Id)
      ? BuildingSys?.getBuildigByConfigId(ItemId.Deer)
      : BuildingSys?.GetMonsterAttackBuilding(this.position);
    this.budingTag = target;
    if (target) this.onTarget(target);
    else this.leaveWithin(MathUtil.RandomInt(10, 200));
  }

  /** Goes on after a building has fallen: to the next one, or away. */
  private goOn() {
    this.AttackNow++;
    if (this.AttackNow >= this.Data.AttackNum) this.GuiOut();
    else this.SetAtkObject();
  }

  protected strike() {
    const target = this.budingTag;
    if (!target || target.isDie) this.SetAtkObject();
    else if (this.isAtkPlayer) this.strikePlayer();
    else this.strikeBuilding(target);
  }

  private strikeBuilding(target: BuildingEntity) {
    const middle = target.position.clone();
    middle.y += MIDDLE;
    // The shot hits whatever the raider strikes at when it arrives, even if that is another building by then.
    if (this.shoot(CampType.Target, middle, () => this.hurtBuilding())) return;
    this.makeSound('Hit4');
    this.hurtBuilding();
    EventCenter.Ins.event(EventCenter.kGuiAtk);
    if (target.isDie) this.goOn();
  }

  private hurtBuilding() {
    const { budingTag: target } = this;
    if (!target || target.isDie) return;
    if (GameData.guideStep >= GuideStep.FreePlay) {
      GetSDK().ShowTips(`${target.ItemConfig?.Name ?? ''}正在受到攻击，请尽快阻止！`);
    }
    target.hit(this.Data.Hurt, AttackerType.Enemy);
  }

  protected override _Hit() {
    if (GameData.guideStep === GuideStep.BeatRaider) EventCenter.Ins.event(EventCenter.kCloseGuide);
    super._Hit();
  }
}
