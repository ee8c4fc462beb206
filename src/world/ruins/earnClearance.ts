import type { ItemData } from '../../core/ItemData';
import { OwedRewards } from '../../core/OwedRewards';
import { SpaceAreaData } from '../../progression/exploring/SpaceAreaData';
import { ActivityConfig } from '../../progression/festival/ActivityConfig';
import { ActivityData } from '../../progression/festival/ActivityData';

/** All goals of the ruin are reached. Its reward is the player's from now on, and waits to be taken. */
export function earnClearance(): readonly ItemData[] {
  const ruin = SpaceAreaData.TranscriptNow;
  const reward = (ruin?.GoItems ?? []).map((item) => ({ ...item }));
  OwedRewards.owe(reward);
  if (ruin === ActivityConfig.TranscriptActivity) ActivityData.NianNum++;
  return reward;
}
