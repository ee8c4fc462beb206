import { CreatePageType } from './CreatePageType';

/** An entry of create mode's catalogue. A locked one with neither price comes as a gift alone. */
export interface CreateItemInfo {
  Id: number;
  Page: CreatePageType;
  ItemId: number;
  Lock: boolean;
  /** 50 less for each video that was watched towards it. */
  Gold?: number;
  /** Videos that unlock it. */
  AdNum?: number;
}

// biome-ignore format: a row a line
export const CreateItemTable: CreateItemInfo[] = [
  { Id: 1, Page: CreatePageType.Build, ItemId: 1201 /* 工作台 */, Lock: false },
  { Id: 2, Page: CreatePageType.Build, ItemId: 1202 /* 植物培养基 */, Lock: false },
  { Id: 3, Page: CreatePageType.Build, ItemId: 1203 /* 简易火炉 */, Lock: false },
  { Id: 4, Page: CreatePageType.Build, ItemId: 1204 /* 工具装配台 */, Lock: false },
  { Id: 5, Page: CreatePageType.Build, ItemId: 1205 /* 织布机 */, Lock: false },
  { Id: 6, Page: CreatePageType.Build, ItemId: 1206 /* 缝纫机 */, Lock: false },
  { Id: 7, Page: CreatePageType.Build, ItemId: 1207 /* 小型储物箱 */, Lock: false },
  { Id: 8, Page: CreatePageType.Build, ItemId: 1208 /* 机械装配台 */, Lock: false },
  { Id: 9, Page: CreatePageType.Build, ItemId: 1209 /* 无人深空探测器 */, Lock: false },
  { Id: 10, Page: CreatePageType.Build, ItemId: 1210 /* 生命维系舱 */, Lock: false },
  { Id: 11, Page: CreatePageType.Build, ItemId: 1211 /* 消化改良器 */, Lock: false },
  { Id: 12, Page: CreatePageType.Build, ItemId: 1231 /* 流星火箭 */, Lock: false },
  { Id: 13, Page: CreatePageType.Build, ItemId: 1213 /* 盆栽珍木 */, Lock: false },
  { Id: 14, Page: CreatePageType.Build, ItemId: 1214 /* 锯木台 */, Lock: false },
  { Id: 15, Page: CreatePageType.Build, ItemId: 1215 /* 石窑 */, Lock: false },
  { Id: 16, Page: CreatePageType.Build, ItemId: 1216 /* 冶炼炉 */, Lock: false },
  { Id: 17, Page: CreatePageType.Build, ItemId: 1217 /* 中型储物箱 */, Lock: false },
  { Id: 18, Page: CreatePageType.Build, ItemId: 1218 /* 高级材料加工台 */, Lock: false },
  { Id: 19, Page: CreatePageType.Build, ItemId: 1219 /* 化学工作台 */, Lock: false },
  { Id: 20, Page: CreatePageType.Build, ItemId: 1220 /* 精密车床 */, Lock: false },
  { Id: 21, Page: CreatePageType.Build, ItemId: 1221 /* 大型储物箱 */, Lock: false },
  { Id: 22, Page: CreatePageType.Build, ItemId: 1222 /* 发电机 */, Lock: false },
  { Id: 23, Page: CreatePageType.Build, ItemId: 1223 /* 自动小炮 */, Lock: false },
  { Id: 24, Page: CreatePageType.Build, ItemId: 1224 /* 感应地雷 */, Lock: true, Gold: 150, AdNum: 3 },
  { Id: 25, Page: CreatePageType.Build, ItemId: 1225 /* 重型火炮 */, Lock: true, Gold: 150, AdNum: 3 },
  { Id: 26, Page: CreatePageType.Build, ItemId: 1226 /* 烈焰陷阱 */, Lock: true, Gold: 150, AdNum: 3 },
  { Id: 27, Page: CreatePageType.Build, ItemId: 1227 /* 减速力场 */, Lock: true, Gold: 150, AdNum: 3 },
  { Id: 28, Page: CreatePageType.Build, ItemId: 1228 /* 能量护盾 */, Lock: true, Gold: 150, AdNum: 3 },
  { Id: 29, Page: CreatePageType.Build, ItemId: 1229 /* 护卫飞机 */, Lock: true },
  { Id: 30, Page: CreatePageType.Build, ItemId: 1601 /* 矿藏分拣机 */, Lock: true, Gold: 50, AdNum: 1 },
  { Id: 31, Page: CreatePageType.Build, ItemId: 1602 /* Selvane研究所 */, Lock: true, Gold: 50, AdNum: 1 },
  { Id: 32, Page: CreatePageType.Build, ItemId: 1232 /* 引力火炮 */, Lock: true, Gold: 50, AdNum: 1 },
  { Id: 33, Page: CreatePageType.Build, ItemId: 1006 /* 氧气图腾 */, Lock: true },
  { Id: 34, Page: CreatePageType.Weapon, ItemId: 2201 /* 星铜铲 */, Lock: false },
  { Id: 35, Page: CreatePageType.Weapon, ItemId: 2202 /* 星铜镐 */, Lock: false },
  { Id: 36, Page: CreatePageType.Weapon, ItemId: 2203 /* 星铜斧 */, Lock: false },
  { Id: 37, Page: CreatePageType.Weapon, ItemId: 2204 /* 星铜旋刃 */, Lock: false },
  { Id: 38, Page: CreatePageType.Weapon, ItemId: 2206 /* 精铜铲 */, Lock: false },
  { Id: 39, Page: CreatePageType.Weapon, ItemId: 2207 /* 精铜镐 */, Lock: false },
  { Id: 40, Page: CreatePageType.Weapon, ItemId: 2208 /* 精铜斧 */, Lock: false },
  { Id: 41, Page: CreatePageType.Weapon, ItemId: 2209 /* 精铜旋刃 */, Lock: false },
  { Id: 42, Page: CreatePageType.Weapon, ItemId: 2211 /* 辉银重剑 */, Lock: false },
  { Id: 44, Page: CreatePageType.Weapon, ItemId: 2213 /* 动力镐 */, Lock: true, Gold: 50, AdNum: 1 },
  { Id: 45, Page: CreatePageType.Weapon, ItemId: 2214 /* 动力斧 */, Lock: true, Gold: 50, AdNum: 1 },
  { Id: 47, Page: CreatePageType.Weapon, ItemId: 2216 /* 幻羽光剑 */, Lock: true, Gold: 20 },
  { Id: 48, Page: CreatePageType.Block, ItemId: 1101 /* Brenlo星石块 */, Lock: false },
  { Id: 49, Page: CreatePageType.Block, ItemId: 1111 /* 星球岩石砖 */, Lock: false },
  { Id: 50, Page: CreatePageType.Block, ItemId: 1117 /* 玻璃砖 */, Lock: false },
  { Id: 51, Page: CreatePageType.Block, ItemId: 1121 /* 强化砖块 */, Lock: false },
  { Id: 52, Page: CreatePageType.Block, ItemId: 1131 /* 堡垒砖块 */, Lock: false },
  { Id: 53, Page: CreatePageType.Block, ItemId: 1230 /* 光能方块 */, Lock: false },
  { Id: 54, Page: CreatePageType.Block, ItemId: 1301 /* 珍木桩 */, Lock: false },
  { Id: 55, Page: CreatePageType.Block, ItemId: 1303 /* 星铜矿 */, Lock: false },
  { Id: 56, Page: CreatePageType.Block, ItemId: 1304 /* 油页岩 */, Lock: false },
  { Id: 57, Page: CreatePageType.Block, ItemId: 1305 /* 沙堆 */, Lock: false },
  { Id: 58, Page: CreatePageType.Block, ItemId: 1306 /* 硅石矿 */, Lock: false },
  { Id: 59, Page: CreatePageType.Block, ItemId: 1307 /* 异星土堆 */, Lock: false },
  { Id: 60, Page: CreatePageType.Block, ItemId: 1308 /* 硝石矿 */, Lock: false },
  { Id: 61, Page: CreatePageType.Block, ItemId: 1309 /* 紫荧矿脉 */, Lock: false },
  { Id: 62, Page: CreatePageType.Block, ItemId: 1310 /* 蘑菇丛 */, Lock: false },
  { Id: 63, Page: CreatePageType.Block, ItemId: 1311 /* 荧光石矿 */, Lock: true, Gold: 50, AdNum: 1 },
  { Id: 64, Page: CreatePageType.Block, ItemId: 1312 /* 翠铜矿 */, Lock: true, Gold: 50, AdNum: 1 },
  { Id: 65, Page: CreatePageType.Block, ItemId: 1313 /* 星光孢子丛 */, Lock: true, Gold: 50, AdNum: 1 },
  { Id: 66, Page: CreatePageType.Block, ItemId: 1314 /* 赤焰石矿 */, Lock: true, Gold: 50, AdNum: 1 },
  { Id: 67, Page: CreatePageType.Block, ItemId: 1315 /* 辉银矿 */, Lock: true, Gold: 100, AdNum: 2 },
  { Id: 68, Page: CreatePageType.Block, ItemId: 1316 /* 龙血杉桩 */, Lock: true, Gold: 100, AdNum: 2 },
  { Id: 69, Page: CreatePageType.Block, ItemId: 1317 /* 幻羽石矿 */, Lock: true, Gold: 100, AdNum: 2 },
  { Id: 70, Page: CreatePageType.Block, ItemId: 1318 /* 粉金矿 */, Lock: true, Gold: 100, AdNum: 2 },
];
