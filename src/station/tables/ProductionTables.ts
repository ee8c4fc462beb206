/*
 * Holds, building by building, the recipes, upgrade prices and times of the station's production,
 * and gives each building the name and icon of the item with the same id. The rows are written by
 * hand without those two fields, and the array at the end joins them to the item table as the
 * module loads. So the item table has to be filled before this module runs, and an import circle
 * between the two would break the join. The order of the rows carries over to the exported array,
 * and nothing is computed again later.
 */
import type { ItemData } from '../../core/ItemData';
import { ItemTable } from '../../core/tables/ItemTable';
import { items } from '../../core/tables/items';

/** Something that a production building makes. */
export interface ProductionItemInfo {
  /** The item that stands for the recipe on the screen. */
  Id: number;
  /** Level that the building must have. */
  RequireLv: number;
  /**
   * What one run of the recipe takes, built by items() from pairs of item id and amount. The
   * inputs are often products of other recipes, so a changed price travels up the chain: 2101
   * takes 2 of 2004, and 2102 takes 2 of 2101 and 2 of 2009, which makes 4 of 2004 for one 2102. A
   * recipe may also take its own product: 2122 uses 1 of 2122 with 4 of 2003 and yields 5, a gain
   * of 4, so a player with none can't start it. Where nothing is needed the list is empty, not
   * absent, as in the rows of 1209.
   */
  RequireItems: ItemData[];
  /** What it yields; for the rocket, where it flies. */
  ProductId: number;
  /**
   * How many of ProductId one run yields. Several recipes can make the same thing at different
   * rates, which is why Id and ProductId are separate. In building 1201, recipe 2002 turns 2 of
   * 2001 into 1 of 2002 in 20 seconds, 2098 turns 8 into 5 in 40, and 2099 turns 14 into 10 in 60.
   * That is 2, 1.6 and 1.4 of 2001 for each piece, so the recipes of higher levels are cheaper as
   * well as faster. A search by ProductId 2002 meets all three, while Id tells them apart.
   */
  ProductNum: number;
  /** Seconds, before the building's speed-up. */
  ProductTime: number;
}

/** A kind of building that makes things, is upgraded or launched. */
export interface ProductionInfo {
  /**
   * The building's id as an item, and the key by which its name and icon are found, so a new row
   * needs an item with the same id. It occurs once among the rows, but they don't run in numeric
   * order and have gaps: 1209 comes first, 1212 last, and there is no 1207 or 1217. Find a
   * building by this id, never by its place in the array. It is also needed to tell recipes apart,
   * since 9002 to 9008 stand both in 1209 and in 1212 with different inputs and times.
   */
  Id: number;
  /**
   * Copied from the item table, so a building is renamed there and not here. The type of the rows
   * omits this field, and the compiler rejects a row that writes it, which keeps the name from
   * being stated in two places. The Chinese remark after each Id in the rows is only a help to the
   * reader and reaches no screen. As the copy is made once at load, a later change to the item's
   * name doesn't show up here. It is empty if no item has the building's id.
   */
  Name: string;
  /**
   * Comes from the item table in the same way as the name and under the same conditions. It isn't
   * the picture in NameImg: that one is written in the row as a full path and can be changed for
   * one building here, while a change of this icon is made at the item and shows wherever the
   * item's own icon is used.
   */
  Icon: string;
  /** Title picture of its screen. */
  NameImg: string;
  /**
   * Text for the player, written in the row itself, unlike the name. Nothing ties it to the
   * numbers beside it, so the two have to be kept in step by hand: the texts of 1218, 1219 and
   * 1220 say that the building needs electricity, which must agree with NeedPower. The opposite
   * doesn't hold, as 1211 and 1212 need power and their texts don't mention it. The rocket's text
   * begins with four spaces that are part of the string, so trimming it changes what is shown.
   */
  Des: string;
  /**
   * One number for the building at every level, unlike the lists below, so an upgrade can't change
   * it through this table. It is independent of the number of recipes: 1202 has 1 slot and five
   * recipes, while 1213 has 4 slots and a single recipe. Buildings without recipes carry a value
   * too, 1 for 1210 and 2 for 1211, because the field isn't optional.
   */
  SlotNum: number;
  /** Works only while a generator runs. */
  NeedPower: boolean;
  /** Player level needed for the upgrade from each level; 99 ends the upgrades. */
  NeedPlayerLevelList: number[];
  /** Seconds, from level 1. */
  RepairTime: number[];
  /** Price of the upgrade from each level, from level 0. */
  UpgrateRequireItems: ItemData[][];
  /**
   * Recipes in rising order of RequireLv, a habit that each row keeps, so those open at a level
   * stand together at the front. Building 1201 offers its first five at level 1, nine at level 2
   * and all ten at level 3. No RequireLv may exceed the level at which the upgrades end: with [0,
   * 1, 1, 99] the 99 is at index 3, so level 3 is the last, and in 1213 with [0, 99] it is level
   * 1. A recipe above that could never be reached. The list is empty for 1210 and 1211, whose
   * texts promise a higher limit for the player instead of goods.
   */
  Items: ProductionItemInfo[];
}

// biome-ignore format: a recipe a line
const ROWS: Omit<ProductionInfo, 'Name' | 'Icon'>[] = [
  {
    Id: 1209, // 无人深空探测器
    NameImg: 'subpkg/GameUI/make_ui_13.png',
    Des: '探索太空',
    SlotNum: 2,
    NeedPower: false,
    NeedPlayerLevelList: [1, 2],
    RepairTime: [10, 20, 30, 40, 50, 60],
    UpgrateRequireItems: [
      [],
      items([2004, 10], [2003, 10]),
      items([2004, 10], [2003, 10]),
      items([2004, 10], [2003, 10]),
      items([2004, 10], [2003, 10]),
      items([2004, 10], [2003, 10]),
    ],
    Items: [
      { Id: 9001, RequireLv: 1, RequireItems: [], ProductId: 9001, ProductNum: 1, ProductTime: 0 },
      { Id: 9002, RequireLv: 1, RequireItems: [], ProductId: 9002, ProductNum: 1, ProductTime: 600000 },
      { Id: 9003, RequireLv: 1, RequireItems: [], ProductId: 9003, ProductNum: 1, ProductTime: 1200000 },
      { Id: 9004, RequireLv: 1, RequireItems: [], ProductId: 9004, ProductNum: 1, ProductTime: 3600000 },
      { Id: 9005, RequireLv: 1, RequireItems: [], ProductId: 9005, ProductNum: 1, ProductTime: 7200000 },
      { Id: 9006, RequireLv: 1, RequireItems: [], ProductId: 9006, ProductNum: 1, ProductTime: 9000000 },
      { Id: 9007, RequireLv: 1, RequireItems: [], ProductId: 9007, ProductNum: 1, ProductTime: 12600000 },
      { Id: 9008, RequireLv: 1, RequireItems: [], ProductId: 9008, ProductNum: 1, ProductTime: 18000000 },
    ],
  },
  {
    Id: 1210, // 生命维系舱
    NameImg: 'subpkg/GameUI/make_ui_12.png',
    Des: '增加玩家生命上限',
    SlotNum: 1,
    NeedPower: false,
    NeedPlayerLevelList: [0, 1, 2, 3, 4, 5],
    RepairTime: [10, 20, 30, 40, 50, 60],
    UpgrateRequireItems: [
      [],
      items([2106, 3], [2129, 3], [2034, 2]),
      items([2107, 4], [2110, 6], [2153, 1], [2010, 2]),
      items([2108, 5], [2112, 4], [2117, 2], [2020, 2]),
      items([2160, 5], [2111, 5], [2144, 4], [2012, 2]),
    ],
    Items: [],
  },
  {
    Id: 1211, // 消化改良器
    NameImg: 'subpkg/GameUI/make_ui_15.png',
    Des: '提升玩家饱食度上限',
    SlotNum: 2,
    NeedPower: true,
    NeedPlayerLevelList: [1, 2],
    RepairTime: [10, 20, 30, 40, 50, 60],
    UpgrateRequireItems: [
      [],
      items([2102, 3], [2129, 3], [2034, 2]),
      items([2103, 4], [2110, 6], [2153, 1], [2010, 2]),
      items([2104, 5], [2112, 4], [2117, 2], [2020, 2]),
      items([2131, 5], [2111, 5], [2143, 4], [2012, 2]),
    ],
    Items: [],
  },
  {
    Id: 1201, // 工作台
    NameImg: 'subpkg/GameUI/make_ui_6.png',
    Des: '基础的简易工作平台，可以制造星启石',
    SlotNum: 4,
    NeedPower: false,
    NeedPlayerLevelList: [0, 1, 1, 99],
    RepairTime: [120, 210, 300, 99999],
    UpgrateRequireItems: [
      [],
      items([2101, 5], [2105, 5], [2034, 2]),
      items([2102, 5], [2106, 5], [2129, 3]),
      [],
    ],
    Items: [
      { Id: 2002, RequireLv: 1, RequireItems: items([2001, 2]), ProductId: 2002, ProductNum: 1, ProductTime: 20 },
      { Id: 2101, RequireLv: 1, RequireItems: items([2004, 2]), ProductId: 2101, ProductNum: 1, ProductTime: 20 },
      { Id: 2003, RequireLv: 1, RequireItems: items([2004, 1], [1101, 1]), ProductId: 2003, ProductNum: 4, ProductTime: 15 },
      { Id: 2203, RequireLv: 1, RequireItems: items([2004, 3], [1101, 2], [2006, 2]), ProductId: 2203, ProductNum: 1, ProductTime: 30 },
      { Id: 2126, RequireLv: 1, RequireItems: items([2004, 12], [1101, 12], [2002, 4]), ProductId: 2126, ProductNum: 1, ProductTime: 20 },
      { Id: 2102, RequireLv: 2, RequireItems: items([2101, 2], [2009, 2]), ProductId: 2102, ProductNum: 1, ProductTime: 40 },
      { Id: 2202, RequireLv: 2, RequireItems: items([2101, 4], [2109, 4], [2114, 2]), ProductId: 2202, ProductNum: 1, ProductTime: 90 },
      { Id: 2098, RequireLv: 2, RequireItems: items([2001, 8]), ProductId: 2002, ProductNum: 5, ProductTime: 40 },
      { Id: 2013, RequireLv: 2, RequireItems: items([1117, 1], [2129, 1], [2115, 1]), ProductId: 2013, ProductNum: 1, ProductTime: 60 },
      { Id: 2099, RequireLv: 3, RequireItems: items([2001, 14]), ProductId: 2002, ProductNum: 10, ProductTime: 60 },
    ],
  },
  {
    Id: 1202, // 植物培养基
    NameImg: 'subpkg/GameUI/make_ui_16.png',
    Des: '简易盆栽，可以种植各种植物',
    SlotNum: 1,
    NeedPower: false,
    NeedPlayerLevelList: [0, 1, 1, 99],
    RepairTime: [120, 210, 300, 99999],
    UpgrateRequireItems: [
      [],
      items([2105, 3], [2008, 6], [2003, 4]),
      items([2106, 10], [2101, 5], [2017, 2]),
      [],
    ],
    Items: [
      { Id: 2119, RequireLv: 1, RequireItems: items([2003, 2], [2029, 1]), ProductId: 2119, ProductNum: 2, ProductTime: 30 },
      { Id: 2122, RequireLv: 1, RequireItems: items([2003, 4], [2122, 1]), ProductId: 2122, ProductNum: 5, ProductTime: 15 },
      { Id: 2120, RequireLv: 2, RequireItems: items([2003, 3], [2030, 1]), ProductId: 2120, ProductNum: 2, ProductTime: 30 },
      { Id: 2121, RequireLv: 2, RequireItems: items([2003, 4], [2031, 1]), ProductId: 2121, ProductNum: 2, ProductTime: 30 },
      { Id: 2123, RequireLv: 3, RequireItems: items([2003, 6], [2033, 1]), ProductId: 2123, ProductNum: 2, ProductTime: 30 },
    ],
  },
  {
    Id: 1203, // 简易火炉
    NameImg: 'subpkg/GameUI/make_ui_17.png',
    Des: '低温火炉，可以熔炼一些基础的金属',
    SlotNum: 4,
    NeedPower: false,
    NeedPlayerLevelList: [0, 1, 1, 99],
    RepairTime: [120, 210, 300, 99999],
    UpgrateRequireItems: [
      [],
      items([2105, 5], [2109, 5], [2034, 2]),
      items([2106, 5], [2110, 10], [2142, 2], [2010, 2]),
      [],
    ],
    Items: [
      { Id: 2105, RequireLv: 1, RequireItems: items([2004, 1], [1101, 2]), ProductId: 2105, ProductNum: 1, ProductTime: 20 },
      { Id: 2109, RequireLv: 1, RequireItems: items([2004, 1], [2006, 2]), ProductId: 2109, ProductNum: 1, ProductTime: 20 },
      { Id: 2113, RequireLv: 1, RequireItems: items([2004, 2], [2003, 2]), ProductId: 2113, ProductNum: 1, ProductTime: 20 },
      { Id: 2124, RequireLv: 1, RequireItems: items([2119, 1], [2004, 2]), ProductId: 2124, ProductNum: 1, ProductTime: 30 },
      { Id: 2106, RequireLv: 2, RequireItems: items([2105, 2], [2018, 2]), ProductId: 2106, ProductNum: 1, ProductTime: 60 },
      { Id: 2129, RequireLv: 2, RequireItems: items([2008, 4], [2004, 1], [2125, 1]), ProductId: 2129, ProductNum: 1, ProductTime: 240 },
      { Id: 2166, RequireLv: 2, RequireItems: items([2025, 1], [2113, 2], [2003, 3]), ProductId: 2166, ProductNum: 1, ProductTime: 360 },
      { Id: 1117, RequireLv: 2, RequireItems: items([2028, 2], [2113, 2]), ProductId: 1117, ProductNum: 1, ProductTime: 180 },
      { Id: 2140, RequireLv: 3, RequireItems: items([2026, 2], [2113, 3], [2013, 1]), ProductId: 2140, ProductNum: 1, ProductTime: 300 },
    ],
  },
  {
    Id: 1204, // 工具装配台
    NameImg: 'subpkg/GameUI/make_ui_18.png',
    Des: '工具装配台，可以制作各种基础装备',
    SlotNum: 4,
    NeedPower: false,
    NeedPlayerLevelList: [0, 1, 1, 99],
    RepairTime: [180, 300, 480, 99999],
    UpgrateRequireItems: [
      [],
      items([2102, 2], [2109, 4], [1117, 4]),
      items([2144, 2], [2111, 2], [2153, 4], [2152, 4]),
      [],
    ],
    Items: [
      { Id: 2114, RequireLv: 1, RequireItems: items([2003, 2], [1101, 4]), ProductId: 2114, ProductNum: 1, ProductTime: 60 },
      { Id: 2115, RequireLv: 1, RequireItems: items([2003, 1], [2004, 1], [1101, 2]), ProductId: 2115, ProductNum: 1, ProductTime: 60 },
      { Id: 2201, RequireLv: 1, RequireItems: items([2101, 2], [2109, 2], [2114, 1]), ProductId: 2201, ProductNum: 1, ProductTime: 100 },
      { Id: 2116, RequireLv: 2, RequireItems: items([2004, 2], [2129, 1], [2109, 3]), ProductId: 2116, ProductNum: 1, ProductTime: 300 },
      { Id: 2204, RequireLv: 2, RequireItems: items([2101, 3], [2109, 3], [2114, 2]), ProductId: 2204, ProductNum: 1, ProductTime: 600 },
      { Id: 2212, RequireLv: 2, RequireItems: items([2109, 4], [2101, 4], [2166, 2]), ProductId: 2212, ProductNum: 1, ProductTime: 300 },
      { Id: 2220, RequireLv: 2, RequireItems: items([2109, 1], [2166, 1]), ProductId: 2220, ProductNum: 1, ProductTime: 60 },
      { Id: 2135, RequireLv: 3, RequireItems: items([2110, 2], [2019, 1]), ProductId: 2135, ProductNum: 1, ProductTime: 180 },
      { Id: 2117, RequireLv: 3, RequireItems: items([2103, 1], [2016, 1], [2114, 1]), ProductId: 2117, ProductNum: 1, ProductTime: 180 },
      { Id: 2165, RequireLv: 3, RequireItems: items([2120, 1], [2121, 1], [2115, 1]), ProductId: 2165, ProductNum: 1, ProductTime: 100 },
    ],
  },
  {
    Id: 1205, // 织布机
    NameImg: 'subpkg/GameUI/make_ui_19.png',
    Des: '简易的织布机，可以织造基础布料',
    SlotNum: 4,
    NeedPower: false,
    NeedPlayerLevelList: [0, 1, 1, 99],
    RepairTime: [180, 300, 480, 99999],
    UpgrateRequireItems: [
      [],
      items([2101, 6], [2110, 3], [2009, 6]),
      items([2164, 4], [2154, 2], [2160, 1], [2012, 2]),
      [],
    ],
    Items: [
      { Id: 2118, RequireLv: 1, RequireItems: items([2004, 2], [2003, 2]), ProductId: 2118, ProductNum: 1, ProductTime: 60 },
      { Id: 2157, RequireLv: 1, RequireItems: items([2118, 1], [2002, 1]), ProductId: 2157, ProductNum: 2, ProductTime: 60 },
      { Id: 2142, RequireLv: 2, RequireItems: items([2118, 4], [2022, 1], [2009, 1]), ProductId: 2142, ProductNum: 1, ProductTime: 180 },
      { Id: 2143, RequireLv: 3, RequireItems: items([2142, 1], [2023, 1]), ProductId: 2143, ProductNum: 1, ProductTime: 300 },
      { Id: 2158, RequireLv: 3, RequireItems: items([2142, 1], [2165, 1], [2002, 2]), ProductId: 2158, ProductNum: 2, ProductTime: 180 },
    ],
  },
  {
    Id: 1206, // 缝纫机
    NameImg: 'subpkg/GameUI/make_ui_20.png',
    Des: '可以缝制各种布料，制作装备',
    SlotNum: 4,
    NeedPower: false,
    NeedPlayerLevelList: [0, 1, 1, 99],
    RepairTime: [180, 300, 480, 99999],
    UpgrateRequireItems: [
      [],
      items([2102, 4], [2116, 2], [2129, 3]),
      items([2164, 4], [2153, 2], [2152, 4], [2020, 2]),
      [],
    ],
    Items: [
      { Id: 2302, RequireLv: 1, RequireItems: items([2118, 5], [2101, 4], [2109, 2]), ProductId: 2302, ProductNum: 1, ProductTime: 300 },
      { Id: 2303, RequireLv: 1, RequireItems: items([2118, 4], [2101, 3], [2109, 1]), ProductId: 2303, ProductNum: 1, ProductTime: 300 },
      { Id: 2301, RequireLv: 2, RequireItems: items([2118, 3], [2101, 2], [2109, 1]), ProductId: 2301, ProductNum: 1, ProductTime: 300 },
      { Id: 2304, RequireLv: 2, RequireItems: items([2118, 2], [2109, 1], [2109, 3]), ProductId: 2304, ProductNum: 1, ProductTime: 300 },
      { Id: 2306, RequireLv: 2, RequireItems: items([2142, 2], [2131, 3], [2027, 8]), ProductId: 2306, ProductNum: 1, ProductTime: 1200 },
      { Id: 2307, RequireLv: 3, RequireItems: items([2142, 4], [2131, 2], [2150, 2], [2162, 4]), ProductId: 2307, ProductNum: 1, ProductTime: 1200 },
      { Id: 2308, RequireLv: 3, RequireItems: items([2142, 4], [2131, 2], [2117, 2], [2162, 4]), ProductId: 2308, ProductNum: 1, ProductTime: 1200 },
      { Id: 2309, RequireLv: 3, RequireItems: items([2142, 2], [2131, 3], [2009, 5]), ProductId: 2309, ProductNum: 1, ProductTime: 1200 },
    ],
  },
  {
    Id: 1208, // 机械装配台
    NameImg: 'subpkg/GameUI/make_ui_21.png',
    Des: '大型机械的装配平台，可以制造各种精密设备',
    SlotNum: 4,
    NeedPower: false,
    NeedPlayerLevelList: [0, 1, 1, 99],
    RepairTime: [240, 480, 900, 99999],
    UpgrateRequireItems: [
      [],
      items([2153, 5], [2163, 5], [2152, 5]),
      items([2154, 3], [2151, 4], [2164, 3], [2020, 4]),
      [],
    ],
    Items: [
      { Id: 2206, RequireLv: 1, RequireItems: items([2150, 2], [2110, 4], [2102, 3]), ProductId: 2206, ProductNum: 1, ProductTime: 1500 },
      { Id: 2208, RequireLv: 1, RequireItems: items([2150, 3], [2110, 4], [2163, 4]), ProductId: 2208, ProductNum: 1, ProductTime: 1500 },
      { Id: 2136, RequireLv: 1, RequireItems: items([2006, 4], [2101, 1], [1101, 4]), ProductId: 2136, ProductNum: 1, ProductTime: 900 },
      { Id: 2127, RequireLv: 1, RequireItems: items([2110, 10], [2102, 15], [2018, 8], [2153, 6]), ProductId: 2127, ProductNum: 1, ProductTime: 5 },
      { Id: 2207, RequireLv: 2, RequireItems: items([2150, 3], [2144, 5], [2163, 6], [2014, 2]), ProductId: 2207, ProductNum: 1, ProductTime: 1500 },
      { Id: 2209, RequireLv: 2, RequireItems: items([2150, 5], [2144, 5], [2103, 4], [2014, 4]), ProductId: 2209, ProductNum: 1, ProductTime: 1500 },
      { Id: 2215, RequireLv: 2, RequireItems: items([2166, 4], [2110, 4], [2129, 4], [2010, 1]), ProductId: 2215, ProductNum: 1, ProductTime: 1800 },
      { Id: 2222, RequireLv: 3, RequireItems: items([2144, 1], [2146, 1], [2132, 1]), ProductId: 2222, ProductNum: 1, ProductTime: 90 },
      { Id: 2211, RequireLv: 3, RequireItems: items([2151, 2], [2144, 6], [2164, 2], [2015, 6]), ProductId: 2211, ProductNum: 1, ProductTime: 1500 },
      { Id: 2137, RequireLv: 3, RequireItems: items([2019, 4], [1117, 2]), ProductId: 2137, ProductNum: 1, ProductTime: 180 },
    ],
  },
  {
    Id: 1213, // 盆栽珍木
    NameImg: 'subpkg/GameUI/make_ui_22.png',
    Des: '装在花盆里的小小珍木，一样可以种植氧气果哟！',
    SlotNum: 4,
    NeedPower: false,
    NeedPlayerLevelList: [0, 99],
    RepairTime: [120, 99999],
    UpgrateRequireItems: [
      [],
      [],
    ],
    Items: [
      { Id: 2125, RequireLv: 1, RequireItems: items([2007, 1], [2003, 4]), ProductId: 2125, ProductNum: 1, ProductTime: 180 },
    ],
  },
  {
    Id: 1214, // 锯木台
    NameImg: 'subpkg/GameUI/make_ui_23.png',
    Des: '精心设计的巨大圆锯可以切割一切木材，在这里可以加工各种高级木料',
    SlotNum: 4,
    NeedPower: false,
    NeedPlayerLevelList: [0, 1, 1, 99],
    RepairTime: [240, 480, 900, 99999],
    UpgrateRequireItems: [
      [],
      items([2103, 2], [2152, 12], [2020, 2]),
      items([2131, 4], [2164, 4], [2154, 2], [2012, 2]),
      [],
    ],
    Items: [
      { Id: 2103, RequireLv: 1, RequireItems: items([2102, 2], [2027, 4], [2152, 1]), ProductId: 2103, ProductNum: 1, ProductTime: 120 },
      { Id: 2163, RequireLv: 1, RequireItems: items([2102, 2], [2152, 2], [2022, 1]), ProductId: 2163, ProductNum: 1, ProductTime: 180 },
      { Id: 2164, RequireLv: 2, RequireItems: items([2103, 2], [2152, 1], [2019, 2]), ProductId: 2164, ProductNum: 1, ProductTime: 210 },
      { Id: 2104, RequireLv: 3, RequireItems: items([2103, 2], [2021, 2], [2020, 1]), ProductId: 2104, ProductNum: 1, ProductTime: 240 },
      { Id: 2133, RequireLv: 3, RequireItems: items([2102, 12], [2103, 8], [2129, 12], [2152, 8]), ProductId: 2133, ProductNum: 1, ProductTime: 900 },
    ],
  },
  {
    Id: 1215, // 石窑
    NameImg: 'subpkg/GameUI/make_ui_24.png',
    Des: '可以达到很高温度的高级石窑，用来烧制各种高级石料',
    SlotNum: 4,
    NeedPower: false,
    NeedPlayerLevelList: [0, 1, 1, 99],
    RepairTime: [240, 480, 900, 99999],
    UpgrateRequireItems: [
      [],
      items([2103, 2], [2015, 20], [2020, 2]),
      items([2016, 4], [2107, 4], [2164, 3], [2020, 3]),
      [],
    ],
    Items: [
      { Id: 2152, RequireLv: 1, RequireItems: items([2129, 2], [2109, 1], [2114, 4]), ProductId: 2152, ProductNum: 1, ProductTime: 300 },
      { Id: 2150, RequireLv: 1, RequireItems: items([2105, 3], [2114, 2]), ProductId: 2150, ProductNum: 1, ProductTime: 180 },
      { Id: 2107, RequireLv: 2, RequireItems: items([2106, 2], [2024, 4]), ProductId: 2107, ProductNum: 1, ProductTime: 150 },
      { Id: 2151, RequireLv: 2, RequireItems: items([2106, 4], [2150, 2], [2015, 2], [2024, 3]), ProductId: 2151, ProductNum: 1, ProductTime: 210 },
      { Id: 2162, RequireLv: 2, RequireItems: items([2102, 2], [2024, 1]), ProductId: 2162, ProductNum: 1, ProductTime: 120 },
      { Id: 2108, RequireLv: 3, RequireItems: items([2107, 2], [2011, 1]), ProductId: 2108, ProductNum: 1, ProductTime: 300 },
      { Id: 2134, RequireLv: 3, RequireItems: items([2017, 2], [2011, 1], [2125, 4]), ProductId: 2134, ProductNum: 1, ProductTime: 210 },
    ],
  },
  {
    Id: 1216, // 冶炼炉
    NameImg: 'subpkg/GameUI/make_ui_25.png',
    Des: '用坚硬的石料垒砌的火炉，可以熔炼各种金属，制作一些大型金属零件',
    SlotNum: 4,
    NeedPower: false,
    NeedPlayerLevelList: [0, 1, 1, 99],
    RepairTime: [240, 480, 900, 99999],
    UpgrateRequireItems: [
      [],
      items([2103, 2], [2024, 20], [2020, 2]),
      items([2108, 4], [2134, 3], [2146, 12], [2012, 2]),
      [],
    ],
    Items: [
      { Id: 2110, RequireLv: 1, RequireItems: items([2109, 2], [2014, 2]), ProductId: 2110, ProductNum: 1, ProductTime: 150 },
      { Id: 2153, RequireLv: 1, RequireItems: items([2150, 2], [2109, 2], [2129, 1], [2018, 1]), ProductId: 2153, ProductNum: 1, ProductTime: 480 },
      { Id: 2144, RequireLv: 2, RequireItems: items([2111, 2], [2024, 1], [2019, 1]), ProductId: 2144, ProductNum: 1, ProductTime: 180 },
      { Id: 2154, RequireLv: 2, RequireItems: items([2151, 1], [2144, 1], [2010, 1]), ProductId: 2154, ProductNum: 1, ProductTime: 180 },
      { Id: 2111, RequireLv: 2, RequireItems: items([2110, 2], [2015, 2]), ProductId: 2111, ProductNum: 1, ProductTime: 150 },
      { Id: 2145, RequireLv: 3, RequireItems: items([2111, 1], [2107, 1], [2012, 1]), ProductId: 2145, ProductNum: 1, ProductTime: 360 },
      { Id: 2112, RequireLv: 3, RequireItems: items([2111, 2], [2016, 2], [2020, 1]), ProductId: 2112, ProductNum: 1, ProductTime: 300 },
      { Id: 2160, RequireLv: 3, RequireItems: items([2020, 1], [2129, 2], [2111, 1], [2162, 2]), ProductId: 2160, ProductNum: 1, ProductTime: 240 },
    ],
  },
  {
    Id: 1218, // 高级材料加工台
    NameImg: 'subpkg/GameUI/make_ui_26.png',
    Des: '高级的加工台，可以制作各种电子元件和高级装备，需要电力才能工作',
    SlotNum: 4,
    NeedPower: true,
    NeedPlayerLevelList: [0, 1, 1, 99],
    RepairTime: [360, 720, 1200, 99999],
    UpgrateRequireItems: [
      [],
      items([2144, 2], [2111, 5], [2164, 2], [2012, 3]),
      items([2133, 2], [2160, 3], [2130, 2]),
      [],
    ],
    Items: [
      { Id: 2138, RequireLv: 1, RequireItems: items([2019, 3], [2110, 2]), ProductId: 2138, ProductNum: 1, ProductTime: 240 },
      { Id: 2131, RequireLv: 1, RequireItems: items([2144, 3], [2129, 3], [2103, 3]), ProductId: 2131, ProductNum: 1, ProductTime: 180 },
      { Id: 2315, RequireLv: 1, RequireItems: items([2146, 2], [2110, 4], [2101, 2]), ProductId: 2315, ProductNum: 1, ProductTime: 300 },
      { Id: 2139, RequireLv: 2, RequireItems: items([2131, 2], [2143, 2], [2016, 1]), ProductId: 2139, ProductNum: 1, ProductTime: 240 },
      { Id: 2310, RequireLv: 2, RequireItems: items([2139, 3], [2145, 3], [2012, 4]), ProductId: 2310, ProductNum: 1, ProductTime: 3600 },
      { Id: 2311, RequireLv: 2, RequireItems: items([2139, 2], [2145, 5], [2160, 3], [2130, 2]), ProductId: 2311, ProductNum: 1, ProductTime: 3600 },
      { Id: 2312, RequireLv: 3, RequireItems: items([2139, 2], [2145, 5], [2160, 5], [2151, 4]), ProductId: 2312, ProductNum: 1, ProductTime: 3600 },
      { Id: 2313, RequireLv: 3, RequireItems: items([2139, 3], [2145, 3], [2134, 12]), ProductId: 2313, ProductNum: 1, ProductTime: 3600 },
    ],
  },
  {
    Id: 1219, // 化学工作台
    NameImg: 'subpkg/GameUI/make_ui_27.png',
    Des: '化学加工台，可以在这里生产和制作各种化工产品，需要电力才能工作',
    SlotNum: 4,
    NeedPower: true,
    NeedPlayerLevelList: [0, 1, 1, 99],
    RepairTime: [360, 720, 1200, 99999],
    UpgrateRequireItems: [
      [],
      items([2134, 3], [2146, 6], [2131, 2], [2012, 3]),
      items([2134, 6], [2143, 8], [2130, 2]),
      [],
    ],
    Items: [
      { Id: 2146, RequireLv: 1, RequireItems: items([2125, 4], [2013, 1], [2002, 2], [2116, 1]), ProductId: 2146, ProductNum: 1, ProductTime: 120 },
      { Id: 2149, RequireLv: 1, RequireItems: items([2013, 1], [2119, 3]), ProductId: 2149, ProductNum: 1, ProductTime: 60 },
      { Id: 2132, RequireLv: 2, RequireItems: items([2149, 1], [2024, 1]), ProductId: 2132, ProductNum: 1, ProductTime: 120 },
      { Id: 2141, RequireLv: 2, RequireItems: items([2140, 2], [2132, 1]), ProductId: 2141, ProductNum: 1, ProductTime: 180 },
      { Id: 2155, RequireLv: 2, RequireItems: items([2149, 2], [2013, 1], [2120, 3], [2124, 1]), ProductId: 2155, ProductNum: 1, ProductTime: 90 },
      { Id: 2156, RequireLv: 2, RequireItems: items([2165, 2], [2149, 1], [2121, 4]), ProductId: 2156, ProductNum: 1, ProductTime: 90 },
      { Id: 2159, RequireLv: 3, RequireItems: items([2149, 4], [2123, 3], [2125, 3], [2117, 1]), ProductId: 2159, ProductNum: 1, ProductTime: 180 },
      { Id: 2161, RequireLv: 3, RequireItems: items([2162, 2], [2025, 3], [2024, 1]), ProductId: 2161, ProductNum: 1, ProductTime: 240 },
      { Id: 2147, RequireLv: 3, RequireItems: items([2020, 1], [2013, 1], [2012, 1]), ProductId: 2147, ProductNum: 1, ProductTime: 300 },
      { Id: 2148, RequireLv: 3, RequireItems: items([2146, 1], [2147, 1], [2143, 2], [2144, 2]), ProductId: 2148, ProductNum: 1, ProductTime: 120 },
    ],
  },
  {
    Id: 1220, // 精密车床
    NameImg: 'subpkg/GameUI/make_ui_28.png',
    Des: '精密的加工设备，用于制造高级的武器和火箭零件，需要电力才能工作',
    SlotNum: 4,
    NeedPower: true,
    NeedPlayerLevelList: [0, 1, 1, 99],
    RepairTime: [360, 720, 1200, 99999],
    UpgrateRequireItems: [
      [],
      items([2137, 4], [2138, 4], [2134, 2], [2012, 3]),
      items([2137, 12], [2112, 3], [2130, 2]),
      [],
    ],
    Items: [
      { Id: 2223, RequireLv: 1, RequireItems: items([2153, 2], [2140, 6], [2163, 3]), ProductId: 2223, ProductNum: 1, ProductTime: 900 },
      { Id: 2213, RequireLv: 1, RequireItems: items([2160, 4], [2138, 2], [2141, 4], [2010, 7]), ProductId: 2213, ProductNum: 1, ProductTime: 5400 },
      { Id: 2214, RequireLv: 1, RequireItems: items([2160, 4], [2138, 3], [2141, 4], [2012, 3]), ProductId: 2214, ProductNum: 1, ProductTime: 5400 },
      { Id: 2221, RequireLv: 2, RequireItems: items([2139, 4], [2134, 4], [2112, 3]), ProductId: 2221, ProductNum: 1, ProductTime: 2400 },
      { Id: 2224, RequireLv: 2, RequireItems: items([2111, 1], [2141, 2], [2011, 1]), ProductId: 2224, ProductNum: 1, ProductTime: 180 },
      { Id: 2216, RequireLv: 3, RequireItems: items([2160, 5], [2151, 5], [2164, 3], [2011, 2]), ProductId: 2216, ProductNum: 1, ProductTime: 5400 },
      { Id: 2217, RequireLv: 3, RequireItems: items([2161, 4], [2112, 2], [2160, 2], [2020, 2]), ProductId: 2217, ProductNum: 1, ProductTime: 7200 },
      { Id: 2128, RequireLv: 3, RequireItems: items([2104, 4], [2160, 2], [2148, 4], [2130, 2]), ProductId: 2128, ProductNum: 1, ProductTime: 60000 },
    ],
  },
  {
    Id: 1212, // 火箭
    NameImg: 'subpkg/GameUI/make_ui_10.png',
    Des: '    超给力的太空交通工具，提升等级可以前往更远的空域，发射之前需要先探索哟！',
    SlotNum: 4,
    NeedPower: true,
    NeedPlayerLevelList: [0, 1, 1, 99],
    RepairTime: [360, 720, 1200, 99999],
    UpgrateRequireItems: [
      [],
      items([2127, 4], [2136, 4], [1117, 12], [2010, 4]),
      items([2128, 4], [2133, 4], [2134, 12], [2130, 4]),
      [],
    ],
    Items: [
      { Id: 9002, RequireLv: 1, RequireItems: items([2004, 10], [2001, 4]), ProductId: 9002, ProductNum: 1, ProductTime: 0 },
      { Id: 9003, RequireLv: 1, RequireItems: items([2101, 6], [2125, 6], [2002, 10]), ProductId: 9003, ProductNum: 1, ProductTime: 0 },
      { Id: 9004, RequireLv: 1, RequireItems: items([2102, 10], [2125, 12], [2113, 4], [2001, 20]), ProductId: 9004, ProductNum: 1, ProductTime: 0 },
      { Id: 9005, RequireLv: 2, RequireItems: items([2140, 5], [2125, 10]), ProductId: 9005, ProductNum: 1, ProductTime: 0 },
      { Id: 9006, RequireLv: 2, RequireItems: items([2140, 10], [2125, 20], [2162, 5]), ProductId: 9006, ProductNum: 1, ProductTime: 0 },
      { Id: 9007, RequireLv: 3, RequireItems: items([2141, 10], [2146, 8]), ProductId: 9007, ProductNum: 1, ProductTime: 0 },
      { Id: 9008, RequireLv: 3, RequireItems: items([2141, 15], [2148, 4], [2161, 10]), ProductId: 9008, ProductNum: 1, ProductTime: 0 },
    ],
  },
];

/** Each row with the name and the icon that the building has as an item. */
export const ProductionTables: ProductionInfo[] = ROWS.map((row) => {
  // Takes the first item whose Id equals the row's. When there is none, find gives undefined, and
  // the empty object in its place lets the destructuring go on and fall back to empty strings.
  // Without it a single unmatched row would throw while the module loads and take down everything
  // that imports it; with it, a mistyped id shows only as a building without name and icon. The
  // defaults replace undefined but not null. The spread below copies only the top level, so the
  // recipe and price lists are the very arrays of ROWS, and code that alters one alters it for
  // every user until a reload.
  const { Name = '', Icon = '' } = ItemTable.find(({ Id }) => Id === row.Id) ?? {};
  return { ...row, Name, Icon };
});
