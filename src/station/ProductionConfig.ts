import type { ItemData } from '../core/ItemData';
import { type ProductionInfo, ProductionTables } from './tables/ProductionTables';

const MINUTE = 60_000;

export class ProductionConfig {
  static readonly Tables = ProductionTables;
  /** Percent taken off a product's time, by building level. */
  static readonly ProductionRate = [0, 0, 3, 5, 7, 10];
  /** Production experience needed to reach each building level. */
  static readonly UpgradeProductExp = [0, 0, 3, 5, 7, 10];
  /** What life support adds to the player's maxima of health and of satiety, by building level. */
  static readonly kLifeSupportUpgradePlayerHpMaxAdd = [0, 20, 40, 60, 80, 100];
  static readonly kDigestiveImproverUpgradePlayerHealthMaxAdd = [0, 20, 40, 60, 80, 100];
  /** Gold that opens a slot. */
  static readonly LockSlotGold = 100;

  private static rows: Map<number, ProductionInfo> | undefined;

  static GetProductionConfigWithID(id: number): ProductionInfo | undefined {
    return ProductionConfig.find(id, '未找到对应的生成配置表,请检查配置 ProductionID:');
  }

  /** Seconds. */
  static GetProductionRepairTime(id: number, level: number): number {
    return ProductionConfig.find(id, '生产建筑 没找到建筑修复时间,id=>')?.RepairTime[level - 1] ?? 0;
  }

  /** The price of each upgrade, by building level. */
  static GetProductionUpgrateRequireItems(id: number): ItemData[][] {
    return ProductionConfig.find(id, '生产建筑 没找到建筑升级所需的材料,id=>')?.UpgrateRequireItems ?? [];
  }

  private static find(id: number, complaint: string): ProductionInfo | undefined {
    ProductionConfig.rows ??= new Map(ProductionTables.map((row) => [row.Id, row]));
    const row = ProductionConfig.rows.get(id);
    if (!row) console.log(complaint, id);
    return row;
  }

  /** Gold that finishes a slot at once, for the ms left. */
  static GetSlotSpeedUpMakeNeedGold(ms: number): number {
    const seconds = ms / 1000;
    return seconds <= 30 ? 5 : Math.floor(5 + Math.ceil(seconds - 30) / 3);
  }

  /** The ms that a video takes off a slot, for the ms left. */
  static GetSlotSpeedUpMakeLostTime(ms: number): number {
    const minutes = ms / MINUTE;
    if (minutes <= 10) return ms;
    if (minutes <= 30) return 10 * MINUTE;
    if (minutes <= 60) return 20 * MINUTE;
    return (10 * Math.ceil((minutes - 60) / 60) + 20) * MINUTE;
  }
}
