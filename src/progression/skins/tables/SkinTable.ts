import { SkinFunctionType } from './SkinFunctionType';
import { SkinUnlockType } from './SkinUnlockType';

/** A look of the player's character. */
export interface SkinConfigInfo {
  Id: number;
  Name: string;
  /** The item that it is put together from, and how many it takes. */
  FragmentId: number;
  FragmentNum: number;
  Model: string;
  /** Colour of its cuffs, as the player sees them. */
  Trim: string;
  Img: string;
  Source: string;
  Unlock: SkinUnlockType;
  /** Price of some fragments. */
  Gold: number;
  Function: SkinFunctionType;
  /** Fragments of one purchase: from the first to less than the second. */
  Random: [number, number] | [];
}

// biome-ignore format: a row a line
export const SkinTable: SkinConfigInfo[] = [
  { Id: 100, Name: '熔岩矿工', FragmentId: 8001, FragmentNum: 60, Model: 'Resources/Conventional/Npc_06', Trim: '#ff7a2a', Img: 'subpkg/skin/ui_pf_icon_100.png', Source: '获得方式：金币解锁', Unlock: SkinUnlockType.Gold, Gold: 100, Function: SkinFunctionType.Task, Random: [2, 11] },
  { Id: 101, Name: '霓虹骑手', FragmentId: 8002, FragmentNum: 60, Model: 'Resources/Conventional/Npc_07', Trim: '#ff4fd0', Img: 'subpkg/skin/ui_pf_icon_101.png', Source: '获得方式：视频解锁', Unlock: SkinUnlockType.Ad, Gold: 100, Function: SkinFunctionType.Task, Random: [2, 11] },
  { Id: 102, Name: '月球兔', FragmentId: 8007, FragmentNum: 30, Model: 'Resources/Conventional/Npc_12', Trim: '#ffc9da', Img: 'subpkg/skin/ui_pf_icon_102.png', Source: '获得方式：幸运转盘', Unlock: SkinUnlockType.Function, Gold: 100, Function: SkinFunctionType.Turn, Random: [] },
  { Id: 103, Name: '糖果领航员', FragmentId: 8008, FragmentNum: 30, Model: 'Resources/Conventional/Npc_13', Trim: '#9fead0', Img: 'subpkg/skin/ui_pf_icon_103.png', Source: '获得方式：幸运转盘', Unlock: SkinUnlockType.Function, Gold: 100, Function: SkinFunctionType.Turn, Random: [] },
  { Id: 104, Name: '铁皮船长', FragmentId: 8009, FragmentNum: 35, Model: 'Resources/Conventional/Npc_14', Trim: '#e4453f', Img: 'subpkg/skin/ui_pf_icon_104.png', Source: '获得方式：太空商人', Unlock: SkinUnlockType.Function, Gold: 100, Function: SkinFunctionType.Businessman, Random: [] },
  { Id: 105, Name: '星际行商', FragmentId: 8010, FragmentNum: 35, Model: 'Resources/Conventional/Npc_15', Trim: '#ffc22e', Img: 'subpkg/skin/ui_pf_icon_105.png', Source: '获得方式：太空商人', Unlock: SkinUnlockType.Function, Gold: 100, Function: SkinFunctionType.Businessman, Random: [] },
  { Id: 106, Name: '星尘旅人', FragmentId: 8003, FragmentNum: 35, Model: 'Resources/Conventional/Npc_08', Trim: '#ffc22e', Img: 'subpkg/skin/ui_pf_icon_106.png', Source: '获得方式：金币解锁', Unlock: SkinUnlockType.Gold, Gold: 100, Function: SkinFunctionType.Task, Random: [2, 11] },
  { Id: 107, Name: '极光舞者', FragmentId: 8004, FragmentNum: 35, Model: 'Resources/Conventional/Npc_09', Trim: '#7f52cf', Img: 'subpkg/skin/ui_pf_icon_107.png', Source: '获得方式：视频解锁', Unlock: SkinUnlockType.Ad, Gold: 100, Function: SkinFunctionType.Task, Random: [2, 11] },
  { Id: 108, Name: '晨曦信使', FragmentId: 8005, FragmentNum: 50, Model: 'Resources/Conventional/Npc_10', Trim: '#e4453f', Img: 'subpkg/skin/ui_pf_icon_108.png', Source: '获得方式：签到', Unlock: SkinUnlockType.Function, Gold: 100, Function: SkinFunctionType.Sign, Random: [] },
  { Id: 109, Name: '深空猎手', FragmentId: 8006, FragmentNum: 40, Model: 'Resources/Conventional/Npc_11', Trim: '#7c89a8', Img: 'subpkg/skin/ui_pf_icon_109.png', Source: '获得方式：任务', Unlock: SkinUnlockType.Function, Gold: 100, Function: SkinFunctionType.Task, Random: [] },
  { Id: 1, Name: '太空少年', FragmentId: 8999, FragmentNum: 50, Model: 'Resources/Conventional/Man', Trim: '#ff8a2b', Img: 'subpkg/skin/ui_pf_icon_1.png', Source: '获得方式：初始获得', Unlock: SkinUnlockType.None, Gold: 0, Function: SkinFunctionType.Task, Random: [] },
  { Id: 2, Name: '太空少女', FragmentId: 8998, FragmentNum: 50, Model: 'Resources/Conventional/Woman', Trim: '#f57fae', Img: 'subpkg/skin/ui_pf_icon_2.png', Source: '获得方式：初始获得', Unlock: SkinUnlockType.None, Gold: 0, Function: SkinFunctionType.Task, Random: [] },
  { Id: 201, Name: '醒狮少年', FragmentId: 8011, FragmentNum: 30, Model: 'Resources/Conventional/Npc_17', Trim: '#ffc22e', Img: 'subpkg/skin/ui_pf_icon_10.png', Source: '获得方式：新春活动', Unlock: SkinUnlockType.Function, Gold: 100, Function: SkinFunctionType.Activity, Random: [] },
  { Id: 202, Name: '锦鲤少女', FragmentId: 8012, FragmentNum: 30, Model: 'Resources/Conventional/Npc_16', Trim: '#e4453f', Img: 'subpkg/skin/ui_pf_icon_11.png', Source: '获得方式：新春活动', Unlock: SkinUnlockType.Function, Gold: 100, Function: SkinFunctionType.Activity, Random: [] },
];
