import { AttributeType } from '../../base/AttributeType';
import { ItemType } from '../../base/ItemType';
import { ItemConfig } from '../ItemConfig';
import type { ItemSlotInfo } from '../ItemSlotInfo';
import { PackageManager } from '../PackageManager';
import { PlayerAttribute } from '../PlayerAttribute';
import type { EffectInfo } from '../tables/itemKinds';
import { emptyCell } from './cellContents';

/** What the player wears, and what it does for the player. */
export class PackageEquipment {
  /**
   * Makes a change to cells. What it puts on changes the player's attributes, and what it takes off changes them back:
   * in this order, since an attribute at 0 is not lowered.
   */
  static change(cells: ItemSlotInfo[], act: () => void) {
    const worn = cells.filter((cell) => PackageManager.RoleArray.includes(cell));
    const before = worn.flatMap(PackageEquipment.effectsOf);
    act();
    for (const { Id, Num } of worn.flatMap(PackageEquipment.effectsOf)) PlayerAttribute.ModifyAttribute(Id, Num);
    for (const { Id, Num } of before) PlayerAttribute.ModifyAttribute(Id, -Num);
  }

  /** A tank gives the air that is left in it. */
  private static effectsOf({ Itemid, Durability }: ItemSlotInfo): EffectInfo[] {
    const effects = ItemConfig.GetItemConfigById(Itemid)?.EffectAttribute ?? [];
    if (Itemid !== PlayerAttribute.OxygenItemId) return effects;
    return effects.map((effect) => (effect.Id === AttributeType.Oxygen ? { ...effect, Num: Durability ?? 0 } : effect));
  }

  static wear(array: ItemSlotInfo[], index: number) {
    const slot = ItemConfig.GetItemConfigById(array[index].Itemid)?.EquipSlot ?? -1;
    // The last cell is the grab tool's alone.
    if (slot < 1 || slot >= PackageManager.RoleArray.length) return;
    PackageManager.ChangeDoubleItem(array, PackageManager.RoleArray, index, slot - 1);
  }

  /** True when that used the piece up. */
  static wearOut(cell: ItemSlotInfo, amount: number): boolean {
    if (cell.Itemid === null || cell.Durability === null || cell.Durability === -1) return false;
    cell.Durability = Math.max(0, cell.Durability - amount);
    if (cell.Durability > 0) return false;
    PackageManager.ItemEmpty(cell);
    return true;
  }

  /** Armour takes damage, piece after piece; the result is what it took. */
  static absorb(damage: number): number {
    let rest = damage;
    for (const cell of PackageManager.RoleArray) {
      if (rest <= 0) break;
      if (cell.Itemid === null || cell.Type !== ItemType.ReductionEquip) continue;
      const taken = Math.min(rest, Math.max(0, cell.Durability ?? 0));
      PackageEquipment.wearOut(cell, taken);
      rest -= taken;
    }
    return damage - rest;
  }

  static takeAllOff() {
    const worn = PackageManager.RoleArray.slice(0, -1);
    PackageEquipment.change(worn, () => worn.forEach(emptyCell));
  }
}
