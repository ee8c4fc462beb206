import type { ItemData } from '../../core/ItemData';
import { items } from '../../core/tables/items';

const MELEE = 1;
export const RANGED = 2;

export interface EnemyInfo {
  Id: number;
  Name: string;
  Model: string;
  Hp: number;
  /** 1 strikes itself, 2 shoots. */
  Type: typeof MELEE | typeof RANGED;
  Hurt: number;
  BulletId: number | null;
  /** ms from one attack to the next. */
  AttackTime: number;
  AttackRange: number;
  /** Buildings that a raider destroys before it leaves. */
  AttackNum: number;
  /** ms after which a raider leaves. */
  FileTime: number;
  /** A fraction is a chance of one more. */
  DropItems: ItemData[];
  /** Units a frame. */
  MoveSpeed: number;
  Exp: number;
  /** In a ruin: how near the player wakes it, and how far it strays. */
  ActivateRange: number;
  ActivityRange: number;
  /** Played by a hit and by an attack. */
  SoundArray: [string, string];
  /** What is aimed at lies this much below its position. */
  deviationY: number;
  ScaleValue?: number;
}

const voice = (family: string): [string, string] => [`${family}_hit1`, `${family}_projectile_throw`];
const DANGDANG = voice('dangdang');
const DINGDING = voice('dingding');
const DONGDONG = voice('dongdong');

const USUAL = { FileTime: 100000, MoveSpeed: 0.05, deviationY: -1 };

type Row = Omit<EnemyInfo, keyof typeof USUAL> & Partial<EnemyInfo>;

// biome-ignore format: a row a line
const ROWS: Row[] = [
  { Id: 1, Name: '高级Brenlo当当', Model: 'Resources/Conventional/Monster1', Hp: 10, Type: MELEE, Hurt: 1, BulletId: null, AttackTime: 1500, AttackRange: 2, AttackNum: 3, Exp: 3, ActivateRange: 4, ActivityRange: 3, SoundArray: DINGDING, DropItems: items([2001, 3], [2007, 1]) },
  { Id: 3, Name: '高级Brenlo咚咚', Model: 'Resources/Conventional/Monster3', Hp: 25, Type: RANGED, Hurt: 1, BulletId: 1, AttackTime: 1500, AttackRange: 4, AttackNum: 4, Exp: 3, ActivateRange: 4, ActivityRange: 3, SoundArray: DONGDONG, DropItems: items([2001, 3], [2007, 1]) },
  { Id: 4, Name: 'Brenlo咻咻', Model: 'Resources/Conventional/Monster4', Hp: 25, Type: MELEE, Hurt: 1, BulletId: 1, AttackTime: 1500, AttackRange: 4, AttackNum: 4, Exp: 5, ActivateRange: 4, ActivityRange: 3, SoundArray: ['xiuxiu_hit1', 'xiuxiu_magic'], DropItems: items([2001, 3], [2007, 1]) },
  { Id: 5, Name: '远古当当', Model: 'Resources/Conventional/Monster5', Hp: 25, Type: MELEE, Hurt: 5, BulletId: null, AttackTime: 1500, AttackRange: 2, AttackNum: 4, Exp: 6, ActivateRange: 7, ActivityRange: 1, SoundArray: DANGDANG, DropItems: items([2001, 4], [2007, 1], [2119, 0.8], [3051, 0.1], [3052, 0.1]) },
  { Id: 6, Name: '远古叮叮', Model: 'Resources/Conventional/Monster6', Hp: 25, Type: RANGED, Hurt: 5, BulletId: 1, AttackTime: 1500, AttackRange: 6, AttackNum: 4, Exp: 5, ActivateRange: 7, ActivityRange: 1, SoundArray: DINGDING, DropItems: items([2001, 4], [2007, 1], [2119, 0.8], [3053, 0.1], [3054, 0.1]) },
  { Id: 7, Name: '远古咚咚', Model: 'Resources/Conventional/Monster7', Hp: 25, Type: RANGED, Hurt: 5, BulletId: 2, AttackTime: 1500, AttackRange: 6, AttackNum: 3, Exp: 3, ActivateRange: 7, ActivityRange: 1, SoundArray: DONGDONG, DropItems: items([2001, 4], [2007, 1], [2119, 0.8], [3055, 0.07], [3056, 0.07], [3057, 0.07]) },
  { Id: 8, Name: '远古巨人', Model: 'Resources/Conventional/Monster8', Hp: 25, Type: MELEE, Hurt: 1, BulletId: 1, AttackTime: 1500, AttackRange: 4, AttackNum: 4, Exp: 10, ActivateRange: 4, ActivityRange: 3, SoundArray: DONGDONG, DropItems: items([2001, 3], [2007, 1]) },
  { Id: 9, Name: 'Brenlo当当', Model: 'Resources/Conventional/Monster9', Hp: 9, Type: MELEE, Hurt: 3, BulletId: null, AttackTime: 3000, AttackRange: 2, AttackNum: 3, Exp: 3, ActivateRange: 4, ActivityRange: 3, SoundArray: DANGDANG, DropItems: items([2001, 2], [2007, 0.5], [2122, 1], [3051, 0.07], [3052, 0.07]) },
  { Id: 10, Name: 'Brenlo叮叮', Model: 'Resources/Conventional/Monster10', Hp: 9, Type: RANGED, Hurt: 3, BulletId: 1, AttackTime: 3000, AttackRange: 6, AttackNum: 3, Exp: 3, ActivateRange: 7, ActivityRange: 3, SoundArray: DINGDING, DropItems: items([2001, 2], [2007, 0.5], [2122, 1], [3053, 0.07], [3054, 0.07]) },
  { Id: 11, Name: 'Brenlo咚咚', Model: 'Resources/Conventional/Monster11', Hp: 9, Type: RANGED, Hurt: 3, BulletId: 2, AttackTime: 3000, AttackRange: 6, AttackNum: 3, Exp: 3, ActivateRange: 7, ActivityRange: 3, SoundArray: DONGDONG, DropItems: items([2001, 2], [2007, 0.5], [2122, 1], [3055, 0.05], [3056, 0.05], [3057, 0.05]) },
  { Id: 100, Name: 'Brenlo当当', Model: 'Resources/Conventional/Monster9', Hp: 3, Type: MELEE, Hurt: 1, BulletId: null, AttackTime: 3000, AttackRange: 2, AttackNum: 1, Exp: 3, ActivateRange: 4, ActivityRange: 3, SoundArray: DANGDANG, DropItems: items([2002, 2], [2126, 1]) },
  { Id: 101, Name: '年兽', Model: 'Resources/Conventional/Nianshou', Hp: 999, Type: MELEE, Hurt: 4, BulletId: null, AttackTime: 500, AttackRange: 3.5, AttackNum: 1, Exp: 1, ActivateRange: 6, ActivityRange: 2, MoveSpeed: 0.1, SoundArray: DANGDANG, DropItems: items([2504, 20], [2504, 10], [2502, 10], [2502, 5], [2503, 5], [2503, 2], [2001, 10], [2002, 5]) },
  { Id: 102, Name: 'Brenlo当当', Model: 'Resources/Conventional/Monster9', Hp: 10, Type: MELEE, Hurt: 0, BulletId: null, AttackTime: 3000, AttackRange: 2, AttackNum: 1, Exp: 3, ActivateRange: 4, ActivityRange: 3, SoundArray: DANGDANG, DropItems: [] },
  { Id: 103, Name: 'Brenlo当当', Model: 'Resources/Conventional/Monster9', Hp: 10, Type: MELEE, Hurt: 0, BulletId: null, AttackTime: 3000, AttackRange: 2, AttackNum: 1, Exp: 3, ActivateRange: 4, ActivityRange: 3, SoundArray: DANGDANG, DropItems: [] },
  { Id: 104, Name: '远古当BOSS', Model: 'Resources/Conventional/Monster5', Hp: 85, Type: MELEE, Hurt: 0, BulletId: null, AttackTime: 3000, AttackRange: 5, AttackNum: 1, Exp: 3, ActivateRange: 4, ActivityRange: 3, ScaleValue: 1.5, SoundArray: DANGDANG, DropItems: [] },
  { Id: 105, Name: 'Brenlo叮叮', Model: 'Resources/Conventional/Monster10', Hp: 12, Type: RANGED, Hurt: 2, BulletId: 1, AttackTime: 3000, AttackRange: 6, AttackNum: 3, Exp: 3, ActivateRange: 7, ActivityRange: 3, SoundArray: DINGDING, DropItems: [] },
  { Id: 106, Name: 'Brenlo当当', Model: 'Resources/Conventional/Monster9', Hp: 10, Type: MELEE, Hurt: 2, BulletId: null, AttackTime: 3000, AttackRange: 2, AttackNum: 1, Exp: 3, ActivateRange: 4, ActivityRange: 3, SoundArray: DANGDANG, DropItems: [] },
  { Id: 1001, Name: 'Brenlo当当', Model: 'Resources/Conventional/Monster9', Hp: 20, Type: MELEE, Hurt: 5, BulletId: null, AttackTime: 3000, AttackRange: 2, AttackNum: 3, Exp: 3, ActivateRange: 7, ActivityRange: 3, SoundArray: DANGDANG, DropItems: items([2001, 1.2], [2122, 1.5]) },
  { Id: 1002, Name: '高级Brenlo当当', Model: 'Resources/Conventional/Monster1', Hp: 50, Type: MELEE, Hurt: 12, BulletId: null, AttackTime: 1500, AttackRange: 2, AttackNum: 3, Exp: 8, ActivateRange: 10, ActivityRange: 1, SoundArray: DANGDANG, DropItems: items([2002, 2], [2001, 4], [2122, 4]) },
  { Id: 1101, Name: 'Brenlo叮叮', Model: 'Resources/Conventional/Monster10', Hp: 25, Type: RANGED, Hurt: 7, BulletId: 1, AttackTime: 3000, AttackRange: 6, AttackNum: 3, Exp: 3, ActivateRange: 7, ActivityRange: 3, SoundArray: DINGDING, DropItems: items([2008, 1.5], [2007, 0.6], [2029, 0.5], [3041, 0.01], [3042, 0.01], [3043, 0.01]) },
  { Id: 1102, Name: '远古叮叮', Model: 'Resources/Conventional/Monster6', Hp: 60, Type: RANGED, Hurt: 15, BulletId: 1, AttackTime: 1500, AttackRange: 6, AttackNum: 4, Exp: 5, ActivateRange: 10, ActivityRange: 1, SoundArray: DINGDING, DropItems: items([2008, 4.2], [1101, 6], [2006, 4], [3021, 0.1]) },
  { Id: 1201, Name: 'Brenlo咚咚', Model: 'Resources/Conventional/Monster11', Hp: 25, Type: RANGED, Hurt: 7, BulletId: 2, AttackTime: 3000, AttackRange: 6, AttackNum: 3, Exp: 4, ActivateRange: 7, ActivityRange: 3, SoundArray: DONGDONG, DropItems: items([2004, 1.5], [2007, 0.6], [2029, 0.5], [3044, 0.01], [3045, 0.01], [3046, 0.01]) },
  { Id: 1202, Name: '远古咚咚', Model: 'Resources/Conventional/Monster7', Hp: 25, Type: RANGED, Hurt: 15, BulletId: 2, AttackTime: 1500, AttackRange: 6, AttackNum: 3, Exp: 5, ActivateRange: 10, ActivityRange: 1, SoundArray: DONGDONG, DropItems: items([2028, 2.5], [2004, 1.5], [2007, 0.6], [2029, 0.5], [3022, 0.1]) },
  { Id: 2101, Name: 'Brenlo咚咚', Model: 'Resources/Conventional/Monster11', Hp: 35, Type: RANGED, Hurt: 9, BulletId: 2, AttackTime: 3000, AttackRange: 6, AttackNum: 3, Exp: 4, ActivateRange: 7, ActivityRange: 3, SoundArray: DONGDONG, DropItems: items([2006, 2.5], [2030, 1], [2022, 0.2], [3041, 0.01], [3042, 0.01], [3043, 0.01]) },
  { Id: 2102, Name: 'Brenlo叮叮', Model: 'Resources/Conventional/Monster10', Hp: 35, Type: RANGED, Hurt: 9, BulletId: 1, AttackTime: 3000, AttackRange: 6, AttackNum: 3, Exp: 4, ActivateRange: 7, ActivityRange: 3, SoundArray: DINGDING, DropItems: items([2006, 2.5], [2030, 1], [2022, 0.2], [3041, 0.01], [3042, 0.01], [3043, 0.01]) },
  { Id: 2103, Name: '高级Brenlo叮叮', Model: 'Resources/Conventional/Monster2', Hp: 80, Type: RANGED, Hurt: 20, BulletId: 1, AttackTime: 1500, AttackRange: 8, AttackNum: 4, Exp: 7, ActivateRange: 10, ActivityRange: 1, SoundArray: DINGDING, DropItems: items([2006, 6], [2007, 1], [2030, 1], [2022, 1.5], [3023, 0.1]) },
  { Id: 2201, Name: 'Brenlo咚咚', Model: 'Resources/Conventional/Monster11', Hp: 35, Type: RANGED, Hurt: 9, BulletId: 2, AttackTime: 3000, AttackRange: 6, AttackNum: 3, Exp: 4, ActivateRange: 7, ActivityRange: 3, SoundArray: DONGDONG, DropItems: items([2006, 0.5], [2007, 1], [2004, 0.5], [1101, 0.5], [2030, 1], [3044, 0.01], [3045, 0.01], [3046, 0.01]) },
  { Id: 2202, Name: '远古咚咚', Model: 'Resources/Conventional/Monster7', Hp: 80, Type: RANGED, Hurt: 20, BulletId: 2, AttackTime: 1500, AttackRange: 6, AttackNum: 3, Exp: 5, ActivateRange: 10, ActivityRange: 1, SoundArray: DONGDONG, DropItems: items([2006, 2.5], [2004, 2.5], [2008, 2.5], [1101, 2.5], [2030, 3], [3024, 0.1]) },
  { Id: 3101, Name: 'Brenlo叮叮', Model: 'Resources/Conventional/Monster10', Hp: 35, Type: RANGED, Hurt: 12, BulletId: 1, AttackTime: 3000, AttackRange: 6, AttackNum: 3, Exp: 5, ActivateRange: 7, ActivityRange: 3, SoundArray: DINGDING, DropItems: items([2014, 0.8], [2006, 1.5], [2007, 1], [2008, 1.6], [3041, 0.01], [3042, 0.01]) },
  { Id: 3102, Name: '高级Brenlo叮叮', Model: 'Resources/Conventional/Monster2', Hp: 80, Type: RANGED, Hurt: 25, BulletId: 1, AttackTime: 1500, AttackRange: 8, AttackNum: 4, Exp: 8, ActivateRange: 10, ActivityRange: 1, SoundArray: DINGDING, DropItems: items([2014, 1.5], [2006, 3.2], [2031, 1], [2008, 3.5], [3025, 0.1]) },
  { Id: 3201, Name: 'Brenlo当当', Model: 'Resources/Conventional/Monster9', Hp: 50, Type: MELEE, Hurt: 12, BulletId: null, AttackTime: 3000, AttackRange: 2, AttackNum: 3, Exp: 5, ActivateRange: 7, ActivityRange: 3, SoundArray: DANGDANG, DropItems: items([2022, 1.2], [2007, 1.5], [2004, 2.5], [3043, 0.01], [3044, 0.01]) },
  { Id: 3202, Name: '高级Brenlo当当', Model: 'Resources/Conventional/Monster1', Hp: 125, Type: MELEE, Hurt: 25, BulletId: null, AttackTime: 1500, AttackRange: 2, AttackNum: 3, Exp: 8, ActivateRange: 10, ActivityRange: 1, SoundArray: DANGDANG, DropItems: items([2022, 2.5], [2031, 1.5], [2009, 2.5], [3021, 0.03], [3022, 0.03], [3023, 0.03]) },
  { Id: 3301, Name: 'Brenlo咚咚', Model: 'Resources/Conventional/Monster11', Hp: 50, Type: RANGED, Hurt: 12, BulletId: 2, AttackTime: 3000, AttackRange: 6, AttackNum: 3, Exp: 5, ActivateRange: 7, ActivityRange: 3, SoundArray: DONGDONG, DropItems: items([2026, 0.8], [1101, 4.5], [2007, 1.5], [2031, 0.3], [3045, 0.01], [3046, 0.01]) },
  { Id: 3302, Name: '高级Brenlo咚咚', Model: 'Resources/Conventional/Monster3', Hp: 125, Type: RANGED, Hurt: 25, BulletId: 1, AttackTime: 1500, AttackRange: 6, AttackNum: 4, Exp: 8, ActivateRange: 10, ActivityRange: 1, SoundArray: DONGDONG, DropItems: items([2026, 2], [2018, 1.5], [2031, 1], [3024, 0.05], [3025, 0.05]) },
  { Id: 4101, Name: '远古叮叮', Model: 'Resources/Conventional/Monster6', Hp: 60, Type: RANGED, Hurt: 15, BulletId: 1, AttackTime: 1000, AttackRange: 6, AttackNum: 4, Exp: 6, ActivateRange: 8, ActivityRange: 2, SoundArray: DINGDING, DropItems: items([2023, 0.8], [2007, 1.5], [3041, 0.01], [3042, 0.01]) },
  { Id: 4102, Name: '高级Brenlo叮叮', Model: 'Resources/Conventional/Monster2', Hp: 150, Type: RANGED, Hurt: 32, BulletId: 1, AttackTime: 750, AttackRange: 8, AttackNum: 4, Exp: 10, ActivateRange: 10, ActivityRange: 1, SoundArray: DINGDING, DropItems: items([2023, 1.5], [2022, 1.8], [2007, 1.5], [3041, 0.01], [3042, 0.01]) },
  { Id: 4103, Name: 'Brenlo咻咻', Model: 'Resources/Conventional/Monster4', Hp: 180, Type: RANGED, Hurt: 35, BulletId: 1, AttackTime: 1000, AttackRange: 6, AttackNum: 4, Exp: 11, ActivateRange: 8, ActivityRange: 2, SoundArray: DINGDING, DropItems: items([2023, 1.8], [2022, 2.2], [3021, 0.05], [3022, 0.05], [2130, 0.3], [2314, 0.1]) },
  { Id: 4201, Name: '远古咚咚', Model: 'Resources/Conventional/Monster7', Hp: 60, Type: RANGED, Hurt: 15, BulletId: 2, AttackTime: 1500, AttackRange: 6, AttackNum: 3, Exp: 6, ActivateRange: 10, ActivityRange: 1, SoundArray: DONGDONG, DropItems: items([2026, 1], [2007, 1.5], [3043, 0.01], [3044, 0.01]) },
  { Id: 4202, Name: '高级Brenlo咚咚', Model: 'Resources/Conventional/Monster3', Hp: 150, Type: RANGED, Hurt: 32, BulletId: 1, AttackTime: 1500, AttackRange: 6, AttackNum: 4, Exp: 10, ActivateRange: 10, ActivityRange: 1, SoundArray: DONGDONG, DropItems: items([2026, 1.5], [2025, 1.2], [2007, 1.5], [3043, 0.01], [3044, 0.01]) },
  { Id: 4203, Name: 'Brenlo咻咻', Model: 'Resources/Conventional/Monster4', Hp: 180, Type: RANGED, Hurt: 35, BulletId: 1, AttackTime: 1000, AttackRange: 6, AttackNum: 4, Exp: 11, ActivateRange: 8, ActivityRange: 2, SoundArray: DINGDING, DropItems: items([2026, 1.8], [2025, 2], [3023, 0.05], [3024, 0.05], [2130, 0.3], [2314, 0.1]) },
  { Id: 4301, Name: '远古当当', Model: 'Resources/Conventional/Monster5', Hp: 60, Type: MELEE, Hurt: 18, BulletId: null, AttackTime: 1500, AttackRange: 2, AttackNum: 4, Exp: 6, ActivateRange: 7, ActivityRange: 1, SoundArray: DANGDANG, DropItems: items([2017, 0.6], [2007, 1.5], [3045, 0.01], [3046, 0.01]) },
  { Id: 4302, Name: '高级Brenlo当当', Model: 'Resources/Conventional/Monster1', Hp: 150, Type: MELEE, Hurt: 36, BulletId: null, AttackTime: 1500, AttackRange: 2, AttackNum: 3, Exp: 10, ActivateRange: 10, ActivityRange: 1, SoundArray: DANGDANG, DropItems: items([2017, 1], [2028, 1.2], [2007, 1.5], [3045, 0.01], [3046, 0.01]) },
  { Id: 4303, Name: 'Brenlo咻咻', Model: 'Resources/Conventional/Monster4', Hp: 180, Type: RANGED, Hurt: 35, BulletId: 1, AttackTime: 1000, AttackRange: 6, AttackNum: 4, Exp: 11, ActivateRange: 8, ActivityRange: 2, SoundArray: DINGDING, DropItems: items([2017, 1.5], [2028, 2], [3025, 0.1], [2130, 0.3], [2314, 0.1]) },
];

export const EnemyTable: EnemyInfo[] = ROWS.map((row) => ({ ...USUAL, ...row }));
