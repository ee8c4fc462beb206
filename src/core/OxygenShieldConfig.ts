import { type OxygenShieldLevelInfo, OxygenShieldLevelTable } from '../station/tables/OxygenShieldLevelTable';
import { ItemId } from './tables/ItemId';

/** The shield of air around the oxygen totem. */
export class OxygenShieldConfig {
  static readonly OxygenShieldLevelTable = OxygenShieldLevelTable;
  /** Below it the shield is nearly empty. */
  static readonly KWarningValue = 10;
  static readonly kSupplementOxygen = { ItemId: ItemId.Starstone, SuppelementOxValue: 20 };

  static GetOxygenShieldLevelInfoFromLevel(level: number): OxygenShieldLevelInfo | null {
    const info = OxygenShieldLevelTable.find((row) => row.Level === level);
    if (!info) console.error('氧气护罩没有这个等级：', level);
    return info ?? null;
  }
}
