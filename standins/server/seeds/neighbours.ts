import { newPlayer, type Player } from '../Player';
import { BASE_MAPS } from './baseMaps';
import { baseOf } from './baseOf';

/** Who was here before the first player, the most experienced first. */
const NAMES = [
  '老船长 银河旅人 夜航员 小螺丝 土豆博士 月球兔 蓝鲸七号 星尘',
  '铁锚 云上客 打捞王 半颗糖 守灯人 慢半拍 橘子汽水 光年邮差',
  '阿土 风铃 失重猫 补天工 晚安地球 三号舱 捡漏大师 新来的',
].map((row) => row.split(' '));

const idOf = (place: number) => `star${String(place + 1).padStart(4, '0')}`;

/** They want to know everybody. */
export const SOCIABLE = [idOf(3), idOf(5)];

export function neighbours(): [id: string, player: Player][] {
  const bases = BASE_MAPS.map(baseOf).reverse();
  return NAMES.flat().map((name, place) => {
    const level = Math.min(20, 26 - Math.floor(place * 0.8));
    const visits = (place * 37) % 101;
    // Raiders meet those of about their own score.
    const scores = { 1: 400 + level * 100, 2: 25 * (NAMES.flat().length - place) ** 2, 3: visits };
    const farid = 9003 + Math.floor(level / 4);
    const builddata = bases[NAMES.findIndex((row) => row.includes(name))];
    const sex = 1 + (place % 2);
    const headimg = `subpkg/tx/tx_${sex}.png`;
    return [idOf(place), newPlayer({ name, headimg, level, sex, builddata, visits, scores, farid })];
  });
}
