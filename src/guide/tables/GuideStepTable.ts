import type { Control } from '../../engine';

/** Offset of its middle from the middle of the stage, width and height. */
export type GuideArea = readonly [x: number, y: number, width: number, height: number];

/** A control, or its name, of a list the first cell, or an area. */
export type Hole = string | (() => Control | undefined) | GuideArea;

export interface GuideStepInfo {
  /** What is said; words between asterisks stand out. */
  text?: string;
  /** The lit part of the screen. */
  hole?: Hole;
  /** Touches in the hole reach the game. */
  through?: true;
  /** The hand swipes instead of tapping. */
  swipe?: true;
  /** The guide speaks for the player, before a dark screen; or the one who was saved does. */
  speaker?: 'guide' | 'npc';
  /** What leads on: a touch, or so many ms, at the latest. Without it the game does. */
  ends?: 'tap' | 'press' | 'release' | number;
}

const LOOK: GuideArea = [0, -125, 400, 100];
const RAIDER: GuideArea = [20, 110, 300, 300];

/** The steps of the opening by their numbers; those that only do something have no row. */
// biome-ignore format: a row a line
export const GuideStepTable: Readonly<Record<number, GuideStepInfo>> = {
  0: { text: '这里是哪里?先在周围看看吧', speaker: 'guide', ends: 'tap' },
  1: { text: '*滑动空白区域*旋转朝向', hole: LOOK, swipe: true, ends: 'press' },
  2: { text: '*滑动空白区域*旋转朝向', hole: LOOK, swipe: true, ends: 'release' },
  3: { ends: 1010 },
  4: { text: '救命呀!', speaker: 'npc', ends: 'tap' },
  5: { text: '那边有人正在求救,快过去看看\n操作*方向舵*进行移动', hole: 'imgJoystickBackground', through: true },
  6: { ends: 510 },
  7: { text: '点击*Brenlo当当*救人!', hole: RAIDER, ends: 'tap' },
  8: { text: '*点击*怪物进行攻击！', hole: RAIDER, through: true },
  9: { text: '谢谢你救了我!\n这个给你!', speaker: 'npc', ends: 'tap' },
  11: { ends: 510 },
  12: { text: '可恶的怪物又来了\n快装备上武器', speaker: 'npc', ends: 'tap' },
  13: { text: '*点击*装备武器!', hole: 'itemList', through: true },
  14: { text: '现在可以轻松对付这些怪物了!', speaker: 'guide', ends: 'press' },
  16: { ends: 1510 },
  17: { text: '小心!这只怪物非常厉害!', speaker: 'guide', ends: 'tap' },
  19: { text: '哈哈!终于把这些讨厌的家伙赶跑了!', speaker: 'npc', ends: 'tap' },
  20: { text: '哎呀!不好,武器碎掉了', speaker: 'npc', ends: 'tap' },
  21: { text: '没关系!只要*立刻修理*还是可以继续使用的!', speaker: 'guide', ends: 'tap' },
  22: { ends: 1000 },
  23: { text: '点击看看', hole: 'foreverSwordBox', through: true },
  24: { text: '那些可恶的怪物，把这里破坏的太严重了,要活下去就得先*修复*这里', speaker: 'guide', ends: 'tap' },
  25: { text: '这里正好有一些*方块*可以用！', speaker: 'guide', ends: 'tap' },
  27: { text: '*点击*选择*方块*', hole: 'itemList', through: true },
  28: { ends: 510 },
  29: { text: '*对准*想要放置的位置*点击*即可', hole: [0, -130, 240, 240], through: true, ends: 20000 },
  30: { ends: 510 },
  31: { text: '根据*地上的图样*进行修复吧!', hole: [0, 55, 420, 420], ends: 'tap' },
  33: { text: '如果不知道干什么可以*点击*这里\n查看*任务*哦!', hole: 'taskBox', ends: 'tap' },
  34: { text: '我找到一个*喷射塞子*,利用它就可以抓取更多的*方块*了!', speaker: 'guide', ends: 'press' },
  36: { text: '*点击*使用*喷射塞子*', hole: 'buildBtn', through: true },
  37: { ends: 510 },
  39: { text: '对准*空中的*漂浮物', hole: [0, 60, 200, 200], ends: 'tap' },
  40: { text: '点击发射*喷射塞子*', hole: 'attack2Btn', through: true, ends: 12000 },
  42: { ends: 510 },
  43: { text: '这里还有很多有用的碎片\n先把他们收集起来', hole: [0, 60, 240, 200], ends: 'tap' },
  45: { text: '快看看你抓到了什么！竟是*Tovi黑洞2.0*,这下可厉害了!', speaker: 'guide', ends: 'tap' },
  47: { text: '接下来再在地面上安装上*自动小炮*\n就再也不怕那些小怪了', speaker: 'guide', ends: 'tap' },
  48: { text: '点击打开*背包*', hole: 'packageBtn', through: true },
  49: { text: '选择*建造*分页', hole: 'buildBtn', through: true },
  50: { text: '建造*自动小炮*', hole: 'createBtn', through: true },
};
