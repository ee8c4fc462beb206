import { TimelinessType } from '../../base/TimelinessType';
import type { ItemData } from '../../core/ItemData';
import { item, items } from '../../core/tables/items';

/** A ruin that the player explores. */
export interface TranscriptInfo {
  Id: number;
  Name: string;
  Icon: string;
  bgIcon: string;
  /** What may be found there. */
  CanGetItems: ItemData[];
  Des: string;
  /** Lent to a player who comes back to life there. */
  Equip: ItemData[];
  /** For a perfect clearance: monsters, chests and other blocks. */
  Target: [number, number, number];
  GoItems: ItemData[];
}

const RUIN = '很久以前的观测站，早已没有人看守。箱子还在，看守它的东西也还在。';

const oneOf = (...ids: number[]) => ids.map((id) => item(id, 1));
const lent = (id: number): ItemData[] => [{ Id: id, Num: 1, Timeliness: TimelinessType.Duplicate }];

/** The easier ruin of the first visit. */
// biome-ignore format: a row a line
export const FristTranscript: TranscriptInfo =
  { Id: 100011, Name: '太空遗迹', Icon: 'subpkg/map/ui_yij_5.png', bgIcon: 'subpkg/map/ui_yij_5.png', CanGetItems: oneOf(2002, 2001, 2004, 2122), Des: RUIN, Equip: lent(2208), Target: [3, 1, 8], GoItems: items([2034, 2]) };

// biome-ignore format: a row a line
export const TranscriptInfoTable: TranscriptInfo[] = [
  { Id: 10001, Name: '太空遗迹', Icon: 'subpkg/map/ui_yij_5.png', bgIcon: 'subpkg/map/ui_yij_5.png', CanGetItems: oneOf(2002, 2001, 2004, 2122), Des: RUIN, Equip: lent(2208), Target: [5, 1, 15], GoItems: items([2034, 2]) },
  { Id: 10011, Name: '碎裂巨岩', Icon: 'subpkg/map/ui_yij_1.png', bgIcon: 'subpkg/map/ui_yij_1.png', CanGetItems: oneOf(2018, 2008, 2007, 2006, 2029), Des: '一块被撞碎的巨岩，裂缝里嵌着发光的矿脉，碎石后面偶尔有东西在动。', Equip: lent(2208), Target: [10, 2, 20], GoItems: items([2034, 2], [9527, 15]) },
  { Id: 10012, Name: '珍木林', Icon: 'subpkg/map/ui_yij_4.png', bgIcon: 'subpkg/map/ui_yij_4.png', CanGetItems: oneOf(2009, 2028, 2007, 2004, 2029), Des: '珍木在真空里也能生长，树根下埋着没人带走的箱子。走夜路记得带上武器。', Equip: lent(2208), Target: [12, 3, 25], GoItems: items([2034, 2], [9527, 15]) },
  { Id: 10021, Name: '哈雷矿坑', Icon: 'subpkg/map/ui_yij_3.png', bgIcon: 'subpkg/map/ui_yij_3.png', CanGetItems: oneOf(2014, 2022, 2025, 2030), Des: '彗星带来的冰和铜把这里填满了，旧矿车还停在轨道上。', Equip: lent(2207), Target: [13, 3, 20], GoItems: items([2010, 2], [9527, 20]) },
  { Id: 10022, Name: '闪光冰原', Icon: 'subpkg/map/ui_yij_2.png', bgIcon: 'subpkg/map/ui_yij_2.png', CanGetItems: oneOf(2009, 2018, 2014, 2030), Des: '冰面反射着星光，巨型蘑菇从裂口里钻出来，脚下要小心。', Equip: lent(2207), Target: [14, 3, 17], GoItems: items([2010, 2], [9527, 20]) },
  { Id: 10031, Name: 'Brenlo叮叮巢穴', Icon: 'subpkg/map/ui_yij_5.png', bgIcon: 'subpkg/map/ui_yij_5.png', CanGetItems: oneOf(2015, 2025, 2019, 2014, 2031), Des: '叮叮们把闪亮的东西都搬回了家，洞口堆满了硅石和辉银。', Equip: lent(2209), Target: [14, 3, 20], GoItems: items([2020, 2], [9527, 25]) },
  { Id: 10032, Name: 'Brenlo当当巢穴', Icon: 'subpkg/map/ui_yij_6.png', bgIcon: 'subpkg/map/ui_yij_6.png', CanGetItems: oneOf(2027, 2022, 2025, 2009, 2031), Des: '当当们守着会发光的孢子林，听到敲打声就说明它们醒了。', Equip: lent(2209), Target: [15, 3, 20], GoItems: items([2020, 2], [9527, 25]) },
  { Id: 10033, Name: 'Brenlo咚咚巢穴', Icon: 'subpkg/map/ui_yij_1.png', bgIcon: 'subpkg/map/ui_yij_1.png', CanGetItems: oneOf(2024, 2013, 2019, 2018, 2031), Des: '咚咚们喜欢热的地方，赤焰石把整个洞穴照得通红。', Equip: lent(2209), Target: [15, 3, 20], GoItems: items([2020, 2], [9527, 25]) },
  { Id: 10041, Name: '光辉野', Icon: 'subpkg/map/ui_yij_3.png', bgIcon: 'subpkg/map/ui_yij_3.png', CanGetItems: oneOf(2021, 2023, 2027, 2009, 2033), Des: '原野上长满了龙血杉，光从草叶之间漏出来。美丽，但并不安全。', Equip: lent(2212), Target: [15, 3, 20], GoItems: items([2012, 1], [9527, 30]) },
  { Id: 10042, Name: '永冻冰核', Icon: 'subpkg/map/ui_yij_2.png', bgIcon: 'subpkg/map/ui_yij_2.png', CanGetItems: oneOf(2011, 2026, 2024, 2018, 2033), Des: '来过的人都没有留下名字，请做好准备。', Equip: [], Target: [15, 3, 15], GoItems: items([2012, 1], [9527, 30]) },
  { Id: 10043, Name: '迷失群岛', Icon: 'subpkg/map/ui_yij_6.png', bgIcon: 'subpkg/map/ui_yij_6.png', CanGetItems: oneOf(2016, 2017, 2015, 2014, 2033), Des: '来过的人都没有留下名字，请做好准备。', Equip: [], Target: [16, 3, 20], GoItems: items([2012, 1], [9527, 30]) },
];
