import { EventCenter } from '../base/EventCenter';
import { GuideStep } from '../base/GuideStep';
import { MathUtil } from '../base/MathUtil';
import { GameData } from '../core/GameData';
import { ItemId } from '../core/tables/ItemId';
import { timer } from '../engine';
import { BuildingConfig } from '../station/BuildingConfig';
import { GridUtil } from '../station/grid/GridUtil';
import type { SpaceAreaScene } from './SpaceAreaScene';

/** ms of play from one visit to the next. */
const INTERVAL = { least: 600_000, most: 1_800_000 };

/** Brings the travelling merchant to the station from time to time. */
export class BusinessmanManager {
  private mPrevSpawnTimer = timer.now;
  private interval = BusinessmanManager.drawInterval();

  constructor(private readonly scene: Pick<SpaceAreaScene, 'BuildingSys'>) {}

  private static drawInterval(): number {
    return MathUtil.RandomNum(INTERVAL.least, INTERVAL.most);
  }

  onUpdate() {
    if (GameData.guideStep < GuideStep.End) this.mPrevSpawnTimer = timer.now;
    if (timer.now - this.mPrevSpawnTimer <= this.interval) return;
    this.mPrevSpawnTimer = timer.now;
    this.interval = BusinessmanManager.drawInterval();
    this.createBusinessmanBuilding();
  }

  /** Brings one at once, if there is a roof to land on. */
  createBusinessmanBuilding() {
    const { BuildingSys } = this.scene;
    const config = BuildingConfig.GetBuildingConfigWithID(ItemId.Merchant);
    const roof = BuildingSys?.GetBusinessmanStandBuilding();
    if (!BuildingSys || !config || !roof) return;
    BuildingSys.DoCreateBuiding(GridUtil.PositionInGrid(roof.topPosition), config);
    EventCenter.Ins.event(EventCenter.kRemindInit);
  }
}
