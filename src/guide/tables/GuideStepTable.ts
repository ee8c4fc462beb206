/** Offset of its middle from the middle of the stage, width and height. */
export type GuideArea = readonly [x: number, y: number, width: number, height: number];

export interface GuideStepInfo {
  /** What is said; words between asterisks stand out. */
  text?: string;
  /** ms before it is said; no touch counts until then. */
  after?: number;
  /** The guide speaks, at the left or the right; or the one who was saved does. Else the player thinks. */
  by?: 'left' | 'right' | 'npc';
  /** The whole screen darkens. */
  dark?: true;
  /** The lit part of the screen: controls by their names, `list.part` for one in a list's cell, or an area. */
  hole?: string | GuideArea;
  /** Touches in the hole reach the game. */
  through?: true;
  /** The hand swipes instead of tapping. */
  swipe?: true;
  /** What leads on: a touch, or so many ms, at the latest. Without it the game does. */
  ends?: 'tap' | 'press' | 'release' | number;
}

const LOOK: GuideArea = [0, -125, 400, 100];
const RAIDER: GuideArea = [20, 110, 300, 300];
const AHEAD: GuideArea = [0, 0, 300, 300];

/** The steps of the opening by their numbers; those that only do something have no row. */
// biome-ignore format: a row a line
export const GuideStepTable: Readonly<Record<number, GuideStepInfo>> = {
  0: { text: '这里是哪里?先在周围看看吧', dark: true, ends: 'tap' },
  1: { text: '*滑动空白区域*旋转朝向', hole: LOOK, swipe: true, ends: 'press' },
  2: { text: '*滑动空白区域*旋转朝向', hole: LOOK, swipe: true, ends: 'release' },
  3: { ends: 1010 },
  4: { text: '救命呀!', by: 'npc', ends: 'tap' },
  5: { text: '那边有人正在求救,*快过去看看*\n操作*方向舵*进行移动', hole: 'imgJoystickBackground', through: true },
  6: { ends: 510 },
  7: { text: '点击*Brenlo当当*救人!', hole: RAIDER, ends: 'tap' },
  8: { text: '*点击*怪物进行攻击！', hole: RAIDER, through: true },
  9: { text: '谢谢你救了我!\n这个给你!', by: 'npc', ends: 'tap' },
  11: { ends: 510 },
  12: { text: '可恶的怪物又来了\n快装备上武器', by: 'npc', ends: 'tap' },
  13: { text: '*点击*装备武器!', by: 'right', hole: 'itemList', through: true },
  14: { text: '现在可以轻松对付这些怪物了!', by: 'left', dark: true, ends: 'press' },
  16: { ends: 2500 },
  17: { text: '小心!这只怪物非常厉害!', by: 'left', dark: true, ends: 'tap' },
  19: { text: '哈哈!终于把这些讨\n厌的家伙赶跑了!', after: 510, by: 'npc', dark: true, ends: 'tap' },
  20: { text: '哎呀!不好,武器碎掉了', by: 'npc', dark: true, ends: 'tap' },
  21: { text: '没关系!只要*立刻修理*\n还是可以继续使用的!', by: 'left', dark: true, ends: 'tap' },
  22: { ends: 1000 },
  23: { text: '点击看看', by: 'right', hole: 'foreverSwordBox', through: true },
  24: { text: '那些可恶的怪物，把这里破坏的太\n严重了,要活下去就得先*修复*这里', by: 'left', dark: true, ends: 'tap' },
  25: { text: '这里正好有一些*方块*可以用！', by: 'left', dark: true, ends: 'tap' },
  27: { text: '*点击*选择*方块*', by: 'right', hole: 'itemList', through: true },
  28: { ends: 510 },
  29: { text: '*对准*想要放置的位置*点击*即可', by: 'right', hole: [0, -130, 240, 240], through: true, ends: 20000 },
  30: { ends: 510 },
  31: { text: '根据*地上的图样*进行修复吧!', by: 'right', hole: [0, 55, 420, 420], ends: 'tap' },
  33: { text: '如果不知道干什么可以*点击*这里\n查看*任务*哦!', by: 'left', hole: 'taskBox', ends: 'tap' },
  34: { text: '我找到一个*喷射塞子*,\n利用它就可以抓取更多的*方块*了!', by: 'left', dark: true, ends: 'press' },
  36: { text: '*点击*使用*喷射塞子*', by: 'right', hole: 'buildBtn', through: true },
  37: { ends: 510 },
  39: { text: '对准*空中的*漂浮物', by: 'right', hole: [0, 60, 200, 200], ends: 'tap' },
  40: { text: '点击发射*喷射塞子*', by: 'left', hole: 'attack2Btn', through: true, ends: 12000 },
  42: { ends: 510 },
  43: { text: '这里还有很多有用的碎片\n先把他们收集起来', hole: [0, 60, 240, 200], ends: 'tap' },
  45: { text: '快看看你抓到了什么！\n竟是*Tovi黑洞2.0*,这下可厉害了!', by: 'left', dark: true, ends: 'tap' },
  47: { text: '接下来再在地面上安装上*自动小炮*\n就再也不怕那些小怪了', by: 'left', dark: true, ends: 'tap' },
  48: { text: '点击打开*背包*', by: 'left', hole: 'packageBtn', through: true },
  49: { text: '选择*建造*分页', hole: 'buildBtn', through: true },
  50: { text: '建造*自动小炮*', hole: 'createBtn', through: true },
  59: { text: '捡到一个奇怪的东西', dark: true, ends: 'tap' },
  60: { text: '这是一张去到Tovi大陆的星图！\n按照图上标注的路线就可以返回\nTovi大陆了', after: 1900, dark: true, ends: 'tap' },
  61: { ends: 500 },
  62: { text: '星图收藏在这里了，可以随时查看', by: 'left', hole: 'locationBtn', ends: 'tap' },
  63: { ends: 510 },
  64: { text: '哈哈！我知道了修好这个*火箭*\n就可以返回*Tovi大陆*了！', by: 'right', hole: AHEAD, ends: 'tap' },
  65: { text: '置入已获得的材料', by: 'left', hole: 'putBtn', through: true },
  70: { text: '哇！这里就是*vu彗星群*吗？', by: 'left', dark: true, ends: 'tap' },
  71: { ends: 510 },
  72: { text: '这里有一台损坏的*陆基引力炮*,\n修好它可以快速获取资源哦!', by: 'left', hole: AHEAD, ends: 'tap' },
  73: { text: '哎呀!*Tovi黑洞2.0*\n在飞行过程中坏掉了', by: 'npc', after: 510, dark: true, ends: 'tap' },
  74: { text: '没关系!只要*立刻修理*\n还是可以继续使用的!', by: 'left', dark: true, ends: 'tap' },
  75: { ends: 1000 },
  77: { ends: 510 },
  78: { text: '打开*工作台*', by: 'right', hole: [30, 0, 150, 150], ends: 'tap' },
  79: { text: '点击进行*制作*', hole: 'btn_create', through: true },
  80: { text: '点击*加速*', by: 'right', hole: 'listSlots.btn_open', through: true },
  86: { text: '打开星图', hole: 'locationBtn', through: true },
  87: { ends: 1000 },
  88: { text: '点击遗迹图标', hole: 'mapList.ruin1', through: true },
  89: { text: '点击探索遗迹', hole: 'btn_go adBtn', through: true, ends: 20000 },
  91: { text: '哈哈!我们已经到达*心梦星*了!', by: 'left', dark: true, ends: 'tap' },
  92: { ends: 510 },
  93: { text: '快看那是什么?快过去看看!', by: 'left', hole: [0, -20, 210, 210], ends: 'tap' },
};
