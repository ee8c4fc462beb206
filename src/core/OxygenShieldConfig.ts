import { type OxygenShieldLevelInfo, OxygenShieldLevelTable } from '../station/tables/OxygenShieldLevelTable';

/** The shield of air around the oxygen totem. */
export class OxygenShieldConfig {
  static readonly OxygenShieldLevelTable = OxygenShieldLevelTable;
  /** Below it the shield is nearly empty. */
  static readonly KWarningValue = 10;
  static readonly kSupplementOxygen = { ItemId: 2002, SuppelementOxValue: 20 };

  static GetOxygenShieldLevelInfoFromLevel(level: number): OxygenShieldLevelInfo | null {
    const info = OxygenShieldLevelTable.find((row) => row.Level === level);
    if (!info) console.error('氧气护罩没有这个等级：', level);
    return info ?? null;
  }
}
