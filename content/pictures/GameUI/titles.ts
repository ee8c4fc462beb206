/*
 * Turns words into drawn headings. Most are plain pairs of picture name and text, which the
 * exported table runs through title in one colour; those needing another size, paint or extra
 * drawing are written out after them. The two lettering calls differ in what they give back: title
 * yields a finished picture and can stand as an entry by itself, while logo yields markup that has
 * to be wrapped in picture with a size. The texts become part of the picture, so changing one
 * means changing its drawing, not a label placed over it.
 */
import { emoji, lifted } from '../kit/icons';
import { logo, title } from '../kit/lettering';
import { type Pictures, picture } from '../kit/Picture';
import { BLUE, GREEN, GREY, ORANGE, RED, WHITE } from '../kit/palette';
import { at, circle, line, path, rect, star } from '../kit/shapes';

/** Heads of windows, by picture name. */
const heads: Record<string, string> = {
  // Buildings that make things
  make_ui_6: '工作台',
  make_ui_10: '火箭',
  make_ui_12: '生命维系舱',
  make_ui_13: '无人深空探测器',
  make_ui_15: '消化改良器',
  make_ui_16: '植物培养基',
  make_ui_17: '简易火炉',
  make_ui_18: '工具装配台',
  make_ui_19: '织布机',
  make_ui_20: '缝纫机',
  make_ui_21: '机械装配台',
  make_ui_22: '盆栽珍木',
  make_ui_23: '锯木台',
  make_ui_24: '石窑',
  make_ui_25: '冶炼炉',
  make_ui_26: '高级材料加工台',
  make_ui_27: '化学工作台',
  make_ui_28: '精密车床',
  title_1601: '矿藏分拣机',
  title_1602: '研究所',
  title_1603: '陆基引力炮',
  title_oxygen: '氧气图腾',
  title_storage: '储物箱',
  title_generator: '发电机',
  title_repair: '修理',
  title_work: '制作队列',
  title_log: '工作日志',
  ui_dk: '开启插槽',
  speedpro: '加速制作',

  // What the player has and does
  title_backpack: '背包',
  title_build: '建造',
  title_skin: '皮肤',
  title_collection: '珍藏',
  title_merchant: '太空商人',
  title_shop: '商城',
  title_mail: '邮箱',
  title_sign: '签到',
  title_online: '在线奖励',
  title_level: '等级奖励',
  title_turntable: '幸运转盘',
  title_settings: '设置',
  title_help: '生存指南',
  title_map: '星际地图',
  title_festival: '新春活动',
  title_achievement: '成就',
  title_rename: '修改名字',
  title_rank: '排行榜',
  title_chat: '聊天',
  title_gift: '限时奖励',
  title_defense: '防御建筑',
  title_role: '选择角色',
  ui_renwu_6: '任务',
  ui_yijitansuo: '遗迹探索',

  // Friends and rifts
  ui_new_6: '推荐好友',
  ui_new_7: '好友',
  ui_new_9: '好友申请',
  ui_new_10: '添加好友',
  title_pvp: '时空裂隙',
  title_challenge: '选择对手',
  title_report: '战报',
  title_rules: '挑战规则',
};

/**
 * Every pair in heads becomes an entry of the same name, in orange and without a size of its own,
 * so title falls back on its default. The written entries follow the spread and would therefore
 * win over a head of the same name. Creative and survival mode each have an orange and a grey
 * heading with equal text and size 46, which keeps the two interchangeable. The ribbon ui_wmtg_2
 * is mirrored around x 310, so 20 answers 600 and 120 answers 500; its tails come first because
 * the middle part, starting at 80, has to cover their inner ends.
 */
export const titles: Pictures = {
  ...Object.fromEntries(Object.entries(heads).map(([name, text]) => [name, title(text, ORANGE)])),

  mode_ui_02: title('选择模式', ORANGE, 52),
  mode_ui_07: title('创造模式', ORANGE, 46),
  mode_ui_08: title('创造模式', GREY, 46),
  mode_ui_09: title('生存模式', ORANGE, 46),
  mode_ui_10: title('生存模式', GREY, 46),
  ui_zt_1: title('游戏暂停', WHITE, 50),
  ui_fuhuo: picture(
    620,
    230,
    `<g opacity=".95">${lifted(emoji('face-with-spiral-eyes', 310, 62, 112), 3)}</g>` +
      logo('你晕倒了', 310, 164, 92, RED),
  ),
  ui_wmtg_1: picture(
    640,
    130,
    [
      [56, 62, 0.8],
      [584, 62, 0.8],
    ]
      .map(([x, y, size]) =>
        at(x, y, path(star(5, 40, 19, 6), 'fill="v(#fff3ae,#ffab1f)" stroke="#8a4208" stroke-width="4"'), size),
      )
      .join('') + logo('完美通关', 320, 65, 96, ORANGE),
  ),
  ui_wmtg_2: picture(
    620,
    96,
    path(
      'M20 30L120 18V72L20 84L48 57Z',
      'fill="v(#e8452f,#a81f22)" stroke="#701418" stroke-width="3" stroke-linejoin="round"',
    ) +
      path(
        'M600 30L500 18V72L600 84L572 57Z',
        'fill="v(#e8452f,#a81f22)" stroke="#701418" stroke-width="3" stroke-linejoin="round"',
      ) +
      rect(80, 8, 460, 66, 12, 'fill="v(#ff8a68,#ea3f2c@.6,#cf2f26)" stroke="#701418" stroke-width="3"') +
      rect(86, 13, 448, 56, 8, 'fill="none" stroke="#ffd98a" stroke-opacity=".9" stroke-width="2"'),
  ),
  stamp_done: title('已领取', GREEN, 30),
  mode_ui_05: picture(
    460,
    440,
    rect(8, 8, 444, 424, 42, 'fill="none" stroke="#ffb02e" stroke-opacity=".35" stroke-width="16"') +
      rect(8, 8, 444, 424, 42, 'fill="none" stroke="v(#fff3b8,#ff9b1e)" stroke-width="7"') +
      `<g filter="drop(0,2,2,#050a1e,.5)">${circle(410, 50, 30, 'fill="v(#b6f07a,#4fb52b)" stroke="#ffffff" stroke-width="5"')}</g>` +
      line('M396 51L407 62L426 39', '#ffffff', 8),
    80,
  ),
  mode_ui_06: picture(120, 120, lifted(emoji('locked', 60, 58, 104), 4)),
  vs: title('VS', BLUE, 80),
};
