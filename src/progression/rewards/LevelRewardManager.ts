import { EventCenter } from '../../base/EventCenter';
import { GameStorage } from '../../core/GameStorage';
import type { ItemData } from '../../core/ItemData';
import { PackageManager } from '../../core/PackageManager';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { LevelRewardConfig } from './LevelRewardConfig';

/** What was claimed for reaching a level. */
export interface LevelRewardInfo {
  level: number;
  IfGetBaseReward: boolean;
  IfGetExtraReward: boolean;
}

export class LevelRewardManager {
  /** Levels of which something was claimed. */
  declare static GetLevelRewardList: LevelRewardInfo[];

  static GetLevelRewardInfo(lv: number): LevelRewardInfo | null {
    return LevelRewardManager.GetLevelRewardList.find(({ level }) => level === lv) ?? null;
  }

  static GetBaseReward(lv: number) {
    const row = LevelRewardConfig.GetLevelRewardConfigFromLv(lv);
    if (!row) return;
    LevelRewardManager.record(lv).IfGetBaseReward = true;
    LevelRewardManager.SaveLevelRewards(row.BaseReward);
  }

  /** Brings the base reward along if nobody has claimed it yet. */
  static GetExtraRewards(lv: number) {
    const row = LevelRewardConfig.GetLevelRewardConfigFromLv(lv);
    if (!row) return;
    const info = LevelRewardManager.record(lv);
    const rewards = info.IfGetBaseReward ? row.ExtraReward : [...row.ExtraReward, ...row.BaseReward];
    info.IfGetBaseReward = info.IfGetExtraReward = true;
    LevelRewardManager.SaveLevelRewards(rewards);
  }

  static SaveLevelRewards(items: readonly ItemData[]) {
    const isAtHand = PackageManager.AddItemOrMail('等级奖励', items);
    GameStorage.Save();
    EventCenter.Ins.event(EventCenter.kRefreshLevelRewardsList, isAtHand);
  }

  /** The first level that has something to claim, as its index in the table; -1 for none. */
  static GetCanGetLevelRewardsIndex(): number {
    return LevelRewardConfig.TableLevelConfig.findIndex(({ lv }) => {
      const info = LevelRewardManager.GetLevelRewardInfo(lv);
      return lv <= PlayerAttribute.Level && !(info?.IfGetBaseReward && info.IfGetExtraReward);
    });
  }

  private static record(level: number): LevelRewardInfo {
    const known = LevelRewardManager.GetLevelRewardInfo(level);
    if (known) return known;
    const info = { level, IfGetBaseReward: false, IfGetExtraReward: false };
    LevelRewardManager.GetLevelRewardList.push(info);
    return info;
  }
}
