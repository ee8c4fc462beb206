import { CreateState } from './CreateState';
import { type CreateAchievementInfo, CreateAchievementTable } from './tables/CreateAchievementTable';

const isClaimed = ({ Id }: CreateAchievementInfo) => CreateState.AchievementIsFinish(Id);
const isReached = ({ Action, Num }: CreateAchievementInfo) => CreateState.GetAchievementNum(Action) >= Num;

export class CreateAchievementConfig {
  static isDue(row: CreateAchievementInfo): boolean {
    return isReached(row) && !isClaimed(row);
  }

  /** The achievements: first those whose reward waits, last those already claimed. */
  static GetTable(): CreateAchievementInfo[] {
    const rank = (row: CreateAchievementInfo) => (isClaimed(row) ? 2 : isReached(row) ? 0 : 1);
    return [...CreateAchievementTable].sort((a, b) => rank(a) - rank(b));
  }
}
