import { AnalyticsEventType } from '../platform/AnalyticsEventType';
import { GetSDK } from '../platform/GetSDK';
import { GameData } from './GameData';
import { refusePrice } from './refusePrice';

/** Takes a price, or tells the player that there is too little gold. Reported is what has a kind and a reason. */
export function payGold(price: number, ...report: [kind: number, reason: string] | []): boolean {
  const before = GameData.Gold;
  if (before < price) {
    refusePrice('您的金币不足！');
    return false;
  }
  GameData.AddGold(-price);
  if (report.length === 0) return true;
  const [kind, reason] = report;
  GetSDK().eportAnalytics(AnalyticsEventType.Id83019, { v10: price, v11: kind });
  GetSDK().eportAnalytics_ta('gold_consume', {
    gold_consume_amount: price,
    gold_change_before: before,
    gold_change_after: GameData.Gold,
    reason,
  });
  return true;
}
