import { item } from '../../../core/tables/items';
import type { GoodInfo } from '../../shop/GoodInfo';
import { GoodPayKind } from '../../shop/tables/GoodPayKind';
import { GoodQualityType } from '../../shop/tables/GoodQualityType';
import { SkinTable } from '../../skins/tables/SkinTable';

const { Coin, Item } = GoodPayKind;
const Quality = GoodQualityType.Purple;
const CRACKERS = { GName: '爆竹', Icon: 'subpkg/icon/93.png', Quality, Des: '一些爆竹，对付年兽非常有效' };
const DUMPLINGS = { GName: '新春饺子', Icon: 'subpkg/icon/96.png', Quality };

/** A skin's fragments, all at once. */
const skin = (id: number) => {
  const name = SkinTable.find(({ Id }) => Id === id)?.Name;
  return { GName: `${name}限定礼包`, Des: `新春限定皮肤-${name}`, Quality };
};

/** `Need` pays for an `Item` good, `Price` for a `Coin` good. */
// biome-ignore format: a row a line
export const ActivityGoodTable: GoodInfo[] = [
  { Id: 1, ...skin(201), Icon: 'subpkg/icon/98.png', GetType: Item, Price: 300, Goods: [item(8011, 30)], Need: item(2502, 300), Num: 1 },
  { Id: 2, ...skin(202), Icon: 'subpkg/icon/97.png', GetType: Item, Price: 300, Goods: [item(8012, 30)], Need: item(2502, 300), Num: 1 },
  { Id: 3, ...CRACKERS, GetType: Item, Price: 300, Goods: [item(2501, 3)], Need: item(2504, 35) },
  { Id: 4, ...CRACKERS, GetType: Coin, Price: 100, Goods: [item(2501, 4)], Need: item(2504, 50) },
  { Id: 5, ...DUMPLINGS, GetType: Item, Price: 300, Des: '新春饺子10个', Goods: [item(2503, 10)], Need: item(2504, 50), Num: 2 },
  { Id: 6, ...DUMPLINGS, GetType: Item, Price: 300, Des: '新春饺子5个', Goods: [item(2503, 5)], Need: item(2504, 35) },
  { Id: 7, ...DUMPLINGS, GetType: Coin, Price: 40, Des: '新春饺子2个', Goods: [item(2503, 2)], Need: item(2504, 50) },
  { Id: 8, GName: '新春福袋', Icon: 'subpkg/icon/94.png', GetType: Coin, Price: 50, Des: '新春福袋1个', Goods: [item(2502, 1)], Need: item(2504, 50), Num: 10, Quality },
  { Id: 9, GName: '新春窗花', Icon: 'subpkg/icon/95.png', GetType: Item, Price: 50, Des: '新春窗花2个', Goods: [item(2504, 2)], Need: item(2502, 1), Quality },
  { Id: 101, GName: '基础材料大礼包', Icon: 'subpkg/Activity/libao.png', GetType: Item, Price: 50, Des: '一些基础材料', Goods: [item(2004, 20), item(1101, 20)], Need: item(2504, 20), Quality },
  { Id: 102, GName: '能量方块', Icon: 'subpkg/icon/82.png', GetType: Item, Price: 50, Des: '包含能量方块的大礼包', Goods: [item(2034, 3)], Need: item(2504, 50), Quality },
  { Id: 103, GName: '紫荧矿', Icon: 'subpkg/icon/1178.png', GetType: Item, Price: 50, Des: '包含紫荧矿的大礼包', Goods: [item(2010, 3)], Need: item(2504, 100), Quality },
  { Id: 104, GName: '血钻', Icon: 'subpkg/icon/21.png', GetType: Item, Price: 50, Des: '包含血钻的大礼包', Goods: [item(2020, 3)], Need: item(2504, 200), Quality },
];
