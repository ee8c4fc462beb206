/** What was claimed for reaching a level. */
export interface LevelRewardInfo {
  level: number;
  IfGetBaseReward: boolean;
  IfGetExtraReward: boolean;
}

export class LevelRewardManager {
  declare static GetLevelRewardList: LevelRewardInfo[];
}
