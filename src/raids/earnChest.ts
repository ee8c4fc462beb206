import type { ItemData } from '../core/ItemData';
import { OwedRewards } from '../core/OwedRewards';
import { PackageManager } from '../core/PackageManager';
import { PVPSeasonConfig } from './PVPSeasonConfig';
import { RaidReports } from './RaidReports';

/** A chest of a raid is the raider's, and so is what lies in it: the app may be closed before it is open. */
export function earnChest(level: number): readonly ItemData[] {
  const reward = PackageManager.ResetGiftArray(PVPSeasonConfig.GetBoxReward(level));
  OwedRewards.owe(reward);
  RaidReports.addSpoils(reward);
  return reward;
}
