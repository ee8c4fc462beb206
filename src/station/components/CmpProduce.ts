import { check } from '../../base/check';
import { EventCenter } from '../../base/EventCenter';
import { ItemData } from '../../core/ItemData';
import { PackageManager } from '../../core/PackageManager';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { ItemId } from '../../core/tables/ItemId';
import { timer } from '../../engine';
import { DailyTaskType } from '../../progression/tasks/tables/DailyTaskType';
import { BuildingComponent } from '../BuildingComponent';
import type { BuildingEntity } from '../BuildingEntity';
import { ProductionConfig } from '../ProductionConfig';
import type { ProductionInfo, ProductionItemInfo } from '../tables/ProductionTables';
import { checkSlot, emptySlot, type ProduceSlotData } from './ProduceSlotData';

const isRunning = ({ IsLock, GenItemFixedID, GenResidueTime }: ProduceSlotData) =>
  IsLock && GenItemFixedID !== 0 && GenResidueTime > 0;

const isDone = ({ IsLock, GenItemFixedID, GenItemNum, GenResidueTime }: ProduceSlotData) =>
  IsLock && GenItemFixedID !== 0 && GenItemNum > 0 && GenResidueTime === 0;

/** Makes things out of others, in slots that each run for themselves while the player is there. */
export class CmpProduce extends BuildingComponent {
  readonly Config: ProductionInfo;
  /** It has a worker: one is enough for all its slots, and none stays where nothing can be done. */
  isWorking = false;

  protected readonly saved = this.keep({
    Level: check.or(check.whole(0, ProductionConfig.ProductionRate.length - 1), this.mBuilding.Info.Level),
    Exp: check.or(check.whole(), 0),
    Slots: check.or(check.list(checkSlot), []),
  });

  constructor(building: BuildingEntity) {
    super(building);
    const config = ProductionConfig.GetProductionConfigWithID(building.Config.ProductionID);
    if (!config) throw new Error(`Nothing can be made by building ${building.Config.Id}`);
    this.Config = config;
  }

  /** With this product chosen. */
  override OnOpenUI(product?: number) {
    const view = Screens.Open('ProduceView', this);
    if (product !== undefined) view.mDefaultSelectItemId = product;
  }

  /** The building's own level. */
  get Level(): number {
    return this.mBuilding.Info.Level;
  }

  set Level(level: number) {
    this.saved.Level = level;
    this.mBuilding.setLevel(level);
  }

  /** Products begun since the last upgrade. */
  get Exp(): number {
    return this.saved.Exp;
  }

  get Slots(): readonly ProduceSlotData[] {
    return this.saved.Slots;
  }

  /** A damaged save may have lost the slots: the building would be of no use. */
  override LoadDataCompeled() {
    const { saved } = this;
    this.Level = saved.Level;
    if (saved.Slots.length === 0)
      saved.Slots = Array.from({ length: this.Config.SlotNum }, (_, i) => emptySlot(i === 0));
    this.refreshWorking();
  }

  override get paid(): ItemData[][] {
    const slots = this.Slots.filter(({ IsLock, ByVideo }, index) => index > 0 && IsLock && !ByVideo).length;
    const gold = slots * ProductionConfig.LockSlotGold;
    return gold > 0 ? [...super.paid, [new ItemData(ItemId.Gold, gold)]] : super.paid;
  }

  override GetAllItem(): ItemData[] {
    return this.Slots.filter(({ IsLock, GenItemFixedID, GenItemNum }) => IsLock && GenItemFixedID && GenItemNum).map(
      ({ GenItemFixedID, GenItemNum }) => new ItemData(GenItemFixedID, GenItemNum),
    );
  }

  /** Finished products are the player's; what they were still being made of is lost. */
  override OnRemoved(): ItemData[] {
    return this.Slots.filter(isDone).map(({ GenItemFixedID, GenItemNum }) => new ItemData(GenItemFixedID, GenItemNum));
  }

  // Time

  override Update() {
    this.refreshWorking();
    if (this.mBuilding.isDamage) return;
    if (this.hasPower) this.advance(timer.delta / 1000);
    this.showProgress();
  }

  /** Also true where none is needed. */
  get hasPower(): boolean {
    return !this.Config.NeedPower || PlayerAttribute.EngineWorking > 0;
  }

  override get lacksPower(): boolean {
    return !this.hasPower && this.checkIsProducing();
  }

  private advance(seconds: number) {
    for (const [index, slot] of this.Slots.entries()) {
      if (!isRunning(slot)) continue;
      slot.GenResidueTime = Math.max(slot.GenResidueTime - seconds, 0);
      if (slot.GenResidueTime > 0) continue;
      SoundManager.PlaySoundAt('Ready', this.mBuilding.position);
      this.onSlotProduceComplete(index);
    }
  }

  private showProgress() {
    const { Icon } = this;
    if (!Icon) return;
    const slot = this.GetSoonestStartTimeSlot();
    const left = slot?.GenResidueTime ?? 0;
    Icon.imgCompelete.visible = slot !== undefined && left === 0;
    Icon.showProgress(slot && left > 0 ? 1 - left / this.GetGenProductTimeFromSlot(slot) : undefined);
  }

  /** The first that is done, or else the one that will be done next. */
  GetSoonestStartTimeSlot(): ProduceSlotData | undefined {
    let soonest: ProduceSlotData | undefined;
    for (const slot of this.Slots) {
      if (!slot.IsLock || slot.GenItemFixedID === 0) continue;
      if (slot.GenResidueTime === 0) return slot;
      if (!soonest || slot.GenResidueTime < soonest.GenResidueTime) soonest = slot;
    }
    return soonest;
  }

  /** Seconds that a slot's product takes at the level of now. */
  GetGenProductTimeFromSlot({ GenProductTime }: ProduceSlotData): number {
    return GenProductTime - (GenProductTime * ProductionConfig.ProductionRate[this.Level]) / 100;
  }

  onSlotProduceComplete(_index: number) {
    this.refreshWorking();
  }

  checkIsProducing(): boolean {
    return this.Slots.some(isRunning);
  }

  /** Takes a worker when the first slot begins, and gives it back when the last one is done or stands still. */
  private refreshWorking() {
    const isWorking = this.hasPower && !this.mBuilding.isDamage && this.checkIsProducing();
    PlayerAttribute.changeProduceWorking(Number(isWorking) - Number(this.isWorking));
    this.isWorking = isWorking;
  }

  // What the player does

  /** It has a worker, or could have one. */
  get findsWorker(): boolean {
    return this.checkIsProducing() || PlayerAttribute.ProduceWorking < PlayerAttribute.ProduceWorkingMax;
  }

  /** The first free slot, or -1. */
  GetProduceSlot(): number {
    return this.Slots.findIndex(({ IsLock, GenItemFixedID }) => IsLock && GenItemFixedID === 0);
  }

  OpenSlot(index: number, ByVideo = false) {
    Object.assign(this.Slots[index], { IsLock: true, ByVideo });
    this.mBuilding.tellChange();
  }

  /** Begins a product that is paid for. */
  StartCreate(recipe: ProductionItemInfo, index: number) {
    const slot = this.Slots[index];
    this.saved.Exp++;
    slot.GenItemFixedID = recipe.ProductId;
    slot.GenItemNum = recipe.ProductNum;
    slot.GenProductTime = recipe.ProductTime;
    slot.GenResidueTime = this.GetGenProductTimeFromSlot(slot);
    this.refreshWorking();
    this.OnStartProduce();
    this.mBuilding.tellChange();
  }

  OnStartProduce() {}

  FinishSlot(index: number) {
    this.Slots[index].GenResidueTime = 0;
    this.onSlotProduceComplete(index);
    this.mBuilding.tellChange();
  }

  /** Puts a finished product into the backpack; false when it has no room for all of it. */
  Collect(index: number): boolean {
    const { GenItemFixedID, GenItemNum } = this.Slots[index];
    if (!PackageManager.AddItem([new ItemData(GenItemFixedID, GenItemNum)])) return false;
    this.RevertSlot(index);
    EventCenter.Ins.event(EventCenter.kGenProduction, [new ItemData(GenItemFixedID, GenItemNum)]);
    if (this.Config.Id === ItemId.PlantBed) {
      EventCenter.Ins.event(EventCenter.kRefreshEDTaskProgress, [DailyTaskType.KindOxygenFruit, 1]);
    }
    this.mBuilding.tellChange();
    return true;
  }

  RevertSlot(index: number) {
    Object.assign(this.Slots[index], emptySlot(true, this.Slots[index].ByVideo));
  }

  /** Products under way keep their time. */
  UpgradeProduction() {
    this.Level++;
    this.saved.Exp = 0;
    this.countUpgrade();
    this.mBuilding.tellChange();
  }

  override Uninit() {
    super.Uninit();
    this.saved.Slots = [];
    this.refreshWorking();
  }
}
