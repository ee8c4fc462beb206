import { check, type SureChecks } from '../base/check';
import { EventCenter } from '../base/EventCenter';
import type { ItemData } from '../core/ItemData';
import { Screens } from '../core/Screens';
import type { Box3 } from '../engine';
import { DailyTaskType } from '../progression/tasks/tables/DailyTaskType';
import type { BuildingEntity } from './BuildingEntity';
import type { BuildingIconView } from './BuildingIconView';
import { ProductionConfig } from './ProductionConfig';

/** What a building does, beside standing there. */
export abstract class BuildingComponent {
  /** The sign over the building, while the player is near and looks that way. */
  Icon: BuildingIconView | undefined;
  isNeedShowIcon = true;
  /** The box, in cells, in which it takes the hits for other buildings. */
  bound: Box3 | undefined;

  /** What it keeps in the building's record. */
  private readonly kept: object[] = [];

  constructor(readonly mBuilding: BuildingEntity) {
    mBuilding.OnClickBuilding = () => this.OnOpenUI();
  }

  /** It stands still until there is power again, and its sign says so. */
  get lacksPower(): boolean {
    return false;
  }

  /** The player taps the building from near by, which is heard even where nothing opens. */
  OnOpenUI(): void {}

  /**
   * Names what is saved of it, each value with the one that it begins with: `check.or(check.number, 0)`.
   * Changes in the answer are saved with the station.
   */
  protected keep<Data extends object>(members: SureChecks<Data>): Data {
    const data = check.record(members)(this.mBuilding.Info.ComponentData ?? {});
    if (!data) throw new Error('Something that is kept has no value to begin with');
    this.kept.push(data);
    return data;
  }

  Init() {
    if (!this.mBuilding.Info.ComponentData) this.SetDefaultData();
    this.LoadDataCompeled();
  }

  /** The building is new. */
  SetDefaultData() {}
  LoadDataCompeled() {}

  /** Before the station is written. */
  Save(data: Record<string, unknown>) {
    Object.assign(data, ...this.kept);
  }

  /** Each frame, once the sign over the building is in its place. */
  Update() {}

  /** What the player has put into it beyond the building itself, a list for each level. */
  get paid(): ItemData[][] {
    const { Config, Info } = this.mBuilding;
    return Config.ProductionID === -1
      ? []
      : ProductionConfig.GetProductionUpgrateRequireItems(Config.ProductionID).slice(1, Info.Level);
  }

  /** What the player gets back when the building must make room. */
  GetAllItem(): ItemData[] {
    return [];
  }

  /** The building was taken down or destroyed, and not merely left behind. What this answers falls beside it, and is the player's. */
  OnRemoved(): ItemData[] {
    return [];
  }

  /** Tasks ask for buildings that were raised a level. */
  protected countUpgrade() {
    const { Config, Info } = this.mBuilding;
    EventCenter.Ins.event(EventCenter.kRefreshEDTaskProgress, [DailyTaskType.BuildUpgrade, 1]);
    EventCenter.Ins.event(EventCenter.kMUpgradeBuildingLevel, [Config.Id, Info.Level]);
  }

  Uninit() {
    try {
      for (const subject of [this, this.mBuilding]) Screens.CloseAllOf(subject);
    } catch (fault) {
      console.error(fault);
    }
  }
}
