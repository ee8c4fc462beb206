import { ShopManager } from '../progression/ShopManager';
import { EventCenter } from './EventCenter';
import { ItemConfig } from './ItemConfig';
import type { ItemSlotInfo } from './ItemSlotInfo';
import { joinStacks } from './joinStacks';
import { TimelinessType } from './TimelinessType';

/** A time of pick-up before this was read from a clock that begins anew with each run. */
const FIRST_SENSIBLE_TIME = Date.UTC(2020, 0);

/** An entry of the backpack's grid; locked ones stand for cells that can still be added. */
export interface PackageLatticeInfo {
  Id: number;
  Unlock: boolean;
}

/** Everything that the player carries. */
export class PackageManager {
  /** Level of the grab tool, 1 or 2. */
  declare static BiuLevel: number;
  /** Equipment; the last cell holds the grab tool. */
  declare static RoleArray: ItemSlotInfo[];
  /** The hot bar. */
  declare static ItemArray: ItemSlotInfo[];
  declare static PackageNumNow: number;
  /** What the backpack screen shows: 0 for all, else an `ItemType`. */
  declare static PackageTypeNow: number;
  declare static PackageNowItemArray: ItemSlotInfo[];
  /** The backpack. */
  declare static PackageAllItemArray: ItemSlotInfo[];
  declare static PackageLatticeArray: PackageLatticeInfo[];

  static readonly PackageNumInit = 12;
  static readonly PackageNumMax = 60;

  /** Takes out of the mail what no longer exists, and joins equal stacks. */
  static contrastMail() {
    for (const mail of ShopManager.Mails) {
      mail.Items = joinStacks(mail.Items.filter((one) => ItemConfig.GetItemConfigById(one.Id)));
    }
    ShopManager.Mails = ShopManager.Mails.filter((mail) => mail.Items.length > 0);
  }

  /** Gives the cells of older saves what they lack. */
  static ItemOldExchange() {
    let changed = false;
    const { PackageAllItemArray, ItemArray, RoleArray } = PackageManager;
    for (const cell of [...PackageAllItemArray, ...ItemArray, ...RoleArray]) {
      if (!cell.Timeliness) {
        cell.Timeliness = TimelinessType.Forever;
        changed = true;
      }
      if (cell.Timeliness === TimelinessType.Time && !((cell.GetTime ?? 0) >= FIRST_SENSIBLE_TIME)) {
        cell.GetTime = Date.now();
      }
    }
    if (!changed) return;
    EventCenter.Ins.event(EventCenter.kLevelUIRefresh);
    EventCenter.Ins.event(EventCenter.kPackageUIRefresh);
  }
}
