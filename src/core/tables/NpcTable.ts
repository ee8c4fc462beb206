import type { ItemData } from '../ItemData';
import { item } from './items';

/** A trade of the travelling merchant. */
export interface NpcOfferInfo {
  item: ItemData;
  /** The price; null is a video. */
  need: ItemData | null;
}

export interface NpcInfo {
  Id: number;
  Des: string;
  /** Seconds that it stays. */
  LiveTime: number;
  Icon: string;
  Item: NpcOfferInfo[];
}

const VIDEO = null;
const offer = (id: number, count: number, need: ItemData | null): NpcOfferInfo => ({ item: item(id, count), need });

/** Rows that stand twice in the table come up twice as often as the others. */
// biome-ignore format: an offer a line
const FREQUENT: NpcOfferInfo[] = [
  offer(2034, 1, item(2006, 30)),
  offer(2034, 1, item(9527, 40)),
  offer(2203, 1, item(2034, 1)),
  offer(2203, 1, item(2008, 6)),
  offer(2203, 1, item(9527, 20)),
  offer(2204, 1, item(2034, 1)),
  offer(2204, 1, item(2008, 12)),
  offer(2204, 1, item(9527, 40)),
  offer(2202, 1, item(2034, 1)),
  offer(2202, 1, item(2008, 6)),
  offer(2202, 1, item(9527, 20)),
  offer(2009, 20, item(9527, 100)),
  offer(2009, 10, item(2034, 2)),
  offer(2009, 5, VIDEO),
  offer(2010, 2, item(9527, 200)),
  offer(2010, 1, item(9527, 100)),
  offer(2014, 20, item(9527, 100)),
  offer(2014, 10, item(2034, 2)),
  offer(2014, 5, VIDEO),
  offer(2018, 20, item(9527, 100)),
  offer(2018, 10, item(2034, 2)),
  offer(2018, 5, VIDEO),
  offer(2301, 1, item(2034, 2)),
  offer(2301, 1, item(9527, 75)),
  offer(2302, 1, item(2034, 2)),
  offer(2302, 1, item(9527, 75)),
  offer(2303, 1, item(2034, 2)),
  offer(2303, 1, item(9527, 75)),
  offer(2304, 1, item(2034, 2)),
  offer(2304, 1, item(9527, 75)),
];

// biome-ignore format: an offer a line
const OFFERS: NpcOfferInfo[] = [
  offer(2034, 1, VIDEO),
  ...FREQUENT,
  offer(2034, 1, item(2008, 20)),
  ...FREQUENT,
  offer(3031, 1, VIDEO),
  offer(3032, 1, VIDEO),
  offer(3033, 1, VIDEO),
  offer(3034, 1, VIDEO),
  offer(3035, 1, VIDEO),
  offer(8009, 2, VIDEO),
  offer(8010, 2, VIDEO),
  offer(8009, 3, VIDEO),
  offer(8010, 3, VIDEO),
  offer(8009, 5, VIDEO),
  offer(8010, 5, VIDEO),
];

export const NpcTable: NpcInfo[] = [
  {
    Id: 1,
    Des: '要什么赶紧买了！ 老夫可没时间等你！',
    LiveTime: 300,
    Icon: 'subpkg/GameUI/ui_new_13.png',
    Item: OFFERS,
  },
];
