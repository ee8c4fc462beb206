import { MathUtil } from '../base/MathUtil';
import { ItemData } from '../core/ItemData';
import { PackageManager } from '../core/PackageManager';
import { BuildingConfig } from '../station/BuildingConfig';
import type { RepairMaterialInfo } from './RepairMaterialInfo';

/** What a broken building needs, and has got. */
export class RepairMaterials {
  static readonly none = (): RepairMaterialInfo[] =>
    BuildingConfig.RepairFriend.map(({ Id, Num }) => ({ Id, Now: 0, Num }));

  static short(list: readonly RepairMaterialInfo[]): RepairMaterialInfo[] {
    return list.filter(({ Now, Num }) => Now < Num);
  }

  /** Puts in all that the player has of what is missing; false when that is nothing. */
  static putIn(list: readonly RepairMaterialInfo[]): boolean {
    let isAny = false;
    for (const material of RepairMaterials.short(list)) {
      const held = PackageManager.GetPackageItemById(material.Id).Num;
      const count = Math.min(material.Num - material.Now, held);
      if (count <= 0) continue;
      PackageManager.UseItem([new ItemData(material.Id, count)]);
      material.Now += count;
      isAny = true;
    }
    return isAny;
  }

  /** A random part of what is missing, never nothing. */
  static gift(list: readonly RepairMaterialInfo[]): ItemData[] {
    const short = RepairMaterials.short(list);
    const most = (need: number) => (BuildingConfig.RepairRocketNum / 100) * need;
    const gift = short.map(({ Id, Num }) => new ItemData(Id, MathUtil.RandomInt(0, most(Num))));
    const kept = gift.filter(({ Num }) => Num > 0);
    if (kept.length > 0) return kept;
    return short.slice(0, 1).map(({ Id, Num }) => new ItemData(Id, MathUtil.RandomInt(1, Math.max(most(Num), 2))));
  }
}
