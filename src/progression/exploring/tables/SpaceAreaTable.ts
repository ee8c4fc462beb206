import type { ItemData } from '../../../core/ItemData';
import { items } from '../../../core/tables/items';
import { type TranscriptInfo, TranscriptInfoTable } from '../../../world/tables/TranscriptInfoTable';

/** A region of space that the station can drift through. */
export interface SpaceAreaInfo {
  /** Raids, and what is given on the way, go by the greatest that was reached. */
  Id: number;
  Name: string;
  Icon: string;
  /** ms that a probe takes. */
  ProbeTime: number;
  ProbeNeedItems: ItemData[];
  /** The area before it, or -1. */
  UnlockFrontId: number;
  /** Shown while it is locked, and after. */
  Des1: string;
  Des2: string;
  /** Its ruins. */
  TranscriptList: TranscriptInfo[];
  /** What is to be seen around the station. */
  SkyCube: string;
  /** Tint of its picture on the star map. */
  ColorMat?: number[];
}

const HOME = '　我在这片混沌的星海里醒来，身边只剩下一块漂浮的平台和满天的碎石。';

/** Also above stations that lie in no area: those of create mode, and those that are raided. */
export const HOME_SKY = 'Resources/Conventional/Sky/Mian.sky';

/** The star map has room for four around a planet. */
const ruins = (...ids: [number?, number?, number?, number?]) =>
  ids.flatMap((id) => TranscriptInfoTable.filter((row) => row.Id === id));

// biome-ignore format: a matrix row a line
const tint = (red: number, green: number, blue: number) => [
  red, 0, 0, 0, 0,
  0, green, 0, 0, 0,
  0, 0, blue, 0, 0,
  0, 0, 0, 1, 0,
];

/** In the order of the star map, whose first and last two only let it scroll far enough. */
// biome-ignore format: a row a line
export const SpaceAreaTable: SpaceAreaInfo[] = [
  { Id: 8001, Name: '混沌星海', Icon: 'subpkg/icon/101.png', ProbeTime: 0, ProbeNeedItems: items([2002, 2]), UnlockFrontId: -1, Des1: '距离', Des2: HOME, TranscriptList: [], SkyCube: HOME_SKY, ColorMat: tint(0.9, 0.15, 0.15) },
  { Id: 8001, Name: '混沌星海', Icon: 'subpkg/icon/101.png', ProbeTime: 0, ProbeNeedItems: items([2002, 2]), UnlockFrontId: -1, Des1: '距离', Des2: HOME, TranscriptList: [], SkyCube: HOME_SKY, ColorMat: tint(0.9, 0.15, 0.15) },
  { Id: 9000, Name: '混沌星海', Icon: 'subpkg/icon/101.png', ProbeTime: 0, ProbeNeedItems: items([2002, 2]), UnlockFrontId: -1, Des1: '距离', Des2: HOME, TranscriptList: [], SkyCube: HOME_SKY, ColorMat: tint(0.9, 0.15, 0.15) },
  { Id: 9001, Name: '混沌星海', Icon: 'subpkg/icon/101.png', ProbeTime: 0, ProbeNeedItems: items([2002, 2]), UnlockFrontId: -1, Des1: '距离', Des2: HOME, TranscriptList: [], SkyCube: HOME_SKY },
  { Id: 9002, Name: 'Ostrel彗星群', Icon: 'subpkg/icon/102.png', ProbeTime: 600000, ProbeNeedItems: items([2002, 12], [2004, 12]), UnlockFrontId: 9001, Des1: '？？？？？？？？？？？？？？？？', Des2: '　彗星拖着长长的尾巴从我头顶掠过，尘埃里藏着星启石，也藏着一片没人记得的遗迹。', TranscriptList: ruins(10001), SkyCube: 'Resources/Conventional/Sky/Comets.sky', ColorMat: tint(1, 1, 1) },
  { Id: 9003, Name: '心梦星', Icon: 'subpkg/icon/104.png', ProbeTime: 1200000, ProbeNeedItems: items([2002, 8], [2034, 4]), UnlockFrontId: 9002, Des1: '？？？？？？？？？？？？？？？？？？？？', Des2: '　这颗星球安静得像一场梦，我看见巨岩裂开，也看见珍木在没有风的夜里摇晃。', TranscriptList: ruins(10011, 10012), SkyCube: 'Resources/Conventional/Sky/HeartWorld.sky', ColorMat: tint(1, 0.7, 0.7) },
  { Id: 9004, Name: '心梦星环', Icon: 'subpkg/icon/107.png', ProbeTime: 3600000, ProbeNeedItems: items([2002, 12], [2018, 6], [2034, 12]), UnlockFrontId: 9003, Des1: '？？？？？？？？？？', Des2: '　星环里的每一块冰都在发光，我得小心那些躲在矿坑深处的脚步声。', TranscriptList: ruins(10021, 10022), SkyCube: 'Resources/Conventional/Sky/IceRing.sky', ColorMat: tint(0.6, 1, 0.6) },
  { Id: 9005, Name: '心梦卫2-猎2354', Icon: 'subpkg/icon/100.png', ProbeTime: 7200000, ProbeNeedItems: items([2025, 8], [2014, 8], [2125, 8], [2010, 6]), UnlockFrontId: 9004, Des1: '？~~~~~~~~~~', Des2: '　这颗小卫星被它们挖成了巢穴，我听见墙后传来叮叮当当的敲打声。', TranscriptList: ruins(10031, 10032, 10033), SkyCube: 'Resources/Conventional/Sky/BurrowedMoon.sky', ColorMat: tint(0.6, 0.6, 1) },
  { Id: 9006, Name: '碎裂星带', Icon: 'subpkg/icon/103.png', ProbeTime: 9000000, ProbeNeedItems: items([2019, 12], [2015, 8], [2140, 4], [2020, 6]), UnlockFrontId: 9005, Des1: '？？，？？，？？，？？？？！', Des2: '　破碎的大陆在这里漂了很久，冰核、荒野和孤岛之间，越危险的地方矿石越亮。', TranscriptList: ruins(10041, 10042, 10043), SkyCube: 'Resources/Conventional/Sky/BrokenBelt.sky', ColorMat: tint(1, 1, 0.4) },
  { Id: 9007, Name: '新月轨道', Icon: 'subpkg/icon/106.png', ProbeTime: 12600000, ProbeNeedItems: items([2027, 12], [2024, 8], [2132, 8], [2012, 6]), UnlockFrontId: 9006, Des1: '！(*^▽^*)！', Des2: '　新月升起来的时候，我第一次看清了远处那颗蓝色的星球，那是家的方向。', TranscriptList: ruins(10011, 10012, 10011, 10012), SkyCube: 'Resources/Conventional/Sky/Crescent.sky', ColorMat: tint(1, 0.4, 1) },
  { Id: 9008, Name: 'Tovi轨道', Icon: 'subpkg/icon/105.png', ProbeTime: 18000000, ProbeNeedItems: items([2011, 12], [2016, 12], [2021, 12], [2130, 6]), UnlockFrontId: 9007, Des1: '%￥……&！@#￥%￥！！！', Des2: '　我终于进入了Tovi的轨道，云层下面的灯火近得好像伸手就能碰到。', TranscriptList: [], SkyCube: 'Resources/Conventional/Sky/HomeOrbit.sky', ColorMat: tint(0.4, 1, 1) },
  { Id: 8001, Name: '混沌星海', Icon: 'subpkg/icon/101.png', ProbeTime: 0, ProbeNeedItems: items([2002, 2]), UnlockFrontId: -1, Des1: '距离', Des2: HOME, TranscriptList: [], SkyCube: HOME_SKY },
  { Id: 8001, Name: '混沌星海', Icon: 'subpkg/icon/101.png', ProbeTime: 0, ProbeNeedItems: items([2002, 2]), UnlockFrontId: -1, Des1: '距离', Des2: HOME, TranscriptList: [], SkyCube: HOME_SKY },
];
