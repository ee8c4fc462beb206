import { ItemData } from '../../core/ItemData';
import { ItemId } from '../../core/tables/ItemId';
import { items } from '../../core/tables/items';

/** The offers beside the play area: chests, and tools lent or kept. */
export class BonusRewardData {
  /** When the offers to keep what was lent end, ms since the epoch. */
  declare static JetDisappearTime: number;
  declare static SwordDisappearTime: number;
  /** Seconds of play for which their boxes stay. */
  declare static SuperChestLeaveTime: number;
  declare static JetLeaveTime: number;
  /** What the floating chest holds. */
  declare static ChestArray: ItemData[];
  /** Seconds for which the better grab tool can be tried. */
  declare static JetTrialTime: number;

  /** The most things that the chest holds, all kinds taken together. */
  static readonly ChestNumMax = 50;
  static readonly JetShootTime = 30;
  static readonly JetTrialTimeMax = 600;
  /** Seconds for which a first gain keeps the offer of a trial there. */
  static readonly JetStayTime = 900;
  /** Seconds for which a lent tool can be kept. */
  static readonly JetTime = 1800;
  static readonly SwordTime = 1800;
  static readonly SuperChest = items([ItemId.PowerCube, 6], [ItemId.WoodPlank, 10], [ItemId.RockTile, 10]);

  /** The trial offers itself once when its energy is full. */
  static ejectJet = true;

  static AddChestItem(list: readonly ItemData[]) {
    for (const { Id, Num } of list) {
      const same = BonusRewardData.ChestArray.find((one) => one.Id === Id);
      if (same) same.Num += Num;
      else BonusRewardData.ChestArray.push(new ItemData(Id, Num));
    }
  }

  static GetChestNum(): number {
    return BonusRewardData.ChestArray.reduce((sum, { Num }) => sum + Num, 0);
  }
}
