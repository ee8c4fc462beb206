import type { Player } from '../World';
import { baseOf } from './baseOf';

/** Who was here before the first player: id, name, level, skin, farthest area, rift score, visits. */
const NEIGHBOURS: [
  id: string,
  name: string,
  level: number,
  sex: number,
  farid: number,
  score: number,
  visits: number,
][] = [
  ['star0001', '老船长', 42, 1, 9008, 5210, 310],
  ['star0002', '银河旅人', 35, 2, 9007, 3875, 95],
  ['star0003', '夜航员', 28, 1, 9006, 2440, 41],
  ['star0004', '小螺丝', 24, 2, 9005, 1630, 128],
  ['star0005', '土豆博士', 19, 1, 9005, 980, 17],
  ['star0006', '月球兔', 15, 2, 9004, 455, 66],
  ['star0007', '蓝鲸七号', 12, 1, 9003, 140, 8],
  ['star0008', '星尘', 10, 2, 9003, 0, 3],
];
/** They want to know everybody. */
export const SOCIABLE = ['star0004', 'star0006'];

export function neighbours(): [id: string, player: Player][] {
  return NEIGHBOURS.map(([id, name, level, sex, farid, score, visits]) => {
    const size = Math.min(Math.ceil(level / 12), 3);
    const builddata = baseOf(size);
    return [
      id,
      {
        ...{ name, headimg: '', level, sex, otherdata: '', builddata },
        ...{ friends: [], asking: [], jobs: [], hurt: null },
        ...{ visits, farid, scores: { 1: 400 + level * 45, 2: score, 3: visits } },
      },
    ];
  });
}
