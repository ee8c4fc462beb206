import { AnalyticsEventType } from '../platform/AnalyticsEventType';
import { GetSDK } from '../platform/GetSDK';
import { GameData } from './GameData';

/** Gives gold that the player has earned. `kind` and `reason` go into the reports. */
export function earnGold(amount: number, kind: number, reason: string, reported = amount) {
  const before = GameData.Gold;
  GameData.AddGold(amount);
  GetSDK().eportAnalytics(AnalyticsEventType.Id83018, { v10: reported, v11: kind });
  GetSDK().eportAnalytics_ta('gold_get', {
    gold_get_amount: amount,
    gold_change_before: before,
    gold_change_after: GameData.Gold,
    reason,
  });
}
