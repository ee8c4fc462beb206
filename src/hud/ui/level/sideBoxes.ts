import { LIGHT, OVER_WORLD, redDot } from '../../../windows/ui/marks';

const PANEL = { skin: 'subpkg/GameUI/hud_panel.png', sizeGrid: '28,28,28,28' } as const;
const GOAL_TEXT = { fontSize: 20, bold: true, width: 70, align: 'center', y: 64 } as const;

const TURNTABLE = { width: 79, height: 79, right: 16, top: 362 } as const;

/** A column at the right edge. */
export const smallButtons = [
  {
    type: 'Button',
    props: { var: 'turnBtn', skin: 'subpkg/GameUI/hud_turntable.png', ...TURNTABLE, anchorX: 0.5, anchorY: 0.5 },
  },
  { type: 'Box', props: { var: 'turnGlow', ...TURNTABLE } },
  { type: 'Button', props: { var: 'getgoldBtn', skin: 'subpkg/GameUI/hud_developer.png', left: 40, top: 214 } },
] as const;

export const rareButtons = [
  {
    type: 'Button',
    props: { var: 'btnRecord', skin: 'subpkg/GameUI/bt_lp_1.png', right: 206, top: 363, visible: false },
    child: [
      {
        type: 'Label',
        props: {
          var: 'txtRecordText',
          text: '录屏',
          fontSize: 20,
          ...OVER_WORLD,
          width: 76,
          align: 'center',
          y: 50,
        },
      },
    ],
  },
  {
    type: 'Button',
    props: {
      var: 'More',
      skin: 'subpkg/GameUI/hud_more.png',
      width: 65,
      height: 65,
      right: 296,
      top: 369,
      visible: false,
    },
    child: [
      {
        type: 'Label',
        props: {
          text: '更多\n游戏',
          fontSize: 24,
          ...LIGHT,
          stroke: 2,
          strokeColor: '#10183a',
          align: 'center',
          centerX: 0,
          centerY: 0,
        },
      },
    ],
  },
] as const;

export const helpButton = [
  {
    type: 'Button',
    props: { var: 'helpBtn', skin: 'subpkg/GameUI/bt_bz_1.png', right: 112, top: 362, visible: false },
  },
] as const;

export const taskBox = [
  {
    type: 'Button',
    props: { var: 'taskBox', ...PANEL, width: 247, height: 80, right: 16, top: 240 },
    child: [
      { type: 'Image', props: { var: 'taskImg', width: 50, height: 50, x: 12, y: 15 } },
      {
        type: 'Label',
        props: {
          var: 'taskLabel',
          text: '',
          fontSize: 20,
          ...LIGHT,
          wordWrap: true,
          leading: 2,
          x: 70,
          width: 168,
          height: 80,
          valign: 'middle',
        },
      },
      redDot('taskDot'),
    ],
  },
] as const;

/** The size of a grade, beside that of its picture. */
export const BADGE = 0.3;
/** Grows from its middle. */
const BUMPS = { anchorX: 0.5, anchorY: 0.5, centerX: 0 } as const;

/** What is to be done in a ruin, and what is left of a raided base. */
export const goals = [
  {
    type: 'Image',
    props: { var: 'targetBox', ...PANEL, width: 247, height: 120, right: 16, top: 220 },
    child: [
      { type: 'Label', props: { text: '遗迹目标', fontSize: 20, color: '#ffd15c', bold: true, centerX: 0, y: 6 } },
      {
        type: 'List',
        props: { var: 'targetList', repeatX: 3, repeatY: 1, spaceX: 10, centerX: 0, y: 28 },
        child: [
          {
            type: 'Box',
            props: { name: 'render', width: 70, height: 90 },
            child: [
              { type: 'Image', props: { name: 'targetImg', width: 56, height: 56, x: 7, y: 6 } },
              { type: 'Label', props: { name: 'targetLabel', ...GOAL_TEXT, color: '#ffffff' } },
              { type: 'Label', props: { name: 'reachLabel', text: '达成', ...GOAL_TEXT, color: '#ff8e00' } },
            ],
          },
        ],
      },
    ],
  },
  {
    type: 'Image',
    props: { var: 'scoreBox_pvp', ...PANEL, width: 247, height: 170, right: 16, top: 220, visible: false },
    child: [
      { type: 'Label', props: { text: '剩余建筑', fontSize: 20, color: '#ffd15c', bold: true, x: 16, y: 10 } },
      {
        type: 'List',
        props: { var: 'targetList_pvp', repeatX: 1, repeatY: 2, spaceY: 10, x: 14, y: 42 },
        child: [
          {
            type: 'Box',
            props: { name: 'render', width: 180, height: 40 },
            child: [
              { type: 'Image', props: { name: 'targetImg', width: 40, height: 40 } },
              { type: 'Label', props: { name: 'nameLabel', fontSize: 20, color: '#ffffff', x: 48, y: -4 } },
              {
                type: 'Label',
                props: { name: 'targetLabel', fontSize: 20, color: '#7aff00', bold: true, x: 48, y: 19 },
              },
            ],
          },
        ],
      },
      {
        type: 'Label',
        props: { text: '评级', fontSize: 20, color: '#ffd15c', bold: true, x: 204, y: 10, anchorX: 0.5 },
      },
      {
        type: 'Image',
        props: {
          var: 'scoreImg_pvp',
          skin: 'subpkg/pvp/score_1.png',
          x: 204,
          y: 79,
          scaleX: BADGE,
          scaleY: BADGE,
          anchorX: 0.5,
          anchorY: 0.5,
        },
      },
    ],
  },
  {
    type: 'Image',
    props: { var: 'timeBox_pvp', ...PANEL, width: 300, height: 150, centerX: 0, top: 6, visible: false },
    child: [
      {
        type: 'Label',
        props: { text: '挑战倒计时', fontSize: 32, color: '#ff8e00', bold: true, centerX: 0, y: 12 },
      },
      {
        type: 'Label',
        props: { var: 'timeLabel_pvp', text: '05:00', fontSize: 36, ...LIGHT, ...BUMPS, centerY: 3 },
      },
      {
        type: 'Label',
        props: { var: 'scoreLabel_pvp', text: '', fontSize: 28, color: '#f4ff00', bold: true, ...BUMPS, centerY: 46 },
      },
      {
        type: 'Image',
        props: {
          var: 'ratioImg_pvp',
          skin: 'subpkg/pvp/ui_sklx_7.png',
          left: -56,
          bottom: -20,
          scaleX: 0.7,
          scaleY: 0.7,
        },
      },
    ],
  },
] as const;
