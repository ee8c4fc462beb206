/*
 * Defines the shape of a task and lists the main tasks as a single chain. The chain starts at the
 * row whose `TaskLockCondition` is -1, and from there each row names the Id of the row above it:
 * 530, 531, 533, 537, 516 and so on to 521. Taking out or moving a row therefore means relinking
 * the one after it. `DelTaskId` keeps the Ids that left the chain, and none of them is used by a
 * row here.
 */
import type { ItemData } from '../../../core/ItemData';
import { items } from '../../../core/tables/items';
import { TaskType } from './TaskType';

/**
 * Also the shape of the rows in `WatchAdsRewards`, so a change to a field touches both lists.
 */
export interface TaskInfo {
  /**
   * Not in rising order, since 537 comes before 516; order comes from the lock. The video rewards
   * count up from 400, clear of the numbers here, and a new Id should also stay out of
   * `DelTaskId`.
   */
  Id: number;
  /** The task that must have been rewarded before this one, or -1. */
  TaskLockCondition: number;
  Name: string;
  /**
   * Decides how `TargetId` is read: 1101 is a block to place in task 530, under `MakeBuilding`,
   * but an item to catch in task 531, under `UseTool`.
   */
  Type: TaskType;
  /**
   * Plain text that repeats the target: task 531 says 15 blocks and has a `TargetNum` of 15, so
   * the two must be changed together.
   */
  Des: string;
  /** What counts, by the type: items, buildings, areas, ruins or monsters. Empty for any. */
  TargetId: number[];
  /**
   * How many of the targets are needed. With an empty `TargetId`, as in task 537, 2 monsters of
   * whatever kind will do.
   */
  TargetNum: number;
  /**
   * May be 0, as in task 535, which then pays in items alone.
   */
  AwardGoldNum: number;
  /**
   * May be empty, as in task 536, which then pays in gold alone; code that shows the rewards has
   * to cope with either one missing.
   */
  AwardItems: ItemData[];
  /**
   * Written out for each row and not built from the target: tasks 533 and 537 share one picture
   * though only the first has a target.
   */
  Icon: string;
}

/** The main tasks, one after the other. */
// biome-ignore format: a row a line
export const TaskTable: TaskInfo[] = [
  { Id: 530, TaskLockCondition: -1, Name: '建造方块I', Type: TaskType.MakeBuilding, Des: '按照地面上的图样放置4块Brenlo星石块', TargetId: [1101], TargetNum: 4, AwardGoldNum: 15, AwardItems: items([1101, 3], [2004, 5], [2001, 3]), Icon: 'subpkg/icon/2.png' },
  { Id: 531, TaskLockCondition: 530, Name: '抓取漂浮物', Type: TaskType.UseTool, Des: '使用喷射塞子抓取15块Brenlo星石块', TargetId: [1101], TargetNum: 15, AwardGoldNum: 15, AwardItems: items([1101, 5], [2003, 5], [2006, 5]), Icon: 'subpkg/icon/2.png' },
  { Id: 533, TaskLockCondition: 531, Name: '自动小炮I', Type: TaskType.MakeBuilding, Des: '在基地上开阔的位置放置1台自动小炮', TargetId: [1223], TargetNum: 1, AwardGoldNum: 15, AwardItems: items([2001, 3], [2006, 3], [2004, 5]), Icon: 'subpkg/icon/122.png' },
  { Id: 537, TaskLockCondition: 533, Name: '保卫基地', Type: TaskType.AttackEnemy, Des: '保护你的基地，击杀两个入侵的怪物！', TargetId: [], TargetNum: 2, AwardGoldNum: 15, AwardItems: items([2001, 5], [2003, 5], [1101, 5]), Icon: 'subpkg/icon/122.png' },
  { Id: 516, TaskLockCondition: 537, Name: '火箭I', Type: TaskType.FireRocket, Des: '修复好火箭，然后点火出发！前往Ostrel彗星群！', TargetId: [9002], TargetNum: 1, AwardGoldNum: 15, AwardItems: items([2125, 2], [2003, 7], [1101, 10]), Icon: 'subpkg/icon/1006.png' },
  { Id: 535, TaskLockCondition: 516, Name: '建造工作台', Type: TaskType.MakeBuilding, Des: '在基地上放置一个工作台', TargetId: [1201], TargetNum: 1, AwardGoldNum: 0, AwardItems: items([2004, 10], [1101, 10], [2002, 8]), Icon: 'subpkg/icon/61.png' },
  { Id: 536, TaskLockCondition: 535, Name: '修复引力炮', Type: TaskType.Repair, Des: '小鹿在基地上发现了一门陆基引力炮，去把它修复好吧！', TargetId: [1603], TargetNum: 1, AwardGoldNum: 15, AwardItems: [], Icon: 'subpkg/icon/90.png' },
  { Id: 502, TaskLockCondition: 536, Name: '制作星启石', Type: TaskType.Product, Des: '在工作台上制作一个星启石，来获得氧气护罩', TargetId: [2002], TargetNum: 1, AwardGoldNum: 0, AwardItems: items([1101, 15], [2003, 10]), Icon: 'subpkg/icon/1003.png' },
  { Id: 527, TaskLockCondition: 502, Name: '制作星铜斧', Type: TaskType.Product, Des: '在工作台上制作一把星铜斧', TargetId: [2203], TargetNum: 1, AwardGoldNum: 15, AwardItems: items([2998, 1], [2202, 1], [2204, 1]), Icon: 'subpkg/icon/1156.png' },
  { Id: 508, TaskLockCondition: 527, Name: '遗迹I', Type: TaskType.RuinsExplore, Des: '前往遗迹：太空遗迹进行探索', TargetId: [10001], TargetNum: 1, AwardGoldNum: 0, AwardItems: items([1203, 1], [1204, 1], [1207, 1]), Icon: 'subpkg/map/ui_yij_5.png' },
  { Id: 513, TaskLockCondition: 508, Name: '建造探测器', Type: TaskType.MakeBuilding, Des: '在基地建造无人深空探测器', TargetId: [1209], TargetNum: 1, AwardGoldNum: 15, AwardItems: items([2207, 1]), Icon: 'subpkg/icon/66.png' },
  { Id: 514, TaskLockCondition: 513, Name: '探索I', Type: TaskType.OpenMap, Des: '在无人深空探测器中探索空域：心梦星', TargetId: [9003], TargetNum: 1, AwardGoldNum: 20, AwardItems: items([2208, 1]), Icon: 'subpkg/icon/104.png' },
  { Id: 509, TaskLockCondition: 514, Name: '遗迹II', Type: TaskType.RuinsExplore, Des: '前往遗迹：碎裂巨岩进行探索', TargetId: [10011], TargetNum: 1, AwardGoldNum: 20, AwardItems: items([2211, 1]), Icon: 'subpkg/map/ui_yij_1.png' },
  { Id: 529, TaskLockCondition: 509, Name: '遗迹III', Type: TaskType.RuinsExplore, Des: '前往遗迹：珍木林进行探索', TargetId: [10012], TargetNum: 1, AwardGoldNum: 50, AwardItems: [], Icon: 'subpkg/map/ui_yij_4.png' },
  { Id: 522, TaskLockCondition: 529, Name: '探索II', Type: TaskType.OpenMap, Des: '在无人深空探测器中探索空域：心梦星环', TargetId: [9004], TargetNum: 1, AwardGoldNum: 50, AwardItems: [], Icon: 'subpkg/icon/107.png' },
  { Id: 520, TaskLockCondition: 522, Name: '遗迹IV', Type: TaskType.RuinsExplore, Des: '前往遗迹：哈雷矿坑进行探索', TargetId: [10021], TargetNum: 1, AwardGoldNum: 50, AwardItems: [], Icon: 'subpkg/map/ui_yij_3.png' },
  { Id: 521, TaskLockCondition: 520, Name: '遗迹V', Type: TaskType.RuinsExplore, Des: '前往遗迹：闪光冰原进行探索', TargetId: [10022], TargetNum: 1, AwardGoldNum: 50, AwardItems: [], Icon: 'subpkg/map/ui_yij_2.png' },
];

/** Main tasks of earlier builds, which saves may still know. */
export const DelTaskId = [532, 534, 503, 526, 504, 512, 524, 505, 525, 506, 528, 510, 511, 519, 507, 515, 517, 518];
