import { AttributeType } from '../../base/AttributeType';
import { check } from '../../base/check';
import type { ItemData } from '../../core/ItemData';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { Screens } from '../../core/Screens';
import { BuildingComponent } from '../BuildingComponent';
import { ProductionConfig } from '../ProductionConfig';
import { BuildingType } from '../tables/BuildingType';

/** Raises one of the player's maxima as long as it stands. The save holds the maximum with all that was added. */
export class CmpLifeSupport extends BuildingComponent {
  readonly saved = this.keep({ IsWorking: check.or(check.flag, true) });

  override OnOpenUI() {
    return Screens.Open('GameMaintainView', this);
  }

  get isBarn(): boolean {
    return this.mBuilding.Config.BuildType === BuildingType.LifeSupportBarn;
  }

  get Level(): number {
    return this.mBuilding.Info.Level;
  }

  private get prices(): ItemData[][] {
    return ProductionConfig.GetProductionUpgrateRequireItems(this.mBuilding.Config.ProductionID);
  }

  /** What the next level costs. */
  get price(): ItemData[] {
    return this.prices[this.Level] ?? [];
  }

  get isHighest(): boolean {
    return this.Level >= this.prices.length;
  }

  bonusAt(level: number): number {
    const { kLifeSupportUpgradePlayerHpMaxAdd, kDigestiveImproverUpgradePlayerHealthMaxAdd } = ProductionConfig;
    const bonuses = this.isBarn ? kLifeSupportUpgradePlayerHpMaxAdd : kDigestiveImproverUpgradePlayerHealthMaxAdd;
    return bonuses[level] ?? 0;
  }

  private raise(delta: number) {
    PlayerAttribute.ModifyAttribute(this.isBarn ? AttributeType.MaxHealth : AttributeType.MaxSatiety, delta);
  }

  override SetDefaultData() {
    this.raise(this.bonusAt(this.Level));
  }

  override OnRemoved(): ItemData[] {
    this.raise(-this.bonusAt(this.Level));
    return [];
  }

  UpgradeLevel() {
    if (this.isHighest) return;
    const { mBuilding, Level } = this;
    mBuilding.setLevel(Level + 1);
    this.raise(this.bonusAt(Level + 1) - this.bonusAt(Level));
    mBuilding.tellChange();
    this.countUpgrade();
  }
}
