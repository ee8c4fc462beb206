import { MathUtil } from '../base/MathUtil';
import { ItemData } from '../core/ItemData';
import { PackageManager } from '../core/PackageManager';
import { BuildingConfig } from './BuildingConfig';
import type { RepairMaterialInfo } from './RepairMaterialInfo';

/** What a broken building wants, and has got so far. */
export class RepairMaterials {
  readonly list: RepairMaterialInfo[];

  /** Stored progress counts as long as the building still wants the same. */
  constructor(needs: readonly ItemData[], stored: readonly RepairMaterialInfo[] = []) {
    const isSame = needs.every(({ Id }, index) => stored[index]?.Id === Id);
    this.list = needs.map(({ Id, Num }, index) => ({ Id, Num, Now: isSame ? Math.min(stored[index].Now, Num) : 0 }));
  }

  private get missing(): RepairMaterialInfo[] {
    return this.list.filter(({ Now, Num }) => Now < Num);
  }

  get isComplete(): boolean {
    return this.missing.length === 0;
  }

  /** What the building has got. */
  get items(): ItemData[] {
    return this.list.filter(({ Now }) => Now > 0).map(({ Id, Now }) => new ItemData(Id, Now));
  }

  /** Takes what the player has of it. Answers whether that was anything. */
  PutIn(): boolean {
    const taken = this.missing.flatMap((material) => {
      const count = Math.min(material.Num - material.Now, PackageManager.GetPackageItemById(material.Id).Num);
      if (count <= 0) return [];
      material.Now += count;
      return new ItemData(material.Id, count);
    });
    PackageManager.UseItem(taken);
    return taken.length > 0;
  }

  /** A random part of what is missing, at least one thing. */
  drawGift(): ItemData[] {
    const { missing } = this;
    const most = (need: number) => (BuildingConfig.RepairRocketNum / 100) * need;
    const gift = missing
      .map(({ Id, Num }) => new ItemData(Id, MathUtil.RandomInt(0, most(Num))))
      .filter(({ Num }) => Num > 0);
    if (gift.length > 0 || missing.length === 0) return gift;
    const [{ Id, Num }] = missing;
    return [new ItemData(Id, Math.max(1, MathUtil.RandomInt(1, most(Num))))];
  }
}
