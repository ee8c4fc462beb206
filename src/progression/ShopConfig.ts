/*
 * Keeps the shop's tables in one place and looks up a good by its `Id`.
 */
import type { GoodInfo } from './GoodInfo';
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

  /**
   * Gives the first row with this id; an unknown one is logged as an error and gives null.
   */
  static GetGoodInfoById(id: number): GoodInfo | null {
    const good = GoodTable.find((row) => row.Id === id);
    if (!good) console.error('没有这个商品=>', id);
    return good ?? null;
  }
}
