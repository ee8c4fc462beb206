/*
 * Holds the daily tasks in two tables that meet on `eEveryTaskType`: one says how much is asked
 * and what it pays, the other how that kind is shown. Each of the nine kinds has one row in both,
 * so a new kind needs a row in each. The points add up to 100, seven tasks at 10 and two at 15,
 * while the last chest of `ActivityChestTable` asks for 90.
 */
import { DailyTaskType } from './DailyTaskType';

/** A task of each day. */
export interface EDTaskInfo {
  /**
   * Here one more than the number of the row's type, as 9 for `WatchAds` = 8; the text is still
   * joined by the type, not by this.
   */
  Id: number;
  eEveryTaskType: DailyTaskType;
  /**
   * The unit depends on the type, so the 20 of `UseTool` and the 3 of `MakeBuilding` can't be
   * compared.
   */
  Count: number;
  /** Activity points; those of all tasks fill the bar. */
  RewardActive: number;
}

/** How a kind of daily task is shown. */
export interface EDTaskTypeInfo {
  eEveryTaskType: DailyTaskType;
  Icon: string;
  /**
   * Holds no amount, so `Count` can change without it; the tip of `BuildUpgrade` does say 1 and
   * has to follow its `Count`.
   */
  Des: string;
  /** Tells those who want to begin what to do. */
  Tips: string;
}

// biome-ignore format: a row a line
export const EveryTaskTable: EDTaskInfo[] = [
  { Id: 1, eEveryTaskType: DailyTaskType.MakeBuilding, Count: 3, RewardActive: 10 },
  { Id: 2, eEveryTaskType: DailyTaskType.RuinsExplore, Count: 1, RewardActive: 10 },
  { Id: 3, eEveryTaskType: DailyTaskType.UseTool, Count: 20, RewardActive: 10 },
  { Id: 4, eEveryTaskType: DailyTaskType.AttackEnemy, Count: 2, RewardActive: 10 },
  { Id: 5, eEveryTaskType: DailyTaskType.KindOxygenFruit, Count: 3, RewardActive: 10 },
  { Id: 6, eEveryTaskType: DailyTaskType.SupplementOxygen, Count: 1, RewardActive: 10 },
  { Id: 7, eEveryTaskType: DailyTaskType.SumOnline, Count: 10, RewardActive: 15 },
  { Id: 8, eEveryTaskType: DailyTaskType.BuildUpgrade, Count: 1, RewardActive: 10 },
  { Id: 9, eEveryTaskType: DailyTaskType.WatchAds, Count: 3, RewardActive: 15 },
];

// biome-ignore format: a row a line
export const EveryTaskTypeTable: EDTaskTypeInfo[] = [
  { eEveryTaskType: DailyTaskType.MakeBuilding, Icon: 'subpkg/icon/2.png', Des: '建造Brenlo星石块', Tips: '请继续扩建基地。' },
  { eEveryTaskType: DailyTaskType.RuinsExplore, Icon: 'subpkg/icon/101.png', Des: '探索遗迹', Tips: '请探索遗迹。' },
  { eEveryTaskType: DailyTaskType.UseTool, Icon: 'subpkg/icon/1007.png', Des: '抓取物资', Tips: '请使用喷射塞子收集物资。' },
  { eEveryTaskType: DailyTaskType.AttackEnemy, Icon: 'subpkg/icon/1001.png', Des: '驱赶怪物', Tips: '当怪物攻击基地时，请使用武器攻击怪物。' },
  { eEveryTaskType: DailyTaskType.KindOxygenFruit, Icon: 'subpkg/icon/31.png', Des: '种植食物', Tips: '在植物培养基种植植物' },
  { eEveryTaskType: DailyTaskType.SupplementOxygen, Icon: 'subpkg/icon/1008.png', Des: '氧气图腾补充氧气', Tips: '为氧气图腾补充氧气/一键补充氧气。' },
  { eEveryTaskType: DailyTaskType.SumOnline, Icon: 'subpkg/icon/45.png', Des: '累计在线', Tips: '请继续游戏吧！' },
  { eEveryTaskType: DailyTaskType.BuildUpgrade, Icon: 'subpkg/icon/61.png', Des: '建筑升级', Tips: '请升级1次建筑，扩大生产。' },
  { eEveryTaskType: DailyTaskType.WatchAds, Icon: 'subpkg/GameUI/mode_icon_01.png', Des: '看激励视频', Tips: '如果您缺少物资，可以通过看激励视频获得物资。' },
];
