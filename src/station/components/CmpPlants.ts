/*
 * Keeps one pooled model in the scene for each filled slot. Every change of a slot runs
 * OnBuildingEnableDisplay again, which works out the model each slot should have and lets show
 * replace only those that differ. Subclasses supply the model's name and its height.
 */
import { GameRoot } from '../../core/GameRoot';
import { ObjectPool } from '../../core/ObjectPool';
import type { Node3D } from '../../engine';
import type { BuildingEntity } from '../BuildingEntity';
import { CmpProduce } from './CmpProduce';
import type { ProduceSlotData } from './ProduceSlotData';

const QUARTER_TURN = 90;

/** A bed in which a plant is to be seen for each slot that holds a product. */
export abstract class CmpPlants extends CmpProduce {
  /** What stands there now, by slot. */
  private readonly plants = new Map<number, { name: string; model: Node3D }>();

  constructor(building: BuildingEntity) {
    super(building);
    building.OnEnableDisplay = () => this.OnBuildingEnableDisplay();
    building.OnDisableDisplay = () => this.OnBuildingDisableDisplay();
  }

  /** The plant's model. */
  protected abstract modelOf(slot: ProduceSlotData): string;
  /** How high the plants stand above the foot of the bed. */
  protected abstract readonly plantHeight: number;

  OnBuildingEnableDisplay() {
    for (const [index, slot] of this.Slots.entries()) {
      const isSeen = this.mBuilding.isShow && slot.GenItemFixedID !== 0;
      this.show(index, isSeen ? this.modelOf(slot) : undefined);
    }
  }

  OnBuildingDisableDisplay() {
    // A Map allows entries to be deleted while its keys are walked, which show does here.
    for (const index of this.plants.keys()) this.show(index, undefined);
  }

  private show(index: number, name: string | undefined) {
    const plant = this.plants.get(index);
    // Covers both an unchanged model and a slot that is empty and stays so.
    if (plant?.name === name) return;
    if (plant) ObjectPool.Ins.recover(plant.name, plant.model);
    // Forgotten before the new model is fetched: if none can be had, the slot counts as empty and
    // the next refresh tries again.
    this.plants.delete(index);
    const model = name && ObjectPool.Ins.GetLoaderRes(name);
    if (!model) return;
    model.position.copy(this.mBuilding.position);
    model.position.y += this.plantHeight;
    // Slot 0 is not turned, slot 1 stands at 90 degrees and slot 2 at 180.
    model.turn(0, QUARTER_TURN * index, 0);
    if (GameRoot.Ins.mSceneadd(model)) this.plants.set(index, { name, model });
  }

  override OnStartProduce() {
    this.OnBuildingEnableDisplay();
  }

  override onSlotProduceComplete(index: number) {
    super.onSlotProduceComplete(index);
    this.OnBuildingEnableDisplay();
  }

  override RevertSlot(index: number) {
    super.RevertSlot(index);
    this.OnBuildingEnableDisplay();
  }

  override Uninit() {
    this.OnBuildingDisableDisplay();
    super.Uninit();
  }
}
