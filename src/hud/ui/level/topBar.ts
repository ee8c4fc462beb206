import { LIGHT, OVER_WORLD, redDot } from '../../../windows/ui/marks';

/** A button of the settings row. */
export const ROUND = { width: 63, height: 63, top: 0 } as const;

export const foldButton = {
  type: 'Button',
  props: { var: 'shrinkBtn', skin: 'subpkg/GameUI/hud_fold.png', right: 42, top: 149, anchorX: 0.5, anchorY: 0.5 },
} as const;

export const settingsRow = [
  {
    type: 'Box',
    props: { var: 'settingBox', width: 390, height: 63, right: 100, top: 150, mouseThrough: true },
    child: [
      { type: 'Button', props: { var: 'settingBtn', skin: 'subpkg/GameUI/hud_settings.png', ...ROUND, right: 0 } },
      {
        type: 'Button',
        props: { var: 'emailBtn', skin: 'subpkg/GameUI/hud_mail.png', ...ROUND, right: 80 },
        child: [redDot('emailDot')],
      },
      { type: 'Button', props: { var: 'friendBtn', skin: 'subpkg/GameUI/hud_friends.png', ...ROUND, right: 160 } },
      {
        type: 'Button',
        props: { var: 'locationBtn', skin: 'subpkg/GameUI/battle_bt_map.png', ...ROUND, right: 240 },
        child: [
          redDot('dotLocation'),
          {
            type: 'Box',
            props: { var: 'mouseLocation', width: 60, height: 60, x: 30, y: 34, mouseEnabled: false, visible: false },
            child: [
              {
                type: 'Image',
                compId: 201,
                props: { skin: 'subpkg/GameUI/shou.png', x: 40, y: 44, anchorX: 0.5, anchorY: 0.5 },
              },
              {
                type: 'Image',
                compId: 202,
                props: { skin: 'subpkg/GameUI/shou3.png', x: 10, y: 8, anchorX: 0.5, anchorY: 0.5, visible: false },
              },
            ],
          },
        ],
      },
      { type: 'Button', props: { var: 'rankBtn', skin: 'subpkg/GameUI/hud_rank.png', ...ROUND, right: 320 } },
    ],
  },
  foldButton,
] as const;

const plate = (width: number, height: number) =>
  ({
    type: 'Image',
    props: { skin: 'subpkg/GameUI/hud_plate.png', sizeGrid: '20,24,20,24', width, height },
  }) as const;

/** Gold, and where there is more. */
export const goldBox = (place: { x?: number; y?: number; left?: number; top?: number }) =>
  ({
    type: 'Button',
    props: { var: 'goldBox', ...place, width: 160, height: 38 },
    child: [
      plate(160, 38),
      { type: 'Image', props: { skin: 'subpkg/GameUI/battle_icon_03.png', x: -10, centerY: 0 } },
      {
        type: 'Label',
        props: {
          var: 'goldNum',
          text: '0',
          fontSize: 26,
          color: '#ffe27a',
          bold: true,
          x: 42,
          width: 90,
          align: 'center',
          height: 38,
          valign: 'middle',
        },
      },
      { type: 'Image', props: { skin: 'subpkg/GameUI/plus.png', right: -12, centerY: 0 } },
    ],
  }) as const;

/** Tells friends of the game. */
export const shareButton = (place: { x?: number; y?: number; left?: number; top?: number }) =>
  ({
    type: 'Button',
    props: { var: 'shareBtn', ...place, width: 110, height: 38 },
    child: [
      plate(110, 38),
      {
        type: 'Label',
        props: { text: '分享游戏', fontSize: 20, ...LIGHT, width: 110, align: 'center', height: 38, valign: 'middle' },
      },
    ],
  }) as const;

/** Workers, shop and gold. */
export const titleBar = [
  {
    type: 'Box',
    props: { var: 'titleBox', left: 482, top: 42, width: 560, height: 46, mouseThrough: true },
    child: [
      {
        type: 'Button',
        props: { var: 'workBox', x: 0, y: 0, width: 120, height: 45 },
        child: [
          plate(120, 45),
          { type: 'Image', props: { skin: 'subpkg/GameUI/hud_worker.png', x: 4, centerY: -2 } },
          {
            type: 'Label',
            props: {
              var: 'workLabel',
              text: '0/3',
              fontSize: 30,
              ...LIGHT,
              x: 46,
              width: 66,
              align: 'center',
              height: 45,
              valign: 'middle',
            },
          },
        ],
      },
      {
        type: 'Button',
        props: { var: 'shopBox', x: 134, y: 0, width: 120, height: 46 },
        child: [
          plate(120, 46),
          { type: 'Image', props: { skin: 'subpkg/GameUI/hud_shop.png', x: 4, centerY: -2 } },
          {
            type: 'Label',
            props: { text: '商城', fontSize: 28, ...LIGHT, x: 50, height: 46, valign: 'middle' },
          },
        ],
      },
      goldBox({ x: 268, y: 4 }),
      shareButton({ x: 442, y: 4 }),
    ],
  },
] as const;

const CIRCLE = { width: 90, height: 90, top: 110, anchorX: 0.5, anchorY: 0.5 } as const;
const disc = { type: 'Image', props: { skin: 'subpkg/GameUI/hud_round.png', width: 90, height: 90 } } as const;

/** A small text under a round button. */
const under = <const Name extends string>(name: Name, y = 80) =>
  ({
    type: 'Label',
    props: { var: name, text: '', fontSize: 20, ...OVER_WORLD, x: -10, width: 110, align: 'center', y },
  }) as const;

/** Fills the round button from below. */
const gauge = <const Name extends string>(name: Name) =>
  ({
    type: 'Panel',
    props: { var: name, width: 90, height: 1, bottom: 0, mouseEnabled: false },
    child: [{ type: 'Image', props: { skin: 'subpkg/GameUI/hud_round_fill.png', bottom: 0 } }],
  }) as const;

const art = (compId: number, skin: string, size: number, rotation = 0) =>
  ({
    type: 'Image',
    compId,
    props: { skin, width: size, height: size, x: 45, y: 45, anchorX: 0.5, anchorY: 0.5, rotation },
  }) as const;

const gaugeArt = <const Name extends string>(name: Name, skin: string, size: number, rotation = 0) =>
  ({
    type: 'Image',
    props: { var: name, skin, width: size, height: size, x: 45, y: 45, anchorX: 0.5, anchorY: 0.5, rotation },
  }) as const;

/** What is offered for a while, below the meters. */
export const roundButtons = [
  { type: 'Button', props: { var: 'pauseBtn', skin: 'subpkg/GameUI/hud_pause.png', left: 40, top: 130 } },
  {
    type: 'Button',
    props: { var: 'signBtn', ...CIRCLE, left: 130 },
    child: [disc, art(101, 'subpkg/GameUI/hud_sign.png', 64), redDot('signDot', 0, 0)],
  },
  {
    type: 'Button',
    props: { var: 'onlineBtn', ...CIRCLE, left: 240 },
    child: [
      disc,
      art(102, 'subpkg/GameUI/hud_gift.png', 64),
      under('onlineTime', 76),
      {
        type: 'Label',
        props: { text: '在线奖励', fontSize: 20, ...OVER_WORLD, x: -10, width: 110, align: 'center', y: 99 },
      },
    ],
  },
  {
    type: 'Button',
    props: { var: 'chestBox', ...CIRCLE, left: 350, visible: false },
    child: [disc, gauge('chestPro'), gaugeArt('chestImg', 'subpkg/icon/1400.png', 66)],
  },
  {
    type: 'Button',
    props: { var: 'jetBox', ...CIRCLE, left: 460, visible: false },
    child: [disc, gauge('jetPro'), gaugeArt('jetImg', 'subpkg/icon/80.png', 70, 45), under('leaveTime')],
  },
  {
    type: 'Button',
    props: { var: 'activityBox', ...CIRCLE, left: 570, visible: false },
    child: [disc, art(103, 'subpkg/GameUI/hud_festival.png', 64), under('activityTime'), redDot('redActivity', 0, 0)],
  },
  {
    type: 'Button',
    props: { var: 'superBox', ...CIRCLE, left: 680, visible: false },
    child: [disc, art(104, 'subpkg/GameUI/hud_superchest.png', 72), under('superLeaveTime')],
  },
] as const;

const LENT = { width: 90, height: 90, y: 155, anchorX: 0.5, anchorY: 0.5, visible: false } as const;
const lentArt = (skin: string) =>
  ({
    type: 'Image',
    props: { skin, x: 45, y: 45, anchorX: 0.5, anchorY: 0.5, scaleX: 0.6, scaleY: 0.6 },
  }) as const;

/** What was lent and can be kept; over the chest's and the jet's places. */
export const keepOffers = [
  {
    type: 'Box',
    props: { left: 0, top: 0, mouseThrough: true },
    child: [
      {
        type: 'Button',
        props: { var: 'foreverSwordBox', ...LENT, x: 395 },
        child: [disc, lentArt('subpkg/icon/2406.png'), under('swordTime')],
      },
      {
        type: 'Button',
        props: { var: 'foreverJetBox', ...LENT, x: 505 },
        child: [disc, lentArt('subpkg/icon/80.png'), under('jetTime')],
      },
    ],
  },
] as const;
