import { item } from '../../../core/tables/items';
import type { GoodInfo } from '../GoodInfo';
import { GoodPayKind } from './GoodPayKind';
import { GoodQualityType } from './GoodQualityType';

const Icon = 'subpkg/GameUI/ui_shangcheng_3.png';

// biome-ignore format: a row a line
export const GoodTable: GoodInfo[] = [
  { Id: 1, GName: '生存礼包', Icon, GetType: GoodPayKind.Coin, Price: 100, FreeCount: 5, CDTime: 10000, Goods: [item(2125, 5), item(2124, 5), item(2002, 5)], Quality: GoodQualityType.None, Des: '补充氧气与填饱肚子的最佳选择' },
  { Id: 2, GName: '种植材料包', Icon, GetType: GoodPayKind.Coin, Price: 100, FreeCount: 5, CDTime: 10000, Goods: [item(1202, 2), item(2029, 10), item(1213, 2), item(2007, 10)], Quality: GoodQualityType.Purple, Des: '自给自足种植番薯与氧气果' },
  { Id: 3, GName: '初级探索礼包', Icon, GetType: GoodPayKind.Coin, Price: 250, Goods: [item(2203, 1), item(2202, 1), item(2125, 5), item(2998, 1)], Quality: GoodQualityType.Gold, Des: '带好补给，探索迷人的太空遗迹！' },
  { Id: 4, GName: '中级探索礼包', Icon, GetType: GoodPayKind.Coin, Price: 350, Goods: [item(2208, 1), item(2207, 1), item(2125, 10), item(2998, 2)], Quality: GoodQualityType.Red, Des: '更好的补给，在太空探索中得心应手' },
  { Id: 5, GName: '近战武器包', Icon, GetType: GoodPayKind.Coin, Price: 350, Goods: [item(2209, 1), item(2211, 1)], Quality: GoodQualityType.Purple, Des: '全副武装，保护自己' },
  { Id: 6, GName: '远程武器包', Icon, GetType: GoodPayKind.Gold, Price: 450, Goods: [item(2212, 1), item(2215, 1)], Quality: GoodQualityType.Purple, Des: '再也不怕丢炸弹的小怪兽了' },
  { Id: 7, GName: '初级建筑包', Icon, GetType: GoodPayKind.Coin, Price: 500, Goods: [item(1111, 10), item(1207, 1), item(1203, 1), item(1202, 1)], Quality: GoodQualityType.Purple, Des: '建造属于自己的基地' },
  { Id: 8, GName: '中级建筑包', Icon, GetType: GoodPayKind.Gold, Price: 700, Goods: [item(1111, 15), item(1207, 2), item(1214, 1), item(1215, 1)], Quality: GoodQualityType.Purple, Des: '完备的基地设施，是探索太空的坚强后盾' },
  { Id: 9, GName: '高级建筑包', Icon, GetType: GoodPayKind.Gold, Price: 1000, Goods: [item(1121, 10), item(1222, 1), item(1218, 1), item(1219, 1)], Quality: GoodQualityType.Red, Des: '向更高级的科技，进发！' },
  { Id: 10, GName: '初级资源大礼包', Icon, GetType: GoodPayKind.Coin, Price: 200, FreeCount: 5, CDTime: 10000, Goods: [item(2001, 20), item(1101, 15), item(2004, 15), item(2006, 10)], Quality: GoodQualityType.None, Des: '资源不足时，雪中送炭' },
  { Id: 11, GName: '中级材料大礼包', Icon, GetType: GoodPayKind.Coin, Price: 300, FreeCount: 5, CDTime: 10000, Goods: [item(2102, 10), item(2106, 10), item(2110, 5), item(2140, 1)], Quality: GoodQualityType.Gold, Des: '资源不足时，雪中送炭' },
  { Id: 12, GName: '装备大礼包', Icon, GetType: GoodPayKind.Gold, Price: 600, Goods: [item(2306, 1), item(2307, 1), item(2308, 1), item(2309, 1)], Quality: GoodQualityType.Red, Des: '全副武装，保护自己' },
  { Id: 13, GName: '随机探索包', Icon, GetType: GoodPayKind.RandomItem, Price: 150, FreeCount: 5, CDTime: 30000, Goods: [item(2998, 1), item(2998, 2), item(2998, 3), item(2405, 1), item(2403, 1), item(2404, 1)], Quality: GoodQualityType.None, Des: '随机获得遗迹探索物资' },
  { Id: 14, GName: '随机物品', Icon, GetType: GoodPayKind.RandomItem, Price: 50, FreeCount: 3, CDTime: 300000, Goods: [item(2124, 4), item(2202, 1), item(2002, 5), item(2034, 1), item(1101, 15), item(2004, 15), item(2001, 10), item(2203, 1), item(2204, 1), item(2003, 20), item(2125, 5), item(1117, 3), item(2129, 2)], Quality: GoodQualityType.None, Des: '随机获得下列物品中的1种' },
];
