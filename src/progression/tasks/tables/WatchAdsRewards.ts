import { items } from '../../../core/tables/items';
import type { TaskInfo } from './TaskTable';
import { TaskType } from './TaskType';

const FIRST = 400;

/** Videos watched in all, and the gold that they bring. */
// biome-ignore format: a step a line
const STEPS: [videos: number, gold: number][] = [
  [1, 5], [2, 5], [3, 5], [4, 5],
  [5, 20], [10, 30], [15, 40],
  [20, 50], [25, 50], [30, 50], [35, 50], [40, 50], [45, 50], [50, 50], [55, 50], [60, 50],
  [65, 50], [70, 50], [75, 50], [80, 50], [85, 50], [90, 50], [95, 50], [100, 50],
];

/** One after the other, like the main tasks. */
export const WatchAdsRewards: TaskInfo[] = STEPS.map(([videos, gold], index) => ({
  Id: FIRST + index,
  TaskLockCondition: index === 0 ? -1 : FIRST + index - 1,
  Name: '观看视频',
  Type: TaskType.WatchAds,
  Des: `观看${videos}次广告。`,
  TargetId: [-2],
  TargetNum: videos,
  AwardGoldNum: gold,
  AwardItems: items([8006, 2]),
  Icon: 'subpkg/GameUI/mode_icon_01.png',
}));
