import type { ItemSlotInfo } from '../ItemSlotInfo';

/** An entry of the backpack's grid; locked ones stand for cells that can still be added. */
export interface PackageLatticeInfo {
  Id: number;
  Unlock: boolean;
}

/** The cells that `PackageManager` manages. */
export class PackageState {
  /** Level of the grab tool, 1 or 2. */
  declare static BiuLevel: number;
  /** Equipment. */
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
  static readonly EquipmentSize = 6;
  /** Cells in a row of the backpack's grid. */
  static readonly LatticeRow = 6;

  /** The last cell of the equipment, where nothing else ever lies. */
  static get grabToolCell(): ItemSlotInfo {
    return PackageState.RoleArray[PackageState.RoleArray.length - 1];
  }
}
