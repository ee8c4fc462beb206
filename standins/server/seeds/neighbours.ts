import { newPlayer, type Player } from '../Player';
import { baseOf } from './baseOf';

/** Who was here before the first player, the most experienced first. */
const NAMES = [
  '老船长 银河旅人 夜航员 小螺丝 土豆博士 月球兔 蓝鲸七号 星尘',
  '铁锚 云上客 打捞王 半颗糖 守灯人 慢半拍 橘子汽水 光年邮差',
  '阿土 风铃 失重猫 补天工 晚安地球 三号舱 捡漏大师 新来的',
].flatMap((row) => row.split(' '));

const idOf = (place: number) => `star${String(place + 1).padStart(4, '0')}`;

/** They want to know everybody. */
export const SOCIABLE = [idOf(3), idOf(5)];

export function neighbours(): [id: string, player: Player][] {
  const bases = [1, 2, 3].map(baseOf);
  return NAMES.map((name, place) => {
    const level = 48 - 2 * place;
    const visits = (place * 37) % 101;
    const scores = { 1: 400 + level * 45, 2: 2 * level * level, 3: visits };
    const farid = 9003 + Math.floor(level / 9);
    const builddata = bases[Math.floor(level / 17)];
    return [idOf(place), newPlayer({ name, level, sex: 1 + (place % 2), builddata, visits, scores, farid })];
  });
}
