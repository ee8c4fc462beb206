import type { ItemData } from '../../core/ItemData';
import { PackageManager } from '../../core/PackageManager';

/** What cleared ruins owe the player: it is paid even if the game ends before the reward is taken. */
export class ClearanceRewards {
  declare static Unclaimed: ItemData[];

  static owe(items: readonly ItemData[]) {
    ClearanceRewards.Unclaimed = [...ClearanceRewards.Unclaimed, ...items];
  }

  /** False when it was paid in the meantime. */
  static settle(items: readonly ItemData[]): boolean {
    const { Unclaimed } = ClearanceRewards;
    const rest = Unclaimed.filter((item) => !items.includes(item));
    ClearanceRewards.Unclaimed = rest;
    return rest.length < Unclaimed.length;
  }

  static pay(items: readonly ItemData[]) {
    if (ClearanceRewards.settle(items)) PackageManager.AddItemOrMail('礼包奖励', items);
  }

  static payAll() {
    ClearanceRewards.pay(ClearanceRewards.Unclaimed);
  }
}
