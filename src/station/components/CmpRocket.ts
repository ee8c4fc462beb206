/*
 * Runs a rocket that is broken at level 0 and usable from level 1 on. While it is broken, opening
 * it leads to the repair view and its contents are the repair materials; Repair then raises the
 * level once the materials are complete. From there it opens like any producing building, and a
 * launch event sends its hull upwards if the model is on display. Delayed steps and event
 * listeners are tied to this component and must be cleared in Uninit.
 */
import { check } from '../../base/check';
import { EventCenter } from '../../base/EventCenter';
import { GameData } from '../../core/GameData';
import type { ItemData } from '../../core/ItemData';
import { LevelScene } from '../../core/LevelScene';
import { ObjectPool } from '../../core/ObjectPool';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { type Node3D, Quaternion, Tween, timer, Vector3 } from '../../engine';
import { AnalyticsEventType } from '../../platform/AnalyticsEventType';
import { GetSDK } from '../../platform/GetSDK';
import { BuildingConfig } from '../BuildingConfig';
import type { BuildingEntity } from '../BuildingEntity';
import { RepairMaterials } from '../RepairMaterials';
import { CmpProduce } from './CmpProduce';
import type { Repairable } from './Repairable';

const FIRE = { name: 'ELaunchRocket', below: new Vector3(0, -0.2, 0), upright: new Quaternion() };
/** Light and a fanfare, once the hammer rests. */
const READY = { name: 'ERocketReady', life: 2500, wait: 450 };
const ASCENT = { from: 0.2, to: 10, ms: 800 };

const material = check.record({ Id: check.whole(), Num: check.whole(), Now: check.whole() });

/** Flies to other areas of space, once it is repaired. Its recipes are places. */
export class CmpRocket extends CmpProduce implements Repairable {
  private readonly progress = this.keep({ RocketDataArray: check.or(check.list(material), []) });
  /**
   * Must stay below progress, because fields are set in order and this one starts from the saved
   * list.
   */
  readonly materials = new RepairMaterials(BuildingConfig.RepairRocket, this.progress.RocketDataArray);

  constructor(building: BuildingEntity) {
    super(building);
    // Puts the list that the materials work with back into the saved data, so that progress made
    // there is what gets stored.
    this.progress.RocketDataArray = this.materials.list;
    building.OnEnableDisplay = () => this.onEnableDisplay();
    EventCenter.Ins.on(EventCenter.KLaunchRocketAimation, this, this.onLaunchRocket);
  }

  override OnOpenUI(product?: number) {
    if (this.Level === 0) Screens.Open('GameRepairView', this);
    else super.OnOpenUI(product);
  }

  /** Nobody works at a rocket. */
  override checkIsProducing(): boolean {
    // With this answer refreshWorking takes no worker and lacksPower stays false. The slots' time
    // does not depend on it.
    return false;
  }

  override GetAllItem(): ItemData[] {
    return this.Level === 0 ? this.materials.items : [];
  }

  Repair() {
    // The level check makes a second call harmless: the repair is counted and celebrated once.
    if (!this.materials.isComplete || this.Level > 0) return;
    GetSDK().eportAnalytics(AnalyticsEventType.Id83020);
    this.Level = 1;
    this.mBuilding.tellChange();
    const scene = LevelScene.Ins?.mScene;
    if (!scene) return;
    const { position } = this.mBuilding;
    ObjectPool.Ins.createEffect(READY.name, scene, position, FIRE.upright, READY.life, READY.wait);
    // Waits the same 450 ms as the effect, so that light and sound start together.
    timer.after(READY.wait, this, () => SoundManager.PlaySound('Win'));
  }

  /** What moves at a launch; the pad stays. */
  private get hull(): Node3D | undefined {
    return this.Level > 0 && this.mBuilding.Sprite?.active ? this.mBuilding.Sprite.childAt(0) : undefined;
  }

  /** A model may come back from an earlier launch. */
  private onEnableDisplay() {
    const { hull } = this;
    if (!hull) return;
    // An ascent ends at a height of 10, so a reused hull has to be set down again.
    hull.position.y = 0;
    hull.animator?.play('Stand1');
  }

  private onLaunchRocket() {
    const { hull } = this;
    // The event reaches every rocket that listens; one that is broken or out of sight has no hull
    // and stays as it is.
    if (!hull) return;
    const wait = GameData.FireTime * 1000;
    hull.animator?.play('Stand3');
    // The fire lasts through the wait and the climb: with a FireTime of 3 that is 3000 + 800 ms.
    ObjectPool.Ins.createEffect(FIRE.name, hull, FIRE.below, FIRE.upright, wait + ASCENT.ms);
    LevelScene.Ins?.TransfromToRocket(hull);
    hull.position.y = ASCENT.from;
    timer.after(wait, this, () => {
      // The hull may have been destroyed during the wait.
      if (!hull.destroyed) Tween.to(hull.position, { y: ASCENT.to }, ASCENT.ms, { ease: 'quadIn' });
    });
  }

  override Uninit() {
    this.mBuilding.OnEnableDisplay = undefined;
    EventCenter.Ins.offAllCaller(this);
    // Drops a climb or fanfare that is still waiting, which would otherwise run after the building
    // is gone.
    timer.clear(this);
    super.Uninit();
  }
}
