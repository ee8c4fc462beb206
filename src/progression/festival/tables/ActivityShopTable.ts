import type { ShopTabInfo } from '../../shop/ShopConfig';
import { ShopTabType } from '../../shop/tables/ShopTabType';

// biome-ignore format: a row a line
export const ActivityShopTable: ShopTabInfo[] = [
  { GoodType: ShopTabType.Recommend, TName: '新春限定', Icon: 'subpkg/GameUI/ui_shangcheng_4.png', GoodIdList: [1, 2, 3, 4, 5, 6, 7, 8, 9] },
  { GoodType: ShopTabType.Weapon, TName: '资源材料', Icon: 'subpkg/GameUI/ui_shangcheng_5.png', GoodIdList: [101, 102, 103, 104] },
];
