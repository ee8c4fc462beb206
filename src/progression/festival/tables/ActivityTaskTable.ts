import { items } from '../../../core/tables/items';
import type { TaskInfo } from '../../tasks/tables/TaskTable';
import { TaskType } from '../../tasks/tables/TaskType';

type Kind = Pick<TaskInfo, 'Name' | 'Type' | 'TargetId' | 'Icon'> & {
  counts: [first: number, second: number, third: number];
  describe(count: number): string;
};

// biome-ignore format: a row a line
const KINDS: Kind[] = [
  { Name: '补充氧气', Type: TaskType.UseItem, TargetId: [2002], counts: [20, 40, 80], describe: (n) => `向氧气图腾补充${n}次氧气`, Icon: 'subpkg/icon/1003.png' },
  { Name: '探索空域', Type: TaskType.RuinsExplore, TargetId: [], counts: [5, 10, 20], describe: (n) => `在任意空域探索任意遗迹${n}次`, Icon: 'subpkg/map/map1_3.png' },
  { Name: '观看视频', Type: TaskType.WatchAds, TargetId: [-2], counts: [10, 20, 40], describe: (n) => `累积观看视频广告${n}次`, Icon: 'subpkg/GameUI/mode_icon_01.png' },
  { Name: '吃烤番薯', Type: TaskType.UseItem, TargetId: [2124], counts: [20, 40, 80], describe: (n) => `累积吃${n}个烤番薯`, Icon: 'subpkg/icon/38.png' },
  { Name: '建造砖块', Type: TaskType.MakeBuilding, TargetId: [1101], counts: [40, 80, 160], describe: (n) => `在基地累积放置${n}块Brenlo星石块`, Icon: 'subpkg/icon/2.png' },
];

const ROUNDS = [
  { name: '一', AwardGoldNum: 50, AwardItems: items([2503, 5]) },
  { name: '二', AwardGoldNum: 100, AwardItems: items([2504, 10], [2503, 5]) },
  { name: '三', AwardGoldNum: 100, AwardItems: items([2502, 10], [2504, 10]) },
];

/** The first id of these tasks; the tasks of a single day have lower ones. */
export const FIRST_OF_FESTIVAL = 100;

/** What the whole festival asks for: each kind three times, all at once. */
export const ActivityTaskTable: TaskInfo[] = ROUNDS.flatMap(({ name, ...awards }, round) =>
  KINDS.map(({ Name, counts, describe, ...kind }, index) => ({
    Id: FIRST_OF_FESTIVAL + 10 * round + index,
    TaskLockCondition: -1,
    Name: `新春-${Name}（${name}）`,
    Des: `在活动期间，${describe(counts[round])}`,
    TargetNum: counts[round],
    ...kind,
    ...awards,
  })),
);
