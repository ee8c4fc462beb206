import type { ShopTabInfo } from '../ShopConfig';
import { ShopTabType } from './ShopTabType';

// biome-ignore format: a row a line
export const ShopTable: ShopTabInfo[] = [
  { GoodType: ShopTabType.Recommend, TName: '推荐', Icon: 'subpkg/GameUI/ui_shangcheng_4.png', GoodIdList: [1, 10, 12, 6] },
  { GoodType: ShopTabType.Weapon, TName: '武器', Icon: 'subpkg/GameUI/ui_shangcheng_5.png', GoodIdList: [5, 6, 12] },
  { GoodType: ShopTabType.Resources, TName: '探索', Icon: 'subpkg/GameUI/ui_shangcheng_6.png', GoodIdList: [3, 4, 7, 8, 9] },
  { GoodType: ShopTabType.Mount, TName: '免费', Icon: 'subpkg/GameUI/ui_shangcheng_4.png', GoodIdList: [1, 2, 10, 11, 13, 14] },
];
