import type { ItemData } from '../../../core/ItemData';
import { items } from '../../../core/tables/items';

/** What a building is at one of its levels. Paths lead from its model to a part of it. */
export interface FriendWorkLevelInfo {
  Level: number;
  MeshPath: string;
  /** What moves. */
  AniPath: string;
  /** Where the friend sits or stands. */
  PlayerPoint: string;
  EffectPoint?: string;
  Icon: string;
  /** The most telling of its finds. */
  Range: number[];
  /** Price of the next level. */
  UpGrade: ItemData[] | null;
  /** Each find is one of these. */
  Item: ItemData[][];
}

/** A building that a friend works at. */
export interface FriendWorkInfo {
  Id: number;
  /** A level's model takes the place of the one below it, or is added to it. */
  HideLowLevelMesh: boolean;
  PlayerWorkClip: string;
  BuidlingIdleClip: string;
  BuidlingWorkClip: string;
  /** From find to find, in ms. */
  RandomTime: number;
  Range: string;
  /** How a line of the log begins. */
  Des: string[];
  Mesh: FriendWorkLevelInfo[];
}

const MINUTE = 60_000;
const finds = (...lists: [id: number, num: number][][]): ItemData[][] => lists.map((list) => items(...list));

// biome-ignore format: a level a row
export const FriendWorkTable: FriendWorkInfo[] = [
  {
    Id: 1601 /* 矿藏分拣机 */, HideLowLevelMesh: true, PlayerWorkClip: 'Operation', BuidlingIdleClip: 'Stand1', BuidlingWorkClip: 'Stand2', RandomTime: 15 * MINUTE,
    Range: '       星铜石制成的牢固机械臂，可以快速分拣、切割各种矿石从中筛选出稀有矿藏\n       可以获得：【能量方块】【紫荧矿】【铁锭】等稀有材料',
    Des: ['在操作机械爪时', '在操作激光进行切割时', '在操作电钻钻孔时', '在启动分拣台自动工作程序时', '在清理工作废渣时', '在挑选优质矿石时'],
    Mesh: [
      { Level: 1, MeshPath: 'Jixietai_01', AniPath: 'Jixietai_01', PlayerPoint: 'Point', Icon: 'subpkg/icon/89.png', Range: [2034, 2010, 2129], UpGrade: items([2152, 6], [2138, 4], [2034, 12], [2010, 4]),
        Item: finds([[2034, 1]], [[2010, 1]], [[2008, 4]], [[2002, 4]], [[2002, 7]], [[2008, 6]], [[2129, 1]], [[2010, 2]], [[2034, 2]], [[2002, 2]]) },
      { Level: 2, MeshPath: 'Jixietai_02', AniPath: 'Jixietai_02', PlayerPoint: 'Point', Icon: 'subpkg/icon/89.png', Range: [2017, 2150, 1111], UpGrade: items([2139, 6], [2137, 4], [2010, 12], [2130, 4]),
        Item: finds([[2034, 2]], [[2017, 2]], [[1111, 3]], [[2150, 1]], [[2129, 2]], [[2129, 1]], [[2010, 2]], [[2010, 3]], [[2034, 3]], [[2002, 4]], [[2002, 7]], [[2150, 2]]) },
      { Level: 3, MeshPath: 'Jixietai_03', AniPath: 'Jixietai_03', PlayerPoint: 'Point', Icon: 'subpkg/icon/89.png', Range: [1121, 2020], UpGrade: null,
        Item: finds([[2020, 1]], [[2017, 3]], [[2010, 3]], [[1121, 2]], [[2002, 7]], [[2002, 7]], [[2129, 2]], [[2129, 2]], [[2010, 3]], [[1121, 2]], [[2150, 2]], [[2150, 2]], [[2017, 4]], [[2034, 2]], [[2034, 3]], [[2034, 2]], [[2034, 3]]) },
    ],
  },
  {
    Id: 1602 /* Selvane研究所 */, HideLowLevelMesh: false, PlayerWorkClip: 'Operation', BuidlingIdleClip: 'Stand', BuidlingWorkClip: 'Stand', RandomTime: 10 * MINUTE,
    Range: '       简易的小型研究所，可以通过对各种材料的研究获得各种新型材料\n       可以获得：【硝石】【硅石】【聚酯纤维】【空罐】等资源',
    Des: ['在研究药品时', '在操作星球模型时', '在调制新配方时', '在整理实验记录时', '在查找重要记录时', '在整理收捡工具时'],
    Mesh: [
      { Level: 1, MeshPath: 'Gongzuotai/touyingzhuangzhi', AniPath: 'Gongzuotai', PlayerPoint: 'Point', Icon: 'subpkg/icon/91.png', Range: [2022, 2025, 2019], UpGrade: items([2142, 4], [2150, 4], [2146, 8], [2034, 12]),
        Item: finds([[2028, 1]], [[2019, 1]], [[2022, 1]], [[2025, 2]], [[2025, 3]], [[2019, 2]], [[2019, 3]], [[2028, 2]], [[2025, 1]], [[2022, 2]], [[2022, 3]], [[2013, 1]], [[2013, 2]], [[2122, 2]], [[2122, 3]], [[2122, 4]], [[2122, 5]], [[2119, 1]], [[2119, 2]], [[2119, 3]]) },
      { Level: 2, MeshPath: 'Gongzuotai/Gongzhuojian/tukongban', AniPath: 'Gongzuotai', PlayerPoint: 'Point', Icon: 'subpkg/icon/91.png', Range: [2023, 2026, 2120], UpGrade: items([2143, 4], [2134, 4], [2132, 8], [2010, 12]),
        Item: finds([[2023, 1]], [[2022, 2]], [[2026, 2]], [[2025, 4]], [[2019, 2]], [[2019, 4]], [[2022, 3]], [[2013, 2]], [[2013, 2]], [[2120, 2]], [[2120, 3]], [[2122, 4]], [[2122, 6]], [[2119, 2]], [[2119, 3]], [[2119, 4]], [[2028, 2]], [[2028, 3]], [[2025, 2]], [[2026, 3]], [[2026, 4]]) },
      { Level: 3, MeshPath: 'Gongzuotai/Gongzhuojian/jiazi', AniPath: 'Gongzuotai', PlayerPoint: 'Point', Icon: 'subpkg/icon/91.png', Range: [2149, 2121], UpGrade: null,
        Item: finds([[2149, 2]], [[2026, 6]], [[2023, 2]], [[2025, 4]], [[2019, 6]], [[2019, 4]], [[2023, 1]], [[2022, 6]], [[2022, 4]], [[2013, 4]], [[2013, 2]], [[2120, 2]], [[2120, 3]], [[2121, 2]], [[2121, 3]], [[2119, 6]], [[2119, 3]], [[2119, 4]], [[2026, 3]], [[2026, 4]], [[2149, 1]], [[2028, 4]], [[2028, 3]], [[2025, 6]]) },
    ],
  },
  {
    Id: 1603 /* 陆基引力炮 */, HideLowLevelMesh: true, PlayerWorkClip: 'Sit', BuidlingIdleClip: 'Stand1', BuidlingWorkClip: 'Stand2', RandomTime: 5 * MINUTE,
    Range: '       利用亮恒4星黑科技制作的引力炮，放置在陆地上可以大范围的牵引抓取太空中的各种物资\n       可以获得各种基础材料，升级后收获更珍贵',
    Des: ['在驾驶引力炮时', '在检查引力炮驱动动力时', '在驾驶间隙吃东西时', '在为引力炮清洗外壳时', '在整理今天的收获时', '在瞄准射击时'],
    Mesh: [
      { Level: 1, MeshPath: 'Pao1', AniPath: 'Pao1', PlayerPoint: 'Pao1/Paotai/Bone023/Bone022/Point', EffectPoint: 'Pao1/Bone026', Icon: 'subpkg/icon/90.png', Range: [2004, 1101, 2006], UpGrade: items([2163, 4], [2144, 4], [2034, 12]),
        Item: finds([[9527, 5]], [[2003, 6]], [[1101, 2]], [[2004, 2]], [[2004, 3]], [[2004, 5]], [[2004, 1], [2003, 3]], [[2004, 2], [2001, 2]], [[2006, 1]], [[2006, 2]], [[2006, 3]], [[2008, 1]], [[2029, 3]], [[2007, 1]], [[2001, 4]], [[1101, 3]], [[1101, 5]], [[1101, 1], [2003, 3]], [[1101, 2], [2001, 2]]) },
      { Level: 2, MeshPath: 'Pao2', AniPath: 'Pao1', PlayerPoint: 'Pao2/Paotai/Bone023/Bone022/Point', EffectPoint: 'Pao2/Bone026', Icon: 'subpkg/icon/90.png', Range: [2034, 2010, 2129], UpGrade: items([2164, 4], [2145, 4], [2010, 12]),
        Item: finds([[2034, 2]], [[2034, 3]], [[2002, 4]], [[2002, 7]], [[2017, 2]], [[2129, 2]], [[2129, 1]], [[2010, 2]], [[2010, 3]], [[1111, 3]], [[2150, 1]], [[2150, 2]]) },
      { Level: 3, MeshPath: 'Pao3', AniPath: 'Pao3', PlayerPoint: 'Pao3/Paotai/Bone023/Bone022/Point', EffectPoint: 'Pao3/Bone026', Icon: 'subpkg/icon/90.png', Range: [1121, 2020], UpGrade: null,
        Item: finds([[2034, 2]], [[2034, 3]], [[2034, 2]], [[2034, 3]], [[2002, 7]], [[2002, 7]], [[2129, 2]], [[2129, 2]], [[2010, 3]], [[2010, 3]], [[1121, 2]], [[1121, 2]], [[2150, 2]], [[2150, 2]], [[2017, 4]], [[2017, 3]], [[2020, 1]]) },
    ],
  },
];
