import type { ItemData } from '../core/ItemData';

/** The offers that drift past: chests, and tools lent or kept. */
export class BonusRewardData {
  declare static JetDisappearTime: number;
  declare static SwordDisappearTime: number;
  declare static SuperChestLeaveTime: number;
  /** What the floating chest holds. */
  declare static ChestArray: ItemData[];
  declare static JetTrialTime: number;
  declare static JetLeaveTime: number;
}
