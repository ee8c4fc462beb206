import { items } from '../../../core/tables/items';
import type { TaskInfo } from '../../tasks/tables/TaskTable';
import { TaskType } from '../../tasks/tables/TaskType';

type Row = Pick<TaskInfo, 'Name' | 'Type' | 'TargetId' | 'TargetNum' | 'Icon'> & { Ids: number[]; what: string };

const GRAB = { Name: '抓取', Type: TaskType.UseTool, Icon: 'subpkg/icon/1007.png' };
const GRABBED = '使用【喷射塞子】【微缩引力枪】【Tovi黑洞2.0】抓取';
const CROPS = [2119, 2120, 2121, 2122, 2123, 2125];
const WEAPONS = [2201, 2202, 2203, 2204, 2206, 2207, 2208, 2209, 2211, 2212, 2213, 2214, 2215, 2216, 2217];

// biome-ignore format: a row a line
const ROWS: Row[] = [
  { Ids: [11], ...GRAB, TargetId: [2004], TargetNum: 30, what: `${GRABBED}【无叶珍木】30次` },
  { Ids: [12], ...GRAB, TargetId: [1101], TargetNum: 30, what: `${GRABBED}【Brenlo星石块】30次` },
  { Ids: [13], ...GRAB, TargetId: [2006], TargetNum: 20, what: `${GRABBED}【星铜石】20次` },
  { Ids: [21, 22, 23], Name: '驱逐', Type: TaskType.AttackEnemy, TargetId: [], TargetNum: 5, Icon: 'subpkg/icon/92.png', what: '驱逐前来基地捣乱的怪物5只' },
  { Ids: [31, 32, 33], Name: '种植', Type: TaskType.Product, TargetId: CROPS, TargetNum: 10, Icon: 'subpkg/icon/69.png', what: '在【植物培养基】【盆栽珍木】中种植并收获农作物10次' },
  { Ids: [41, 42, 43], Name: '制作', Type: TaskType.Product, TargetId: WEAPONS, TargetNum: 2, Icon: 'subpkg/icon/1162.png', what: '在【工作台】【工具装配台】【机械装配台】【精密车床】中制作武器2件' },
];

/** One of these is drawn each day: all four kinds are as likely, so three rows stand for each. */
export const ActivityEveryTaskTable: TaskInfo[] = ROWS.flatMap(({ Ids, Name, what, ...row }) =>
  Ids.map((Id) => ({
    Id,
    TaskLockCondition: -1,
    Name: `新春-${Name}`,
    Des: `新春特别任务：${what}\n该任务将每日重置`,
    AwardGoldNum: 0,
    AwardItems: items([2502, 5], [2504, 5], [2501, 2]),
    ...row,
  })),
);
