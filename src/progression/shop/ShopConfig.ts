import type { ItemData } from '../../core/ItemData';
import type { GoodInfo } from './GoodInfo';
import { GoodPayKind } from './tables/GoodPayKind';
import { GoodTable } from './tables/GoodTable';
import { ShopTable } from './tables/ShopTable';
import type { ShopTabType } from './tables/ShopTabType';

export interface ShopTabInfo {
  GoodType: ShopTabType;
  TName: string;
  Icon: string;
  GoodIdList: readonly number[];
}

export class ShopConfig {
  static readonly ShopTable = ShopTable;
  static readonly GoodTable = GoodTable;

  static GetGoodInfoById(id: number): GoodInfo | null {
    const good = GoodTable.find((row) => row.Id === id);
    if (!good) console.error('没有这个商品=>', id);
    return good ?? null;
  }

  /** The first tab with a good that surely brings one of these things. */
  static tabThatSells(things: readonly ItemData[]): ShopTabInfo | undefined {
    const ids = new Set(things.map(({ Id }) => Id));
    const sells = (good: GoodInfo | null) =>
      good?.GetType !== GoodPayKind.RandomItem && good?.Goods.some(({ Id }) => ids.has(Id));
    return ShopTable.find(({ GoodIdList }) => GoodIdList.some((id) => sells(ShopConfig.GetGoodInfoById(id))));
  }
}
