import { type LevelConfigInfo, LevelRewardTable } from './tables/LevelRewardTable';

export class LevelRewardConfig {
  static readonly TableLevelConfig = LevelRewardTable;

  static GetLevelRewardConfigFromLv(lv: number): LevelConfigInfo | null {
    return LevelRewardTable.find((row) => row.lv === lv) ?? null;
  }
}
